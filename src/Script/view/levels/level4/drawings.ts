/*
 * Draws a classroom with a teacher, the decorations above her and the squared page on which a note
 * is written, as well as the cover. The page and the prefab share SQUARE, which ties the printed
 * squares to the characters laid over them.
 */
import {
  art,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  room,
  word,
} from '#art/kit/index.ts';

export const teacher = doll('woman', {
  hair: 'bun',
  on: ['glasses'],
  wear: 'blazer',
  mood: 'suspicious',
  arms: ['down', 'raise'],
  holds: { right: 'pencil' },
});
const pupil = doll('boy', { hat: 'cap', wear: 'tracksuit', mood: 'nervous' });

/** The classroom; outside the window the big wheel turns. */
export const classroom = mix(
  1100,
  1700,
  [room({ w: 1100, h: 1700, wall: '#f7ecc9', paper: 'plain' }), 550, 850],
  rect(60, 290, 570, 400, C.oak, 16) + rect(76, 306, 538, 368, '#2f6b55', 8),
  rect(660, 280, 290, 400, C.white, 12) + rect(676, 296, 258, 368, C.sky, 6),
  [cloud(), 750, 390, 120],
  [e('ferris-wheel'), 810, 540, 230],
  rect(0, 640, 1100, 1060, '#c98a4b') + rect(0, 640, 1100, 14, light(0.3)),
  line(
    many(7, (i) => `M0 ${790 + i * 140}h1100`),
    dark(0.08),
    5,
  ),
  [e('straight-ruler'), 320, 1610, 150, 50],
  [e('admission-tickets'), 560, 1570, 150, -14],
  [e('admission-tickets'), 640, 1590, 150, 10],
  [e('red-apple'), 830, 1580, 120],
);

/**
 * Ten flags of 65 stand in steps of 75, which fills the 750 exactly with a gap of 10 between two
 * flags. The string is drawn last and runs over their tops.
 */
export const pennants = art(
  750,
  88,
  many(10, (i) => path(`M${i * 75 + 5} 8h65l-32 70z`, [C.red, C.yellow, C.blue, C.leaf][i % 4]!)) +
    line('M0 8H750', C.walnut, 4),
);
/** What hangs over every blackboard. */
export const motto = mix(
  400,
  90,
  ...[...'诚实守信'].flatMap((character, i): (Part | string)[] => [
    oval(50 + i * 100, 45, 44, 44, C.red),
    [word(character, { color: C.white, size: 56 }), 50 + i * 100, 45],
  ]),
);

/** A page torn from an exercise book: a square for each character. */
export const SQUARE = { side: 86, rows: 98, left: -301, top: 110 };
/**
 * The torn edge takes 24 teeth of 30 to cross the 720, each 8, 11 or 14 high and back down to
 * where it began. SQUARE follows from this drawing: the first square has its middle at (59, 85),
 * and with the page centred at (0, -230) that is x 59 - 360 = -301 and y 195 - 85 = 110.
 */
export const page = art(
  720,
  850,
  path(`M0 14${many(24, (i) => `l15 ${-8 - (i % 3) * 3}l15 ${8 + (i % 3) * 3}`)}V850H0z`, C.paper) +
    many(8, (row) => {
      // Top of the row: 42 for the first and 728 for the eighth, whose squares end at 814, still
      // on the page.
      const y = 42 + row * SQUARE.rows;
      // The 86 is written out in these paths, so a new side in SQUARE has to be carried over here
      // by hand; eight squares make the 688.
      const crosses = `M16 ${y + 43}h688${many(8, (i) => `M${59 + i * 86} ${y}v86`)}`;
      const squares = `M16 ${y}h688v86h-688z${many(7, (i) => `M${102 + i * 86} ${y}v86`)}`;
      // The dashed guides go under the solid frames.
      return line(crosses, '#d9ecd0', 2, { 'stroke-dasharray': '5 7' }) + line(squares, '#a5d098', 3);
    }),
);

export const cover = photo(
  C.mint,
  [e('ferris-wheel'), 220, 100, 130],
  [pupil.as({ mood: 'sick' }), 100, 170, 190],
  [art(150, 100, rect(0, 0, 150, 100, C.paper, 6)), 205, 200, 130, 8],
  [word('请假条', { size: 36 }), 205, 200, 105, 8],
);
