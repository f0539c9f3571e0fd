import { ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import { story } from './data.ts';

/** Figures go onto their shadows. In the last scene two photographs show what is behind them. */
export class Level_324 extends ClueStory {
  override readonly story = story;
  override ring: ClueStory['ring'] = { fade: 0.5, goes: 2 };
  override counterWords = '线索：';
  override pause = 3;
  override bubbleRow = 11;

  protected override found(clue: string): void {
    super.found(clue);
    if (clue === '珍藏' || clue === '照片') this.show(`${clue}A`);
  }
  protected override close(): void {
    this.win(0);
  }
}
