/*
 * Draws the food stall of level 145, its cook and one picture for each dish on the menu. Shapes
 * are painted in the order given, so whatever stands in front comes later: a bowl follows its
 * noodles and the counter follows the wall. The dishes share one box size, which lets the prefab
 * set them all on plates with the same offset and width.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  lanterns,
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
  repaint,
  steam,
} from '#art/kit/index.ts';

export const cook = doll('uncle', {
  hat: 'chef',
  wear: 'chef',
  on: ['curled'],
  arms: ['raise', 'hip'],
  holds: { left: 'ladle' },
  mood: 'happy',
});

/**
 * Fourteen strips of 75 run from x -150 to 900, past both edges of the 750 frame; the arc rounds
 * each lower end down to y 287.5.
 */
const awning = many(14, (i) => path(`M${i * 75 - 150} -63h75v313a37.5 37.5 0 0 1-75 0z`, i % 2 ? C.paper : '#e8483f'));
/**
 * The wall is 14 columns by 14 rows of tiles, ending at y 756, just above the counter's edge at
 * 760. The shade goes on before the awning, so it darkens only the tiles and shows between the
 * rounded ends.
 */
export const stall = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#2f7f78'),
  many(196, (i) => rect((i % 14) * 76 - 154, 200 + Math.floor(i / 14) * 40, 72, 36, light(0.07), 4)),
  rect(-125, -63, 1000, 363, dark(0.15)),
  awning,
  rect(-125, 770, 1000, 917, '#b5582f'),
  many(6, (i) => rect(i * 150 - 3, 770, 6, 917, dark(0.14))),
  rect(-125, 760, 1000, 22, '#dd8a4c'),
);
/**
 * The nine pieces follow the sag of the cord, 25 below it. In the middle, i = 4, the cord is at y
 * 73 and the piece at 98; at i = 0 the piece is at 98 - 16 * 2.8 = 53.2 and the cord at about 28.
 * Another curve needs another factor than 2.8.
 */
export const spices = art(
  530,
  128,
  line('M0 8Q265 138 530 8', C.butter, 4) +
    many(9, (i) => put(e(i % 2 ? 'garlic' : 'hot-pepper'), 45 + i * 55, 98 - (i - 4) ** 2 * 2.8, 52)),
);
export const shelf = art(500, 12, rect(0, 0, 500, 12, '#e9b271', 5));
export const plate = art(96, 22, path('M2 4h92Q80 22 62 22H34Q16 22 2 4z', C.white) + oval(48, 5, 46, 5, '#d9e6f2'));

const dish = (...parts: (Part | string)[]): Art => mix(100, 84, ...parts);
/**
 * Comes after its contents in a dish: it starts at y 44 and hides their lower half.
 */
const bowl = (color: string): string =>
  path('M10 44h80Q86 76 62 82H38Q14 76 10 44z', color) + rect(14, 52, 72, 5, light(0.6));
const noodles = (color: string): string =>
  oval(50, 44, 36, 20, color) + line('M24 42q10-20 26-4t26 0M30 32q12-12 22 0t18-2', dark(0.25), 3);
const bun = (x: number, y: number): string =>
  oval(x, y, 17, 16, C.paper) + line(`M${x} ${y - 15}l-7 9M${x} ${y - 15}v10M${x} ${y - 15}l7 9`, '#d9c3a0', 2);
/**
 * Compares hex digits as text, which works for lower-case #rrggbb because digits sort before
 * letters. With #3b88c3, c3 is above a0 and 3b below it, so the colour counts as blue.
 */
const isBlue = (color: string): boolean => color.slice(5) > 'a0' && color.slice(1, 3) < 'a0';
/**
 * Keeps two tones, so the duck does not become one flat patch: red a0 is 160 and turns light
 * brown, red 66 is 102 and turns dark.
 */
const roasted = (color: string): string => (Number.parseInt(color.slice(1, 3), 16) > 150 ? '#d9772b' : '#a8481c');

/**
 * The keys are the words of the menu, and their order decides which plate each dish gets in the
 * prefab.
 */
export const dishes: Record<string, Art> = {
  北京烤鸭: dish([repaint(e('duck'), roasted), 50, 44, 86]),
  麻婆豆腐: dish(
    oval(50, 44, 38, 16, '#d62f1f'),
    many(5, (i) => rect(18 + i * 13, 24 + (i % 2) * 8, 13, 13, C.butter, 3)),
    bowl(C.navy),
    [e('hot-pepper'), 78, 22, 34],
  ),
  西湖醋鱼: dish(oval(50, 76, 42, 8, '#7d3a1c'), [
    repaint(e('fish'), (color) => (isBlue(color) ? '#b8662e' : color)),
    50,
    50,
    84,
  ]),
  佛跳墙: dish(
    path('M30 26h40Q96 36 86 62Q80 82 66 82H34Q20 82 14 62Q4 36 30 26z', '#7d3a1c'),
    path('M26 28Q50 0 74 28z', C.amber) + oval(50, 11, 7, 6, C.amber),
    path('M50 34l22 22l-22 22l-22-22z', C.red),
    [print('佛', 22, C.butter), 50, 56],
  ),
  热干面: dish(noodles('#d9a14a'), bowl(C.white), line('M58 30L92 4M64 34L96 12', C.walnut, 3)),
  肉夹馍: dish(
    oval(50, 68, 42, 14, '#ecc98c'),
    many(6, (i) => oval(17 + i * 13, 56 + (i % 2) * 4, 10, 9, i % 2 ? '#a8481c' : '#7d3a1c')),
    many(3, (i) => rect(24 + i * 22, 58, 8, 5, C.green, 2)),
    oval(50, 38, 42, 19, '#f8e3b4'),
    oval(50, 35, 24, 9, 'none', { stroke: '#d9a14a', 'stroke-width': 4 }),
  ),
  小笼包: dish(bun(50, 32), bun(30, 44), bun(70, 44), rect(8, 50, 84, 32, C.oak, 6), rect(8, 62, 84, 6, dark(0.2))),
  锅包肉: dish(
    ...[
      [28, 68],
      [72, 68],
      [50, 62],
      [38, 46],
      [62, 44],
    ].map(([x = 0, y = 0], i) => oval(x, y, 21, 14, i % 2 ? C.amber : '#f09a2a')),
    line('M36 36l22 8M50 32l-8 20M60 52l14-8', C.green, 3),
  ),
  螺蛳粉: dish(noodles(C.butter), bowl(C.red), [e('snail'), 56, 20, 44]),
};

export const cover = photo(
  '#2f7f78',
  [lanterns(3), 150, 50, 240],
  [cook, 104, 180, 180],
  rect(18, 206, 264, 40, '#b5582f'),
  [e('pot-of-food'), 220, 180, 84],
  [steam(), 220, 126, 50],
);
