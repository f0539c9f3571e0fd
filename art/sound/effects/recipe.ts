import type { Tune } from '../music/score.ts';
import type { Sound } from '../synth.ts';

/** How an effect is made, what is played for it, or the name of the one that it sounds like. */
export type Recipe = (() => Sound) | Tune | string;

/** For what is heard at every touch, or under a voice: so many decibels less than the rest. */
export const quiet = (less: number, make: () => Sound): (() => Sound) => Object.assign(make, { less });
export const quietness = (make: () => Sound): number => (make as { less?: number }).less ?? 0;
