import { backOut, call, Label, Layout, type Node, Sprite, scaleTo, wait } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import type { Commentator } from '#script/view/base/Commentator.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import { answersOf, type ChoseQuestData, type QuestFile } from './ChoseQuestData.ts';

/** The answers spring up for so long, and take no tap meanwhile: a double tap answers one question, not two. */
const SPRING = 0.25;
/** How wide a row of answers may be. */
const ROW = 720;
/** Where the answers stand when the question has pictures. */
const BELOW_PICTURES = -380;
/** Between pictures of which not each belongs to an answer. */
const APART = 24;

/** Shows a question with its pictures and a grid of answers, of which one can be tapped. What follows is told in `answered`. */
export abstract class QuestLevel extends LevelGameBase {
  levelData!: QuestFile;
  /** Lies over the questions until it is tapped. A level without one asks when it likes. */
  startView: Node | null = null;
  /** The question; its parent shows as long as there is one. */
  questLabel!: Label;
  /** Lays the answers out. */
  answerFather!: Node;
  /** Copied for each answer: its first child is the face for words, its second that for a picture. */
  answerItem!: Node;
  /** Lays the question's pictures out, each a copy of `imageNode`. */
  imageFather!: Node;
  imageNode!: Node;
  /** Counts the questions of a quiz. */
  progressLabel: Label | null = null;
  /** The name of a picture is written below it. */
  pictureShowName = false;
  /**
   * Reads the questions out; he may have a mood for 'right', 'wrong' and 'asking', and remarks on the first two: 'right3' is
   * that on the third right answer, and 'right' that on all which have none of their own.
   */
  commentator: Commentator | null = null;

  /** Between the answers: two in words, more in words, pictures, and their rows. */
  protected gaps = { two: 145, more: 100, pictures: 60, rows: 90 };
  private readonly judged = { right: 0, wrong: 0 };

  override start(): void {
    super.start();
    const { startView } = this;
    if (!startView) return;
    hudOf(this).hide('vvs'); // nobody can look anything up
    this.showQuestion(false);
    startView.once('touchend', () => {
      startView.active = false;
      this.showQuestion(true);
      this.ShowData(this.levelData.data[0]?.id);
    });
  }
  /** Shows or hides the question, its pictures and its answers. */
  protected showQuestion(shows: boolean): void {
    for (const node of [this.questLabel.node.parent, this.answerFather, this.imageFather])
      if (node) node.active = shows;
  }

  /** Asks the question with that id; without a word from the asker if it is asked `again`. */
  protected ShowData(id: number | undefined, again = false): void {
    const quest = this.levelData.data.find((quest) => quest.id === id);
    if (!quest) throw new Error(`level ${this.levelNum} has no question ${id}`);
    this.questLabel.text = quest.quest;
    if (!again) {
      this.commentator?.feel('asking');
      this.commentator?.say(quest.quest);
    }
    this.imageFather.destroyChildren();
    this.offerAnswers(quest);
    if (quest.imgList) this.ShowImgList(quest.imgList);
  }
  /** Tells which question of how many this is. */
  protected showProgress(number: number): void {
    if (this.progressLabel) this.progressLabel.text = `（${number}/${this.levelData.data.length}）`;
  }

  private offerAnswers(quest: ChoseQuestData): void {
    const { answerFather, gaps } = this;
    const answers = answersOf(quest);
    const inWords = answers === quest.strAnswers;
    answerFather.destroyChildren();
    answers.forEach((answer, i) => {
      this.offer(answer, inWords).on('click', () => {
        answerFather.pauseTouches(); // one answer to a question
        this.answered(quest, i);
      });
    });
    this.arrange(inWords ? (answers.length > 2 ? gaps.more : gaps.two) : gaps.pictures);
    answerFather.pauseTouches();
    answerFather.run(
      wait(SPRING),
      call(() => answerFather.resumeTouches()),
    );
  }
  /** Makes the button of an answer, named by it. */
  private offer(answer: string, inWords: boolean): Node {
    const item = appendCopy(this.answerFather, this.answerItem);
    const face = item.children[inWords ? 0 : 1] as Node;
    item.name = answer;
    item.setSize(face.width, face.height);
    showOnly(item, face.name);
    face.child(inWords ? 'answerLabel' : 'imgLabel').need(Label).text = inWords || this.pictureShowName ? answer : '';
    if (!inWords) this.ShowImg(answer, face.child('answerImg').need(Sprite));
    face.setScale(0.7).run(scaleTo(SPRING, 1, 1, backOut));
    return item;
  }
  /** Makes the grid as wide as its fullest row, so that it lies in the middle. */
  private arrange(gapX: number): void {
    const { answerFather } = this;
    const layout = answerFather.need(Layout);
    const step = (answerFather.children[0]?.width ?? 0) + gapX;
    answerFather.width = Math.min(answerFather.children.length, Math.floor((ROW + gapX) / step)) * step - gapX;
    layout.gapX = gapX;
    layout.gapY = this.gaps.rows;
    layout.enabled = true;
    layout.apply();
  }

  private ShowImgList(names: readonly string[]): void {
    const { imageFather, answerFather } = this;
    for (const name of names) this.fillImage(appendCopy(imageFather, this.imageNode), name);
    answerFather.need(Layout).enabled = false;
    for (const item of answerFather.children) item.y = BELOW_PICTURES;
    const [picture] = imageFather.children;
    const [left, right] = answerFather.children;
    const isPair = names.length === 2 && answerFather.children.length === 2;
    if (picture && left && right)
      imageFather.need(Layout).gapX = isPair ? (right.x - left.x) / imageFather.scale - picture.width : APART;
  }
  /** Puts a picture of the question into a copy of `imageNode`. */
  protected fillImage(image: Node, name: string): void {
    this.ShowImg(name, image.need(Sprite));
  }
  /** Gives a sprite a picture of the level's bundle. */
  ShowImg(name: string, sprite: Sprite): void {
    GameUtil.LoadSprite(`img/${name}`, sprite, this.levelNum);
  }

  /** The player has chosen the i-th answer. */
  protected abstract answered(quest: ChoseQuestData, i: number): void;

  /** A tick or a cross, its sound, and what the asker thinks of it. */
  protected judge(right: boolean): void {
    const verdict = right ? 'right' : 'wrong';
    soundVerdict(right);
    showVerdict(this.node, right, { y: -100, grow: right ? 1 : 0.5 });
    this.commentator?.feel(verdict);
    this.commentator?.remark(`${verdict}${++this.judged[verdict]}`, verdict);
  }
  /** Locks the screen for the second that a verdict takes, and goes on. */
  protected afterVerdict(then: () => void): void {
    lock(this, 1);
    this.scheduleOnce(then, 1);
  }
}
