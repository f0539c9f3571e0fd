import { clamp, Mask, type Node, type Vec2 } from '#engine';

/** The nodes in these things that clip what they hold: they are the ones that go with a lens. */
export const masksIn = (things: readonly Node[]): Node[] =>
  things.flatMap((thing) => thing.all(Mask).map(({ node }) => node));

/** The point of the screen, or the nearest that lies so far within the view. */
export function inView({ x, y }: Vec2, view: Node, margin = 0): Vec2 {
  const { x: left, y: low, width, height } = view.worldBox();
  return { x: clamp(x, left + margin, left + width - margin), y: clamp(y, low + margin, low + height - margin) };
}

/** A window that slides over the scene. The masks of hidden pictures go with it; the pictures stay where they are. */
export class XrayLens {
  /** The masks that follow it. */
  maskArr: readonly Node[] = [];

  constructor(readonly maskItem: Node) {}

  /** Puts the lens on a place of its parent. */
  moveTo({ x, y }: Vec2): void {
    this.maskItem.setPosition(x, y);
    this.align();
  }
  /** Puts it on a point of the screen. */
  moveOnScreen(point: Vec2): void {
    this.moveTo(this.maskItem.parent?.toLocal(point) ?? point);
  }
  /** Moves it so far on the screen. */
  moveBy(dx: number, dy: number): void {
    const { x, y } = this.maskItem.toWorld();
    this.moveOnScreen({ x: x + dx, y: y + dy });
  }

  /** Brings every mask under the lens, however deep it lies, and its pictures back by as much. */
  protected readonly align = (): void => {
    const lens = this.maskItem.toWorld();
    for (const mask of this.maskArr) {
      const { x, y } = mask.parent?.toLocal(lens) ?? mask;
      const [dx, dy] = [x - mask.x, y - mask.y];
      if (!Number.isFinite(dx + dy)) continue; // in something that has shrunk to nothing
      mask.setPosition(x, y);
      for (const picture of mask.children) picture.setPosition(picture.x - dx, picture.y - dy);
    }
  };
}
