/*
 * Draws an office at night for the sliding maze: the clerk, the boss, the tiles of floor, desks
 * and doors, and the city behind. The cells of the maze are made with the shared `tile`, to which
 * each adds its own parts, while people and scenery are free drawings. The cover sets some of them
 * together as a small maze.
 */
import {
  type Art,
  art,
  C,
  dark,
  dice,
  emoji as e,
  faceOf,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  rect,
  word,
} from '#art/kit/index.ts';
import { notice, tile } from '#script/view/kinds/SlideMaze/drawings.ts';

export const clerk = mix(
  120,
  124,
  path('M26 124q0-28 34-28t34 28z', C.blue),
  oval(60, 58, 52, 48, C.skin),
  path('M8 58Q0 4 60 4t52 54q-8-22-22-28q-30 16-62 2q-14 8-20 26z', C.ink),
  [faceOf('nervous'), 60, 72, 80],
  path('M54 106h12l3 18h-18z', C.red),
);
/** The boss, who never goes home. */
export const boss = mix(
  130,
  140,
  path('M10 62a55 58 0 0 1 110 0v72l-18-12l-18 16l-19-16l-19 16l-18-16l-18 12z', '#b79bea'),
  line('M34 20q30-16 62 4M40 12q24-8 46 2', C.ink, 4),
  [faceOf('evil'), 65, 62, 92],
  rect(18, 92, 94, 36, C.red, 8),
  [print('加个班', 28, C.white), 65, 110],
);

export const carpet = tile('#f4ead6', rect(1, 1, 44, 44, '#fbf4e4', 3));
/**
 * Without arguments it stays an empty desk; what is passed in lies on top.
 */
const desk = (...things: (Part | string)[]): Art => tile('#35507c', rect(1.5, 1.5, 43, 38, '#5479ad', 5), ...things);
const screen = rect(9, 7, 28, 18, '#26365a', 3) + rect(11, 9, 24, 14, '#8fc6ee', 2) + rect(12, 29, 22, 6, '#aebfdc', 2);
const files =
  rect(9, 9, 19, 24, '#aebfdc', 2) +
  rect(16, 6, 19, 24, '#d5dff0', 2) +
  line('M20 13h11M20 18h11M20 23h7', '#7f93b8', 1.5);
const mug = line('M29 20h6', '#d5dff0', 4) + oval(21, 20, 9, 9, '#d5dff0') + oval(21, 20, 6, 6, C.walnut);
/**
 * The cover picks from these with `i % 7`, so the number there must follow the length of this
 * list.
 */
export const desks = [desk(), desk(screen), desk(), desk(files), desk(), desk(screen), desk(mug)];

/**
 * The shut and the open door share this frame, so they line up when one takes the other's place.
 */
const office = (...inside: (Part | string)[]): Art => tile(C.violet, rect(3, 3, 40, 43, C.night, 3), ...inside);
export const shut = office(
  rect(5, 5, 36, 41, '#b79bea', 2),
  [print('老板', 16, C.night), 23, 16],
  rect(9, 28, 28, 11, C.night, 5),
  oval(17, 33.5, 3, 3, C.yellow) + oval(29, 33.5, 3, 3, C.yellow),
);
export const open = office(path('M5 5l11 5v36H5z', '#b79bea'));
export const cactus = tile(C.red, rect(3, 3, 40, 40, '#ffd9a0', 6), [e('cactus'), 23, 23, 38]);
/**
 * Three points, 13 apart and 14 wide at the foot, so that they join. The middle one is 44 high and
 * the others 34.
 */
export const thorns = art(
  40,
  44,
  many(3, (i) => path(`M${i * 13} 44l7 ${i === 1 ? -44 : -34}l7 ${i === 1 ? 44 : 34}z`, C.green)),
);
export const lift = tile(C.jade, rect(5, 4, 36, 42, '#e9fff0', 2), [
  print('出\n口', 18, C.jade, { gap: 0.05 }),
  23,
  24,
]);

/** The way home, beyond the door. */
export const landing = mix(
  240,
  190,
  rect(84, 70, 72, 120, '#fbf4e4'),
  rect(100, 70, 40, 120, C.rose),
  rect(0, 0, 240, 76, C.jade, 14),
  [e('house'), 46, 36, 54],
  [word('下班啦', { size: 44, color: C.white }), 156, 38],
);
/** The outer wall, and the storeys below. */
export const tower = art(
  625,
  1620,
  rect(0, 0, 625, 1620, '#8494bd', 14) +
    rect(0, 985, 625, 14, dark(0.3)) +
    many(42, (i) => rect((i % 7) * 86 + 22, Math.floor(i / 7) * 100 + 1020, 66, 72, i % 5 ? '#ffe9a8' : '#4d5a8c', 6)),
);
export const rules = notice(
  C.blue,
  '滑动屏幕，一滑到底',
  [cactus, '别在仙人掌旁边发呆'],
  [shut, '路过这扇门，老板就追来'],
  [lift, '出口在最上面'],
);

/**
 * One sequence feeds the stars and then the buildings, so an extra call shifts everything drawn
 * after it.
 */
const roll = dice(158);
/**
 * Takes one number for the height and one for each of 48 windows, three across and 16 down, of
 * which about four in ten are lit. With `top` at 520 the roof lies between 520 and 780, and the
 * wall reaches down to 1760 either way.
 */
const block = (i: number, top: number, color: string): string => {
  const [x, y] = [i * 126 - 10, top + roll() * 260];
  return (
    rect(x, y, 116, 1760 - y, color) +
    many(48, (k) =>
      roll() < 0.4 ? rect(x + 14 + (k % 3) * 32, y + 24 + Math.floor(k / 3) * 52, 20, 26, 'rgba(255,226,140,.4)') : '',
    )
  );
};
/**
 * The darker row of buildings comes first and the lighter one stands in front of it. Eight blocks
 * in steps of 126 run from -10 to 988, almost the full width.
 */
export const city = art(
  1000,
  1760,
  rect(0, 0, 1000, 1760, '#1f2350') +
    many(60, () => oval(roll() * 1000, roll() * 700, 2.4, 2.4, light(0.7))) +
    oval(700, 440, 48, 48, '#fff3c4') +
    many(8, (i) => block(i, 520, '#2b3168')) +
    many(8, (i) => block(i, 1020, '#363e7c')),
);

/**
 * Each '#' becomes a desk, and the rows must stay six wide, as the cover counts by six. Cell 8 is
 * row 1, column 2, so its desk stands at 40 + 90 = 130 and 41 + 45 = 86.
 */
const rows = ['#....#', '#.##.#', '#.#...', '..#.##', '###.##'];
export const cover = photo(
  '#fbf4e4',
  ...[...rows.join('')].flatMap((cell, i): Part[] =>
    cell === '#' ? [[desks[i % 7] as Art, 40 + (i % 6) * 45, 41 + Math.floor(i / 6) * 45]] : [],
  ),
  [boss, 100, 70, 90],
  [clerk, 204, 136, 84],
);
