import { distance, type Node, type TouchEvent, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { shakeHead } from '#script/view/base/moves.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';

/** Where a character belongs. */
export interface CharacterRule {
  /**
   * The points that take it, with the condition if it is another than that they have none like it yet. Of several in reach the
   * last takes it.
   */
  to: readonly (string | readonly [point: string, when: () => boolean])[];
  /** How near it must be dropped; 100 if nothing is said. */
  reach?: number;
  /** Where it lies from the point. */
  shift?: readonly [x: number, y: number];
}

/** A grey scene in which loose characters belong somewhere: what has got its characters takes colour and comes to life. */
export abstract class UpColorBase extends LevelGameBase {
  /** Holds the characters, each a node named by it. */
  ziFather!: Node;
  /** Holds the points that take them. What lies in a point is a place that serves as well. */
  pointFather!: Node;
  /** The scene. */
  bgNode!: Node;

  /** So many completions win. */
  abstract readonly total: number;
  abstract readonly rules: Readonly<Record<string, CharacterRule>>;
  /** What happens when a point takes a character; it is told how many it has by now. */
  abstract readonly reactions: Readonly<Record<string, (count: number) => void>>;

  private readonly taken = new Map<string, Node[]>();
  protected finishTime = 0;
  /** Seconds that what is going on still takes. */
  private delayTime = 0;
  private home: Vec2 | null = null;

  override onLoad(): void {
    super.onLoad();
    for (const character of this.ziFather.children)
      character
        .on('touchstart', this.take, this)
        .on('touchmove', this.drag, this)
        .on('touchend', this.drop, this)
        .on('touchcancel', this.drop, this);
    this.scheduleOnce(() => {
      for (const button of [CommonNodeCtrl.I.backBtn, CommonNodeCtrl.I.answer])
        button.setPosition(button.x, button.y - 30).setScale(0.8);
    });
  }

  /** The characters that a point has taken, in that order. */
  protected at(point: string): readonly Node[] {
    return this.taken.get(point) ?? [];
  }
  protected hide(characters: readonly Node[]): void {
    for (const character of characters) character.active = false;
  }
  /** Part of the scene is finished. */
  protected complete(): void {
    this.finishTime++;
  }
  /** What is going on takes so many seconds: until then the level does not end. */
  protected busy(seconds: number): void {
    this.delayTime = seconds;
  }
  /** Wins, so many seconds after the last thing has ended, if nothing is left to do. */
  protected finish(after: number): void {
    if (this.finishTime >= this.total) this.win(after + Math.floor(this.delayTime));
  }
  override update(dt: number): void {
    this.delayTime = Math.max(0, this.delayTime - dt);
  }

  private take({ currentTarget: character }: TouchEvent): void {
    this.home = { x: character.x, y: character.y };
    character.siblingIndex = -1;
  }
  private drag({ currentTarget: character, touch }: TouchEvent): void {
    const { scale } = this.ziFather;
    character.setPosition(character.x + touch.dx / scale, character.y + touch.dy / scale);
  }
  private drop({ currentTarget: character }: TouchEvent): void {
    const { home } = this;
    if (!home) return;
    this.home = null;
    const point = this.pointFor(character);
    if (point) this.accept(character, point);
    else {
      this.refuse(character);
      character.setPosition(home.x, home.y).run(shakeHead());
    }
  }
  /** A character is let go where it does not belong, or not yet. */
  protected refuse(_character: Node): void {
    this.sound(false);
  }
  private pointFor(character: Node): Node | undefined {
    const { to = [], reach = 100 } = this.rules[character.name] ?? {};
    const isNew = (point: string): boolean => !this.at(point).some(({ name }) => name === character.name);
    return to
      .map((rule) => (typeof rule === 'string' ? ([rule, () => isNew(rule)] as const) : rule))
      .filter(([, when]) => when())
      .map(([name]) => this.pointFather.child(name))
      .findLast((point) => this.isNear(character, point, reach));
  }
  /** Is a character in reach of a point, or of a place in it that serves as well? */
  protected isNear(character: Node, point: Node, reach = 100): boolean {
    const place = character.toWorld();
    return [point, ...point.children].some((node) => distance(node.toWorld(), place) < reach);
  }
  private accept(character: Node, point: Node): void {
    const { shift: [x, y] = [0, 0] } = this.rules[character.name] as CharacterRule;
    character.offOwner(this);
    point.addChild(character).setPosition(x, y);
    const all = [...this.at(point.name), character];
    this.taken.set(point.name, all);
    this.reactions[point.name]?.(all.length);
    this.finish(2);
  }

  /** Something fits, or does not. */
  protected sound(fits: boolean): void {
    MySoundMag.instance.playSound(`common/upColor/${fits ? '合成成功' : '拖动弹回'}`, GameResourcesPath.res1);
  }
}
