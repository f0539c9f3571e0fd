/** Hears what is said: every line must be heard to its end, and its words must stay for as long. */
import type { Contents } from '#art/build/collect.ts';
import { linePath, wordsOf } from '#art/sound/index.ts';
import { game, type Playback, type PlayOptions, SilentAudio, type Sound } from '#engine';
import { isReadable, lettersOf, type Text, textsIn } from './lettering.ts';

/** So many seconds nobody misses. */
const SPARE = 0.3;
/** So long may it take until somebody says something about what the player has done. */
const ANSWER = 2.5;

/** A line that is being said. */
interface Line {
  playback: Playback;
  /** What may stand on the screen for it: what is said, or its name. */
  words: readonly string[];
  /** Where it was read last, and the seconds since it cannot be read there any more. */
  text?: Text;
  gone: number;
  /** Seconds since it began. */
  age: number;
}

export class Listener extends SilentAudio {
  /** Whatever is a line, by bundle and path. */
  private readonly known = new Map<string, readonly string[]>();
  private lines: Line[] = [];
  /** Those of this frame. */
  private begun: Line[] = [];
  /** Seconds since a finger was on the screen. */
  private untouched = 0;

  /** Tells which sounds of a bundle are lines. */
  learn({ name: bundle, lines }: Pick<Contents, 'name' | 'lines'>): void {
    for (const [name, entry] of Object.entries(lines)) {
      const words = [wordsOf(name, entry), name.split('/').at(-1) ?? ''];
      this.known.set(`${bundle}/${linePath(name)}`, words.map(lettersOf));
    }
  }

  override play(sound: Sound, options?: PlayOptions): Playback {
    const playback = super.play(sound, options);
    const words = this.known.get(`${sound.bundle}/${sound.path}`);
    if (words) this.begun.push({ playback, words, gone: 0, age: 0 });
    return playback;
  }

  override step(seconds: number): void {
    super.step(seconds);
    this.untouched = game.world.touches.touches.length ? 0 : this.untouched + seconds;
    this.lines = [...this.lines, ...this.begun].filter((line) => this.follow(line, seconds));
    this.begun = [];
  }

  /** Goes on for as long as it is heard, and complains when that was not right. */
  private follow(line: Line, seconds: number): boolean {
    const { playback, words } = line;
    const { sound, position, state } = playback;
    if (!line.text || !isOn(line.text, words))
      line.text = textsIn(game.world.root).find((text) => isOn(text, words)) ?? line.text;
    line.gone = line.text && !isOn(line.text, words) ? line.gone + seconds : 0;
    line.age += seconds;
    if (state === 'playing') return true;
    const name = `"${sound.path.replace('sound/', '')}"`;
    if (sound.seconds - position > SPARE && !this.isPlayersDoing(line))
      console.warn(`${name} is cut off after ${position.toFixed(1)} of ${sound.seconds.toFixed(1)} s`);
    if (line.gone > SPARE) console.warn(`${name} is still heard ${line.gone.toFixed(1)} s after its words are gone`);
    return false;
  }

  /** Has he gone on before it was over? What he does may be answered only a while later. Of two at once the last is heard. */
  private isPlayersDoing(line: Line): boolean {
    const next = this.begun.at(-1);
    if (!next || next === line) return this.untouched < line.age;
    return this.untouched < ANSWER || (!line.text && this.begun.includes(line));
  }
}

/** Does the text show these words, or the greater part of them? */
function isOn(text: Text, words: readonly string[]): boolean {
  if (!isReadable(text)) return false;
  const letters = lettersOf(text.text);
  return words.some((said) => letters.includes(said) || (said.includes(letters) && letters.length > said.length / 2));
}
