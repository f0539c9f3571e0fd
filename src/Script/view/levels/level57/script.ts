import type { Label, Node } from '#engine';
import { Lives } from '#script/view/base/Lives.ts';
import { type ChoseQuestData, WRONG } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import { QuestLevel } from '#script/view/kinds/QuestWalk/QuestLevel.ts';

/** The great fish will get into the pot for whoever answers all its questions. A wrong answer costs a chance. */
export class Level_57 extends QuestLevel {
  override levelNum = 57;
  /** Chances at first, those that are left, and the button that sells one. */
  failTime = 3;
  failLabel!: Label;
  addCountBtn!: Node;

  /** The number of the question on show. */
  private gameLevel = 1;
  private lives!: Lives;

  override start(): void {
    super.start();
    const { failTime, failLabel, addCountBtn } = this;
    this.lives = this.node.add(Lives, { failTime, failLabel, addCountBtn, out: () => this.restart() });
    this.showProgress(this.gameLevel);
  }

  protected override answered({ id, toIds }: ChoseQuestData, i: number): void {
    const next = toIds?.[i];
    if (next === WRONG) {
      this.judge(false);
      this.ShowData(id, true);
      this.lives.lose();
      return;
    }
    if (++this.gameLevel > this.levelData.data.length) this.ShowEnd();
    this.judge(true);
    if (this.hasEnded) return;
    this.afterVerdict(() => {
      this.showProgress(this.gameLevel);
      this.ShowData(next);
    });
  }

  private ShowEnd(): void {
    this.showQuestion(false);
    this.voice.stop();
    this.win(1);
  }
}
