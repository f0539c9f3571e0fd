/** Plain white signs for buttons, 100 x 100: round(icon('back')). For coloured ones take the emoji set: round(emoji('house')). */
import { named } from '#art/named.ts';
import { type Art, art, C, cut, line, many, oval, path, rect } from './svg.ts';

/**
 * Ends at about x 57 with its stroke, which leaves the right side free for the waves of sound or
 * the cross of mute.
 */
const speaker = (c: string) =>
  path('M14 38h16l24-20v64L30 62H14z', c, { stroke: c, 'stroke-width': 6, 'stroke-linejoin': 'round' });
const note = (c: string) =>
  line('M38 74V24l40-9v50', c, 9) +
  oval(29, 75, 13, 11, c) +
  oval(69, 66, 13, 11, c) +
  path('M36 22l44-10v14l-44 10z', c);
/**
 * The stroke has the colour of the fill, so it rounds the corners but also widens the shape by 4.5
 * all round. Paths given to it must stay that far from the edge: play spans x 34 to 78 and shows
 * up as 29.5 to 82.5.
 */
const solid = (d: string, c: string) => path(d, c, { stroke: c, 'stroke-width': 9, 'stroke-linejoin': 'round' });
const bolt = 'M56 8L24 56h22l-6 36 36-50H52z';

/**
 * Entries are functions of a colour, so nothing is drawn until a sign is asked for. Shapes in
 * '#000' passed first to cut mark what is taken out of the shape passed second; their colour does
 * not show.
 */
