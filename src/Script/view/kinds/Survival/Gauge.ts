import { animate, Label, type Node } from '#engine';

/** The height of the fill at 42 degrees. */
export const FULL = 467;
/** Below 37 degrees it sinks more slowly. */
const CHILLED: Readonly<Record<number, number>> = { 36: 245, 35: 240, 34: 235, 33: 230, 32: 225, 31: 215, 30: 205, 20: 160 }; // biome-ignore format: a table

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
    const height = CHILLED[degrees] ?? Math.abs(FULL * (1 - (42 - degrees) / 11));
    this.node.child('进度条数字').need(Label).text = `${degrees}`;
    fill.color = degrees < 36 ? 0x00a6ed : degrees > 37 ? 0xf8312f : 0x44c24a;
    fill.run(animate(0.25, fill, { height }));
  }
}
