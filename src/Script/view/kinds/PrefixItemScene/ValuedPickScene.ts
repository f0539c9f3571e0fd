import { clamp, fadeTo, Label, moveBy, type Node, remove, wait } from '#engine';
import { playFor } from '#script/view/base/playOnce.ts';
import type { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { ClueCards } from '#script/view/kinds/StoryScene/clues/ClueCards.ts';
import type { Part } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { keyOf, PrefixItemScene } from './PrefixItemScene.ts';

/** What somebody says when an item is picked, and what it is worth. People are worth nothing, and stay. */
export interface Entry {
  num?: number;
  /** Who says it, from 1. */
  role: number;
  str: string;
  soundName: string;
}
export type Entries = Record<string, Entry>;

const CARD = { size: 74, swells: 1.2, swellsFor: 0.2, icon: 'imgLogo' };
const LINE_SECONDS = 2;

/** Every valuable that is picked changes a sum of money, and its card flies into the next slot. */
export abstract class ValuedPickScene extends PrefixItemScene {
  labNum!: UIJumpText;
  /** The card, and the number that floats up, to copy. */
  levelItem!: Node;
  labShowNumItem!: Node;

  /** By the item's key. */
  protected abstract mSelectObj: Entries;
  /** A value is added to the sum, or taken off it. */
  protected abstract sign: 1 | -1;

  /** The sum, and how many valuables have been picked. */
  mNum = 0;
  mSelectNum = 0;
  private cards!: ClueCards;

  /** The doll that speaks for a role, and its clip: it is `talking`, or has been hit. */
  protected abstract speaker(role: number, talking: boolean): [who: Part, clip: string];
  /** A valuable has been counted. */
  protected abstract picked(): void;

  /** Counts from this sum on, into this row of slots. */
  protected openAccount(sum: number, slots: Part): void {
    this.labNum.node.stop(); // it may still be counting
    this.mNum = this.labNum.strNum = sum;
    this.mSelectNum = 0;
    this.cards = new ClueCards(this.node, this.part(slots), this.levelItem, CARD);
  }

  protected override onClickItem(item: Node): void {
    super.onClickItem(item);
    this.onShowItem(item);
  }
  /** Somebody has a word for it, and a valuable is taken. */
  protected onShowItem(part: Part): void {
    const item = this.part(part);
    const entry = this.mSelectObj[keyOf(item)];
    if (!entry || this.hasEnded) return;
    this.onPlayShowDialog(entry);
    if (entry.num !== undefined) this.take(item, entry.num * this.sign);
  }
  /** What covered a valuable goes, and half a second later that is taken. */
  protected uncover(cover: Node, valuable: Part): void {
    this.swap([cover], [valuable]);
    this.scheduleOnce(() => this.onShowItem(valuable), 0.5);
  }
  private take(item: Node, change: number): void {
    const key = keyOf(item);
    const picture = this.pictureAt(`img/收集/${key}`);
    this.PlaySound('成功4');
    this.disable(item);
    item.active = false;
    this.mNum += change;
    this.labNum.string = this.mNum;
    this.cards.add(picture, { labName: key, labNum: `${change}` }, item.toWorld());
    this.float(change > 0 ? `+${change}` : `${change}`, item);
    this.mSelectNum++;
    this.picked();
  }
  private float(words: string, from: Node): void {
    const number = this.node.addChild(this.labShowNumItem.clone());
    number.active = true;
    number.need(Label).text = words;
    const [at, half] = [from.toWorld(), number.width / 2];
    number.setWorldPosition({ x: clamp(at.x, half, this.world.root.width - half), y: at.y });
    number.run(moveBy(0.5, 0, 100), wait(0.5), fadeTo(1, 0), remove());
  }

  /** A line in the one bubble that there is. Afterwards the speaker goes on with what he did before he began to talk. */
  protected onPlayShowDialog({ role, str, soundName }: Entry, talking = true): void {
    const [who, clip] = this.speaker(role, talking);
    playFor(this.doll(who), clip, LINE_SECONDS);
    this.lines.quiet();
    this.speak(who, str, LINE_SECONDS, soundName);
  }
}
