/** School, office, hospital, shop, restaurant: what stands where people learn, work, heal, buy and eat. */

import {
  type Art,
  art,
  C,
  clip,
  dark,
  type EmojiName,
  emoji,
  light,
  line,
  many,
  oval,
  path,
  put,
  rect,
} from '../svg.ts';
import { type WordStyle, word } from '../words.ts';
import { fit } from './props.ts';

// ---- School and office
/** With chalk writing, or with a picture on it. */
export const blackboard = (
  text: string | Art = '',
  { w = 720, h = 360, ...style }: WordStyle & { w?: number; h?: number } = {},
): Art =>
  art(
    w,
    h + 30,
    rect(0, 0, w, h, C.oak, 12) +
      rect(16, 16, w - 32, h - 32, '#2f6b55', 6) +
      path(`M16 ${h * 0.6}Q${w * 0.4} ${h * 0.3} ${w - 16} ${h * 0.7}V${h - 16}H16z`, light(0.05)) +
      (typeof text === 'string'
        ? text
          ? fit(word(text, { color: '#f4f6ee', size: 70, ...style }), w / 2, h / 2, w - 90, h - 80)
          : ''
        : fit(text, w / 2, h / 2, w - 90, h - 70)) +
      rect(40, h - 8, w - 80, 16, C.wood, 6) +
      rect(90, h - 18, 34, 10, C.white, 4) +
      rect(136, h - 18, 26, 10, C.pink, 4) +
      rect(w - 170, h - 26, 70, 20, C.blue, 5),
  );
/**
 * An empty string draws a sample chart, a red curve over navy axes, while a picture or words take
 * the chart's place. Caller styles are spread after the defaults, so they win over the blue and
 * size 60. The curve's inner points stand at fixed x and only its last follows `w`: at 560 it ends
 * at x 500, but below 390 it would turn back left of the point at 330.
 */
export const whiteboard = (
  text: string | Art = '',
  { w = 560, h = 340, ...style }: WordStyle & { w?: number; h?: number } = {},
): Art =>
  art(
    w,
    h,
    rect(0, 0, w, h, C.steel, 12) +
      rect(12, 12, w - 24, h - 24, '#fbfcff', 6) +
      (typeof text === 'string'
        ? text
          ? fit(word(text, { color: C.blue, size: 60, ...style }), w / 2, h / 2, w - 90, h - 80)
          : line(`M50 ${h - 60}L140 ${h - 130}L230 ${h - 90}L330 ${h - 200}L${w - 60} 60`, C.red, 9) +
            line(`M46 50V${h - 44}H${w - 44}`, C.navy, 6)
        : fit(text, w / 2, h / 2, w - 80, h - 70)) +
      rect(w / 2 - 60, h - 16, 120, 16, C.silver, 5),
  );
/**
 * `color` paints only the top. The legs and body come first, so the top, ending at y 56, covers
 * where they begin at 50.
 */
export const schoolDesk = (color: string = C.oak): Art =>
  art(
    260,
    230,
    line('M40 50L28 220M220 50L232 220', C.jade, 13) +
      rect(24, 50, 212, 56, C.wood, 8) +
      rect(44, 62, 172, 34, dark(0.35), 6) +
      rect(4, 20, 252, 36, color, 10) +
      rect(4, 44, 252, 12, dark(0.14), 6),
  );
/**
 * Only the body takes `color`; the slanted top, the lighter panel and the star keep theirs. The
 * top is drawn after the body and hides its upper edge.
 */
export const podium = (color: string = C.wood): Art =>
  art(
    280,
    330,
    path('M30 40H250L236 320H44z', color) +
      path('M60 90H220L212 290H68z', light(0.14)) +
      path('M10 14H270L256 50H24z', C.oak) +
      path('M140 150l12 26 28 3-20 19 5 28-25-14-25 14 5-28-20-19 28-3z', C.yellow),
  );
/** A desk with a front; a computer and papers on it when `busy`. */
export const desk = (color: string = C.oak, { w = 520, busy = true } = {}): Art =>
  art(
    w,
    330,
    (busy
      ? put(computer(), w * 0.36, 66, 190) +
        put(emoji('bookmark-tabs'), w * 0.68, 92, 74) +
        put(emoji('hot-beverage'), w * 0.84, 92, 60)
      : '') +
      rect(24, 140, w - 48, 186, color, 8) +
      rect(44, 166, w - 88, 130, light(0.16), 10) +
      rect(4, 122, w - 8, 32, C.wood, 12),
  );
