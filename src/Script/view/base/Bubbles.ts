import { backOut, clamp, inRows, Label, type Node, type Rect, Skeleton, scaleTo } from '#engine';
import { edges, tiedTo } from '#script/control/widgets/parts/SafeWidget.ts';

/** Of the bubble's picture: height of its tail, and how far its end lies from the side. */
const TAIL = { height: 44, inset: 50 };
/** What a balloon has around its words. */
const ROOM = { sides: 64, ends: 44 };
const MARGIN = 14;

/** The bubbles of a scene: each stands over its speaker, within the screen, and clear of the others. */
export class Bubbles {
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
    this.write(bubble, line, who);
    const size = 1 / this.scene.scale;
    this.scene.addChild(bubble).setScale(size * 0.6);
    bubble.zIndex = 1000;
    this.arrange([[who, bubble]]);
    bubble.active = true;
    bubble.run(scaleTo(0.15, size, size, backOut));
    return bubble;
  }

  /** Writes the words, in rows that fit between him and the farther edge of the screen, to which the balloon around them turns. */
  private write(bubble: Node, line: string, who: Node): void {
    const label = bubble.all(Label)[0];
    const back = bubble.find('bg');
    if (!label || !back) return;
    const { width = 0 } = this.scene.world?.root ?? {};
    const { x } = headOf(who);
    const room = Math.max(x, width - x) + TAIL.inset - MARGIN - ROOM.sides;
    inflate(back, label, inRows(line, Math.min(this.longest, Math.floor(room / label.fontSize))), 190);
    bubble.setSize(back.width, back.height);
    back.setPosition(0, back.height / 2).scaleX = x < width / 2 ? 1 : -1;
  }

  /** Puts them in their places, where those who speak are now. */
  arrange(said: readonly (readonly [who: Node, bubble: Node])[]): void {
    const screen = this.scene.world?.root;
    if (!screen || !said.length) return;
    this.hanging = tiedTo(screen, 'top');
    for (const [who, bubble] of said) this.place(screen, bubble, who);
  }
  /** Its tail ends over the speaker's head, or beside it where there is no room above. */
  private place(screen: Node, bubble: Node, who: Node): void {
    const head = headOf(who);
    const side = bubble.child('bg').scaleX;
    const x = head.x + side * (bubble.width / 2 - TAIL.inset);
    this.put(screen, bubble, x, head.y);
    if (head.y - bubble.toWorld().y > TAIL.height) this.put(screen, bubble, x + side * head.half, head.y);
    this.makeRoom(screen, bubble);
  }
  /** Puts a bubble there, or as near as it lies within the screen and the scene, and below what hangs at the screen's upper edge. */
  private put(screen: Node, bubble: Node, x: number, y: number): void {
    const half = bubble.width / 2;
    const room = this.scene.worldBox();
    const middle = clamp(x, half + MARGIN, screen.width - half - MARGIN);
    const top = Math.min(this.ceiling(screen, middle - half, middle + half), room.y + room.height) - bubble.height;
    bubble.putAt({ x: middle, y: clamp(y, room.y + MARGIN, top) });
  }
  /** How high the screen is free between two places. */
  private ceiling(screen: Node, left: number, right: number): number {
    const above = this.hanging.filter(({ x, width }) => x < right && x + width > left);
    return Math.min(screen.height - edges(screen).top, ...above.map(({ y }) => y)) - MARGIN;
  }
  /** Two who speak at the same time move their bubbles apart, and one above the other where the screen is too narrow for both. */
  private makeRoom(screen: Node, bubble: Node): void {
    for (const other of this.all) {
      if (other === bubble || !other.active) continue;
      const [at, its] = [bubble.toWorld(), other.toWorld()];
      const shared = (bubble.width + other.width) / 2 + MARGIN - Math.abs(at.x - its.x);
      const [low, high] = at.y < its.y ? [bubble, other] : [other, bubble];
      if (shared <= 0 || Math.abs(at.y - its.y) >= low.height) continue;
      if (bubble.width + other.width > screen.width - 3 * MARGIN) {
        this.put(screen, high, high.toWorld().x, low.toWorld().y + low.height);
        this.put(screen, low, low.toWorld().x, high.toWorld().y - low.height);
        continue;
      }
      const way = ((at.x < its.x ? -1 : 1) * shared) / 2;
      this.put(screen, bubble, at.x + way, at.y);
      this.put(screen, other, bubble.toWorld().x + its.x - at.x - 2 * way, its.y);
      // Where the screen's edge holds the other one back, this one goes the rest of the way.
      this.put(screen, bubble, other.toWorld().x + at.x - its.x + 2 * way, at.y);
    }
  }
}

/** The upper end of a head, and how far its sides are from there: a doll's arms take the rest of its width. */
function headOf(who: Node): { x: number; y: number; half: number } {
  const { x, y, width, height } = who.worldBox();
  return { x: x + width / 2, y: y + height, half: width / (who.all(Skeleton).length ? 4 : 2) };
}

/** Writes words, and blows the balloon up around them. The tip of its tail lies at 0. */
export function inflate(balloon: Node, label: Label, words: string, least = 0): void {
  label.give({ overflow: 'none', text: words });
  const height = label.node.height + ROOM.ends;
  balloon.setSize(Math.max(least, label.node.width + ROOM.sides), height + TAIL.height);
  label.node.y = TAIL.height + height / 2;
}
