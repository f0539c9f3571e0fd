/*
 * Draws the island in heat and in cold, the woman stranded on it, and the things that are found,
 * combined and used up there. The scenery is painted in coordinates that start in the middle with
 * y upwards, and the winter layers are made to lie over the summer island. Single objects are
 * centred on their own origin, so they can be nested in each other, as the stick and the straw are
 * in the tinder. Colours carry over from a material to what is made of it, and the closing
 * checklist reuses the same drawings.
 */
import {
  type Art,
  boat,
  C,
  centred,
  cloud,
  cracks,
  dark,
  dice,
  doll,
  emoji as e,
  light,
  line,
  many,
  oval,
  path,
  photo,
  rect,
  silhouette,
  treasureChest,
  word,
} from '#art/kit/index.ts';
import { at, sceneryOf } from '#script/view/base/drawings.ts';
import { checklist, type PersonOptions } from '#script/view/base/prefab.ts';
import { flames, stone } from '#script/view/kinds/PropDrag/drawings.ts';
import { bottle, drum, SNOW_LINE, slingPlan, sock, socks, stick } from '#script/view/kinds/Survival/drawings.ts';

/**
 * Ties the socks together: the sling plan, the sock on the bottle and the pair in the answer all
 * use it.
 */
export const STRIPED = C.violet;

// ---- Her plans, drawn into the sand and into the snow
const SAND_LINE = '#c08a45';
/**
 * The wire's colour in the plan, in the sheet of mesh and on the rim of the net, so the player can
 * see that they belong together.
 */
const MESH = '#6b7488';
/** The boat, broken with the rock, gives sticks, and one of them pokes the coconut off the palm. */
const sandPlan = centred(
  680,
  300,
  path('M-328-66l14-40 34-12 32 16 12 36-14 24h-66z', '#b5afc4', { stroke: '#8f88a8', 'stroke-width': 10 }),
  line(
    'M-340 50Q-220 92-100 40Q-120 120-180 128H-270Q-320 122-340 50zM-184 72L-166-62M4 44L88 26M-10 76L96 70M6 114L92 100',
    C.wood,
    12,
  ),
  line(
    'M-282-24v48M-300 8l18 18 18-18M-270 72l-20 16 28 12-14 20M-166-62L-96-14L-176 4M-74 74h50M-42 54l20 20-20 20' +
      'M186 140Q186 30 226-66Q180-110 136-40M226-66Q190-140 140-122M226-66Q260-140 316-116M226-66Q290-104 320-42',
    SAND_LINE,
    10,
  ),
  oval(246, -26, 22, 24, 'none', { stroke: '#7cb83a', 'stroke-width': 12 }),
  line('M326 112L268 8', C.wood, 14),
);
/** More wood for the fire, and a net for the fish. */
const snowPlan = centred(
  460,
  220,
  line('M-206-84L-94-66', C.wood, 14),
  line('M-146-4Q-92 40-98 66Q-104 96-150 96T-202 62Q-200 40-180 24Q-178 44-166 48Q-170 16-146-4z', C.orange, 10),
  line('M-150-56v36M-166-36l16 18 16-18' + 'M130 0Q84-42 130-82Q176-42 130 0M130-82L104-106H156z', SNOW_LINE, 10),
  line('M56 40L108 98M88 14L164 96M140 18L190 74M204 40L152 98M172 14L96 96M120 18L70 74', MESH, 7),
  line('M92-16Q70-14 50 0Q50 102 130 102T210 0Q190-14 168-16M50 0Q130 36 210 0', C.rose, 10),
);

// ---- The island, in the heat and in the cold
const whole = (...shapes: string[]): Art => sceneryOf(2000, 3300, shapes);
/**
 * One outline for the shallows, the sand and later the snow, so the coast stays where it is when
 * the season changes. It runs to 1200 on both sides of a picture that ends at 1000, which keeps
 * the stroke of its side edges out of view.
 */
const SHORE = 'M-1200 330H-1000Q-500 560 0 500T1000 440H1200V-900H1000Q500-980 0-900T-1000-900H-1200z';
/**
 * One sequence for all scattered details. The ripples take the first values, then the grains of
 * sand, then the snow drifts in winter, so one more call in between moves everything that is drawn
 * after it.
 */
