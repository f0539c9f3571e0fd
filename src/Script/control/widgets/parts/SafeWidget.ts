import { clamp, Widget } from '#engine';

/** What the notch above and the bar below take of a screen this much higher than the design. */
const LONG = 290;
const NOTCH = 88;
const BAR = 40;

/** What must stay free at the upper and the lower edge of this screen. */
export function safeAreaInsets({ height }: { height: number }): { top: number; bottom: number } {
  const long = clamp((height - 1334) / LONG, 0, 1);
  return { top: NOTCH * long, bottom: BAR * long };
}

/** A widget for what must be seen and reached: on long phones it keeps clear of the notch and the bar. */
export class SafeWidget extends Widget {
  override apply(): void {
    super.apply();
    const { top, bottom } = safeAreaInsets(this.world.root);
    if (this.bottom === undefined && this.top !== undefined) this.node.y -= top;
    if (this.top === undefined && this.bottom !== undefined) this.node.y += bottom;
  }
}
