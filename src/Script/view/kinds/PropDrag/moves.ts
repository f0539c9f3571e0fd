/** How things move when they are used. */
import { type Action, moveBy, sequence, together, turnTo, wait } from '#engine';

/** Turns to one angle after another, counter-clockwise, each in so many seconds. */
export const swings = (each: number, ...angles: number[]): Action =>
  sequence(...angles.map((angle) => turnTo(each, -angle)));

/** After half a second it tips over and comes up again, in another half. */
export const pours = (): Action => sequence(wait(0.5), swings(0.25, 45, 0));

const dip = (seconds: number, angle: number, dx: number): Action =>
  together(swings(seconds, angle), moveBy(seconds, dx, 0));
/** After half a second it is drawn through the water and comes up again, in 0.8 more. */
export const scoops = (): Action => sequence(wait(0.5), dip(0.5, 90, 100), dip(0.3, 0, -200));
