import { game, instantiate, Label, moveTo, type Node, type Prefab, register, type Vec2 } from '#engine';
import { shuffled } from '#script/common/shuffled.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { showOnly, startle } from '#script/view/base/moves.ts';
import { showVerdict } from '#script/view/base/verdict.ts';
import type { MemePhraseData } from './data.ts';
import { Answer_level7, answerNode_level7, FULL, HOME, OFFERED, RETURNED } from './tiles.ts';

register({ Answer_level7, answerNode_level7 });

const POOL = 21;
const SLOT = 70;

function glide(label: Node, { x, y }: Vec2): void {
  label.stop();
  label.run(moveTo(0.2, x, y));
}

/** A museum of memes whose captions have fallen off: the player spells each from a pool of characters. */
export class level7 extends LevelGameBase {
  override levelNum = 7;
  levelData!: MemePhraseData;
  /** Holds the phrase unseen; the clue is the child of `memes` that bears it as its name. */
  Title!: Label;
  memes!: Node;
  /** A slot and a tile; the row and the pool. */
  Answer!: Prefab;
  answerNode!: Prefab;
  answerContent1!: Node;
  answerContent2!: Node;

  /** Which phrase is asked. */
  NowIndex = 0;

  override start(): void {
    super.start();
    game.events.on(OFFERED, this.OnClickanswerNode, this);
    game.events.on(RETURNED, this.OnClickAnswer, this);
    this.CreaterGame();
  }
  override onDestroy(): void {
    game.events.offOwner(this);
  }

  private CreaterGame(): void {
    const phrase = this.levelData.Answer[this.NowIndex];
    if (phrase === undefined) {
      this.win(0);
      return;
    }
    const { answerContent1: row, answerContent2: pool } = this;
    row.destroyChildren();
    pool.destroyChildren();
    this.Title.text = phrase;
    showOnly(this.memes, phrase);
    for (let i = 0; i < phrase.length; i++) row.addChild(instantiate(this.Answer)).name = `Answer${i}`;
    row.width = SLOT * phrase.length;
    shuffled(this.ShowAnswerArr(phrase)).forEach((character, i) => {
      const tile = pool.addChild(instantiate(this.answerNode));
      tile.name = `answerNode${i}`;
      tile.need(answerNode_level7).setData(character);
    });
  }
  /** The characters of a phrase, and others drawn from all phrases until the pool is full or none is left. */
  private ShowAnswerArr(phrase: string): string[] {
    const pool = new Set(phrase);
    for (const character of shuffled([...this.levelData.Answer.join('')])) if (pool.size < POOL) pool.add(character);
    return [...pool];
  }

  private OnClickanswerNode(label: Node): void {
    const slots = this.answerContent1.all(Answer_level7);
    const free = slots.find((slot) => !slot.label.text);
    if (!free) return;
    free.label.text = label.need(Label).text;
    free.SetData(label);
    const { x, y } = (label.parent as Node).toLocal(free.node.toWorld());
    glide(label, { x, y: y + HOME.y });
    if (slots.every((slot) => slot.label.text)) this.judge(slots.map((slot) => slot.label.text).join(''));
  }
  private OnClickAnswer(label: Node): void {
    glide(label, HOME);
  }

  private judge(spelled: string): void {
    game.events.emit(FULL);
    const isRight = spelled === this.Title.text;
    const mark = showVerdict(this.node, isRight, { y: 160, grow: 1 });
    if (isRight) {
      this.PlaySound(spelled);
      this.memes.run(startle());
    }
    const pause = isRight ? Number(this.levelData.SoundTime[spelled] ?? 3) : 0;
    this.scheduleOnce(() => {
      if (isRight) this.NowIndex++;
      this.CreaterGame();
    }, mark + pause);
  }
}
