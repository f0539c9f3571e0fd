/**
 * Music is written in numbers, as Chinese songbooks do: 1 to 7 are the notes of the scale, ' an octave up, , one down, # half
 * a step up, - holds on, 0 rests. Spaces part the beats; notes in one beat share it. Bar lines are for the eye.
 */
import { loudness } from '../loudness.ts';
import { loop, type Part, RATE, random, roomAround, type Sound } from '../synth.ts';

/** Plays a note: how high, how many seconds. */
export type Instrument = (pitch: number, seconds: number) => Sound;

export interface Piece {
  /** Beats a minute. */
  speed: number;
  /** The pitch of 1. */
  key: number;
  parts: readonly Voice[];
  /** Beats in a bar. */
  bar?: number;
  /** How much room it sounds in, from 0 to 1. */
  hall?: number;
}

/**
 * Who plays what, and by how many decibels it is softer (or louder) than the lead. A melody is written out. An accompaniment
 * has the chord of each bar and what is played in every bar: r its root, f the fifth, o the octave, t the third above it.
 * Drums have an x, or a dot, in every bar.
 */
export type Voice =
  | readonly [play: Instrument, level: number, melody: string, bars?: undefined]
  | readonly [play: Instrument, level: number, chords: string, bars: string]
  | Drums;
type Drums = readonly [hit: () => Sound, level: number, drums: { beats: string }, bars?: undefined];

interface Note {
  at: number;
  long: number;
  /** Half steps above the key; nothing for a rest. */
  high: number | null;
}

const SCALE = [0, 2, 4, 5, 7, 9, 11];

/** The notes of a melody, in beats. */
function notesOf(score: string): { notes: Note[]; beats: number } {
  const notes: Note[] = [];
  const beats = score.split(/[\s|]+/).filter(Boolean);
  for (const [beat, text] of beats.entries()) {
    const signs = text.match(/#?[0-7][',]*|-/g);
    if (!signs || signs.join('') !== text) throw new Error(`"${text}" is no beat of a melody`);
    for (const [i, sign] of signs.entries()) {
      const long = 1 / signs.length;
      if (sign === '-') notes.at(-1)!.long += long;
      else notes.push({ at: beat + i * long, long, high: highOf(sign) });
    }
  }
  return { notes, beats: beats.length };
}

function highOf(sign: string): number | null {
  const degree = Number(sign.match(/\d/)![0]);
  if (!degree) return null;
  const octaves = (sign.match(/'/g)?.length ?? 0) - (sign.match(/,/g)?.length ?? 0);
  return SCALE[degree - 1]! + 12 * octaves + (sign.startsWith('#') ? 1 : 0);
}

function accompaniment(chords: string, pattern: string, bar: number): { notes: Note[]; beats: number } {
  const roots = notesOf(chords).notes;
  const signs = [...pattern.replaceAll(' ', '')];
  const long = bar / signs.length;
  const notes = roots.flatMap(({ high }, n) =>
    signs.flatMap((sign, i): Note[] => {
      if (sign === '.' || high === null) return [];
      const third = [2, 4, 9, 11].includes(((high % 12) + 12) % 12) ? 3 : 4;
      return [{ at: n * bar + i * long, long, high: high + { r: 0, f: 7, o: 12, t: 12 + third }[sign as 'r'] }];
    }),
  );
  return { notes, beats: roots.length * bar };
}

/** Plays a piece as a loop: what rings on at its end is heard at its beginning. */
export function played({ speed, key, parts, bar = 4, hall = 0.35 }: Piece): Sound {
  const beat = Math.round(60000 / speed) / 1000;
  const beats = Math.max(...parts.map((part) => (typeof part[2] === 'string' ? writtenIn(part, bar).beats : 0)));
  const voices = parts.map((part): Part => {
    const sound = loop(beats * beat, typeof part[2] === 'string' ? melody(part) : drums(part as Drums));
    return [0, sound, 10 ** ((part[1] - 20 - loudness(sound, RATE)) / 20)];
  });
  return roomAround(loop(beats * beat, voices), hall, 0.3);

  function melody(part: Voice): Part[] {
    const { notes, beats: own } = writtenIn(part, bar);
    if (own !== beats) throw new Error(`a voice has ${own} beats, another ${beats}: ${part[2]}`);
    const played = new Map<string, Sound>();
    const sound = (high: number, long: number): Sound => {
      const name = `${high} ${long}`;
      const known = played.get(name) ?? (part[0] as Instrument)(key * 2 ** (high / 12), long * beat);
      played.set(name, known);
      return known;
    };
    return notes.flatMap(({ at, long, high }): Part[] => {
      if (high === null) return [];
      const late = random(0, 0.012); // nobody plays like a machine
      const strength = (at % bar === 0 ? 1 : 0.88) * random(0.88, 1);
      return [[at * beat + late, sound(high, long), strength]];
    });
  }
  function drums([hit, , { beats: pattern }]: Drums): Part[] {
    const signs = [...pattern.replaceAll(' ', '')];
    const long = (bar * beat) / signs.length;
    const hits = [hit(), hit(), hit()]; // no two strokes are quite the same
    return Array.from({ length: (beats / bar) * signs.length }, (_, i) => i)
      .filter((i) => signs[i % signs.length] !== '.')
      .map((i, n) => [i * long, hits[n % 3]!, random(0.75, 1)]);
  }
}

const writtenIn = (part: Voice, bar: number) =>
  part[3] ? accompaniment(part[2] as string, part[3], bar) : notesOf(part[2] as string);
