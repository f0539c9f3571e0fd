/*
 * Draws the lazy games: the champion in pyjamas, a picture for each event, the banner, the stadium
 * and the cover. The champion serves twice, on the cover and as the reader in prefab.ts. The
 * stadium is painted from back to front, so the order of its parts decides what hides what.
 */
import { C, cloud, doll, emoji as e, light, line, many, mix, oval, path, photo, rect, word } from '#art/kit/index.ts';

export const champion = doll('man', {
  hat: 'headband',
  wear: 'pajamas',
  build: 'stout',
  on: ['stubble'],
  arms: ['raise', 'hip'],
  holds: { left: 'drumstick' },
  mood: 'proud',
});

/**
 * The keys must be those of captions in data.ts, since prefab.ts hands both to the gallery.
 */
export const pictures = {
  铁人三项: e('sleeping-face'),
  马拉松: e('television'),
  举重: e('bubble-tea'),
  自由泳: e('fish'),
  太极拳: e('cooking'),
  平衡木: e('balance-scale'),
  百米冲刺: e('bus'),
  跳水: e('chart-decreasing'),
  拔河: e('bed'),
  花样滑冰: e('banana'),
};

const SHIRTS = [C.red, C.yellow, C.white, C.jade, C.orange, C.violet, C.pink];
const fan = (i: number): string => {
  // A row holds 24 fans, and odd rows move by half a step: i = 25 gives row 1, x = 44 - 132 + 22 =
  // -66 and y = 312. Stepping through the seven shirts by 5 gives neighbours in a row different
  // colours.
  const row = Math.floor(i / 24);
  const [x, y] = [(i % 24) * 44 - 132 + (row % 2) * 22, 268 + row * 44];
  return (
    rect(x - 16, y + 10, 32, 34, SHIRTS[(i * 5) % 7] as string, 12) +
    oval(x, y - 3, 13, 13, C.ink) +
    oval(x, y + 2, 12, 11, C.skin)
  );
};
/** The flame of the games has a sausage roasting in it. */
const cauldron = mix(
  130,
  220,
  path('M52 120h26l12 100H40z', C.white),
  [e('fire'), 65, 52, 100],
  line('M128 96L70 50', C.walnut, 4),
  line('M96 70L62 44', C.wine, 18),
  path('M6 88h118Q116 134 65 134Q14 134 6 88z', C.amber),
  rect(0, 84, 130, 12, '#c98d1e', 6),
);
export const banner = mix(540, 84, rect(0, 0, 540, 84, C.red, 10), [
  word('第一届懒人运动会', { size: 56, color: C.butter }),
  270,
  42,
]);
/**
 * The sky reaches 125 past the left and right edges and 63 past the top and bottom, so the other
 * wide bands start at -125 too.
 */
export const stadium = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#9fdcff'),
  [cloud(), 90, 140, 240],
  [cloud(), 680, 110, 220],
  rect(-125, 236, 1000, 240, '#4f5f9c'),
  many(120, fan),
  rect(-125, 236, 1000, 240, light(0.2)),
  rect(-125, 470, 1000, 230, '#63b84e'),
  rect(-125, 462, 1000, 14, C.white),
  rect(216, 390, 530, 300, '#23386e', 18),
  [word('个 人 成 绩', { size: 36, color: C.yellow }), 481, 424],
  rect(-125, 680, 1000, 1007, '#dd5f45'),
  many(10, (i) => rect(i * 102 - 87, 680, 6, 1007, light(0.7))),
  [cauldron, 100, 430, 130],
);

export const cover = photo(
  '#9fdcff',
  rect(18, 170, 264, 80, '#dd5f45'),
  [champion, 130, 136, 140],
  rect(60, 196, 140, 50, C.white, 6),
  [word('1', { font: 'digits', size: 44, color: C.amber }), 130, 220],
  [e('trophy'), 236, 190, 76],
);
