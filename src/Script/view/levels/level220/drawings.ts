/*
 * Draws the clay army, its pit and the shop of an emperor. One warrior is varied through as,
 * turned to clay by repaint and then given props, which keep their own colours because they are
 * added after the repainting. Nearly all the soldiers go through figure, so props are drawn in its
 * 220 by 450 space, with the man centred on 110, 225.
 */
import {
  type Art,
  C,
  dark,
  doll,
  emoji as e,
  gourd,
  jar,
  type Look,
  letters,
  light,
  line,
  many,
  massageGun,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  repaint,
  silhouette,
  word,
} from '#art/kit/index.ts';

/** The same in clay: only light and dark are left of its colours. */
const clay = (piece: Art): Art =>
  repaint(piece, (color) => {
    // Brightness from 0 to 1, as 765 is three times 255. The slices expect a mark and six hex
    // digits; a short form such as #abc would give NaN.
    const bright = [1, 3, 5].reduce((sum, i) => sum + Number.parseInt(color.slice(i, i + 2), 16), 0) / 765;
    // Black becomes #524942 and white #f2d7c3, with other colours between them. The channels stay
    // within 66 and 242, so each gives two hex digits without padding or clamping.
    return `#${[82, 73, 66].map((deep) => Math.round(deep + bright * deep * 1.95).toString(16)).join('')}`;
  });
const warrior = doll('man', { wear: 'armour', hair: 'topknot', on: ['moustache'] });
/**
 * clay wraps just the warrior; whatever is in more lies over him unchanged.
 */
const figure = (look: Partial<Look> = {}, ...more: (Part | string)[]): Art =>
  mix(220, 450, [clay(warrior.as(look)), 110, 225], ...more);
const spear = line('M176 440V70', '#b58a5c', 8) + path('M176 20l14 54h-28Z', '#8fa398');
const shield = rect(112, 290, 76, 124, '#b5483f', 26) + letters('秦', 150, 350, 50, C.amber);
const sword = line('M110 330V430', C.mint, 13) + line('M86 328h48M110 326v-30', C.amber, 10);
const bow = put(e('bow-and-arrow'), 120, 316, 130);
/** The ordinary ones differ a little and have kept some of their paint, so that colour alone tells nothing. */
export const RANK = [
  figure({}, shield),
  figure({ arms: ['bow', 'bow'], on: ['goatee'] }, bow),
  figure({ arms: ['down', 'show'] }, spear + path('M176 72l16 44h-32Z', C.red)),
  figure({ hat: 'general', on: ['beard'], arms: ['hold', 'hold'] }, sword),
] as const;
/**
 * y is the ground line and h the height of the wall behind it. The earth runs on to y + 84, so
 * trenches must be joined from back to front: the first ends at 614, and the second covers it from
 * 590.
 */
const trench = (y: number, h: number): string =>
  rect(0, y - h, 1500, h, '#52463f') +
  line(
    many(4, (i) => `M0 ${y - h + 40 + i * 56}H1500`),
    dark(0.08),
    8,
  ) +
  rect(0, y - 40, 1500, 70, '#94867a') +
  path(`M0 ${y + 14}q190 -14 375 0t375 0t375 0t375 0v70H0Z`, '#b8a793');
/**
 * The distant row reaches down to about y 212, and the first trench, painted after it from y 200,
 * hides the feet.
 */
export const pit = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#3f3735'),
  ...Array.from({ length: 17 }, (_, i): Part => [silhouette(RANK[0], '#665b55'), 30 + i * 90, 120, 90]),
  trench(530, 330) +
    trench(920, 330) +
    trench(1330, 350) +
    rect(0, 1390, 1500, 410, '#c2b19b') +
    line(
      many(4, (i) => `M0 ${1460 + i * 100}H1500`) + many(9, (i) => `M${i * 187} 1394L${i * 240 - 210} 1800`),
      dark(0.08),
      4,
    ) +
    line('M0 30L430 60M1070 60L1500 30', C.ink, 5) +
    rect(400, 40, 700, 110, '#9c2b2b', 10),
  [word('大秦长生体验馆', { font: 'brush', size: 88, color: C.yellow }), 750, 95],
);

/**
 * Berries go in pairs, and the fifth is centred below them: subtracting -13 adds 13, so it lies at
 * 140, 350 under the columns at 127 and 153.
 */
export const flask = figure(
  { arms: ['down', 'hold'], mood: 'happy' },
  rect(110, 284, 62, 100, C.jade, 12) +
    rect(118, 254, 46, 36, C.steel, 10) +
    rect(108, 282, 66, 12, C.silver, 5) +
    rect(114, 308, 54, 56, C.paper, 8) +
    many(5, (i) => oval(127 + (i % 2) * 26 - (i === 4 ? -13 : 0), 322 + Math.floor(i / 2) * 14, 10, 6, C.red)),
);
/**
 * The tub is painted over the legs, so they seem to stand in it.
 */
