import { clamp, distance, type Label, moveTo, type Node, Skeleton, scaleTo, type TouchEvent, type Vec2 } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import type { CharCombineRecord } from './CharCombineRecord.ts';

/** How near things must be: a finger to a piece and a piece to the scale on the screen, two pieces to each other on the table. */
const GRASP = 100;
const SCALE = 150;
const TOUCHING = 50;
/** So far apart two pieces can be told from each other, and taken. */
const APART = 100;
/** Seconds between the taps of a double one. */
const QUICK = 0.5;

/** Characters on a table: laid on each other they join, a double tap takes them apart, and one of them must be weighed. */
export class Level_28 extends LevelGameBase {
  override levelNum = 29;
  /** Takes all touches. */
  eventNode!: Node;
  /** The table; its children are the pieces in play, each named by its record's `image`. */
  ziFather!: Node;
  /** One of each piece. Those that are made of others hold these, hidden, where they stand in them. */
  itemCloneBaseFather!: Node;
  /** The pan of the scale, and what the scale shows; its first child shows at the end. */
  chengNode!: Node;
  chengLabel!: Label;
  endLabel!: Node;
  /** Says how pieces are joined; the last words take its place. */
  note: Node | null = null;
  /** Takes the place of the right piece. */
  eggdg!: Node;
  levelData: readonly CharCombineRecord[] = [];

