/*
 * Draws the garden, the figures in it and the cover as vector art for the prefab to place. Later
 * parts of a picture paint over earlier ones, so the order of arguments decides what hides what.
 * The garden measures 1500 by 1800 from its top left corner, while the prefab counts from the
 * centre with y upwards. The shadow at (650, 838) is therefore at (-100, 62) there, under the
 * figure placed at (-100, LAWN - 130 = 60); a figure and its shadow have to be moved together.
 */
import {
  type Art,
  art,
  bamboo,
  blossomTree,
  boat,
  bush,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  fan,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  plaque,
  rect,
  rocks,
  roundTable,
  splash,
  stand,
  willow,
  word,
} from '#art/kit/index.ts';

/** The pavilion's floor, the lawn before the wall, the near bank, and the water. */
export const [STAGE, LAWN, BANK, WATER] = [290, 190, -380, -830];

/** A walled garden: a pavilion at the back, a lawn, and a lotus pond in front. */
export const garden = mix(
  1500,
  1800,
  rect(0, 0, 1500, 700, '#cdeef0') + path('M0 330Q200 120 420 280T900 240V500H0z', '#a9d6c9'),
  [cloud(), 560, 100, 260],
  [blossomTree(), 170, 240, 380],
  rect(0, 340, 1500, 320, C.paper) +
    rect(0, 316, 1500, 44, '#5d6675', 10) +
    line(
      many(30, (i) => `M${20 + i * 50} 322v32`),
      light(0.2),
      5,
    ) +
    rect(0, 610, 1500, 50, '#c9c3c0'),
  oval(640, 510, 122, 122, '#c9c3c0') + oval(640, 510, 104, 104, '#bfe6c5'),
  [bamboo(), 640, 520, 100],
  rect(0, 656, 1500, 1144, '#b3dc8a') +
    path('M570 656H710Q760 820 1000 860T1500 900V990Q1000 980 800 900T570 656z', '#eadfc2'),
  // The shadows of those on the lawn
  oval(650, 838, 84, 12, dark(0.12)) +
    oval(940, 956, 64, 11, dark(0.12)) +
    oval(1330, 976, 88, 13, dark(0.12)) +
    oval(1250, 1334, 180, 16, dark(0.12)) +
    oval(300, 1276, 150, 16, dark(0.12)),
  rect(830, 230, 620, 390, '#7a3a44') +
    rect(826, 230, 36, 390, '#c7413a') +
    rect(1418, 230, 36, 390, '#c7413a') +
    rect(790, 606, 700, 70, '#d8d2cc', 8),
  path('M750 220Q900 200 980 70H1300Q1380 200 1530 220Q1480 262 1400 256H880Q800 262 750 220z', '#2f7f7a') +
    line(
      many(8, (i) => `M${1000 + i * 40} 84L${900 + i * 68} 244`),
      dark(0.16),
      6,
    ),
  [plaque('大观园'), 1140, 200, 270],
  path('M0 1370Q360 1290 760 1360T1500 1330V1800H0z', '#8fb56e') +
    path('M0 1396Q360 1316 760 1386T1500 1356V1800H0z', '#7fd0d6'),
  line('M120 1500h120M640 1460h140M820 1740h160M1280 1440h110', light(0.5), 8),
  [rocks(), 720, 1340, 220],
  [bush(), 60, 1320, 220],
  many(4, (i) => oval([90, 700, 820, 1410][i]!, [1720, 1720, 1530, 1730][i]!, 74, 28, C.jade)),
  [e('lotus'), 700, 1676, 110],
  [e('lotus'), 1410, 1686, 110],
  [e('kite'), 760, 170, 100],
  [e('red-paper-lantern'), 900, 304, 76],
  [e('red-paper-lantern'), 1380, 304, 76],
  stand(bush(C.leaf, C.rose), 110, 700, 180),
  stand(e('potted-plant'), 420, 690, 100),
  stand(e('amphora'), 770, 690, 76),
  [e('butterfly'), 560, 880, 60, -20],
  [e('butterfly'), 1150, 1030, 54, 20],
  stand(roundTable('#c9c3c0'), 1130, 960, 150),
  [e('teapot'), 1130, 866, 60],
  stand(e('hibiscus'), 1010, 1310, 60),
  stand(e('tulip'), 520, 1310, 70),
  stand(e('rabbit'), 1440, 1090, 84),
  [e('fish', { '#00a6ed': C.orange, '#26c9fc': C.amber }), 1020, 1480, 90],
  [e('turtle'), 1180, 1420, 90],
  [e('frog'), 820, 1500, 56],
);

/**
 * The base figure that the tree pictures and the cover vary through as(). Hair, hat and robe are
 * set here once, so she stays recognisable from pose to pose.
 */
const daiyu = doll('woman', {
  hair: 'cloud',
  hat: 'flower',
  wear: 'hanfu',
  build: 'slim',
  arms: ['hip', 'reach'],
  mood: 'sad',
});
/**
 * Shared by the standing willow and the torn-out one in her arms, so that both read as the same
 * tree.
 */
