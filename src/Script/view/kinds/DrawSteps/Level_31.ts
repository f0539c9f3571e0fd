import { Label, type Node, register } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import type { Commentator } from '#script/view/base/Commentator.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { popUp } from '#script/view/base/moves.ts';
import { lockUntilPopup } from '#script/view/base/screenLock.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import type { DrawStepData } from './DrawStepData.ts';
import { Sketch } from './Sketch.ts';

register({ Sketch });

/** The player draws what he is told, step by step, and then says which character that is. The drawing is never judged. */
export class Level_31 extends LevelGameBase {
  override locksAtEnd = false;

  levelData!: DrawStepData;
  /** Which of the answers is right. */
  answerIndex = 0;
  /** The canvas. */
  huaBu!: Sketch;
  /** What to draw now, and which step that is. */
  tipLabel!: Label;
  levelLabel!: Label;
  nextBtn!: Node;
  nextBtnLabel!: Label;
  /** Takes a stroke back. */
  backBtn!: Node;
  /** Shown after the last step. */
  answerView!: Node;
  /** Holds the answers: those that it has, and copies of `answerItem`. Each has the label "zi". */
  answerBtnFather!: Node;
  answerItem!: Node;
  /** Reads the steps out. */
  commentator: Commentator | null = null;
  /** Its hidden children come to light at the right pick. */
  finale!: Node;

  /** So many steps have been shown. */
  private currLevel = 0;

  override onLoad(): void {
    super.onLoad();
    this.nextBtn.on('touchstart', this.ClickNext, this);
    this.backBtn.on('touchstart', this.ClickBack, this);
  }
  override start(): void {
    super.start();
    this.ShowLevel();
    this.levelData.answerList.forEach((answer, i) => {
      const button = this.answerBtnFather.children[i] ?? this.newAnswerButton();
      button.child('zi').need(Label).text = answer;
      button.active = true;
      button.on('touchend', () => this.OnAnswerClick(i), this);
    });
    this.answerView.active = false;
  }

  private newAnswerButton(): Node {
    return Object.assign(appendCopy(this.answerBtnFather, this.answerItem), { y: 0 });
  }
  private get atLastStep(): boolean {
    return this.currLevel === this.levelData.tipList.length;
  }
  private ShowLevel(): void {
    const { tipList } = this.levelData;
    this.tipLabel.text = tipList[this.currLevel++] ?? '';
    this.levelLabel.text = `（${this.currLevel}/${tipList.length}）`;
    this.nextBtnLabel.text = this.atLastStep ? '完成' : '下一步';
    this.commentator?.read(this.tipLabel.text);
  }

  private ClickBack(): void {
    if (!this.huaBu.undo()) GameUtil.showTip('无可撤回的操作');
  }
  private ClickNext(): void {
    if (!this.huaBu.hasNewStrokes) {
      GameUtil.showTip('请先按照提示作画');
      return;
    }
    this.huaBu.keep();
    if (this.atLastStep) this.offerAnswers();
    else this.ShowLevel();
  }
  private offerAnswers(): void {
    this.nextBtn.active = false;
    this.backBtn.active = false;
    this.answerView.active = true;
  }

  private OnAnswerClick(index: number): void {
    if (this.hasEnded) return;
    const right = index === this.answerIndex;
    this.voice.stop(); // he may still be reading the last step
    this.commentator?.feel(right ? '对' : '错');
    showVerdict(this.node, right, { hold: right ? 2 : 0.5 });
    soundVerdict(right);
    if (right) {
      lockUntilPopup(this);
      for (const thing of this.finale.children) popUp(thing);
      this.win(2.5);
    } else this.restart(1);
  }
}
