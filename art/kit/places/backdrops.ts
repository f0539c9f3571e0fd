/** Bare rooms and bare land, to be furnished: a wall and a floor, a sky and a ground. */

import { type Light, lit, shine } from '../light.ts';
import { type Art, art, C, dark, dice, light, line, many, move, oval, path, put, rect } from '../svg.ts';
import { cloud } from '../things/outdoors.ts';

/** The usual picture: upright, so that it fills a tall phone. `floor` is where wall and floor meet, from the top. */
export const UPRIGHT = { w: 1500, h: 1800, floor: 1000 } as const;

/** A place for a phone, painted on around its box as far as larger phones and tablets show. */
export const PHONE = { w: 750, h: 1624, around: [125, 63] } as const;

/**
 * Everything may be left out; room and land fill in the defaults, those of the upright picture
 * among them.
 */
interface Size {
  w?: number;
  h?: number;
  /** So much is painted beyond its sides and its ends, too. */
  around?: readonly [sides: number, ends: number];
  /** Where wall and floor, or sky and ground, meet, from the top. */
  edge?: number;
  light?: Light;
  /**
   * Feeds the dice that scatter knots, patches, clouds and the like.
   */
  seed?: number;
}
/**
 * Paper, floor and ceiling are names from the tables below, while wall, ground and skirt are
 * colours. Ground is the colour under the floor pattern.
 */
export interface RoomStyle extends Size {
  wall?: string;
  paper?: keyof typeof PAPERS;
  ground?: string;
  floor?: keyof typeof FLOORS;
  skirt?: string;
  /** Darker boards along the lower part of the wall. */
  panels?: string | null;
  /** What is seen above the wall. */
  ceiling?: keyof typeof CEILINGS;
}

/**
 * Draws the place larger and shifts it back, so that the extra lies outside the box. Taking around
 * out of the style is essential: room and land come here whenever it is set, and would otherwise
 * call each other without end.
 */
function spread<S extends Size>(draw: (style: Omit<S, 'around'>) => Art, { around = [0, 0], ...style }: S): Art {
  const { w = UPRIGHT.w, h = UPRIGHT.h, edge = horizon(h) } = style;
  const [sides, ends] = around;
  // The edge is worked out from the height before it grows. For a phone, 1624 gives 902, and with
  // 63 more on top the larger picture of 1000 by 1750 gets 965. Taken from 1750 it would be 972,
  // and the floor would no longer meet the wall at 902 after the shift.
  const whole = draw({ ...style, w: w + 2 * sides, h: h + 2 * ends, edge: edge + ends });
  return art(w, h, move(whole.svg, -sides, -ends));
}
/**
 * Keeps the proportion of the upright picture, 1000 of 1800, for any height.
 */
const horizon = (h: number): number => Math.round((h * UPRIGHT.floor) / UPRIGHT.h);

/**
 * A pattern fills a box that starts at 0, 0 and gets the size of that box. Most of the tints are
 * see-through, so that the colour beneath still counts.
 */
