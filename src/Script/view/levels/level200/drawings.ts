/*
 * Draws the bridal chamber, its people and the things used in it. The scene measures y upwards,
 * while drawings made with centred have their origin in the middle and y downwards, so values that
 * pass between the two change sign. Dolls are varied with as, and what they wear or carry is a
 * separate layer made by along, on a canvas of the doll's own size. Small pieces such as pennant,
 * spinach and letter are shared, so a change to one shows up wherever it is used, the answer
 * included.
 */
import {
  type Art,
  C,
  centred,
  cracks,
  type Doll,
  dark,
  doll,
  emoji as e,
  happiness,
  line,
  many,
  mix,
  oldTable,
  oval,
  type Part,
  path,
  photo,
  plaque,
  print,
  rect,
  silk,
  word,
} from '#art/kit/index.ts';
import { at, on, scenery, shade, walls } from '#script/view/base/drawings.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { pail } from '#script/view/kinds/PropDrag/drawings.ts';

// ---- The bridal chamber
/** The hole in the wall, from its middle. */
export const GAP = [
  [-150, 20], [-126, 100], [-50, 124], [10, 104], [96, 126], [150, 50], [134, -20], [152, -90], [60, -122], [-20, -104], [-110, -124],
] as const; // biome-ignore format: a list
const couch = centred(
  900,
  520,
  rect(-420, -250, 840, 330, '#7a2f2b', 30),
  many(
    5,
    (i) =>
      rect(-390 + i * 158, -220, 146, 200, '#a8453a', 14) +
      oval(-317 + i * 158, -120, 36, 36, 'none', { stroke: C.amber, 'stroke-width': 8 }),
  ),
  path('M-410 20H410L446 150H-446z', C.blush),
  rect(-450, 140, 900, 70, '#7a2f2b', 14),
  rect(-430, 200, 60, 60, '#5d221f', 8),
  rect(370, 200, 60, 60, '#5d221f', 8),
  rect(-400, -30, 190, 100, C.amber, 46),
);
/**
 * Painted from back to front: the cracks come before the hole, at the same 30, 480, so they seem
 * to run out from it. GAP counts y upwards, hence the minus sign in its path. The carpet starts at
 * the foot of the wall, y -250, and widens from 380 to 840 towards the viewer; its diamonds grow
 * by 12 to each side per step for the same reason.
 */
export const chamber = scenery(
  walls(-250, { wall: '#ecd3ae', paper: 'plain', floor: 'slabs', ground: '#b89a8c', skirt: '#7a2f2b' }),
  rect(-1000, 900, 2000, 550, '#5d3a3c'),
  many(9, (i) => rect(-960 + i * 230, 900, 70, 550, '#7a4a44')),
  rect(-1000, 860, 2000, 70, '#7a2f2b'),
  ...[-790, 790].map((x) => rect(x - 50, -270, 100, 1140, '#b8342c')),
  at(silk(2000), 0, 800, 2000),
  at(plaque('太师府'), 490, 520, 340),
  at(cracks('#b89a78'), 30, 480, 520),
  at(
    centred(
      320,
      270,
      path(`M${GAP.map(([x, y]) => `${x} ${-y}`).join('L')}z`, '#9fd6f5', {
        stroke: '#b5654f',
        'stroke-width': 22,
        'stroke-linejoin': 'round',
      }),
    ),
    30,
    480,
  ),
  shade(-290, -640, 940),
  on(couch, -290, -620, 860),
  at(happiness(), -200, 520, 130),
  path('M300-250H680L900-1450H60z', '#b8474a'),
  line('M330-250L120-1450M650-250L840-1450', C.amber, 10),
  line(
    many(5, (i) => `M${488 - i * 2} ${-330 - i * 230}l${50 + i * 12}-60l${-50 - i * 12}-60l${-50 - i * 12} 60z`),
    'rgba(255,200,80,0.45)',
    8,
  ),
);
export const tea = centred(
  500,
  440,
  [oldTable(), 0, 70, 500],
  [e('teapot'), -100, -120, 130],
  [e('peach'), 40, -104, 90],
  [e('candle'), 150, -124, 130],
);
/**
 * Larger than the hole, which reaches from -150 to 152 across and from -124 to 126 in height, so
 * no edge of the view shows through it.
 */
