/** How things move when they are used. */
import { type Action, sequence, turnTo, wait } from '#engine';

/** Turns to one angle after another, counter-clockwise, each in so many seconds. */
export const swings = (each: number, ...angles: number[]): Action =>
  sequence(...angles.map((angle) => turnTo(each, -angle)));

/** After half a second it tips over and comes up again, in another half. */
export const pours = (): Action => sequence(wait(0.5), swings(0.25, 45, 0));
