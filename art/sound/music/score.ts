/**
 * Music is written in numbers, as Chinese songbooks do: 1 to 7 are the notes of the scale, ' an octave up, , one down, # half
 * a step up, - holds on, 0 rests. Spaces part the beats; notes in one beat share it. Bar lines are for the eye.
 * The recorder plays it: a changed score or instrument has no recording until `npm run record`.
 */
import type { Instrument } from './instruments.ts';

/** A loop. */
export interface Piece {
  /** Beats a minute. */
  speed: number;
  /** The pitch of 1. */
  key: number;
  parts: readonly Part[];
  /** Beats in a bar. */
  bar?: number;
  /** How much room it sounds in, from 0 to 1. */
  hall?: number;
}

/** An effect that is played on instruments, once. */
export interface Tune {
  speed: number;
  key?: number;
  parts: readonly Melody[];
  hall?: number;
  /** It has died away by then. */
  seconds: number;
}

/**
 * Who plays what, and by how many decibels it is softer (or louder) than the lead. A melody is written out. An accompaniment
 * has the chord of each bar and what is played in every bar: r its root, f the fifth, o the octave, t the third above it.
 * Drums have an x, or a dot, in every bar.
 */
export type Part = Melody | Accompaniment | Drums;
export type Melody = readonly [on: Instrument, level: number, melody: string, bars?: undefined];
export type Accompaniment = readonly [on: Instrument, level: number, chords: string, bars: string];
export type Drums = readonly [on: Instrument, level: number, drums: { beats: string }, bars?: undefined];
