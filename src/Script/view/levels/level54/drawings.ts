/*
 * Draws the dig, the tortoise with its twelve carved signs, and the answer picture, with the signs
 * taken from the data table. Positions in that table count y upward, as the scene does, while
 * drawings count it downward, so the tortoise negates y to bring each carving under the slot that
 * the prefab puts there. The plate shape is shared by the shell and by the blank that covers a
 * carving, which keeps the two congruent.
 */
import {
  type Art,
  art,
  C,
  centred,
  dark,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
} from '#art/kit/index.ts';
import { signs } from './data.ts';

const HIDE = '#8fb05a';
/**
 * Follows the order in which the table is written, which therefore also decides the order of cards
 * in the answer picture.
 */
const all = Object.entries(signs);
const carved = (cuts: string): Art => art(100, 100, line(cuts, '#6b2f1c', 6));

/** A trench of the dig from above: 900 x 1700. */
export const dig = art(
  900,
  1700,
  rect(0, 0, 900, 1700, '#c89b62') +
    rect(70, 250, 760, 1060, '#8a5d3b', 40) +
    rect(88, 290, 724, 1020, '#a5744a', 40) +
    many(60, (i) => oval(30 + ((i * 173) % 840), (i * 311) % 1700, 6 + (i % 4) * 3, 5 + (i % 3) * 2, dark(0.12))) +
    line('M0 250H900M0 1560H900', light(0.7), 4) +
    put(e('paintbrush'), 770, 860, 100) +
    put(e('bone'), 124, 860, 80, 20) +
    put(e('magnifying-glass-tilted-left'), 260, 1610, 110) +
    put(e('bucket'), 640, 1610, 110),
);
/** What lies at the trench's edge. */
export const finds = mix(560, 88, [e('amphora'), 50, 44, 84, -24], [e('pick'), 510, 44, 84]);
/**
 * Coordinates count from the middle of the shell. The sign of x puts the claws on the outer side:
 * for x = 280 the middle one lies at 314 and its neighbours at 304.
 */
const leg = (x: number, y: number): string =>
  line(`M${x * 0.6} ${y * 0.7 - 12}L${x} ${y}`, HIDE, 92) +
  many(3, (i) => oval(x + Math.sign(x) * (34 - Math.abs(i - 1) * 10), y - 28 + i * 28, 10, 7, C.paper));
/**
 * A hexagon of 144 by 124 around its centre; with the stroke of 6 it just fills the blank's 150 by
 * 130.
 */
const plate = (x: number, y: number): string =>
  path(`M${x - 72} ${y}l30-62h84l30 62l-30 62h-84z`, '#f0d9a4', {
    stroke: '#c9a566',
    'stroke-width': 6,
    'stroke-linejoin': 'round',
  });
/** Covers what is cut into one of them. */
export const blank = mix(150, 130, plate(75, 65));
/** The find, which is still alive, around the middle of the screen. */
export const tortoise = centred(
  750,
  900,
  leg(-280, -270) + leg(280, -270) + leg(-270, 250) + leg(270, 250),
  path('M-30 290Q0 380 40 366Q24 330 30 290z', HIDE),
  rect(-282, -362, 564, 672, '#6f7a3a', 230),
  rect(-262, -344, 524, 634, '#dcbf80', 210),
  ...all.flatMap(([, { x, y, cuts }]): (Part | string)[] => [plate(x, -y), [carved(cuts), x, -y, 100]]),
);
export const head = mix(
  150,
  150,
  rect(36, 80, 78, 70, HIDE),
  oval(75, 62, 68, 58, HIDE),
  many(
    2,
    (i) =>
      oval(48 + i * 54, 52, 20, 20, C.white, { stroke: C.walnut, 'stroke-width': 5 }) +
      oval(48 + i * 54, 57, 7, 7, C.ink),
  ),
  line('M22 30q20-16 38-6M128 30q-20-16-38-6', C.white, 9),
  line('M56 90q19 12 38 0', C.ink, 5),
);
/** What a sign has become. */
export const reading = (character: string): Art =>
  mix(56, 56, oval(28, 28, 28, 28, C.red), [print(character, 38, C.white), 28, 28]);

export const cover = photo(
  '#a5744a',
  [e('turtle'), 140, 160, 200],
  [e('magnifying-glass-tilted-left'), 220, 90, 100],
  [e('bone'), 60, 70, 60],
);
/** The answer picture. */
export const solution = mix(
  556,
  470,
  ...all.flatMap(([character, { cuts }], i): (Part | string)[] => {
    // Three columns and four rows: the twelfth sign, index 11, starts at (372, 351), and its card
    // ends at 553 by 464, within the canvas.
    const [x, y] = [(i % 3) * 186, Math.floor(i / 3) * 117];
    return [
      rect(x + 3, y + 3, 178, 110, '#f0d9a4', 16),
      [carved(cuts), x + 56, y + 58, 88],
      [reading(character), x + 140, y + 58, 60],
    ];
  }),
);
