/** Plays what is written in art/sound/music/score.ts. */
import { loudness } from '../../art/sound/loudness.ts';
import type { Instrument } from '../../art/sound/music/instruments.ts';
import type { Part, Piece, Tune } from '../../art/sound/music/score.ts';
import { loop, mix, RATE, random, room, roomAround, type Sound, samples } from '../../art/sound/synth.ts';
import { play } from './sound-font.ts';

/**
 * `high` counts from the key of the piece, so the same notes can be played in another key.
 */
interface Note {
  /** In beats. */
  at: number;
  long: number;
  /** Half steps above the key; nothing for a rest. */
  high: number | null;
}

const SCALE = [0, 2, 4, 5, 7, 9, 11];
/** Middle C. */
const KEY = 261.63;

/** A piece as a loop: what rings on at its end is heard at its beginning. A short part is played again and again. */
export function looped({ speed, key, parts, bar = 4, hall = 0.35 }: Piece): Sound {
  // Seconds for a beat, rounded to a millisecond: a speed of 90 gives 0.667.
  const beat = secondsOf(speed);
  const written = parts.map((part) => writtenIn(part, bar));
  // The longest part sets the length of the loop, and the others must fit into it a whole number
  // of times: 8 beats go into 16, but 6 do not.
  const beats = Math.max(...written.map((part) => part.beats));
  const length = beats * beat;
  const voices = written.map(({ notes, beats: own }, n) => {
    if (beats % own) throw new Error(`a part has ${own} beats, another ${beats}`);
    const all = Array.from({ length: beats / own }, (_, i) =>
      notes.map((note) => ({ ...note, at: note.at + i * own })),
    );
    const sounds = played(parts[n]![0], all.flat(), key, beat, bar);
    // A note that starts before zero goes to the end of the loop: -0.05 in a loop of 8 seconds
    // becomes 7.95.
    const around = sounds.map(([at, ...sound]) => [(at + length) % length, ...sound] as const);
    return balanced(loop(length, around), parts[n]!);
  });
  return roomAround(loop(length, voices), hall, 0.3);
}

/** A tune once, until it has died away. */
export function once({ speed, key = KEY, parts, hall = 0.2, seconds }: Tune): Sound {
  const voices = parts.map((part) => {
    const placed = played(part[0], notesOf(part[2]).notes, key, secondsOf(speed));
    // A tune has nothing before its start to wrap into, so an early note begins at zero.
    return balanced(mix(...placed.map(([at, ...sound]) => [Math.max(0, at), ...sound] as const)), part);
  });
  const whole = room(mix(...voices), hall, 0.3).slice(0, samples(seconds));
  // The fade takes the last 0.4 seconds, or a third of a tune shorter than 1.2 seconds.
  const fade = samples(Math.min(0.4, seconds / 3));
  return whole.map((x, i) => x * Math.min(1, (whole.length - i) / fade));
}

const secondsOf = (speed: number) => Math.round(60000 / speed) / 1000;
/**
 * Places a part at zero with the gain that brings it to its level, counted from a loudness of -20.
 * A part measured at -26 with level 0 is raised by 6 dB, about twice the amplitude.
 */
const balanced = (sound: Sound, [, level]: Part) =>
  [0, sound, 10 ** ((level - 20 - loudness(sound, RATE)) / 20)] as const;

/** The notes as sounds, each at its second. */
function played(on: Instrument, notes: readonly Note[], key: number, beat: number, bar = 4) {
  // Notes of the same height and length share one sound; delay and strength are drawn anew for
  // each.
  const known = new Map<string, Sound>();
  const sound = (high: number, long: number): Sound => {
    const name = `${high} ${long}`;
    const note = known.get(name) ?? play(on, key * 2 ** (high / 12), long * beat);
    known.set(name, note);
    return note;
  };
  const early = 'early' in on ? on.early! : 0;
  return notes.flatMap(({ at, long, high }) => {
    if (high === null) return [];
    const late = random(0, 0.012); // nobody plays like a machine
    // The first beat of a bar is played at up to full strength, the others at 0.88 of that.
    const strength = (at % bar === 0 ? 1 : 0.88) * random(0.88, 1);
    return [[at * beat + late - early, sound(high, long), strength] as const];
  });
}

interface Written {
  notes: Note[];
  beats: number;
}
function writtenIn([, , score, pattern]: Part, bar: number): Written {
  if (typeof score !== 'string') return drumming(score.beats, bar);
  return pattern ? accompaniment(score, pattern, bar) : notesOf(score);
}

/**
 * Blanks and bars part the beats, and the signs in a beat share it evenly: in "5-6" the 5 lasts
 * two thirds and the 6 one third. A "-" lengthens the note before it, even across beats, so a
 * melody can't begin with one.
 */
function notesOf(score: string): Written {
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

/**
 * Half steps above the key: "#4," is 5 - 12 + 1 = -6. A 0 is a rest.
 */
function highOf(sign: string): number | null {
  const degree = Number(sign.match(/\d/)![0]);
  if (!degree) return null;
  const octaves = (sign.match(/'/g)?.length ?? 0) - (sign.match(/,/g)?.length ?? 0);
  return SCALE[degree - 1]! + 12 * octaves + (sign.startsWith('#') ? 1 : 0);
}

/**
 * Each note of `chords` is the root for one whole bar, whatever its written length, and the
 * pattern is spread evenly over that bar.
 */
function accompaniment(chords: string, pattern: string, bar: number): Written {
  const roots = notesOf(chords).notes;
  const signs = [...pattern];
  const long = bar / signs.length;
  const notes = roots.flatMap(({ high }, n) =>
    signs.flatMap((sign, i): Note[] => {
      if (sign === '.' || high === null) return [];
      // Roots on the second, third, sixth and seventh steps of the scale get a minor third, others
      // a major one. The double remainder brings low roots into range: -3 becomes 9.
      const third = [2, 4, 9, 11].includes(((high % 12) + 12) % 12) ? 3 : 4;
      return [{ at: n * bar + i * long, long, high: high + { r: 0, f: 7, o: 12, t: 12 + third }[sign as 'r'] }];
    }),
  );
  return { notes, beats: roots.length * bar };
}

/**
 * The pattern fills one bar, which `looped` repeats: eight signs in four beats last half a beat
 * each. Every stroke has the height of the key.
 */
function drumming(pattern: string, bar: number): Written {
  const long = bar / pattern.length;
  const notes = [...pattern].flatMap((sign, i): Note[] => (sign === '.' ? [] : [{ at: i * long, long, high: 0 }]));
  return { notes, beats: bar };
}
