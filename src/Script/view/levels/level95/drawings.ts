/*
 * Draws a hillside village with a winding path and the figures, goods and creatures that belong at
 * its four bends. The heights of the bends are fixed first and the path is drawn to agree with
 * them; the pieces then follow from the summit down to the foot. Spirits are made from plain
 * things by adding a face, limbs or a tail, and several share a helper with their ordinary
 * neighbours, so that the two differ only in what gives the spirit away. The cover is built from
 * stock figures and does not use the hill.
 */
import {
  type Art,
  art,
  C,
  cobweb,
  dark,
  doll,
  emoji as e,
  faceOf,
  fit,
  jar,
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
  sign,
  smoke,
  stand,
  taoist,
  tree,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** The four bends of the path, from the top one down. */
export const [SUMMIT, SHOP, BEND, FOOT] = [400, -30, -450, -850];

/**
 * The path runs across near y 1750, 1350, 930 and 510. Measured up from the middle of the hill at
 * 900, that gives about -850, -450, -30 and 390, close to FOOT, BEND, SHOP and SUMMIT. Move the
 * path and those heights together.
 */
const ROAD =
  'M-40 1740Q700 1790 1380 1700Q1560 1520 1330 1370Q700 1320 150 1350Q-50 1140 170 940Q800 900 1320 930Q1540 720 1300 510Q800 480 200 510';
/**
 * A slope with a light rim, filled down to the bottom of the hill. The tilt lowers the left end
 * and raises the right: 450 with 30 runs from 480 to 420, and its crest is at 405 halfway across.
 */
const terrace = (y: number, color: string, tilt: number): string =>
  path(`M0 ${y + tilt}Q750 ${y - 90} 1500 ${y - tilt}V1800H0z`, color) +
  line(`M0 ${y + tilt}Q750 ${y - 90} 1500 ${y - tilt}`, light(0.3), 12);
/**
 * Terraces are painted from the farthest to the nearest, as each one fills everything below it.
 * The tufts of grass are scattered by remainders, the second at 397, 773, and come before the
 * path, which covers those in its way. The path is stroked at 124 and again at 104, which leaves
 * an edge of 10 on both sides.
 */
export const hill = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#cdeeff') +
    path('M0 420L220 150L420 330L680 90L980 340L1250 130L1500 330V700H0z', '#a9cfe0') +
    terrace(450, '#b9dc86', 30) +
    terrace(690, '#a3d072', -50) +
    terrace(1090, '#8fc466', 50) +
    terrace(1510, '#7cb65c', -40) +
    line(
      many(70, (i) => `M${(i * 397) % 1500} ${600 + ((i * 173) % 1150)}l-8-18m8 18l8-20`),
      dark(0.14),
      5,
    ) +
    line(ROAD, '#c9a874', 124) +
    line(ROAD, '#ecd6a6', 104),
);
export const ban = sign('本村不许成精', C.red);

// On the summit
const aunt = doll('aunt', { arms: ['hold', 'hold'], mood: 'happy' });
/** She knits with six arms. */
export const spinner = mix(
  330,
  430,
  [cobweb(), 110, 110, 200],
  line('M130 300L50 250L20 290M130 320L56 330L36 376M200 300L280 250L310 290M200 320L274 330L294 376', C.plum, 15),
  [aunt, 165, 214, 290],
  [e('yarn'), 165, 330, 70],
);
/**
 * Tail and ears are painted before the doll, so they show from behind her. The ears run from 74 to
 * 206, even about her middle at 140; if she moves, they must move too.
 */
export const vixen = mix(
  340,
  440,
  path('M170 380Q300 400 326 250Q250 250 230 320Q210 350 170 340z', C.orange) +
    path('M326 250Q282 250 258 278Q290 290 312 312Q324 284 326 250', C.white),
  path('M74 110L76 30L130 70zM206 110L204 30L150 70z', C.orange),
  [
    doll('woman', {
      hair: 'wavy',
      wear: 'qipao',
      colors: [C.rose, C.amber],
      arms: ['hip', 'show'],
      holds: { right: 'fan' },
      mood: 'wink',
    }),
    140,
    222,
    290,
  ],
);
/** She has taken her face off for a moment. */
export const bones = mix(
  340,
  450,
  [
    headed(doll('woman', { wear: 'blazer', colors: [C.plum, C.ink], arms: ['hip', 'show'] }), e('skull'), 160, [
      e('hibiscus'),
      90,
      130,
      60,
    ]),
    140,
    225,
  ],
  line('M222 300L258 220', C.walnut, 8) + oval(270, 180, 58, 66, C.skin),
  [faceOf('happy'), 270, 186, 100],
);
export const elder = doll('grandpa', { arms: ['hip', 'raise'], holds: { right: 'megaphone' }, mood: 'shout' });