export const footBath = figure(
  { mood: 'proud' },
  path('M34 376H186L172 448H48Z', C.oak) +
    oval(110, 378, 76, 12, C.sky) +
    line('M42 402H178M48 430H172', C.walnut, 6) +
    line('M34 360q-14 -18 0 -34t0 -30M188 360q14 -18 0 -34t0 -30', light(0.8), 8),
);
/**
 * The slices lie at x 84 and 136, 26 either side of the warrior's middle.
 */
export const cucumbers = figure(
  {},
  many(
    2,
    (i) =>
      oval(84 + i * 52, 166, 24, 24, C.green) +
      oval(84 + i * 52, 166, 19, 19, '#d9f0b4') +
      oval(84 + i * 52, 166, 8, 8, '#b4d98a'),
  ),
);
/**
 * Cups fill two columns, 92 and 128, and three rows from y 282, with each highlight 4 up and left
 * of its cup's centre.
 */
export const cupped = mix(
  220,
  450,
  [clay(warrior.as({ facing: 'back', wear: 'trunks' })), 110, 225],
  many(
    6,
    (i) =>
      oval(92 + (i % 2) * 36, 282 + Math.floor(i / 2) * 28, 13, 13, '#9c3550') +
      oval(88 + (i % 2) * 36, 278 + Math.floor(i / 2) * 28, 4, 4, light(0.6)),
  ),
);
/**
 * Each needle is drawn upright and then turned about 110, 156, so it points away from the head.
 * The angles are 16 degrees apart except for a gap of 28 in the middle. The list needs one angle
 * for each of the eight needles.
 */
export const needled = figure(
  { mood: 'nervous' },
  many(8, (i) =>
    move(
      line('M0 -66V-112', C.white, 4) + line('M0 -104V-124', C.amber, 8),
      110,
      156,
      1,
      [-62, -46, -30, -14, 14, 30, 46, 62][i],
    ),
  ),
);
export const massaged = figure({ mood: 'dizzy', arms: ['down', 'show'] }, [massageGun(), 160, 276, 116, 0, true]);
/**
 * The canvas is 20 taller than a figure's to make room for the scale. The plate goes behind the
 * feet and the display in front.
 */
export const weighed = mix(
  220,
  470,
  rect(26, 420, 168, 50, C.white, 12),
  [clay(warrior.as({ build: 'stout', mood: 'surprised', arms: ['cheeks', 'cheeks'] })), 110, 214],
  rect(62, 436, 96, 30, C.ink, 4) + letters('300斤', 110, 451, 28, C.leaf),
);
export const pillowed = figure(
  { mood: 'asleep' },
  line('M52 216Q34 272 90 272M168 216Q186 272 130 272', C.blue, 38),
  many(2, (i) => oval(50 + i * 120, 232, 7, 7, C.white) + oval(72 + i * 76, 266, 7, 7, C.white)),
);
/**
 * The line is left open between x 78 and 144, so the hoop seems to pass behind the waist.
 */
export const hooped = figure(
  { arms: ['raise', 'raise'], mood: 'happy' },
  line('M78 334C-30 346 10 384 120 370S240 320 144 328', C.pink, 11),
);
export const speaker = mix(
  220,
  170,
  line('M60 40Q110 -6 160 40', C.ink, 10) +
    rect(0, 36, 220, 130, '#3a3644', 34) +
    many(
      2,
      (i) =>
        oval(58 + i * 104, 104, 42, 42, C.blue) +
        oval(58 + i * 104, 104, 34, 34, C.night) +
        oval(58 + i * 104, 104, 13, 13, C.steel),
    ) +
    oval(110, 56, 6, 6, C.leaf),
);
/**
 * Not passed through clay, so he keeps his colours among the soldiers.
 */
export const emperor = doll('uncle', {
  wear: 'emperor',
  colors: ['#33222a'],
  hat: 'emperor',
  on: ['beard'],
  mood: 'laughing',
  arms: ['give', 'thumb'],
});
/**
 * The shadow stays outside clay and is not recoloured.
 */
export const chariotHorse = mix(220, 230, oval(112, 218, 92, 11, dark(0.3)), [clay(e('horse')), 110, 110, 212]);
export const urn = (text: string): Art => jar(text, '#8c7d70');
export const elixirs = mix(200, 130, [gourd(), 46, 70, 76], [gourd(), 100, 80, 62], [e('scroll'), 160, 90, 80]);
export const cover = photo('#75675e', [RANK[0], 60, 150, 84], [RANK[2], 240, 150, 84], [emperor, 150, 150, 150]);
