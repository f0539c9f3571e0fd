import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';

/** What dawns on the mouse after so many cats. */
const DAWNS: Readonly<Record<number, string>> = { 1: '起疑', 6: '发抖', 12: '昏倒' };

/** A breakfast shop swears that it has no cats, and a mouse is about to move in. */
export class Level_307 extends FindScene {
  override pinches = true;
  override missCosts = true;

  protected override begin(): void {
    this.search();
  }
  protected override found(clue: string): void {
    super.found(clue);
    const mood = DAWNS[this.answerCount];
    if (mood) this.setState('老鼠', mood);
  }
  protected override complete(): void {
    this.win(2);
  }
}
