/*
 * Draws the farm by the sea, its chickens and its decoys for the level's prefab. The background is
 * measured from its top left corner with y downwards, while the exported heights are in the
 * level's own coordinates, centred with y upwards: RIDGE 630 is y 270 in the drawing, and YARD 130
 * is y 770, the foot of the barn. Whoever moves the barn or the washing line must move those
 * heights as well. Several pictures are made to replace or overlay one another during play, so
 * they share frames, poses or parts.
 */
import {
  arrow,
  art,
  bush,
  C,
  cloud,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  fence,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  pine,
  rect,
  repaint,
  stand,
  table,
  tag,
  tree,
  word,
} from '#art/kit/index.ts';

/** The barn's ridge, where the yard's things stand, the washing line, the table's top and the beach. */
export const [RIDGE, YARD, LINE, TABLE, BEACH] = [630, 130, 40, -440, -610];

/**
 * Fills everything from a slanting shoreline down to the bottom edge, so later calls cover earlier
 * ones. The white one starts 22 above the first blue, and only that strip remains visible as foam.
 */
const waves = (y: number, color: string): string =>
  path(`M0 1800V${y + 190}Q420 ${y + 200} 760 ${y + 70}T1500 ${y - 60}V1800z`, color);
/** Down from the barn over lawn and beach into the sea. */
export const farm = mix(
  1500,
  1800,
  rect(0, 0, 1500, 800, '#9fdcff') + oval(1400, 90, 130, 130, '#fff1b8'),
  [cloud(), 900, 330, 300],
  [cloud(), 110, 110, 260],
  path('M600 640Q900 380 1200 500T1500 440V800H600z', '#8fd0a0') + path('M0 660Q700 560 1500 620V1400H0z', '#a5dc62'),
  stand(tree(C.leaf, C.red), 880, 590, 190),
  stand(pine(), 1420, 560, 110),
  [fence(), 1000, 590, 440],
  [fence(), 1400, 590, 440],
  path('M360 760Q520 900 800 930T900 1300H1090Q1200 900 860 830T540 760z', '#e8d29a'),
  rect(70, 400, 700, 370, '#dba56a') +
    line(
      many(11, (i) => `M${110 + i * 62} 440V764`),
      dark(0.12),
      5,
    ),
  path('M130 270H710L810 440H30z', '#6b4a5e') + line('M100 326H742M66 384H776', light(0.16), 6),
  rect(330, 560, 220, 210, C.paper, 6) +
    rect(346, 576, 188, 194, '#5a3540') +
    path('M346 770q40-70 94-40t94 0v40z', C.amber),
  [tag('海景养鸡场', C.jade), 440, 498, 330],
  path('M0 1270Q500 1200 900 1250T1500 1160V1800H0z', '#ffe6ad'),
  waves(1490, C.white) + waves(1512, '#63cdf0') + waves(1630, '#35b2e6'),
  line('M820 1700q30 20 60 0t60 0M360 1760q30 20 60 0t60 0M1330 1540q30 20 60 0t60 0', light(0.6), 8),
  line('M50 850V1150M720 850V1150', C.wood, 18) + line('M50 862H720', C.white, 6),
  [bush(), 1420, 1130, 240],
  [e('spiral-shell'), 380, 1570, 70],
  [e('crab'), 270, 1610, 100],
  line(
    many(9, (i) => `M${90 + i * 157} ${1170 - ((i * 53) % 130)}l8-26l10 26l12-20`),
    '#7fbf45',
    7,
  ),
  // On the barn, and the nests that were left in a hurry
  line('M96 440v36M150 440v50', C.walnut, 5),
  [e('ear-of-corn'), 100, 500, 70, 130],
  [e('garlic'), 152, 506, 56],
  [e('empty-nest'), 330, 806, 96],
  [e('empty-nest'), 440, 812, 96],
  [e('feather'), 560, 816, 56, 40],
  [e('feather'), 880, 900, 56, -20],
  stand(e('sunflower'), 840, 790, 120),
  stand(e('dog'), 440, 756, 140),
  stand(e('tulip'), 1130, 860, 70),
  stand(e('tulip'), 1440, 840, 70),
  // On the beach and in the water
  stand(e('umbrella-on-ground'), 110, 1660, 160),
  [e('volleyball'), 500, 1560, 70],
  [e('thong-sandal'), 1400, 1370, 70],
  [e('sailboat', { '#00a6ed': 'none' }), 900, 1660, 180],
  [e('ring-buoy'), 260, 1750, 90],
  [e('tropical-fish'), 1060, 1750, 76],
);

/**
 * The rooster and the head below are reused across most of the chicken pictures, so a change to
 * either shows in many places.
 */
const rooster = e('rooster');
const head = e('chicken');
export const gull = art(200, 90, line('M14 50Q60 0 100 62Q140 0 186 50', C.white, 18) + oval(100, 64, 16, 14, C.white));
/**
 * Order does the work here: the fuselage covers the lower part of the head, which then seems to
 * sit in a cockpit, and the goggles come last to lie over the eyes.
 */