export const outside = centred(
  380,
  360,
  rect(-190, -180, 380, 360, '#aee3ff'),
  oval(-90, 110, 190, 110, '#a9dba0'),
  rect(-190, 110, 380, 70, '#c9b8a8'),
);
/** It hangs at the window until it has a pole. */
const pennant = centred(160, 130, path('M22-62L78 52L-72 62z', C.rose), [
  word('SOS', { color: C.white, size: 40 }),
  4,
  26,
]);
/** Its two wings, from shut (1) to open (0). */
export const casement = (shut: number): Art => {
  // Width of one wing. At 1 it is 190, and both meet in the middle; at 0.5 it is 110; at 0 a strip
  // of 30 stays at either side.
  const w = 30 + 160 * shut;
  // The bars are placed in thirds of the current width, so they crowd together as the wing turns.
  // The third one lies on the wing's right edge.
  const wing = (x: number): string =>
    rect(x, -180, w, 360, '#f7e9c0') +
    line(
      many(3, (i) => `M${x + (w * (i + 1)) / 3}-180v360M${x} ${-90 + i * 90}h${w}`),
      C.walnut,
      9,
    );
  // The right wing needs a line of its own on its inner edge, x = 190 - w. The pennant hangs in
  // the middle of the left wing and shrinks along with it; a shut of exactly 0 drops it. The frame
  // is last, to cover the outer edges.
  return centred(
    420,
    400,
    wing(-190),
    wing(190 - w),
    line(`M${190 - w}-180v360`, C.walnut, 9),
    shut ? [pennant, w / 2 - 190, 90, w * 0.85] : '',
    rect(-195, -185, 390, 370, 'none', 8, { stroke: '#7a2f2b', 'stroke-width': 26 }),
  );
};
export const wind = centred(360, 200, line('M-170-50H70q60 0 50-36M-130 10H130q50 6 30 46M-160 70H20', C.white, 14));
/** A plank with steps nailed across it. */
const stepped = (steps: number): Art =>
  centred(
    220,
    steps * 100,
    rect(-48, -steps * 50, 96, steps * 100, '#d9a05f', 8),
    line(`M-20 ${-steps * 40}V${steps * 20}M18 ${-steps * 20}V${steps * 40}`, dark(0.14), 6),
    many(steps, (i) => rect(-92, (i - steps / 2) * 100 + 36, 184, 28, C.oak, 6)),
    many(steps, (i) => [-30, 30].map((x) => oval(x, (i - steps / 2) * 100 + 50, 6, 6, C.navy)).join('')),
  );
/**
 * Eight steps make 800 in height. The first lies at (0 - 4) * 100 + 36 = -364, and its nails 14
 * lower, at half its thickness.
 */
export const ladder = stepped(8);
/** The same before it leans on the wall, so that it fills a place of the strip. */
export const plank = centred(280, 260, [stepped(3), 0, 0, 200, 50]);
/**
 * The knots follow the sway of the rope: the upper two sit 12 to the left, the third in the middle
 * and the lower two 12 to the right.
 */
export const knotted = centred(
  180,
  660,
  line('M0-316Q-30-160 0 0T0 316', C.rose, 40),
  many(5, (i) => oval(i < 2 ? -12 : i > 2 ? 12 : 0, -250 + i * 125, 38, 26, C.wine)),
);

// ---- Who is here
export const diaochan = doll('woman', {
  hair: 'palace',
  wear: 'hanfu',
  colors: [C.pink, C.paper, C.jade],
  arms: ['behind', 'behind'],
  mood: 'dizzy',
});
/**
 * Taken from diaochan, so hair, dress and colours stay the same when she grows strong.
 */
export const mighty = diaochan.as({ build: 'round', mood: 'smug' });
const SOLE = 'M-64-62H-8V-8Q60 0 72 34Q74 58 46 58H-44Q-68 58-66 30z';
/**
 * The toes step back by 12 and up by 13 each, along the rounded front of the sole.
 */
const barefoot = path(SOLE, C.skin) + many(3, (i) => oval(70 - i * 12, 30 - i * 13, 10, 8, C.shade));
const foot = centred(170, 144, barefoot);
/**
 * Has the jade of her dress, because it has to pass for its lower edge.
 */
const hem = centred(450, 60, path('M-214-20Q0-2 214-20L222 12Q0 30-222 12z', C.jade));
export const dongzhuo = doll('uncle', {
  build: 'huge',
  hat: 'official',
  wear: 'official',
  colors: [C.plum],
  on: ['beard'],
  mood: 'evil',
  arms: ['grab', 'grab'],
});
/** What of him does not fit behind the door. */
export const toes = centred(
  280,
  90,
  path('M-104-34H104L128 2Q96 20 64 6T0 8T-64 6T-128 2z', C.plum),
  line('M-124 0Q-96 16-64 4T0 6T64 4T124 0', C.yellow, 8),
  many(2, (i) => {
    // Puts the two shoes at -60 and 60, on either side of the middle.
    const x = i * 120 - 60;
    return path(`M${x - 36} 34V14Q${x}-22 ${x + 36} 14V34z`, C.ink) + rect(x - 40, 26, 80, 16, C.white, 8);
  }),
);
const urgent = (color: string): Art => word('急送', { color, size: 50 });
/**
 * Sits without a seat of his own: rider draws the scooter over him afterwards.
 */
