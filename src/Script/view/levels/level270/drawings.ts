/*
 * Draws the pictures of a terraced village: the landscape, the ordinary things in it, their
 * strange counterparts, the cover and a web page. Small helpers return pieces of SVG or whole
 * pictures, and larger pictures are layered from these, with later entries lying over earlier
 * ones. Several pieces are shared, such as the farmhouse, the farmer and the flower's stem, so a
 * change to one shows in more than one picture. Positions are in the units of the picture's own
 * box, with y growing downwards.
 */
import {
  type Art,
  art,
  bush,
  C,
  cloud,
  cropped,
  dark,
  doll,
  emoji as e,
  fence,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  puppet,
  put,
  rect,
  stand,
  tree,
  word,
} from '#art/kit/index.ts';

/**
 * One step of the hillside: a brown bank and the field below it. Both shapes reach down to the
 * picture's lower edge, so terraces have to be drawn from the top of the hill to the bottom, or a
 * higher one would cover those below.
 */
const terrace = (y: number, bend: number, color: string): string => {
  // The curve swings by half the bend to one side and then, as T mirrors the control point,
  // equally to the other. For top 520 and bend 50 it dips to 545 near x 380 and rises to about 495
  // in the second half.
  const edge = (top: number): string => `M0 ${top}Q380 ${top + bend} 760 ${top}T1500 ${top}V1800H0z`;
  // The bank is the same curve 56 higher, so a strip of that height stays visible above the field.
  // The dashes lie 24 above the field's edge, and their sine turns over near x 780, close to where
  // the curve crosses at 760, so they follow the bend.
  return (
    path(edge(y - 56), '#9a6a48') +
    line(
      many(15, (i) => `M${30 + i * 100} ${y - 24 + Math.sin(i / 2.4) * bend * 0.5}h40`),
      dark(0.14),
      12,
    ) +
    path(edge(y), color)
  );
};
/**
 * Each tuft is three strokes from one foot at y, and the tufts stand 56 apart: nine from x 50 have
 * their last foot at 498.
 */
const shoots = (x: number, y: number, count: number): string =>
  line(
    many(count, (i) => `M${x + i * 56} ${y}l-12-30m12 30v-38m0 38l12-30`),
    C.green,
    6,
  );
/**
 * Stands both in the landscape and on the cover.
 */
const farmhouse = mix(
  300,
  200,
  rect(24, 70, 252, 130, C.paper) +
    path('M0 84L44 14H256L300 84z', C.navy) +
    rect(124, 112, 54, 88, C.walnut) +
    rect(52, 112, 46, 44, C.sky) +
    rect(204, 112, 46, 44, C.sky),
);
/** Terraces from the pasture at the top down to the village street. */
export const terraces = mix(
  1500,
  1800,
  rect(0, 0, 1500, 400, '#c4ecf5') +
    path('M0 260Q120 20 260 200Q400 0 560 220Q800 60 960 210Q1120-20 1280 190Q1400 80 1500 200V400H0z', '#8fc9b8'),
  [cloud(), 700, 80, 200],
  path('M0 250Q400 170 800 260T1500 250V1800H0z', '#a9d66b'),
  stand(farmhouse, 900, 290, 190),
  terrace(520, 50, '#9fdbe3'),
  shoots(50, 620, 9) + shoots(80, 800, 3) + shoots(950, 590, 10) + line('M300 690h90M1000 700h60', light(0.6), 7),
  terrace(900, -46, '#c99a62'),
  line(
    many(4, (i) => `M30 ${1090 + i * 34}h${330 + i * 30}`),
    dark(0.16),
    12,
  ),
  terrace(1320, 36, '#b9dc7c'),
  path('M0 1640Q700 1590 1500 1660V1800H0z', '#e8dcc0'),
  stand(tree(), 770, 380, 150),
  stand(tree(), 60, 290, 110),
  [e('duck'), 940, 760, 80],
  stand(fence(C.oak), 960, 1440, 400),
  stand(fence(C.oak), 1330, 1440, 360),
  oval(1120, 1504, 130, 30, '#9a6a48') + oval(810, 1500, 70, 14, dark(0.12)),
  stand(bush(), 500, 1420, 150),
);

