/** What stands in a home. Everything has the size that fits a doll of 300 x 450; colours come first, sizes after. */
import { shine } from '../light.ts';
import { type Art, art, C, clip, dark, emoji, light, line, many, oval, path, put, rect } from '../svg.ts';

/**
 * Takes the upper left corner. SVG paints later shapes over earlier ones, so callers add feet
 * before the body, which then hides their upper ends: a foot of `armchair` runs from y 290 to 320
 * and the seat covers it down to 300.
 */
const foot = (x: number, y: number, w = 26, h = 30, color: string = C.walnut) => rect(x, y, w, h, color, 6);
/**
 * Takes its centre, unlike `foot` and `panelled`, which take the upper left corner.
 */
const knob = (x: number, y: number, r = 8, color: string = C.yellow) => oval(x, y, r, r, color);
/**
 * A lighter field with a darker one 8 units inside it. Both are see-through by default, so the
 * colour beneath shows and one panel suits furniture of whatever colour. Width and height must be
 * more than 16, or the inner rectangle gets a negative size.
 */
const panelled = (x: number, y: number, w: number, h: number, shade = light(0.2)) =>
  rect(x, y, w, h, shade, 10) + rect(x + 8, y + 8, w - 16, h - 16, dark(0.06), 6);
/** Shade along the lower edge of a solid thing. */
const base = (x: number, y: number, w: number, h: number, r = 8) => rect(x, y, w, h, dark(0.14), r);

// ---- Living room
export const sofa = (color: string = C.rose, soft = light(0.18)): Art =>
  art(
    640,
    320,
    foot(60, 290) +
      foot(554, 290) +
      rect(50, 10, 540, 240, color, 60) +
      rect(70, 30, 246, 170, soft, 40) +
      rect(324, 30, 246, 170, soft, 40) +
      rect(60, 170, 520, 90, color, 30) +
      rect(74, 164, 242, 66, soft, 26) +
      rect(324, 164, 242, 66, soft, 26) +
      rect(40, 226, 560, 74, color, 26) +
      rect(40, 250, 560, 50, dark(0.14), 24) +
      rect(4, 120, 92, 180, color, 44) +
      rect(544, 120, 92, 180, color, 44) +
      rect(16, 132, 40, 100, soft, 20) +
      rect(556, 132, 40, 100, soft, 20),
  );
/**
 * Painted from back to front: feet, back, cushion, seat, arms. The shade of `base` runs from x 40
 * to 300 and has to come before the arms, which cover its ends. `soft` is see-through by default,
 * so the highlights follow `color`.
 */
export const armchair = (color: string = C.jade, soft = light(0.18)): Art =>
  art(
    340,
    320,
    foot(50, 290) +
      foot(264, 290) +
      rect(50, 10, 240, 240, color, 60) +
      rect(70, 30, 200, 170, soft, 40) +
      rect(60, 164, 220, 76, soft, 26) +
      rect(40, 226, 260, 74, color, 26) +
      base(40, 250, 260, 50, 24) +
      rect(4, 120, 84, 180, color, 42) +
      rect(252, 120, 84, 180, color, 42) +
      rect(16, 132, 36, 100, soft, 18) +
      rect(264, 132, 36, 100, soft, 18),
  );
/**
 * The top keeps its place and thickness (y 14 to 58) whatever the size; `h` changes just the legs,
 * which end 4 above the lower edge: at 170 they run from 40 to 166. The bar between the legs is `w
 * - 128` wide, so `w` must stay above that.
 */
export const table = (color: string = C.oak, w = 460, h = 170): Art =>
  art(
    w,
    h,
    rect(40, 40, 26, h - 44, C.wood, 8) +
      rect(w - 66, 40, 26, h - 44, C.wood, 8) +
      rect(64, 70, w - 128, 16, C.walnut, 6) +
      rect(6, 14, w - 12, 44, color, 22) +
      rect(24, 20, w - 48, 12, light(0.28), 6) +
      rect(6, 44, w - 12, 14, dark(0.14), 7),
  );
/** A table under a cloth. */
export const clothTable = (color: string = C.red, w = 460, h = 260): Art =>
  art(
    w,
    h,
    foot(50, h - 80, 24, 80) +
      foot(w - 74, h - 80, 24, 80) +
      path(`M20 14H${w - 20}L${w - 4} ${h - 70}${many(6, () => `q-${(w - 8) / 12} 34-${(w - 8) / 6} 0`)}z`, color) +
      rect(10, 6, w - 20, 26, color, 13) +
      rect(10, 6, w - 20, 26, light(0.25), 13) +
      line(`M${w * 0.25} 44L${w * 0.2} ${h - 80}M${w * 0.75} 44L${w * 0.8} ${h - 80}`, dark(0.12), 6),
  );
/**
 * The height is fixed at 260. The thickness of the top comes from two ovals: the wooden one
 * reaches down to y 106, the coloured one over it to 92, which leaves 14 units of edge in front.
 * Swapping them would hide that edge.
 */
export const roundTable = (color: string = C.oak, w = 480): Art =>
  art(
    w,
    260,
    rect(w / 2 - 22, 60, 44, 170, C.wood, 10) +
      path(`M${w / 2 - 90} 252q90-60 180 0z`, C.walnut) +
      oval(w / 2, 56, w / 2 - 4, 50, C.wood) +
      oval(w / 2, 46, w / 2 - 4, 46, color) +
      oval(w / 2, 44, w / 2 - 40, 30, light(0.2)),
  );
/**
 * The two long posts are the back legs and are painted first, behind the seat. The front legs come
 * last and stand 6 units further out, starting at y 186 so that they overlap the seat's lower edge
 * (192) without a gap.
 */
export const chair = (color: string = C.oak): Art =>
  art(
    190,
    310,
    rect(22, 8, 20, 290, C.wood, 8) +
      rect(148, 8, 20, 290, C.wood, 8) +
      rect(22, 18, 146, 34, color, 14) +
      rect(30, 70, 130, 26, color, 12) +
      rect(14, 158, 162, 34, color, 14) +
      base(14, 178, 162, 14) +
      rect(16, 186, 20, 116, C.wood, 8) +
      rect(154, 186, 20, 116, C.wood, 8),
  );
