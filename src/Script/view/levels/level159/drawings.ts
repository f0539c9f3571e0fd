/*
 * Draws a tomb for the sliding maze: the digger, the master of the house, the tiles of floor,
 * walls, coffins and traps, and the earth and morning around them. The wall tiles share one
 * pattern of bricks with a few extras, and the coffin is one outline in two states. The random
 * parts draw on a single sequence, so the order of the declarations matters.
 */
import {
  type Art,
  art,
  C,
  dark,
  deadTree,
  dice,
  emoji as e,
  faceOf,
  faded,
  glow,
  grave,
  jar,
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
  stand,
  treasureChest,
  word,
} from '#art/kit/index.ts';
import { notice, tile } from '#script/view/kinds/SlideMaze/drawings.ts';

export const digger = mix(
  120,
  124,
  path('M26 124q0-26 34-26t34 26z', C.orange),
  oval(60, 64, 50, 44, C.skin),
  [faceOf('scared'), 60, 78, 76],
  path('M12 44Q14 0 60 0t48 44z', C.yellow),
  rect(2, 38, 116, 11, C.orange, 5),
  oval(60, 22, 15, 15, C.ink) + oval(60, 22, 11, 11, C.white),
);
/** The master of the house. */
export const jiangshi = mix(
  130,
  140,
  path('M22 140l8-44h70l8 44z', C.navy),
  oval(65, 72, 50, 44, '#a9d8b4'),
  [faceOf('evil'), 65, 86, 84],
  path('M30 28q35-40 70 0z', C.red),
  path('M6 24h118l-12 28H18z', C.night),
  rect(55, 24, 20, 52, C.yellow, 2),
  line('M65 30v38M59 38h12M59 48l12 4M59 60h12', C.red, 2.5),
  oval(20, 116, 14, 11, '#a9d8b4') + oval(110, 116, 14, 11, '#a9d8b4'),
);

export const flags = tile('#d9bd87', rect(1, 1, 44, 44, '#ecd5a2', 4), line('M9 34l6-3M31 11l5 2', '#d9bd87', 2));
/**
 * Two courses of bricks, with the upper joint near 29 and the lower near 17, so that they do not
 * meet. What is passed in lies on top.
 */
const masonry = (...on: (Part | string)[]): Art =>
  tile(
    '#27423f',
    rect(1, 1, 27, 19, '#476e66', 3) +
      rect(30, 1, 15, 19, '#3f645d', 3) +
      rect(1, 22, 15, 19, '#3f645d', 3) +
      rect(18, 22, 27, 19, '#476e66', 3),
    ...on,
  );
const carved = (character: string): Art =>
  tile('#27423f', rect(1, 1, 44, 40, '#476e66', 4), [
    word(character, { font: 'brush', size: 32, color: '#7fa79a' }),
    23,
    21,
  ]);
const moss = oval(12, 6, 10, 5, '#5f9460') + oval(22, 4, 7, 3, '#5f9460');
const candle =
  oval(23, 18, 19, 18, 'rgba(255,214,120,.25)') +
  rect(19, 18, 8, 17, C.paper, 2) +
  path('M23 4q9 12 0 14q-9-2 0-14z', C.yellow);
/**
 * Seven of the eleven are plain, which keeps the moss, the carved character and the candle rare.
 */
export const walls = [
  masonry(),
  masonry(moss),
  masonry(),
  carved('寿'),
  masonry(),
  masonry(moss),
  masonry(),
  masonry(candle),
  masonry(),
  masonry(),
  masonry(),
];

/**
 * Shut and open use the same outline and so cover the same spot; only the colour and the paper
 * strip differ.
 */
const coffin = (color: string) => path('M15 3h16l8 11l-6 29H13L7 14z', color, { stroke: C.amber, 'stroke-width': 2 });
export const shut = tile(
  C.violet,
  coffin('#7a2f2b'),
  rect(19, 9, 8, 24, C.yellow, 1),
  line('M23 12v18M21 16h4M21 24h4', C.red, 1.4),
);
export const open = tile(C.violet, coffin(C.night));
export const trap = tile(
  C.red,
  rect(4, 4, 38, 38, C.ink, 4),
  path('M23 1l6 16l16 6l-16 6l-6 16l-6-16l-16-6l16-6z', '#e8ecf2'),
  oval(23, 23, 4, 4, C.red),
);
/**
 * Shaft and tip share a middle at i * 13 + 7, which gives 7, 20 and 33 of the 40.
 */
