/** Records spoken lines: the best of a few takes. */
import { mp3 } from '../../art/sound/mp3.ts';
import type { Line } from '../../art/sound/recordings.ts';
import { cast, type Look } from './cast.ts';
import type { Ear } from './Ear.ts';
import { type Model, RATE } from './model.ts';
import { read } from './reading.ts';
import { SYLLABLE } from './sounds.ts';
import { type Manner, speak } from './speak.ts';

const KBIT = 40;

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
      const data = await mp3(await speak(this.model, manner, within), { rate: RATE, kbit: KBIT });
      if (!this.ear) return { data, of: 0, missed: 0 };
      const missed = await this.ear.missed(data, words);
      if (!best || missed < best.missed) best = { data, of, missed };
      if (best.missed <= of * GOOD) break;
    }
    return best!;
  }
}

/** The recogniser mishears so much of a line that is well said. */
const GOOD = 0.08;

/** A director's wishes: as it comes, more calmly, with more of the strongest voice, and firmly but slower. */
function takesOf(words: readonly string[][], look: Look): Manner[] {
  const { mix, speed = 1 } = look;
  const open = /[！？。]/.test(words.at(-1)?.[0] ?? '') ? words.slice(0, -1) : words;
  const [strongest = ''] = Object.entries(mix).sort((a, b) => b[1] - a[1])[0] ?? [];
  const half = Object.fromEntries(Object.entries(mix).map(([name, share]) => [name, share / 2]));
  return [
    { ...look, words },
    { ...look, words: [...open, ['。']] },
    { ...look, words, mix: { ...half, [strongest]: half[strongest]! + 0.5 } },
    { ...look, words: [...open, ['！']], speed: speed * 0.88 },
  ];
}
