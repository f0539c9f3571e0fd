import type { Label, Node, RichText } from '#engine';
import { popUp } from '#script/view/base/moves.ts';
import { type ChoseQuestData, WRONG } from './ChoseQuestData.ts';
import { QuestLevel } from './QuestLevel.ts';
import { scoreLines, titleLines } from './report.ts';
import { typed } from './typewriter.ts';

/** After a verdict: the colour of right answers and of a wrong choice, and the opacity of all others. */
const MARKS = { right: 0xccffee, wrong: 0xffa08c, passedOver: 110 };

/** A quiz that cannot be lost: every question is asked once, the answer is explained, and a report is typed in the end. */
export class Level_62 extends QuestLevel {
  override levelNum = 62;
  /** The explanation; its parent shows as long as there is one. */
  trueAnswerLabel!: Label;
  /** Leads on from an explanation. */
  nextGameBtn!: Node;
  /** The report; its parent shows with it. */
  endLabel!: RichText;
  /** The `Titles` of which the report gives one. */
  titles: readonly string[] = [];

  /** The number of the question on show. */
  private gameLevel = 1;
  private failCount = 0;
  private nextId = 0;

  protected override gaps = { two: 145, more: 100, pictures: 60, rows: 40 };

  override start(): void {
    super.start();
    this.showProgress(this.gameLevel);
    this.nextGameBtn.active = false;
    this.nextGameBtn.on('touchend', this.ShowNextGame, this);
  }

  protected override answered({ toIds = [], trueStr }: ChoseQuestData, i: number): void {
    const right = toIds[i] !== WRONG;
    const explanation = trueStr?.[i] ?? '';
    if (!right) this.failCount++;
    this.nextId = toIds.filter((id) => id !== WRONG).pop() ?? this.nextId;
    this.judge(right);
    this.mark(toIds, i);
    this.explain(explanation);
    this.afterVerdict(() => (explanation ? popUp(this.nextGameBtn) : this.ShowNextGame()));
  }
  private mark(toIds: readonly number[], chosen: number): void {
    this.answerFather.children.forEach((item, i) => {
      const right = toIds[i] !== WRONG;
      if (right || i === chosen) for (const face of item.children) face.color = right ? MARKS.right : MARKS.wrong;
      else item.opacity = MARKS.passedOver;
    });
  }
  private explain(words: string): void {
    this.trueAnswerLabel.text = words;
    (this.trueAnswerLabel.node.parent as Node).active = words !== '';
  }

  private ShowNextGame(): void {
    this.nextGameBtn.active = false;
    this.explain('');
    if (++this.gameLevel > this.levelData.data.length) {
      this.ShowEnd();
      return;
    }
    this.showProgress(this.gameLevel);
    this.ShowData(this.nextId);
  }

  private ShowEnd(): void {
    const asked = this.levelData.data.length;
    const [first = '', ...rest] = this.report(asked - this.failCount, asked);
    this.showQuestion(false);
    this.commentator?.remark('report');
    (this.endLabel.node.parent as Node).active = true;
    this.endLabel.text = first;
    this.timeline([...typed(this.endLabel, rest, 1, 1), [rest.length + 1, () => this.win(1.5)]]);
  }
  /** The lines of the report. */
  protected report(right: number, asked: number): string[] {
    return [...scoreLines(right, asked), ...titleLines(right, this.titles)];
  }
}
