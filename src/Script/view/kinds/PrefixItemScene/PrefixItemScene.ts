import type { Node, Touch, Vec2 } from '#engine';
import { shakeHead } from '#script/view/base/moves.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import type { DragRule } from '#script/view/kinds/StoryScene/Drag.ts';
import { type Part, StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';

/** How the name of an item begins that is tapped, and of one that is dragged. */
const TAP = '点击';
const MOVE = '移动';
/** An item's own name, without what says how it is used. */
export const keyOf = ({ name }: Node): string => (name.startsWith(TAP) || name.startsWith(MOVE) ? name.slice(2) : name);

/** What a target does with an item. With `false` it refuses it, and the item goes home. */
export type Drop = (target: Node, item: Node) => unknown;

/** What becomes of an item that is dragged. Along 'nowhere' it does not follow the finger by itself. */
export interface ItemRule extends Pick<DragRule, 'pressed' | 'moved' | 'along'> {
  /** Its targets: the first that it overlaps decides. */
  on?: Record<string, Drop>;
  /** In place of the scene's `reach`. */
  reach?: number;
  /** Let go over none of them, it lies there; without this it goes home. */
  laid?(item: Node): void;
}

/** Seconds in which a bubble grows; they come on top of those of its line. */
export const GROWS = 0.2;

/** A story whose props say by their names how they are used: "点击钙奶" is tapped, "移动蛇" is dragged. */
export abstract class PrefixItemScene extends StoryScene {
  override pinches = true;
  /** One speaks at a time, so there is room. */
  override bubbleRow = 11;
  override view: ViewportOptions = { minImageScale: 0.5, maxImageScale: 0.5 };
  /** What a tap does, by the item's key. */
  protected taps: Record<string, (item: Node) => void> = {};
  /** The part of their sizes by which an item and a target must overlap: 1 as soon as they do at all. */
  protected reach = 1;
  /** A target takes a drop before it shows: a hole that is not yet broken, a place under the tap. */
  protected hiddenTakes = true;

  /** Targets that take nothing any more. */
  readonly spent = new Set<Node>();
  private readonly homes = new Map<Node, Vec2 & { parent: Node }>();

  protected override begin(): void {
    this.onEvent();
    this.startGame();
    this.music('bgm1');
  }
  /** Says what can be tried. */
  protected abstract onEvent(): void;
  /** What happens first. */
  protected abstract startGame(): void;

  /** Those of these nodes that are named so answer as soon as a finger comes down. */
  protected tapItems(nodes: readonly Node[]): void {
    for (const item of nodes) {
      if (item.name.startsWith(TAP)) this.onTap(item, () => this.onClickItem(item), { on: 'press' });
    }
  }
  protected onClickItem(item: Node): void {
    this.taps[keyOf(item)]?.(item);
  }

  /** The item can be dragged. A target that takes it decides where it goes then. */
  protected dragItem(part: Part, rule: ItemRule): void {
    const item = this.part(part);
    if (!this.homes.has(item)) this.homes.set(item, { x: item.x, y: item.y, parent: item.parent as Node });
    this.drag(item, {
      ghost: null,
      tapDrops: true,
      along: rule.along,
      pressed: rule.pressed,
      moved: (touch) => {
        if (rule.along !== 'nowhere') this.follow(item, touch);
        rule.moved?.(touch);
      },
      laid: () => this.drop(item, rule),
    });
  }
  /** Puts an item under the finger. */
  protected follow(item: Node, touch: Touch): void {
    item.setWorldPosition(touch);
  }
  private drop(item: Node, { on = {}, reach, laid }: ItemRule): void {
    for (const [name, take] of Object.entries(on)) {
      const target = this.part(name);
      const there = this.hiddenTakes ? target.parent?.shown : target.shown;
      if (!there || this.spent.has(target) || !this.overlaps(item, target, reach)) continue;
      if (take(target, item) === false) this.sendBack(item);
      return;
    }
    if (laid) laid(item);
    else this.sendBack(item);
  }
  private sendBack(item: Node): void {
    this.onHomeing(item);
    item.run(shakeHead());
  }
  /** Does an item, or its child "trigger" if it has one, lie on a target? Edges that only touch do not. */
  overlaps(item: Node, target: Node, reach = this.reach): boolean {
    const box = item.find('trigger') ?? item;
    const [a, b] = [this.content.toLocal(box.toWorld()), this.content.toLocal(target.toWorld())];
    return (
      Math.abs(a.x - b.x) < (reach * (box.width + target.width)) / 2 &&
      Math.abs(a.y - b.y) < (reach * (box.height + target.height)) / 2
    );
  }
  /** A dragged item is back where it lay. */
  protected onHomeing(item: Node): void {
    const home = this.homes.get(item);
    if (!home) return;
    if (item.parent !== home.parent) home.parent.addChild(item);
    item.setPosition(home.x, home.y).active = true;
  }

  /** Where a part lies, as seen from a node's parent: the place to move that node to. */
  protected placeOf(part: Part, node: Node): Vec2 {
    return (node.parent as Node).toLocal(this.part(part).toWorld());
  }
  /** Parts are there at once. */
  protected appear(...parts: readonly Part[]): void {
    for (const part of this.parts(parts)) part.active = true;
  }
  /** Some parts give way to others, at once. */
  protected swap(gone: readonly Part[], come: readonly Part[]): void {
    this.remove(...gone);
    this.appear(...come);
  }
  /** Somebody speaks, and the screen takes no touch for as long. Gives the bubble. */
  protected speak(who: Part, line: string, seconds: number, sound = line): Node {
    this.lockScreen(seconds);
    return this.say(who, line, seconds + GROWS, sound);
  }
}
