import { call, type Node, type Running, wait } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { Speech } from '#script/view/base/Speech.ts';
import type { DebtLevel } from './DebtLevel.ts';

/** How the bubbles of a level may differ from the usual. */
export interface TalkForm {
  /** False: whoever begins to speak leaves the bubbles of the others up. */
  silences?: boolean;
  /** False: bubbles show even where the game has switched them off. */
  obeysSwitch?: boolean;
  /** So many characters stand in a row of a bubble. */
  row?: number;
}

/** The longest row that a phone has room for. A bubble of one row needs only a strip of the picture. */
export const FLAT = 17;

/** So many can be read at once. */
const MOST = 2;

/** The bubbles of a debt level: one for each speaker, and what follows when it is gone. */
export class Dialogue {
  readonly speech: Speech;
  private readonly silences: boolean;
  private readonly turns = new Map<Node, { bubble: Node; sequel?: Running }>();

  constructor(level: DebtLevel, { silences = true, obeysSwitch = true, row = 10 }: TalkForm) {
    const shows = GlobalData.gmConfig.isOpenHQTalk || !obeysSwitch;
    this.speech = new Speech(level, level.speeches, shows ? level.speakItem : null, null, row);
    this.silences = silences;
  }

  /** Somebody speaks for so many seconds, in place of what he was saying; unless `voiced`, nobody hears it. */
  show(who: Node, text: string, seconds: number, voiced = false): void {
    for (const speaker of this.silences ? [...this.turns.keys()] : [who]) this.interrupt(speaker);
    if (this.silences) this.speech.quiet();
    // Three would lie over one another: the oldest gives way.
    const talking = [...this.turns.keys()].filter((speaker) => this.speech.isSaying(speaker));
    if (talking.length >= MOST) this.interrupt(talking[0] as Node);
    const bubble = this.speech.say(who, text, seconds, voiced ? text : null);
    if (bubble) this.turns.set(who, { bubble });
  }
  /** Goes on after so many seconds, unless his bubble does not last that long, or does not show at all. */
  follow(who: Node, seconds: number, next: () => void): void {
    const turn = this.turns.get(who);
    if (turn?.bubble.parent) turn.sequel = turn.bubble.parent.run(wait(seconds), call(next));
  }

  private interrupt(who: Node): void {
    const turn = this.turns.get(who);
    turn?.sequel?.stop();
    turn?.bubble.destroy();
    this.turns.delete(who);
  }
}