export const spears = art(
  40,
  44,
  many(3, (i) => rect(i * 13 + 5, 18, 4, 26, C.walnut) + path(`M${i * 13 + 1} 20l6-20l6 20z`, '#8f9bb0')),
);
export const hatch = tile(C.jade, rect(5, 0, 36, 46, '#e9fff0', 2), [
  print('出\n口', 18, C.jade, { gap: 0.05 }),
  23,
  24,
]);
export const rules = notice(
  C.oak,
  '滑动屏幕，一滑到底',
  [trap, '机关旁边别久留'],
  [shut, '路过棺材，墓主就来送客'],
  [hatch, '出口在最上面'],
);

/** The morning above the tomb, and the shaft that leads up to it at 900 from the left. */
export const surface = mix(
  1440,
  760,
  rect(0, 0, 1440, 680, '#bfe6ff'),
  path('M0 680V520q720-130 1440 0v160z', '#ffeec2'),
  [e('sun'), 1060, 400, 130],
  path('M0 680V600q200-110 420-20t480-10t540 20v90z', '#a5d28a'),
  stand(deadTree(), 640, 672, 130),
  stand(grave('谢绝参观'), 760, 676, 120),
  stand(e('rooster'), 1000, 670, 70),
  rect(0, 680, 1440, 80, '#5d3f33'),
  rect(0, 664, 1440, 30, '#6fae5a'),
  rect(874, 664, 52, 96, '#ecd5a2'),
  line(`M886 630v130M914 630v130${many(6, (i) => `M886 ${642 + i * 22}h28`)}`, C.walnut, 5),
);
export const vault = art(715, 1255, rect(0, 0, 715, 1255, '#1b2d2c', 18));
export const hoard = mix(
  460,
  130,
  oval(230, 130, 230, 40, dark(0.4)),
  stand(treasureChest(true), 230, 126, 130),
  stand(jar('宝'), 110, 126, 76),
  stand(e('amphora'), 350, 126, 84),
);

/**
 * `buried` takes its numbers first, as its list is built while the module loads, and the pebbles
 * in `earth` follow. One more name in the list would move every pebble.
 */
const roll = dice(159);
/**
 * Each entry is placed twice, on the left from 170 and on the right from 730, with the right one
 * 90 lower. One number shifts it sideways and the next tilts it between -45 and 45. The lowest
 * lies at 150 + 1456 + 90 = 1696, still inside the 1760.
 */
const buried = (['bone', 'spiral-shell', 'coin', 'worm', 'gem-stone', 'bone', 'skull', 'old-key'] as const).flatMap(
  (name, i) =>
    [0, 1].map(
      (side): Part => [
        faded(e(name), 0.45),
        170 + side * 560 + roll() * 110,
        150 + i * 208 + side * 90,
        70,
        roll() * 90 - 45,
      ],
    ),
);
/**
 * Each layer runs down to the bottom, so the shades add up and the ground is darkest below the
 * fifth edge, at about 1560.
 */
export const earth = mix(
  1000,
  1760,
  rect(0, 0, 1000, 1760, '#5d3f33'),
  many(5, (i) => path(`M0 ${i * 340 + 200}q250-70 500 0t500 0V1760H0z`, dark(0.12))),
  many(90, () => oval(roll() * 1000, roll() * 1760, 5 + roll() * 12, 4 + roll() * 6, light(0.07))),
  ...buried,
);

/**
 * The tiles fill two rows at the top and one at the bottom, at 41, 86 and 222, which leaves a free
 * strip for the two figures. The 11 is the length of `walls`; a larger number would pick
 * undefined.
 */
export const cover = photo(
  '#ecd5a2',
  ...Array.from(
    { length: 18 },
    (_, i): Part => [walls[i % 11] as Art, 40 + (i % 6) * 45, [41, 86, 222][Math.floor(i / 6)] as number],
  ),
  glow(210, 150, 80),
  [jiangshi, 84, 140, 100, -8],
  [digger, 214, 154, 86, 8],
);
