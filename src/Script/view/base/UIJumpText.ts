import { animate, Component, Label, sineOut } from '#engine';

/** A number in a text that counts to its new value, and does not jump. */
export class UIJumpText extends Component {
  /** What shows it; the node's own label when there is none. */
  numLab: Label | null = null;
  /** Written before and after the number. */
  prefix = '';
  suffix = '';
  private number = 0;

  override onLoad(): void {
    this.node.ts = this;
    this.numLab ??= this.node.get(Label);
  }
  /** The label's text gives the first number, also behind the prefix. */
  override start(): void {
    const text = this.numLab?.text ?? '';
    const digits = text.startsWith(this.prefix) ? text.slice(this.prefix.length) : text;
    this.number = Number.parseInt(digits, 10) || this.number;
  }

  /** The number that shows now; a new one shows at once. */
  get strNum(): number {
    return this.number;
  }
  set strNum(value: number) {
    this.number = Math.round(value);
    if (this.numLab) this.numLab.text = `${this.prefix}${this.number}${this.suffix}`;
  }

  /** The same; but to a new one it counts, for a second. */
  get string(): number {
    return this.number;
  }
  set string(value: number) {
    this.node.run(animate<UIJumpText>(1, this, { strNum: value }, sineOut));
  }
}
