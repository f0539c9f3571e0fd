import { clamp, Drawing, Label, type Node, type Rect, RichText, Skeleton, Sprite, Widget } from '#engine';

/** What the notch above and the bar below take of a screen this much higher than the design. */
const LONG = 290;
const NOTCH = 88;
const BAR = 40;

/** What must stay free at the upper and the lower edge of this screen. */
export function edges({ height }: { height: number }): { top: number; bottom: number } {
  const long = clamp((height - 1334) / LONG, 0, 1);
  return { top: NOTCH * long, bottom: BAR * long };
}

/** A widget for what must be seen and reached: on long phones it keeps clear of the notch and the bar. */
export class SafeWidget extends Widget {
  override apply(): void {
    super.apply();
    const { top, bottom } = edges(this.world.root);
    if (this.bottom === undefined && this.top !== undefined) this.node.y -= top;
    if (this.top === undefined && this.bottom !== undefined) this.node.y += bottom;
  }
}

/** What can be seen of a node: one without any of these only holds others. */
const LOOKS = [Sprite, Label, RichText, Drawing, Skeleton];

/** The boxes of all that is tied to the screen's upper or lower edge and shows, without what belongs to `but`. */
export function tiedTo(screen: Node, edge: 'top' | 'bottom', but?: Node): Rect[] {
  const other = edge === 'top' ? 'bottom' : 'top';
  return screen
    .all(SafeWidget)
    .filter((widget) => widget.node.shown && widget[edge] !== undefined && widget[other] === undefined)
    .flatMap(({ node }) => (but?.isIn(node) ? [] : [...node.walk()]))
    .filter(({ shown, opacity }) => shown && opacity === 255) // no "-5" that fades
    .filter(({ components }) => components.some((one) => LOOKS.some((look) => one instanceof look)))
    .map((part) => part.worldBox());
}