export const jet = mix(
  320,
  210,
  path('M262 128l56 14-56 16z', C.orange) + path('M206 124L256 54h24L264 134z', '#66798f'),
  [head, 124, 70, 130],
  path('M4 146Q70 104 150 110L268 122V164H90z', '#8a9db3') + path('M110 146H206L240 206H206z', '#66798f'),
  line('M84 62h70', C.walnut, 10) + oval(98, 62, 17, 15, C.sky) + oval(136, 62, 17, 15, C.sky),
);
/** Not a feather will it part with. */
export const vane = mix(
  200,
  240,
  line('M100 170V236M30 200H170M48 186l-20 14l20 14', '#5d6675', 10),
  [repaint(rooster, (color) => (color < '#40' ? color : color < '#e0' ? '#6d7786' : '#98a3b3')), 100, 92, 180],
  many(4, (i) => oval(62 + i * 22, 112 + (i % 2) * 8, 5, 5, C.white)),
  [e('locked'), 138, 110, 56],
);
/**
 * The rooster is tilted by 50 degrees and drawn last, so it hangs on behind the bar, in front of
 * the dust.
 */
export const tractor = mix(
  400,
  240,
  [e('tractor'), 110, 130, 220],
  line('M210 180L290 190', C.walnut, 8),
  [e('dashing-away'), 364, 204, 70],
  [rooster, 310, 160, 150, 50],
);
export const farmer = doll('grandpa', {
  hat: 'straw',
  wear: 'overalls',
  arms: ['head', 'down'],
  holds: { right: 'basket' },
  mood: 'wronged',
});
export const washer = mix(
  200,
  250,
  path('M56 50q-14-48 22-38q22-26 42 0q38-8 24 38z', C.red) + line('M70 220v22l-18 4M130 220v22l18 4', C.amber, 10),
  rect(14, 44, 172, 182, '#eef2f8', 18) +
    oval(62, 78, 10, 10, C.ink) +
    oval(138, 78, 10, 10, C.ink) +
    path('M84 80h32l-16 26z', C.amber),
  oval(100, 160, 54, 54, C.silver) + oval(100, 160, 42, 42, '#63cdf0') + line('M72 166q14-16 28 0t28 0', C.white, 7),
);

/**
 * Sits over the middle of a sock's cuff, and is shared so that the plain socks and the odd one
 * hang alike.
 */
const peg = rect(80, 0, 16, 40, C.oak, 5);
/**
 * Drawn in a frame of 180 by 250, the same as the clawed sock, so that they line up on the washing
 * line at equal width.
 */
export const sock = (color: string) =>
  art(
    180,
    250,
    path('M56 14h66v166q0 40-36 48l-46 10q-34-8-22-40l38-26z', color) + rect(56, 14, 66, 30, light(0.7)) + peg,
  );
/**
 * Cuff, peg and frame follow the plain sock; below y 144 the leg turns into a chicken's foot.
 */
export const clawSock = art(
  180,
  250,
  rect(56, 14, 66, 130, C.paper) +
    rect(56, 14, 66, 30, C.red) +
    line('M89 130V190L30 216M89 190L70 238M89 190L140 228', C.orange, 22) +
    line('M80 146h18M80 162h18M80 178h18', dark(0.3), 4) +
    peg,
);
export const shirt = e('t-shirt');

export const picnic = table(C.oak, 620, 150);
/**
 * The drumsticks come before the carton so that it hides their lower ends. At the prefab's width
 * of 180 the picture is 208 high, the size given there to the ring that stays behind.
 */
export const bucket = mix(
  190,
  220,
  [e('poultry-leg'), 56, 56, 100, -20],
  [e('poultry-leg'), 134, 56, 100, 70],
  path('M18 76H172L150 218H40z', C.amber) + rect(10, 68, 170, 22, C.paper, 10),
  [head, 95, 152, 100],
);
/**
 * Just the head, shown above the bucket while the player holds it.
 */
export const peeking = mix(190, 130, [head, 95, 65, 130]);
/**
 * Shared by the bottle and by the chicken that comes out of it, so that the two are recognisably
 * the same root.
 */
const ginseng = mix(
  140,
  220,
  line('M70 40V14M70 30L40 12M70 30l30-18', C.green, 9) + oval(70, 10, 11, 10, C.red),
  line('M50 100L12 120L6 150M90 100l38 20l6 30M60 140L40 184L46 214M80 140l22 44l-6 30', '#ecc78c', 15) +
    oval(70, 96, 36, 60, '#ecc78c'),
);
/**
 * The layers go from glass to liquid, root, face and label. The label starts at y 200 and covers
 * the root's feet, which reach down to 230.
 */
export const broth = mix(
  200,
  270,
  rect(14, 30, 172, 238, '#e3f4f6', 36) + rect(22, 96, 156, 164, '#d9913d', 30),
  [ginseng, 100, 120, 140],
  [faceOf('asleep'), 100, 92, 66],
  rect(20, 200, 160, 56, C.red, 8),
  [word('人参水', { size: 48, color: C.white }), 100, 228],
);
/**
 * Takes the place of bucket and bottle once the one has been dropped on the other.
 */
