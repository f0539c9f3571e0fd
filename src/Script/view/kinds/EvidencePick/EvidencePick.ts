import {
  call,
  fadeTo,
  hide,
  Label,
  moveTo,
  type Node,
  remove,
  scaleTo,
  together,
  turnBy,
  type Vec2,
  wait,
} from '#engine';
import { shake, showNow } from '#script/view/base/moves.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import type { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { Bag, bags } from '../StoryScene/Bag.ts';
import { drags } from '../StoryScene/Drag.ts';
import { type Part, StoryScene } from '../StoryScene/StoryScene.ts';
import { PICKS, type Proof, soundOf } from './proof.ts';

/** A number keeps so far from the edge of the screen. */
const MARGIN = 30;
/** What the numbers are called that float over the room. */
const FLOATING = '飘着';

/** How one thing is picked, where that is not as usual. */
export interface Picking {
  /** What flies, if not the part of that name. */
  thing?: Part;
  /** On the way its first child goes to this scale, in so many seconds. */
  shrinks?: readonly [scale: number, seconds: number];
  /** Where its number shows, if not where it lay. */
  at?: Part;
}

/** A room that stands still, and ten things to pick from it. Each moves a meter and gets an excuse; one trap spoils them all. */
export abstract class EvidencePick<Name extends string = string> extends StoryScene {
  /** The tray, with a hidden card for everything that can be picked. */
  wuping!: Node;
  /** The number on the meter. */
  meter!: UIJumpText;

  override view: ViewportOptions = { wheel: 0 };
  override linesLock = 'screen' as const;
  override dragging = drags.bag;

  protected abstract readonly proofs: Readonly<Record<Name, Proof>>;
  /** What has been picked, also while it still flies. */
  readonly taken: Name[] = [];
  private bag!: Bag;

  override onLoad(): void {
    super.onLoad();
    this.bag = new Bag(this, this.wuping, bags.tray);
  }

  /** Things lie in other things here: a name is found at any depth. */
  override part(part: Part): Node {
    if (typeof part !== 'string') return part;
    return this.content.find(part) ?? this.node.subtree().find(({ name }) => name === part) ?? super.part(part);
  }

  /** How many things are picked, and how many of them are traps. */
  get vCount(): number {
    return this.taken.length;
  }
  get xCount(): number {
    return this.taken.filter((name) => this.proofs[name].trap).length;
  }
  override get busy(): boolean {
    return super.busy || this.vCount >= PICKS;
  }

  /** What is said of a pick, and what it does to the meter; `at` is its place in the picture. */
  protected abstract react(proof: Proof, at: Vec2): void;

  // ---- Picking

  /** A thing flies into the tray, and has its effect. */
  protected pick(name: Name, how: Picking = {}): void {
    const at = this.placeOf(how.at ?? how.thing ?? name);
    if (this.onPropToBox(name, how)) this.react(this.proofs[name], at);
  }
  /** Only the flight. False when the ten are full. */
  protected onPropToBox(name: Name, { thing = name, shrinks }: Picking = {}): boolean {
    if (this.vCount >= PICKS) return false;
    const node = this.part(thing);
    this.taken.push(name);
    showNow(node);
    if (shrinks) node.children[0]?.run(scaleTo(shrinks[1], shrinks[0]));
    this.bag.pickUp(node, { as: name, done: () => this.checkGameOver() });
    return true;
  }
  /** A tap on the thing opens the page of its name; `closed` picks it. */
  protected onRead(name: Name, closed: () => void, opened?: () => void): void {
    const read = (): void => {
      this.locked = true;
      opened?.();
      this.page(name, { closed });
    };
    this.onTap(name, read, { once: true });
  }
  private checkGameOver(): void {
    const { things } = this.bag;
    if (things.length < PICKS) return;
    // What has spoiled them stands out.
    for (const card of things.filter(({ name }) => this.proofs[name as Name].trap)) {
      card.zIndex = PICKS + 1;
      card.run(scaleTo(0.2, 1.25), shake(0.08), shake(0.08));
    }
    this.scheduleOnce(() => (this.xCount ? this.restart() : this.win()), 1);
  }

  // ---- The meter

  /** The meter counts to a number, and what was added shows for a moment at a place of the picture. */
  protected count(to: number, added = 0, at?: Vec2): void {
    this.meter.string = to;
    if (!at) return;
    const number = this.content.addChild(this.part('飘字').clone());
    number.name = FLOATING;
    number.need(Label).text = added > 0 ? `+${added}` : `${added}`;
    const reach = this.world.root.width / 2 / this.content.scale - number.width - MARGIN;
    number.setPosition(Math.max(-reach, Math.min(reach, at.x)), at.y);
    number.zIndex = 1;
    number.y = this.besideBubbles(number);
    number.opacity = 0;
    number.active = true;
    number.run(together(fadeTo(0.1, 255), scaleTo(0.2, 2)), wait(1), fadeTo(0.5, 0), remove());
  }
  /** How high a number, once twice as large, is clear of the bubbles that would hide it: above or below them. */
  private besideBubbles(number: Node): number {
    const { scale, children } = this.content;
    return children.reduce((at, { name, x, y, width, height }) => {
      if (name !== this.speakItem?.name || Math.abs(x - number.x) > width / 2 / scale + number.width) return at;
      const [below, above] = [y - number.height, y + height / scale + number.height];
      if (at <= below || at >= above) return at;
      return at - below < above - at ? below : above;
    }, number.y);
  }
  /** Where a part lies in the picture. */
  protected placeOf(part: Part): Vec2 {
    return this.content.toLocal(this.part(part).toWorld());
  }

  // ---- What the room has

  /** Somebody says a line, and no touch is taken meanwhile. */
  protected speak(who: Part, words: Pick<Proof, 'line' | 'sound'>, seconds = 2): Node {
    const bubble = this.say(who, words.line, seconds, soundOf(words));
    for (const number of this.content.children)
      if (number.name === FLOATING) number.run(moveTo(0.15, number.x, this.besideBubbles(number)));
    return bubble;
  }
  /** Each tap opens or shuts it. What it holds lies in the part of its name and "里". */
  protected hatch(name: string): void {
    const inside = this.part(`${name}里`);
    this.onTap(name, () => {
      inside.active = !inside.active;
      this.setState(name, inside.active ? 1 : 0);
    });
  }
  /** The hammer can be dropped on these parts. It swings once at the part's anchor, and then the blow has its effect. */
  protected hammer(blows: Record<string, readonly [anchor: string, effect: () => void]>): void {
    const hit = ({ name }: Node): void => {
      const blow = blows[name];
      if (blow) this.swing(...blow);
    };
    this.drag('锤子', { on: Object.keys(blows), again: true, do: hit });
  }
  private swing(anchor: string, effect: () => void): void {
    const [hammer, swung, { x, y, angle }] = [this.part('锤子'), this.part('chuiziA'), this.part(anchor)];
    this.locked = true;
    hammer.active = false;
    swung.setPosition(x, y).angle = angle;
    showNow(swung);
    playOnce(swung, 'da', () => {
      effect();
      swung.run(
        fadeTo(0.1, 0),
        call(() => void (hammer.active = true)),
        hide(),
      );
    });
  }
  /** The whole room rocks. */
  protected rock(): void {
    this.content.run(turnBy(0.1, 5), turnBy(0.2, -10), turnBy(0.1, 5));
  }
}
