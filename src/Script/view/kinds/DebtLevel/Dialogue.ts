import { call, type Node, type Running, wait } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { Speech } from '#script/view/base/Speech.ts';
import type { TalkingPicture } from './TalkingPicture.ts';

/** How the bubbles of a level may differ from the usual. */
export interface TalkOptions {
  /** False: whoever begins to speak leaves the bubbles of the others up. */
  silences?: boolean;
  /** False: bubbles show even where the game has switched them off. */
  obeysSwitch?: boolean;
  /** So many characters stand in a row of a bubble. */
  row?: number;
}

/** The bubbles of a debt level: one for each speaker, and what follows when it is gone. */
export class Dialogue {
  readonly speech: Speech;
  private readonly silences: boolean;
  /** What each speaker goes on with. */
  private readonly sequels = new Map<Node, Running>();

  constructor(
    private readonly level: TalkingPicture,
    { silences = true, obeysSwitch = true, row = 10 }: TalkOptions,
  ) {
    const shows = GlobalData.gmConfig.isOpenHQTalk || !obeysSwitch;
    this.speech = new Speech(level, level.speeches, shows ? level.speakItem : null, null, row);
    this.silences = silences;
  }

  /** Somebody speaks for so many seconds, in place of what he was saying; unless `voiced`, nobody hears it or is cut off. */
  show(who: Node, text: string, seconds: number, voiced = false): void {
    if (this.silences) {
      this.cut();
      voiced ? this.speech.quiet() : this.speech.clear();
    } else this.sequels.get(who)?.stop();
    this.speech.say(who, text, seconds, voiced ? text : null);
  }
  /** Nobody goes on with what he was saying. */
  cut(): void {
    for (const sequel of this.sequels.values()) sequel.stop();
  }
  /** Goes on after so many seconds, unless his bubble does not last that long, or does not show at all. */
  follow(who: Node, seconds: number, next: () => void): void {
    if (this.speech.isSaying(who)) this.sequels.set(who, this.level.speeches.run(wait(seconds), call(next)));
  }
}
