/*
 * Draws the pictures of level 311: the road, the motorbike, the ten riders, the photo for the list
 * and the solution. RIDERS is the table the rest leans on. Rider n stands at index n - 1, and the
 * prefab takes his drawing for the tray, the shadow and the seat, while the solution reuses the
 * same drawing and place. Reordering the table therefore renumbers the riders, and the rules about
 * who carries whom no longer fit. Drawings count y downwards, but the places in the table count it
 * upwards.
 */
import {
  type Art,
  art,
  badge,
  C,
  centred,
  cloud,
  dark,
  doll,
  emoji as e,
  hut,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
  signpost,
  tree,
} from '#art/kit/index.ts';

/** A country road, and before it the verge on which the family waits; (0, 0) is its middle. */
export const countryRoad = centred(
  1240,
  1624,
  rect(-620, -875, 1240, 1063, '#9fdcfa'),
  oval(0, 100, 900, 380, '#c4ecfc'),
  [e('sun'), 240, -420, 130],
  [cloud(), -400, -440, 220],
  [cloud(), 420, -240, 240],
  [cloud(), -130, -730, 200],
  path('M-620 150L-550 60Q-380 -160 -180 30T220 -10T550 20L620 160V300H-620z', '#9cc9b8'),
  path('M-620 173L-550 150Q-250 50 0 130T550 110L620 87V400H-620z', '#a9d66e'),
  rect(-620, 220, 1240, 130, '#f5d94e'),
  many(49, (i) => oval(-600 + i * 25, 236 + ((i * 37) % 90), 7, 5, '#e3b92e')),
  [hut(), 558, 122, 112],
  [tree(), -558, 96, 116],
  [signpost('回家过年'), 558, 240, 120],
  rect(-620, 340, 1240, 150, '#7d7f94'),
  many(9, (i) => rect(-600 + i * 140, 400, 80, 8, '#dfe0ea', 4)),
  rect(-620, 480, 1240, 395, '#f3e2bc'),
  rect(-620, 480, 1240, 14, '#cdb98e'),
);

/**
 * Five spokes, each turned 72 degrees further, fill the circle evenly. The hub is drawn last and
 * hides the point where they meet.
 */
export const wheel = centred(
  140,
  140,
  oval(0, 0, 70, 70, C.ink),
  oval(0, 0, 48, 48, '#dfe0ea'),
  many(5, (i) => move(line('M0 0V-44', '#7d7f94', 7), 0, 0, 1, i * 72)),
  oval(0, 0, 13, 13, C.red),
);
/** It looks to the right. */
export const motorbike = mix(
  560,
  280,
  line('M80 210L200 170M480 210L430 40l-40-10', '#9aa4c0', 14),
  rect(210, 140, 150, 76, '#5b6384', 18),
  many(4, (i) => line(`M228 ${156 + i * 14}h110`, dark(0.3), 4)),
  line('M290 220H30', '#dfe0ea', 16),
  path('M10 130Q20 96 80 100H330Q370 66 440 96L430 150H160Q90 110 10 130z', C.red),
  rect(90, 84, 270, 26, C.ink, 13),
  line('M420 150Q480 110 540 150', C.red, 16),
  oval(466, 78, 24, 22, C.yellow),
);

/**
 * Drawn upright here; the third rider's picture turns him by 90 degrees, so that he lies along his
 * plank.
 */
const grandpa = doll('grandpa', { mood: 'asleep', arms: ['head', 'head'] });
const plank = (x: number, y: number, w: number): string => rect(x, y, w, 14, C.oak, 5);
/**
 * He sits at x 270 in a picture 340 wide, which is 100 to the right of its middle. The second
 * rider's place refers to that middle, not to the man himself.
 */
const carrier = doll('uncle', { build: 'stout', posture: 'sit', mood: 'furious', arms: ['fist', 'fist'] });
/**
 * Gives a single figure a picture of the wanted width and keeps its proportions. A drawing of 200
 * by 300 at width 150 becomes 150 by 225, with the figure's middle at (75, 112.5).
 */
const alone = (who: Art, width = 150): Art =>
  mix(width, (width * who.h) / who.w, [who, width / 2, (width * who.h) / who.w / 2, width]);

