/*
 * Draws the building site, its crew, the twelve hazards and the ordinary things they hide among.
 * The floor constants are heights above the middle of a canvas of 1500 by 1800, and storey and
 * slab turn them into canvas positions with 900 - floor, so the prefab can stand parts on the same
 * numbers. Most people on the site are variants of one worker. A hazard often shares its size or a
 * piece with an ordinary thing, as the pillars, the steel bars and the fire cabinet do, and the
 * two have to be changed together.
 */
import {
  type Art,
  boss,
  C,
  clip,
  cloud,
  cracks,
  dark,
  doll,
  emoji as e,
  type Look,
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
  put,
  rect,
  silhouette,
  stand,
  stool,
} from '#art/kit/index.ts';

/** The floors from the roof down. */
export const [ROOF, THIRD, SECOND, GROUND] = [390, 0, -400, -850];
/**
 * SKY is also the colour of the windows, which therefore look like openings right through the
 * house.
 */
const [CONCRETE, SAFETY, SKY] = ['#c4c3c9', '#ff7a1a', '#a9dcfb'];
/**
 * The height has to equal the distance to the floor above, or the walls leave a gap or overlap:
 * 390 from THIRD to ROOF, 400 from SECOND to THIRD, 450 from GROUND to SECOND. THIRD thus fills
 * canvas y 510 to 900. The windows start 90 below the top of the storey.
 */
const storey = (floor: number, high: number): string =>
  rect(40, 900 - floor - high, 1040, high, '#8f8c9c') +
  rect(40, 900 - floor - high, 1040, 60, dark(0.14)) +
  [150, 690].map((x) => rect(x, 990 - floor - high, 170, 130, SKY)).join('') +
  [40, 1020].map((x) => rect(x, 900 - floor - high, 60, high, CONCRETE)).join('');
/**
 * The walking surface is the top edge, at 900 - floor. Concrete and orange lip together hang 38
 * below it, and whatever touches the ceiling of the storey beneath has to allow for that. The site
 * paints the slabs after the storeys so that they cover the joints.
 */
const slab = (floor: number): string =>
  rect(20, 900 - floor, 1080, 34, CONCRETE) + rect(20, 926 - floor, 1080, 12, SAFETY);
/** The shell of a house in its scaffold, and the crane beside it. */
export const site = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, SKY) + rect(0, 900, 1500, 900, light(0.25)),
  [cloud(), 200, 260, 260],
  [cloud(), 1240, 640, 220],
  [cloud(), 820, 300, 180],
  many(4, (i) => rect(1090 + i * 104, 1300 + ((i * 130) % 220), 92, 500, '#9cc6e6')),
  storey(THIRD, 390) +
    storey(SECOND, 400) +
    storey(GROUND, 450) +
    rect(410, 540, 220, 360, CONCRETE) +
    slab(ROOF) +
    slab(THIRD) +
    slab(SECOND),
  line('M50 470V1750M400 540V900M660 940V1300M1090 470V1750M50 900L400 546M660 1300L1090 940', SAFETY, 12),
  line(`M1370 1750V60M1450 1750V60M1370 1750${many(17, () => 'l80-50l-80-49')}`, SAFETY, 12),
  line(`M240 120H1500M290 60H1500M240 120${many(13, () => 'l50-60l50 60')}`, SAFETY, 11),
  rect(1300, 130, 160, 130, C.yellow, 16) + rect(1314, 146, 84, 70, '#dff3ff', 8),
  clip(
    rect(1314, 146, 84, 70, '#000', 8),
    put(doll('man', { wear: 'worker', hat: 'helmet', mood: 'thinking' }), 1356, 226, 150),
  ),
  rect(1090, 1300, 150, 16, C.oak, 4) + line('M1090 1420L1220 1316', SAFETY, 10),
  rect(0, 1750, 1500, 50, '#b08a5e'),
  rect(200, 1338, 720, 66, C.red, 4) + letters('热烈欢迎领导莅临检查', 560, 1371, 52, C.white),
);

/**
 * The look is spread last, so a caller can replace any default; passing null for the hat takes the
 * helmet off.
 */
const worker = (look: Partial<Look> = {}) => doll('man', { wear: 'worker', hat: 'helmet', ...look });
/**
 * The first is ordinary scenery, the second a decoy in the prefab.
 */
