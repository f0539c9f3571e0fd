/** How a place is written: see homes.ts for examples. */
import { type Lamp, type Light, shining } from '../light.ts';
import { emoji, type Part } from '../svg.ts';
import type { LandStyle, RoomStyle } from './backdrops.ts';

/**
 * Drawn at 1500 x 1400, (0, 0) in the left upper corner; wall and floor meet at 800. What matters stands in the middle: a
 * phone's height shows 790 of the width.
 */
interface Plan {
  room?: RoomStyle;
  land?: LandStyle;
  /** On the wall or far away, and before it on the floor, the hindmost first. */
  back?: (Part | string)[];
  front?: (Part | string)[];
  /** What shines when it is dark. */
  lamps?: Lamp[];
  /** Its own light unless another is wished. */
  light?: Light;
}
interface Wish {
  /** The first choice, or another one for another seed. */
  pick: <T>(...choices: T[]) => T;
  dark: boolean;
  seed: number;
}
export type Draw = (wish: Wish) => Plan;

/** The sky of a window or a street when it is dark. */
export const nightly = (dark: boolean) => (dark ? { sky: '#5b559c', cloudColor: '#7b74b8' } : {});
export const CITY = ['#ffb9b5', '#ffe08a', '#a8dcc6', '#cdb8ea', '#ffc59b', '#b9d8f5'];
export const candle = shining(emoji('candle'));
export const fire = shining(emoji('fire'));
export const lantern = shining(emoji('red-paper-lantern'));
