/** What music is played on, and what else the recorder's sound font has. */
import type { Material } from '../struck.ts';

/** An instrument of the sound font, by its number among the 128 that every sound font has. */
export interface Sampled {
  program: number;
  /** Another instrument of the same number. */
  bank?: number;
  /** It sounds so many half steps higher than written. */
  higher?: number;
  /** What share of its time a note is held. */
  held?: number;
  /** It speaks slowly, and so begins these seconds before its time. */
  early?: number;
  /** Long notes are played as many short ones. */
  rolls?: boolean;
  /** It slides up to each note from so many half steps below. */
  slides?: number;
  /** Each note grows and fades. */
  swells?: boolean;
}
/** One of a set of drums, by the key that it lies on. */
export interface Drum {
  drum: number;
  set?: number;
}
/** What no sound font has, such as the gong of the opera, whose pitch slides. */
export interface Struck {
  struck: Material;
  pitch: number;
  ring: number;
  slide: number;
}
export type Instrument = Sampled | Drum | Struck;

export const pipa: Sampled = { program: 106, rolls: true };
export const zither: Sampled = { program: 107 };
export const harp: Sampled = { program: 46 };
export const guitar: Sampled = { program: 25 };
export const bass: Sampled = { program: 32 };
export const synthBass: Sampled = { program: 38 };
export const plucks: Sampled = { program: 45, early: 0.03 };
export const fiddle: Sampled = { program: 110, early: 0.09, slides: 0.7 };
export const fiddles: Sampled = { program: 49, early: 0.12 };
/** All bows at once, for a fright. */
export const stab: Sampled = { program: 48, bank: 20 };
export const tremolo: Sampled = { program: 44, bank: 40, swells: true };

export const flute: Sampled = { program: 73, early: 0.05, held: 0.94 };
/** More breath than tone. */
export const longFlute: Sampled = { program: 77, early: 0.06, higher: 12 };
export const suona: Sampled = { program: 111, held: 0.88, slides: 0.7 };
export const clarinet: Sampled = { program: 71, early: 0.02, held: 0.8 };
export const bassoon: Sampled = { program: 70, held: 0.7 };
export const accordion: Sampled = { program: 21, early: 0.03, held: 0.85 };
export const trombone: Sampled = { program: 57, held: 0.95, slides: 1 };
export const whistling: Sampled = { program: 78, early: 0.05, slides: 1 };
export const voices: Sampled = { program: 53, early: 0.05 };

export const marimba: Sampled = { program: 12 };
export const highMarimba: Sampled = { program: 12, higher: 12 };
export const vibraphone: Sampled = { program: 11 };
export const celesta: Sampled = { program: 8 };
export const musicBox: Sampled = { program: 10, higher: 12 };
export const bells: Sampled = { program: 14 };
export const handBell: Sampled = { program: 113 };
/** Five wooden fish: #6, to 2 of a key of C. */
export const templeBlocks: Sampled = { program: 115, bank: 1 };

export const drum: Drum = { drum: 64 };
export const timpani: Sampled = { program: 47 };
export const heart: Drum = { drum: 87 };
export const kick: Drum = { drum: 36, set: 25 };
export const clap: Drum = { drum: 39 };
export const hat: Drum = { drum: 42 };
export const brush: Drum = { drum: 38, set: 40 };
export const shaker: Drum = { drum: 82 };
export const block: Drum = { drum: 76 };
export const cymbal: Drum = { drum: 52 };
/** The cup of an old telephone. */
export const ringer: Drum = { drum: 67 };
export const bellTree: Drum = { drum: 84 };
export const gong: Struck = { struck: 'metal', pitch: 640, ring: 0.5, slide: 0.9 };
export const lowGong: Struck = { struck: 'metal', pitch: 180, ring: 1.8, slide: 1.08 };
export const pop: Struck = { struck: 'bar', pitch: 900, ring: 0.12, slide: 0.3 };

export const wind: Sampled = { program: 122, swells: true };
export const applause: Sampled = { program: 126 };
export const gun: Sampled = { program: 127 };