const roll = dice(216);
/**
 * Each ripple takes two values, x before y. It starts between -950 and 850 and is 120 long, so it
 * stays inside the picture, while low and high bound its height.
 */
const ripples = (count: number, low: number, high: number): string =>
  line(
    many(count, () => `M${roll() * 1800 - 950} ${low + roll() * (high - low)}q30-22 60 0q30-22 60 0`),
    light(0.55),
    8,
  );
/**
 * Painted from back to front. The sky starts at 700 and the sea reaches up to 702, an overlap of 2
 * that hides the seam. The shallows are the shore with a stroke of 170, of which the sand covers
 * the inner half and leaves 85 as a pale band. The coconut, the palm and the boat are not painted
 * in, since they are drawings of their own.
 */
export const island = whole(
  rect(-1000, 700, 2000, 950, '#8fdcff'),
  rect(-1000, 700, 2000, 200, '#b9ebff'),
  oval(300, 1040, 230, 230, 'rgba(255,240,170,0.4)'),
  oval(300, 1040, 170, 170, 'rgba(255,235,140,0.7)'),
  oval(300, 1040, 116, 116, C.yellow),
  at(cloud(), -60, 1180, 380),
  at(cloud(), 760, 830, 260),
  path('M40 700q90 110 190 40q70 40 130-40z', '#6cc3a8'),
  rect(-1000, -1650, 2000, 2352, '#35b6ec'),
  path(`M-1000-1330${'q62 36 125 0t125 0'.repeat(8)}V-1650H-1000z`, '#229fdc'),
  ripples(9, 560, 680),
  ripples(16, -1600, -1060),
  ...[
    [-420, -1190],
    [-260, -1260],
    [380, -1170],
    [200, -1450],
  ].map(([x = 0, y = 0]) => at(silhouette(e('fish'), '#1b8cc8'), x, y, 150)),
  path(SHORE, '#7fe0e6', { stroke: '#7fe0e6', 'stroke-width': 170 }),
  path(SHORE, '#ffe3a3', { stroke: '#f3cd86', 'stroke-width': 30 }),
  many(40, () => oval(roll() * 1900 - 950, roll() * 1150 - 820, 9, 5, '#ecc67e')),
  path('M-1000 120Q-700 360-200 300Q-60 200-300 120T-1000-20z', '#f8d690'),
  oval(-400, 250, 170, 36, dark(0.12)),
  oval(180, -388, 200, 40, dark(0.14)),
  at(sandPlan, -80, -700),
  path('M330-1400Q400-1290 480-1280Q456-1340 480-1400z', '#3f5a80'),
  line('M280-1402q30-18 60 0t60 0t60 0t60 0', light(0.7), 9),
  at(e('ring-buoy'), -560, -1400, 170, 14),
  at(e('crab'), 860, -520, 130),
  at(e('spiral-shell'), -860, -300, 100),
);
/**
 * Two layers with the bounds of the summer picture: the sky from 700 up, then sea and land. The
 * sea is only tinted, at 0.35, and needs the island beneath it. The shore is filled solid and
 * hides the plan in the sand; the snow plan then goes on nearly the same spot, -30, -755 instead
 * of -80, -700.
 */