/**
 * `show` is centred on the screen at 150, 87 and gets the greatest width at which it still fits
 * 272 by 146 undistorted. A picture of 200 by 100 would need 292 for full height, so it stops at
 * 272 and is 136 high; a square one becomes 146 wide. The clip cuts it to the screen's round
 * corners. Without `show`, lines of text stand in.
 */
export const computer = (show: Art | null = null): Art =>
  art(
    300,
    230,
    rect(130, 180, 40, 34, C.steel) +
      rect(90, 208, 120, 16, C.silver, 8) +
      rect(0, 0, 300, 190, '#dfe5ef', 14) +
      rect(14, 14, 272, 146, C.navy, 6) +
      (show
        ? clip(rect(14, 14, 272, 146, '#000', 6), put(show, 150, 87, Math.min(272, (146 * show.w) / show.h)))
        : rect(34, 34, 100, 12, C.jade, 5) +
          rect(34, 58, 160, 10, light(0.5), 5) +
          rect(34, 80, 130, 10, light(0.5), 5) +
          rect(34, 102, 180, 10, light(0.5), 5)),
  );
/**
 * Fits `show` as `computer` does, here into 188 by 122 around 140, 73: a picture of 4 by 3 becomes
 * about 163 wide. Change the screen's rect, the clip and these numbers together. The slanted gleam
 * appears only on an empty screen.
 */
export const laptop = (show: Art | null = null): Art =>
  art(
    280,
    190,
    rect(34, 0, 212, 148, C.steel, 12) +
      rect(46, 12, 188, 122, '#83cbff', 4) +
      (show
        ? clip(rect(46, 12, 188, 122, '#000', 4), put(show, 140, 73, Math.min(188, (122 * show.w) / show.h)))
        : path('M150 12h40L120 134H80z', light(0.3))) +
      path('M6 150H274q6 30-16 34H22Q0 180 6 150', C.silver) +
      rect(110, 152, 60, 10, C.steel, 5),
  );
/**
 * Order matters: the seat hides the top of the post, and the armrests lie over the seat. The
 * wheels come last, over the ends of the three legs.
 */
export const officeChair = (color: string = C.navy): Art =>
  art(
    220,
    340,
    rect(40, 6, 140, 170, color, 40) +
      rect(58, 24, 104, 130, light(0.12), 30) +
      rect(100, 170, 20, 110, C.steel) +
      rect(24, 180, 172, 44, color, 20) +
      line('M20 140V190M200 140V190', C.ink, 14) +
      line('M110 276L40 316M110 276L180 316M110 276V318', C.steel, 13) +
      oval(40, 324, 12, 12, C.ink) +
      oval(110, 326, 12, 12, C.ink) +
      oval(180, 324, 12, 12, C.ink),
  );
/**
 * The right foot and the panel follow `w`, but the two notes and their writing stay at fixed
 * places on the left, the last ending at x 196. The panel therefore needs a `w` above 208 to hold
 * them inside its frame.
 */
export const partition = (color: string = C.sky, w = 420): Art =>
  art(
    w,
    300,
    rect(20, 280, 40, 20, C.steel, 5) +
      rect(w - 60, 280, 40, 20, C.steel, 5) +
      rect(0, 0, w, 284, C.silver, 12) +
      rect(12, 12, w - 24, 256, color, 6) +
      rect(50, 50, 70, 60, C.yellow, 3) +
      rect(136, 60, 60, 70, C.pink, 3) +
      line('M60 70h48M60 84h30M146 80h38M146 94h38', dark(0.2), 4),
  );
/**
 * The body is painted over the lower part of the sheet behind it, and the printed sheet over the
 * slot, so paper seems to go in at the top and come out in front.
 */
export const printer = (): Art =>
  art(
    260,
    200,
    path('M60 10H200V90H60z', C.white) +
      line('M80 34H180M80 54H150', C.silver, 6) +
      rect(0, 70, 260, 100, '#cfd6e2', 16) +
      rect(30, 130, 200, 20, C.ink, 6) +
      path('M46 146H214L226 196H34z', C.white) +
      oval(226, 94, 8, 8, C.leaf) +
      oval(202, 94, 8, 8, C.orange),
  );