export const workers = [
  worker({ arms: ['down', 'raise'], holds: { right: 'hammer' } }),
  worker({ build: 'stout', on: ['stubble'], arms: ['down', 'down'], holds: { left: 'bucket' }, mood: 'happy' }),
] as const;
/**
 * Kept on its own because the cutout needs the same pose twice, once as a shape and once as a
 * picture.
 */
const warden = worker({ arms: ['hip', 'salute'], mood: 'happy' });
/**
 * The brown silhouette is 336 wide behind a figure of 300 with the same tilt, which leaves a rim
 * of bare cardboard around him. The prop at the back is painted first and shows beside his legs.
 */
export const cutout = mix(
  300,
  460,
  line('M190 280L280 450H170', C.wood, 12),
  [silhouette(warden, '#c79a5b'), 152, 226, 336, -4],
  [warden, 144, 226, 300, -4],
  rect(10, 388, 280, 72, '#c79a5b', 4) + letters('此面朝外', 150, 424, 66),
  move(rect(-50, -12, 100, 24, '#e9d8a6'), 146, 262, 1, -14),
);
export const inspector = doll('woman', {
  wear: 'blazer',
  hat: ['helmet', C.white],
  on: ['square'],
  arms: ['hip', 'hold'],
  holds: { right: 'magnifier' },
  mood: 'suspicious',
});
export const foreman = boss.as({ hat: ['helmet', C.red], arms: ['give', 'thumb'], mood: 'nervous' });
/**
 * Nine bricks in three rows, laid from the bottom up at y 76, 42 and 8. The bitwise and drops the
 * fraction of i / 3, so only the middle row is shifted, by 4.
 */
export const bricks = mix(
  170,
  110,
  many(9, (i) => rect(4 + (i % 3) * 54 + ((i / 3) & 1) * 4, 76 - Math.floor(i / 3) * 34, 50, 31, '#c9583f', 3)),
);
/**
 * The lower sack is painted first. Dividing y by 8 also gives the sideways shift: 8 for the lower
 * one and 1 for the upper.
 */
export const cement = mix(
  170,
  120,
  [64, 8].map((y) => rect(y / 8, y, 158, 54, '#e4d6bb', 20) + letters('水泥', 84, y + 27, 50, C.steel)).join(''),
);
export const barrier = e('construction');
export const toolbox = e('toolbox');

/**
 * Shared by the real bars and the snacks; both drawings are 180 by 220 with four rods at x 42, 74,
 * 106 and 138, so that only the rods themselves differ.
 */
const stump = rect(20, 150, 140, 70, CONCRETE, 4);
export const rebar = mix(
  180,
  220,
  many(4, (i) => line(`M${42 + i * 32} 150V20`, '#7d4533', 10)),
  line('M34 60H146M34 110H146', '#7d4533', 5),
  stump,
);
/**
 * The snacks are painted before the stump, which hides their lower ends.
 */
export const snacks = mix(
  180,
  220,
  many(4, (i) => {
    // One path serves for the thick red stroke and for the dotted one on top. Its last piece leans
    // by i * 9 - 12, which is -12, -3, 6 and 15, so the sticks droop one after the other where
    // steel would stand straight.
    const d = `M${42 + i * 32} 150q-10-50 0-80t${i * 9 - 12} -46`;
    return line(d, '#e2452a', 20) + line(d, C.butter, 5, { 'stroke-dasharray': '1 15' });
  }),
  stump,
  move(rect(-58, -32, 116, 64, C.red, 6) + letters('辣条', 0, 0, 50, C.white), 106, 184, 1, -8),
);
/**
 * The cloth is painted after the sleeper, so he lies in it and not on it. The ropes start at the
 * top edge, which the prefab brings up to the arm of the crane.
 */
export const hammock = mix(
  340,
  270,
  line('M20 0L30 140M320 0L310 140', C.walnut, 6),
  [worker({ mood: 'asleep', arms: ['head', 'head'] }), 160, 150, 180, -76],
  path('M26 136Q170 226 314 136Q290 256 170 256T26 136z', C.jade),
  line('M70 186Q170 250 270 186', light(0.4), 5),
);
/**
 * The cord is 6 wide down to y 150 and only 2 wide from there to 200, with loose strands at both
 * ends of the thin stretch. The whole stack of bricks hangs on that thread. The ribbon is painted
 * over the bricks.
 */