/**
 * The legs are one thick line with round ends, so they reach half its width further than their
 * points: 160 + 7.5 stays inside the 170 of the box. The seat is painted afterwards and hides
 * their upper ends.
 */
export const stool = (color: string = C.red): Art =>
  art(
    150,
    170,
    line('M40 40L22 160M110 40L128 160M46 110H104', C.wood, 15) +
      rect(8, 10, 134, 38, color, 18) +
      base(8, 34, 134, 14),
  );
/**
 * Feet, body and top are placed from the edges, so they follow `w` and `h`, while the doors share
 * what is left between them. A door is `h - 76` high, so `h` must be more than 76.
 */
export const cabinet = (color: string = C.oak, w = 460, h = 220, doors = 3): Art =>
  art(
    w,
    h,
    rect(30, h - 26, 24, 26, C.walnut, 4) +
      rect(w - 54, h - 26, 24, 26, C.walnut, 4) +
      rect(4, 12, w - 8, h - 32, color, 14) +
      rect(0, 0, w, 26, C.wood, 10) +
      many(doors, (i) => {
        // The room for one door with its gap. For `w` 460 and 3 doors it is 428 / 3, about 142.7:
        // a door of 130.7 and 6 free on either side. With no doors this is not reached, so nothing
        // is divided by 0.
        const d = (w - 32) / doors;
        return (
          rect(16 + i * d + 6, 40, d - 12, h - 76, light(0.22), 10) +
          oval(16 + i * d + d / 2, 40 + (h - 76) / 2, 9, 9, C.walnut)
        );
      }),
  );
/** A chest of drawers; `open` is the number of a drawer, from the top, that stands open. */
export const drawers = (color: string = C.oak, { w = 300, rows = 3, open = -1 } = {}): Art =>
  art(
    w,
    60 + rows * 84,
    foot(20, 40 + rows * 84, 24, 20) +
      foot(w - 44, 40 + rows * 84, 24, 20) +
      rect(6, 10, w - 12, 36 + rows * 84, color, 12) +
      rect(0, 0, w, 26, C.wood, 10) +
      many(rows, (i) =>
        i === open
          ? rect(18, 38 + i * 84, w - 36, 72, dark(0.5), 8) +
            rect(8, 66 + i * 84, w - 16, 62, color, 10) +
            rect(8, 66 + i * 84, w - 16, 62, light(0.25), 10) +
            knob(w / 2, 98 + i * 84)
          : panelled(18, 38 + i * 84, w - 36, 72) + knob(w / 2, 74 + i * 84),
      ),
  );
/**
 * What `drawer` can be given; the defaults stand in its parameter list. There `face` is worked out
 * from `h`, and `pulled` from `color`, so these two must come after what they depend on.
 */
interface DrawerStyle {
  w?: number;
  /**
   * The whole box. An open drawer fills it, a shut one just the height of `face`, which is 6 less
   * unless given.
   */
  h?: number;
  /** Its front, and how much of that shows when it is pulled out. */
  face?: number;
  /**
   * Measured up from the lower edge of the box, not of `face`: with `h` 140 and `lip` 42 the
   * pulled front covers y 98 to 140. Used only when the drawer is open.
   */
  lip?: number;
  /**
   * The front of a shut drawer; an open one takes `pulled`, which falls back to this.
   */
  color?: string;
  /** The front when it is pulled out into the light. */
  pulled?: string;
  /**
   * A hollow ring for a handle instead of the flat oval. It shows on a shut drawer; an open one
   * has its oval on the lip either way.
   */
  ring?: boolean;
  /**
   * Plain SVG in the drawer's own coordinates, neither scaled nor clipped. It lies over the dark
   * hollow and under the lip, so what reaches below `h - lip` is hidden by the front. A shut
   * drawer ignores it.
   */
  inside?: string;
}
/** One drawer alone, shut or pulled out. */
export const drawer = (
  open = false,
  {
    w = 280,
    h = 140,
    face = h - 6,
    lip = 42,
    color = C.oak,
    pulled = color,
    ring = false,
    inside = '',
  }: DrawerStyle = {},
): Art =>
  art(
    w,
    h,
    open
      ? rect(0, 0, w, face, dark(0.7), 8) +
          inside +
          rect(0, h - lip, w, lip, pulled, 8) +
          oval(w / 2, h - lip / 2, 22, 10, C.amber)
      : rect(0, 0, w, face, color, 8) +
          (ring
            ? oval(w / 2, face / 2, 25, 25, 'none', { stroke: C.amber, 'stroke-width': 9 })
            : oval(w / 2, face / 2, 24, 12, C.amber)),
  );
/**
 * The board's upper edge is y 0 of the box, so things that stand on the shelf end where the box
 * begins. The brackets start at y 20, under the board's 24, and are painted first so that no gap
 * shows.
 */
export const shelf = (color: string = C.oak, w = 420): Art =>
  art(
    w,
    46,
    path(`M50 20h26v16q-2 10-26 10zM${w - 76} 20h26v26q-24 0-26-10z`, C.walnut) +
      rect(0, 0, w, 24, color, 8) +
      base(0, 16, w, 8, 4),
  );
/**
 * Shared by `books` and the shirts in `wardrobe`, and both wrap their index with a written-out 8.
 * Change the length and those numbers must change too: with fewer colours an index finds
 * `undefined`, and `art` throws.
 */
