import {
  backOut,
  distance,
  expoIn,
  fadeTo,
  type Label,
  Layout,
  type Node,
  register,
  scaleTo,
  type TouchEvent,
  type Vec2,
} from '#engine';
import { shuffled } from '#script/common/shuffled.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { Commentator } from '#script/view/base/Commentator.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { shake, shakeHead } from '#script/view/base/moves.ts';
import { LEGIBLE, showVerdict } from '#script/view/base/verdict.ts';
import { labelOf, PoemSlot, stickerOf } from './PoemSlot.ts';
import type { PoemSlotData } from './PoemSlotData.ts';

register({ PoemSlot });

/** A phrase in the hand is so many times as large. */
const LIFTED = 1.15;
/** It can be let go so near the middle of a slot. */
const NEAR = 50;
/** Seconds in which the last words come to light. */
const EPILOGUE = 0.5;

/**
 * A poem to put together from phrases on stickers. Whatever the player makes of it can be seen above it, and is judged as a
 * whole when he hands it in.
 */
export class PoemLevel extends LevelGameBase {
  levelData!: PoemSlotData;
  /** Its first four children lay out the lines; what they hold already stands at their end. */
  lineList!: Node;
  /** Lays out the tray. */
  Bottom!: Node;
  /** Written from the top down. */
  Title!: Label;
  /** Copied for each phrase in the tray, and for each in the poem. */
  Kuang!: Node;
  Item!: Node;
  /** Comes to light at the end, if the poem is right. */
  Title1: Node | null = null;
  /** What phrases look like: the child of that name shows while the phrase stands in the poem. */
  illustrations: Node | null = null;
  /** Has a word for phrases, and for a poem that is `wrong`. When it is judged he is "高兴" or "生气", else "站着". */
  commentator: Commentator | null = null;
  /**
   * Nobody helps: a phrase must be let go near the middle of its slot, nothing shows where there is room, and a wrong poem
   * costs the whole attempt, without a word.
   */
  strict = false;

  /** Those that the player fills. */
  private readonly slots: PoemSlot[] = [];
  /** The poem has been handed in. */
  private judged = false;

  override start(): void {
    super.start();
    this.initGame();
  }

  private initGame(): void {
    const { Answer1, Answer2, Answer3, Answer4, Bottom, Title, Answer, answerShow1, answerShow2 } = this.levelData;
    this.Title.text = [...(Title ?? Answer?.[0] ?? '')].join('\n');
    [Answer1, Answer2, Answer3, Answer4].forEach((phrases, i) => void this.addLine(phrases, i));
    const tiles = shuffled(Object.values(Bottom)).map((words, i) => this.addTile(words, i));
    this.Bottom.need(Layout).apply();
    for (const slot of this.slots) {
      const words = answerShow2?.[answerShow1?.indexOf(slot.data) ?? -1];
      slot.SetKuangNode(tiles.find((tile) => stickerOf(tile).active && labelOf(tile).text === words) ?? null);
    }
    this.paint();
  }
  private addLine(phrases: readonly string[], row: number): void {
    const line = this.lineList.children[row] as Node;
    phrases.forEach((phrase, i) => {
      const item = line.addChild(this.Item.clone(), i);
      const slot = item.need(PoemSlot);
      const isBlank = this.levelData.answerShow?.includes(phrase) ?? true;
      item.name = `空${phrase}`;
      item.active = true;
      slot.setData(phrase, isBlank);
      if (!isBlank) return;
      this.slots.push(slot);
      item.on('touchend', () => this.takeBack(slot), this);
    });
    line.need(Layout).apply();
  }
  private addTile(words: string, i: number): Node {
    const tile = this.Bottom.addChild(this.Kuang.clone());
    tile.name = `Kuang${i}`;
    tile.active = true;
    labelOf(tile).text = words;
    this.offer(tile);
    return tile;
  }

  // ---- Stickers