export const bow = mix(
  260,
  400,
  line('M130 0V150', C.ink, 6),
  line('M130 150V200', C.ink, 2) + line('M130 150l-14 16M130 150l14 14M130 200l-12-14M130 200l14-16', C.ink, 3),
  [bricks, 130, 322, 230],
  line('M130 200V394M24 330H238', C.pink, 10),
  [e('ribbon'), 130, 236, 120],
);
/**
 * The rope starts as a belt across the worker and ends at the knot of the balloon, which is his
 * only hold.
 */
export const balloon = mix(
  300,
  560,
  [worker({ arms: ['reach', 'reach'], mood: 'happy' }), 130, 336, 300, 5],
  line('M88 466h76Q270 440 232 190', C.red, 7),
  oval(232, 110, 62, 76, C.red) + path('M232 180l-12 18h24z', C.red) + oval(210, 84, 12, 20, light(0.5)),
);
/**
 * The strands start under the rim of the upturned cup, which is painted over them. The first and
 * the last, where i % 6 is 0, are 54 longer and frame the face, while the five between end as a
 * fringe.
 */
export const noodles = mix(
  300,
  450,
  [worker({ hat: null, arms: ['hip', 'thumb'], mood: 'proud' }), 150, 225],
  line(
    many(7, (i) => `M${78 + i * 24} 110q-10 12 0 22t0 ${i % 6 ? 6 : 60}`),
    C.butter,
    8,
  ),
  path('M50 116L70 16H230L250 116z', C.yellow) +
    rect(42, 106, 216, 14, C.white, 7) +
    letters('泡面', 150, 62, 73, C.red),
);
/**
 * The plank has to stick out over the edge of the floor. At the prefab's width of 460 the dog
 * stands near canvas x 986, on a slab that ends at 1100, and the man near 1264, over nothing but
 * air.
 */
export const seesaw = mix(
  480,
  330,
  rect(0, 306, 470, 20, C.oak, 4),
  [e('dog'), 90, 240, 140],
  line('M50 160q-10-30 10-50', C.white, 4, { 'stroke-dasharray': '2 10' }),
  [e('bone'), 36, 110, 66],
  stand(worker({ arms: ['down', 'show'], holds: { right: 'phone' }, mood: 'laughing' }), 380, 314, 200, 4),
);
/**
 * The keys of the colour map are the fills of the emoji that get replaced. The second plaster is
 * the same one turned by 90, which makes a cross over the crack.
 */
export const patched = mix(
  220,
  240,
  [cracks(), 110, 120, 216],
  [e('adhesive-bandage', { '#00a6ed': '#f0b880', '#26c9fc': '#f7d7b0' }), 110, 120, 150],
  [e('adhesive-bandage', { '#00a6ed': '#f0b880', '#26c9fc': '#f7d7b0' }), 110, 120, 150, 90],
);
/**
 * The height is the clear space of the second storey: 400 from floor to floor less the 38 of the
 * slab above. The tofu pillar has the same size, so both reach the ceiling.
 */
export const pillar = mix(
  180,
  362,
  rect(40, 0, 100, 362, '#dddce0') + rect(116, 0, 24, 362, dark(0.1)),
  line('M40 90h100M40 180h100M40 270h100', dark(0.1), 3),
);
/**
 * Five blocks of 70 at steps of 72 fill 358 of the 362. The two lists shift and tilt the blocks
 * one by one, and the letters sit on the third and the fourth, so moving those blocks means moving
 * the letters.
 */
export const tofu = mix(
  180,
  362,
  many(5, (i) =>
    move(
      rect(-56, 0, 112, 70, '#fffbea', 14) +
        rect(30, 4, 24, 62, '#efe2bd', 10) +
        many(3, (k) => oval(-34 + k * 24, 12 + ((i + k) % 3) * 9, 7, 4, C.green)),
      90 + [0, 10, 22, 8, -4][i]!,
      i * 72,
      1,
      [0, 4, 0, -5, 0][i],
    ),
  ),
  letters('豆', 108, 180, 50, C.oak) + letters('腐', 96, 252, 50, C.oak),
);
/**
 * The stools stand at 390, 324 and 258 and lean to alternate sides. At the prefab's width of 204
 * the 390 shrink to about 362, so the raised screwdriver stops at the ceiling.
 */