/**
 * `open` counts doors from 0, and the default -1 matches none. Each door takes 100 and is 92 wide:
 * four make a box of 416, with the last door ending at 404. An open door's leaf swings 40 to the
 * left, over its neighbour, or for door 0 to x -28, outside the box, which does not grow for it.
 */
export const lockers = (count = 4, color: string = C.blue, open = -1): Art =>
  art(
    count * 100 + 16,
    420,
    rect(0, 0, count * 100 + 16, 420, color, 8) +
      rect(0, 0, count * 100 + 16, 420, dark(0.2), 8) +
      many(count, (i) =>
        i === open
          ? rect(12 + i * 100, 12, 92, 396, C.night, 4) + path(`M${12 + i * 100} 12l-40 20V428l40-20z`, color)
          : rect(12 + i * 100, 12, 92, 396, color, 6) +
            line(`M${34 + i * 100} 50h48M${34 + i * 100} 66h48M${34 + i * 100} 82h48`, dark(0.2), 6) +
            rect(84 + i * 100, 200, 10, 40, C.silver, 4),
      ),
  );
/**
 * The box is 280 wide whether open or closed, so the body stays in place when the two are swapped.
 * The open door swings out to x -60, beyond that box, and needs room on the left.
 */
export const safe = (open = false): Art =>
  art(
    280,
    290,
    rect(24, 270, 40, 20, C.ink, 4) +
      rect(216, 270, 40, 20, C.ink, 4) +
      rect(0, 0, 280, 276, '#6d7686', 18) +
      (open
        ? rect(24, 24, 232, 228, C.night, 8) +
          put(emoji('money-bag'), 96, 190, 110) +
          put(emoji('coin'), 190, 210, 70) +
          path('M24 24L-60 50V290L24 252z', '#8a94a6')
        : rect(24, 24, 232, 228, '#8a94a6', 12) +
          oval(140, 138, 52, 52, C.silver) +
          line('M140 100V176M102 138H178', C.steel, 11) +
          oval(140, 138, 16, 16, C.ink) +
          rect(210, 110, 14, 56, C.silver, 6)),
  );
/**
 * The hour hand also moves with the minutes, 30 degrees an hour and half a degree a minute, so
 * 10:10 puts it at 305 degrees and the minute hand at 60. Hours past 12 simply go round again: 15
 * looks like 3.
 */
export const clock = (hour = 10, minute = 10, color: string = C.red): Art => {
  // `turn` is in radians, clockwise from twelve. Sine gives x and cosine is subtracted because y
  // grows downwards: a quarter turn with length 60 ends at 160, 100.
  const hand = (turn: number, length: number, width: number) =>
    line(
      `M100 100L${(100 + Math.sin(turn) * length).toFixed(1)} ${(100 - Math.cos(turn) * length).toFixed(1)}`,
      C.ink,
      width,
    );
  // One mark at the top is turned about the centre twelve times, and every third, from twelve on,
  // is twice as long. The coloured disc comes last to cover where the hands meet.
  return art(
    200,
    200,
    oval(100, 100, 98, 98, color) +
      oval(100, 100, 80, 80, C.white) +
      many(12, (i) => `<g transform="rotate(${i * 30} 100 100)">${rect(97, 28, 6, i % 3 ? 8 : 16, C.ink, 3)}</g>`) +
      hand(((hour + minute / 60) * Math.PI) / 6, 40, 11) +
      hand((minute * Math.PI) / 30, 60, 8) +
      oval(100, 100, 9, 9, color),
  );
};
/**
 * Passing null leaves the cloth plain, while leaving `emblem` out gives the star. The emblem is
 * set 70 wide, so a tall one grows in height and may pass the edge of the cloth.
 */
export const flag = (color: string = C.red, emblem: Art | null = emoji('star')): Art =>
  art(
    260,
    460,
    rect(20, 10, 12, 446, C.silver, 5) +
      oval(26, 10, 12, 12, C.yellow) +
      path('M32 24Q90 4 140 26T250 24V160Q190 180 140 160T32 162z', color) +
      (emblem ? put(emblem, 140, 94, 70) : ''),
  );

