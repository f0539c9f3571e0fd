/*
 * Draws the pictures for level 77: the test ground from above, the damage done on it, the people
 * in the yard and the pieces of the banner. Small functions return bare drawing strings, which
 * mix, art and photo put together into finished pictures of a fixed size. Later pieces cover
 * earlier ones, so the order of the arguments decides what lies on top. Cars, the teacher and the
 * pupil are built once and then varied, which keeps them alike wherever they appear.
 */
import {
  type Art,
  art,
  C,
  dark,
  dice,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  put,
  rect,
  word,
} from '#art/kit/index.ts';
import { BANNER } from './script.ts';

const [CONCRETE, ROAD, GRASS, WATER, BRICK] = ['#cfcdd0', '#8e8c99', '#a6cf7c', '#6cc4ee', '#c9684f'];
/**
 * The middle line of the road, stroked three times in ground: 236 wide in yellow, 216 in grey on
 * top, then dashes. That leaves a yellow edge of 10 on either side, and the outer edge lies 118
 * from this line.
 */
const RING = 'M380 500H1120Q1340 500 1340 720V960Q1340 1180 1120 1180H380Q160 1180 160 960V720Q160 500 380 500z';
/**
 * One sequence serves both ground and breach. The 40 flecks on the grass take two numbers apiece,
 * 80 in all, before the bricks get theirs, so another roll in ground shifts the bricks as well.
 */
const roll = dice(77);
/** What two wheels leave behind. */
const skid = (d: string): string => [-34, 34].map((x) => move(line(d, dark(0.11), 15), x, x / 2)).join('');
/**
 * Two courses of bricks with a joint every 50, starting 25 in, alternately in the lower and the
 * upper course; a width of 960 gets 19 of them. In ground the walls run from 0 to 960 and from
 * 1180 on, and the skid marks that end at x 1070 pass through the gap.
 */
const wall = (x: number, w: number): string =>
  rect(x, 322, w, 16, dark(0.2)) +
  rect(x, 280, w, 44, BRICK) +
  line(
    `M${x} 302h${w}${many(Math.floor(w / 50), (i) => `M${x + 25 + i * 50} ${i % 2 ? 282 : 302}v20`)}`,
    light(0.4),
    3,
  );
/** The test ground from straight above: a ring road round a pond and three bays, and the yard where pupils wait. */
export const ground = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, CONCRETE) +
    line(
      many(12, (i) => `M${i * 150} 0V1800M0 ${i * 150}H1500`),
      dark(0.05),
      4,
    ),
  rect(0, 0, 1500, 300, GRASS) + many(4, (i) => rect(860, 40 + i * 58, 640, 34, '#b08a5e', 16)),
  many(36, (i) => oval(890 + (i % 9) * 70, 56 + Math.floor(i / 9) * 58, 20, 18, i % 2 ? C.green : C.leaf)),
  wall(0, 960) + wall(1180, 320),
  line(RING, C.yellow, 236) + line(RING, ROAD, 216) + line(RING, C.yellow, 8, { 'stroke-dasharray': '50 44' }),
  rect(292, 630, 440, 420, GRASS, 90) + oval(490, 860, 184, 166, '#e8e0c8') + oval(490, 860, 168, 150, WATER),
  line('M760 960V660H1210V960M910 660V960M1060 660V960', C.yellow, 10) +
    letters('倒 车 入 库', 985, 1010, 46, '#77747f'),
  line('M50 1340V1750H290V1340M50 1340H290', C.yellow, 10) + letters('侧方停车', 170, 1376, 48, '#77747f'),
  many(5, (i) => rect(1244 + i * 41, 790, 26, 130, C.white)),
  many(18, (i) =>
    rect(470 + (i % 2) * 24, 1072 + Math.floor(i / 2) * 24, 24, 24, (i + Math.floor(i / 2)) % 2 ? C.ink : C.white),
  ),
  line('M1340 1060v-90m-24 30l24-34 24 34M420 500h-90m30-24l-34 24 34 24', C.white, 12),
  skid('M1300 1120Q900 1300 760 1100T1000 620Q1090 480 1070 260') +
    skid('M700 440Q520 480 560 740') +
    skid('M200 1400Q100 1200 220 1060T150 700'),
  many(40, () => oval(roll() * 840, roll() * 260, 7, 4, light(0.5))),
  line('M1120 1390v60M1440 1390v60', C.steel, 14) + rect(1086, 1312, 388, 94, '#55505e', 12),
  [word('一把过驾校', { size: 60, font: 'text', color: C.yellow, edge: ['#55505e', 8] }), 1280, 1360],
);

