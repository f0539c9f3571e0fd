import { call, type Label, wait } from '#engine';

/** What a kind of level may want otherwise of its counter. */
export type CounterOptions = Partial<Pick<DebtCounter, 'counts' | 'write' | 'jumps'>>;

const STEPS = 10;
const STEP_SECONDS = 0.05;

/** What is still owed, and the label that counts down to it. */
export class DebtCounter {
  /** What has been paid in all, also when that is more than was owed. */
  paid = 0;

  /** The label shows what is 'left', or what has been 'paid'. */
  counts: 'left' | 'paid' = 'left';
  /** How it writes a figure. */
  write = (figure: number): string => `${figure}`;
  /** A price above what is left shows at once. Otherwise the label counts past the end, and then comes back. */
  jumps = true;

  private label!: Label;

  /** `left` is never below 0. */
  constructor(public left: number) {}

  /** Takes over a label, and writes the first figure. */
  showOn(label: Label, options: CounterOptions = {}): void {
    Object.assign(this, options);
    this.label = label;
    this.show(this.figure);
  }

  private get figure(): number {
    return this[this.counts];
  }

  /** Takes a price off, in whole numbers. One below 0 is added. */
  pay(price: number): void {
    const whole = Math.floor(price);
    if (whole === 0) return;
    const { figure, left } = this;
    this.left = Math.max(0, left - whole);
    this.paid += whole;
    this.label.node.stop();
    if (price < STEPS || (this.jumps && price > left)) this.show(this.figure);
    else this.count(figure, Math.floor(price / STEPS) * (this.counts === 'left' ? -1 : 1));
  }

  /** Ten even steps, and then the exact figure. */
  private count(from: number, step: number): void {
    this.show(from + step);
    const more = Array.from({ length: STEPS - 1 }, (_, i) => call(() => this.show(from + step * (i + 2))));
    const exact = call(() => this.show(this.figure));
    this.label.node.run(...[...more, exact].flatMap((shows) => [wait(STEP_SECONDS), shows]));
  }
  private show(figure: number): void {
    this.label.text = this.write(figure);
  }
}
