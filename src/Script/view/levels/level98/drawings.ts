/*
 * Draws the studio, the sketch on the easel, the sitter, and the literal picture for each feature
 * she names. The positions in features drive both the dashed marks on the sketch and the labels on
 * the answer picture, so moving a feature moves both. LITERALLY is a Record over Feature, so a
 * feature added to the data without a drawing fails type checking. The daubs on the studio wall
 * are scattered by remainders rather than random numbers, so the wall looks the same every time.
 */
import {
  type Art,
  art,
  C,
  centred,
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
  put,
  rect,
  word,
} from '#art/kit/index.ts';
import { type Feature, features } from './data.ts';

/**
 * SKIN, CREASE and HAIR keep the parts of the face in one tone; HAIR also colours irises, lashes
 * and brows.
 */
const [SKIN, CREASE, HAIR] = ['#ffdcc2', '#e3a585', '#4a3040'];
/**
 * Object.entries widens the keys to string, hence the cast back to Feature. Positions have y
 * upwards while drawings have it downwards, so y is negated on use. 柳叶眉 at [-104, 142] is marked
 * at (-104, -142) on the sketch. The solution shows the 750 wide sketch at 540, a scale of 0.72,
 * and puts its label at about (193, 250).
 */
const entries = Object.entries(features) as [Feature, readonly [number, number]][];

/** The painter takes every word as it is said. */
export const LITERALLY: Record<Feature, Art> = {
  丸子头: mix(
    130,
    110,
    line('M4 84L126 30', C.butter, 7),
    many(
      3,
      (i) => oval(32 + i * 34, 72 - i * 15, 24, 24, '#b8652f') + oval(25 + i * 34, 64 - i * 15, 8, 5, light(0.5)),
    ),
  ),
  刘海: mix(
    240,
    100,
    rect(12, 30, 216, 64, C.sky, 20), // no hair shows through the waves
    many(3, (i) => put(e('water-wave'), 50 + i * 70, 50, 100)),
  ),
  柳叶眉: art(140, 60, path('M2 48Q60-22 138 36Q74 54 2 48z', C.leaf) + line('M10 45Q66 18 128 35', C.green, 3)),
  太阳穴: mix(104, 104, [e('sun-with-face'), 52, 52, 104]),
  鱼尾纹: art(
    110,
    100,
    path('M108 50Q60 40 6 4Q34 50 6 96Q60 60 108 50z', C.orange) +
      line('M90 50L32 30M90 50H36M90 50L32 70', C.butter, 4),
  ),
  卧蚕: art(
    130,
    60,
    many(6, (i) => oval(18 + i * 19, 32 - (i - 2.5) ** 2 * 2, 16, 16, i % 2 ? '#e9f1d8' : '#d2e2b8')) +
      line('M110 16q5 6 11 0', C.ink, 3),
  ),
  蒜头鼻: mix(110, 110, [e('garlic'), 55, 55, 110]),
  苹果肌: mix(104, 104, [e('red-apple'), 52, 52, 104]),
  酒窝: mix(104, 104, [e('wine-glass'), 52, 34, 68], [e('empty-nest'), 52, 66, 90]),
  樱桃嘴: mix(100, 100, [e('cherries'), 50, 50, 100]),
  瓜子脸: art(
    130,
    76,
    many(
      3,
      (i) =>
        `<g transform="rotate(${(1 - i) * 30} 65 -30)">${path('M65 72Q36 30 50 10Q65 0 80 10Q94 30 65 72z', C.ink)}${line('M57 16Q54 34 63 56M73 16Q76 34 67 56', C.paper, 3)}</g>`,
    ),
  ),
  马尾辫: mix(140, 140, [e('horse'), 70, 70, 140, 0, true]),
};

