/*
 * Draws an open fridge and the food in it, which the level's prefab then lays out. Small helpers
 * return bare strings that can be joined with + inside one mix, while whole pictures are Art with
 * a width and height of their own. Bottles, jars, jellies and dishes are functions, so an ordinary
 * thing and an odd one can share a container and differ by what is inside. Later parts of a
 * picture cover earlier ones, and many drawings here rely on that order.
 */
import {
  type Art,
  art,
  C,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
} from '#art/kit/index.ts';

const [ICE, FUME] = ['#bdf0f5', '#8fbf3a'];
/**
 * The prefab counts from the middle of these 1500 x 1800 with y up, so picture height h is 900 - h
 * there. The shelf fronts at 540, 890 and 1240 become 360, 10 and -340, and the door racks at 500,
 * 880, 1260 and 1640 become 400, 20, -360 and -740. Whoever moves a shelf must move the things on
 * it in the prefab too. The icicle lengths come from 24 + (i * 37) % 44, so they look uneven but
 * stay the same: 24, 61, 54, 47 and so on.
 */
export const icebox = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#141c36') +
    path('M90 1660H1080L1400 1800H-100Z', '#2d5a73') +
    line('M0 40Q370 130 750 50T1500 60', '#3a4466', 5) +
    many(9, (i) => oval(70 + i * 170, [66, 96, 102, 92, 66, 42, 32, 38, 60][i] ?? 0, 13, 17, i % 2 ? C.amber : C.rose)),
  rect(60, 130, 1020, 1560, '#7fb6c9', 50) +
    rect(96, 166, 948, 1488, '#8fd9e6', 26) +
    rect(160, 210, 820, 1400, ICE, 14) +
    path('M500 200H640L900 900H240Z', light(0.3)) +
    rect(490, 170, 160, 40, C.white, 18),
  many(
    3,
    (i) =>
      path(`M160 ${490 + i * 350}H980L1044 ${540 + i * 350}H96Z`, light(0.65)) +
      rect(96, 540 + i * 350, 948, 18, '#4fa9c4'),
  ),
  many(16, (i) => path(`M${110 + i * 58} 166h44l-22 ${24 + ((i * 37) % 44)}Z`, C.white)) +
    rect(110, 1560, 920, 90, '#6cc3d8', 16),
  path('M1086 140L1480 70V1760L1086 1680Z', '#7fb6c9') +
    path('M1112 172L1452 112V1716L1112 1650Z', '#a5e3ee') +
    many(
      4,
      (i) => rect(1112, 500 + i * 380, 340, 56, '#5db6cf', 14) + rect(1112, 500 + i * 380, 340, 12, light(0.6), 6),
    ),
  rect(330, 1646, 520, 104, C.wine, 14) + letters('夜市一绝 天天新鲜', 590, 1698, 54, C.butter),
);

/**
 * Three strokes 44 apart with the middle one on x. Each climbs 80 from y, and t mirrors the first
 * bend, so the upper half sways the other way.
 */
const fumes = (x: number, y: number): string =>
  line(
    many(3, (i) => `M${x + (i - 1) * 44} ${y}q-18 -20 0 -40t0 -40`),
    FUME,
    10,
  );
/**
 * The second oval lies 5 higher and is a little flatter, which leaves a blue rim showing below the
 * white.
 */
const plate = (x: number, y: number, half: number): string =>
  oval(x, y, half, 24, '#7fb6c9') + oval(x, y - 5, half, 22, C.white);
export const dish = (food: Art): Art => mix(200, 170, plate(100, 146, 98), [food, 100, 88, 150]);
export const herring = mix(
  240,
  250,
  fumes(120, 86) +
    path('M24 130Q120 56 216 130Q246 180 216 232Q120 262 24 232Q-6 180 24 130', C.amber) +
    path('M24 130Q120 56 216 130Q120 160 24 130', C.silver) +
    letters('鲱鱼', 160, 192, 50, C.wine),
  [e('fish'), 66, 192, 84],
  [e('fly'), 206, 50, 54],
);
/**
 * The first argument is the fill of the glass, not a picture. Words shrink to fit the 114 wide
 * label: two characters get min(52, 54) = 52, three get 36. The division by the length is reached
 * only when there is text.
 */
export const bottle = (inside: string, text = ''): Art =>
  mix(
    130,
    310,
    rect(44, 0, 42, 30, C.blue, 6) +
      path('M46 30H84Q122 70 122 110V296Q122 308 110 308H20Q8 308 8 296V110Q8 70 46 30', inside) +
      line('M26 110V150', light(0.6), 9) +
      (text && rect(8, 170, 114, 70, C.white) + letters(text, 65, 205, Math.min(52, 108 / text.length), C.navy)),
  );