const ICONS = {
  // The roof is a separate line outside the cut, so the door is taken from the walls alone.
  home: (c: string) =>
    line('M12 50L50 16l38 34', c, 12) +
    cut(rect(42, 60, 16, 30, '#000', 4), path('M24 48L50 25l26 23v32q0 7-7 7H31q-7 0-7-7z', c)),
  back: (c: string) => line('M62 20L32 50l30 30', c, 15),
  next: (c: string) => line('M38 20l30 30-30 30', c, 15),
  up: (c: string) => line('M20 62l30-30 30 30', c, 15),
  down: (c: string) => line('M20 38l30 30 30-30', c, 15),
  close: (c: string) => line('M26 26l48 48M74 26L26 74', c, 15),
  check: (c: string) => line('M20 54l20 20 42-46', c, 15),
  plus: (c: string) => line('M50 20v60M20 50h60', c, 15),
  minus: (c: string) => line('M20 50h60', c, 15),
  play: (c: string) => solid('M34 22l44 28-44 28z', c),
  pause: (c: string) => rect(26, 20, 18, 60, c, 7) + rect(56, 20, 18, 60, c, 7),
  // The arc starts under the arrowhead and takes the long way round, anticlockwise (flags 1 0), to
  // 82 54. Moving its start means moving the triangle too.
  replay: (c: string) => line('M76 34A32 32 0 1 0 82 54', c, 12) + solid('M80 16v24H58z', c),
  video: (c: string) =>
    cut(path('M34 40l18 12-18 12z', '#000'), rect(8, 26, 62, 50, c, 12)) + solid('M78 44l12-8v30l-12-8z', c),
  // The holes run down both sides at y 20, 37, 54 and 71, within the plate that reaches from 12 to
  // 88.
  film: (c: string) =>
    cut(
      many(4, (i) => rect(19, 20 + i * 17, 8, 8, '#000', 2) + rect(73, 20 + i * 17, 8, 8, '#000', 2)) +
        path('M42 36l22 14-22 14z', '#000'),
      rect(12, 12, 76, 76, c, 12),
    ),
  share: (c: string) =>
    line('M30 50l40-24M30 50l40 24', c, 9) +
    oval(28, 50, 14, 14, c) +
    oval(72, 24, 13, 13, c) +
    oval(72, 76, 13, 13, c),
  hint: (c: string) =>
    path('M50 8a29 29 0 0 1 17 52q-4 4-4 11H37q0-7-4-11A29 29 0 0 1 50 8', c) +
    rect(37, 75, 26, 7, c, 3) +
    rect(41, 86, 18, 7, c, 3),
  clock: (c: string) =>
    `<circle cx="50" cy="52" r="34" fill="none" stroke="${c}" stroke-width="11"/>${line('M50 34v19l13 8', c, 9)}`,
  sound: (c: string) => speaker(c) + line('M66 34q12 16 0 32M78 24q20 26 0 52', c, 8),
  mute: (c: string) => speaker(c) + line('M68 40l20 20M88 40L68 60', c, 9),
  music: (c: string) => note(c),
  // The black line is 20 wide and the visible one 8, so a gap of 6 stays open on both sides of the
  // slash. Without it the slash would melt into the note, which has the same colour.
  silent: (c: string) => cut(line('M16 20l70 66', '#000', 20), note(c)) + line('M16 20l70 66', c, 8),
  // One tooth is repeated at steps of 45 degrees about the centre. It reaches from y 10 to 30 and
  // the disc begins at y 21, so they overlap and no seam shows.
  settings: (c: string) =>
    cut(
      oval(50, 50, 13, 13, '#000'),
      oval(50, 50, 29, 29, c) +
        many(8, (i) => `<g transform="rotate(${i * 45} 50 50)">${rect(41, 10, 18, 20, c, 5)}</g>`),
    ),
  heart: (c: string) => path('M50 86C14 62 8 44 12 32c5-17 28-20 38-3 10-17 33-14 38 3 4 12-2 30-38 54', c),
  energy: (c: string) => solid(bolt, c),
  diamond: (c: string) =>
    cut(
      line('M10 40h80M36 40l14 44M64 40L50 84M36 40l8-22M64 40l-8-22', '#000', 3.5),
      path('M28 16h44l20 24-42 48L8 40z', c),
    ),
  // The body is the same as that of unlock; keep the two alike so that a button can swap them
  // without a jump. Here the shackle comes down into the body on both sides.
  lock: (c: string) =>
    line('M32 46V32a18 18 0 0 1 36 0v14', c, 10) +
    cut(oval(50, 62, 7, 7, '#000') + rect(47, 62, 6, 14, '#000', 3), rect(20, 44, 60, 44, c, 12)),
  // The shackle stops at 67 23, well above the body, and that open end is what tells it from lock.
  unlock: (c: string) =>
    line('M32 46V28a18 18 0 0 1 35-5', c, 10) +
    cut(oval(50, 62, 7, 7, '#000') + rect(47, 62, 6, 14, '#000', 3), rect(20, 44, 60, 44, c, 12)),
  search: (c: string) =>
    `<circle cx="43" cy="43" r="26" fill="none" stroke="${c}" stroke-width="12"/>${line('M63 63l21 21', c, 15)}`,
  star: (c: string) => solid('M50 14l11 24 26 3-19 18 5 26-23-13-23 13 5-26-19-18 26-3z', c),
  trophy: (c: string) =>
    path('M28 14h44v26c0 16-10 24-22 24S28 56 28 40z', c) +
    line('M28 22H14c0 18 6 24 16 26M72 22h14c0 18-6 24-16 26', c, 8) +
    rect(45, 60, 10, 16, c) +
    rect(30, 76, 40, 11, c, 5),
  // The ribbon is a gap cut through lid and box, so the button shows through it. The bow is added
  // after the cut and stays whole.
  gift: (c: string) =>
    cut(
      rect(45, 30, 10, 60, '#000') + rect(10, 49, 80, 5, '#000'),
      rect(14, 32, 72, 20, c, 6) + rect(20, 50, 60, 38, c, 6),
    ) + line('M50 31C26 34 26 10 38 12c8 1 12 19 12 19s4-18 12-19c12-2 12 22-12 19', c, 7),
  question: (c: string) => line('M30 34c0-26 40-26 40-2 0 16-20 16-20 32', c, 14) + oval(50, 84, 8, 8, c),
  alert: (c: string) => line('M50 18v40', c, 15) + oval(50, 80, 9, 9, c),
  list: (c: string) => many(3, (i) => oval(20, 24 + i * 26, 7, 7, c) + line(`M40 ${24 + i * 26}h42`, c, 12)),
  // i % 2 picks the column and the halved, rounded-down i the row. The last square, i = 3, starts
  // at 52 52 and ends at 84, with gaps of 6 between squares.
  pages: (c: string) => many(4, (i) => rect(14 + (i % 2) * 38, 14 + Math.floor(i / 2) * 38, 32, 32, c, 8)),
  bag: (c: string) => line('M34 34v-6a16 16 0 0 1 32 0v6', c, 8) + path('M18 32h64l6 48q0 8-8 8H20q-8 0-8-8z', c),
  desktop: (c: string) =>
    `<rect x="28" y="10" width="44" height="80" rx="9" fill="none" stroke="${c}" stroke-width="9"/>${line('M50 32v26M38 48l12 12 12-12', c, 8)}`,
  person: (c: string) => oval(50, 31, 20, 20, c) + path('M14 88c0-44 72-44 72 0z', c),
  trash: (c: string) =>
    line('M18 26h64M40 24v-8h20v8', c, 9) +
    cut(line('M41 44v30M59 44v30', '#000', 6), path('M24 34h52l-5 50q-1 6-7 6H36q-6 0-7-6z', c)),
};
/**
 * Taken from the keys, so a new sign in the table becomes a permitted name by itself.
 */
export type IconName = keyof typeof ICONS;
/**
 * The lookup gives back the drawing function, which is called at once with the colour; art then
 * wraps the result in the 100 x 100 frame that the coordinates above assume.
 */
export const icon = (name: IconName, color: string = C.white): Art => art(100, 100, named('icon', ICONS, name)(color));
/**
 * Object.keys is typed as string[], hence the cast. The kit's test goes through this list, so a
 * new sign is checked there without further work.
 */
export const iconNames = Object.keys(ICONS) as IconName[];
