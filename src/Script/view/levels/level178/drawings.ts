/*
 * Draws the physics cabinet, its bench and the things on them, as constants and small factories
 * that return art. Shared pieces such as the hourglass, the magnet and the beaker take the part
 * that differs, so that a sound object and its impossible twin look alike but for one detail.
 * Drawings count from the top left with y going down, while the exported heights count from the
 * middle of the 1800 high picture with y going up, so a height h is drawn at 900 - h. TOP, 560, is
 * thus 340, the floor of the first cubbies at 64 + 276. Moving a shelf means changing both.
 */
import {
  type Art,
  art,
  bust,
  C,
  dark,
  doll,
  type EmojiName,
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
  stand,
} from '#art/kit/index.ts';

/** The cabinet's shelves, its two rows of drawers (by their middles), and the bench before it. */
export const [TOP, SECOND, UPPER, LOWER, THIRD, BENCH] = [560, 260, 130, -70, -470, -800];

const [WALNUT, FRONT, HOLLOW, BRASS, GLASS, WATER] = ['#6b3f2a', '#96603c', '#3d251d', '#e2b34e', '#6f7780', '#4fb0e8'];
/**
 * Turns a list of edges into one row of cubbies, one fewer than there are edges. Each is inset by
 * 9 on both sides, which leaves 18 of wood between neighbours: edges 30 and 330 give a hollow from
 * 39 to 321. The brass strip at top + 276 is the shelf that things stand on.
 */
const cubbies = (top: number, edges: readonly number[]): string =>
  many(edges.length - 1, (i) => {
    // The defaults only satisfy the type checker, since i stops one short of the last edge and
    // both values exist.
    const [x = 0, end = 0] = edges.slice(i);
    return rect(x + 9, top, end - x - 18, 276, HOLLOW, 14) + rect(x + 9, top, end - x - 18, 26, dark(0.4), 12);
  }) + rect(24, top + 276, 1452, 10, BRASS, 4);
/**
 * A drawer's face with its label and handle, used for the cabinet, for the sealed drawers and,
 * scaled down, for the cover.
 */
const front = (text: string, paper: string = C.butter, ink: string = C.ink): string =>
  rect(0, 0, 270, 180, FRONT, 12) +
  rect(12, 12, 246, 156, light(0.07), 8) +
  rect(66, 26, 138, 72, paper, 6) +
  letters(text, 135, 62, 54, ink) +
  line('M105 122q30 44 60 0', BRASS, 11);
/**
 * Ten places, filled row by row, five to a row. An empty string leaves a dark hole for a drawer
 * that the prefab adds as a node of its own, so the two must agree. Index 1 starts at 43 + 286 =
 * 329, its middle is at 464, and 464 - 750 gives the -286 where 抽屉1 stands; indexes 4 and 7 give
 * 572 and 0 in the same way.
 */
const SUBJECTS = ['力学', '', '热学', '光学', '', '电学', '声学', '', '试卷', '粉笔'];
/** One wall of walnut, with the bench in front. */
export const cabinet = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, WALNUT) + rect(0, 36, 1500, 10, BRASS),
  cubbies(64, [30, 330, 750, 1050, 1470]),
  cubbies(364, [30, 480, 750, 1170, 1470]),
  SUBJECTS.map((text, i) =>
    move(text ? front(text) : rect(0, 0, 270, 180, HOLLOW, 12), 43 + (i % 5) * 286, i < 5 ? 680 : 880),
  ).join(''),
  cubbies(1094, [30, 500, 1000, 1470]),
  rect(0, 1400, 1500, 240, dark(0.3)),
);
/**
 * The brass strip comes last because it covers the seam at 130 between the bench's top and its
 * front.
 */
export const bench = art(
  1500,
  200,
  rect(0, 0, 1500, 130, '#3f7566') +
    rect(0, 0, 1500, 10, light(0.2)) +
    rect(0, 130, 1500, 70, FRONT) +
    rect(0, 126, 1500, 12, BRASS),
);

// The drawers
export const sealed = art(270, 180, front('没收', C.red, C.white));
/**
 * Shared by the open drawer and by what lies in it, at the same offset in both, so that the two
 * pictures line up when laid over each other.
 */
const INSIDE = rect(30, 12, 210, 148, '#e6c592', 6);
/** So that its label does not show behind what lies in it. */
export const inDrawer = (thing: Art): Art => art(270, 180, INSIDE + thing.svg);
/**
 * It is 20 higher than a closed drawer, as the front now hangs below the inside. The prefab sets
 * it 10 lower to keep the upper edges level.
 */
