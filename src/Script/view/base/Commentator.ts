import { Component, type Node, Skeleton } from '#engine';
import type { LevelGameBase } from './LevelGameBase.ts';
import { Speech } from './Speech.ts';

/** What somebody says, by what it is about. */
export type Remarks = Readonly<Record<string, string>>;

/** A bubble stays so long after its words. */
const LINGERS = 0.8;

/**
 * Somebody who has a word for what the player does. A level may have one; nothing depends on him: he interrupts no sound of
 * the level, and once that has ended he is silent. The tail of his bubble ends in the middle of his node's upper edge.
 */
export class Commentator extends Component {
  level!: LevelGameBase;
  /** The bubble to copy; without one he is only heard. */
  speakItem: Node | null = null;
  /** So many characters stand in a row of the bubble. */
  longest = 7;
  remarks: Remarks = {};

  private lines!: Speech;
  /** What he has said last. */
  private said = '';

  override onLoad(): void {
    this.lines = new Speech(this.level, this.level.node, this.speakItem, null, this.longest);
    // He may stand in a picture that moves.
    for (let around = this.node.parent; around?.isIn(this.level.node); around = around.parent)
      around.on('shift', this.lines.follow, this.lines);
  }

  /** Says what he has to say about the first of these that he has a word for, and tells whether there was one. */
  remark(...topics: readonly string[]): boolean {
    const line = topics.map((topic) => this.remarks[topic]).find(Boolean);
    if (!line || this.level.hasEnded) return false;
    this.breakOff();
    if (!this.level.voice.lineLeft) this.say(line);
    return true;
  }
  /** Says a line of the level, whatever is being said. */
  say(line: string): void {
    this.breakOff();
    this.said = line;
    this.lines.say(this.node, line, this.level.voice.seconds(line) + LINGERS);
  }
  /** Reads out what is written elsewhere: no bubble. */
  read(line: string): void {
    this.breakOff();
    this.said = line;
    const seconds = this.level.PlaySound(line);
    for (const doll of this.node.all(Skeleton)) this.lines.speak(doll, seconds);
  }
  /** From now on he rests in this clip, if he has it. */
  feel(mood: string): void {
    for (const doll of this.node.all(Skeleton)) if (doll.animations.includes(mood)) doll.play(mood, 0);
  }

  private breakOff(): void {
    this.lines.quiet();
    this.level.voice.stop(this.said);
  }
}
