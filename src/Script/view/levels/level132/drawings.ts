/*
 * Draws the river battle in which straw men collect the enemy's arrows, along with the absurd
 * things that hit them later. The river and the palisade are drawn around their own centre, and
 * decks, wall and fog share one slope. A common arrow shape runs through boats, baskets, bales and
 * straw men. One straw figure is the base for the variants: each passes a mood, a seed that varies
 * the arrows' angles, and whatever else has struck it, which is painted on top.
 */
import {
  type Art,
  C,
  centred,
  cropped,
  dark,
  doll,
  drum,
  emoji as e,
  faceOf,
  fit,
  light,
  line,
  type Mood,
  many,
  mix,
  move,
  oval,
  type Part,
  paper,
  path,
  photo,
  rect,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

/** The boats' decks and the enemy's wall rise to the right: how high each is at x. */
const rising = (middle: number) => (x: number) => middle + x * 0.2;
/**
 * Each is a function of x giving a height that counts upwards from the centre. FAR(110) is 160 +
 * 22 = 182, for instance. Whatever stands on a deck or at the wall can ask for the height at its
 * own x.
 */
export const [WALL, FAR, FLAGSHIP, NEAR] = [rising(660), rising(160), rising(-290), rising(-720)];
/**
 * The angle of the slope 0.2 in degrees, negative because y points down in the drawing. A change
 * to one needs a change to the other, or the boats no longer lie along the heights above.
 */
const TILT = -11.3;
const [STRAW, STALK] = ['#dcc279', '#b3964e'];

/** An arrow whose point sticks at (x, y). */
const shaft = (x: number, y: number, turn: number, length = 110): string =>
  move(
    line(`M0 0V${-length}`, C.walnut, 6) + path(`M0 ${34 - length}l-13-14v-28l13 12 13-12v28z`, C.paper),
    x,
    y,
    1,
    turn,
  );
/**
 * Takes the centre with y counted upwards and half the length. The seven oars and nine arrows are
 * spaced from the left end at fixed distances, the last blade ending 1264 along, so half has to be
 * at least 632 or they run past the stern.
 */
const hull = (x: number, y: number, half: number): string => {
  // One outline is used five times: for the shadow, the ripple, the side, the deck and its edge.
  // It reaches from -half to half, with a long taper at the left for the bow.
  const deck = `M${-half} -10Q${-half + 90} -110 ${-half + 260} -110H${half - 90}Q${half} -110 ${half} -60V10Q${half} 50 ${half - 90} 50H${-half + 260}Q${-half + 90} 50 ${-half} -10z`;
  // The inner shapes are drawn level, from the water upwards: shadow, ripple, oars, the side 56
  // below, then the deck over it. The outer move tilts them together and flips the sign of y,
  // since the drawing counts downwards.
  return move(
    move(path(deck, dark(0.14)), 20, 96) +
      move(line(deck, light(0.45), 22), 0, 62) +
      many(
        7,
        (i) =>
          line(`M${-half + 280 + i * 150} 80l50 90`, C.walnut, 9) + oval(-half + 334 + i * 150, 172, 30, 9, light(0.4)),
      ) +
      move(path(deck, '#6b4a3a'), 0, 56) +
      path(deck, '#a5825f') +
      line(
        many(3, (i) => `M${-half + 170} ${-72 + i * 42}H${half - 20}`),
        dark(0.13),
        4,
      ) +
      line(deck, '#7f5b43', 14) +
      oval(-half + 130, 62, 24, 15, C.paper) +
      oval(-half + 124, 62, 10, 11, C.ink) +
      many(9, (i) => shaft(-half + 230 + i * 122, 88, -84 + ((i * 29) % 40), 70)),
    x,
    -y,
    1,
    TILT,
  );
};
/**
 * Two overlapping bars, the second lower and shifted right by a sixth of the width: for w = 600
 * they span -300 to 300 and -200 to 400. They tilt with the boats.
 */
const fog = (x: number, y: number, w: number): string =>
  move(rect(-w / 2, -30, w, 60, light(0.3), 30) + rect(-w / 3, 4, w, 64, light(0.24), 32), x, y, 1, TILT);
/** The river from above, with the enemy's camp on the far bank. */
export const river = cropped(
  centred(
    1500,
    1800,
    rect(-750, -900, 1500, 1800, '#86a89c'),
    many(70, (i) => line(`M${((i * 431) % 1500) - 780} ${((i * 257) % 1500) - 580}q20-16 40-8t40-8`, light(0.28), 5)),
    path('M-750-900H750V-760L-750-460z', '#b9c7b8'),
    line('M130-770v60M450-830v60', C.walnut, 12),
    fog(-380, -440, 760),
    fog(470, -610, 600),
    hull(110, FAR(110), 680),
    fog(-560, -60, 420),
    hull(-20, FLAGSHIP(-20), 730),
    hull(-70, NEAR(-70), 700),
    fog(430, 810, 640),
    many(12, (i) => line(`M${470 + i * 24} 900q0-70 ${20 - (i % 3) * 22}-${110 + (i % 4) * 22}`, '#56765a', 8)),
  ),
);

/** The enemy stands behind it. */
export const palisade = centred(
  1500,
  1800,
  many(38, (i) =>
    move(path('M0 0V-70l19-22 19 22V0h2v-70z', i % 2 ? '#7d806c' : '#8c8f79'), -750 + i * 39.5, -450 - i * 8),
  ),
  line('M-750-484L750-786', '#62654f', 8),
);
/**
 * The name is fitted into 70 by 76, so a longer one shrinks and does not reach the notched edge.
 */
export const flag = (name: string, color: string): Art =>
  mix(
    120,
    280,
    line('M10 6V276', C.walnut, 9),
    path('M14 12H116l-14 26 14 26-14 26 14 26H14z', color),
    fit(word(name, { font: 'brush', color: C.paper }), 58, 64, 70, 76),
  );

/**
 * Armed by default, since both versions of the archer on the wall start from this doll.
 */
const bowman = doll('man', {
  wear: 'armour',
  hat: 'general',
  arms: ['fist', 'reach'],
  holds: { right: [e('bow-and-arrow'), 150, 90] },
  mood: 'suspicious',
});
/** Seen over the wall. */
const onWall = (who: Art): Art => cropped(mix(360, 370, [who, 160, 225, 300]));
export const archer = onWall(bowman);
/**
 * The empty holds takes the bow away; changing the arms alone would not say so. Frame and size are
 * those of the armed archer, so one can stand in for the other.
 */
export const emptyHanded = onWall(bowman.as({ arms: ['shrug', 'shrug'], holds: {}, mood: 'nervous' }));
export const warlord = onWall(
  doll('uncle', { wear: 'official', hat: 'official', on: ['beard'], arms: ['hip', 'point'], mood: 'shout' }),
);
export const order = tag('箭没了？有啥射啥！', '#5c6355');

/** A straw man with three arrows in him, and what else has hit him. */
const strawMan = (mood: Mood, seed: number, ...hit: (Part | string)[]): Art =>
  mix(
    260,
    330,
    line('M130 250V324M30 190H230', C.walnut, 13),
    path('M92 150h76l66 22-8 20 10 18-62-4 24 92-30-10-16 14-22-12-22 12-16-14-30 10 24-92-62 4 10-18-8-20z', STRAW),
    line(
      many(5, (i) => `M${104 + i * 13} 170L${86 + i * 22} 282`),
      STALK,
      4,
    ),
    rect(84, 220, 92, 14, '#8a5a3c', 6),
    oval(130, 108, 56, 52, STRAW),
    [faceOf(mood), 130, 112, 92],
    path('M52 78L130 22l78 56q-78 14-156 0z', STALK),
    shaft(96, 200, -62 + seed * 11, 90) + shaft(160, 60, 50 + seed * 9, 70) + shaft(112, 262, -78 - seed * 6, 92),
    ...hit,
  );
/**
 * The mood repeats every three seeds and the first arrows every four, while the extra arrow keeps
 * turning by 4 per seed. Seed 5 gives the third mood, a first arrow at -62 + 11 = -51 and the
 * extra one at 70. The seed is meant to be a whole number from 0; a negative one finds no mood and
 * falls back to idle.
 */
export const straw = (seed: number): Art =>
  strawMan((['speechless', 'dizzy', 'bored'] as const)[seed % 3] ?? 'idle', seed % 4, shaft(160, 200, 50 + seed * 4));
/** What has been borrowed so far, in a basket. */
export const harvest = mix(
  130,
  170,
  many(5, (i) => shaft(45 + i * 10, 130, (i - 2) * 11, 116)),
  path('M18 88h94l-12 78H30z', '#c79a58'),
  line('M22 112h86M26 138h78M48 90l4 74M82 90l-4 74', '#96703c', 4),
  rect(12, 82, 106, 14, '#96703c', 7),
);
/**
 * The arrows come last so that they stick out of the front of the straw.
 */
export const bale = mix(
  150,
  130,
  rect(6, 62, 138, 66, STRAW, 20),
  line('M18 80h114M14 96h122M18 112h114', STALK, 4) + line('M44 64v62M106 64v62', '#8a5a3c', 7),
  shaft(64, 84, -24, 72) + shaft(88, 88, 26, 76),
);
export const shield = mix(
  100,
  100,
  oval(50, 50, 48, 48, '#4f6258'),
  oval(50, 50, 37, 37, '#a8483c'),
  oval(50, 50, 13, 13, C.amber),
);
/**
 * Four parallel arrows, 58 apart, every second one 28 lower, so that they do not form a straight
 * row.
 */
export const volley = mix(
  260,
  130,
  many(4, (i) => shaft(24 + i * 58, 96 + (i % 2) * 28, 24, 84)),
);
export const reeds = mix(
  170,
  170,
  many(6, (i) => {
    // The remainder scatters the tips between 24 and 70 without any random numbers, so the reeds
    // look the same each time. For i = 3 the tip is at x = 97 and y = 24 + 69 % 50 = 43.
    const [x, top] = [22 + i * 25, 24 + ((i * 23) % 50)];
    // The feet are 14 apart and the tips 25, so the clump fans out upwards.
    return line(`M${50 + i * 14} 166Q${x} 120 ${x} ${top}`, '#56765a', 6) + oval(x, top, 8, 22, '#7f5b43');
  }),
);
/**
 * Holds nothing yet; the skiff puts the drumstick into his raised hand.
 */
const sailor = doll('man', {
  wear: 'servant',
  hair: 'topknot',
  posture: 'sit',
  arms: ['hold', 'raise'],
  mood: 'happy',
});
/** He beats the drum, so that the enemy goes on shooting. */
export const skiff = mix(
  400,
  250,
  oval(200, 226, 196, 22, light(0.35)),
  stand(sailor.as({ holds: { right: 'rollingPin' } }), 130, 216, 170),
  stand(drum(), 236, 196, 100),
  stand(harvest, 316, 196, 84),
  path('M10 168q190 30 380 0l-50 62H60z', '#6b4a3a') + line('M10 168q190 30 380 0', '#a5825f', 10),
);
/**
 * Shared by the straw man it has hit and by the picture of it floating on the water.
 */
const sandal = mix(
  90,
  180,
  path('M45 4Q90 4 86 60L76 150Q45 200 14 150L4 60Q0 4 45 4z', '#8a6430'),
  path('M45 12Q80 12 78 60L68 146Q45 186 22 146L12 60Q10 12 45 12z', '#edd08a'),
  line(
    many(9, (i) => `M22 ${28 + i * 15}h46`),
    STALK,
    4,
  ),
  line('M8 96L45 34l37 62M16 132h58', '#8a3b2c', 10),
);
export const slapped = strawMan('hurt', 1, [sandal, 180, 126, 80, 26]);
export const adrift = mix(200, 150, oval(100, 96, 96, 42, light(0.35)), [sandal, 100, 76, 86, 66]);
/**
 * The second argument swaps one colour of the emoji for oak.
 */
export const plunged = strawMan('silent', 0, [e('plunger', { '#fbb8ab': C.oak }), 172, 76, 190]);
/**
 * The rose shaft is 110 long and starts at (150, 214); turned by 56 it ends near (241, 152), which
 * is why the small heart sits at (232, 156).
 */
export const smitten = strawMan(
  'love',
  2,
  move(line('M0 0V-110', C.rose, 8), 150, 214, 1, 56),
  [e('red-heart'), 232, 156, 54, 56],
  [e('heart-with-arrow'), 136, 216, 96],
);
export const rocketed = strawMan('terrified', 1, [e('rocket'), 184, 200, 150, 190]);
/**
 * The pointer's tip is the origin of its path, so it touches the straw man exactly at (140, 180)
 * whatever the turn. The ink outline keeps the white shape visible on pale straw.
 */
export const clicked = strawMan(
  'surprised',
  3,
  move(
    path('M0 0V112L27 88l20 44 22-10-20-42h38z', C.white, {
      stroke: C.ink,
      'stroke-width': 7,
      'stroke-linejoin': 'round',
    }),
    140,
    180,
    1,
    -14,
  ),
);
/** Feathers among feathers. */
export const served = mix(
  190,
  200,
  [harvest, 95, 116, 124],
  move(
    path('M-14 0L-42-84l20 8 8-14 14 10 14-10 8 14 20-8L14 0z', C.white) +
      line('M-6 0l-14-74M6 0l14-74M-26-40h52', C.steel, 4) +
      oval(0, 8, 18, 20, C.white) +
      rect(-17, -6, 34, 9, C.red),
    112,
    90,
    0.9,
    14,
  ),
);
/**
 * The white stalk is 70 long and the leaves begin where it ends. Both are drawn upright and then
 * turned as one, so the joint holds at any angle.
 */
export const leeked = strawMan(
  'cry',
  2,
  move(line('M0 0V-70', C.paper, 22) + line('M0-70l-24-62M0-70V-140M0-70l26-58', C.green, 16), 134, 226, 1, 54),
);
/**
 * Four pieces, 25 high and 29 apart, leave gaps of 4 in which the stick shows.
 */
export const skewered = strawMan(
  'hungry',
  1,
  move(
    line('M0 0V-160', C.butter, 6) +
      many(
        4,
        (i) => rect(-19, -54 - i * 29, 38, 25, i % 2 ? '#d9823f' : '#a5452c', 9) + oval(6, -44 - i * 29, 4, 3, C.red),
      ),
    128,
    226,
    1,
    48,
  ),
);
/**
 * Twenty feathers climb the stick 4 at a time, each turning about its own root. The remainder
 * spreads the angles from -65 to at most 64 in a mixed order: the first four are -65, -18, 29 and
 * -54. The colours repeat after five, and the fallback is there for the type checker, as the index
 * always stays in range.
 */
export const dusted = strawMan(
  'scared',
  3,
  move(
    line('M0 0V-70', C.walnut, 10) +
      many(20, (i) =>
        move(
          oval(0, -20, 9, 25, [C.rose, C.yellow, C.jade, C.orange, C.violet][i % 5] ?? C.rose),
          0,
          -58 - i * 4,
          1,
          ((i * 47) % 130) - 65,
        ),
      ),
    108,
    262,
    1,
    42,
  ),
);

/** What has hit a straw man, from close by. */
export const closeTo = (hit: Art): Art => cropped(mix(185, 185, [hit, 55, 80, 260]));

/**
 * Used in the cabin and again on the cover; his calm is the counterpart of the guest beside him.
 */
const adviser = doll('man', {
  wear: 'robe',
  colors: [C.paper],
  hat: 'scholar',
  on: ['wisps'],
  posture: 'sit',
  arms: ['lap', 'show'],
  holds: { right: [e('feather'), 110] },
  mood: 'smug',
});
const guest = doll('uncle', {
  wear: 'robe',
  colors: [C.jade],
  hair: 'topknot',
  posture: 'sit',
  arms: ['head', 'head'],
  mood: 'terrified',
});
/**
 * The darker inner arch makes the opening, and the arrows are stuck into the roof before the
 * people are drawn. The first and last arrow sit 42 lower than the rest, where the arch curves
 * down. The table comes after both men and so stands in front of them.
 */
export const cabin = mix(
  520,
  360,
  path('M10 356V150Q10 10 260 10T510 150V330z', '#6f7750'),
  path('M44 354V160Q44 56 260 56T476 160V332z', '#3f4638'),
  many(6, (i) => shaft(60 + i * 80, 50 + (i % 5 ? -16 : 26), -40, 56)),
  stand(adviser, 150, 352, 200),
  stand(guest, 372, 340, 200),
  rect(210, 290, 100, 50, C.wood, 8),
  [e('teapot'), 260, 262, 70],
);
/**
 * The mast comes first, so the sail hides it except at the ends.
 */
export const sail = mix(
  240,
  400,
  line('M120 10V396', C.walnut, 14),
  path('M30 30L210 10q30 130 16 270L14 310Q40 170 30 30z', '#d9d5bd'),
  line('M32 96l186-22M30 166l194-22M24 238l202-24', '#a59d7d', 5),
);
/**
 * The arrow is drawn over the paper, as if it pinned the notice up.
 */
export const ticket = mix(
  180,
  200,
  [paper('违停\n罚款\n二百', 120, 160, { color: C.wine }), 92, 112, 126, 7],
  shaft(96, 44, -58, 70),
);

/**
 * Both figures stand a little below the deck's upper edge at 190, so they are in the boat and not
 * above it.
 */
export const cover = photo(
  '#86a89c',
  path('M30 190h240l-36 44H66z', '#6b4a3a'),
  stand(straw(0), 96, 194, 120),
  stand(adviser, 200, 196, 110),
);