export const pulled = art(
  270,
  200,
  path('M16 0H254L270 160H0Z', '#c99862') +
    INSIDE +
    rect(0, 160, 270, 40, FRONT, 8) +
    line('M110 174q25 22 50 0', BRASS, 9),
);
/**
 * The sheet stays within INSIDE, 46 to 224 across against 30 to 240, so the drawer's rim still
 * shows around it.
 */
export const pulledEmpty = mix(
  270,
  200,
  [pulled, 135, 100],
  rect(46, 22, 178, 130, C.paper, 4),
  letters('别翻了\n去做题', 135, 86, 50),
);
/**
 * The phone is drawn around its hinge at the origin, with the screen above and the keys below, so
 * the turn of -8 swings both halves together. The keys fill a grid of three by three, 20 apart.
 */
export const flipPhone = mix(
  270,
  180,
  move(
    rect(-38, -80, 76, 80, C.rose, 14) +
      rect(-28, -70, 56, 58, C.white, 6) +
      rect(-22, -52, 40, 22, C.green, 3) +
      rect(18, -46, 6, 10, C.green) +
      rect(-38, 2, 76, 78, C.rose, 14) +
      many(9, (i) => oval(-20 + (i % 3) * 20, 22 + Math.floor(i / 3) * 20, 7, 6, C.white)),
    78,
    84,
    0.94,
    -8,
  ),
  letters('廿年\n满电', 186, 80, 48, C.wine),
);
/**
 * One arm drawn three times, turned by 0, 120 and 240 degrees about the origin, which is the
 * middle of the figure. The arms close into an impossible triangle only while the path keeps to
 * that centre.
 */
export const triangle = art(
  270,
  180,
  ['#2f86e8', '#9fd8ff', '#1d3f8f']
    .map((color, i) => move(path('M-12-76H12L72 28H-24L-12 7H36Z', color), 135, 96, 1.15, i * 120))
    .join(''),
);

// On the shelves
const foot = (x: number, y: number): string =>
  rect(x - 7, y - 50, 14, 44, BRASS) + rect(x - 54, y - 16, 108, 16, BRASS, 8);
/**
 * The ball goes in last, so that it lies over the brass arc that holds it.
 */
const onStand = (ball: Part | string): Art =>
  mix(220, 250, foot(110, 250), line('M150 12Q250 150 110 204Q70 206 50 190', BRASS, 10), ball);
export const moon = onStand([e('full-moon'), 100, 108, 180]);
/**
 * Front, top and right side of a cube, each in its own blue, with the land drawn across all three.
 */
export const cubeEarth = onStand(
  path('M26 62H142V182H26Z', C.blue) +
    path('M26 62L64 28H178L142 62Z', '#6ccbff') +
    path('M142 62L178 28V146L142 182Z', '#0b7fbd') +
    path(
      'M38 74h46l14 26-26 16-6 40-22-34ZM104 130l30-8v44l-22 6ZM80 36h50l-16 18H66ZM150 80l20-16v44l-20 14Z',
      C.leaf,
    ),
);
/**
 * The apple is turned by 170, almost upside down, and the arrow beside it points up: its shaft
 * runs from 236 to 116 and the head closes at 114.
 */
export const newton = mix(
  250,
  270,
  [
    bust(
      doll('man', {
        hair: 'wavy',
        hairColor: '#d8d2c8',
        skin: '#f3eee6',
        wear: 'suit',
        colors: ['#bdb6aa'],
        mood: 'terrified',
      }),
    ),
    86,
    146,
    190,
  ],
  rect(16, 246, 140, 24, BRASS, 6),
  [e('red-apple'), 196, 48, 96, 170],
  line('M200 236V116m-26 28l26-30l26 30', C.butter, 12),
);
/**
 * The sand comes after the glass and before the brass, so the frame stays clear of whatever is
 * passed in.
 */
const hourglass = (sand: string): Art =>
  art(
    190,
    240,
    path('M35 16H155Q155 90 103 120Q155 150 155 224H35Q35 150 87 120Q35 90 35 16Z', GLASS) +
      sand +
      rect(14, 0, 162, 20, BRASS, 8) +
      rect(14, 220, 162, 20, BRASS, 8) +
      line('M22 14v212M168 14v212', BRASS, 7),
  );
/**
 * The normal one: the heap rests on the bottom and the stream runs down from the neck at 120 to
 * 170.
 */
export const sandFalls = hourglass(
  path('M40 220L95 168L150 220ZM54 84H136L95 120Z', C.butter) + line('M95 120v50', C.butter, 5),
);
/**
 * The reversed one: the heap hangs from the top, the stream runs up from the neck to 74, and an
 * arrow in the lower half points upwards.
 */