export const winter = [
  whole(
    rect(-1000, 700, 2000, 950, '#6f7aa3'),
    rect(-1000, 700, 2000, 170, '#8b95b8'),
    ...[-700, -200, 300, 780].map((x, i) => at(cloud('#565f88'), x, 1120 + (i % 2) * 220, 640)),
  ),
  whole(
    rect(-1000, -1650, 2000, 2352, 'rgba(60,80,140,0.35)'),
    path(SHORE, '#e6effb', { stroke: '#c5d7ee', 'stroke-width': 30 }),
    many(12, () => oval(roll() * 1800 - 900, roll() * 1050 - 780, 130, 20, '#d5e3f5')),
    at(slingPlan(STRIPED), 650, 306),
    at(snowPlan, -30, -755),
  ),
] as const;
/** Calm as it is drawn; it is stretched to many times its height when the sea rises. */
export const surf = centred(
  2000,
  90,
  path(`M-1000 -34${'q62 12 125 0'.repeat(16)}V40${'q-62 9 -125 0'.repeat(16)}z`, light(0.3)) +
    path(`M-1000 -34${'q62 12 125 0'.repeat(16)}V-24${'q-62 14 -125 0'.repeat(16)}z`, light(0.85)) +
    path(`M-1000 8${'q62 -9 125 0'.repeat(16)}V13${'q-62 -8 -125 0'.repeat(16)}z`, light(0.5)),
);
/**
 * A veil of 750 by 1334 at half strength, with cracks in two opposite corners, so the scene stays
 * visible through it.
 */
export const frost = centred(
  750,
  1334,
  rect(-375, -667, 750, 1334, 'rgba(190,230,255,0.5)'),
  [cracks(C.white), -230, -480, 380],
  [cracks(C.white), 230, 470, 380],
);

// ---- She
export const girl = doll('woman', {
  hair: 'long',
  hairColor: '#6b4433',
  hat: 'flower',
  wear: 'dress',
  colors: [C.blue, C.paper, C.skin],
  mood: 'hot',
  arms: ['flop', 'flop'],
});
/**
 * Shared by both looks in the warm jacket, so that the clothes cannot differ between them. The
 * orange is the one of the jacket drawing.
 */
const padded = { wear: 'padded', colors: [C.orange, C.navy] } as const;
/**
 * The keys are names of animations and must be kept letter by letter. An empty entry asks for no
 * change of look; 00yun changes the mood alone, and of the two padded entries only 20daiji adds
 * one.
 */
export const looks: PersonOptions = {
  moods: {
    '11daiji': {},
    '01daiji': {},
    '10daiji': {},
    '00daiji': {},
    '00yun': { mood: 'dizzy' },
    '20re': padded,
    '20daiji': { ...padded, mood: 'happy' },
  },
  acts: { '00dou': 'freeze' },
};
/**
 * Built from the girl, so the dress stays; null removes the flower, which would otherwise sit on
 * the burnt hair.
 */
export const singed = girl.as({ on: ['soot'], hair: 'afro', hat: null, mood: 'speechless' });
/**
 * The fringe follows the pointed lower edge: the strand in the middle starts at y 64 and the
 * outermost ones at 29, as each step away from the middle takes off 7.
 */
export const shawl = centred(
  280,
  170,
  path('M-44-78Q0-50 44-78Q112-66 132 30L0 66L-132 30Q-112-66-44-78z', C.rose),
  line('M-112-6L0 30L112-6', C.paper, 10),
  line('M-92-40L0-6L92-40', C.amber, 8),
  line(
    many(11, (i) => `M${-125 + i * 25} ${64 - Math.abs(i - 5) * 7}v16`),
    C.rose,
    9,
  ),
);
/**
 * The sleeves are thick strokes painted before the body, which covers the place where they join.
 */
export const jacket = centred(
  260,
  240,
  line('M-62-62L-100 60M62-62L100 60', '#ee6f1c', 52),
  rect(-76, -92, 152, 200, C.orange, 36),
  line('M-72-36H72M-74 14H74M-72 62H72', dark(0.14), 6),
  line('M0-80V104', C.paper, 7),
  rect(-58, -116, 116, 44, C.paper, 22),
);

// ---- What lies about
const frond = (turn: number): string =>
  `<g transform="translate(40 -250) rotate(${turn})">${path('M0 0Q130-120 290 10Q230-16 210 6Q170-26 140 0Q100-24 0 0z', turn % 20 ? C.green : '#62b92f')}</g>`;
/**
 * A drawing of its own and no part of the palm, so that it can be knocked down while the tree
 * stays.
 */