type Pattern = (w: number, h: number, roll: () => number) => string;
/** Every other row is set off by half a step. No piece touches the left or right edge: an extended place would draw it out. */
function grid(w: number, h: number, step: number, draw: (x: number, y: number, i: number) => string): string {
  // The step is only a wish: it is adjusted so that a whole number of columns fits. A width of
  // 1500 with a step of 80 gives 19 columns of about 78.9. At least one column remains, so the
  // pitch never divides by zero.
  const columns = Math.max(1, Math.round(w / step));
  const pitch = w / columns;
  // Pieces stand at a quarter or three quarters of their column: with 19 columns the first is at
  // 20 and the last at 1480. The last row may reach below h, where the floor painted later covers
  // it. The drawing receives column plus row, which alternates like a chessboard.
  return many(Math.ceil(h / step), (r) =>
    many(columns, (i) => draw(Math.round((i + (r % 2 ? 0.75 : 0.25)) * pitch), r * step + step / 2, i + r)),
  );
}
// biome-ignore format: a table of drawings
const PAPERS = {
  plain: () => '',
  stripes: (w, h) => many(Math.ceil(w / 100), (i) => rect(i * 100, 0, 50, h, light(0.2))),
  dots: (w, h) => grid(w, h, 80, (x, y) => oval(x, y, 9, 9, light(0.35))),
  stars: (w, h) => grid(w, h, 120, (x, y) => path(`M${x} ${y - 14}l4 10 10 4-10 4-4 10-4-10-10-4 10-4z`, light(0.4))),
  flowers: (w, h) => grid(w, h, 130, (x, y, i) => many(5, (k) => oval(x + Math.cos(k * 1.257) * 9, y + Math.sin(k * 1.257) * 9, 7, 7,
    light(0.4))) + oval(x, y, 5, 5, i % 2 ? light(0.8) : dark(0.15))),
  // Both sets of stripes are see-through, so the squares where they cross come out lighter.
  checks: (w, h) => many(Math.ceil(w / 120), (i) => rect(i * 120, 0, 60, h, light(0.14)))
    + many(Math.ceil(h / 120), (i) => rect(0, i * 120, w, 60, light(0.14))),
  tiles: (w, h) => line(many(Math.ceil(h / 100), (r) => `M0 ${r * 100}H${w}`) + many(Math.ceil(w / 100), (i) => `M${i * 100} 0V${h}`),
    light(0.5), 6),
  // Odd courses are shifted by 65, half a brick. The 16 darker bricks are placed in steps of 100,
  // two courses, so they land only in the courses without a shift and fit between the joints.
  bricks: (w, h, roll) => line(many(Math.ceil(h / 50), (r) => `M0 ${r * 50}H${w}${many(Math.ceil(w / 130), (i) => `M${i * 130 + (r % 2) * 65} ${r * 50}v50`)}`),
    light(0.22), 5) + many(16, () => rect(Math.floor(roll() * (w / 130)) * 130 + 4, Math.floor(roll() * (h / 100)) * 100 + 4, 122, 42,
    dark(0.07), 4)),
  boards: (w, h, roll) => line(many(Math.ceil(w / 110), (i) => `M${i * 110} 0V${h}`), dark(0.14), 5)
    + many(9, () => oval(Math.floor(roll() * (w / 110)) * 110 + 50, roll() * h, 9, 14, dark(0.1))),
  // Each row starts up to 60 left of the wall and adds stones of 110 to 200 until the width is
  // passed. The least length of 110 is what makes the loop end. How often it rolls depends on the
  // width.
  stone: (w, h, roll) => many(Math.ceil(h / 90), (r) => { let x = -60 * roll(); let out = ''; while (x < w) { const l = 110
    + roll() * 90; out += rect(Math.round(x) + 4, r * 90 + 4, Math.round(l) - 8, 82, roll() > 0.5 ? light(0.08) : dark(0.08),
    14); x += l; } return out; }),
  shabby: (w, h, roll) => many(7, () => { const [x, y, s] = [roll() * w, roll() * h, 50
    + roll() * 90]; return path(`M${x} ${y}q${s * 0.5}-${s * 0.6} ${s}-${s * 0.1}q${s * 0.7} ${s * 0.4} ${s * 0.1} ${s * 0.8}q-${s * 0.8} ${s * 0.5}-${s * 1.1}-${s * 0.1}z`,
    dark(0.1)); }) + line(many(4, () => { const [x, y] = [roll() * w, roll() * h * 0.6]; return `M${x} ${y}l18 34-12 30 22 36-8 26`; }),
    dark(0.2), 4),
} satisfies Record<string, Pattern>;
// biome-ignore format: a table of drawings
const FLOORS = {
  plain: () => '',
  // Each row is pushed left by up to 430, and one joint more than the width needs makes up for it.
  // At 1500 there are five; with four and a shift of 300 the last would be at 990, leaving a plank
  // of 510.
  planks: (w, h, roll) => line(many(Math.ceil(h / 100), (r) => { const shift = roll() * 430; return `M0 ${r * 100}H${w}${many(Math.ceil(w / 430) + 1, (i) => `M${Math.round(i * 430 - shift)} ${r * 100}v100`)}`; }),
    dark(0.12), 5),
  tiles: (w, h) => many(Math.ceil(h / 120), (r) => many(Math.ceil(w / 120),
    (i) => ((i + r) % 2 ? rect(i * 120, r * 120, 120, 120, light(0.28)) : ''))),
  carpet: (w, h, roll) => many(60, () => oval(Math.round(roll() * w), Math.round(roll() * h), 4, 4,
    roll() > 0.5 ? light(0.3) : dark(0.12))),
  slabs: (w, h, roll) => line(many(Math.ceil(h / 120), (r) => { const shift = roll() * 280; return `M0 ${r * 120}H${w}${many(Math.ceil(w / 280) + 1, (i) => `M${Math.round(i * 280 - shift)} ${r * 120}v120`)}`; }),
    dark(0.09), 6),
  earth: (w, h, roll) => many(26, () => oval(Math.round(roll() * w), Math.round(roll() * h), 14 + roll() * 18, 6 + roll() * 5,
    roll() > 0.6 ? light(0.16) : dark(0.08))),
  // Flowers too near the lower end are dropped so that they are not cut off. Their position is
  // rolled first all the same, so dropping one does not move the next.
  grass: (w, h, roll) => line(many(60, () => `M${Math.round(roll() * w)} ${Math.round(20 + roll() * h)}q-4-16-12-20m12 20q0-18 4-26m-4 26q6-14 14-18`),
    dark(0.13), 5) + many(12, (i) => { const [x, y] = [Math.round(roll() * w), Math.round(40 + roll() * h)]; return y > h - 24 ? '' : oval(x - 7, y, 7, 6,
    [C.white, C.pink, C.yellow][i % 3]!) + oval(x + 7, y, 7, 6, [C.white, C.pink, C.yellow][i % 3]!)
    + oval(x, y - 7, 6, 7, [C.white, C.pink, C.yellow][i % 3]!) + oval(x, y, 4, 4, C.amber); }),
  sand: (w, h, roll) => many(40, () => oval(Math.round(roll() * w), Math.round(roll() * h), 4, 3, dark(0.12)))
    + line(many(7, () => `M${Math.round(roll() * w)} ${Math.round(roll() * h)}q40-16 80 0t80 0`), light(0.35), 6),
  snow: (w, h, roll) => many(9, () => oval(Math.round(roll() * w), Math.round(roll() * h), 120 + roll() * 90, 18,
    'rgba(120,150,200,0.14)')),
  // Painted from the far side: pavement, kerb, then the roadway from 0.26 of the height, with
  // dashes 140 long every 240.
  road: (w, h) => rect(0, 0, w, h * 0.26, '#d9cfd9') + rect(0, h * 0.23, w, 22, '#b9aebd') + rect(0, h * 0.26, w, h, '#7c7689')
    + many(Math.ceil(w / 240), (i) => rect(i * 240 + 30, h * 0.62, 140, 18, C.paper, 6)),
} satisfies Record<string, Pattern>;