/**
 * Even numbers are on the left and odd ones on the right; 0 and 1 are at the back, 2 and 3 at the
 * front. A count of 3 therefore leaves out the front right wheel. The wheels move outwards by out,
 * and 8 is the limit on a sheet 160 wide: the left one then starts at 0 and the right one ends at
 * 160.
 */
const wheels = (out: number, count = 4): string =>
  many(count, (i) => rect(i % 2 ? 126 + out : 8 - out, i < 2 ? 196 : 44, 26, 56, C.ink, 9));
/** A school car from above, its nose up. */
export const car = (color: string = C.white, tyres = 4): Art =>
  mix(
    160,
    290,
    wheels(2, tyres) + rect(16, 6, 128, 278, color, 42) + rect(16, 150, 128, 134, dark(0.05), 42),
    path('M28 84Q80 62 132 84L122 122H38zM38 214H122L128 246Q80 260 32 246z', '#4b6590') +
      line('M25 104V222M135 104V222', '#4b6590', 7),
    oval(42, 20, 15, 8, C.butter) +
      oval(118, 20, 15, 8, C.butter) +
      rect(32, 272, 26, 8, C.red, 4) +
      rect(102, 272, 26, 8, C.red, 4),
    rect(18, 136, 124, 64, C.yellow, 8) + letters('教练', 80, 168, 58),
  );
/**
 * The water comes after the car and lets a little of it through, so the sunken part still shows
 * faintly.
 */
export const diver = mix(
  280,
  320,
  [car(), 150, 150, 150, 20],
  path('M56 150Q96 130 130 164T220 196Q232 290 140 306Q40 300 56 150z', WATER, { opacity: 0.86 }),
  line('M44 152Q96 128 130 164T232 196M50 230q20 60 90 66', C.white, 9),
  [e('frog'), 176, 66, 66, 20],
  [e('fish'), 60, 104, 70, 40],
);
/**
 * The dark shape between the two cars is the shadow that the upper one throws on the lower.
 */
export const piggyback = mix(260, 330, [car(C.sky), 130, 176, 160], rect(60, 90, 150, 200, dark(0.25), 40), [
  car(),
  132,
  150,
  160,
  38,
]);
/**
 * The underside is drawn here instead of using car, on the same 128 by 278 outline. The wheels go
 * on last and stick out further than on a car that stands upright.
 */
export const turtle = mix(
  290,
  270,
  [
    mix(
      160,
      290,
      rect(16, 6, 128, 278, C.white, 42) + rect(26, 20, 108, 250, '#55505e', 30),
      line('M10 72H150M10 224H150M80 72V224', C.silver, 11) +
        oval(80, 224, 18, 18, C.steel) +
        rect(54, 34, 52, 58, C.steel, 8),
      line('M100 90l14 50V284', C.oak, 9) + wheels(8),
    ),
    145,
    135,
    160,
    -56,
  ],
  line('M16 60q10-30 40-42M274 210q-10 30-40 42', C.white, 8),
);
/**
 * Twelve bricks fall alternately to the left and the right of the car, each 15 lower than the one
 * before, from 150 down to 315. Chance sets only how far out they lie and how they are turned.
 */
export const breach = mix(
  300,
  340,
  oval(150, 150, 110, 120, '#b08a5e'),
  [car(), 150, 146, 150, -8],
  many(12, (i) =>
    move(rect(-22, -11, 44, 22, BRICK, 3), i % 2 ? 230 + roll() * 44 : 26 + roll() * 50, 150 + i * 15, 1, roll() * 180),
  ),
  [e('leafy-green'), 140, 48, 76, 30],
);
/**
 * The clothes line and the washing come after the car, so they trail across it.
 */
