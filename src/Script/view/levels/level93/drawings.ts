/*
 * Draws a sound laboratory with its tester, the loudness meter and its cover for dark lamps, and
 * the mother who ends the level. The meter is painted with all its lamps lit; how many are seen
 * depends on how much of unlit lies over them. The two therefore share a lamp pitch of 21 units
 * and must be changed together.
 */
import { art, C, dark, doll, emoji as e, light, line, many, mix, oval, photo, rect, word } from '#art/kit/index.ts';

const tester = doll('man', {
  hat: 'headphones',
  on: ['glasses'],
  wear: 'doctor',
  arms: ['ear', 'ear'],
  mood: 'nervous',
});
export const mother = doll('aunt', {
  hat: 'curlers',
  wear: 'apron',
  arms: ['hip', 'swing'],
  holds: { right: 'ladle' },
  mood: 'shout',
});

/**
 * The height where wall and bench meet. The tile joints below it are written out as 742 and 810
 * and do not follow a change here.
 */
const BENCH = 720;
export const sign = mix(260, 80, rect(0, 0, 260, 80, C.red, 16), [
  word('正在测音', { size: 50, color: C.white }),
  130,
  40,
]);
/** A tile of foam; its ribs run across those of its neighbours. */
const foam = (i: number): string => {
  // Tiles are counted along rows of eight. Tile 9 is column 1, row 1 and lies at 0, 125. The 48
  // tiles reach down to 750, and the bench then covers the last 30.
  const [column, row] = [i % 8, Math.floor(i / 8)];
  const [x, y] = [column * 125 - 125, row * 125];
  const rib = (k: number): string =>
    (column + row) % 2
      ? rect(x + 6 + k * 30, y + 6, 22, 113, '#4a7fb0', 6)
      : rect(x + 6, y + 6 + k * 30, 113, 22, '#3f709f', 6);
  return many(4, rib);
};
const microphone = mix(
  200,
  330,
  line('M50 326V170L110 70', C.silver, 10),
  oval(50, 322, 46, 9, C.night),
  oval(50, 170, 11, 11, C.red),
  rect(70, 44, 80, 40, C.night, 14),
  oval(156, 64, 42, 38, C.silver),
  line('M140 34v60M158 28v72M176 36v56M120 54h72M120 74h72', C.steel, 3),
);
/**
 * The sound wave near the bottom is a row of strokes centred on 1550. Stroke 3 has a half height
 * of 63 % 37 = 26, so it starts at 1524 and runs down 52.
 */
export const laboratory = mix(
  750,
  1624,
  rect(-130, -70, 1010, BENCH + 70, '#2d5480'),
  many(48, foam),
  [tester, 640, 580, 240],
  rect(-130, BENCH, 1010, 974, '#dfe6ee'),
  rect(-130, BENCH, 1010, 22, C.white),
  line(many(14, (i) => `M${i * 75 - 112} 742V1694`) + many(12, (i) => `M-130 ${810 + i * 75}H880`), dark(0.05), 3),
  line('M60 750Q20 840 150 830', C.night, 6),
  [microphone, 124, 590, 220],
  line(
    many(41, (i) => `M${55 + i * 16} ${1550 - ((i * i * 7) % 37)}v${2 * ((i * i * 7) % 37)}`),
    '#8fb4d9',
    8,
  ),
);
/**
 * Five lamps share a colour, so four colours serve the 20 lamps; lamp 12 takes index 2, orange.
 */
const LEVELS = [C.leaf, C.yellow, C.orange, C.red];
/** The meter, with a little stage on top. */
export const meter = mix(
  500,
  290,
  rect(215, 30, 70, 70, C.steel),
  rect(130, 14, 240, 26, C.night, 12),
  rect(130, 8, 240, 16, C.red, 8),
  rect(4, 84, 492, 200, C.yellow, 30),
  rect(4, 256, 492, 28, dark(0.15), 14),
  rect(26, 102, 448, 146, C.night, 16),
  many(20, (i) => rect(44 + i * 21, 150 - i * 1.6 - 8, 15, i * 1.6 + 8, LEVELS[Math.floor(i / 5)] as string, 3)),
);

/** Lies over the lamps that are out. */
export const unlit = art(
  424,
  46,
  rect(0, 0, 424, 46, C.night) + many(20, (i) => rect(5 + i * 21, 40, 15, 4, light(0.2))),
);

export const cover = photo('#4a7fb0', [tester, 196, 170, 170], rect(18, 214, 264, 40, '#dfe6ee'), [
  e('loudspeaker'),
  74,
  130,
  104,
  0,
  true,
]);