export const sandRises = hourglass(
  path('M38 20L95 80L152 20ZM54 156H136L95 120Z', C.butter) +
    line('M95 120v-46', C.butter, 6) +
    line('M95 212v-42m-18 18l18-20 18 20', C.butter, 9),
);
/**
 * Seven bands fan out from 4 high at the prism to 24 high at the far end, white for even i and
 * dark for odd. Each starts where the last one stops, for instance band 1 at 100 and 64, so no gap
 * opens between them. Glass is drawn after the light to hide the ends of the ray and the bands.
 */
export const prism = mix(
  380,
  230,
  line('M6 150L130 110', C.white, 10),
  many(7, (i) => path(`M170 ${96 + i * 4}L376 ${40 + i * 24}v24L170 ${100 + i * 4}Z`, i % 2 ? '#141018' : C.white)),
  path('M145 30L225 180H65Z', '#b5e0f0') + path('M145 30L225 180H170Z', dark(0.12)),
  foot(145, 230),
);
/**
 * Whatever hangs from the poles is drawn last and overlaps their tips, which end at 130. A bolt
 * makes the normal magnet and a fish the odd one.
 */
const magnet = (caught: Part): Art =>
  mix(
    220,
    260,
    line('M20 254V10H120V30', BRASS, 10) + rect(0, 246, 110, 14, BRASS, 6),
    line('M80 110V76a40 40 0 0 1 80 0v34', C.red, 32) +
      rect(64, 104, 32, 26, C.silver) +
      rect(144, 104, 32, 26, C.silver),
    caught,
  );
export const magnetWithBolt = magnet([e('nut-and-bolt'), 120, 166, 100]);
export const magnetWithFish = magnet([e('fish'), 126, 172, 140]);
/**
 * The outline and its marks come last, so they stay visible over the water and anything put in it.
 */
const beaker = (water: string, ...inside: (Part | string)[]): Art =>
  mix(
    190,
    220,
    rect(14, 10, 162, 210, GLASS, 18),
    water,
    ...inside,
    line('M4 10h12V200q0 16 16 16H158q16 0 16-16V10h12M140 70h30M150 110h20M140 150h30', '#dff2fa', 7),
  );
/**
 * The top is the water's surface, and the fill always ends at 216, so a smaller number means a
 * fuller beaker: 90 gives 126 of water, 28 gives 188.
 */
const level = (color: string, top = 90): string => rect(18, top, 154, 216 - top, color, 10);
export const potion = (color: string): Art => beaker(level(color));
/**
 * The surface drops from 50 at the left wall to 160 at the right one, though the beaker itself
 * stands straight.
 */
export const slanted = beaker(path('M18 50L172 160V214H18Z', C.leaf));
/**
 * The flame's middle is at 102 and the surface at 28, which puts the whole flame under water.
 */
export const drownedCandle = beaker(
  level(WATER, 28),
  rect(78, 136, 36, 78, C.paper, 6),
  [e('fire'), 96, 102, 74],
  oval(52, 70, 8, 8, light(0.6)),
);
/**
 * The beam falls from 14 on the right to 90 on the left and crosses the post at about 52, its
 * midpoint. The pans follow it, so the one with the feather hangs at 224, lower than the one with
 * the weight at 148.
 */
export const scales = mix(
  380,
  260,
  rect(182, 50, 16, 200, BRASS) + rect(120, 242, 140, 18, BRASS, 8) + line('M70 90L310 14', BRASS, 12),
  line('M70 90L14 226M70 90L126 226M310 14L254 150M310 14L366 150', BRASS, 4),
  [e('feather'), 72, 184, 96],
  path('M278 80H342L360 150H260Z', '#8c93a3') + line('M296 80a14 16 0 1 1 28 0', '#8c93a3', 9),
  letters('1吨', 310, 118, 42, C.white),
  path('M6 224H134Q70 268 6 224ZM246 148H374Q310 192 246 148Z', BRASS),
);
/**
 * Only ball 0 is swung out, to 22. The others hang 36 apart, twice their radius of 18, so they
 * just touch.
 */
export const cradle = art(
  260,
  200,
  many(
    5,
    (i) =>
      line(`M${62 + i * 36} 20L${i ? 62 + i * 36 : 22} ${i ? 140 : 126}`, C.silver, 3) +
      oval(i ? 62 + i * 36 : 22, i ? 146 : 130, 18, 18, C.silver),
  ) +
    line('M44 190V18H232V190', BRASS, 10) +
    rect(20, 184, 236, 16, BRASS, 8),
);

