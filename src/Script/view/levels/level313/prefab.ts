import {
  art,
  C,
  cabinet,
  clock,
  dark,
  doll,
  emoji as e,
  fireplace,
  landlady,
  light,
  line,
  many,
  mix,
  nerd,
  oval,
  pane,
  path,
  picture,
  pine,
  put,
  rect,
  room,
  rug,
  shelf,
  sign,
  sofa,
  table,
  television,
} from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { alive, findLevel, headed, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_313 } from './script.ts';

const board = (text: string, color: string = C.red) => sign(text, color, { stick: false });
/** A dog's muzzle and ears for whatever wants to be one, on a face about 130 wide around (x, y). */
const doggy = (x: number, y: number, ear: string, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${
    [-1, 1].map((s) => path(`M${s * 44}-52Q${s * 96}-70 ${s * 92} 4Q${s * 76} 34 ${s * 58}-4z`, ear)).join('') +
    oval(-25, -10, 10, 13, C.ink) +
    oval(25, -10, 10, 13, C.ink) +
    oval(-22, -15, 4, 4, C.white) +
    oval(28, -15, 4, 4, C.white) +
    oval(0, 22, 34, 25, C.paper) +
    path('M-10 32h20v16q-10 12-20 0z', C.pink) +
    oval(0, 10, 14, 10, C.ink) +
    line('M-16 30q8 8 16 0q8 8 16 0', C.ink, 5)
  }</g>`;

const log = (x: number, y: number) =>
  rect(x, y, 230, 62, C.wood, 30) +
  line(`M${x + 50} ${y + 22}h90M${x + 90} ${y + 42}h80`, dark(0.2), 6) +
  oval(x + 204, y + 31, 26, 30, C.butter) +
  oval(x + 204, y + 31, 13, 15, 'none', { stroke: C.oak, 'stroke-width': 5 });
const firewood = art(
  330,
  260,
  path('M250 60Q330 10 300 90Q284 120 250 110z', C.oak) +
    log(14, 190) +
    log(86, 188) +
    log(50, 128) +
    oval(140, 120, 84, 76, C.oak) +
    doggy(140, 122, C.wood) +
    line('M60 214q100-20 220 0', C.red, 10),
);
const sausage = art(
  400,
  190,
  line('M40 120Q200 180 340 110', '#c9502e', 78) +
    line('M60 108Q190 146 300 104', light(0.3), 12) +
    path('M6 96l28 24-28 26zM372 60l-26 44 40 12z', '#8a3324') +
    line('M100 166v18M140 172v14M250 168v16M290 156v20', '#8a3324', 18) +
    oval(300, 84, 70, 62, '#d8663f') +
    doggy(300, 84, '#8a3324', 0.84),
);
const butterfly = mix(
  300,
  240,
  [e('butterfly'), 150, 120, 280],
  oval(150, 120, 62, 62, C.paper),
  doggy(150, 120, C.ink, 0.78),
);
const leather = mix(
  420,
  240,
  [sofa('#b9835a'), 210, 130, 410],
  line('M70 60q40-14 80 0M270 60q40-14 80 0M90 88q30-10 60 0M270 88q30-10 60 0', dark(0.25), 7),
  oval(210, 86, 84, 72, '#cf9a70') +
    line('M160 34q50-22 100 0M170 50q40-16 80 0', dark(0.25), 7) +
    doggy(210, 98, '#9a6842'),
);
/** He pulls the cloth off the roll, and there is a lot of it. */
const tugging = mix(
  470,
  250,
  path('M196 96Q280 130 396 40V178Q290 214 206 124z', C.jade) +
    path('M196 108Q290 150 396 96V112Q290 168 200 118z', light(0.3)) +
    path('M210 196Q250 150 290 186Q330 150 372 196Q380 236 340 236H230Q200 236 210 196', '#008f6c') +
    line('M246 190q20 16 44-2M306 190q20 16 40 4', light(0.35), 8),
  rect(384, 20, 64, 200, C.jade, 30) +
    oval(416, 34, 32, 16, '#5fd0a8') +
    oval(416, 34, 13, 7, C.butter) +
    line('M400 70V196', light(0.3), 8),
  [e('dog', { '#f3ad61': '#f3d59a' }), 110, 136, 220, 0, true],
  line('M14 60l20 14M4 104h26', C.white, 8),
);
const lion = mix(
  280,
  330,
  [pine(), 140, 90, 210],
  path(
    `${many(16, (i) => `${i ? 'L' : 'M'}${140 + Math.cos(i * 0.393) * (i % 2 ? 104 : 128)} ${204 + Math.sin(i * 0.393) * (i % 2 ? 104 : 122)}`)}z`,
    '#c96f2b',
    { 'stroke-linejoin': 'round', stroke: '#c96f2b', 'stroke-width': 14 },
  ),
  oval(140, 206, 78, 74, C.amber),
  doggy(140, 206, C.oak, 0.86),
);
const matador = headed(
  doll('man', { wear: 'waiter', colors: [C.red, C.amber], arms: ['hip', 'reach'] }),
  e('dog-face'),
  160,
  [e('ox'), 60, 380, 120],
  path('M226 250Q300 240 296 300T282 410Q250 370 222 400Q240 320 226 250', C.red),
);
const vip = mix(
  300,
  300,
  path('M20 230H280L298 292H2z', C.red),
  rect(20, 236, 260, 10, C.amber),
  [e('poodle'), 150, 130, 230],
  [e('sunglasses'), 94, 72, 84],
  [board('VIP', C.plum), 190, 200, 110, -8],
);
const beauty = mix(
  240,
  270,
  [e('dog-face', { '#a56953': C.white, '#e39d89': C.white }), 120, 150, 210],
  [e('graduation-cap'), 120, 54, 170],
  [e('kiss-mark'), 120, 206, 56],
  [e('lipstick'), 212, 216, 70, 20],
);
const bears = mix(
  340,
  270,
  [e('bear'), 94, 150, 170],
  [e('dog-face', { '#a56953': C.white }), 244, 160, 150],
  line('M12 58H328M12 74V42M328 74V42', C.red, 10),
  [e('straight-ruler'), 170, 140, 130, 45],
);
const mop = art(
  240,
  430,
  rect(108, 0, 24, 250, C.blue, 10) +
    rect(62, 230, 116, 34, C.navy, 12) +
    many(9, (i) =>
      line(
        `M${70 + i * 13} 250Q${40 + i * 20} 330 ${24 + i * 24} ${402 + (i % 2) * 14}`,
        i % 2 ? C.amber : '#ffd766',
        28,
      ),
    ) +
    doggy(120, 336, C.oak, 0.9),
);
const autumn = picture(
  art(
    300,
    240,
    rect(0, 0, 300, 240, '#ffcf8a') +
      path('M0 150Q80 110 160 146T300 130V240H0z', '#e08a2c') +
      many(10, (i) => put(e('sheaf-of-rice'), 20 + i * 29, 196 + (i % 2) * 12, 56)) +
      oval(150, 110, 72, 64, C.orange) +
      doggy(150, 112, '#c9602b', 0.86),
  ),
  340,
  280,
  C.walnut,
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_313, 313, {
      place: room({ wall: '#f6d7a8', paper: 'flowers', floor: 'planks', ground: '#cf9a72', panels: '#e0b27c' }),
      picture: [
        flat(pane({ cloth: C.jade }), -150, 400, 400),
        flat(fireplace(), 415, 60, 370),
        flat(rug(C.sky, C.blue, 900, 320), 20, -420, 1000),
        flat(shelf(C.oak, 320), -540, 350, 320),
        flat(cabinet(C.wood, 460, 220), -500, -10, 420),
        flat(table(), 80, -440, 420),

        lively(landlady, 90, -50, 240, { turn: 2, seconds: 0.7 }),
        thing(nerd.as({ mood: 'nervous', arms: ['behind', 'behind'] }), 270, -100, 220),
        thing(board('本楼禁止养狗'), 290, 590, 400),
        thing(television(), -420, 180, 190),
        thing(e('potted-plant'), -410, 405, 80),
        thing(clock(7, 0, C.walnut), 480, 440, 130),
        thing(e('mantelpiece-clock'), 320, 270, 90),
        thing(e('candle'), 420, 270, 64),
        thing(e('trophy'), 520, 274, 80),
        thing(e('framed-picture'), 650, 440, 100, 4),
        thing(e('teapot'), -70, -330, 84),
        thing(e('cheese-wedge'), 250, -334, 66),
        lively(e('cat'), -655, -390, 140, { turn: 3 }),
        thing(e('yarn'), -560, -440, 80),
        thing(e('guitar'), 560, -130, 120, 16),
        thing(e('umbrella'), -680, -620, 100),
        thing(e('running-shoe'), -480, -610, 90),
        thing(e('basketball'), 660, -440, 96),
        thing(e('package'), 640, -610, 120),
        thing(e('rolled-up-newspaper'), -400, -530, 90),
        thing(e('handbag'), -250, -260, 80),
        thing(e('radio'), -540, 130, 84),

        [
          [-330, -400, 80],
          [330, -300, 70],
          [-40, -590, 76],
        ].map(([x = 0, y = 0, w = 0], i) => lively(e(i < 2 ? 'paw-prints' : 'bone'), x, y, w, { turn: 0 })),
        answer('柴犬', firewood, 610, -285, 220),
        answer('腊肠犬', sausage, 90, -325, 230, alive({ turn: 2, seconds: 1 })),
        answer('蝴蝶犬', butterfly, -110, 430, 180, alive({ turn: 6, rise: 12, seconds: 1.6 })),
        answer('沙皮狗', leather, -500, -240, 340),
        answer('拉布拉多', tugging, -170, -130, 290, alive({ turn: 2, seconds: 0.5 })),
        answer('松狮', lion, -640, 165, 150),
        answer('斗牛犬', matador, 460, -470, 210, alive({ turn: 3, seconds: 1.3 })),
        answer('贵宾犬', vip, 150, -590, 190, alive({ turn: 0, breath: 0.012, seconds: 2 })),
        answer('博美', beauty, -560, 450, 150),
        answer('比熊', bears, -230, -560, 230),
        answer('金毛', mop, 662, 70, 136),
        answer('秋田犬', autumn, 190, 390, 210),
      ],
    }),
  },
});