/**
 * The price tag is drawn around its own origin, so that move tilts it about its middle before
 * setting it below the bottle's label.
 */
export const holyWater = mix(
  180,
  320,
  [bottle('#8d7a45', '恒河水'), 90, 165],
  line('M70 150H120M82 136v28M96 134v32M110 138v24', C.white, 6) + path('M72 134L50 150L72 166Z', C.white),
  move(rect(-74, -30, 148, 60, C.yellow, 8) + letters('888元', 0, 0, 49, C.wine), 100, 280, 1, -8),
  [e('fly'), 150, 40, 48],
);
const egg = (x: number, y: number): string => oval(x, y, 38, 50, '#f5dcb4');
/**
 * The box comes after the eggs and hides their lower ends, which reach down to 106.
 */
export const eggs = art(260, 130, many(3, (i) => egg(50 + i * 80, 56)) + rect(0, 80, 260, 50, '#c9b08a', 12));
export const hairyEggs = mix(
  270,
  230,
  many(3, (i) => {
    // The middle egg stands 26 higher than its neighbours: 54, 100, then 135, 74, then 216, 100.
    const [x, y] = [54 + i * 81, 100 - (i % 2) * 26];
    // Each hair starts 40 above the egg's middle and is turned around that middle by (k - 3) * 27
    // degrees, so seven of them fan out from -81 to 81.
    const curl = (k: number): string => move(line('M0 -40q-10 -10 0 -18t0 -16', C.night, 5), x, y, 1, (k - 3) * 27);
    return oval(x, y + 8, 40, 56, '#e8bd85') + oval(x - 14, y - 8, 8, 14, light(0.6)) + many(7, curl);
  }),
  path('M6 140Q135 170 264 140Q250 228 135 228T6 140', C.white) + line('M14 142Q135 170 256 142', C.red, 18),
  [e('hot-pepper'), 226, 140, 76],
  [e('hot-pepper'), 100, 154, 64, 60],
);
/**
 * The remainders scatter the six spots without chance, so the picture is the same each time: the
 * first three lie at 110, 104, then 147, 157, then 184, 130.
 */
export const oldHam = mix(
  260,
  290,
  plate(130, 266, 124),
  [e('poultry-leg'), 130, 164, 210],
  many(6, (i) => oval(110 + ((i * 37) % 90), 104 + ((i * 53) % 80), 13, 10, '#9fc29a')),
  [e('spider-web'), 54, 130, 104],
  path('M96 70Q152 0 208 70Z', C.red) + oval(152, 74, 72, 14, C.navy) + oval(152, 30, 10, 10, C.amber),
  move(rect(-108, -31, 216, 62, C.butter, 4) + letters('光绪三年', 0, 0, 51), 144, 240, 1, -6),
);
/** Boxes with lids, one on the other. */
export const boxes = (...colors: string[]): Art =>
  art(
    170,
    colors.length * 70,
    colors
      .map(
        (color, i) =>
          rect(10, i * 70 + 12, 150, 58, '#f2fdff', 12) +
          rect(22, i * 70 + 32, 126, 30, color, 10) +
          rect(2, i * 70, 166, 18, '#4fa9c4', 8),
      )
      .join(''),
  );
/**
 * The sticks lean by -10, -3, 4 and 11 degrees from feet at height 262. The cup has to follow
 * them, since it hides the feet from 176 down.
 */
export const skewers = art(
  130,
  280,
  many(4, (i) =>
    move(
      line('M0 0V-250', C.oak, 6) + many(4, (k) => rect(-13, -240 + k * 34, 26, 28, k % 2 ? '#f3c9b8' : '#d9604c', 8)),
      50 + i * 10,
      262,
      1,
      i * 7 - 10,
    ),
  ) + path('M20 176H110L100 280H30Z', C.steel),
);
/**
 * The front is translucent, so vegetables placed before it in the prefab still show through.
 */
export const crisper = art(
  700,
  90,
  rect(0, 0, 700, 90, 'rgba(108,195,216,0.8)', 16) + rect(0, 0, 700, 14, light(0.7), 7),
);
/**
 * The potato comes last because it covers the feet of the three trunks, whose tops are hidden by
 * the crowns.
 */
export const grove = mix(
  240,
  300,
  line('M90 240Q70 160 60 100M130 230V70M160 240Q190 180 190 130', '#b9a3d6', 12),
  [e('herb'), 54, 86, 100, -40],
  [e('deciduous-tree'), 130, 62, 124],
  [e('herb'), 196, 120, 90],
  [e('potato'), 124, 236, 140, 40],
);
/**
 * The fish lean outwards by -18, 0 and 18 degrees and come before the pie, which covers their
 * lower ends so that they seem to stick out of it.
 */