const SPINES = [C.red, C.blue, C.yellow, C.jade, C.violet, C.orange, C.pink, C.navy];
/** A row of books, as wide as asked. */
export const books = (w = 200, seed = 1): Art =>
  art(
    w,
    96,
    many(Math.floor(w / 25), (i) => {
      // A number from 0 to 10 that looks random but is the same for the same seed; height, tilt
      // and colour come from it. For seed 1 the first book has k 5: it is 6 lower than the tallest
      // and takes colour (0 + 1 + 5) % 8 = 6, pink. Seeds must be whole and not negative, since a
      // negative index finds no colour.
      const k = (i * 7 + seed * 5) % 11;
      // A book is moved down by as much as it is shortened, so the row shares its lower edge at y
      // 96. With k 3 it is 78 high and leans 5 degrees around its own upper left corner.
      return `<g transform="translate(${i * 25} ${(k % 4) * 6})${k === 3 ? ' rotate(-5)' : ''}">${rect(0, 0, 22, 96 - (k % 4) * 6, SPINES[(i * 3 + seed + k) % 8]!, 4) + rect(4, 14, 14, 8, light(0.5), 2)}</g>`;
    }),
  );
/**
 * Rows are 130 apart with an opening of 112. A full row of books starts 30 from the left and
 * leaves a gap of 0, 26 or 52 on the right; its centre at 82 puts the 96 high books on the board
 * at 130. Where (r + seed) % 4 is 3, an emoji and a short row stand instead: for seed 1 that is
 * the third row, with the trophy. The emoji depends on the seed alone, so it is the same one
 * throughout a case.
 */
export const bookcase = (color: string = C.oak, { w = 340, rows = 4, seed = 1 } = {}): Art =>
  art(
    w,
    30 + rows * 130,
    rect(0, 0, w, 30 + rows * 130, color, 12) +
      many(
        rows,
        (r) =>
          rect(18, 18 + r * 130, w - 36, 112, dark(0.3), 6) +
          ((r + seed) % 4 === 3
            ? put(
                emoji((['potted-plant', 'trophy', 'globe-showing-asia-australia', 'teddy-bear'] as const)[seed % 4]!),
                w * 0.3,
                84 + r * 130,
                90,
              ) + put(books(100, seed + r), w * 0.72, 83 + r * 130)
            : put(books(w - 60 - ((r + seed) % 3) * 26, seed + r), (w - ((r + seed) % 3) * 26) / 2, 82 + r * 130)),
      ),
  );
/**
 * Without a `show` the screen gets a slanting shine. A show is scaled to the largest width at
 * which it still fits both ways: for `w` 360 the screen is 336 x 186, so a square show becomes 186
 * wide with blue at its sides.
 */
export const television = (show: Art | null = null, w = 360): Art => {
  // The height of the casing alone; the stand adds 40 to the box.
  const h = w * 0.6;
  // The stand comes first so that the casing covers its top. The show's centre is 3 above the
  // casing's middle because the lower edge is thicker: the screen runs from 12 to `h - 18`. The
  // clip is for art that reaches out of its own box.
  return art(
    w,
    h + 40,
    rect(w / 2 - 50, h + 18, 100, 18, C.ink, 8) +
      rect(w / 2 - 14, h - 4, 28, 30, C.ink) +
      rect(0, 0, w, h, C.ink, 14) +
      rect(12, 12, w - 24, h - 30, '#83cbff', 6) +
      (show
        ? clip(
            rect(12, 12, w - 24, h - 30, '#000', 6),
            put(show, w / 2, h / 2 - 3, Math.min(w - 24, ((h - 30) * show.w) / show.h)),
          )
        : path(`M${w * 0.55} 12h${w * 0.14}L${w * 0.45} ${h - 18}h-${w * 0.14}z`, light(0.3))) +
      knob(w / 2, h - 9, 4, C.red),
  );
};
/**
 * A string is taken as plain shapes in the picture's own coordinates, neither scaled nor clipped.
 * A piece of art is fitted with 4 units of air inside the mount: at 220 x 180 it may take 172 x
 * 132, so art of 300 x 330 becomes 120 wide.
 */
export const picture = (inside: Art | string = '', w = 220, h = 180, frame: string = C.oak): Art =>
  art(
    w,
    h,
    rect(0, 0, w, h, frame, 12) +
      rect(8, 8, w - 16, h - 16, dark(0.2), 8) +
      rect(20, 20, w - 40, h - 40, '#dff3ff', 4) +
      (typeof inside === 'string'
        ? inside
        : clip(
            rect(20, 20, w - 40, h - 40, '#000', 4),
            put(inside, w / 2, h / 2, Math.min(w - 48, ((h - 48) * inside.w) / inside.h)),
          )),
  );
/**
 * The sides bend inwards between the corners. The dots stand at y 51, 61 and 51.
 */
export const pillow = (color: string = C.yellow): Art =>
  art(
    120,
    110,
    path('M12 14q48 14 96 0 8 0 6 12-8 30 0 60 2 14-10 12-44-12-90 0-12 0-8-14 8-30-2-58-2-12 8-12', color) +
      many(3, (i) => oval(34 + i * 26, 56 + (i % 2) * 10 - 5, 6, 6, light(0.7))),
  );
/** A pot; what grows in it is drawn above (100, 214): plant(line('M100 210V90', C.green, 12)). */
export const plant = (grows: string = leaves(), pot: string = C.orange): Art =>
  art(
    200,
    300,
    grows +
      path('M52 214h96l-12 78q-36 14-72 0z', pot) +
      rect(42, 200, 116, 28, pot, 10) +
      rect(42, 200, 116, 28, dark(0.14), 10),
  );
/**
 * Drawn upright with its foot at (100, 208) and turned around that point, so leaves with different
 * turns grow from one spot. The spot lies behind the rim of the pot (y 200 to 228), which `plant`
 * paints afterwards.
 */
const leaf = (turn: number, color: string) =>
  `<g transform="rotate(${turn} 100 208)">${path('M100 208C66 150 72 70 100 30C128 70 134 150 100 208', color) + line('M100 200V60', dark(0.13), 4)}</g>`;
/**
 * From back to front: the widest turns first, the upright leaf last, because each one covers part
 * of those before it.
 */
function leaves(): string {
  return leaf(-58, C.green) + leaf(58, C.green) + leaf(-32, C.leaf) + leaf(34, C.leaf) + leaf(0, C.green);
}
/**
 * The beam goes in first so that the post and the shade stand before it; switched off, the lamp
 * just lacks the beam and keeps its box. The shade's outline has its own colour and round joins,
 * which softens the corners and makes it 5 units fatter all around.
 */
