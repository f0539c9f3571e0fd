import { backOut, clamp, inRows, Label, type Node, type Rect, Skeleton, scaleTo } from '#engine';
import { safeAreaInsets } from '#script/control/widgets/parts/SafeWidget.ts';
import { tiedTo } from './tiedTo.ts';

/** Of the bubble's picture: height of its tail, and how far its end lies from the side. */
const TAIL = { height: 44, inset: 50 };
/** What a balloon has around its words. */
const ROOM = { sides: 64, ends: 44 };
const MARGIN = 14;

/** The bubbles of a scene: each stands over its speaker, within the screen, and clear of the others. */
export class Bubbles {
  /** Who says what stands there. */
  private readonly speakers = new WeakMap<Node, Node>();
  /** The title, the clock, its button and the meters, when a bubble was last put in its place. */
  private hanging: readonly Rect[] = [];

  constructor(
    private readonly scene: Node,
    /** The bubble to copy. */
    private readonly model: Node | null,
    /** So many characters stand in a row. */
    private readonly longest: number,
  ) {}

  /** All that show; the one to copy may hang beside them. */
  get all(): Node[] {
    return this.scene.children.filter((node) => node !== this.model && node.name === this.model?.name);
  }

  /** Opens one with this line over somebody's head. */
  open(who: Node, line: string): Node | null {
    if (!this.model) return null;
    const bubble = this.model.clone();
    this.speakers.set(bubble, who);
    this.write(bubble, line, who);
    const size = 1 / this.scene.scale;
    this.scene.addChild(bubble).setScale(size * 0.6);
    bubble.zIndex = 1000;
    bubble.active = true;
    this.arrange();
    bubble.run(scaleTo(0.15, size, size, backOut));
    return bubble;
  }

  /** Writes the words, in rows that fit between him and the farther edge of the screen. */
  private write(bubble: Node, line: string, who: Node): void {
    const label = bubble.all(Label)[0];
    const back = bubble.find('bg');
    if (!label || !back) return;
    const { width = 0 } = this.scene.world?.root ?? {};
    const { x } = headOf(who);
    const room = Math.max(x, width - x) + TAIL.inset - MARGIN - ROOM.sides;
    inflate(back, label, inRows(line, Math.min(this.longest, Math.floor(room / label.fontSize))), 190);
    bubble.setSize(back.width, back.height);
    back.setPosition(0, back.height / 2);
  }

