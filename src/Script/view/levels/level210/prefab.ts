import {
  art,
  C,
  cobweb,
  doll,
  emoji as e,
  faceOf,
  granny,
  light,
  line,
  many,
  mirror,
  mix,
  oval,
  paper,
  path,
  puddle,
  put,
  rect,
  room,
  shelf,
  sign,
  smoke,
  toilet,
  washbasin,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, pic } from '#art/prefab/index.ts';
import { alive, findLevel, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_210 } from './script.ts';

const board = (text: string, color: string = C.red) => sign(text, color, { stick: false });
const X = [-600, -365, -130, 105] as const;
const COLORS = [C.jade, C.rose, C.blue, C.orange] as const;

const stall = art(
  235,
  470,
  rect(0, 0, 235, 470, '#7fb3b8', 4) +
    many(5, (r) => many(3, (i) => ((i + r) % 2 ? rect(12 + i * 70, 20 + r * 86, 70, 86, light(0.16)) : ''))) +
    rect(0, 0, 12, 470, C.steel) +
    rect(223, 0, 12, 470, C.steel),
);
/** A closed door. Below it one sees who stands there. */
const shut = (i: number, feet: string) =>
  art(
    211,
    450,
    rect(0, 400, 211, 50, '#5b8a90') +
      feet +
      rect(0, 0, 211, 400, COLORS[i]!, 8) +
      rect(18, 22, 175, 356, light(0.16), 10) +
      oval(172, 210, 17, 17, C.white) +
      oval(172, 210, 9, 9, i === 1 ? C.red : C.leaf) +
      oval(105, 96, 40, 40, C.white) +
      put(word(`${i + 1}`, { font: 'digits', size: 56, color: COLORS[i] }), 105, 96),
  );
const ajar = (i: number, inside = '') =>
  art(
    211,
    450,
    rect(0, 0, 211, 450, '#3c5f68') +
      inside +
      path('M0 0L84 26V424L0 400z', COLORS[i]!) +
      path('M12 30L72 46V398L12 376z', light(0.16)),
  );
const hooves =
  path('M52 404h30l8 42H44zM122 404h30l8 42h-46z', C.wood) +
  rect(44, 434, 46, 14, C.ink, 4) +
  rect(114, 434, 46, 14, C.ink, 4);
const slippers =
  oval(78, 434, 26, 14, C.pink) +
  oval(134, 434, 26, 14, C.pink) +
  rect(66, 400, 20, 30, C.skin) +
  rect(126, 400, 20, 30, C.skin);
const heels = line('M64 400V444M146 400V444', C.wine, 9);
const paws =
  oval(70, 436, 24, 12, '#f3ad61') +
  rect(58, 400, 22, 34, '#f3ad61') +
  oval(130, 436, 24, 12, '#f3ad61') +
  rect(120, 400, 22, 34, '#f3ad61') +
  path('M150 446q30-24 56 0z', C.yellow);
const lady = doll('woman', {
  wear: 'towel',
  hat: 'shower',
  arms: ['cross', 'cheer'],
  holds: { right: 'slipper' },
  mood: 'shout',
});

const horse = mix(
  200,
  380,
  path('M20 190H180L160 372H40z', C.blue) +
    rect(12, 178, 176, 26, C.sky, 12) +
    line('M24 196Q100 290 176 196', C.silver, 8),
  [e('horse-face'), 100, 100, 180],
  path('M40 176h34v40H40zM126 176h34v40h-34z', C.wood) +
    rect(38, 206, 38, 16, C.ink, 5) +
    rect(124, 206, 38, 16, C.ink, 5),
);
const shoe = e('high-heeled-shoe');
const stilts = art(shoe.w, shoe.h * 2.1, `<g transform="scale(1 2.1)">${shoe.svg}</g>`);
const dog = mix(
  210,
  380,
  [toilet(), 140, 230, 130],
  [e('dog'), 74, 250, 140, 0, true],
  line('M96 262Q120 226 134 252', C.yellow, 9),
  [board('向前一小步', C.blue), 105, 60, 190],
);