export const floorLamp = (color: string = C.yellow, on = true): Art =>
  art(
    200,
    520,
    (on ? shine(path('M50 130L6 300H194L150 130z', 'rgba(255,222,120,0.35)')) : '') +
      rect(94, 110, 12, 396, C.walnut, 5) +
      oval(100, 506, 56, 13, C.walnut) +
      path('M58 14H142L176 136H24z', color, { stroke: color, 'stroke-width': 10, 'stroke-linejoin': 'round' }) +
      path('M70 20H92L84 128H44z', light(0.35)),
  );
/**
 * Built like `floorLamp` but with its own numbers, so a change to one does not reach the other.
 * The beam keeps its yellow whatever the colour of the shade.
 */
export const tableLamp = (color: string = C.rose, on = true): Art =>
  art(
    150,
    200,
    (on ? shine(path('M36 90L4 190H146L114 90z', 'rgba(255,222,120,0.3)')) : '') +
      rect(69, 80, 12, 96, C.walnut, 5) +
      oval(75, 184, 38, 12, C.walnut) +
      path('M46 12H104L130 92H20z', color, { stroke: color, 'stroke-width': 8, 'stroke-linejoin': 'round' }) +
      path('M54 16H70L62 86H36z', light(0.35)),
  );
/** Hangs from the ceiling by a cord of that length. */
export const ceilingLamp = (color: string = C.yellow, cord = 100, on = true): Art =>
  art(
    240,
    cord + 130,
    rect(117, 0, 6, cord + 10, C.walnut) +
      (on ? shine(oval(120, cord + 86, 26, 26, '#fff3b0')) : oval(120, cord + 86, 26, 26, C.silver)) +
      path(
        `M120 ${cord}C190 ${cord} 222 ${cord + 40} 230 ${cord + 84}H10C18 ${cord + 40} 50 ${cord} 120 ${cord}`,
        color,
      ) +
      path(`M60 ${cord + 68}q10-40 50-54`, 'none', {
        stroke: light(0.5),
        'stroke-width': 9,
        'stroke-linecap': 'round',
      }),
  );
/**
 * The arms are painted first, and their ends at (54, 160), (180, 180) and (306, 160) are where the
 * three bowls hang. Move an arm and the sums for `x` and `y` below must follow.
 */
export const chandelier = (): Art =>
  art(
    360,
    260,
    rect(176, 0, 8, 70, C.oak) +
      oval(180, 80, 26, 20, C.yellow) +
      line('M180 84Q60 90 54 160M180 84Q300 90 306 160M180 84V180', C.amber, 12) +
      many(3, (i) => {
        // Gives 54, 180 and 306, the ends of the arms.
        const x = 54 + i * 126;
        // The middle bowl hangs 24 lower, as its arm goes straight down further than the others.
        const y = i === 1 ? 186 : 162;
        // Everything is measured from the upper edge of the bowl: the candle stands on it and is
        // 46 high, and the flame runs from 84 to 46 above it, ending on the candle's top.
        return (
          path(`M${x - 28} ${y}h56q-4 26-28 26t-28-26`, C.yellow) +
          rect(x - 9, y - 46, 18, 46, C.white, 5) +
          path(`M${x} ${y - 84}q18 26 0 38q-18-12 0-38`, C.orange) +
          many(3, (j) => oval(x - 18 + j * 18, y + 36, 5, 9, '#c9f0ff'))
        );
      }),
  );
/**
 * The box grows from 110 to 200 when it blows. `put` places a piece by its centre, so at the same
 * point and full size the casing sits 45 higher when blowing; move the point down by that much to
 * keep it still.
 */
export const airConditioner = (blows = false): Art =>
  art(
    320,
    blows ? 200 : 110,
    rect(0, 0, 320, 104, '#eef2f8', 20) +
      rect(0, 70, 320, 34, C.lilac, 16) +
      rect(24, 78, 272, 12, C.steel, 6) +
      oval(286, 44, 6, 6, C.leaf) +
      line('M24 26H120', C.silver, 6) +
      (blows ? line('M70 120q-16 24 0 44t0 34M160 120q-16 24 0 44t0 34M250 120q-16 24 0 44t0 34', C.sky, 9) : ''),
  );
/**
 * One blade is turned around the hub at (110, 110) to 20, 140 and 260 degrees. The wires of the
 * cage come after the blades so that they lie in front, and the hub covers the place where the
 * blades meet.
 */
export const fan = (color: string = C.blue): Art =>
  art(
    220,
    420,
    rect(102, 200, 16, 196, C.silver, 6) +
      oval(110, 404, 60, 14, color) +
      oval(110, 110, 106, 106, light(0.5)) +
      many(
        3,
        (i) =>
          `<g transform="rotate(${i * 120 + 20} 110 110)">${path('M110 110C70 80 80 20 118 22C150 30 136 84 110 110', color)}</g>`,
      ) +
      `<circle cx="110" cy="110" r="102" fill="none" stroke="${C.silver}" stroke-width="9"/><circle cx="110" cy="110" r="66" fill="none" stroke="${C.silver}" stroke-width="4"/>` +
      oval(110, 110, 17, 17, C.white),
  );
export const piano = (): Art =>
  art(
    520,
    380,
    foot(40, 300, 30, 80, C.ink) +
      foot(450, 300, 30, 80, C.ink) +
      rect(10, 0, 500, 320, '#3b2a3f', 16) +
      rect(30, 24, 460, 110, light(0.1), 10) +
      rect(0, 160, 520, 60, C.paper, 8) +
      many(
        13,
        (i) =>
          rect(i * 40 - 2, 160, 4, 60, C.silver) +
          (i % 7 === 0 || i % 7 === 3 ? '' : rect(i * 40 - 12, 160, 24, 36, C.ink, 4)),
      ) +
      rect(0, 214, 520, 26, C.ink, 8),
  );