// ---- Hospital
export const hospitalBed = (color: string = C.sky, who: Art | null = null): Art =>
  art(
    700,
    330,
    line('M60 90V300M640 120V300', C.silver, 16) +
      line('M40 60V190M40 60H80V190', C.silver, 14) +
      rect(40, 226, 620, 26, C.steel, 8) +
      rect(50, 176, 600, 58, C.white, 18) +
      rect(64, 128, 160, 62, '#e9eef8', 28) +
      (who ? put(who, who.w * 0.31 + 76, 126, who.w * 0.72) : '') +
      path('M220 138Q250 108 330 112H620q30 0 30 30V236H210z', color) +
      path('M220 138Q250 108 330 112H350Q280 120 266 236H210z', C.white) +
      oval(60, 310, 16, 16, C.ink) +
      oval(640, 310, 16, 16, C.ink),
  );
/**
 * The darker rect fills the bag from y 84 to its bottom at 132, which sets the level of the
 * liquid. The tube starts at that bottom edge and ends at 110, 330, the point to bring to the
 * patient.
 */
export const drip = (): Art =>
  art(
    150,
    500,
    rect(70, 30, 10, 450, C.silver, 4) +
      line('M24 40V26H126V40', C.silver, 9) +
      line('M30 492L75 470L120 492', C.steel, 10) +
      rect(4, 48, 48, 84, '#d9f2ff', 12) +
      rect(4, 84, 48, 48, '#8fd6ff', 12) +
      line('M28 132V240Q30 320 110 330', '#bfe9fb', 5),
  );
/**
 * `flat` swaps the heartbeat for a straight line. Both traces run from x 24 to 236 at the same
 * height, so changing from one to the other moves nothing else.
 */
export const monitor = (flat = false): Art =>
  art(
    260,
    420,
    rect(122, 180, 16, 200, C.silver) +
      line('M60 410L130 380L200 410', C.steel, 12) +
      rect(0, 0, 260, 190, '#dfe5ef', 14) +
      rect(16, 16, 228, 130, C.night, 8) +
      line(flat ? 'M24 84H236' : 'M24 84H80L96 50L116 120L134 70L146 84H236', C.leaf, 7) +
      oval(60, 168, 9, 9, C.red) +
      oval(90, 168, 9, 9, C.yellow) +
      rect(150, 160, 80, 16, C.steel, 6),
  );
/** A long counter with a name on its front: reception, pharmacy, checkout. */
export const reception = (text = '', color: string = C.mint, w = 620): Art =>
  art(
    w,
    260,
    rect(16, 30, w - 32, 226, color, 10) +
      rect(16, 196, w - 32, 60, dark(0.1), 10) +
      rect(0, 8, w, 36, C.paper, 12) +
      rect(0, 34, w, 10, dark(0.12), 5) +
      (text
        ? rect(w / 2 - 190, 74, 380, 96, C.white, 14) + fit(word(text, { color: C.red, size: 60 }), w / 2, 122, 340, 66)
        : ''),
  );

// ---- Shop and restaurant
/** Goods in rows, each row of one kind: goods(['bread', 'shortcake'], 6). */
export function goods(
  rows: readonly EmojiName[] = ['bread', 'canned-food', 'bubble-tea', 'soap'],
  each = 5,
  color: string = C.white,
  size = 70,
): Art {
  // A column takes `size` + 10 and a row `size` + 34, the same steps that place everything below.
  // By default that is 5 * 80 + 40 = 440 wide and 4 * 104 + 30 = 446 high. In the first row a
  // square thing of 70 is centred at y 59 and ends at 94, just where its board begins.
  const [w, h] = [each * (size + 10) + 40, rows.length * (size + 34) + 30];
  return art(
    w,
    h,
    rect(0, 0, w, h, color, 10) +
      rect(0, 0, w, h, dark(0.14), 10) +
      rows
        .map(
          (name, r) =>
            rect(12, 14 + r * (size + 34), w - 24, size + 14, dark(0.1), 4) +
            many(each, (i) =>
              put(emoji(name), 25 + size / 2 + i * (size + 10), 24 + size / 2 + r * (size + 34), size),
            ) +
            rect(6, 24 + size + r * (size + 34), w - 12, 15, color, 5) +
            many(each, (i) =>
              rect(14 + size * 0.3 + i * (size + 10), 26 + size + r * (size + 34), size * 0.5, 11, C.yellow, 3),
            ),
        )
        .join(''),
  );
}
/**
 * Three bottles of one kind fill each of four rows: the whole part of i / 3 picks both kind and
 * row, the remainder the column. Number 7 is a glass of milk at 110, 238. The list must have a
 * kind for every row, since the `!` hides a gap from the type check.
 */
