import type { Node } from '#engine';
import { popUp } from '#script/view/base/moves.ts';
import { FitBlocks } from './FitBlocks.ts';
import type { AnswerFile } from './WordBlocks.ts';

/** Finds board and blocks ready in its prefab, and reads each word out. */
export class level145 extends FitBlocks {
  levelData!: AnswerFile;
  /** What the words stand for: each comes to light as the child of its name. */
  trophies: Node | null = null;

  protected override MakeMap(): Record<string, readonly string[]> {
    const { answer, AnswerArr } = this.levelData;
    return Object.fromEntries(answer.map((word) => [word, AnswerArr[word] ?? []]));
  }
  protected override announce(words: readonly string[]): number {
    for (const word of words) {
      if (this.commentator) this.commentator.read(word);
      else this.PlaySound(word);
      const trophy = this.trophies?.find(word);
      if (trophy) popUp(trophy);
    }
    return this.levelData.SoundTime?.[words[words.length - 1] as string] ?? 3;
  }
}
