/*
 * Draws a riverside register office with four clerks, their windows in hollow stumps, and the
 * river that carries the names past. Clerks and window colours are records over the class type, so
 * a class added to the data fails to compile until it has both. The lane constants place the
 * painted currents here and are passed to the level by the prefab, which keeps rafts and water
 * together.
 */
import {
  type Art,
  art,
  bush,
  C,
  dark,
  type EmojiName,
  emoji as e,
  fit,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  rocks,
  stretch,
  word,
} from '#art/kit/index.ts';
import type { Class } from './data.ts';

/**
 * The point x, y is where the brim sits, given per animal because the heads lie in different
 * places within the emoji.
 */
const inCap = (name: EmojiName, x: number, y: number): Art =>
  mix(
    150,
    170,
    [e(name), 75, 100, 140],
    path(`M${x - 32} ${y - 22}q32-22 64 0l-8 22h-48z`, C.navy),
    rect(x - 30, y - 3, 60, 9, C.night, 4),
    oval(x, y - 16, 7, 7, C.yellow),
  );
export const clerks: Record<Class, Art> = {
  鱼类: inCap('fish', 48, 62),
  鸟类: inCap('owl', 75, 44),
  哺乳类: inCap('panda', 75, 46),
  爬行类: inCap('t-rex', 46, 42),
};
const COLORS: Record<Class, string> = { 鱼类: C.blue, 鸟类: C.orange, 哺乳类: C.rose, 爬行类: C.jade };

/** A hollow stump. */
export const stump = (name: Class): Art =>
  mix(
    170,
    160,
    path('M12 12H158V130L170 160H0L12 130z', C.wood),
    line('M22 40v60M148 50v70', dark(0.2), 4),
    oval(85, 13, 73, 13, '#ecc48c'),
    oval(85, 86, 64, 64, COLORS[name]),
    oval(85, 86, 56, 56, C.night),
    [print(name, name.length > 2 ? 31 : 35, C.white), 85, 86],
  );
/**
 * Stretchable because it lies under names of two and of three characters.
 */
export const raft = stretch(
  art(
    120,
    92,
    rect(0, 70, 120, 22, light(0.55), 11) +
      rect(4, 58, 112, 26, C.oak, 12) +
      rect(4, 74, 112, 10, dark(0.18), 5) +
      rect(10, 18, 100, 58, C.paper, 10),
  ),
  30,
  30,
  30,
  24,
);

/** Where the lowest current runs, and the step to the next. */
export const lane = { bottom: -590, step: 122 };
/**
 * Currents are numbered from the lowest up, and a body of water is filled from its surface down to
 * 1730. They must therefore be painted from 4 to 0, or the far ones would cover the near ones.
 * Twelve waves of 90 run from -90 to 990, past both banks.
 */
const current = (i: number): string => {
  // Turns the lane's upward height into the picture's downward one, 850 being half of 1700: the
  // lowest current lies at 1440, the fifth at 952.
  const y = 850 - lane.bottom - i * lane.step;
  return (
    path(
      `M-90 ${y - 30}${many(12, () => 'q22.5-14 45 0t45 0')}V1730H-90z`,
      ['#2f93c9', '#3aa0d2', '#48addb', '#58bae3', '#6bc7ea'][i] as string,
    ) +
    line(
      many(5, (k) => `M${k * 190 + (i % 2) * 90} ${y + 30}h56`),
      light(0.35),
      5,
    )
  );
};
/** A little wooden sign. */
const board = (words: string, w: number): Art =>
  mix(
    w,
    60,
    rect(0, 0, w, 60, C.oak, 10),
    rect(5, 5, w - 10, 50, '#f6dcae', 7),
    fit(print(words, 34, C.walnut), w / 2, 30, w - 24, 36),
  );
export const office = mix(500, 88, rect(0, 0, 500, 88, C.oak, 16), [
  word('森林派出所户籍科', { size: 50, font: 'text', weight: 2, color: C.paper }),
  250,
  44,
]);
/** The register office on the river bank: 900 x 1700. */
export const riverbank = mix(
  900,
  1700,
  rect(-60, -40, 1020, 1810, '#d9f2b8'),
  many(8, (i) => rect(i * 132 - 92, -40, 34 + (i % 3) * 10, 800, '#a9d18a')),
  many(9, (i) => oval(i * 130 - 40, 90 + (i % 2) * 70, 130, 150, i % 2 ? '#5aa84a' : '#3f8f3e')),
  [e('sloth'), 730, 400, 130],
  [board('加急窗口', 150), 730, 486],
  line('M970 320L660 362', C.walnut, 12),
  [e('butterfly'), 170, 400, 56, -20],
  many(6, (i) => put(bush(i % 2 ? C.leaf : '#5aa84a', i % 2 ? C.pink : null), 60 + i * 160, 700, 240)),
  rect(-60, 740, 1020, 200, '#86c456'),
  rect(-60, 856, 1020, 90, '#e6cf9a'),
  many(5, (i) => current(4 - i)),
  path('M-60 1570Q220 1510 450 1560T960 1540V1730H-60z', '#86c456'),
  [rocks(), 190, 1590, 200],
  [e('frog'), 170, 1600, 70],
  [bush(), 760, 1620, 260],
);
/** The frog on the rocks has no window. */
export const complaint = board('两栖类的窗口呢？', 320);

export const cover = photo(
  '#d9f2b8',
  rect(18, 196, 264, 50, '#58bae3'),
  [clerks.哺乳类, 100, 110, 130],
  rect(40, 166, 120, 44, C.wood, 8),
  [e('spouting-whale'), 218, 180, 112],
  [e('red-question-mark'), 214, 84, 54],
);
