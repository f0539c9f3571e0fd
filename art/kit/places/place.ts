/** Furnished places, ready to play in: place('kitchen', { light: 'night' }). */
import { named } from '#art/named.ts';
import { isDark, type Lamp, type Light, lamplight, lit } from '../light.ts';
import { type Art, art, clip, dice, laid, mix, move, rect, short } from '../svg.ts';
import { CEILING, land, room, UPRIGHT } from './backdrops.ts';
import { HOMES } from './homes.ts';
import { OLDEN } from './olden.ts';
import { OUTSIDE } from './outside.ts';
import type { Draw } from './plan.ts';
import { TOWN } from './town.ts';

const PLACES = { ...HOMES, ...TOWN, ...OUTSIDE, ...OLDEN };
export type PlaceName = keyof typeof PLACES;
export const placeNames = Object.keys(PLACES) as PlaceName[];

export interface PlaceStyle {
  light?: Light;
  w?: number;
  h?: number;
  /** So much is painted beyond its sides and its ends, too. */
  around?: readonly [sides: number, ends: number];
  /** Which part shows when the picture is narrower than the place: -1 its left end, 1 its right end. */
  look?: number;
  /** Without the furniture. */
  bare?: boolean;
  wall?: string;
  /** Small differences: another seed, another kitchen. */
  seed?: number;
}
const { w: WIDE, h: HIGH } = UPRIGHT;
export function place(
  name: PlaceName,
  {
    light,
    w: width = WIDE,
    h: height = HIGH,
    around: [sides, ends] = [0, 0],
    look = 0,
    bare = false,
    wall,
    seed = 1,
  }: PlaceStyle = {},
): Art {
  const roll = dice(seed + 7);
  const pick = <T>(...choices: T[]): T => choices[seed === 1 ? 0 : Math.floor(roll() * choices.length)]!;
  const draw = named('place', PLACES, name) as Draw;
  const own = draw({ pick, dark: false, seed }).light ?? 'day';
  const by = light ?? own;
  const plan = draw({ pick, dark: isDark(by), seed });
  const edge = CEILING + ((plan.land ?? plan.room)?.edge ?? UPRIGHT.floor - CEILING);
  const ground = plan.land
    ? land({ ...plan.land, edge, seed, ...(by === 'dusk' && { sky: '#ffd2a3' }) })
    : room({ ceiling: 'plaster', ...plan.room, ...(wall && { wall }), edge, seed });
  const things = bare
    ? ''
    : laid(mix(WIDE, HIGH, ...(plan.back ?? [])).svg) + laid(mix(WIDE, HIGH, ...(plan.front ?? [])).svg);
  const whole = art(WIDE, HIGH, ground.svg + move(things, 0, CEILING));
  const lamps = (plan.lamps ?? []).map(([x, y, ...rest]): Lamp => [x, y + CEILING, ...rest]);
  const seen = isDark(by) ? lamplight(whole, by, lamps) : lit(whole, by).svg;
  const k = Math.max(width / WIDE, height / HIGH);
  const [x, y] = [((width - WIDE * k) / 2) * (1 + look), (height - HIGH * k) / 2];
  return art(
    width,
    height,
    clip(
      rect(-sides, -ends, width + 2 * sides, height + 2 * ends, '#000'),
      `<g transform="translate(${short(x)} ${short(y)}) scale(${short(k)})">${seen}</g>`,
    ),
  );
}