/** The riders in the order of their numbers, each with his place: from the road under the middle of the motorbike, y up. */
export const RIDERS: readonly (readonly [who: Art, x: number, y: number])[] = [
  [
    alone(
      doll('man', {
        hat: 'helmet',
        wear: 'jacket',
        posture: 'sit',
        facing: 'right',
        arms: ['lap', 'reach'],
        mood: 'proud',
      }),
    ),
    130,
    262,
  ],
  [
    mix(340, 230, line('M230 20V200M150 20L230 110', C.walnut, 10), plank(90, 12, 150), plank(0, 196, 280), [
      carrier,
      270,
      124,
      150,
    ]),
    -120,
    270,
  ],
  [mix(300, 130, plank(10, 112, 290), [grandpa, 150, 72, 160, 90]), 90, 422],
  [alone(doll('aunt', { arms: ['reach', 'reach'], mood: 'nervous' })), -130, 482],
  [
    alone(doll('man', { hair: 'spiky', wear: 'hoodie', colors: [C.orange], arms: ['grab', 'hip'], mood: 'smug' })),
    -236,
    298,
  ],
  [alone(doll('granny', { posture: 'sit', arms: ['down', 'show'], holds: { right: 'tea' }, mood: 'happy' })), 90, 548],
  [alone(doll('boy', { arms: ['cheer', 'cheer'], mood: 'laughing' })), -130, 664],
  [alone(doll('girl', { arms: ['reach', 'wave'], mood: 'happy' })), -236, 494],
  [
    mix(
      110,
      190,
      line('M100 2L14 130M100 2L92 130', C.walnut, 4),
      [doll('baby', { mood: 'asleep' }), 52, 112, 110],
      path('M4 128h100l-12 56H16z', C.oak),
      line('M12 146h84M16 164h76', dark(0.2), 3),
    ),
    -312,
    386,
  ],
  [alone(e('rooster'), 110), -130, 776],
];
/**
 * The radii of 340 and 36 leave 10 and 9 units to the edges, enough for the outer half of the
 * stroke, which is 3.5 wide.
 */
export const halo = art(
  700,
  90,
  oval(350, 45, 340, 36, 'none', { stroke: C.yellow, 'stroke-width': 7, 'stroke-dasharray': '22 16' }),
);

/**
 * Repeats the prefab's arrangement in one picture. There the motorbike's middle is at (40, 140)
 * and the wheels are at x -160 and 240, y 70; here they likewise lie 200 to each side of its
 * middle and 70 below it. A wheel moved in one place has to be moved in the other.
 */
const whole = mix(560, 350, [wheel, 80, 210], [wheel, 480, 210], [motorbike, 280, 140]);
export const cover = photo(
  '#9fdcfa',
  rect(18, 200, 264, 46, '#7d7f94'),
  [whole, 190, 190, 170],
  [doll('granny', { mood: 'thinking' }), 50, 168, 84],
  [doll('boy', { mood: 'surprised' }), 92, 180, 76],
  [e('rooster'), 190, 141, 50],
);
/**
 * Turns a place from RIDERS into one in the solution: shrunk to 0.52, shifted, and with y flipped.
 * The road point (0, 0) lands on (300, 464), and (90, 422) on about (347, 245).
 */
const small = (x: number, y: number): [number, number] => [300 + x * 0.52, 464 - y * 0.52];
/**
 * The riders are laid down first and the numbers in a second pass, so that no later rider covers a
 * number. A badge sits 50 to the right of the rider's middle, but 150 for the second, whose man
 * sits 100 off the middle, and 60 to the left for the ninth. The motorbike's 290 is its width of
 * 560 times 0.52, rounded.
 */
export const solution = mix(
  556,
  470,
  [whole, ...small(40, 105), 290],
  ...RIDERS.map(([who, x, y]): Part => [who, ...small(x, y), who.w * 0.52]),
  ...RIDERS.map(
    ([who, x, y], i): Part => [
      badge(`${i + 1}`),
      ...small(x + (i === 1 ? 100 : 0) + (i === 8 ? -60 : 50), y - who.h / 5),
      34,
    ],
  ),
);