export const coconut = centred(
  140,
  150,
  oval(0, 6, 62, 66, '#7cc23a'),
  oval(-22, -14, 16, 24, light(0.35)),
  path('M-24-54L0-72L24-54L0-42z', C.walnut),
);
/**
 * The rings climb in steps of 84 and drift right with the square of i, from -62 to -8, to follow
 * the bend of the trunk. The left fronds are mirrored about x 40, since 80 - 40 is 40 again, so
 * both halves grow from one crown. In each half the turns of -20 and 60 are multiples of 20 and
 * get the lighter green.
 */
export const palm = centred(
  660,
  900,
  path('M-70 440Q-70 60 16-250H64Q10 60 30 440z', C.oak),
  line(
    many(7, (i) => `M${-62 + i * i * 1.5} ${370 - i * 84}q34 16 ${80 - i * 4} 0`),
    dark(0.16),
    8,
  ),
  [-50, -20, 25, 60].map(frond).join(''),
  `<g transform="translate(80 0) scale(-1 1)">${[-45, -20, 15, 60].map(frond).join('')}</g>`,
);
/**
 * The mast and the torn sail are painted first and stand behind the hull; the hole and the cracks
 * come last, over it.
 */
export const wreck = centred(
  560,
  340,
  line('M30 40L70-150', C.walnut, 20),
  path('M76-140L200-60L150-50L170-10L56-30z', C.paper),
  [boat(), 0, 70, 550, -7],
  path('M0 66l50-14 16 30 44-16-10 50-60 18z', C.night),
  [cracks(C.night), -158, 104, 110],
);
/**
 * Four copies of one stick, turned by 4 to 36 so that the heap looks loose.
 */
export const sticks = centred(
  320,
  190,
  [stick, -10, 44, 280, 14],
  [stick, 10, 10, 280, 30],
  [stick, -14, -10, 270, 4],
  [stick, 6, -30, 250, 36],
);
/**
 * A fan of stalks: the feet are 9 apart at y 60 and the tips 19 apart. The middle stalks are the
 * tallest. With eleven, i - count / 2 runs from -5.5 to 4.5, so the sixth ends at -46 and the
 * first already at -6.
 */
const straw = (count: number): string =>
  many(count, (i) =>
    line(
      `M${(i - count / 2) * 9} 60Q${(i - count / 2) * 12} 0 ${(i - count / 2) * 19} ${-50 + Math.abs(i - count / 2) * 8}`,
      i % 2 ? '#d8a23e' : '#b9822f',
      10,
    ),
  );
export const hay = centred(240, 140, straw(11));
/** A ring of stones that waits for a fire. */
export const ring = centred(
  320,
  130,
  oval(0, 0, 130, 40, dark(0.16)),
  many(10, (i) => oval(132 * Math.cos(i * 0.628), 42 * Math.sin(i * 0.628), 25, 17, i % 2 ? '#a9a3b8' : '#c4bfd0')),
);
/**
 * The straw lies at the back with two crossed sticks over it. It is meant to be seen inside the
 * ring of stones, so it has none of its own.
 */
export const tinder = centred(300, 240, [hay, 0, 30, 250], [stick, 0, 70, 230, 14], [stick, 0, 66, 210, 36]);
/**
 * The upright wires lean by 10 to alternate sides, which makes the sheet look bent; the four cross
 * wires stay level.
 */
const meshOf = (color: string): string =>
  line(
    many(5, (i) => `M${-80 + i * 40}-64l${i % 2 ? 10 : -10} 128`) + many(4, (i) => `M-96 ${-48 + i * 32}h192`),
    color,
    6,
  );
export const mesh = centred(220, 160, rect(-96, -64, 192, 128, '#dfe4ec', 10), meshOf(MESH));
/**
 * Shows what it is made of: the bag has the rose of the shawl, and the rim has the colour of the
 * wire. The rim is painted last and closes the open edge of the bag.
 */
export const net = centred(
  250,
  230,
  path('M-100-60Q-90 104 0 108Q90 104 100-60z', C.pink),
  line('M-80-30L50 90M-30-40L82 44M30-40L94 4M80-30L-50 90M30-40L-82 44M-30-40L-94 4', C.rose, 6),
  oval(0, -62, 104, 34, C.blush, { stroke: MESH, 'stroke-width': 12 }),
);
/**
 * The line drops from the tip of the rod at 96, -106 down to y 30, where the hook covers its end.
 */
