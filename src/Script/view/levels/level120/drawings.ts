/*
 * Draws the harbour at night, its heroes and the ordinary workers they hide among. The setting is
 * one large mix painted from back to front, and people and props are separate exports that
 * prefab.ts places by the ROAD and QUAY heights. Shared pieces such as container, docker, cape,
 * booth and slab keep related pictures alike. The beam, the bat sign and the open booth are drawn
 * apart from the things that reveal them, so that each can stay hidden until it is called for.
 */
import {
  type Art,
  art,
  C,
  cloud,
  dark,
  define,
  doll,
  emoji as e,
  glow,
  letters,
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
  stand,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** Where one stands on the upper road and on the quay. */
export const [ROAD, QUAY] = [40, -380];

/**
 * BEAM lights the lamps, the beam, the bat sign and the buoy. The same yellow is written out as
 * rgba(255,230,107) in the harbour's reflections and on the cover, because those need their own
 * opacity; change all three together.
 */
const [SKY, SEA, BEAM] = ['#1c2c5c', '#1d4a80', '#ffe66b'];
/**
 * Ribs are spaced 28 apart and stop short of the right edge. A width of 280 gives 10 - 1 = 9 ribs,
 * the last at 252; a width of 370 gives 13 - 1 = 12, the last at 336.
 */
const container = (color: string, w = 280): Art =>
  art(
    w,
    120,
    rect(0, 0, w, 120, color, 6) +
      line(
        many(Math.floor(w / 28) - 1, (i) => `M${28 + i * 28} 14v92`),
        dark(0.22),
        7,
      ),
  );
/**
 * Six sheds, each 180 wide on a step of 190, which leaves gaps of 10. Of the three windows in a
 * shed exactly one is dark, the one where i + k divides by 3, so the dark window shifts from shed
 * to shed.
 */
const sheds = many(6, (i) => {
  // The remainder gives uneven roofs that stay the same on each drawing: tops at 560, 613, 576,
  // 629, 592 and 645.
  const [x, top] = [380 + i * 190, 560 + ((i * 53) % 90)];
  return (
    path(`M${x} 860V${top}l90-46l90 46V860z`, i % 2 ? '#34467e' : '#2c3c70') +
    many(3, (k) => rect(x + 26 + k * 48, top + 24, 30, 36, (i + k) % 3 ? '#e9c66a' : SKY))
  );
});
/**
 * Sky, clouds, crane, sheds, gatehouse, road, quay, sea and bow follow one another from far to
 * near, so a part moved up the list may vanish behind its neighbour. Some places must agree with
 * prefab.ts: the gatehouse's middle, x 1135, is 385 right of the drawing's middle, and the unseen
 * watchman stands at x 380. The yellow dashes on the water start near x 210, 710 and 1210, which
 * puts them under the lamps at 250, 750 and 1250.
 */
export const harbour = mix(
  1500,
  1800,
  rect(0, 0, 1500, 900, SKY) +
    oval(750, 860, 1100, 420, '#263a74') +
    many(50, (i) => oval((i * 397) % 1500, (i * i * 53) % 480, 3, 3, C.butter)),
  [cloud('#3a4c88'), 1180, 230, 560],
  [cloud('#31427c'), 620, 110, 280],
  // A crane behind the sheds.
  line(
    `M1290 860V420M1340 860V420M1010 430H1480M1315 370L1030 430M1315 370L1470 430M1315 370V420${many(5, (i) => `M1290 ${440 + i * 50}l50 25l-50 25`)}`,
    '#5566a3',
    9,
  ) + line('M1060 430V490q-18 20 0 28', '#5566a3', 6),
  sheds,
  // The gatehouse, against whose lit wall the watchman's clothes can be seen.
  rect(1020, 540, 230, 320, '#c9b98f') + rect(1004, 520, 262, 30, C.wine, 8),
  rect(0, 850, 1500, 40, '#8a92b8') + rect(0, 890, 1500, 320, '#4d5788'),
  line(
    many(
      5,
      (row) => `M0 ${950 + row * 62}h1500${many(11, (i) => `M${i * 150 + (row % 2) * 75} ${890 + row * 62}v60`)}`,
    ),
    dark(0.18),
    4,
  ),
  [250, 750, 1250]
    .map((x) => glow(x, 1010, 300, BEAM, 0.4) + line(`M${x} 892v24`, C.ink, 6) + oval(x, 930, 18, 20, BEAM))
    .join(''),
  rect(0, 1200, 1500, 100, '#a08a78') +
    line(
      many(19, (i) => `M${i * 80} 1200l${(i - 9) * 4} 100`),
      dark(0.15),
      4,
    ),
  rect(0, 1300, 1500, 500, SEA) +
    many(8, (i) => rect(50 + i * 196, 1300, 40, 100, '#4a3a44')) +
    rect(0, 1296, 1500, 34, '#6b5250'),
  many(4, (i) => oval(168 + i * 392, 1346, 30, 30, 'none', { stroke: C.ink, 'stroke-width': 18 })),
  line(
    many(34, (i) => `M${(i * 331) % 1460} ${1420 + ((i * 71) % 360)}q20-14 40 0t40 0`),
    '#4d83bd',
    6,
  ),
  line(
    many(15, (i) => `M${210 + (i % 3) * 500 + ((i * 17) % 40)} ${1410 + Math.floor(i / 3) * 30}h60`),
    'rgba(255,230,107,0.4)',
    7,
  ),
  // The bow of one's own boat.
  path('M330 1800Q520 1660 750 1600Q980 1660 1170 1800z', C.paper) +
    path('M410 1800Q560 1690 750 1638Q940 1690 1090 1800z', C.wood),
  line('M750 1644V1800M660 1680V1800M840 1680V1800M570 1720V1800M930 1720V1800', dark(0.2), 5),
);

/**
 * The lantern is dull here because the light is a picture of its own, which script.ts switches on
 * at the first tap.
 */
export const lighthouse = art(
  240,
  640,
  path('M70 170H170L206 640H34z', C.paper) +
    path('M63 260H177L184 350H56zM49 440H191L198 530H42z', C.red) +
    rect(96, 560, 48, 80, C.navy, 22) +
    rect(74, 70, 92, 90, '#8b8f78') +
    oval(120, 116, 26, 30, '#d9c66a') +
    path('M56 76L120 10L184 76z', C.red) +
    rect(44, 154, 152, 22, C.ink, 8),
);
/**
 * Both stops have the same colour and only the opacity falls, from 0.6 to 0, so the light thins
 * out without changing hue.
 */
const stop = (offset: number, strength: number): string =>
  `<stop offset="${offset}" stop-color="${BEAM}" stop-opacity="${strength}"/>`;
/** It does not reach the clouds. */
const [fade, fading] = define('linearGradient', stop(0, 0.6) + stop(1, 0));
/**
 * The definition in fade has to stay in the drawing, since the path's fill refers to it. The
 * bright end must meet the lantern: it lies 30 below the drawing's middle, about 33 at width 620,
 * so from y 264 it lands near 231. The lantern is 204 above the tower's middle, about 230 at width
 * 270.
 */
export const beam = art(560, 300, fade + path('M0 160L560 9V290L0 200z', fading) + oval(10, 180, 30, 36, BEAM));
/**
 * The bat and the letters are painted in the sky's colour, so they look like holes in the disc of
 * light.
 */
export const batSignal = mix(
  300,
  300,
  oval(150, 150, 150, 150, BEAM),
  path(
    'M150 100l-12-18-6 20q-20-4-26-22q-40 4-62 48q24-8 40 8q22-14 38 8q12-14 28 30q16-44 28-30q16-22 38-8q16-16 40-8q-22-44-62-48q-6 18-26 22l-6-20z',
    SKY,
  ),
  letters('来加班', 150, 238, 54, SKY),
);
/**
 * The boxes are 120 high and 12 apart sideways, which leaves a gap of 4 between them and makes the
 * stack look roughly piled.
 */
export const containers = mix(300, 250, [container(C.jade), 144, 190], [container(C.orange), 156, 66]);

/**
 * Porter, foreman, pig and the cover's hero are all varied from this docker, so his clothes and
 * helmet are changed here for all of them.
 */
const docker = doll('man', { wear: 'worker', hat: 'helmet' });
/**
 * The point given is the middle of the neck edge. The cape is 80 wide there and 192 wide 150
 * further down. It has to be painted before its wearer.
 */
const cape = (x: number, y: number): string => path(`M${x - 40} ${y}h80l56 150q-96 24-192 0z`, C.red);
export const porter = mix(
  300,
  450,
  [docker.as({ mood: 'hot', arms: ['carry', 'carry'] }), 150, 225],
  [e('package'), 150, 350, 130],
);
export const foreman = docker.as({ build: 'stout', mood: 'bored', arms: ['hip', 'show'], holds: { right: 'paper' } });
/**
 * The red stroke and the fist carry granny's raised arm up to the container. The box, 120 high
 * around y 96, ends near y 156 and is painted last, so it rests over the top of the fist at 144.
 */
export const strongman = mix(
  380,
  560,
  cape(170, 370),
  stand(doll('granny', { mood: 'happy', arms: ['hip', 'high'] }), 170, 560),
  line('M240 290L256 176', C.red, 26) + oval(257, 162, 18, 18, C.skin),
  [container(C.blue, 370), 190, 96, 370, -3],
);
const watchman = doll('man', { wear: 'police', hat: 'police', arms: ['down', 'show'], holds: { right: 'torch' } });
/**
 * Skin is set to none and just four named layers are taken from the doll, painted in this order,
 * so the clothes keep their shape with nobody in them. The glasses float where the eyes would be.
 * The const assertion keeps the layer names as literals for part.
 */
export const unseen = mix(
  300,
  450,
  ...(['body', 'left', 'right', 'over'] as const).map((layer) => watchman.as({ skin: 'none' }).part(layer).svg),
  [e('glasses'), 150, 172, 120],
);
/**
 * Turned by -72 he lies almost flat, head to the left, so the cape and the speed lines trail to
 * the right.
 */
export const courier = mix(
  400,
  260,
  line('M320 190h70M340 220h50', light(0.6), 7) + path('M190 110Q290 30 396 70Q350 100 380 140z', C.red),
  [doll('man', { wear: 'courier', hat: 'rider', mood: 'proud', arms: ['high', 'down'] }), 180, 140, 240, -72],
  [e('takeout-box'), 84, 206, 110],
);
/**
 * Whatever is inside goes between the walls and the top board, so its upper edge is covered down
 * to y 70. Shut and open share this 200 by 400 frame, which lets one replace the other without a
 * jump.
 */
const booth = (inside: Part | string): Art =>
  mix(
    200,
    400,
    rect(0, 20, 200, 380, C.jade, 14) + rect(16, 84, 168, 300, '#ffe9a8', 6),
    inside,
    rect(0, 0, 200, 70, '#0a7d62', 14) + letters('更衣室', 100, 36, 46, C.white),
  );
/**
 * The red shoes run from y 330 to 384 but the curtain ends at 340, so they show below it and hint
 * that somebody is in.
 */
export const shutBooth = booth(
  rect(62, 330, 30, 54, C.red, 10) +
    rect(108, 330, 30, 54, C.red, 10) +
    rect(16, 84, 168, 256, C.sky) +
    line('M50 90v244M100 90v244M150 90v244', dark(0.14), 8),
);
const dressing = doll('uncle', { wear: 'hero', colors: [C.violet, C.jade], mood: 'shy', arms: ['cheeks', 'cheeks'] });
/**
 * The dotted red pants are painted over the dressed man, centred on his x of 100; that order is
 * what puts them outside.
 */
export const openBooth = booth(
  put(dressing, 100, 226, 220) +
    path('M62 308h76v32h-28l-10-10l-10 10h-28z', C.red) +
    many(4, (i) => oval(73 + i * 18, 318 + (i % 2) * 6, 5, 5, C.white)),
);

/**
 * The legs start at y 360, behind a top that reaches from 340 to 380. At x 206 the table ends at
 * 396, just inside the 400 wide scenes that use it.
 */
const slab = (x: number, color: string): string =>
  line(`M${x + 20} 360V446M${x + 170} 360V446`, C.ink, 10) + rect(x, 340, 190, 40, color, 8);
/**
 * Oak in place of the fish's blue makes it look grilled; freezer leaves the colour alone. The rays
 * come last, so they cross everything from the eyes at y 170 to the fish at 306, a thin light line
 * inside a wide red one.
 */
export const griller = mix(
  400,
  450,
  [doll('uncle', { hat: 'chef', wear: 'apron', mood: 'angry', facing: 'right', arms: ['hip', 'hip'] }), 110, 225],
  slab(206, C.ink),
  [e('fire'), 330, 290, 80],
  [e('fish', { '#00a6ed': C.oak }), 296, 316, 130],
  line('M102 170L270 306M154 170L310 306', C.red, 13) + line('M102 170L270 306M154 170L310 306', C.butter, 4),
);
/**
 * The breath starts as a point at the mouth and widens towards the slab. Breath and ice come
 * before the fish, which therefore stays clear to see.
 */
export const freezer = mix(
  400,
  450,
  [doll('aunt', { wear: 'apron', mood: 'kiss', facing: 'right', arms: ['hip', 'hip'] }), 110, 225],
  slab(206, C.blue) +
    path('M136 212L380 230L250 336z', 'rgba(200,240,255,0.7)') +
    rect(236, 256, 140, 86, '#c9eeff', 12),
  [e('fish'), 306, 298, 100],
  [e('snowflake'), 216, 244, 50],
  [e('snowflake'), 330, 218, 56],
);
/**
 * Nine teeth, 11.5 apart, run from x 204 to 296, exactly the ends of the rake's 92 wide bar.
 */
export const pig = mix(
  300,
  450,
  line('M252 440V110M204 110h92', C.silver, 10) +
    line(
      many(9, (i) => `M${204 + i * 11.5} 110v34`),
      C.silver,
      5,
    ),
  headed(docker.as({ build: 'round', arms: ['hip', 'show'] }), e('pig-face'), 190, put(docker.part('over'), 150, 222))
    .svg,
);
/**
 * Eight threads, one for each 45 degrees, reach 84 across and 100 up or down; at 45 degrees that
 * rounds to 59 and 71. The rings grow to 74 by 86 and stay within them. The web is centred at x
 * 330, midway between the posts, and the hull comes last to cover the old man's legs.
 */
export const spinner = mix(
  420,
  330,
  line('M250 20V260M410 20V260', C.oak, 10),
  line(
    many(
      8,
      (i) =>
        `M330 130l${Math.round(84 * Math.cos((i * Math.PI) / 4))} ${Math.round(100 * Math.sin((i * Math.PI) / 4))}`,
    ),
    C.white,
    4,
  ),
  many(3, (i) => oval(330, 130, 26 + i * 24, 30 + i * 28, 'none', { stroke: C.white, 'stroke-width': 4 })),
  [doll('grandpa', { wear: 'striped', hat: 'straw', mood: 'smug', arms: ['hip', 'point'] }), 120, 160, 230],
  line('M212 194L330 130M212 194L290 90M212 194L320 190', C.white, 5) +
    path('M0 250H420Q400 330 340 330H80Q20 330 0 250', C.wood) +
    rect(0, 246, 420, 18, C.oak, 8),
);
/**
 * Shirt, straw hat and boat resemble the spinner's, but he only holds a rod, which makes him a
 * fitting decoy.
 */
export const fisher = mix(
  340,
  300,
  [doll('man', { wear: 'striped', hat: 'straw', mood: 'sleepy', arms: ['down', 'give'] }), 130, 140, 200],
  line('M190 190Q260 60 326 50', C.oak, 7) +
    line('M326 50V290', C.silver, 3) +
    path('M0 220H300Q280 296 230 296H70Q20 296 0 220', C.jade) +
    rect(0, 216, 300, 16, C.paper, 8),
);
export const runner = mix(
  300,
  400,
  oval(150, 380, 130, 18, 'none', { stroke: C.sky, 'stroke-width': 6 }) +
    line('M10 220h60M0 270h70M20 320h60', light(0.7), 7),
  [
    doll('woman', {
      hair: 'ponytail',
      wear: 'waiter',
      mood: 'happy',
      arms: ['flop', 'raise'],
      holds: { right: 'beer' },
    }),
    170,
    200,
    250,
    10,
  ],
  many(5, (i) => oval(60 + i * 40, 356 - (i % 2) * 14, 8, 12, C.sky)),
);
export const buoy = art(
  120,
  160,
  path('M44 30H76L100 136H20z', C.red) +
    rect(30, 76, 60, 26, C.white) +
    oval(60, 22, 16, 18, BEAM) +
    oval(60, 140, 58, 16, C.ink),
);
/**
 * The coils are laid from the bottom up, each 12 higher and 10 narrower to a side, so the upper
 * one lies over the lower.
 */
export const rope = art(
  160,
  80,
  many(3, (i) =>
    oval(80, 52 - i * 12, 68 - i * 10, 22, 'none', { stroke: i % 2 ? C.oak : C.butter, 'stroke-width': 13 }),
  ),
);
export const barrel = art(110, 140, rect(4, 0, 102, 140, C.wood, 30) + line('M8 36h94M8 104h94', C.ink, 7));
export const gull = art(140, 50, line('M6 36Q40-4 70 42Q100-4 134 36', C.white, 9));
/**
 * The box front is painted after the three tilted fish, so only what rises above y 46 is seen.
 */
export const fishCrate = mix(
  150,
  110,
  ...[0, 1, 2].map((i): Part => [e('fish'), 38 + i * 37, 36, 66, 60]),
  rect(0, 46, 150, 64, C.oak, 6) + line('M6 68h138M6 90h138', dark(), 4),
);
/**
 * The two middle fish hang 6 lower than the outer ones, following the sag of the line.
 */
export const driedFish = mix(
  260,
  110,
  line('M0 6Q130 36 260 6', C.butter, 4),
  ...[0, 1, 2, 3].map((i): Part => [e('fish', { '#00a6ed': C.silver }), 40 + i * 60, 56 + (i % 3 ? 6 : 0), 80, -90]),
);
export const bollard = art(
  70,
  70,
  rect(16, 14, 38, 56, C.ink, 6) + oval(35, 14, 32, 13, C.ink) + line('M14 42h42M14 54h42', C.butter, 8),
);

/**
 * The cape precedes its wearer and the strip of sea comes last, hiding his feet from y 216 down.
 */
export const cover = photo(
  SKY,
  path('M70 70L290 20V130z', 'rgba(255,230,107,0.5)'),
  [lighthouse, 70, 130, 70],
  [containers, 236, 176, 80],
  cape(160, 176),
  [docker.as({ mood: 'wink', arms: ['hip', 'thumb'] }), 160, 160, 110],
  rect(0, 216, 300, 40, SEA),
);