  private offer(tile: Node): void {
    const sticker = stickerOf(tile);
    const lift = (): void => {
      tile.zIndex = 1;
      sticker.run(scaleTo(0.1, LIFTED));
    };
    const follow = ({ touch }: TouchEvent): void => void sticker.setWorldPosition(touch);
    const letGo = (): void => {
      tile.zIndex = 0;
      sticker.stop();
      sticker.setPosition(0, 0).scale = 1;
    };
    const drop = ({ touch }: TouchEvent): void => {
      letGo();
      const slot = this.slotAt(touch);
      if (slot?.fits(labelOf(tile).text)) this.place(tile, slot);
      else if (this.strict) return;
      else if (tile.contains(touch)) this.pointOut(tile);
      else slot?.Line.run(shake());
    };
    sticker
      .on('touchstart', lift, this)
      .on('touchmove', follow, this)
      .on('touchend', drop, this)
      .on('touchcancel', letGo, this);
  }
  private slotAt(touch: Vec2): PoemSlot | undefined {
    const near = [...this.slots].reverse().find(({ node }) => distance(node.toWorld(), touch) <= NEAR);
    return near ?? (this.strict ? undefined : this.slots.find(({ node }) => node.contains(touch)));
  }
  /** A sticker is tapped: it shows where it can be dragged to. */
  private pointOut(tile: Node): void {
    stickerOf(tile).run(shakeHead());
    for (const slot of this.slots) if (!slot.words && slot.fits(labelOf(tile).text)) slot.Line.run(shake());
  }
  private place(tile: Node, slot: PoemSlot): void {
    slot.SetKuangNode(tile);
    this.paint();
    if (!this.commentator?.remark(slot.words)) this.commentator?.read(slot.words);
  }
  private takeBack(slot: PoemSlot): void {
    if (!slot.words) return;
    slot.SetKuangNode(null);
    this.paint();
  }

  /** Above the poem one sees what it says. */
  private paint(): void {
    const said = new Set(this.slots.map(({ words }) => words));
    for (const picture of this.illustrations?.children ?? []) {
      const shows = said.has(picture.name);
      if (shows && !picture.active) picture.setScale(0.4).run(scaleTo(0.3, 1, 1, backOut));
      picture.active = shows;
    }
  }

  // ---- How it ends

  /** The player hands the poem in. With a blank in it that does not count. */
  Onsubmit(): void {
    if (this.judged) return;
    const blanks = this.slots.filter(({ words }) => !words);
    if (blanks.length) {
      this.buzz();
      if (!this.strict) for (const { Line } of blanks) Line.run(shake());
      return;
    }
    this.judged = true;
    for (const touchable of this.touchables) touchable.pauseTouches();
    const wrong = this.slots.filter(({ IsRight }) => !IsRight);
    if (wrong.length) this.reject(wrong);
    else this.accept();
  }
  private accept(): void {
    const before = this.Title1 ? EPILOGUE : 0;
    if (this.Title1) {
      this.Title1.run(fadeTo(EPILOGUE, 255, expoIn));
      this.Bottom.run(fadeTo(EPILOGUE, 0));
    }
    this.commentator?.feel('高兴');
    this.win(showVerdict(this.node, true, { grow: 1, delay: before }));
  }
  private reject(wrong: readonly PoemSlot[]): void {
    this.buzz();
    this.commentator?.feel('生气');
    const judged = showVerdict(this.node, false, { grow: 1 });
    if (this.strict) this.restart(judged);
    else {
      this.commentator?.remark((wrong[0] as PoemSlot).words, 'wrong');
      this.scheduleOnce(() => this.giveBack(wrong), LEGIBLE);
    }
  }
  private giveBack(wrong: readonly PoemSlot[]): void {
    for (const slot of wrong) {
      slot.SetKuangNode(null);
      slot.Line.run(shake());
    }
    this.paint();
    this.commentator?.feel('站着');
    for (const touchable of this.touchables) touchable.resumeTouches();
    this.judged = false;
  }
  private get touchables(): Node[] {
    return [this.lineList, this.Bottom];
  }
  private buzz(): void {
    const bundle = `level${this.levelNum}`;
    MySoundMag.instance.playSound(`${bundle}/错误`, bundle);
  }
}