export const vendingMachine = (color: string = C.red): Art =>
  art(
    270,
    500,
    rect(20, 484, 40, 16, C.ink) +
      rect(210, 484, 40, 16, C.ink) +
      rect(0, 0, 270, 490, color, 16) +
      rect(20, 30, 180, 340, '#e8f6ff', 8) +
      many(12, (i) =>
        put(
          emoji((['cup-with-straw', 'bubble-tea', 'glass-of-milk', 'beverage-box'] as const)[Math.floor(i / 3)]!),
          52 + (i % 3) * 58,
          74 + Math.floor(i / 3) * 82,
          48,
        ),
      ) +
      rect(212, 60, 44, 70, C.white, 6) +
      oval(234, 160, 12, 12, C.yellow) +
      rect(40, 396, 140, 56, C.night, 8),
  );
/**
 * The awning is eight stripes of `w` / 8, the even ones in `color`, so it begins coloured and ends
 * in paper. The counter is measured up from the bottom; below a height of about 352 it would reach
 * the awning's scallops. A text puts a sign where three panels would stand.
 */
export const stall = (color: string = C.red, { w = 520, h = 520, text = '' } = {}): Art =>
  art(
    w,
    h,
    rect(40, 80, 18, h - 90, C.walnut, 6) +
      rect(w - 58, 80, 18, h - 90, C.walnut, 6) +
      many(8, (i) => path(`M${(i * w) / 8} 20h${w / 8}v90q-${w / 16} 44-${w / 8} 0z`, i % 2 ? C.paper : color)) +
      rect(0, 8, w, 22, dark(0.25), 8) +
      rect(10, h - 220, w - 20, 40, C.oak, 10) +
      rect(26, h - 186, w - 52, 170, C.wood, 10) +
      (text
        ? rect(w / 2 - 120, h - 156, 240, 100, C.yellow, 10) +
          fit(word(text, { color: C.red, size: 60 }), w / 2, h - 106, 210, 76)
        : many(3, (i) => rect(44 + (i * (w - 88)) / 3, h - 166, (w - 88) / 3 - 16, 130, dark(0.14), 8))),
  );
/** A round table laid for a meal. */
export const feast = (...dishes: EmojiName[]): Art => {
  // With no dishes named, five stand in, so `all` is never empty and the division by its length
  // below holds. The cast keeps the names from widening to plain strings, which `emoji` would not
  // take.
  const all = dishes.length
    ? dishes
    : (['pot-of-food', 'dumpling', 'shrimp', 'cooked-rice', 'poultry-leg'] as EmojiName[]);
  // The wine oval lies 14 below the red one and shows as the table's edge. Dishes are added last,
  // to stand on top.
  return art(
    640,
    330,
    rect(290, 100, 60, 200, C.wood, 10) +
      path('M190 322q130-70 260 0z', C.walnut) +
      oval(320, 110, 316, 92, C.wine) +
      oval(320, 96, 316, 92, C.red) +
      oval(320, 92, 200, 54, light(0.25)) +
      all
        .map((name, i) => {
          // Shares a full turn evenly among the dishes; the 0.5 turns the whole ring, so the first
          // is not exactly at the right.
          const a = (i / all.length) * Math.PI * 2 + 0.5;
          // The ring is 190 by 40, flat like the table seen from the side, and centred 20 above
          // the tabletop's middle. The first dish lands near 487, 95. Later dishes cover earlier
          // ones where they meet.
          return put(emoji(name), 320 + Math.cos(a) * 190, 76 + Math.sin(a) * 40, 96);
        })
        .join(''),
  );
};
/**
 * The pale broth fills the left half: its arc has the radii of the red oval, 116 and 31, and runs
 * between that oval's bottom and top, so the edges meet. Change them together. The steam rises
 * above y 0, out of the box.
 */
export const hotpot = (): Art =>
  art(
    300,
    190,
    path('M20 66H280Q276 170 214 178H86Q24 170 20 66', C.amber) +
      oval(150, 66, 134, 40, C.amber) +
      oval(150, 64, 116, 31, C.red) +
      path('M150 33Q118 64 150 95A116 31 0 0 1 150 33', '#fff1d6') +
      oval(206, 58, 12, 7, C.wine) +
      oval(180, 76, 9, 6, C.wine) +
      oval(90, 62, 12, 8, C.leaf) +
      line('M100 20q10-12 0-24M160 14q10-12 0-24M216 22q10-12 0-24', light(0.8), 8),
  );
