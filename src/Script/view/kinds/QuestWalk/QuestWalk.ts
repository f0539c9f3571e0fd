import { backOut, call, game, Label, Layout, type Node, register, Sprite, scaleTo, wait } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { Commentator } from '#script/view/base/Commentator.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { answersOf, type ChoseQuestData, lastWords, type QuestFile } from './ChoseQuestData.ts';

register({ Commentator });

/** The answers spring up for so long, and take no tap meanwhile: a double tap answers one question, not two. */
const SPRING = 0.25;

/**
 * Somebody asks questions, each answer leads to another one, and none is wrong. In the end he knows where the player is. A
 * level tells in `divine` how he finds that out.
 */
export abstract class QuestWalk extends LevelGameBase {
  levelData!: QuestFile;
  /** Lies over the questions until it is tapped. */
  startView!: Node;
  /** The question; its parent shows as long as there is one. */
  questLabel!: Label;
  /** Lays the answers out. */
  answerFather!: Node;
  /** Copied for each answer: its first child is the face for words, its second that for a picture. */
  answerItem!: Node;
  /** Shows when there is nothing more to ask. */
  endView!: Node;
  cityLabel!: Label;
  /** What the player says to it. */
  goodBtn!: Node;
  badBtn!: Node;
  /** Reads the questions out. */
  commentator: Commentator | null = null;

  /** Between the answers: two in words, more in words, pictures. */
  protected gaps = { two: 100, more: 30, pictures: 35 };

  override start(): void {
    super.start();
    this.scheduleOnce(() => void (CommonNodeCtrl.I.answer.active = false)); // nobody can look anything up
    this.showQuestion(false);
    this.startView.once('touchend', () => {
      this.startView.active = false;
      this.showQuestion(true);
      this.ShowData(this.levelData.data[0]?.id);
    });
    this.goodBtn.on('touchend', () => this.GameOver(true), this);
    this.badBtn.on('touchend', () => this.GameOver(false), this);
  }
  private showQuestion(shows: boolean): void {
    for (const node of [this.questLabel.node.parent, this.answerFather]) if (node) node.active = shows;
  }

  /** Asks a question. None: he knows enough. */
  protected ShowData(id: number | undefined): void {
    const { answerFather, gaps } = this;
    const quest = this.levelData.data.find((quest) => quest.id === id);
    if (!quest) {
      this.ShowEnd();
      return;
    }
    const answers = answersOf(quest);
    const inWords = answers === quest.strAnswers;
    this.questLabel.text = quest.quest;
    this.commentator?.say(quest.quest);
    answerFather.destroyChildren();
    answerFather.need(Layout).gapX = inWords ? (answers.length > 2 ? gaps.more : gaps.two) : gaps.pictures;
    answers.forEach((answer, i) => void this.offer(answer, inWords).on('click', () => this.answered(quest, i), this));
    answerFather.pauseTouches();
    answerFather.run(
      wait(SPRING),
      call(() => answerFather.resumeTouches()),
    );
  }
  /** Makes the button of an answer, named by it. */
  private offer(answer: string, inWords: boolean): Node {
    const item = this.answerFather.addChild(this.answerItem.clone());
    const face = item.children[inWords ? 0 : 1] as Node;
    item.name = answer;
    item.active = true;
    item.setSize(face.width, face.height).y = 0;
    showOnly(item, face.name);
    face.child(inWords ? 'answerLabel' : 'imgLabel').need(Label).text = answer;
    if (!inWords) this.ShowImg(answer, face.child('answerImg').need(Sprite));
    face.setScale(0.7).run(scaleTo(SPRING, 1, 1, backOut));
    return item;
  }
  /** Gives a sprite a picture of the level's bundle. */
  protected ShowImg(name: string, sprite: Sprite): void {
    const bundle = game.assets.get(`level${this.levelNum}`);
    const path = `img/${name}`;
    if (bundle?.has('pictures', path)) sprite.picture = bundle.picture(path);
    else console.error('加载图片失败', path);
  }
  /** The player has chosen the i-th answer. */
  protected answered({ toIds }: ChoseQuestData, i: number): void {
    this.ShowData(toIds?.[i]);
  }

  private ShowEnd(): void {
    this.showQuestion(false);
    this.endView.active = true;
    this.cityLabel.text = GlobalData.city;
    this.divine();
  }
  /** Finds out where the player is, and shows it. */
  protected abstract divine(): void;

  /** Whatever the player thinks of it, he has a word for that. */
  private GameOver(good: boolean): void {
    const word = good ? lastWords.pleased : lastWords.cross;
    this.goodBtn.active = this.badBtn.active = false;
    this.cityLabel.text = word;
    this.commentator?.say(word);
    this.win(1);
  }
}