const LEAVES = '#3f9a55';
const weeper = willow(LEAVES);
/**
 * Both poses get the same canvas and the same tree position. The puppet in the prefab swaps one
 * for the other while she pulls, and the tree would jump if these differed.
 */
const atTree = (who: Art): Art => mix(460, 560, [weeper, 250, 290, 420], [who, 150, 378, 240]);
export const leaning = atTree(daiyu.as({ holds: { left: 'paperFan' }, mood: 'suspicious' }));
export const straining = atTree(daiyu.as({ arms: ['cross', 'reach'], mood: 'furious' }));
/**
 * The tree lies across her hands, crown to the left and roots to the right. The eight hanging
 * strands get uneven lengths from 130 + (i * 37) % 70: 130, 167, 134, 171 and so on, the same at
 * each drawing. Forearms, fists and finger lines come after the figure and the trunk, because the
 * hands must close over the wood.
 */
export const lifting = mix(
  520,
  620,
  line('M130 170Q280 226 450 214', C.wood, 40) + line('M470 180l34-34M480 214h32M470 250l30 34', C.walnut, 10),
  oval(456, 216, 44, 58, C.walnut) + many(3, (i) => oval(420 + i * 26, 300 + (i % 2) * 40, 9, 11, C.walnut)),
  oval(120, 130, 112, 86, LEAVES) +
    line(
      many(8, (i) => `M${24 + i * 25} 150q-14 70 0 ${130 + ((i * 37) % 70)}`),
      LEAVES,
      12,
    ),
  [daiyu.as({ arms: ['high', 'high'], mood: 'proud' }), 300, 410, 270],
  line('M238 322L244 244M362 322L356 240', C.skin, 26) +
    oval(245, 226, 20, 18, C.skin) +
    oval(355, 222, 20, 18, C.skin),
  line('M236 218v12M247 216v14M346 214v12M357 212v14', C.shade, 4),
);
/**
 * The water is added last and spreads over the mouth of the pipe. The far end below repeats the
 * two greys, which is what tells the player that the two pieces belong together.
 */
export const pipe = mix(
  240,
  260,
  oval(120, 226, 116, 32, C.walnut) + line('M40 226H120V150', '#7d8796', 50) + rect(82, 120, 76, 26, '#5d6675', 6),
  [splash(), 120, 70, 200],
);
/**
 * Hidden until the tree is out. The script then shows it together with the other end, and refuses
 * the pipe as an answer while this one is not active.
 */
export const pipeEnd = art(
  150,
  190,
  line('M30 40H100V130', '#7d8796', 44) + rect(66, 126, 68, 22, '#5d6675', 6) + oval(100, 172, 10, 15, C.blue),
);

/**
 * Drawn apart from the grave because he moves: the prefab turns him into a puppet whose begging
 * clip empties the hand that holds flowers here.
 */
export const monk = doll('uncle', {
  hair: 'bald',
  on: ['beard'],
  wear: 'monk',
  build: 'stout',
  arms: ['hold', 'eyes'],
  holds: { left: 'flowers' },
  mood: 'cry',
});
/**
 * Four blossoms, 34 apart, in a low heap: i % 3 is 0 for the first and the last, which stay at y,
 * while the two between are raised by 26.
 */
const petals = (x: number, y: number): Part[] =>
  [0, 1, 2, 3].map((i) => [e('cherry-blossom'), x + i * 34, y - (i % 3 ? 26 : 0), 44]);
/**
 * The mound starts at x = 220, which leaves the left half of the canvas free for the monk, who is
 * placed there as a separate actor.
 */
export const flowerGrave = mix(
  400,
  400,
  path('M220 396q84-150 176 0z', C.wood) + rect(272, 220, 72, 120, C.silver, 14),
  [word('花\n冢', { size: 46, font: 'brush' }), 308, 278],
  ...petals(256, 376),
);
/**
 * One still picture of what the level shows as two parts. The prefab has the grave 380 wide at x =
 * 40 and the monk at -30, so he is 70 left of its centre, or about 126 on this canvas of 400,
 * close to the 130 used here. The grave's markup goes in unscaled, which fits because both
 * canvases are 400 by 400.
 */
export const mourning = mix(400, 400, [monk, 130, 200, 260], flowerGrave.svg);

const matriarch = doll('granny', {
  wear: 'hanfu',
  colors: [C.amber, C.wine],
  hat: 'headphones',
  on: ['sunglasses'],
  arms: ['hold', 'ear'],
});
/**
 * The bars of the level meter share a bottom edge at 110: the top is 100 - m and the height m +
 * 10, with m = (i * 23) % 44. That gives heights of 10, 33, 12, 35 and so on, so tall rose bars
 * alternate with short green ones. Changing one of the two formulas alone would lift bars off the
 * line.
 */