export const stools = mix(
  220,
  390,
  ...[0, 1, 2].map(
    (i): Part => stand(stool([C.red, C.blue, C.jade][i]), 110 + (i % 2) * 14, 390 - i * 66, 84, i % 2 ? 7 : -4),
  ),
  stand(worker({ arms: ['reach', 'high'], holds: { right: 'screwdriver' } }), 112, 206, 140, -6),
);
/**
 * The skewer is painted after the flame so that the sausage lies across its tip.
 */
export const barbecue = mix(
  330,
  330,
  stand(worker({ posture: 'kneel', on: ['sunglasses'], arms: ['down', 'give'], mood: 'hungry' }), 100, 330, 220),
  rect(204, 190, 124, 138, C.blue, 36) + rect(246, 166, 40, 28, C.steel, 4) + letters('煤气', 266, 266, 54, C.white),
  line('M180 250L232 150', C.steel, 8),
  [e('fire'), 256, 128, 86],
  line('M170 90L326 66', C.oak, 4),
  line('M226 80L296 70', '#c9502e', 26),
);
/**
 * The same case for the closed and the opened cabinet, so that opening it changes the inside and
 * nothing jumps.
 */
const CASE = rect(4, 4, 172, 212, C.red, 10);
export const cabinet = mix(
  180,
  220,
  CASE,
  letters('消防箱', 90, 52, 48, C.white),
  [e('fire'), 84, 134, 90],
  rect(144, 106, 12, 44, C.silver, 5),
);
export const emptied = mix(180, 220, CASE, rect(18, 18, 144, 184, '#6e1b22', 6));
/**
 * Drawn at the size of the cabinet, in front of which it appears.
 */
export const petrol = mix(
  180,
  220,
  line('M60 60V36H124V60', C.green, 12),
  rect(30, 56, 120, 142, C.jade, 14) + rect(28, 36, 24, 24, C.ink, 4),
  rect(38, 96, 104, 62, C.yellow, 6),
  letters('汽油', 90, 127, 50),
);
/**
 * The cord starts at the top edge, so the lamp hangs from whatever that edge touches. The shade
 * covers the upper half of the bulb.
 */
export const lamp = mix(
  70,
  90,
  line('M35 0V44', C.ink, 4) + oval(35, 70, 16, 16, C.butter) + path('M4 68Q35 22 66 68z', C.jade),
);
export const flag = (color: string): Art => mix(70, 110, line('M6 4V110', C.steel, 6), path('M8 4L68 28L8 52z', color));
export const paint = (color: string): Art =>
  mix(60, 66, rect(2, 6, 56, 60, C.silver, 6), rect(2, 24, 56, 26, color), oval(30, 8, 28, 7, color));
/**
 * Three pipes below and two in the gaps above them. The coordinates are inferred as plain number
 * arrays, hence the assertions on x and y.
 */
export const pipes = mix(
  130,
  110,
  [
    [24, 88],
    [66, 88],
    [108, 88],
    [45, 52],
    [87, 52],
  ]
    .map(([x, y]) => oval(x!, y!, 21, 21, C.blue) + oval(x!, y!, 13, 13, C.navy))
    .join(''),
);
/**
 * Spreading the string gives its four characters, set one below the other at steps of 58.
 */
export const motto = mix(
  80,
  250,
  rect(0, 0, 80, 250, C.jade, 6),
  ...[...'安全第一'].map((c, i) => letters(c, 40, 38 + i * 58, 50, C.white)),
);

/**
 * The zigzag repeats the crane's arm at a small scale, and the two figures are the same drawings
 * as in the level.
 */
export const cover = photo(
  SKY,
  line(`M18 60H282M18 36H282M18 60${many(7, () => 'l19-24l19 24')}`, SAFETY, 5),
  rect(18, 220, 264, 24, '#b08a5e'),
  [inspector, 96, 146, 120],
  [foreman, 206, 146, 120],
);
