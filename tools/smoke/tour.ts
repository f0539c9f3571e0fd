/** What passes between `npm run smoke -- --serve` and the browsers that have come. */

/** So many failures have one cause, and each may take all of the patience. */
export const MOST_FAILURES = 10;
/** How often the terminal hears of a browser that finds no fault, in levels. */
const OFTEN = 25;

/** A browser says who it is and, once it has tried the level that it was given, what went wrong. */
export interface Told {
  visitor: string;
  faults?: string[];
}
/** It hears how far it is, and what to try next, if anything. */
export interface Answer {
  text: string;
  next: number | null;
}

/** One browser on its way through the levels. */
export class Tour {
  private tried = 0;
  private readonly failed: number[] = [];
  private isBusy = false;

  constructor(
    private readonly name: string,
    private readonly levels: readonly number[],
  ) {}

  get isOver(): boolean {
    return this.tried === this.levels.length || this.failed.length === MOST_FAILURES;
  }

  hear(faults?: string[]): Answer {
    if (faults) this.note(faults);
    else if (this.isBusy) this.note(['the page has gone down']); // and the browser has loaded it again
    const next = this.isOver ? null : (this.levels[this.tried] as number);
    this.isBusy = next !== null && !faults?.length; // after a fault it comes anew
    return { text: this.text, next };
  }

  private note(faults: readonly string[]): void {
    const level = this.levels[this.tried++] as number;
    if (faults.length) {
      this.failed.push(level);
      console.log([`${this.name}: level ${level} FAILED`, ...faults].join('\n    '));
    }
    if (this.isOver || this.tried % OFTEN === 0) console.log(`${this.name}: ${this.text}`);
  }

  private get text(): string {
    const { tried, failed, levels } = this;
    return `${tried} of ${levels.length} levels tried, ${failed.length ? `FAILED: ${failed.join(', ')}` : 'all draw and log no error'}`;
  }
}
