/** Furnished places, ready to play in: place('office', { light: 'night' }). */
import { named } from '#art/named.ts';
import { isDark, type Lamp, type Light, lamplight, lit } from '../light.ts';
import { type Art, art, clip, laid, mix, move, rect, short } from '../svg.ts';
import { CEILING, land, room, UPRIGHT } from './backdrops.ts';
import { type Draw, PLACES } from './plans.ts';

/**
 * Turns the name of a place into a finished picture of any size. The plan is painted at the fixed
 * upright size, backdrop first and things over it, then lit, and at last scaled and clipped to the
 * size asked for.
 */
type PlaceName = keyof typeof PLACES;
export const placeNames = Object.keys(PLACES) as PlaceName[];

interface PlaceStyle {
  light?: Light;
  w?: number;
  h?: number;
  /** So much is painted beyond its sides and its ends, too. */
  around?: readonly [sides: number, ends: number];
  /** Without the furniture. */
  bare?: boolean;
  wall?: string;
}
const { w: WIDE, h: HIGH } = UPRIGHT;
export function place(
  name: PlaceName,
  { light, w: width = WIDE, h: height = HIGH, around: [sides, ends] = [0, 0], bare = false, wall }: PlaceStyle = {},
): Art {
  const draw = named('place', PLACES, name) as Draw;
  // A wished light wins over the place's own, and day is the last resort. The plan is drawn once
  // just to learn its light, then again now that darkness is known.
  const by = light ?? draw(false).light ?? 'day';
  const plan = draw(isDark(by));
  // Plans measure from the top of the wall, the picture from the top of the ceiling, so CEILING is
  // added to edge, things and lamps alike.
  const edge = CEILING + ((plan.land ?? plan.room)?.edge ?? UPRIGHT.floor - CEILING);
  const ground = plan.land
    ? land({ ...plan.land, edge, ...(by === 'dusk' && { sky: '#ffd2a3' }) })
    : room({ ceiling: 'plaster', ...plan.room, ...(wall && { wall }), edge });
  const things = bare
    ? ''
    : laid(mix(WIDE, HIGH, ...(plan.back ?? [])).svg) + laid(mix(WIDE, HIGH, ...(plan.front ?? [])).svg);
  const whole = art(WIDE, HIGH, ground.svg + move(things, 0, CEILING));
  const lamps = (plan.lamps ?? []).map(([x, y, ...rest]): Lamp => [x, y + CEILING, ...rest]);
  const seen = isDark(by) ? lamplight(whole, by, lamps) : lit(whole, by).svg;
  // The larger ratio fills both directions and the surplus is cut evenly: at half of WIDE and full
  // HIGH, `k` is 1 and `x` is -WIDE / 4.
  const k = Math.max(width / WIDE, height / HIGH);
  const [x, y] = [(width - WIDE * k) / 2, (height - HIGH * k) / 2];
  return art(
    width,
    height,
    clip(
      rect(-sides, -ends, width + 2 * sides, height + 2 * ends, '#000'),
      `<g transform="translate(${short(x)} ${short(y)}) scale(${short(k)})">${seen}</g>`,
    ),
  );
}
