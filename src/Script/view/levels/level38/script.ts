/*
 * Runs a memory game in rounds. A countdown leads to the first deal; each deal shuffles which
 * cards are answers, lets the player look, then switches on the touch area. A tap takes its card
 * out of faceDown, and a wrong one costs a life, while the last right one ends the round. The
 * touch area being active is what tells answering time from looking time, and the round number
 * picks the current map until the last round is won.
 */
import { distance, type Label, type Node, type TouchEvent, type Vec2 } from '#engine';
import { oneOf, shuffled } from '#script/common/shuffled.ts';
import type { Commentator } from '#script/view/base/Commentator.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { Lives, offerRevive } from '#script/view/base/Lives.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import type { MemoryRound } from './data.ts';
import { LevelItem_38 } from './LevelItem_38.ts';

export { LevelItem_38 };

/**
 * Must equal the gaps of the grid layout in the prefab, or the width worked out for a round no
 * longer fits its columns.
 */
const GAP = 20;
const REMEMBER = '请记住方块的位置：';
const RECALL = '复原你所看到的方块';

/** Cards show their faces for a moment; the player turns those with a picture up again. */
export class Level_38 extends LevelGameBase {
  override levelNum = 38;
  override locksAtEnd = false;

  levelData!: { mapDatas: readonly MemoryRound[] };
  /** Lies over the grid while the player may answer. */
  touchNode!: Node;
  /** The grid, and the card that is copied into it. */
  itemFather!: Node;
  itemNode!: Node;
  failTime = 3;
  failLabel!: Label;
  addCountBtn!: Node;
  /** Counts down to the first round; its parent is the start panel. */
  startCutDownLabel!: Label;
  /** What to do, for how long, and how many cards are missing. */
  gameCutDownLabel!: Label;
  cutDownLabel!: Label;
  lastCountLabel!: Label;
  commentator: Commentator | null = null;

  /** The cards of this round that have not been tapped. */
  faceDown: LevelItem_38[] = [];
  /**
   * Index into mapDatas, counted from 0; after the last round it equals the length, and map has
   * nothing to give.
   */
  private round = 0;
  private lives!: Lives;

  override onLoad(): void {
    super.onLoad();
    const { failTime, failLabel, addCountBtn } = this;
    // A life can still be lost after the win, as the last round leaves the touch area on; the
    // check keeps that from offering a revival.
    const out = (): void => {
      if (this.hasEnded) return;
      console.log('失败了');
      offerRevive();
    };
    this.lives = this.node.add(Lives, { failTime, failLabel, addCountBtn, untoldVideos: 2, revivedWith: 5, out });
    this.touchNode.on('touchend', this.onTouchUp, this).on('touchcancel', this.onTouchUp, this);
    // The calls come at 0.5, 1.5, 2.5 and 3.5 seconds with 3, 2, 1 and 0 left; the one with 0
    // deals the first round.
    this.timeline([3, 2, 1, 0].map((left, i) => [0.5 + i, () => this.StartCutDown(left)]));
  }
  override start(): void {
    super.start();
    hudOf(this).hide('vvs');
  }

  private StartCutDown(left: number): void {
    this.startCutDownLabel.text = String(left);
    this.PlaySound(left ? '倒计时1' : '倒计时2');
    if (left) return;
    (this.startCutDownLabel.node.parent as Node).active = false;
    this.SetMapData();
  }

  private get map(): MemoryRound {
    return this.levelData.mapDatas[this.round] as MemoryRound;
  }
  private SetMapData(): void {
    const { xSize, ySize, answerCount, picList } = this.map;
    const { itemFather, itemNode } = this;
    // Keeps the grid about as wide whatever the number of columns: three give 568 at scale 1, four
    // give 4 * 176 + 3 * 20 = 764 at scale 0.75, which shows as 573.
    itemFather.setScale(3 / xSize).width = itemNode.width * xSize + GAP * (xSize - 1);
    for (const card of itemFather.children) card.active = false;
    // The first answerCount entries are true before the shuffle, so the number of answers is exact
    // and only their places vary.
    const answers = shuffled(Array.from({ length: xSize * ySize }, (_, i) => i < answerCount));
    this.faceDown = answers.map((isAnswer, i) => {
      // Cards of earlier rounds are used again and clones are added only when there are too few;
      // the loop above has hidden the spare ones.
      const node = itemFather.children[i] ?? itemFather.addChild(itemNode.clone());
      node.active = true;
      const card = node.need(LevelItem_38);
      card.StartSet(isAnswer, oneOf(picList), this.levelNum);
      return card;
    });
    this.lastCountLabel.text = '';
    // Looking time: 3s and 2s are shown, the instruction changes at 1, and answers are accepted
    // from 0 on, three seconds after the deal.
    this.timeline([3, 2, 1, 0].map((left, i) => [i, () => this.GameOpenCutDown(left)]));
  }
  private GameOpenCutDown(left: number): void {
    this.gameCutDownLabel.text = left > 1 ? REMEMBER : RECALL;
    this.cutDownLabel.text = left > 1 ? `${left}s` : '';
    if (left) return;
    this.touchNode.active = true;
    this.count();
  }
  /** Writes how many are missing, and gives that. */
  private count(): number {
    const missing = this.faceDown.filter(({ isAnswer }) => isAnswer).length;
    this.lastCountLabel.text = `${missing}/${this.map.answerCount}`;
    return missing;
  }

  private onTouchUp({ touch }: TouchEvent): void {
    const card = this.touchNode.active && this.faceDown.find(({ node }) => this.CheckInRect(touch, node));
    if (card) this.OnAnswer(card);
  }
  /**
   * Tests a circle around the middle of the card, its radius shrunk with the grid: at scale 0.75
   * the half width of 88 becomes 66. Neighbouring middles are 196 * 0.75 = 147 apart, so no two
   * circles meet.
   */
  private CheckInRect(point: Vec2, card: Node): boolean {
    return distance(point, card.toWorld()) < (card.width / 2) * this.itemFather.scaleX;
  }
  /**
   * The card leaves faceDown first, because count() reads that list; it also means a second tap on
   * the same card finds nothing and costs nothing.
   */
  private OnAnswer(card: LevelItem_38): void {
    this.faceDown = this.faceDown.filter((other) => other !== card);
    card.OpenCard();
    soundVerdict(card.isAnswer);
    if (!card.isAnswer) {
      this.commentator?.remark('wrong');
      this.lives.lose();
    } else if (this.count() === 0) this.endRound();
  }
  /**
   * Counting up before comparing makes the remark after the first round '1'. Between rounds the
   * touch area goes off for the second until the next deal and the looking time after it.
   */
  private endRound(): void {
    if (++this.round === this.levelData.mapDatas.length) {
      this.win(2);
      return;
    }
    this.commentator?.remark(String(this.round));
    this.touchNode.active = false;
    this.scheduleOnce(() => this.SetMapData(), 1);
  }
}
