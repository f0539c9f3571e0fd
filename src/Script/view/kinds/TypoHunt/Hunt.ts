import { backOut, game, type Label, type Node, scaleTo } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import type { Commentator } from '#script/view/base/Commentator.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';

/** The rings around what was found, and around what the answer gives away. */
export const RED = 0xff0000;
export const GREEN = 0x00ff00;
/** The clock of all hunts has no unit and runs out in silence. */
export const HUNT_CLOCK: ClockOptions = { unit: '', loud: false, pulse: 'swells' };

/** Something has been written wrong in so many places. Counts what is found; the last find wins. */
export class Hunt extends LevelGameBase {
  /** Shows how many have been found, behind the `heading`. */
  titleLab: Label | null = null;
  heading = '剩余错别字:';
  /** Seconds from the last find to the success popup. */
  winAfter = 0.5;
  /** Has a word for each find, and for a `miss`. */
  commentator: Commentator | null = null;

  /** How many there are to find, and how many have been found. */
  maxAnswerCount = 0;
  AnswerNum = 0;

  override onEnable(): void {
    super.onEnable();
    game.events.on(GameEventName.LOOK_ANSWER, this.ShowAllAnswer, this);
  }
  override onDisable(): void {
    super.onDisable();
    game.events.offOwner(this);
  }

  /** The player has looked at the answer. Not every hunt shows it in the level too. */
  ShowAllAnswer(): void {}

  /** One more has been found. */
  protected score(what: string): void {
    this.chime();
    this.AnswerNum++;
    this.showCount();
    if (this.AnswerNum >= this.maxAnswerCount) this.win(this.winAfter);
    this.commentator?.remark(what);
  }
  protected showCount(): void {
    if (this.titleLab) this.titleLab.text = `${this.heading}${this.AnswerNum}/${this.maxAnswerCount}`;
  }
  /** The sound of a find. */
  protected chime(): void {
    play('成功');
  }
  protected punish(): void {
    play('错误');
    this.TimePunish();
  }
}

const play = (sound: string): void => MySoundMag.instance.playSound(`sound/${sound}`, GameResourcesPath.gamebase);

/** Lets a ring snap shut in that colour. */
export function drawRing(circle: Node, color: number): void {
  circle.color = color;
  circle.active = true;
  circle.setScale(1.6).run(scaleTo(0.2, 1, 1, backOut));
}
