import { Level_62 } from './Level_62.ts';
import { scoreLines } from './report.ts';

/** A graded quiz whose report gives no title. */
export class Level_89 extends Level_62 {
  protected override report(right: number, asked: number): string[] {
    return scoreLines(right, asked);
  }
}