// ---- Windows, doors, walls
const drape = (h: number, cloth: string) =>
  path(`M14 30h108q6 ${h * 0.45}-74 ${h * 0.62}l14 ${h * 0.24}h-52z`, cloth) +
  line(`M44 40q4 ${h * 0.34}-12 ${h * 0.56}M84 40q4 ${h * 0.34}-34 ${h * 0.56}`, dark(), 6) +
  rect(10, h * 0.64, 50, 14, C.yellow, 7);
/**
 * What `pane` can be given; an empty call shows a day with clouds and rose curtains.
 */
interface PaneStyle {
  /**
   * Placed in the middle of the window, over the sky and its hills or stars. It is made smaller if
   * it is wider than `w - 140`, but not larger.
   */
  outside?: Art | null;
  /**
   * This also chooses the time of day: only the default colour brings hills and clouds, another
   * one brings stars.
   */
  sky?: string;
  /**
   * `null` leaves out the rod and its knobs together with the curtains.
   */
  cloth?: string | null;
  /**
   * The stars are spread by a remainder of `w - 200` and `h - 200`. Keep both sizes above 200: at
   * exactly 200 a starry window gets NaN, and `art` throws.
   */
  w?: number;
  h?: number;
}
/** A window with curtains; what is outside is cut at the frame. */
export function pane({ outside = null, sky = '#8fd6ff', cloth = C.rose, w = 460, h = 400 }: PaneStyle = {}): Art {
  // The same rectangle as the sky below, used as the shape of the clip; its black is not seen.
  // Change one and the other must change with it.
  const glass = rect(76, 56, w - 152, h - 102, '#000', 6);
  // Compares the text, so the same blue in capitals counts as night.
  const day = sky === '#8fd6ff';
  // Takes the centre of its larger, left half; the cloud reaches from x - 34 to x + 52.
  const cloud = (x: number, y: number) => oval(x, y, 34, 16, C.white) + oval(x + 26, y + 6, 26, 13, C.white);
  // The hills are wider than the glass and rely on the clip to end at the frame. The stars look
  // scattered but stay the same from call to call: at 460 x 400 the fifth is at 100 + 268 % 260 =
  // 108 and 80 + 164 % 200 = 244.
  const view =
    rect(76, 56, w - 152, h - 102, sky) +
    (day
      ? oval(130, h - 40, 130, 70, C.leaf) +
        oval(w - 110, h - 30, 150, 80, '#6cc644') +
        cloud(130, 110) +
        cloud(w - 150, 150)
      : many(8, (i) => oval(100 + ((i * 67) % (w - 200)), 80 + ((i * 41) % (h - 200)), 3.5, 3.5, C.white)));
  // The bar, the sill and the curtains come after the view, so they stand before whatever is
  // outside. The right curtain is the left one mirrored across the full width. Both hang before
  // the rod is painted, which covers their upper edge.
  return art(
    w,
    h,
    rect(60, 40, w - 120, h - 70, C.paper, 14) +
      clip(glass, view + (outside ? put(outside, w / 2, h / 2, Math.min(w - 140, outside.w)) : '')) +
      line(`M${w / 2} 56V${h - 46}`, C.paper, 12) +
      rect(44, h - 46, w - 88, 26, C.paper, 8) +
      rect(44, h - 26, w - 88, 8, dark(), 4) +
      (cloth
        ? drape(h, cloth) +
          `<g transform="translate(${w} 0) scale(-1 1)">${drape(h, cloth)}</g>` +
          rect(0, 18, w, 16, C.walnut, 8) +
          oval(6, 26, 13, 13, C.yellow) +
          oval(w - 6, 26, 13, 13, C.yellow)
        : ''),
  );
}
/** Closed curtains. */
export const curtains = (cloth: string = C.violet, w = 460, h = 420): Art =>
  art(
    w,
    h,
    rect(20, 26, w - 40, h - 30, cloth, 10) +
      line(
        many(Math.floor(w / 44), (i) => `M${44 + i * 44} 40q${i % 2 ? 6 : -6} ${h / 2} 0 ${h - 60}`),
        dark(0.14),
        9,
      ) +
      line(`M${w / 2} 30V${h - 6}`, dark(0.25), 6) +
      rect(0, 14, w, 16, C.walnut, 8) +
      oval(6, 22, 13, 13, C.yellow) +
      oval(w - 6, 22, 13, 13, C.yellow),
  );
/** A door in its frame: shut, or open on what is behind it. */
export const door = (color: string = C.oak, { open = false, behind = C.night as string, w = 260, h = 500 } = {}): Art =>
  art(
    w,
    h,
    rect(0, 0, w, h, C.wood, 8) +
      rect(18, 18, w - 36, h - 18, behind, 3) +
      (open
        ? path(`M18 18L${w * 0.34} 44V${h - 10}L18 ${h}z`, color) +
          path(`M34 60L${w * 0.28} 76V${h * 0.44}L34 ${h * 0.46}z`, dark(0.13)) +
          knob(w * 0.3, h * 0.56, 8)
        : rect(20, 20, w - 40, h - 20, color, 3) +
          panelled(42, 48, w - 84, h * 0.36) +
          panelled(42, h * 0.52, w - 84, h * 0.4) +
          knob(w - 46, h * 0.5, 11)),
  );
/**
 * The glass is 16 smaller than the frame on every side, so width and height must be more than 32.
 * The streaks of light run past the glass and are cut by the same oval.
 */
export const mirror = (w = 200, h = 300, frame: string = C.yellow): Art =>
  art(
    w,
    h,
    oval(w / 2, h / 2, w / 2, h / 2, frame) +
      oval(w / 2, h / 2, w / 2 - 16, h / 2 - 16, '#bfe9fb') +
      clip(
        oval(w / 2, h / 2, w / 2 - 16, h / 2 - 16, '#000'),
        line(`M${w * 0.1} ${h * 0.6}L${w * 0.7} 0M${w * 0.3} ${h * 0.8}L${w * 0.95} ${h * 0.15}`, light(0.55), 20),
      ),
  );

