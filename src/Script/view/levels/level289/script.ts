import { fadeTo, game, Label, moveBy, type Node, scaleTo, together, wait } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { leaveForList, playNextLevel } from '#script/view/game/nextLevel.ts';
import { COLUMNS, paiAll, QUESTIONS, TIPS } from './data.ts';
import { Level_289_End } from './Level_289_End.ts';
import { Level_289_Pai, Level_289_Paiimg } from './Level_289_Pai.ts';
import { Level_289_Tips } from './Level_289_Tips.ts';
import { loadPlays, savePlays } from './plays.ts';
import { CARDS, finaleOf, getArrayItems, regroup } from './trick.ts';

export { Level_289_End, Level_289_Pai, Level_289_Paiimg, Level_289_Tips };

/** A show, not a puzzle: think of a card, point three times at its column, and the magician finds it. It ends on a menu. */
export class Level_289 extends LevelGameBase {
  alertTips!: Node;
  yanjing!: Node;
  /** The card table, with the shuffles, the question, the columns and their buttons. */
  table!: Node;
  feipai!: Node;
  nalie!: Node;
  paiItem!: Node;
  alertEnd!: Node;
  alertNext!: Node;
  alertVideo!: Node;

  override speech: VoiceOptions = { overlap: true };

  /** Plays left. */
  power289 = 0;
  /** The cards of the trick, as they will be dealt. */
  paiArr: string[] = [];
  /** How often a column was chosen, and whether one can be now. */
  clickCount = 0;
  canClick = false;

  override start(): void {
    super.start();
    this.wire();
    this.power289 = loadPlays();
    if (this.power289 > 0) this.startGame(this.power289 - 1);
    else this.alertVideo.active = true;
    this.voice.music();
    this.scheduleOnce(() => hudOf(this).hide('gametitle', 'vvs'), 0);
  }
  override onDestroy(): void {
    MySoundMag.instance.stopBGM();
  }

  private wire(): void {
    const onTap = (node: Node, answer: () => void): void => void node.on('touchend', answer, this);
    this.columns.forEach((column, i) => void onTap(column, () => this.point(i)));
    this.confirms.forEach((confirm, i) => void onTap(confirm, () => this.confirm(i)));
    onTap(this.alertNext.child('nextBtn1'), () => this.scheduleOnce(this.playAgain, 0));
    onTap(this.alertNext.child('nextBtn2'), () => void playNextLevel());
    onTap(this.alertVideo.child('videoBtn1'), () => this.sellPlay());
    onTap(this.alertVideo.child('videoBtn2'), leaveForList);
    this.node.on('sound', (name: string) => void this.PlaySound(name), this);
    this.node.on('next', this.onNext, this);
    this.node.on('close', this.onClose, this);
  }
  private get columns(): Node[] {
    return COLUMNS.map((letter) => this.table.child(`paiGroup${letter}`));
  }
  private get confirms(): Node[] {
    return COLUMNS.map((letter) => this.table.child(`paiBtn${letter}`));
  }

  // ---- Before the cards

  private startGame(playsLeft: number): void {
    this.power289 = playsLeft;
    savePlays(playsLeft);
    this.paiArr = getArrayItems(paiAll, CARDS);
    this.showTip(0);
  }
  private showTip(index: number): void {
    this.alertTips.need(Level_289_Tips).setData(index);
    this.timeline((TIPS[index] ?? []).map(([at, line]) => [at, () => this.PlaySound(line)]));
    if (index === 1) this.scheduleOnce(() => void (this.yanjing.active = true), 2);
  }
  private onNext(closed: number): void {
    if (closed + 1 < TIPS.length) this.showTip(closed + 1);
    else this.onShowNext();
  }

  // ---- Three passes

  private onShowNext(): void {
    this.canClick = false;
    for (const confirm of this.confirms) confirm.active = false;
    for (const column of this.columns) {
      for (const card of [...column.children]) card.destroy();
      column.stop();
      column.setScale(1).opacity = 255;
    }
    this.table.active = this.clickCount < QUESTIONS.length;
    if (this.table.active) this.shuffle();
    else this.alertEnd.need(Level_289_End).setData(finaleOf(this.paiArr));
  }
  private shuffle(): void {
    this.feipai.active = true;
    showOnly(this.feipai, this.clickCount);
    this.PlaySound('洗牌');
    this.timeline([
      [0.8, () => this.PlaySound('洗牌')],
      [2, () => this.deal()],
      [3, () => this.ask()],
    ]);
  }
  private deal(): void {
    const { columns } = this;
    this.feipai.active = false;
    this.PlaySound('发牌');
    this.paiArr.forEach((name, i) => {
      const row = Math.floor(i / 3);
      const card = (columns[i % 3] as Node).addChild(this.paiItem.clone());
      card.setPosition(20, 270 - 80 * row).opacity = 1;
      card.active = true;
      card.need(Level_289_Pai).setData(name);
      card.run(wait(0.1 * row), together(fadeTo(0.2, 255), moveBy(0.2, -20, -20), scaleTo(0.2, 0.9)));
    });
  }
  private ask(): void {
    for (const column of this.columns) for (const card of column.all(Level_289_Pai).slice(0, -1)) card.cover();
    this.canClick = true;
    this.nalie.active = true;
    showOnly(this.nalie, this.clickCount);
    this.PlaySound(QUESTIONS[this.clickCount] as string);
  }
  private point(chosen: number): void {
    if (!this.canClick) return;
    this.nalie.active = false;
    this.columns.forEach((column, i) => {
      column.run(together(scaleTo(0.2, i === chosen ? 1.1 : 1), fadeTo(0.2, i === chosen ? 255 : 100)));
    });
    this.confirms.forEach((confirm, i) => void (confirm.active = i === chosen));
  }
  private confirm(chosen: number): void {
    this.clickCount++;
    this.paiArr = regroup(this.paiArr, chosen);
    this.onShowNext();
  }

  // ---- Once more?

  private onClose(): void {
    this.alertNext.active = true;
    for (const label of this.alertNext.child('nextBtn1/爱心').all(Label)) label.text = `x${this.power289}`;
  }
  private playAgain(): void {
    game.events.emit(GameEventName.GAME_RESET_DEL);
  }
  /** The play that a video buys is not spent, so the one after it is free too. */
  private sellPlay(): void {
    const done = (): void => {
      if (!this.alertVideo.active) return;
      this.alertVideo.active = false;
      this.startGame(1);
    };
    GameUtil.showVideo(done, { owner: this });
  }
}
