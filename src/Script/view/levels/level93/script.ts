import { Level_28 } from '#script/view/kinds/JoinPieces/Level_28.ts';

/** So many decibels light all lamps. */
const LOUDEST = 120;

/** Nothing is as loud as a mother who calls by the full name. */
export class Level_93 extends Level_28 {
  protected override read(words: string): void {
    super.read(words);
    if (this.hasEnded && !words) return; // the meter is broken
    const loudness = Math.min(1, (Number.parseInt(words, 10) || 0) / LOUDEST);
    this.node.child('分贝仪').child('暗灯').scaleX = 1 - loudness;
  }
}