// ---- Bedroom
/** A bed seen from the side, its head to the left. Somebody may sleep in it: bed(C.blue, { who: lying(granny) }). */
export function bed(color: string = C.blue, { who = null as Art | null, w = 700, wood = C.oak as string } = {}): Art {
  // Used twice: painted as the quilt and taken as the shape that cuts the dots, so the two share
  // one edge.
  const quilt = path(`M${w * 0.3} 150Q${w * 0.36} 118 ${w * 0.5} 124H${w - 60}q30 0 30 30V262H${w * 0.28}z`, color);
  // Steps of 97 and 53 with a remainder scatter the dots the same way each time. For `w` 700 the
  // sixth lies at 238 + 485 % 434 = 289 and 146 + 265 % 110 = 191.
  const pattern = clip(
    quilt,
    many(14, (i) => oval(w * 0.34 + ((i * 97) % (w * 0.62)), 146 + ((i * 53) % 110), 9, 9, light(0.5))),
  );
  // The sleeper comes after the pillow and before the quilt, which covers the body; the pale fold
  // is painted last. The centre moves right with the size, so the head stays by the pillow: a
  // piece 450 wide becomes 324 wide, with its left edge at 43.5.
  return art(
    w,
    340,
    foot(24, 250, 30, 90) +
      foot(w - 54, 250, 30, 90) +
      rect(6, 40, 40, 270, wood, 16) +
      rect(w - 44, 130, 38, 180, wood, 16) +
      rect(30, 236, w - 60, 54, wood, 10) +
      rect(36, 186, w - 80, 66, C.paper, 20) +
      rect(50, 140, 170, 66, C.white, 30) +
      rect(50, 176, 170, 30, dark(0.07), 15) +
      (who ? put(who, who.w * 0.31 + 66, 138, who.w * 0.72) : '') +
      quilt +
      pattern +
      path(
        `M${w * 0.3} 150Q${w * 0.36} 118 ${w * 0.5} 124h20Q${w * 0.4} 130 ${w * 0.36} 262h-${w * 0.08}z`,
        light(0.5),
      ),
  );
}
/**
 * The lower bed repeats the upper one 260 further down. `color` is for the upper blanket; the
 * lower one is rose. The ladder comes last and stands before both.
 */
export const bunkBed = (color: string = C.jade): Art =>
  art(
    560,
    560,
    rect(8, 10, 26, 550, C.wood, 8) +
      rect(526, 10, 26, 550, C.wood, 8) +
      many(
        2,
        (i) =>
          rect(26, 130 + i * 260, 508, 40, C.oak, 8) +
          rect(34, 96 + i * 260, 492, 44, C.paper, 16) +
          rect(44, 66 + i * 260, 110, 44, C.white, 20) +
          rect(160, 76 + i * 260, 366, 60, i ? C.rose : color, 18),
      ) +
      line('M420 170V556M490 170V556M420 230H490M420 300H490M420 480H490M420 540H490', C.walnut, 13),
  );
/** It hangs by its hook from that point. */
const shirt = (x: number, y: number, length: number, color: string): string =>
  line(`M${x} ${y - 6}q10 8 0 18`, C.silver, 5) +
  path(
    `M${x - 13} ${y + 14}h26L${x + 36} ${y + 32}l6 82h-18l-4-40V${y + length}h-40V${y + 74}l-4 40h-18l6-82z`,
    color,
  ) +
  path(`M${x - 13} ${y + 14}h26l-13 18z`, light(0.6)) +
  line(`M${x - 20} ${y + 50}v30M${x + 20} ${y + 50}v30`, dark(0.2), 4);
/** Open, it shows clothes; `inside` stands before them. */
export const wardrobe = (color: string = C.oak, { open = false, inside = null as Art | null, w = 380 } = {}): Art =>
  art(
    w,
    560,
    foot(20, 536, 30, 24) +
      foot(w - 50, 536, 30, 24) +
      rect(0, 0, w, 30, C.wood, 10) +
      rect(8, 14, w - 16, 528, color, 10) +
      (open
        ? rect(24, 40, w - 48, 484, '#5a3d3a', 6) +
          line(`M30 76H${w - 30}`, C.silver, 8) +
          many(4, (i) => shirt(76 + (i * (w - 152)) / 3, 76, 150 + (i % 3) * 30, SPINES[(i * 3) % 8]!)) +
          (inside ? put(inside, w / 2, 516 - ((w - 70) * inside.h) / inside.w / 2, w - 70) : '') +
          path(`M24 40L-70 70V548L24 524z`, color) +
          path(`M${w - 24} 40L${w + 70} 70V548L${w - 24} 524z`, color) +
          path(`M24 40L-70 70V548L24 524zM${w - 24} 40L${w + 70} 70V548L${w - 24} 524z`, dark(0.12))
        : panelled(24, 40, w / 2 - 32, 484) +
          panelled(w / 2 + 8, 40, w / 2 - 32, 484) +
          knob(w / 2 - 22, 290, 10) +
          knob(w / 2 + 22, 290, 10)),
  );
/**
 * The mirror reaches down to y 256 and the top, painted later, begins at 250, so the mirror seems
 * to stand behind it. The knobs are the centres of the two panels; move them together.
 */
export const dresser = (color: string = C.pink): Art =>
  art(
    380,
    480,
    oval(190, 130, 110, 126, C.yellow) +
      oval(190, 130, 96, 112, '#bfe9fb') +
      line('M130 170L200 60M170 200L250 80', light(0.6), 14) +
      rect(0, 250, 380, 36, color, 14) +
      foot(24, 350, 26, 130, C.wood) +
      foot(330, 350, 26, 130, C.wood) +
      rect(14, 276, 352, 96, color, 10) +
      panelled(30, 292, 150, 62) +
      panelled(200, 292, 150, 62) +
      knob(105, 323) +
      knob(275, 323),
  );

