import { distance, moveTo, type Node, scaleTo, type TouchEvent, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { shakeHead, showOnly } from '#script/view/base/moves.ts';

/** Where a character belongs. */
export interface CharacterRule {
  /**
   * The points that take it, with the condition if it is another than that they have none like it yet. Of several in reach the
   * last takes it.
   */
  on: readonly (string | readonly [point: string, when: () => boolean])[];
  /** How near it must be dropped; 100 if nothing is said. It may depend on which of those points are still open. */
  within?: number | ((open: readonly string[]) => number);
  /** Where it lies from the point, and from those where it lies otherwise. */
  shift?: Shift;
  shiftOn?: Readonly<Record<string, Shift>>;
}
type Shift = readonly [x: number, y: number];

/** How a character comes to its point: it is 'set' there as its child, 'glides' there as its child, or 'stays' one of the tray's. */
export type Placement = 'set' | 'glides' | 'stays';

const REACH = 100;

/** A grey scene in which loose characters belong somewhere: what has got its characters takes colour and comes to life. */
export abstract class UpColorBase extends LevelGameBase {
  override levelNum = 222;
  /** Holds the characters, each a node named by it. */
  ziFather!: Node;
  /** Holds the points that take them. */
  pointFather!: Node;
  /** The scene. */
  bgNode!: Node;
  /** The notes beside its parts. Each is named by its points, "墙+棺材", and has a child for each number of characters on them. */
  notes!: Node;
  /** Points that stand in for another one, which takes what is dropped on them: its name, by theirs. */
  stands: Readonly<Record<string, string>> = {};

  placement: Placement = 'set';
  /** The sound of a refusal is the level's own, and cuts short what it is saying. */
  ownRefusal = false;

  /** So many completions win. */
  abstract readonly total: number;
  abstract readonly rules: Readonly<Record<string, CharacterRule>>;
  /** What happens when a point takes a character; it is told how many it has by now. */
  abstract readonly reactions: Readonly<Record<string, (count: number) => void>>;

  /** The characters that each point has taken; the points themselves are in `clickNodeData`. */
  private readonly hasNodeArray = new Map<string, Node[]>();
  /** Completions so far. */
  protected finishTime = 0;
  /** Seconds that what is going on still takes: until then the level does not end. */
  protected delayTime = 0;
  private home: Vec2 | null = null;

  override start(): void {
    super.start();
    for (const character of this.ziFather.children)
      followFinger(character, this, { down: this.onTouchStart, move: this.onTouchMove, up: this.onTouchUp });
    for (const point of this.pointFather.children) this.clickNodeData[point.name] = point;
    hudOf(this).shrink('gametitle', 'backhome', 'vvs');
  }
  override update(dt: number): void {
    this.delayTime = Math.max(0, this.delayTime - dt);
  }

  /** A part of the scene. */
  protected part(name: string): Node {
    return this.bgNode.child(name);
  }
  /** The characters that a point has taken, in that order. */
  protected at(point: string): readonly Node[] {
    return this.hasNodeArray.get(point) ?? [];
  }
  /** Has a point taken this character? */
  protected holds(point: string, character: string): boolean {
    return this.at(point).some(({ name }) => name === character);
  }
  /** Takes characters out of sight. */
  protected hide(characters: readonly Node[]): void {
    for (const character of characters) character.active = false;
  }
  /** Part of the scene is finished. */
  protected complete(): void {
    this.finishTime++;
  }
  /** Wins, so many seconds after the last thing has ended, if nothing is left to do. */
  protected finish(after: number): void {
    if (this.finishTime >= this.total) this.win(after + Math.floor(this.delayTime));
  }

  protected onTouchStart({ currentTarget: character }: TouchEvent): void {
    this.home = { x: character.x, y: character.y };
    character.siblingIndex = -1;
  }
  protected onTouchMove({ currentTarget: character, touch }: TouchEvent): void {
    if (!this.home) return;
    const fatherScale = this.ziFather.scale;
    character.setPosition(character.x + touch.dx / fatherScale, character.y + touch.dy / fatherScale);
  }
  protected onTouchUp({ currentTarget: character }: TouchEvent): void {
    const { home } = this;
    if (!home) return;
    this.home = null;
    const point = this.pointFor(character);
    if (point) {
      this.accept(character, point);
      return;
    }
    character.setPosition(home.x, home.y).run(shakeHead());
    if (this.ownRefusal) this.PlaySound('拖动弹回');
    else this.PlayIsOkSound(false);
  }

  /** The last of the points that are open to a character and have it in their reach, or in that of one that serves as well. */
  private pointFor(character: Node): Node | null {
    const { on = [], within = REACH } = this.rules[character.name] ?? {};
    const open = on.flatMap((rule) => {
      const [point, when] = typeof rule === 'string' ? [rule, () => !this.holds(rule, character.name)] : rule;
      return when() ? [point] : [];
    });
    const mainOf = (name: string): string => this.stands[name] ?? name;
    const all = Object.keys(this.clickNodeData);
    const names = open.flatMap((point) => all.filter((name) => mainOf(name) === point));
    const near = this.GetMinDistance(character.toWorld(), names, typeof within === 'function' ? within(open) : within);
    return near && this.pointFather.child(mainOf(near.name));
  }
  /** Of the points with these names the last, not the nearest, that is nearer to a place of the screen than the limit. */
  GetMinDistance(place: Vec2, names: readonly string[], limit: number): Node | null {
    const points = names.flatMap((name) => this.clickNodeData[name] ?? []);
    return points.filter((point) => distance(point.toWorld(), place) < limit).pop() ?? null;
  }
  private accept(character: Node, point: Node): void {
    character.offOwner(this);
    this.place(character, point);
    character.run(scaleTo(0.1, 1.25), scaleTo(0.15, 1)); // it fits, even if another one is still to come
    const all = [...this.at(point.name), character];
    this.hasNodeArray.set(point.name, all);
    this.reactions[point.name]?.(all.length);
    for (const note of this.notes.children) showOnly(note, this.countOn(note.name.split('+')));
    this.finish(2);
  }
  private place(character: Node, point: Node): void {
    const { shift = [0, 0], shiftOn } = this.rules[character.name] as CharacterRule;
    const [x, y] = shiftOn?.[point.name] ?? shift;
    if (this.placement === 'set') point.addChild(character).setPosition(x, y);
    else if (this.placement === 'glides') {
      point.addChildInPlace(character);
      character.run(moveTo(0.2, x, y));
    } else {
      const at = this.ziFather.toLocal(point.toWorld());
      character.setPosition(at.x + x, at.y + y);
    }
  }
  /** How many characters these points have taken together. */
  protected countOn(points: readonly string[]): number {
    return points.flatMap((point) => this.at(point)).length;
  }

  /** Something fits, or does not. */
  PlayIsOkSound(fits: boolean): void {
    MySoundMag.instance.playSound(`common/upColor/${fits ? '合成成功' : '拖动弹回'}`, GameResourcesPath.res1);
  }
}