const lubu = doll('man', {
  hat: 'general',
  wear: 'armour',
  on: ['sunglasses'],
  mood: 'smug',
  arms: ['hip', 'give'],
  posture: 'sit',
});
/** He takes urgent letters. */
export const rider = centred(
  340,
  380,
  rect(56, -106, 112, 150, C.jade, 10),
  [urgent(C.white), 125, -66, 78],
  [e('envelope'), 112, -6, 76],
  [lubu, 20, -40, 220],
  [e('motor-scooter'), 0, 80, 250],
  [word('赤兔', { color: C.white, size: 40 }), 56, 112],
);

/**
 * Position and width are in units of the scene, from the middle of the person, with y upwards.
 */
type Worn = readonly [thing: Art, x: number, y: number, width: number, flip?: boolean];
/** What moves along with somebody who stands so high in the scene; placed as if it lay there. */
const along = (who: Doll, height: number, ...things: Worn[]): Art => {
  // Turns units of the scene into those of the doll. For a doll drawn 350 high that stands 700
  // high, k is 0.5, and a foot at y -365 lands at 175 + 182.5 = 357.5, just past the lower edge.
  // The height must be the one she is shown at, or the things slip off her.
  const k = who.h / height;
  return mix(
    who.w,
    who.h,
    ...things.map(([thing, x, y, w, flip]): Part => [thing, who.w / 2 + x * k, who.h / 2 - y * k, w * k, 0, flip]),
  );
};
/**
 * The left foot is the right one mirrored, so the toes point outwards on both sides.
 */
const feet = (y: number): Worn[] => [
  [foot, -80, y, 170, true],
  [foot, 80, y, 170],
];
export const feetOfTied = along(diaochan, 700, ...feet(-365));
/**
 * The hem follows the feet in the list and so covers their ankles. The height of 770 differs from
 * the 700 of feetOfTied, so the two layers can't be exchanged.
 */
export const strength = along(
  mighty,
  770,
  ...feet(-400),
  [hem, 0, -358, 434],
  [e('flexed-biceps-light'), -225, -40, 220],
  [e('flexed-biceps-light'), 225, -40, 220, true],
);
/**
 * Scatters without chance: steps of 0.618 keep neighbours apart across the width, while the height
 * rises evenly. With 14 on 220 by 220, the second blossom lies at about 26, -94.
 */
const blossoms = (count: number, w: number, h: number): string =>
  many(count, (i) => oval((((i * 0.618) % 1) - 0.5) * w, (i / count - 0.5) * h, 13, 13, i % 2 ? C.amber : C.blush));
export const wrap = centred(
  330,
  300,
  path('M-110-130Q0-96 110-130Q170 0 124 130Q0 156-124 130Q-170 0-110-130z', C.rose),
  blossoms(14, 220, 220),
  line('M-110-126Q0-90 110-126', C.paper, 26),
  line('M-138-60Q0-20 138-70M-146 14Q0 50 146 0M-138 84Q0 116 138 76', '#dcae6e', 16),
  line('M0 30q-60-50-60 0t60 0q60-50 60 0t-60 0', '#b9854c', 12),
);
export const quilt = centred(
  300,
  220,
  rect(-144, -10, 288, 110, C.wine, 44),
  rect(-140, -96, 280, 116, C.rose, 44),
  blossoms(9, 220, 140),
  line('M-110 24H120', C.paper, 14),
);
/**
 * She is turned by -90 degrees to lie down, and the blanket is drawn over her. The blossoms come
 * as bare markup around the origin, so a group has to carry them to the blanket's middle, near
 * 140, 10.
 */
export const asleep = centred(
  760,
  330,
  [diaochan.as({ mood: 'asleep' }), -100, 0, 330, -90],
  rect(-90, -120, 450, 260, C.rose, 90),
  `<g transform="translate(140 10)">${blossoms(12, 340, 170)}</g>`,
  [e('zzz'), -130, -120, 90],
);
/**
 * Shares the 170 by 144 canvas of foot, so the same place and width put the scratches right on it.
 */
export const wound = centred(170, 144, line('M-36 6L4 36M-16-2L22 26', C.red, 9));