  /** Puts them in their places, where those who speak are now. */
  arrange(): void {
    const screen = this.scene.world?.root;
    const said = this.all.filter((bubble) => bubble.active && this.speakers.has(bubble));
    if (!screen || !said.length) return;
    this.hanging = tiedTo(screen, 'top');
    for (const bubble of said) this.place(screen, bubble, said);
    for (const bubble of said) this.makeRoom(screen, bubble, said);
    for (const bubble of said) this.pile(screen, bubble, said);
    for (const bubble of said) {
      // Others may have pushed it away: its tail ends at that side which is nearer to the head.
      bubble.child('bg').scaleX = this.headOver(bubble).x < bubble.toWorld().x ? 1 : -1;
    }
  }
  /** The head of whoever speaks there. */
  private headOver(bubble: Node): Head {
    return headOf(this.speakers.get(bubble) as Node);
  }
  /** Its tail ends over the speaker's head, or beside it where there is no room above. */
  private place(screen: Node, bubble: Node, said: readonly Node[]): void {
    const head = this.headOver(bubble);
    const side = this.sideOf(screen, bubble, said);
    const x = head.x + side * (bubble.width / 2 - TAIL.inset);
    this.put(screen, bubble, x, head.y);
    if (head.y - bubble.toWorld().y > TAIL.height)
      this.put(screen, bubble, x + side * (head.half + TAIL.inset / 2), head.y);
  }
  /** A bubble goes to the farther edge of the screen, or away from who else speaks if it has room there: 1 is to the right. */
  private sideOf(screen: Node, bubble: Node, said: readonly Node[]): 1 | -1 {
    const { x } = this.headOver(bubble);
    const side = x < screen.width / 2 ? 1 : -1;
    const room = TAIL.inset - MARGIN + (side > 0 ? x : screen.width - x);
    const isCrowded = said.some((other) => (this.headOver(other).x - x) * side > 0);
    return isCrowded && room >= bubble.width ? (-side as 1 | -1) : side;
  }
  /** Puts a bubble there, or as near as it lies within the screen and the scene, and below what hangs at the screen's upper edge. */
  private put(screen: Node, bubble: Node, x: number, y: number): void {
    const half = bubble.width / 2;
    const room = this.scene.worldBox();
    const middle = clamp(x, half + MARGIN, screen.width - half - MARGIN);
    const top = Math.min(this.ceiling(screen, middle - half, middle + half), room.y + room.height) - bubble.height;
    bubble.setWorldPosition({ x: middle, y: clamp(y, room.y + MARGIN, top) });
  }
  /** How high the screen is free between two places. */
  private ceiling(screen: Node, left: number, right: number): number {
    const above = this.hanging.filter(({ x, width }) => x < right && x + width > left);
    return Math.min(screen.height - safeAreaInsets(screen).top, ...above.map(({ y }) => y)) - MARGIN;
  }
  /** Moves a bubble and those that it covers apart, as far as the screen is wide enough. */
  private makeRoom(screen: Node, bubble: Node, said: readonly Node[]): void {
    for (const other of said) {
      const shared = sharedBy(bubble, other);
      if (!shared || bubble.width + other.width > screen.width - 3 * MARGIN) continue;
      const [at, its] = [bubble.toWorld(), other.toWorld()];
      const way = ((at.x < its.x ? -1 : 1) * shared) / 2;
      this.put(screen, bubble, at.x + way, at.y);
      this.put(screen, other, bubble.toWorld().x + its.x - at.x - 2 * way, its.y);
      // Where the screen's edge holds the other one back, this one goes the rest of the way.
      this.put(screen, bubble, other.toWorld().x + at.x - its.x + 2 * way, at.y);
    }
  }
  /** Puts one above the other where there was not room enough. */
  private pile(screen: Node, bubble: Node, said: readonly Node[]): void {
    for (const other of said) {
      if (!sharedBy(bubble, other)) continue;
      const [low, high] = bubble.toWorld().y < other.toWorld().y ? [bubble, other] : [other, bubble];
      this.put(screen, high, high.toWorld().x, low.toWorld().y + low.height);
      this.put(screen, low, low.toWorld().x, high.toWorld().y - low.height);
    }
  }
}

/** How far two bubbles would have to move apart sideways; 0 if neither covers the other. */
function sharedBy(bubble: Node, other: Node): number {
  const [at, its] = [bubble.toWorld(), other.toWorld()];
  const { height } = at.y < its.y ? bubble : other;
  if (bubble === other || Math.abs(at.y - its.y) >= height) return 0;
  return Math.max(0, (bubble.width + other.width) / 2 + MARGIN - Math.abs(at.x - its.x));
}

/** The upper end of a head, and how far its sides are from there. */
interface Head {
  x: number;
  y: number;
  half: number;
}
/** A doll's arms take the rest of its width. */
function headOf(who: Node): Head {
  const { x, y, width, height } = who.worldBox();
  return { x: x + width / 2, y: y + height, half: width / (who.all(Skeleton).length ? 4 : 2) };
}

/** Writes words, and blows the balloon up around them. The tip of its tail lies at 0. */
function inflate(balloon: Node, label: Label, words: string, least: number): void {
  label.assign({ overflow: 'none', text: words });
  const height = label.node.height + ROOM.ends;
  balloon.setSize(Math.max(least, label.node.width + ROOM.sides), height + TAIL.height);
  label.node.y = TAIL.height + height / 2;
}