const decks = art(
  340,
  130,
  rect(0, 20, 340, 110, C.night, 12) +
    many(2, (i) => oval(80 + i * 180, 26, 66, 20, C.steel) + oval(80 + i * 180, 24, 18, 7, C.red)) +
    many(9, (i) => rect(30 + i * 32, 110 - ((i * 23) % 44) - 10, 22, ((i * 23) % 44) + 10, i % 2 ? C.rose : C.leaf, 4)),
);
/**
 * The decks follow the figure so that they cover her lower part and she seems to stand behind
 * them.
 */
export const mixing = mix(340, 450, [matriarch, 170, 225, 300], [decks, 170, 385, 340]);
export const guest = doll('granny', { wear: 'servant', hat: 'flower', mood: 'surprised' });
/**
 * The lines across the fan have the colour of the casing, so they look like a grille in front of
 * the dark disc.
 */
export const cooler = mix(
  220,
  170,
  rect(0, 0, 220, 150, '#e4eaf4', 10) +
    oval(84, 76, 58, 58, C.steel) +
    line('M84 28V124M36 76h96M50 42l68 68M118 42l-68 68', '#e4eaf4', 7) +
    line('M166 40h36M166 66h36M166 92h36M40 150v16M180 150v16', C.steel, 8),
);
/**
 * Uses the stone and green of the round window in the garden's wall, and so passes as part of it.
 */
export const lattice = art(
  180,
  180,
  rect(0, 0, 180, 180, '#c9c3c0', 50) +
    rect(16, 16, 148, 148, '#bfe6c5', 40) +
    line('M90 20L160 90L90 160L20 90zM90 20V160M20 90H160', '#8a8480', 7),
);
/**
 * The doll's markup is inserted as it is, so the stick and the phone are placed in the doll's own
 * coordinates. The phone is centred at 298 and the stick ends just below it.
 */
export const selfie = mix(
  340,
  450,
  doll('man', { hair: 'topknot', hat: 'headband', wear: 'groom', arms: ['thumb', 'show'], mood: 'wink' }).svg,
  oval(150, 300, 16, 20, C.mint),
  line('M222 290L300 110', C.ink, 9),
  [e('mobile-phone'), 298, 80, 90, -20],
);
export const maid = doll('woman', {
  hair: 'bun',
  wear: 'maid',
  arms: ['hold', 'hip'],
  mood: 'speechless',
});
/**
 * Two discs of 64 and 54 leave a wooden rim of 10 around the cloth. The thread ends at (244, 210),
 * where the needle begins, so those points have to move together.
 */
export const needlework = mix(
  300,
  450,
  doll('uncle', {
    hair: 'topknot',
    on: ['beard'],
    wear: 'armour',
    build: 'stout',
    arms: ['hold', 'raise'],
    mood: 'shy',
  }).svg,
  oval(140, 340, 64, 64, C.oak) + oval(140, 340, 54, 54, C.white),
  [e('hibiscus'), 140, 340, 76],
  line('M160 330Q260 330 244 210', C.red, 4) + line('M244 210l10-50', C.silver, 7),
);
/**
 * Ribbon, hearts and yarn come after the tiger, or it would cover them.
 */
export const petting = mix(
  420,
  400,
  [
    doll('man', { hair: 'topknot', hat: 'headband', wear: 'servant', arms: ['hip', 'give'], mood: 'love' }),
    120,
    200,
    260,
  ],
  [e('tiger'), 296, 290, 240],
  [e('ribbon'), 226, 250, 56],
  [e('two-hearts'), 280, 160, 76],
  [e('yarn'), 190, 368, 60],
);
/**
 * The boat is last and hides the lower part of the man and the fan. The three white strokes start
 * at x = 450, to the right of the fan, to show which way it blows.
 */
export const eastWind = mix(
  520,
  420,
  [
    doll('man', {
      hair: 'topknot',
      hat: 'scholar',
      on: ['wisps'],
      wear: 'taoist',
      colors: [C.white],
      arms: ['show', 'point'],
      holds: { left: 'fan' },
      mood: 'smug',
    }),
    170,
    190,
    250,
  ],
  [fan(), 380, 240, 130],
  line('M450 170h56M456 204h60M450 238h46', C.white, 8),
  [boat(), 260, 360, 500],
);
/**
 * The ordinary duck, placed twice in the pond, against which the rubber one has to stand out.
 */
export const duck = e('duck');
export const rubberDuck = mix(
  190,
  170,
  path('M30 100Q30 166 106 166T186 84Q150 110 110 90z', C.yellow) +
    oval(70, 60, 46, 46, C.yellow) +
    oval(22, 72, 22, 11, C.orange) +
    oval(58, 50, 7, 8, C.ink) +
    line('M90 120q30 24 56-2', C.amber, 7),
);

/**
 * Only the arms and what she holds are changed, so the cover shows the same figure as the level.
 */
export const cover = photo(
  '#cdeef0',
  rect(0, 196, 300, 60, '#b3dc8a'),
  [blossomTree(), 220, 120, 150],
  [daiyu.as({ arms: ['hold', 'chin'], holds: { left: 'book' } }), 110, 150, 130],
);
