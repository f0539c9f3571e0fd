import {
  art,
  bubble,
  C,
  dark,
  doll,
  emoji as e,
  faceOf,
  fence,
  hut,
  land,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  rect,
  sign,
  tree,
  well,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { alive, findLevel, headed, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_305 } from './script.ts';

const board = (text: string, color: string = C.oak) => sign(text, color, { stick: false });
/** A rabbit's ears for whatever wants to be one, standing on (x, y). */
const ears = (x: number, y: number, color: string, inside: string, size = 1) =>
  [-1, 1]
    .map((side) =>
      move(
        path('M-20 6Q-34-70-4-104Q34-74 20 6z', color) + path('M-10 0Q-18-58-2-80Q18-60 10 0z', inside),
        x + side * 30 * size,
        y,
        size,
        side * 14,
      ),
    )
    .join('');

const farmer = doll('uncle', {
  wear: 'overalls',
  hat: 'straw',
  on: ['stubble'],
  arms: ['lap', 'cheeks'],
  mood: 'asleep',
  posture: 'sit',
});
const field = art(
  620,
  260,
  path('M60 10H560L612 250H8z', '#a9714b') +
    many(3, (i) => path(`M${44 - i * 16} ${66 + i * 72}H${576 + i * 14}l6 22H${38 - i * 16}z`, dark(0.16))),
);
const blanket = art(
  420,
  200,
  path('M50 6H370L414 194H6z', C.rose) +
    many(4, (i) => path(`M${84 + i * 72} 6h34l${(i - 1.5) * 12 + 8} 188h-44z`, light(0.35))) +
    rect(20, 84, 380, 34, light(0.3)),
);

const toast = mix(
  200,
  260,
  ears(100, 96, '#d3883e', C.butter),
  path('M22 130Q6 78 60 78H140Q194 78 178 130V250H22z', '#d3883e'),
  path('M38 136Q28 94 66 94H134Q172 94 162 136V236H38z', C.butter),
  [faceOf('happy'), 100, 164, 116],
);
const potato = mix(
  210,
  240,
  ears(100, 100, '#d89a5b', '#f3c89a', 0.9),
  [e('potato'), 104, 160, 190],
  [faceOf('smug'), 100, 158, 104],
);
const corn = mix(
  190,
  290,
  ears(95, 110, C.green, C.leaf, 1.05),
  rect(36, 90, 118, 190, C.yellow, 56),
  many(5, (r) => many(4, (i) => oval(54 + i * 27, 118 + r * 34, 12, 14, i + r ? '#ffd766' : C.amber))),
  oval(95, 176, 52, 46, C.yellow),
  [faceOf('proud'), 95, 178, 108],
  path('M30 196Q20 286 95 288Q60 240 30 196M160 196Q170 286 95 288Q130 240 160 196', C.leaf),
);
const tycoon = headed(
  doll('man', {
    wear: 'suit',
    build: 'stout',
    colors: ['#8d65c5', C.yellow],
    arms: ['hip', 'show'],
    holds: { right: 'money' },
  }),
  e('rabbit-face'),
  200,
  [e('sunglasses'), 150, 212, 116],
  oval(150, 288, 40, 26, 'none', { stroke: C.amber, 'stroke-width': 13 }),
  [e('coin'), 150, 318, 54],
);
const rocket = mix(
  310,
  300,
  [e('rocket'), 160, 160, 260],
  [e('rabbit-face'), 172, 112, 130, 30],
  [e('goggles'), 166, 124, 86, 30],
  [e('dashing-away'), 44, 262, 84, -40],
);
const landlord = mix(
  400,
  260,
  path('M6 254Q20 90 200 84T394 254z', '#a9714b'),
  path('M30 150Q90 70 200 70T370 150Q300 110 200 108T30 150', C.leaf),
  ...[76, 200, 324].map((x) => oval(x, 200, 50, 44, C.night)),
  [e('rabbit-face'), 200, 162, 144],
  oval(200, 240, 60, 18, '#a9714b'),
  [board('出租', C.red), 76, 196, 84, -6],
  [board('出租', C.red), 324, 196, 84, 6],
  [e('key'), 262, 130, 60, 20],
);
const strip = headed(
  doll('man', { wear: 'trunks', build: 'teen', arms: ['cheer', 'high'] }),
  e('rabbit-face'),
  180,
  [e('t-shirt'), 244, 60, 110, 24],
  [e('jeans'), 40, 300, 90, -30],
);
const critic = mix(
  340,
  300,
  [e('rabbit-face'), 130, 146, 170],
  line('M84 148l32 12M176 148l-32 12', C.ink, 10),
  path('M10 200H330L300 292H40z', C.wood),
  rect(4, 190, 332, 26, C.oak, 10),
  line('M70 292l-10-70M270 292l10-70', dark(0.2), 8),
  [bubble('left', 210, 90), 226, 62, 150],
  [word('难吃!', { size: 44, color: C.red }), 232, 46],
);
const race = mix(
  300,
  260,
  [e('turtle'), 150, 180, 280],
  [e('rabbit'), 136, 92, 150],
  [e('zzz'), 236, 40, 70],
  [e('1st-place-medal'), 262, 200, 60],
);
const diner = mix(
  320,
  250,
  [e('rabbit'), 130, 130, 200, 0, true],
  [e('takeout-box'), 246, 150, 100],
  [e('chopsticks'), 268, 76, 70],
  path(
    many(
      12,
      (i) => `M${10 + i * 26} 244q-6-40 ${(i % 3) * 10 - 14}-${56 + (i % 2) * 20}q18 30 18 ${56 + (i % 2) * 20}z`,
    ),
    C.green,
  ),
);
const mourning = mix(
  340,
  240,
  [e('rabbit'), 96, 180, 160, 180],
  [e('fox'), 240, 110, 180],
  [e('bouquet'), 176, 204, 76, -20],
  path('M196 128q-10 50-4 90h20q0-50-4-88zM262 128q0 50 2 90h20q2-50-8-90z', '#83cbff'),
);
const scarecrow = mix(
  320,
  400,
  line('M160 190V394M20 240H300', C.walnut, 18),
  path('M60 222H260L246 350L214 330L190 356L160 332L130 356L106 330L74 350z', C.navy),
  rect(120, 270, 44, 44, C.amber, 4, { transform: 'rotate(-8 140 290)' }),
  [e('rabbit-face'), 160, 130, 210],
  line('M92 120Q116 90 146 112M174 112Q204 90 228 120', C.ink, 18),
  [e('dashing-away'), 76, 216, 104, -10],
  [e('dashing-away'), 244, 216, 104, 10, true],
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_305, 305, {
      place: land({ far: 'hills', floor: 'grass', ground: '#b9dd7c', edge: 640 }),
      picture: [
        flat(tree(), 560, 190, 330),
        flat(hut(), -480, 210, 400),
        flat(fence(C.oak, 520), -110, 60, 420),
        flat(well(), 270, 90, 180),
        flat(field, -430, -190, 600),
        flat(blanket, 480, -560, 420),

        thing(farmer, -10, -70, 240),
        thing(e('wood'), 140, -110, 150),
        thing(board('守株待兔 第3天', C.red), 50, -235, 270),
        lively(e('kite'), -240, 550, 120, { turn: 8, rise: 10, seconds: 4 }),
        thing(e('bird'), 80, 420, 80),
        lively(e('rooster'), -250, 40, 110, { turn: 5, seconds: 1.3 }),
        thing(e('baby-chick'), -160, 0, 60),
        thing(e('pig'), 560, -290, 150),
        [0, 1, 2].map((i) => thing(e('carrot'), -640 + i * 90, -150, 76, -40)),
        [0, 1].map((i) => thing(e('leafy-green'), -350 + i * 90, -150, 84)),
        thing(e('potato'), -660, -230, 80),
        thing(e('potato'), -440, -240, 80, 30),
        thing(e('ear-of-corn'), -230, -225, 90),
        thing(e('broccoli'), -640, -320, 80),
        thing(e('eggplant'), -400, -320, 80),
        thing(e('bread'), 350, -520, 96),
        thing(e('teapot'), 600, -500, 96),
        thing(e('strawberry'), 520, -620, 60),
        thing(e('grapes'), 400, -620, 76),
        lively(e('butterfly'), 420, -330, 80, { turn: 14, rise: 12, seconds: 1.1 }),
        thing(e('snail'), -120, -640, 70),
        thing(e('mushroom'), 690, -420, 70),
        thing(e('basket'), -360, 10, 96),
        thing(e('bucket'), 390, 60, 76),
        thing(e('empty-nest'), 560, 330, 100),

        answer('兔飞猛进', rocket, 330, 520, 230, alive({ turn: 3, rise: 14, seconds: 2 })),
        answer('扬眉兔气', scarecrow, -90, 215, 220),
        answer('动如脱兔', strip, 600, -80, 210, alive({ turn: 4, seconds: 0.5 })),
        answer('兔豆', potato, -550, -240, 130),
        answer('玉兔', corn, -310, -230, 130),
        answer('兔槽', critic, 320, -130, 230, alive({ turn: 2, seconds: 0.8 })),
        answer('兔豪', tycoon, -615, 90, 220),
        answer('狡兔三窟', landlord, -530, -560, 300),
        answer('不吃窝边草', diner, -200, -500, 230),
        answer('龟兔赛跑', race, 90, -530, 230, alive({ turn: 0, rise: 3, seconds: 2 })),
        answer('兔死狐悲', mourning, 190, -350, 220, alive({ turn: 1, seconds: 0.6 })),
        answer('兔司', toast, 490, -530, 130),
      ],
    }),
  },
});
