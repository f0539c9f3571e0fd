import { inRows, Label, moveTo, type Node, type Skeleton, Sprite, type Vec2 } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { shakeHead } from '#script/view/base/moves.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';

/** A question and the things in the picture that answer it. Lists are written with "|" between their items. */
export interface ClueRound {
  title: string;
  /** 1: the answers must stand in their order. */
  isMustTrue: number;
  answer: string;
  /** What is said when it is solved; each line holds its speaker's name. */
  clickTalk?: string;
}
export interface ClueData {
  data: readonly ClueRound[];
  peopleName: readonly string[];
  soundTime: Readonly<Record<string, number>>;
}

export const itemsOf = (list?: string): string[] => list?.split('|') ?? [];
export const WHOLE = 0.38;
const ICON = { y: 28, size: 76 };
/** Seconds in which the same clue takes no second tap. */
const COOLDOWN = 0.9;

/** A case in rounds: clues from one large picture fill a row of slots, and each right row is talked over. */
export class ClueRounds extends LevelGameBase {
  /** The speakers and their bubbles, in the order of `peopleName`. */
  peopleDGs: Skeleton[] = [];
  talkBGs: Node[] = [];
  eventNode!: Node;
  showMask!: Node;
  showImg!: Node;
  answerFather!: Node;
  answerItem!: Node;
  titleLabel!: Label;
  pushBtn!: Node;
  levelData!: ClueData;
  maxImageScale = 2;

  override clock: ClockOptions = { unit: '', loud: false, pulse: 'swells', cost: 10 };
  roundNum = 0;
  /** The clue in each slot. */
  checkAnswer: (string | null)[] = [];

  protected viewport!: PictureViewport;
  /** What taps on the picture go through. */
  protected clickNodeArray: Node[] = [];
  private readonly clickNameArray: string[] = [];
  private waited = 0;

  override start(): void {
    super.start();
    const { showImg: picture, showMask: mask, maxImageScale } = this;
    this.viewport = this.eventNode.add(PictureViewport, { picture, mask, minImageScale: WHOLE, maxImageScale });
    this.eventNode.on('tap', this.tapPicture, this);
    this.pushBtn.on('touchend', this.PushAnswer, this);
    this.StartShowView();
  }
  override update(dt: number): void {
    if (!this.clickNameArray.length) return;
    this.waited += dt;
    if (this.waited < COOLDOWN) return;
    this.waited = 0;
    this.clickNameArray.shift();
  }

  private get round(): ClueRound {
    return this.levelData.data[this.roundNum] as ClueRound;
  }
  /** Puts up the round's question and its empty slots. */
  protected StartShowView(): void {
    for (const i of this.checkAnswer.keys()) this.empty(i);
    this.checkAnswer = itemsOf(this.round.answer).map(() => null);
    while (this.answerFather.children.length < this.checkAnswer.length) {
      const i = this.answerFather.children.length;
      this.answerFather.addChild(this.answerItem.clone().setScale(1.3)).on('touchend', () => this.empty(i));
    }
    this.answerFather.children.forEach((slot, i) => {
      slot.active = i < this.checkAnswer.length;
      slot.setPosition((i - (this.checkAnswer.length - 1) / 2) * slot.width * 1.5, 0);
    });
    this.titleLabel.text = this.round.title;
  }

  private tapPicture(at: Vec2): void {
    const hit = (child: Node): boolean =>
      child.active && !this.clickNodeArray.includes(child) && this.viewport.CheckInRect(at, child);
    const clue = this.showImg.children.find(hit);
    if (clue) this.OnAnswer(clue);
    this.gameStartFlag = true;
  }
  /** Puts a clue into the first empty slot, or into the very first when all are full; one that is in a slot comes out. */
  protected OnAnswer(clue: Node): void {
    if (this.clickNameArray.includes(clue.name)) return;
    this.clickNameArray.push(clue.name);
    const ring = clue.find('Circle');
    if (!ring) return;
    if (ring.active) {
      this.empty(this.checkAnswer.indexOf(clue.name));
      return;
    }
    const slot = Math.max(0, this.checkAnswer.indexOf(null));
    this.empty(slot);
    this.checkAnswer[slot] = clue.name;
    ring.active = true;
    this.ShowAnswer(slot, clue);
  }
  /** Takes the clue out of a slot. */
  protected empty(slot: number): void {
    const name = this.checkAnswer[slot];
    if (!name) return;
    this.showImg.child(name).child('Circle').active = false;
    this.checkAnswer[slot] = null;
    this.ShowAnswer(slot, null);
  }
  /** Shows what a slot holds. */
  protected ShowAnswer(index: number, clue: Node | null): void {
    const slot = this.answerFather.children[index] as Node;
    const icon = slot.child('iconSprite');
    slot.child('nameLabel').need(Label).text = clue?.name ?? '';
    slot.child('问号').active = !clue;
    icon.active = !!clue;
    if (!clue) return;
    const sprite = icon.need(Sprite);
    GameUtil.LoadSprite(`img/w${clue.name}`, sprite, this.levelNum);
    icon.setScale(this.LimitSpriteMaxSize(sprite, ICON.size));
    this.flyHome(icon, clue, ICON.y);
  }
  /** Something in a slot comes flying from its clue. */
  protected flyHome(node: Node, clue: Node, y = 0): void {
    node.stop();
    node.setWorldPosition(clue.toWorld()).run(moveTo(0.85, 0, y));
  }

  private PushAnswer(): void {
    if (this.checkAnswer.includes(null)) {
      this.pushBtn.run(shakeHead());
      return;
    }
    const { answer, isMustTrue, clickTalk } = this.round;
    const answers = itemsOf(answer);
    const solved = this.checkAnswer.every((name, i) =>
      isMustTrue === 1 ? name === answers[i] : answers.includes(name as string),
    );
    soundVerdict(solved);
    if (!solved) {
      this.TimePunish();
      for (const i of this.checkAnswer.keys()) this.empty(i);
      showVerdict(this.node, false, { from: 2, grow: 1 });
      return;
    }
    if (this.roundNum === this.levelData.data.length - 1) {
      this.closeCase();
      return;
    }
    lock(this);
    this.isstop = true;
    this.showImg.setScale(0.6).setPosition(0, -220);
    this.ShowTalk(itemsOf(clickTalk));
  }
  /** The last round is solved. */
  protected closeCase(): void {
    this.win(2);
  }

  /** Says the lines one after another, and then opens the next round. */
  private ShowTalk([first, ...rest]: readonly string[]): void {
    for (const doll of this.peopleDGs) doll.play('daiji', 1);
    for (const bubble of this.talkBGs) bubble.active = false;
    if (first === undefined) {
      this.showImg.setScale(WHOLE).setPosition(0, 0);
      unlock(this);
      this.isstop = false;
      this.roundNum++;
      this.StartShowView();
      return;
    }
    let line = first;
    this.levelData.peopleName.forEach((name, i) => {
      if (!line.includes(name)) return;
      line = line.replace(name, '');
      const bubble = this.talkBGs[i] as Node;
      bubble.active = true;
      for (const label of bubble.all(Label)) label.text = inRows(line, 12);
      this.peopleDGs[i]?.play('shuohua', 0);
    });
    this.PlaySound(line);
    this.scheduleOnce(() => this.ShowTalk(rest), this.levelData.soundTime[line] ?? 1);
  }
}
