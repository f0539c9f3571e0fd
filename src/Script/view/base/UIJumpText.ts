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
    this.numLab ??= this.node.get(Label);
  }
  /** The label's text gives the first number. */
  override start(): void {
    this.number = Number.parseInt(this.numLab?.text ?? '', 10) || this.number;
  }

  /** The number that shows now; a new one shows at once. */
  get shown(): number {
    return this.number;
  }
  set shown(value: number) {
    this.number = Math.round(value);
    if (this.numLab) this.numLab.text = `${this.prefix}${this.number}${this.suffix}`;
  }

  /** Counts to that number, for a second. */
  countTo(value: number): void {
    this.node.run(animate<UIJumpText>(1, this, { shown: value }, sineOut));
  }
}