// ---- Things
/** No balm: its label says so. */
export const spirits = centred(
  240,
  240,
  path('M-24-96H24V-60Q112-44 112-10V96Q112 116 92 116H-92Q-112 116-112 96V-10Q-112-44-24-60z', C.jade),
  rect(-30, -118, 60, 34, C.red, 8),
  rect(-98, -28, 196, 132, C.paper, 10),
  [word('烈酒', { font: 'brush', color: C.wine }), 0, 2, 116],
  [word('辣伤口', { font: 'text', color: C.red }), 0, 68, 172],
);
export const spinach = centred(
  170,
  200,
  [e('leafy-green'), 10, -50, 110],
  rect(-66, -30, 132, 124, C.silver, 12),
  rect(-66, -8, 132, 82, C.green),
  [word('菠菜', { color: C.white, size: 52 }), 0, 34],
);
export const pole = centred(260, 260, line('M-116 116L86-86', C.blue, 18), line('M86-86V-120M86-86H120', C.steel, 14));
/**
 * Carries the very pennant that hangs on the casement, here at its own size.
 */
export const flagPole = centred(360, 380, line('M150 176L-120-150', C.blue, 18), [pennant, -98, -82]);
export const wire = centred(200, 170, line('M-84 66Q-60-70 10-40T0 40T-20-20T70-50l16-24', '#8a93a6', 13));
/**
 * One path for three strokes: grey at 40 leaves a rim of 4 on both sides of the white at 32, and
 * short dashes on top give the weave.
 */
const BANDAGE = 'M-180 30Q-110-70-50 0T60 40T180 0M-140 80Q-60 20 20 76T160 70';
/**
 * The grey blobs come first; lighter, smaller ones on top leave them showing as a shaded rim.
 */
const tuft = centred(
  110,
  80,
  many(5, (i) => oval(-34 + i * 17, i % 2 ? -10 : 8, 24, 22, '#b9c1d0')),
  many(5, (i) => oval(-34 + i * 17, i % 2 ? -12 : 4, 21, 19, '#f1f3f8')),
  line('M-24-4q8-10 16 0M8 4q8-10 16 0', '#b9c1d0', 4),
);
/**
 * The yellow scrap has the colour of letter and the first character of its title, which ties the
 * rags to it.
 */
export const shreds = centred(
  400,
  220,
  path('M-60-50L90-70L110 20L-40 46z', C.butter),
  [word('律', { color: C.wine, size: 48 }), 66, -34],
  line(BANDAGE, '#a7b0c2', 40),
  line(BANDAGE, C.white, 32),
  path(BANDAGE, 'none', { stroke: '#c3cad8', 'stroke-width': 32, 'stroke-dasharray': '4 12' }),
  [tuft, -140, -24, 100],
  [tuft, 40, 74, 100],
  [tuft, 150, -30, 90],
  path('M-30-70l-70 10 40 40z', C.rose),
);
export const dustpan = centred(
  340,
  220,
  path('M-120-60H120L164 96H-164z', C.jade),
  path('M-120-60H120L126-14H-126z', dark(0.22)),
  line('M0-62V-98', C.jade, 26),
);
/**
 * The tufts are 48 apart but 68 wide, so they overlap into one strip.
 */
export const cotton = centred(
  260,
  90,
  many(5, (i) => oval(-96 + i * 48, i % 2 ? -8 : 10, 34, 30, C.white)),
);
export const letter = centred(
  240,
  170,
  rect(-116, -80, 232, 160, C.butter, 10),
  rect(-100, -54, 200, 76, 'none', 4, { stroke: C.wine, 'stroke-width': 6 }),
  [word('律师函', { color: C.wine, size: 58 }), 0, -14],
  [urgent(C.red), 62, 50, 88, -8],
);
export const agreement = centred(
  520,
  640,
  rect(-256, -316, 512, 632, C.paper, 16),
  [word('离婚协议书', { font: 'brush', size: 90 }), 0, -226],
  [print('一、貂蝉即日起恢复单身\n二、太师府归貂蝉\n三、被子归董卓', 38, C.ink, { gap: 0.8 }), 0, -30],
  [word('董卓', { font: 'brush', size: 70 }), -110, 210],
  oval(120, 200, 84, 84, 'none', { stroke: C.red, 'stroke-width': 10 }),
  [word('准', { color: C.red, size: 100 }), 120, 200],
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#ecd3ae',
  [happiness(), 64, 76, 64],
  [dongzhuo, 246, 150, 120, -14],
  [diaochan.as({ mood: 'wronged' }), 128, 140, 130],
  [wrap, 128, 196, 96],
);
/**
 * The steps stand in the order in which they are to be done. They reuse the drawings from above,
 * so the pictures match the things in the scene; the line break in a label only keeps it narrow.
 */
export const answer = checklist(
  ['铁桶泼醒貂蝉', pail(true)],
  ['喂她菠菜罐头', spinach],
  ['扫把扫地上\n的碎布', e('broom')],
  ['晾衣杆伸出窗户', pole],
  ['律师函递给\n窗外的吕布', letter],
  ['点离婚协议书', agreement],
);