  private held: Node | null = null;
  private from: Vec2 = { x: 0, y: 0 };
  private travel = 0;
  private lastTap = Number.NEGATIVE_INFINITY;
  private weighed: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    followFinger(this.eventNode, this, { down: this.take, move: this.move, up: this.letGo });
  }
  private recordOf(piece: Node): CharCombineRecord {
    return this.levelData.find(({ image }) => `${image}` === piece.name) as CharCombineRecord;
  }

  private take({ touch }: TouchEvent): void {
    this.held = nearest(this.ziFather.children, GRASP, (piece) => distance(piece.toWorld(), touch));
    if (!this.held) return;
    this.held.stop(); // it may still be sliding, or growing
    this.held.setScale(1);
    this.from = { x: this.held.x, y: this.held.y };
    this.travel = 0;
    this.held.siblingIndex = -1;
  }
  private move({ touch }: TouchEvent): void {
    if (!this.held) return;
    this.travel += Math.abs(touch.dx) + Math.abs(touch.dy);
    this.held.x += touch.dx / this.ziFather.scale;
    this.held.y += touch.dy / this.ziFather.scale;
  }
  private letGo(): void {
    const piece = this.held;
    this.held = null;
    if (!piece) return;
    const now = this.world.time;
    const isDouble = this.travel < 15 && now - this.lastTap < QUICK;
    this.lastTap = this.travel < 15 ? now : Number.NEGATIVE_INFINITY;
    const comesApart = this.recordOf(piece).combination.length > 0;
    if (isDouble && comesApart && piece !== this.weighed) this.split(piece);
    else if (distance(piece.toWorld(), this.chengNode.toWorld()) < SCALE) this.weigh(piece);
    else this.layDown(piece);
  }

  private split(piece: Node): void {
    this.lastTap = Number.NEGATIVE_INFINITY;
    if (!piece.children.length) return;
    for (const part of [...piece.children].reverse()) {
      const outward = { x: part.x + (part.x > 0 ? 20 : -20), y: part.y + (part.y > 0 ? 20 : -20) };
      const end = this.onTable(piece.x + outward.x, piece.y + outward.y);
      this.ziFather.addChild(part).setPosition(piece.x + part.x, piece.y + part.y);
      part.active = true;
      part.run(moveTo(0.5, end.x, end.y));
    }
    piece.destroy();
  }

  /** The scale shows something else. */
  protected read(words: string): void {
    this.chengLabel.text = words;
  }
  private weigh(piece: Node): void {
    const { description, sound, ...record } = this.recordOf(piece);
    const right = Number(record.right) === 1;
    if (this.weighed !== piece) this.weighed?.setPosition(this.from.x, this.from.y);
    this.weighed = piece.setWorldPosition(this.chengNode.toWorld());
    this.read(description);
    soundVerdict(right);
    if (right) {
      this.win(6);
      this.scheduleOnce(() => this.celebrate(piece, sound), 1);
    } else showVerdict(this.node, false, { y: 200 });
  }
  private celebrate(piece: Node, sound?: string): void {
    if (sound) this.PlaySound(sound);
    showVerdict(this.node, true, { y: 200, grow: 1 });
    this.read('');
    for (const shown of [this.endLabel, this.eggdg, this.chengLabel.node.children[0]]) if (shown) shown.active = true;
    if (this.note) this.note.active = false;
    this.endLabel.setScale(0).run(scaleTo(0.5, 1));
    this.eggdg.need(Skeleton).play('daiji', 1);
    piece.active = false;
  }

  private layDown(piece: Node): void {
    if (piece === this.weighed) {
      this.weighed = null;
      this.read('');
    }
    const others = this.ziFather.children.filter((other) => other.name !== piece.name && other !== this.weighed);
    const other = nearest(others, TOUCHING, (node) => distance(node, piece));
    const whole = other && this.wholeOf(piece, other);
    if (whole) this.join(piece, other, whole);
    else if (other) this.pushOff(piece, other);
    else this.place(piece, piece.x, piece.y);
  }
  /** The character that two pieces make. */
  private wholeOf(...parts: Node[]): CharCombineRecord | undefined {
    return this.levelData.find(({ combination }) =>
      parts.every((part) => combination.includes(this.recordOf(part).id)),
    );
  }
  private join(piece: Node, other: Node, whole: CharCombineRecord): void {
    const made = this.ziFather.addChild(this.itemCloneBaseFather.child(`${whole.image}`).clone());
    made.active = true;
    made.setPosition(piece.x, piece.y).setScale(0.6).run(scaleTo(0.12, 1.15), scaleTo(0.1, 1));
    piece.destroy();
    other.destroy();
  }
  /** What makes nothing with its neighbour comes to lie beside it. */
  private pushOff(piece: Node, other: Node): void {
    const right = piece.x > other.x ? 1 : -1;
    const up = piece.y > other.y ? 1 : -1;
    const x = other.x + right * ((piece.width + other.width) / 2 + 10);
    const y = other.y + up * ((piece.height + other.height) / 2 + 10);
    this.place(piece, x, y);
  }
  /** Lays a piece down there, or where there is room if it would come to lie on another at the table's edge. */
  private place(piece: Node, x: number, y: number): void {
    const others = this.ziFather.children.filter(({ name }) => name !== piece.name && name !== this.weighed?.name);
    const isFree = (at: Vec2, room: number): boolean => others.every((other) => distance(other, at) >= room);
    const there = this.onTable(x, y);
    const free = this.spots.filter((spot) => isFree(spot, APART));
    const at = isFree(there, TOUCHING)
      ? there
      : (nearest(free, Number.POSITIVE_INFINITY, (spot) => distance(spot, there)) ?? there);
    piece.setPosition(at.x, at.y);
  }
  /** Places all over the table. */
  private get spots(): Vec2[] {
    const { width, height } = this.ziFather;
    const steps = [...Array(13).keys()].map((i) => i / 12 - 0.5);
    return steps.flatMap((x) => steps.map((y) => ({ x: x * width, y: y * height })));
  }
  /** The nearest place from which a piece does not hang over the table's edge. */
  private onTable(x: number, y: number): Vec2 {
    const { width, height } = this.ziFather;
    return { x: clamp(x, -width / 2, width / 2), y: clamp(y, -height / 2, height / 2) };
  }
}

/** The first of these with the least distance below the limit. */
function nearest<T>(all: readonly T[], limit: number, away: (one: T) => number): T | null {
  let [found, least]: [T | null, number] = [null, limit];
  for (const one of all) {
    const distance = away(one);
    if (distance < least) [found, least] = [one, distance];
  }
  return found;
}
