import { Component, type Label, type Node, Skeleton } from '#engine';
import type { LevelGameBase } from './LevelGameBase.ts';
import { Speech } from './Speech.ts';

/** What somebody says, by what it is about. He says `first` of his own accord, when the level has begun. */
export type Remarks = Readonly<Record<string, string>>;

/** A bubble stays so long after its words, and so does a level that is won. */
const LINGERS = 0.8;

/**
 * Somebody who has a word for what the player does. A level may have one; no rule depends on him, and only the success popup
 * waits for him. The tail of his bubble ends in the middle of his node's upper edge.
 */
export class Commentator extends Component {
  level!: LevelGameBase;
  /** The bubble to copy; without one he is only heard. */
  speakItem: Node | null = null;
  /** A balloon that is always there: what he says stands in it. */
  balloon: Label | null = null;
  /** So many characters stand in a row of the bubble. */
  longest = 7;
  remarks: Remarks = {};

  private lines!: Speech;
  /** What he goes on with. */
  private next = (): void => {};
  private readonly greet = (): void => void this.remark('first');

  override onLoad(): void {
    this.lines = new Speech(this.level, this.level.node, this.speakItem, null, this.longest);
    if (this.remarks.first) this.scheduleOnce(this.greet, 0.8);
  }

  /** Says what he has to say about the first of these that he has a word for, and tells whether there was one. */
  remark(...topics: readonly string[]): boolean {
    const line = topics.map((topic) => this.remarks[topic]).find(Boolean);
    if (line) this.say(line);
    return line !== undefined;
  }
  /** Says what he has to say about each of these, and gives the seconds until the last of it begins. */
  remarkAll(topics: readonly string[]): number {
    const lines = topics.flatMap((topic) => this.remarks[topic] ?? []);
    const [first, ...more] = lines;
    if (first !== undefined) this.say(first, ...more);
    return lines.slice(0, -1).reduce((sum, line) => sum + this.secondsFor(line), 0);
  }
  /** Breaks off, says this, and then the others. */
  say(line: string, ...more: readonly string[]): void {
    this.breakOff();
    const seconds = this.secondsFor(line);
    if (this.balloon) this.balloon.text = line;
    this.lines.say(this.node, line, seconds);
    if (this.speakItem) this.level.voice.lingers(LINGERS);
    const [next, ...rest] = more;
    if (next === undefined) return;
    this.next = () => this.say(next, ...rest);
    this.scheduleOnce(this.next, seconds);
  }
  /** Reads out what is written elsewhere: no bubble. */
  read(line: string): void {
    this.breakOff();
    const seconds = this.level.sayLine(line);
    for (const doll of this.node.all(Skeleton)) this.lines.speak(doll, seconds);
  }
  /** From now on he rests in this clip, if he has it. */
  feel(mood: string): void {
    for (const doll of this.node.all(Skeleton)) if (doll.animations.includes(mood)) doll.play(mood, 0);
  }

  private secondsFor(line: string): number {
    return this.level.voice.seconds(line) + (this.speakItem ? LINGERS : 0);
  }
  private breakOff(): void {
    this.unschedule(this.greet);
    this.unschedule(this.next);
    this.lines.quiet();
  }
}