/** How much of a room's ceiling shows. */
export const CEILING = 200;
/** From the wall towards the viewer, so that all of them meet far behind it. */
const rafters = (w: number, count: number, color: string, width: number) =>
  line(
    many(
      count,
      (i) => `M${(w * (i + 0.5)) / count} ${CEILING - 20}L${w / 2 + ((w * (i + 0.5)) / count - w / 2) * 1.4} 40V0`,
    ),
    color,
    width,
  );
// biome-ignore format: a table of drawings
const CEILINGS = {
  plaster: (w) => rect(0, 0, w, CEILING, light(0.55)) + rect(0, CEILING - 64, w, 12, dark(0.06)),
  // The panels narrow downward and their lower ends lean 60 towards the middle, in keeping with
  // the rafters that draw together behind them.
  lights: (w) => rect(0, 0, w, CEILING, light(0.5)) + rafters(w, 8, dark(0.08), 5) + line(`M0 40H${w}M0 126H${w}`, dark(0.08), 5)
    + shine(many(3, (i) => path(`M${w / 2 + (i - 1) * 520 - 100} 52h200l${(1 - i) * 60 - 12} 62h-176z`, '#fffbe0'))),
  beams: (w) => rect(0, 0, w, CEILING, dark(0.42)) + rafters(w, 9, C.walnut, 34) + rect(0, 60, w, 30, '#69392b'),
} satisfies Record<string, Pattern>;