export const rod = centred(260, 240, line('M-116 106L96-106', C.wood, 18), line('M96-106V30', '#dcae6e', 8), [
  e('hook'),
  94,
  60,
  70,
]);
/**
 * The raw fish, which the skewer below reuses as it is.
 */
export const fish = e('fish');
/**
 * Raw and grilled have the same stick, place and tilt, so cooking changes only the colours and
 * adds two scorch marks. The colour map replaces the fills of the same emoji.
 */
export const skewer = (grilled: boolean): Art =>
  centred(
    270,
    170,
    line('M-126 44L126-40', C.wood, 14),
    [
      grilled
        ? e('fish', { '#00a6ed': '#b8692e', '#26c9fc': '#d98f45', '#0074ba': C.walnut, '#aeddff': C.butter })
        : fish,
      0,
      0,
      170,
      -18,
    ],
    grilled ? line('M-16-24l14 44M10-32l14 44', C.walnut, 8) : '',
  );
/**
 * The sock is painted over the neck of the bottle as its filter.
 */
export const filterBottle = centred(110, 220, [bottle, 0, 0], [sock(STRIPED), -15, -66, 74]);
export const candle = centred(
  110,
  170,
  rect(-26, -50, 52, 126, C.red, 10),
  path('M-26-40q0-12 12-12h28q12 0 12 12v24q-10 12-16-6-12 30-22 0-8 8-14 0z', C.pink),
  line('M0-52v-20', C.ink, 6),
);
export const petrol = drum(C.red, word('汽油', { color: C.white }));
export const chests = { 箱子1: treasureChest(), 箱子2: treasureChest(true) };
/**
 * The far wing is painted first and the near one last, with the body between them. The orange
 * patch with its seams repeats the colour of the jacket, a hint at what the bird gives up when it
 * is brought down.
 */
export const gull = centred(
  300,
  200,
  path('M0 10Q10-80 110-92Q80-40 70 14z', '#aab3c6'),
  path('M-80 6Q-20-14 90 16L140 4L126 44Q20 84-60 48z', C.white),
  oval(-78, 10, 36, 34, C.white),
  path('M-108 2L-146 16L-108 24z', C.orange),
  oval(-86, 4, 6, 6, C.ink),
  path('M-46 2Q20-12 84 14L76 58Q10 74-48 50z', C.orange),
  line('M-8-2L-12 60M34 2L32 64', dark(0.14), 6),
  path('M-24 24Q-40-60 30-96Q50-30 46 26z', '#cfd6e4'),
);
/**
 * The same bird turned by 172, nearly upside down, so changes to the gull carry over.
 */
export const deadGull = centred(300, 220, [gull, 0, 20, 280, 172], [e('dizzy'), 90, -56, 90]);

// ---- The photo in the list, and the answer
export const cover = photo(
  C.sky,
  rect(0, 130, 300, 120, '#35b6ec'),
  oval(150, 236, 170, 66, '#ffe3a3'),
  oval(250, 56, 26, 26, C.yellow),
  [palm, 70, 116, 130],
  [coconut, 78, 76, 24],
  [girl, 180, 140, 120],
  [shawl, 180, 168, 62],
);
/**
 * The rows stand in the order of play, and later ones need earlier results: the fire has to burn
 * before the raw skewer can be grilled. A line break inside a text keeps the row narrow.
 */
export const answer = checklist(
  ['石头砸破船', stone],
  ['木棍敲椰树\n椰子给她喝', coconut],
  ['拖走披肩和袜子\n等寒流来', socks(STRIPED)],
  ['点枯树，放上\n木棍，再点两下', tinder],
  ['再添一根木棍\n把冰烤化', flames],
  ['铁丝网拖给披肩\n下海捞三次', net],
  ['木棍串鱼', skewer(false)],
  ['上火烤熟\n给她吃', skewer(true)],
  ['木棍拖给袜子\n打下海鸥', gull],
  ['海鸥落地就点它\n羽绒服给她穿', jacket],
);