export const laundry = mix(
  360,
  230,
  [car(), 136, 100, 150, -90],
  line('M30 30Q50 110 150 96T354 110', C.ink, 5),
  [e('socks'), 70, 104, 70],
  [e('t-shirt', { '#86d72f': C.pink }), 220, 126, 96, 8],
  [e('jeans'), 306, 156, 104, -14],
);
/** The crossing, pushed up into folds by somebody's brakes. */
export const rumpled = mix(
  220,
  200,
  many(5, (i) =>
    line(`M${28 + i * 41} 176v-34q${-26 + i * 5} -18 0-36t${6 - i * 4} -36t${8 - i * 5} -40`, C.white, 24),
  ),
);
/**
 * A string and not a finished picture, which is why runaway places it with move. The five bolts
 * sit 1.26 radians apart, about a fifth of a circle.
 */
const tyre =
  oval(60, 60, 54, 54, C.ink) +
  oval(60, 60, 30, 30, C.silver) +
  many(5, (i) => oval(60 + 17 * Math.cos(i * 1.26), 60 + 17 * Math.sin(i * 1.26), 5, 5, C.steel));
export const runaway = mix(220, 180, move(tyre, 10, 30), line('M144 60h50M150 90h62M144 120h44', C.white, 8));
/**
 * The corners of the white band lie on the slanting sides: at height 36 the left side has come
 * from 42 to 34, where the band begins. Whoever changes the slope must move them too.
 */
export const cone = mix(
  100,
  110,
  rect(8, 86, 84, 20, '#d9611a', 6),
  path('M42 4H58L80 92H20z', C.orange),
  path('M34 36H66L72 60H28z', C.white),
);
/**
 * Eight tread marks, 17 apart, run over the flattened cone and past it at both ends.
 */
export const pancake = mix(
  190,
  160,
  path('M20 86Q30 50 70 54L168 66Q184 80 166 92L74 118Q26 124 20 86z', C.orange) +
    path('M96 57L124 60V104L96 112z', C.white),
  many(8, (i) => line(`M${62 + i * 2} ${20 + i * 17}l14 8 14-10`, dark(0.6), 6)),
);
/**
 * Eight discs 45 degrees apart make the lumpy edge, and the large one fills the middle. They reach
 * 76 + 50 = 126 from the centre, just inside the 130 there is. Steps of 2.4 radians scatter the
 * highlights so that they form no rows.
 */
export const crown = (color = '#5fae4a'): Art =>
  mix(
    260,
    260,
    many(8, (i) => oval(130 + 76 * Math.cos(i * 0.785), 130 + 76 * Math.sin(i * 0.785), 50, 50, color)),
    oval(130, 130, 84, 84, color),
    many(7, (i) => oval(120 + 60 * Math.cos(i * 2.4), 120 + 56 * Math.sin(i * 2.4), 22, 16, light(0.18))),
  );
const teacher = doll('uncle', { wear: 'tracksuit', hat: ['cap', C.red], on: ['moustache'] });
/**
 * The last leaves are drawn over the teacher, so that he kneels in the tree and not on it.
 */
export const treed = mix(
  260,
  260,
  [crown(), 130, 130],
  [teacher.as({ mood: 'terrified', arms: ['head', 'head'], posture: 'kneel' }), 130, 104, 170],
  many(4, (i) => oval(70 + i * 40, 188 + (i % 2) * 8, 34, 32, '#5fae4a')),
);
/**
 * The visor covers the front of the helmet, and a second, larger face is set into its middle.
 */
export const dog = mix(
  190,
  190,
  [e('dog'), 108, 120, 140],
  oval(62, 74, 56, 56, C.red) + path('M50 19H74L78 50H46z', C.white) + line('M16 112Q56 138 104 112', C.wine, 12),
  rect(8, 48, 92, 58, C.sky, 26, { stroke: C.ink, 'stroke-width': 6 }),
  [e('dog-face'), 54, 78, 62],
);
export const duck = e('duck');

