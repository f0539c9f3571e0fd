import { animate, Label, type Node } from '#engine';

/** The height of the fill at 42 degrees. */
export const FULL = 467;
/** Degrees, and how high the fill stands there. Between them it rises evenly, and above the last it stays in the glass. */
const SCALE = [[20, 160], [30, 205], [32, 225], [36, 245], [37, (FULL * 6) / 11], [42, FULL]] as const; // biome-ignore format: a table
function heightAt(degrees: number): number {
  const shown = Math.min(degrees, 42);
  const next = SCALE.findIndex(([mark], i) => i > 0 && shown <= mark);
  const [[from, low], [to, high]] = [SCALE[next - 1]!, SCALE[next]!];
  return low + ((high - low) * (shown - from)) / (to - from);
}

/** A body's temperature. It is only shown, and decides nothing. */
export class Gauge {
  /** The degrees that it shows. */
  TiWenNum = 0;

  constructor(private readonly node: Node) {}

  /** It gets warmer by so many degrees, or colder. */
  AddTiWenNum(degrees: number): void {
    this.UpDateWenNum(this.TiWenNum + degrees);
  }
  /** It shows so many degrees from now on. */
  UpDateWenNum(degrees: number): void {
    this.TiWenNum = degrees;
    const fill = this.node.child('进度条进度');
    this.node.child('进度条数字').need(Label).text = `${degrees}`;
    fill.color = degrees < 36 ? 0x00a6ed : degrees > 37 ? 0xf8312f : 0x44c24a;
    fill.run(animate(0.25, fill, { height: heightAt(degrees) }));
  }
}