// The pasture
export const sheep = e('ewe');
/**
 * The amber triangle begins at y 34 while the white body starts at 30, so the two overlap and
 * leave no gap.
 */
export const drone = mix(
  280,
  230,
  line('M40 50H240M40 50V26M240 50V26', C.navy, 12) +
    oval(44, 20, 44, 8, C.steel) +
    oval(236, 20, 44, 8, C.steel) +
    rect(94, 30, 92, 54, C.white, 22) +
    oval(140, 60, 13, 13, C.blue),
  path('M90 34L140 0L190 34z', C.amber) +
    line('M140 84v30', C.navy, 8) +
    line('M140 110L90 150', C.walnut, 10) +
    line('M90 150q-50 10-30 40t-50 34', C.walnut, 5),
  [e('megaphone'), 196, 122, 84],
);
/**
 * Twelve petals turned by 30 degrees each close the full ring around 90, 90. They reach from 36 to
 * 88 away from that point, and the head comes last to cover their inner ends, so it needs to be
 * about 50 in radius and centred there.
 */
const flower = (head: string): Art =>
  art(
    180,
    300,
    line('M90 130V296', C.green, 12) +
      oval(56, 230, 34, 14, C.green) +
      oval(124, 256, 34, 14, C.green) +
      many(12, (i) => move(oval(0, -62, 16, 26, C.yellow), 90, 90, 1, i * 30)) +
      head,
  );
export const sunflower = flower(oval(90, 90, 50, 50, C.walnut));
/**
 * The panel spans 38 to 142 across and 42 to 138 down, so it is centred on 90, 90 like the round
 * head. Stem, leaves and petals are the same as the sunflower's, which leaves the head and the
 * bulb as the difference to find.
 */
export const solar = flower(
  rect(38, 42, 104, 96, '#2b4fa8', 6) +
    line('M38 42h104v96H38zM72 42v96M108 42v96M38 74h104M38 106h104', C.sky, 4) +
    put(e('light-bulb'), 142, 206, 70),
);

// The paddy
export const planter = doll('aunt', {
  hat: 'straw',
  wear: 'flowery',
  arms: ['hip', 'give'],
  holds: { right: [e('seedling'), 80] },
});
/**
 * Legs and arms come before the body, which hides their upper ends: the legs start at 270 and the
 * body reaches down to 280.
 */
export const robot = mix(
  260,
  340,
  line('M100 270v56M160 270v56', C.steel, 24) +
    oval(130, 326, 80, 12, light(0.6)) +
    line('M80 200L30 240M180 200l44 50', C.steel, 20) +
    rect(74, 170, 112, 110, C.silver, 18) +
    rect(100, 196, 60, 30, C.jade, 6),
  [e('robot'), 130, 110, 150],
  path('M30 72L130 4L230 72z', C.amber),
  [e('seedling'), 226, 266, 70],
  [e('seedling'), 34, 226, 64],
);
/**
 * The cable is drawn over the animal but before the plug and the charging post, so that these hide
 * its two ends, at 262, 150 and at 342, 160.
 */
export const buffalo = mix(
  420,
  280,
  [e('water-buffalo'), 140, 150, 280],
  line('M262 150q30 110 70 70t10-60', C.ink, 9) +
    rect(246, 134, 32, 26, C.white, 6) +
    rect(326, 50, 90, 226, C.white, 16) +
    rect(338, 66, 66, 84, C.jade, 8),
  [e('high-voltage'), 371, 108, 64],
  rect(120, 110, 84, 44, C.white, 8) + rect(204, 122, 8, 20, C.white) + rect(126, 116, 24, 32, C.red, 4),
);
/**
 * Each of the 11 steps lies 36 lower, starts 3.5 further left and is 7 wider, so all stay centred
 * on x 130; the last runs from 37 to 223. The handrails come after the passenger and pass in front
 * of him.
 */
export const escalator = mix(
  260,
  460,
  path('M70 60H190L230 460H30z', C.steel) +
    line(
      many(11, (i) => `M${72 - i * 3.5} ${84 + i * 36}h${116 + i * 7}`),
      C.yellow,
      5,
    ),
  [doll('grandpa', { hat: 'straw', arms: ['hip', 'carry'], holds: { right: 'basket' }, mood: 'proud' }), 130, 220, 180],
  line('M66 40L20 430V452M194 40l46 390v22', C.sky, 26) +
    line('M58 50q0-30 12-20M58 50L12 436M202 50l46 386', C.ink, 11),
);