// The yard
const pupil = doll('man', { hair: 'bowl', on: ['glasses', 'plaster'], wear: 'hoodie' });
export const giver = pupil.as({ arms: ['thumb', 'high'], mood: 'laughing' });
export const honoured = teacher.as({
  mood: 'speechless',
  arms: ['hip', 'hold'],
  holds: { right: 'tea' },
  facing: 'left',
});
const steering = mix(
  130,
  170,
  line('M65 70L74 140', C.steel, 14),
  line('M74 140q-20 10-14 26', C.red, 5) + line('M74 140q20 6 18 24', C.blue, 5),
  oval(65, 62, 52, 52, 'none', { stroke: C.ink, 'stroke-width': 16 }),
  line('M16 58H114M65 58V110', C.ink, 14),
  oval(65, 60, 18, 16, C.steel),
);
export const souvenir = mix(
  300,
  450,
  [doll('woman', { hair: 'ponytail', wear: 'tee', colors: [C.pink], arms: ['down', 'show'], mood: 'shy' }), 130, 225],
  [steering, 224, 340, 140, 12],
);
export const waiting = [
  doll('aunt', { arms: ['pray', 'pray'], mood: 'idle' }),
  doll('man', { hair: 'spiky', arms: ['down', 'hold'], holds: { right: 'book' }, mood: 'thinking' }),
] as const;
export const examiner = doll('woman', {
  wear: 'police',
  hat: 'police',
  arms: ['down', 'hold'],
  holds: { right: 'paper' },
});

/**
 * Shared by the loose cloth, the roll and the open banner, whose red parts are all 240 wide, so
 * that one can take the place of another unnoticed.
 */
const CLOTH = '#c8102e';
export const pole = mix(
  300,
  90,
  line('M30 70L150 10L270 70', C.amber, 6),
  line('M14 72H286', C.amber, 16),
  oval(12, 72, 12, 12, C.yellow) + oval(288, 72, 12, 12, C.yellow),
);
/**
 * One plain colour without any pattern, since its height is stretched while the banner is pulled
 * down.
 */
export const cloth = art(240, 20, rect(0, 0, 240, 20, CLOTH));
export const rolled = mix(
  280,
  190,
  rect(20, 66, 240, 58, CLOTH, 24) +
    line('M40 82H240', light(0.3), 7) +
    many(15, (i) => line(`M${38 + i * 14.5} 124v16`, C.yellow, 6)),
  line('M140 124v34', C.yellow, 6) + path('M122 156h36l-18 26z', C.yellow),
);
/**
 * Both columns are placed at the same height, and x is all that tells them apart.
 */
const column = (text: string, x: number): string =>
  put(word(text, { vertical: true, size: 66, font: 'text', color: C.yellow, gap: 0.06 }), x, 172);
/**
 * The height comes from the script, which lets the banner grow to it, but the tip at 401 is
 * written into the path. If BANNER changes, the path has to follow. The column on the right is
 * read first.
 */
export const banner = mix(
  260,
  BANNER,
  path('M0 0H260V340L130 401L0 340z', C.yellow) + path('M10 0H250V326L130 382L10 326z', CLOTH),
  column('教练命硬', 178) + column('明年还来', 82),
);
/** Where the next pupils wait, as far from the road as they can. */
export const shelter = mix(
  400,
  320,
  rect(0, 250, 400, 70, '#b5b1ba', 12) + line('M16 40V280M384 40V280', C.steel, 10),
  rect(24, 170, 352, 30, C.wood, 6) + rect(24, 214, 352, 22, C.oak, 6) + line('M50 236v40M350 236v40', C.walnut, 10),
  many(8, (i) => rect(i * 50, 0, 50, 56, i % 2 ? C.white : C.blue, 12)),
);
export const tyreStack = art(
  110,
  110,
  many(3, (i) => rect(4, 70 - i * 28, 102, 36, i % 2 ? C.yellow : C.ink, 18)) + oval(55, 26, 30, 8, C.steel),
);

export const cover = photo(
  ROAD,
  line('M18 130H282', C.yellow, 6, { 'stroke-dasharray': '24 20' }),
  [car(), 96, 130, 100, -24],
  [cone, 50, 210, 44],
  [cone, 160, 56, 44],
  [pupil.as({ arms: ['cheer', 'cheer'], mood: 'proud' }), 212, 150, 130],
);
