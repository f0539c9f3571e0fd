/** How a place is written: see homes.ts for examples. */
import { type Lamp, type Light, shining } from '../light.ts';
import { dark, emoji, line, move, type Part, path } from '../svg.ts';
import { CEILING, type LandStyle, nightSky, type RoomStyle } from './backdrops.ts';

/**
 * 1500 wide, with (0, 0) in the left upper corner of the wall: the ceiling, or more sky, lies above it, wall and floor meet
 * at 800, and the floor ends at 1600. What matters stands in the middle, for a phone's screen shows 830 of the width; what
 * stands nearest keeps to the sides, so that people have room.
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
/** Stars from the top of the picture down to `y`. */
export const stars = (y: number, moon?: Parameters<typeof nightSky>[2], seed?: number): string =>
  move(nightSky(1500, y + CEILING, moon, seed), 0, -CEILING);
/** A carpet or a path that widens towards the viewer: its middle, its far and near edge, and its width at the far one. */
export function carpet(color: string, hem: string, x: number, far: number, near: number, width: number): string {
  const edge = (inset: number) => {
    const [back, front] = [width / 2 - inset, width / 2 + (near - far) * 0.24 - inset];
    return `M${x - back} ${far + inset}H${x + back}L${x + front} ${near - inset}H${x - front}z`;
  };
  return path(edge(0), color) + line(edge(22), hem, 8) + line(edge(46), dark(0.08), 5);
}
export const CITY = ['#ffb9b5', '#ffe08a', '#a8dcc6', '#cdb8ea', '#ffc59b', '#b9d8f5'];
export const candle = shining(emoji('candle'));
export const fire = shining(emoji('fire'));
export const lantern = shining(emoji('red-paper-lantern'));