// The field
export const cabbages = mix(
  420,
  110,
  oval(210, 92, 210, 18, dark(0.18)),
  ...[60, 160, 260, 360].map((x): Part => [e('leafy-green'), x, 52, 100, -40]),
);
/**
 * The driver comes before the red body and the wheels after it; this order seats her in the car
 * instead of on top of it.
 */
export const racer = mix(
  480,
  240,
  line('M150 170H70L30 110M70 170l-10 40', C.walnut, 14) +
    path('M20 200H100L50 238z', C.steel) +
    many(3, (i) => oval(20 + i * 30, 170 - (i % 2) * 30, 12, 10, C.walnut)),
  [cropped(mix(300, 250, doll('granny', { on: ['sunglasses'], hat: 'scarf', mood: 'happy' }).svg)), 280, 70, 160],
  path('M130 200V130H230L250 140H330L350 96L380 140Q470 150 476 200z', C.red) +
    rect(120, 104, 70, 12, C.ink, 5) +
    rect(150, 112, 10, 20, C.ink) +
    oval(456, 168, 14, 8, C.butter),
  many(2, (i) => oval(200 + i * 200, 200, 38, 38, C.ink) + oval(200 + i * 200, 200, 19, 19, C.yellow)),
);
/** After so many blows: what was dug out lies higher beside it, and something black comes up. */
export const hole = (blows: number): Art =>
  art(
    300,
    130,
    path(`M190 100Q236 ${66 - blows * 22} 290 100z`, '#9a6a48') +
      oval(120, 90, 60 + blows * 16, 22 + blows * 4, '#7a4b33') +
      oval(120, 87, 36 + blows * 14, 10 + blows * 4, blows < 2 ? '#5a3626' : '#1c1526') +
      many(blows, (i) => oval(30 + i * 90, 118 - (i % 2) * 6, 14, 6, '#1c1526')),
  );
const hoe = art(130, 130, line('M16 118L104 26', C.oak, 11) + path('M86 8Q124 20 122 66L104 54L78 26z', C.steel));
/**
 * This one figure is used for the moving digger and for the still picture of the strike, so both
 * keep the same look.
 */
const farmer = doll('uncle', {
  hat: 'straw',
  arms: ['hip', 'give'],
  holds: { right: [hoe, 150, 0, 0.3, 0.7] },
  mood: 'hot',
});
/**
 * The clip names are those the prefab and the level script play. Move has the same 0.7 as the
 * script's BLOW, after which the script switches to Idle or Rich; change the two together, or the
 * stroke is cut short or ends too early.
 */
export const digger = puppet(farmer, { Idle: 'idle', Move: ['dig', 0.7], Rich: { does: 'cheer', on: ['soot'] } });
/**
 * The lettering comes last, since the black of the fountain would cover it otherwise.
 */
export const gusher = mix(
  240,
  380,
  path(
    'M96 380Q110 200 80 130Q10 150 10 90Q30 20 90 40Q120-10 160 36Q230 20 232 96Q220 150 160 130Q130 200 146 380z',
    '#1c1526',
  ) +
    line('M60 76q16-18 36-8M118 170v120', light(0.35), 8) +
    many(4, (i) => oval(20 + i * 66, 190 + (i % 3) * 40, 9, 15, '#1c1526')),
  [word('石油', { size: 56, color: C.yellow }), 124, 88],
);
/**
 * The farmer spans x 5 to 235 and the fountain 160 to 380, so they overlap by 75, with the
 * fountain in front.
 */
export const strike = mix(380, 380, [farmer, 120, 200, 230], [gusher, 270, 190, 220]);