/** A wall with paper, a skirting board and a floor. */
export function room(style: RoomStyle = {}): Art {
  // Hands over to spread, which calls back once without around and with the enlarged sizes.
  if (style.around) return spread(room, style);
  // The style's light is renamed to by, because light is also the imported tint function used
  // further down.
  const {
    w = UPRIGHT.w,
    h = UPRIGHT.h,
    edge = horizon(h),
    wall = C.mint,
    paper = 'stripes',
    floor = 'planks',
    ground = '#eebf86',
    skirt = C.paper,
    panels = null,
    ceiling,
    light: by = 'day',
    seed = 1,
  } = style;
  // One set of dice serves the paper first and the floor after it. A paper that rolls more or less
  // often therefore changes the floor too, even with the same seed.
  const roll = dice(seed);
  // With the edge at 1000 the boarding covers 750 to 1000, its rail 738 to 758 and the inset
  // fields 778 to 944, clear of the skirting that begins at 966.
  const boards = panels
    ? rect(0, edge - 250, w, 250, panels) +
      rect(0, edge - 262, w, 20, skirt) +
      many(Math.ceil(w / 180), (i) => rect(i * 180 + 16, edge - 222, 148, 166, light(0.14), 8))
    : '';
  // The wall colour is laid down again first: the ceiling tints are see-through, and the paper
  // would show through them.
  const above = ceiling
    ? rect(0, 0, w, CEILING, wall) +
      CEILINGS[ceiling](w) +
      rect(0, CEILING - 28, w, 28, skirt) +
      rect(0, CEILING, w, 10, dark(0.1))
    : '';
  // The order matters: the ground covers paper that runs below the edge, and the skirting comes
  // last to hide the seam. The floor pattern is drawn from 0, 0 and moved down to the edge. The
  // casts are needed because satisfies keeps each entry's shorter parameter list.
  return lit(
    art(
      w,
      h,
      rect(0, 0, w, edge, wall) +
        (PAPERS[paper] as Pattern)(w, edge, roll) +
        boards +
        above +
        rect(0, edge, w, h - edge, ground) +
        `<g transform="translate(0 ${edge})">${(FLOORS[floor] as Pattern)(w, h - edge, roll)}</g>` +
        rect(0, edge - 34, w, 34, skirt) +
        rect(0, edge - 6, w, 14, dark(0.13)),
    ),
    by,
  );
}

export interface LandStyle extends Size {
  sky?: string;
  ground?: string;
  floor?: keyof typeof FLOORS;
  /** What stands on the horizon. */
  far?: keyof typeof FAR;
  clouds?: number;
  cloudColor?: string;
}
/**
 * Starts on the left at 0.6 of top above the horizon and adds equal bumps whose widths sum to w.
 * Each ends up to 10 higher or lower than it began, so the line wanders a little.
 */
const ridge = (w: number, edge: number, top: number, bumps: number, color: string, roll: () => number) =>
  path(
    `M0 ${edge}V${edge - top * 0.6}${many(bumps, () => {
      const s = w / bumps;
      return `q${s / 2} ${-top * (0.4 + roll() * 0.9)} ${s} ${(roll() - 0.5) * 20}`;
    })}V${edge}z`,
    color,
  );