export const stargazy = mix(
  280,
  220,
  many(3, (i) =>
    move(
      path('M-30 60Q-42 -30 -14 -74L0 -50L14 -74Q42 -30 30 60Z', '#6f8fb3') +
        line('M-30 10Q0 28 30 10', C.navy, 5) +
        oval(6, -22, 15, 15, C.white) +
        oval(6, -27, 6, 6, C.night),
      66 + i * 74,
      90 - (i % 2) * 12,
      1,
      (i - 1) * 18,
    ),
  ),
  oval(140, 150, 134, 36, '#e9b35c') +
    path('M10 156Q140 200 270 156L246 216H34Z', C.oak) +
    line('M60 136l30 36M120 126l30 50M180 128l30 40', C.oak, 7),
);
/**
 * The contents go between the jar and its lid and gloss, so they appear to be behind the glass.
 */
const pickled = (...inside: (Part | string)[]): Art =>
  mix(
    190,
    260,
    rect(8, 36, 174, 222, '#d6e39a', 40),
    ...inside,
    rect(30, 6, 130, 40, C.red, 10) + line('M28 90V200', light(0.6), 10),
  );
export const pickles = pickled([e('leafy-green'), 96, 150, 140], [e('hot-pepper'), 126, 206, 64]);
export const socks = pickled([e('leafy-green'), 70, 120, 100], [e('socks'), 104, 170, 140]);
/**
 * The mouse precedes the lettuce and the upper slice, which lie over it like a blanket and leave
 * its face free.
 */
export const sleeper = mix(
  270,
  180,
  plate(135, 156, 130),
  rect(30, 116, 210, 34, '#f0c98a', 14),
  [e('mouse-face'), 62, 92, 100, -30],
  line('M220 110q50 0 36 -50', C.pink, 8) +
    path('M92 80H240q10 44 -20 40q-16 16 -32 0q-16 16 -32 0q-16 16 -32 0q-30 10 -32 -40', C.leaf) +
    rect(96, 54, 146, 38, '#f0c98a', 16) +
    letters('z Z', 90, 28, 56, C.navy),
);
export const jelly = (...inside: (Part | string)[]): Art =>
  mix(
    220,
    190,
    plate(110, 166, 108),
    path('M26 160L50 30Q110 6 170 30L194 160Q110 180 26 160', '#ffc266'),
    ...inside,
    line('M60 50L48 130', light(0.6), 9),
  );
/**
 * Teeth 0 to 4 form the upper row at 80 and 5 to 9 the lower one at 108. Both rows overlap their
 * gums and leave a gap of 5 between them.
 */
export const dentures = jelly(
  rect(58, 62, 108, 34, C.rose, 17) +
    rect(58, 116, 108, 32, C.rose, 16) +
    many(10, (i) => rect(64 + (i % 5) * 19.5, i < 5 ? 80 : 108, 17, 23, C.white, 5)),
);
/**
 * The slipper is drawn upright around the origin, so sole, tread and strap turn together by -48
 * degrees.
 */
export const sole = mix(
  280,
  230,
  plate(140, 206, 136),
  move(
    path('M0 -104Q60 -104 56 -30Q40 20 44 64Q42 106 0 106T-42 64Q-36 20 -54 -30Q-60 -104 0 -104', '#9c4a34', {
      stroke: '#e8bd85',
      'stroke-width': 8,
    }) +
      line('M-26 40l50 -14M-26 64l50 -14M-20 86l42 -12', C.walnut, 7) +
      line('M-48 14Q-36 -40 0 -66Q38 -40 48 14', C.blue, 17) +
      oval(0, -68, 11, 11, C.navy),
    136,
    122,
    1,
    -48,
  ),
  [e('herb'), 70, 186, 70],
  [e('tomato'), 236, 186, 44],
);
export const inspector = doll('man', {
  wear: 'doctor',
  hat: 'shower',
  mood: 'sick',
  arms: ['mouth', 'show'],
  holds: { right: 'magnifier' },
});
export const owner = doll('uncle', { wear: 'apron', hat: 'chef', mood: 'proud', arms: ['thumb', 'thumb'] });

export const cover = photo(
  '#141c36',
  rect(120, 36, 140, 196, ICE, 14) + line('M124 100H256M124 166H256', '#4fa9c4', 6),
  [e('leafy-green'), 190, 72, 52],
  [e('cheese-wedge'), 210, 140, 48],
  fumes(196, 226),
  [inspector, 86, 154, 124],
);
