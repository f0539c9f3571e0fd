/** Records spoken lines: the best of a few takes. */
import { mp3 } from '../../art/sound/mp3.ts';
import type { Line } from '../../art/sound/recordings.ts';
import { cast, type VoiceSettings } from './cast.ts';
import type { Ear } from './Ear.ts';
import { type Model, RATE } from './Model.ts';
import { SYLLABLE } from './phonetics.ts';
import { read } from './reading.ts';
import { type Manner, speak } from './speak.ts';

export interface Take {
  /** An MP3. */
  data: Uint8Array;
  /** How many syllables it has, and how many of them are not understood. */
  of: number;
  missed: number;
}

export class Studio {
  constructor(
    private readonly model: Model,
    /** Without one the first take is kept. */
    private readonly ear: Ear | undefined,
  ) {}

  async record({ voice, say, within }: Line): Promise<Take> {
    const words = read(say);
    const of = words.flat().filter((syllable) => SYLLABLE.test(syllable)).length;
    let best: Take | undefined;
    for (const manner of takesOf(words, cast[voice])) {
      const data = await mp3(await speak(this.model, manner, within), { rate: RATE });
      const missed = await this.ear?.missed(data, words);
      if (missed === undefined) return best ?? { data, of: 0, missed: 0 };
      if (!best || missed < best.missed) best = { data, of, missed };
      if (best.missed <= of * GOOD) break;
    }
    return best!;
  }
}

/** The recogniser mishears so much of a line that is well said. */
const GOOD = 0.08;

/** A director's wishes: as it comes, firmly but slower, calmly and slower still, syllable by syllable, and in a higher or a lower voice. */
function takesOf(words: readonly string[][], voice: VoiceSettings): Manner[] {
  const { pitch = 1, speed = 1 } = voice;
  const open = /[！？。]/.test(words.at(-1)?.[0] ?? '') ? words.slice(0, -1) : words;
  return [
    { ...voice, words },
    { ...voice, words: [...open, ['！']], speed: speed * 0.88 },
    { ...voice, words: [...open, ['。']], speed: speed * 0.8 },
    { ...voice, words: words.flat().map((syllable) => [syllable]) },
    { ...voice, words, pitch: pitch * 1.04 },
    { ...voice, words, pitch: pitch * 0.95 },
  ];
}