// biome-ignore format: a table of drawings
const FAR = {
  nothing: () => '',
  hills: (w, edge, roll) => ridge(w, edge, 190, 3, '#a9dba0', roll) + ridge(w, edge, 110, 4, '#8fcf83', roll),
  // The slopes rise as much as they run, so the snow's corners, a quarter of t out and three
  // quarters up, lie exactly on them: for t 400, 100 to the side and 300 high. The green ridge
  // comes last and hides the feet.
  mountains: (w, edge, roll) => many(5, (i) => { const [x, t] = [(i + roll() * 0.5) * (w / 4.500) - 100, 240
    + roll() * 200]; return path(`M${x - t} ${edge}L${x} ${edge - t}L${x + t} ${edge}z`, i % 2 ? '#a7b4d6' : '#b9c6e4')
    + path(`M${x - t * 0.25} ${edge - t * 0.75}L${x} ${edge - t}L${x + t * 0.25} ${edge - t * 0.75}l-${t * 0.12} ${t * 0.07}-${t * 0.13}-${t * 0.06}-${t * 0.12} ${t * 0.06}z`,
    C.white); }) + ridge(w, edge, 90, 4, '#8fcf83', roll),
  sea: (w, edge) => rect(0, edge - 170, w, 170, '#57bdf5') + line(many(9,
    (i) => `M${i * (w / 8)} ${edge - 130 + (i % 3) * 34}q20-12 40 0t40 0`), light(0.6), 7)
    + path(`M0 ${edge}V${edge - 20}${many(10, () => `q${w / 20}-26 ${w / 10} 0`)}V${edge}z`, light(0.75)),
  forest: (w, edge, roll) => many(Math.ceil(w / 90), (i) => { const t = 210
    + roll() * 150; return path(`M${i * 90 - 40} ${edge}L${i * 90 + 45} ${edge - t}L${i * 90 + 130} ${edge}z`,
    i % 2 ? '#5da35a' : '#4b8f52'); }),
  // Window rows begin 24 below the roof and repeat every 56; counting one per 60 of height keeps
  // them inside the house. A height of 240 gives four, ending at 214.
  city: (w, edge, roll) => many(Math.ceil(w / 130), (i) => { const t = 160
    + roll() * 280; return rect(i * 130, edge - t, 118, t, i % 2 ? '#bcd0ea' : '#a9c0e0', 6)
    + many(Math.floor(t / 60), (r) => rect(i * 130 + 20, edge - t + 24 + r * 56, 78, 22, light(0.45), 4)); }),
  town: (w, edge, roll) => many(Math.ceil(w / 260), (i) => { const t = 120
    + roll() * 90; return rect(i * 260 + 20, edge - t, 220, t, '#e6dccb')
    + path(`M${i * 260 - 10} ${edge - t + 12}Q${i * 260 + 40} ${edge - t - 10} ${i * 260 + 60} ${edge - t - 60}H${i * 260 + 200}Q${i * 260 + 220} ${edge - t - 10} ${i * 260 + 270} ${edge - t + 12}z`,
    '#7b8098'); }),
} satisfies Record<string, Pattern>;

/** Sky, horizon and ground. */
export function land(style: LandStyle = {}): Art {
  // As in room, the enlarged call comes back without around.
  if (style.around) return spread(land, style);
  const {
    w = UPRIGHT.w,
    h = UPRIGHT.h,
    edge = horizon(h),
    sky = '#aee3ff',
    ground = '#b5dd7f',
    floor = 'grass',
    far = 'hills',
    clouds = 4,
    cloudColor = C.white,
    light: by = 'day',
    seed = 1,
  } = style;
  const roll = dice(seed);
  // Each cloud keeps to its own share of the width, so they cannot all gather in one spot. With
  // four on 1500, the first is placed between 112 and 300.
  const heaven = many(clouds, (i) =>
    put(cloud(cloudColor), ((i + 0.3 + roll() * 0.5) * w) / clouds, 60 + roll() * edge * 0.28, 180 + roll() * 110),
  );
  // Clouds lie behind the far scenery, and the ground covers whatever hangs below the horizon.
  return lit(
    art(
      w,
      h,
      rect(0, 0, w, edge, sky) +
        heaven +
        (FAR[far] as Pattern)(w, edge, roll) +
        rect(0, edge, w, h - edge, ground) +
        `<g transform="translate(0 ${edge})">${(FLOORS[floor] as Pattern)(w, h - edge, roll)}</g>` +
        rect(0, edge, w, 16, light(0.3)),
    ),
    by,
  );
}
/** Stars and a moon for a dark sky. */
export const nightSky = (w: number, h: number, moon: 'crescent' | 'none' = 'crescent'): string => {
  // The seed is fixed, so a given size has the same stars each time, whatever seed the place
  // itself uses.
  const roll = dice(1);
  // Rolled even when no moon is wanted, which keeps the stars in the same places either way.
  const [x, y] = [w * (0.62 + roll() * 0.2), h * 0.24];
  const dot = () => {
    const r = 2 + roll() * 2.5;
    return oval(Math.round(roll() * w), Math.round(roll() * h), r, r, light(0.75));
  };
  // The crescent is a large arc of radius 70 closed by a flatter one of 58, whose step of -66, -92
  // leads back to the start.
  return shine(
    many(40, dot) + (moon === 'none' ? '' : path(`M${x} ${y - 70}a70 70 0 1 0 66 92a58 58 0 0 1-66-92`, '#ffe9a8')),
  );
};