export const tonic = mix(
  240,
  340,
  [ginseng, 120, 200, 180],
  line('M96 180h30M110 206h34M98 230h26', dark(0.2), 5),
  [head, 116, 84, 160],
  [e('anger-symbol'), 206, 50, 60],
);
/**
 * The bowl is drawn over the rooster and the broth over the bowl, so that the bird sits in the
 * soup rather than behind it.
 */
export const soup = mix(
  220,
  250,
  [rooster, 110, 96, 190],
  [e('sweat-droplets'), 176, 40, 70],
  path('M6 140H214Q210 220 150 238V250H70V238Q10 220 6 140z', C.white) +
    oval(110, 142, 104, 16, C.amber) +
    line('M34 190H186', C.blue, 9),
  many(4, (i) => oval(50 + i * 40, 142, 9, 5, C.green)),
);

/**
 * The doll's markup goes in unplaced, so the arm and dumbbell are drawn in the doll's own
 * coordinates. The right arm is posed behind the back to make room for this hand-drawn one.
 */
export const athlete = mix(
  380,
  450,
  doll('man', { hair: 'crew', wear: 'vest', build: 'stout', arms: ['hip', 'behind'], mood: 'smug' }).svg,
  line('M200 280L250 340', C.skin, 30) +
    line('M216 356H300', C.steel, 12) +
    rect(204, 326, 24, 60, C.navy, 8) +
    rect(286, 326, 24, 60, C.navy, 8) +
    oval(256, 352, 20, 20, C.skin),
  [arrow(C.orange), 320, 270, 90, -90],
);
/**
 * Uses the athlete's frame of 380 by 450, so that laying it over him at the same centre and width
 * puts the raised arm on his shoulder. The heads come first and peep out from behind the muscle.
 */
export const biceps = mix(
  380,
  450,
  [head, 258, 216, 92],
  [head, 306, 226, 84, 0, true],
  line('M206 296H340', C.skin, 70) +
    oval(276, 290, 74, 50, C.skin) +
    line('M346 300L356 180', C.skin, 46) +
    oval(352, 160, 28, 28, C.skin) +
    line('M230 306q50 26 96-6', C.shade, 6),
);
/**
 * The athlete with the arm already laid over him, for places that show a single picture; the level
 * keeps the two apart so that the arm can appear later.
 */
export const flexed = mix(380, 450, athlete.svg, biceps.svg);

/**
 * The label is a white patch over the horse. The stacked pictures below use the plain animal
 * without it.
 */
export const horse = mix(280, 280, [e('horse'), 140, 140, 280], rect(126, 124, 70, 56, C.white, 8), [
  word('技师', { size: 32, color: C.red }),
  161,
  152,
]);
export const shark = mix(280, 250, [e('shark'), 140, 120, 260], [e('lotion-bottle'), 70, 190, 90, -20]);
/**
 * Plain animals for the stack that forms when the sock meets the horse or the shark. The prefab
 * places each one separately, because the script shows only those that have already met.
 */
export const rider = { horse: e('horse'), shark: e('shark'), rooster };
/**
 * Stands for the pair of sock and horse while the shark is still missing.
 */
export const horseback = mix(280, 340, [e('horse'), 140, 210, 260], [rooster, 170, 120, 160]);
/**
 * The completed trio: it replaces the pair and the third animal when they meet. The rooster lies
 * across the table, so it is drawn after the table's top, and the towel after the rooster.
 */
export const massage = mix(
  420,
  320,
  [e('horse'), 320, 120, 210],
  [e('shark'), 96, 110, 190, 0, true],
  rect(60, 266, 18, 54, C.wood) + rect(340, 266, 18, 54, C.wood) + rect(36, 236, 346, 42, C.pink, 18),
  [rooster, 200, 182, 180, -24],
  rect(196, 168, 70, 70, C.white, 12),
  [e('two-hearts'), 200, 56, 76],
);
export const camera = mix(
  200,
  320,
  line('M100 180L44 304l-26 8M44 304l16 12M100 180l56 124l26 8M156 304l-16 12M100 180V314', C.orange, 11),
  path('M60 70q-16-56 22-44q20-28 40 0q36-8 18 44z', C.red) + path('M24 106L0 126l24 16z', C.orange),
  [e('camera'), 108, 116, 180],
  path('M44 180q-14 44 10 44t10-44z', C.red),
);
export const tourist = doll('aunt', { on: ['sunglasses'], hat: 'scarf', arms: ['hip', 'cheer'], mood: 'happy' });
/**
 * The doll is cropped at y 200 and the ring spans 176 to 224, so the ring hides the cut.
 */
export const swimmer = mix(
  260,
  230,
  cropped(
    mix(260, 200, [doll('uncle', { wear: 'trunks', arms: ['cheer', 'cheer'], mood: 'terrified' }), 130, 140, 220]),
  ).svg,
  rect(46, 176, 168, 48, C.rose, 24),
);

export const cover = photo(
  '#9fdcff',
  rect(0, 190, 300, 80, '#a5dc62'),
  [fence(), 200, 170, 220],
  [farmer, 110, 150, 150],
  [e('empty-nest'), 224, 210, 80],
);