const dragon = mix(300, 330, [washbasin(), 150, 220, 260], line('M150 128V186', '#83cbff', 20), [
  e('dragon-face'),
  142,
  76,
  150,
]);
const stool = rect(90, 300, 130, 60, C.white, 20) + oval(155, 302, 84, 18, C.lilac);
const tuba = mix(
  330,
  370,
  stool,
  [doll('uncle', { wear: 'vest', posture: 'sit', arms: ['hold', 'mouth'], mood: 'nervous' }), 150, 190, 230],
  [e('postal-horn'), 216, 200, 190],
);
const bugle = mix(
  250,
  270,
  rect(60, 214, 110, 50, C.yellow, 18) + oval(115, 216, 68, 15, C.amber),
  [doll('baby', { mood: 'happy', arms: ['hold', 'mouth'] }), 112, 130, 240],
  [e('trumpet'), 184, 176, 100],
);
const noodles = mix(
  220,
  290,
  line('M70 220L50 270M150 220L170 270', C.ink, 12),
  line('M36 62q13-34 26 0t26 0t26 0t26 0t26 0t20 0M48 40q13-30 26 0t26 0t26 0t26 0t20 0', '#ffd98a', 13),
  path('M34 76H186L166 232H54z', C.red) + rect(24, 64, 172, 24, C.white, 10),
  [word('泡面', { size: 50, color: C.yellow }), 110, 118],
  [faceOf('nervous'), 110, 186, 96],
  [e('roll-of-paper'), 190, 206, 80],
);
const toasted = mix(
  250,
  330,
  rect(30, 6, 190, 120, C.white, 24) + rect(70, 96, 110, 24, C.steel, 10) + oval(60, 40, 9, 9, C.red),
  [word('烘手机', { size: 44, color: C.navy }), 130, 54],
  line('M90 134v30M125 134v40M160 134v30', C.orange, 9),
  [e('mobile-phone'), 125, 242, 140],
  rect(82, 190, 86, 96, C.sky, 8),
  [faceOf('hot'), 125, 236, 84],
);
const fat = mix(
  270,
  210,
  rect(10, 20, 250, 180, '#ff9ad0', 74) +
    path('M30 90Q40 34 110 32', 'none', { stroke: light(0.7), 'stroke-width': 12, 'stroke-linecap': 'round' }) +
    path('M14 136Q135 176 256 136', 'none', { stroke: C.yellow, 'stroke-width': 18 }) +
    line(
      many(8, (i) => `M${40 + i * 27} ${142 + Math.sin((i + 0.5) * 0.39) * 8}v12`),
      C.ink,
      4,
    ),
  [faceOf('chew2'), 135, 90, 120],
  [e('bubbles'), 226, 36, 70],
);
const vanishing = mix(
  280,
  280,
  [smoke('#f5e07a', 3), 90, 190, 170],
  [smoke('#f5e07a', 6), 200, 200, 150],
  [e('ninja-light'), 140, 130, 180],
  [e('sweat-droplets'), 226, 60, 60],
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_210, 210, {
      place: room({ h: 1400, wall: '#c5e8e4', paper: 'tiles', floor: 'tiles', ground: '#a9c9d6' }),
      picture: [
        flat(board('公共厕所', C.blue), -250, 560, 420),
        X.map((x) => flat(stall, x, 110, 235)),
        flat(mirror(), 580, 380, 190),
        flat(washbasin(), 615, 10, 210),
        flat(cobweb(), -690, 620, 110),
        flat(shelf(C.white, 320), 590, 560, 200),

        thing(granny.as({ arms: ['hip', 'down'], holds: { right: 'broom' }, mood: 'suspicious' }), 330, -230, 220),
        flat(puddle(), 240, -520, 220),
        thing(board('小心地滑', C.orange), 230, -610, 180),
        thing(paper('来也匆匆\n去也冲冲', 220, 150), 140, 560, 190, 3),
        thing(e('no-smoking'), 350, 580, 90),
        thing(e('lotion-bottle'), 540, 120, 54),
        thing(e('toothbrush'), 700, 110, 60),
        thing(e('spider'), -620, 520, 60),
        thing(e('plunger'), -680, -210, 100),
        thing(e('bucket'), 480, -190, 96),
        thing(e('thong-sandal'), -60, -260, 70, -20),
        thing(e('thong-sandal'), 20, -240, 70, 16),
        thing(e('newspaper'), -420, -240, 90, 8),
        thing(e('wastebasket'), 170, -200, 100),
        thing(e('roll-of-paper'), -250, -220, 76),
        thing(e('closed-umbrella'), 700, -150, 90),
        thing(e('potted-plant'), 640, 616, 84),
        thing(e('jar'), 550, 608, 64),
        thing(e('sponge'), 470, -270, 64, 10),
        lively(e('fly'), -480, 420, 56, { turn: 30, rise: 14, seconds: 1 }),
        lively(e('fly'), -60, 430, 56, { turn: 30, rise: 14, seconds: 1.3 }),

        answer('马桶', horse, X[0], 60, 170),
        pic('开门1', ajar(0, put(e('horse-face'), 140, 130, 110)), X[0], 100, 211, { hidden: true }),
        pic('关门1', shut(0, hooves), X[0], 100, 211),
        pic('开门2', ajar(1, put(lady, 120, 250, 230)), X[1], 100, 211, { hidden: true }),
        pic('关门2', shut(1, slippers), X[1], 100, 211),
        answer('高跟鞋', stilts, X[2], 70, 170),
        pic('开门3', ajar(2), X[2], 100, 211, { hidden: true }),
        pic('关门3', shut(2, heels), X[2], 100, 211),
        answer('狗撒尿', dog, X[3], 70, 180),
        pic('开门4', ajar(3), X[3], 100, 211, { hidden: true }),
        pic('关门4', shut(3, paws), X[3], 100, 211),

        answer('水龙头', dragon, 385, 30, 220),
        answer('上大号', tuba, -570, -440, 270, alive({ turn: 2, seconds: 1 })),
        answer('上小号', bugle, -270, -480, 210, alive({ turn: 3, seconds: 0.8 })),
        answer('方便面', noodles, 10, -470, 180, alive({ turn: 4, seconds: 0.35 })),
        answer('烘手机', toasted, 360, 380, 160),
        answer('肥皂', fat, 590, -320, 190, alive({ turn: 0, breath: 0.03, seconds: 1.6 })),
        answer('尿遁', vanishing, 560, -560, 220),
      ],
    }),
  },
  lines: { 女声: ['woman', '有人!'] },
});