// On the bench
export const teacher = doll('uncle', {
  hair: 'balding',
  wear: 'doctor',
  on: ['square'],
  arms: ['head', 'head'],
  mood: 'terrified',
});
/**
 * Water starts at 96. The duck, recoloured yellow, lies far below that at 206, while the iron bar
 * is above it with its ends dipping in.
 */
export const tank = mix(
  330,
  270,
  rect(6, 10, 318, 260, '#a9b4bd', 14) + rect(12, 96, 306, 168, WATER, 10),
  [e('duck', { '#44911b': C.yellow }), 84, 206, 116],
  rect(120, 66, 190, 20, '#2b2f3d', 8) + rect(134, 30, 42, 96, '#2b2f3d', 12) + rect(254, 30, 42, 96, '#2b2f3d', 12),
  oval(130, 150, 9, 9, light(0.6)) + oval(112, 124, 6, 6, light(0.6)),
  line('M8 10V256q0 10 10 10H312q10 0 10-10V10', '#dff2fa', 7),
);
/**
 * The cord leaves the strip on the right, loops over and comes down into a plug above the third
 * socket. The strip is drawn after the plug and hides its lower 10.
 */
export const powerStrip = mix(
  340,
  270,
  oval(92, 96, 90, 90, 'rgba(255,220,110,0.35)'),
  line('M270 236Q350 236 324 130Q290 40 226 90Q206 110 208 170', C.white, 12),
  [e('light-bulb'), 92, 120, 170],
  rect(184, 160, 50, 50, C.silver, 10),
  rect(10, 200, 270, 70, C.white, 16) +
    many(3, (i) => line(`M${76 + i * 62} 226v20m18 0v-20`, C.ink, 6)) +
    oval(38, 236, 11, 11, C.red),
);
export const labelled = (thing: EmojiName): Art =>
  mix(150, 180, rect(6, 20, 138, 160, GLASS, 22), [e(thing), 75, 108, 110], rect(16, 0, 118, 28, BRASS, 8));
/**
 * The fill alternates between 82 and 58 high, and its top moves by the same 24, so the bottoms all
 * stay at 132.
 */
export const testTubes = art(
  170,
  150,
  [C.pink, C.amber, WATER, C.leaf]
    .map(
      (color, i) =>
        rect(18 + i * 36, 0, 26, 136, '#dff2fa', 12) +
        rect(22 + i * 36, 50 + (i % 2) * 24, 18, 82 - (i % 2) * 24, color, 9),
    )
    .join('') + line('M6 144V40H164V144Z', C.oak, 11),
);
/**
 * Cup last: it starts at 116 and hides the lower ends of the pens and the ruler.
 */
export const penCup = mix(
  110,
  210,
  line('M30 130L16 24', C.red, 13) + line('M84 130L98 40', C.blue, 13) + rect(42, 0, 30, 140, C.butter, 4),
  line(
    many(6, (i) => `M44 ${14 + i * 18}h12`),
    C.ink,
    3,
  ) + rect(12, 116, 86, 94, BRASS, 10),
);
export const tuningFork = art(
  90,
  200,
  line('M26 8V80q19 30 38 0V8M45 98V150', C.silver, 12) + rect(0, 146, 90, 54, C.oak, 6),
);
/**
 * Each weight loses 16 in height and starts 16 lower, which keeps the bases on one line at 90.
 */
export const weights = art(
  150,
  90,
  many(
    3,
    (i) => rect(i * 56, 26 + i * 16, 50 - i * 8, 64 - i * 16, BRASS, 6) + oval(25 + i * 52, 18 + i * 17, 11, 11, BRASS),
  ),
);
/** A bob on a spring, to hang from a shelf. */
export const springBob = art(
  60,
  150,
  line(`M30 0v14${many(4, () => 'l16 6l-32 10l16 4')}v14`, C.silver, 5) + oval(30, 124, 24, 24, BRASS),
);

/**
 * Dropping the empty names leaves seven subjects, of which six fit in two rows of three. At a
 * scale of 0.3 a front is 81 wide, in steps of 86.
 */
export const cover = photo(
  WALNUT,
  ...SUBJECTS.filter(Boolean)
    .slice(0, 6)
    .map((text, i) => move(front(text), 24 + (i % 3) * 86, 24 + Math.floor(i / 3) * 60, 0.3)),
  [teacher, 150, 170, 190],
  rect(18, 222, 264, 24, '#3f7566'),
  stand(potion(C.pink), 54, 230, 50),
  stand(e('microscope'), 246, 232, 66),
);