// ---- Kitchen
export const fridge = (color: string = '#dfe7f2', { open = false, w = 250 } = {}): Art =>
  art(
    w,
    520,
    foot(24, 500, 30, 20, C.ink) +
      foot(w - 54, 500, 30, 20, C.ink) +
      rect(0, 0, w, 506, color, 26) +
      (open
        ? rect(16, 170, w - 32, 316, '#fdfbe9', 10) +
          many(3, (i) => rect(16, 250 + i * 80, w - 32, 8, C.sky)) +
          put(emoji('glass-of-milk'), 60, 216, 60) +
          put(emoji('red-apple'), 140, 222, 50) +
          put(emoji('cheese-wedge'), 66, 300, 56) +
          put(emoji('shortcake'), 166, 298, 62) +
          put(emoji('leafy-green'), 74, 380, 60) +
          put(emoji('cut-of-meat'), 170, 380, 62) +
          put(emoji('egg'), 70, 460, 40) +
          path(`M${w} 160l90 26V512l-90-22z`, color) +
          path(`M${w} 160l90 26V512l-90-22z`, dark(0.1))
        : rect(0, 160, w, 8, dark(0.16)) + rect(w - 44, 200, 14, 120, C.steel, 7)) +
      rect(w - 44, 70, 14, 70, C.steel, 7) +
      rect(20, 20, 16, 120, light(0.6), 8),
  );
/**
 * Takes as many fronts as come closest to 130 wide, then stretches them to fill the width. The
 * worktop is painted last, over the body's upper edge.
 */
export const counter = (color: string = C.mint, w = 520): Art =>
  art(
    w,
    270,
    rect(10, 30, w - 20, 220, color, 8) +
      rect(20, 246, w - 40, 24, C.walnut) +
      many(Math.round(w / 130), (i) => {
        // The room for one front. For `w` 520 there are 4 of 120; for 600 the count rounds to 5
        // and each gets 112.
        const d = (w - 40) / Math.round(w / 130);
        // The panel leaves 6 free on either side of its room, and the handle, 48 wide, is centred
        // in the same room.
        return panelled(26 + i * d, 56, d - 12, 178) + rect(20 + i * d + d / 2 - 24, 74, 48, 9, C.steel, 4);
      }) +
      rect(0, 6, w, 34, '#f0ead8', 10) +
      base(0, 30, w, 10, 5),
  );
/**
 * The water is painted before the basin and the rim, so its lower end disappears behind the rim,
 * which reaches down to y 122.
 */
export const sink = (running = false): Art =>
  art(
    260,
    170,
    line('M130 110V40Q130 14 164 14T196 40V58', C.steel, 16) +
      oval(100, 106, 15, 9, C.steel) +
      (running ? line('M196 66V116', '#57bdf5', 12) : '') +
      path('M6 110H254l-14 46q-4 12-18 12H38q-14 0-18-12z', '#c9d3de') +
      rect(0, 100, 260, 22, '#e4eaf1', 11),
  );
/**
 * Two groups of five flames, 19 apart, starting at x 42 and 182, with their feet on the upper edge
 * of the grate. The box has the same size with or without them.
 */
export const stove = (burns = true): Art =>
  art(
    300,
    300,
    rect(0, 30, 300, 264, '#cfd6e0', 12) +
      rect(28, 110, 244, 150, C.ink, 12) +
      rect(44, 126, 212, 118, '#5a4a55', 8) +
      rect(60, 84, 180, 12, C.steel, 6) +
      many(4, (i) => oval(50 + i * 66, 60, 12, 12, C.ink)) +
      rect(20, 16, 260, 18, C.ink, 6) +
      (burns ? many(2, (i) => many(5, (j) => path(`M${42 + i * 140 + j * 19} 16q8-14 4-20q14 10 8 20z`, C.blue))) : ''),
  );
/**
 * The six buttons fill two rows of three: the remainder gives the column, the whole part of i / 3
 * the row.
 */
export const microwave = (): Art =>
  art(
    250,
    150,
    rect(0, 0, 250, 144, C.ink, 12) +
      rect(14, 14, 160, 116, '#ffd98a', 8) +
      oval(94, 100, 56, 12, light(0.6)) +
      rect(188, 18, 46, 24, '#86d72f', 4) +
      many(6, (i) => oval(198 + (i % 3) * 13, 62 + Math.floor(i / 3) * 16, 4.5, 4.5, C.silver)) +
      rect(190, 104, 42, 18, C.steel, 5),
  );
/**
 * The lid is as wide as the body. Its curve only rises to y 19, though its control points are at
 * 4, so the handle from 8 to 22 just overlaps it.
 */
export const riceCooker = (color: string = C.red): Art =>
  art(
    170,
    160,
    rect(14, 40, 142, 112, color, 30) +
      path('M14 64C14 4 156 4 156 64z', C.white) +
      rect(64, 8, 42, 14, C.steel, 7) +
      rect(56, 88, 58, 40, C.white, 8) +
      oval(85, 108, 8, 8, C.orange),
  );
/**
 * The food lies between the dark opening and the front of the pan, which hides what is below y 54.
 * It is made 130 wide whatever its own size, so a square piece reaches down to 99 and shows just
 * its upper part.
 */
export const wok = (food: Art | null = null): Art =>
  art(
    320,
    150,
    rect(226, 54, 92, 18, C.walnut, 8) +
      oval(124, 54, 120, 26, '#5a4a55') +
      (food ? put(food, 124, 34, 130) : '') +
      path('M4 54H244Q230 144 124 144T4 54', C.ink) +
      line('M30 84q20 34 60 44', light(0.25), 8),
  );

// ---- Bathroom and laundry
export const washingMachine = (color: string = '#e4eaf4', inside: Art | null = null): Art =>
  art(
    250,
    290,
    foot(20, 274, 30, 16, C.ink) +
      foot(200, 274, 30, 16, C.ink) +
      rect(0, 0, 250, 280, color, 18) +
      rect(0, 0, 250, 58, dark(0.1), 18) +
      rect(20, 18, 80, 22, C.white, 6) +
      oval(200, 29, 15, 15, C.blue) +
      oval(158, 29, 7, 7, C.leaf) +
      oval(125, 166, 92, 92, C.steel) +
      oval(125, 166, 76, 76, '#8fd6ff') +
      clip(
        oval(125, 166, 76, 76, '#000'),
        path('M40 180q42-24 84 0t84 0v80H40z', '#57bdf5') +
          (inside
            ? put(inside, 125, 172, 110)
            : put(emoji('t-shirt'), 110, 190, 70, 20) + put(emoji('socks'), 160, 196, 54, -20)),
      ) +
      line('M76 130q14-26 40-34', light(0.8), 9),
  );