// The street
export const shop = mix(
  400,
  400,
  rect(20, 60, 14, 340, C.walnut) + rect(366, 60, 14, 340, C.walnut),
  [
    cropped(mix(300, 340, doll('granny', { hat: 'headphones', arms: ['wave', 'heart'], mood: 'happy' }).svg)),
    120,
    190,
    210,
  ],
  path('M0 84L30 0H370L400 84z', C.red),
  [word('王婶小卖部', { size: 56, color: C.white }), 200, 44],
  [e('laptop'), 280, 236, 160],
  [e('shopping-cart'), 280, 216, 56],
  oval(338, 166, 30, 24, C.red),
  [word('99', { size: 34, color: C.white }), 338, 166],
  rect(0, 300, 400, 100, C.oak, 8),
  ...[70, 200, 330].map((x): Part => [e('package'), x, 350, 96]),
);
export const hen = e('rooster');
/**
 * Shows the same rooster as hen, so the tie, the case and the machine make the difference. Tie and
 * case follow the bird in the list because they lie over it.
 */
export const clockingIn = mix(
  290,
  260,
  rect(50, 120, 16, 140, C.steel) + rect(0, 0, 124, 140, C.navy, 14) + rect(12, 12, 100, 60, C.mint, 6),
  [word('打卡', { size: 44, color: C.ink }), 62, 42],
  [e('check-mark-button'), 62, 104, 48],
  [e('rooster'), 196, 166, 180],
  [e('necktie'), 160, 170, 50],
  [e('briefcase'), 246, 222, 72],
);
export const pig = e('pig');
/**
 * The green slices sit at x 86 and 154, 34 to either side of the face's middle at 120; moving the
 * face means moving them and the pale mask too.
 */
export const pampered = mix(
  240,
  260,
  [e('pig-face'), 120, 116, 200],
  oval(120, 96, 72, 40, light(0.75)) +
    many(2, (i) => oval(86 + i * 68, 98, 25, 25, C.green) + oval(86 + i * 68, 98, 19, 19, '#d6f0a8')) +
    oval(120, 36, 60, 26, C.white) +
    oval(150, 16, 26, 16, C.white),
  path('M6 196H234L214 260H26z', C.oak) + many(6, (i) => oval(24 + i * 38, 194, 24, 16, C.white)),
);
/**
 * Serves as a decoy in the scene and as the figure on the cover.
 */
export const visitor = doll('man', {
  wear: 'suit',
  on: ['glasses'],
  arms: ['carry', 'head'],
  holds: { left: 'luggage' },
  mood: 'surprised',
});

/**
 * The three hills all reach down to 260, so each covers the lower part of the one before and their
 * order sets which is nearest.
 */
export const cover = photo(
  '#c4ecf5',
  path('M0 120Q150 70 300 130V260H0z', '#a9d66b') +
    path('M0 170Q150 130 300 180V260H0z', '#9fdbe3') +
    path('M0 210Q150 180 300 220V260H0z', '#c99a62'),
  [farmhouse, 210, 96, 110],
  [visitor, 96, 160, 120],
);

// The shop's page
const GOODS = [
  ['egg', '土鸡蛋', '已售十万+'],
  ['ear-of-corn', '黏玉米', '已售八万+'],
  ['wind-face', '村口的风', '已售罄'],
  ['rooster', '公鸡叫早', '包月九块九'],
] as const;
/**
 * The goods are laid out by their place in GOODS, two to a row. The page has room for two rows
 * above the closing line at 812.
 */
export const page = mix(
  620,
  860,
  rect(0, 0, 620, 860, C.mist, 28) + rect(0, 0, 620, 130, C.orange, 28),
  [word('新农村 · 王婶旗舰店', { size: 52, color: C.white }), 310, 66],
  ...GOODS.flatMap(([icon, name, sold], i): (Part | string)[] => {
    // x is the middle of a card and y its top edge. The fourth item, i = 3, gets x 162 + 296 = 458
    // and y 150 + 316 = 466, and its card ends at 762.
    const [x, y] = [162 + (i % 2) * 296, 150 + Math.floor(i / 2) * 316];
    // Cards of 276 by 296 on steps of 296 and 316 leave 20 between neighbours and 24 at the page's
    // sides.
    return [
      rect(x - 138, y, 276, 296, C.white, 18),
      [e(icon), x, y + 92, 150],
      [word(name, { size: 44 }), x, y + 204],
      [word(sold, { size: 34, color: C.red }), x, y + 256],
    ];
  }),
  [word('点一下关闭', { size: 34, color: C.plum }), 310, 812],
);