/** A studio wall with daubs, and the easel: 900 x 1700. */
export const studio = art(
  900,
  1700,
  rect(-60, 0, 1020, 1770, '#7d6aa8') +
    many(26, (i) =>
      oval(
        ((i * 197) % 1000) - 50,
        (i * 263) % 1700,
        14 + (i % 4) * 8,
        12 + (i % 3) * 8,
        [C.pink, C.yellow, C.mint][i % 3] as string,
        { opacity: 0.45 },
      ),
    ) +
    line('M450 60V400M260 1200L180 1770M640 1200L720 1770', C.oak, 44) +
    rect(100, 376, 716, 860, dark(0.3), 8) +
    rect(92, 364, 716, 860, '#fdf3dc', 8) +
    rect(380, 336, 140, 40, C.wood, 8) +
    put(e('artist-palette'), 440, 1590, 150, -10),
);
/**
 * Just x varies; the heights are fixed to the face. The shine sits 8 to the right in both eyes, so
 * the light seems to come from one side, which mirroring would spoil. The brow and the crease
 * below the eye lie under the marks for 柳叶眉 and 卧蚕, so shifting them means changing those features
 * too.
 */
const eye = (x: number): string =>
  oval(x, -66, 46, 26, C.white) +
  oval(x, -66, 22, 24, HAIR) +
  oval(x + 8, -75, 7, 7, C.white) +
  line(`M${x - 48} -64q48-54 96 0`, HAIR, 8) +
  line(`M${x - 36} -14q36 22 72 0`, CREASE, 5) +
  line(`M${x - 50} -134q50-30 100 0`, HAIR, 9);
/** The sketch with its marks, around the middle of the screen. */
export const sketch = centred(
  750,
  960,
  path('M190-250Q350-260 344 20Q350 200 290 290Q230 160 250-60z', HAIR),
  rect(236, -236, 64, 30, C.red, 12, { transform: 'rotate(-24 268 -220)' }),
  oval(0, -396, 72, 66, HAIR),
  oval(0, -130, 268, 226, HAIR),
  path('M-296 373Q-240 346-90 338H90Q240 346 296 373z', C.jade),
  path('M-62 250H62V336Q0 384-62 336z', CREASE),
  oval(-250, -10, 26, 44, SKIN) + oval(250, -10, 26, 44, SKIN),
  path('M-246-110Q-246-300 0-300Q246-300 246-110Q250 70 186 190Q110 326 0 326Q-110 326-186 190Q-250 70-246-110z', SKIN),
  path(
    'M-250-110Q-250-330 0-330Q250-330 246-170Q190-190 160-230L150-190L80-204L60-186L-10-200L-30-186L-130-204Q-190-200-250-110z',
    HAIR,
  ),
  eye(-102) + eye(102),
  line(
    'M-176-58l-44-18M-176-50h-48M-176-42l-42 20M-10 0Q-44 70-16 76Q0 86 16 76Q44 70 10 0M130 128q14 12 2 26',
    CREASE,
    5,
  ),
  oval(-136, 66, 46, 34, '#ffb3b0') + oval(146, 66, 40, 26, '#ffc6bc'),
  path('M-36 180Q-16 156 0 170Q16 156 36 180Q0 220-36 180z', C.red),
  entries
    .map(([, [x, y]]) =>
      oval(x, -y, 16, 16, light(0.16), { stroke: C.blue, 'stroke-width': 4, 'stroke-dasharray': '10 8' }),
    )
    .join(''),
);
/**
 * Her bun and jade dress match the hair and shoulders in sketch; change them together or the
 * portrait stops resembling her.
 */
export const sitter = doll('woman', {
  hair: 'bun',
  wear: 'qipao',
  colors: [C.jade],
  arms: ['cheeks', 'cheeks'],
  mood: 'proud',
});

export const cover = photo(
  '#7d6aa8',
  line('M210 40V240', C.oak, 12),
  rect(150, 60, 120, 130, '#fdf3dc', 6),
  [e('artist-palette'), 214, 130, 90],
  [sitter, 90, 160, 150],
);
/** The answer picture. */
export const solution = mix(
  556,
  640,
  rect(0, 0, 556, 640, '#fdf3dc', 20),
  [sketch, 268, 352, 540],
  ...entries.map(
    ([feature, [x, y]]): Part => [
      word(feature, { size: 30, font: 'text', color: C.red, edge: [C.white, 9] }),
      268 + x * 0.72,
      352 - y * 0.72,
    ],
  ),
);