/**
 * The bather is made 250 wide and comes before the foam and the tub, so the body is hidden below
 * the rim. The foam is 13 bubbles, 40 apart, at three heights in turn (104, 92, 80); without it
 * there is flat water.
 */
export const bathtub = ({ who = null as Art | null, foam = true } = {}): Art =>
  art(
    600,
    300,
    line('M520 110V30Q520 10 490 10T462 34V50', C.steel, 15) +
      (who ? put(who, 230, 60, 250) : '') +
      (foam
        ? many(13, (i) => oval(50 + i * 40, 104 - (i % 3) * 12, 34, 28, i % 2 ? C.white : '#eaf7ff'))
        : rect(40, 96, 520, 30, '#8fd6ff')) +
      foot(90, 270, 44, 28, C.yellow) +
      foot(466, 270, 44, 28, C.yellow) +
      path('M20 110H580Q570 284 470 284H130Q30 284 20 110', '#f2f5fb') +
      path('M40 230Q70 284 130 284H470Q530 284 560 230Q500 250 300 250T40 230', dark(0.07)) +
      rect(4, 96, 592, 30, C.white, 15) +
      base(4, 114, 592, 12, 6),
  );
/**
 * The seat is painted after the tank and the bowl because it covers the line where they meet; the
 * water lies 2 lower than the seat's centre, which makes the front of the seat look narrower.
 */
export const toilet = (): Art =>
  art(
    190,
    290,
    rect(24, 0, 142, 120, '#eef2f9', 16) +
      rect(16, 0, 158, 26, C.white, 12) +
      rect(38, 42, 30, 12, C.steel, 6) +
      path('M20 130H170Q166 210 130 226L140 284H50L60 226Q24 210 20 130', '#e2e8f2') +
      oval(95, 134, 84, 28, C.white) +
      oval(95, 136, 60, 17, '#9fdcf5'),
  );
/**
 * Twelve drops in three rows of four, the second and fourth column 24 lower. Drop 5 is in column 1
 * of row 1: x 130, from y 96 + 90 + 24 = 210 to 250.
 */
export const shower = (running = true): Art =>
  art(
    200,
    480,
    line('M40 470V50Q40 16 90 16T140 50', C.steel, 12) +
      path('M100 78Q140 30 180 78z', C.steel) +
      rect(24, 240, 32, 44, C.silver, 8) +
      (running
        ? many(12, (i) => line(`M${110 + (i % 4) * 20} ${96 + Math.floor(i / 4) * 90 + (i % 2) * 24}v40`, '#83cbff', 7))
        : ''),
  );
/**
 * The tap comes last because its foot stands on the rim, at y 66.
 */
export const washbasin = (): Art =>
  art(
    260,
    300,
    rect(104, 110, 52, 190, '#dfe5ef', 14) + sinkBowl() + line('M130 66V30Q130 10 152 10T172 28', C.steel, 14),
  );
/**
 * Plain shapes in the coordinates of `washbasin`, not a piece of art, so its 260 must match the
 * width there. The rim hides the bowl's straight upper edge.
 */
function sinkBowl(): string {
  return (
    path('M10 70H250Q240 150 130 150T10 70', '#e9eef6') + rect(0, 56, 260, 28, C.white, 14) + base(0, 74, 260, 10, 5)
  );
}
/**
 * Pieces are made 130 wide and centred at y 116, whatever their own size. Without clothes only the
 * line is drawn.
 */
export const clothesline = (...clothes: Art[]): Art =>
  art(
    700,
    240,
    line('M6 30Q350 60 694 30', C.wood, 7) +
      clothes
        .map((piece, i) => {
          // The clothes share 580 units evenly and hang in the middle of their shares: one at 350,
          // three at about 157, 350 and 543. From five on a share is narrower than 130 and
          // neighbours overlap.
          const x = 60 + (i + 0.5) * (580 / clothes.length);
          // The pegs come after the piece so that they hold it from the front, equally far from
          // its middle.
          return put(piece, x, 116, 130) + rect(x - 34, 36, 10, 30, C.oak, 4) + rect(x + 24, 36, 10, 30, C.oak, 4);
        })
        .join(''),
  );
/**
 * The lid has the body's colour under a see-through white, so it looks lighter without a second
 * colour. The outer grooves lean inwards with the sides.
 */
export const bin = (color: string = C.jade): Art =>
  art(
    150,
    190,
    path('M16 40H134L120 184H30z', color, { 'stroke-linejoin': 'round' }) +
      line('M48 62L54 164M75 62V164M102 62L96 164', dark(0.14), 8) +
      rect(4, 22, 142, 28, color, 12) +
      rect(4, 22, 142, 28, light(0.2), 12) +
      rect(56, 6, 38, 20, color, 8),
  );
/**
 * `label` must be the name of a picture in the emoji set; the cast lets other text through the
 * type check. Without one there is a dark patch. The open flaps reach from x -20 to 240 while the
 * box stays 220 wide, so leave room beside it.
 */
export const box = (label = '', open = false): Art =>
  art(
    220,
    180,
    (open ? path('M10 60L-20 20H70L100 60zM210 60L240 20H150L120 60z', '#d9a066') : '') +
      rect(10, 50, 200, 126, '#e2ad72', 8) +
      (open ? '' : rect(10, 50, 200, 30, '#cf9557', 6) + rect(96, 50, 28, 126, '#f3d2a2')) +
      (label ? put(emoji(label as 'red-heart'), 160, 130, 40) : rect(30, 140, 46, 20, dark(0.2), 4)),
  );