// The shop
export const shop = mix(
  760,
  400,
  rect(20, 60, 720, 340, '#f6dfb5') +
    rect(44, 110, 672, 210, C.walnut) +
    rect(0, 306, 760, 22, C.oak, 8) +
    rect(20, 328, 720, 72, C.wood),
  many(10, (i) => path(`M${i * 76} 10h76v56a38 30 0 0 1-76 0z`, i % 2 ? C.paper : C.blue)),
  [word('小卖部', { size: 56, color: C.butter }), 380, 364],
);
/**
 * The lid and the lower band share the one colour, and the label sits on the band. The blank part
 * between them is where msg puts its face.
 */
const shaker = (label: string, color: string): Art =>
  mix(
    180,
    220,
    rect(36, 66, 108, 152, C.white, 18) + rect(36, 154, 108, 64, color, 14) + path('M44 70Q46 24 90 24T136 70z', color),
    [word(label, { size: 60, color: C.white }), 90, 187],
  );
export const salt = shaker('盐', C.blue);
/**
 * The arms come first, so the shaker hides their inner ends. The shaker goes in as bare svg
 * without a position, which works because both pictures are 180 by 220.
 */
export const msg = mix(180, 220, line('M38 140L12 110M142 140l26-30', C.butter, 9), shaker('味', C.red).svg, [
  faceOf('cheeky'),
  90,
  114,
  84,
]);
/**
 * The paper label spans 50 to 130 and 136 to 208, so its word is centred at 90, 172.
 */
const pot = (label: string): Art =>
  mix(180, 220, [jar('', '#c2684c'), 90, 110], rect(50, 136, 80, 72, C.butter, 10), [
    word(label, { size: 68, color: C.wine }),
    90,
    172,
  ]);
export const vinegar = pot('醋');
/**
 * Pot and face lean by the same 10, so the face stays square on the pot.
 */
export const drunk = mix(
  190,
  230,
  [pot('酒'), 95, 120, 170, 10],
  [faceOf('drunk'), 102, 84, 84, 10],
  [e('bubbles'), 162, 36, 54],
);
/**
 * The pairs of colours replace three reds of the bottle emoji with greens. The keys have to match
 * colours in the emoji itself to have an effect.
 */
export const soap = mix(
  180,
  230,
  [e('lotion-bottle', { '#fbb8ab': '#c5ef7f', '#ff8687': C.leaf, '#f8312f': C.green }), 90, 124, 220],
  [faceOf('proud'), 90, 164, 76],
  [e('bubbles'), 36, 56, 64],
);
/**
 * Each pair places one lemon, turned 30 further than the one before: 0, 30, 60 and 90. The zero
 * defaults in the pattern serve the type checker, as all four pairs have both numbers.
 */
export const lemonTree = mix(
  460,
  480,
  oval(230, 170, 226, 166, '#4f9d3a') + rect(204, 300, 52, 180, C.wood, 10),
  ...[
    [90, 130],
    [210, 64],
    [110, 250],
    [340, 90],
  ].map(([x = 0, y = 0], i): Part => [e('lemon'), x, y, 116, i * 30]),
);
/**
 * The same lemon emoji as on the tree, so only the face and the drops of sweat tell it from the
 * fruit.
 */
export const sour = mix(
  180,
  170,
  [e('lemon'), 90, 88, 136],
  [faceOf('wronged'), 92, 94, 76],
  [e('sweat-droplets'), 152, 36, 40],
);

// The bend
export const priest = taoist.as({
  mood: 'suspicious',
  arms: ['peer', 'show'],
  holds: { left: 'magnifier', right: 'sword' },
});
/** A parrot does whatever the priest does. */
export const copycat = mix(
  300,
  420,
  [e('parrot'), 160, 280, 290],
  [priest.part('over'), 126, 250, 220],
  [e('magnifying-glass-tilted-left'), 70, 250, 100],
);
/**
 * The pale cone of light comes first and falls behind the kneeling figure; its point at 150 is
 * right above her. The onion lies at her side, in front of the light.
 */
export const drama = mix(
  340,
  420,
  path('M150 0L10 400H310z', 'rgba(255,250,200,0.55)'),
  [
    doll('woman', {
      hair: 'cloud',
      hat: 'phoenix',
      wear: 'hanfu',
      colors: [C.rose, C.amber],
      on: ['rouge'],
      arms: ['head', 'reach'],
      mood: 'sob',
      posture: 'kneel',
    }),
    150,
    230,
    300,
  ],
  [e('onion'), 276, 296, 76],
);
export const farmer = doll('woman', {
  hat: 'scarf',
  wear: 'flowery',
  arms: ['carry', 'down'],
  holds: { left: 'basket' },
});

// The foot
export const lad = doll('man', {
  hair: 'crew',
  build: 'slim',
  wear: 'jacket',
  colors: [C.rose, C.yellow, C.ink],
  arms: ['wave', 'cheer'],
  mood: 'smug',
});
/**
 * Derived from lad, so clothes and arms stay the same while hair, glasses and earrings change. The
 * pink of the hair is written out again in hat for the lock under the brim, so change both.
 */
export const spirited = lad.as({ hair: 'spiky', hairColor: '#ff5fa2', on: ['sunglasses', 'earrings'], mood: 'happy' });
/** A pink lock shows under its brim. */
export const hat = art(
  260,
  160,
  path('M70 110l-16 44 36-24 8 24 20-40zM190 110l18 42-34-20z', '#ff5fa2') +
    path('M4 112Q70 84 122 8Q130-2 138 8Q190 84 256 112Q130 146 4 112', C.amber) +
    line('M130 10L60 116M130 10L104 124M130 10L156 124M130 10L200 116', dark(0.16), 5) +
    path('M90 62Q130 78 170 62L182 76Q130 96 78 76z', C.walnut),
);
/**
 * A hand emoji recoloured to pink is laid on the horse as a print.
 */
export const horse = mix(
  330,
  330,
  [e('horse'), 165, 165, 330],
  [e('raised-back-of-hand', { '#ffc83d': C.pink }), 244, 178, 60, 20],
);
export const wind = smoke('#f6d97a', 2);
/**
 * The smoke has the same yellow as wind, so the face and the two thumbs, one a mirror of the
 * other, are what mark it out.
 */
export const flatterer = mix(
  230,
  230,
  [smoke('#f6d97a', 4), 112, 120, 210],
  [faceOf('love'), 114, 118, 120],
  [e('thumbs-up-light'), 42, 166, 76, -10, true],
  [e('thumbs-up-light'), 190, 166, 76, 10],
);
/**
 * The bubble's tail ends at 80, just above the disc, whose top is at 82, so the words belong to
 * the face below. The text is fitted to 144 by 54 and shrinks instead of leaving the bubble.
 */
const disc = (mood: 'shout' | 'angry', text: string): Art =>
  mix(
    150,
    210,
    rect(0, 0, 150, 62, C.white, 24) + path('M60 60l14 20 14-20z', C.white),
    fit(word(text), 75, 31, 144, 54),
    oval(75, 146, 64, 64, C.navy),
    oval(75, 146, 52, 52, C.steel),
    [faceOf(mood), 75, 150, 92],
  );
/**
 * The bar comes first, at the height of 146 where both discs have their centres, so it joins them
 * from behind. The discs fill 9 to 159 and 181 to 331, which leaves a piece of bar in sight
 * between the quarrelling faces.
 */
export const quarrel = mix(
  340,
  210,
  line('M8 146H332', C.silver, 16),
  [disc('shout', '不对！'), 84, 105],
  [disc('angry', '就对！'), 256, 105],
);

/**
 * The slope is painted first, and the priest last so that he stands in front. The board has
 * shorter wording than ban, and it is made here anew.
 */
export const cover = photo(
  '#cdeeff',
  path('M0 190Q150 120 300 170V260H0z', '#a3d072'),
  stand(tree(), 250, 190, 90),
  stand(sign('不许成精', C.red), 86, 226, 120),
  put(taoist.as({ mood: 'nervous' }), 196, 156, 140),
);
