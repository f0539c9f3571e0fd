import {
  art,
  C,
  dark,
  desk,
  doll,
  type EmojiName,
  emoji as e,
  faceOf,
  granny,
  light,
  line,
  type Mood,
  many,
  mix,
  oval,
  type Part,
  path,
  put,
  rect,
  room,
  sign,
  stool,
} from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { alive, findLevel, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';
import { Level_33 } from './script.ts';

const boss = doll('uncle', { wear: 'apron', on: ['moustache'], colors: [C.jade, C.navy, C.walnut] });
const awning = art(
  1500,
  230,
  many(15, (i) => path(`M${i * 100} 0h100v160a50 50 0 0 1-100 0z`, i % 2 ? C.paper : C.jade)) +
    rect(0, 0, 1500, 26, dark(0.14)) +
    rect(0, 130, 1500, 14, dark(0.07)),
);
const crate = (fruit: EmojiName, price: string, free = 0) =>
  mix(
    340,
    250,
    ...[0, 1, 2].map((i): Part => [e(fruit), 64 + ((i + free) % 4) * 72, 84 - (i % 2) * 14, 116, i * 20 - 20]),
    rect(0, 110, 340, 136, C.oak, 8) +
      rect(0, 152, 340, 8, dark(0.16)) +
      rect(0, 198, 340, 8, dark(0.16)) +
      rect(0, 110, 340, 12, light(0.25)),
    [sign(price, C.red, { stick: false }), 170, 178, 150],
  );
const shelves = [
  [
    ['red-apple', '5元'],
    ['banana', '3元'],
    ['tangerine', '4元'],
    ['strawberry', '9元'],
  ],
  [
    ['mango', '8元'],
    ['lemon', '6元'],
    ['coconut', '7元'],
    ['avocado', '5元'],
  ],
] as const;
const legs = (x: number, y: number, spread: number) =>
  line(`M${x - spread} ${y}l-26 40l-24-4M${x + spread} ${y}l20 34l32 10`, C.ink, 11);

const singer = mix(
  220,
  240,
  [e('red-apple'), 100, 134, 190],
  [faceOf('happy'), 100, 142, 120],
  line('M14 130C14 16 186 16 186 130', C.navy, 15),
  rect(0, 106, 32, 66, C.rose, 15),
  rect(168, 106, 32, 66, C.rose, 15),
  [e('musical-notes'), 184, 40, 74],
);
/** A banana standing on its end, with an arm stretched out to the right. */
const banana = (mood: Mood) =>
  art(
    170,
    240,
    line('M98 150Q130 150 166 146', C.amber, 15) +
      path('M52 12h30l4 30Q150 96 112 196Q98 232 60 226Q28 218 34 200Q84 140 50 44z', C.yellow) +
      path('M52 12h30l2 18H50z', C.walnut) +
      path('M36 208Q88 150 62 50Q98 110 66 226Q40 224 36 208', light(0.35)) +
      put(faceOf(mood), 90, 128, 78),
  );
const friends = mix(
  330,
  240,
  [banana('happy'), 85, 120, 170],
  [banana('wink'), 245, 120, 170, 0, true],
  [e('handshake'), 165, 148, 84],
);
const busy = mix(
  230,
  220,
  [e('mango'), 110, 110, 200],
  [faceOf('nervous'), 112, 118, 104],
  [e('telephone-receiver'), 192, 106, 80, 60],
  [e('laptop'), 96, 182, 110],
);
const grandpa = mix(
  200,
  240,
  oval(100, 120, 90, 92, C.wood),
  line(
    many(9, (i) => `M${26 + i * 18} ${52 + (i % 3) * 9}l6 20`),
    dark(0.2),
    5,
  ),
  oval(100, 128, 70, 56, C.butter),
  path('M28 138Q100 152 172 138Q178 236 100 238T28 138', C.white),
  [faceOf('smug'), 100, 126, 116],
  line('M52 90q18-12 38 0M110 90q20-12 38 0', C.white, 11),
  line('M64 158q18 12 36 0q18 12 36 0', C.silver, 10),
);
const unlucky = mix(
  200,
  250,
  [e('cloud-with-rain'), 100, 56, 150],
  [e('strawberry'), 100, 172, 150, 180],
  [faceOf('cry'), 100, 186, 84, 180],
);
const cow = mix(
  200,
  230,
  line('M52 62Q20 50 26 14M148 62Q180 50 174 14', C.butter, 20),
  path('M40 84Q-2 70 8 106Q30 118 48 100zM160 84Q202 70 192 106Q170 118 152 100z', C.green),
  [e('avocado'), 100, 130, 190, -30],
);
const spikes = many(44, (i) => {
  const [a, r] = [i * 0.1428, i % 2 ? 86 : 104];
  return `${i ? 'L' : 'M'}${Math.round(120 + Math.cos(a) * r * 1.06)} ${Math.round(150 + Math.sin(a) * r)}`;
});
const tourist = mix(
  320,
  270,
  line('M120 10V60', C.walnut, 18),
  path(`${spikes}z`, '#a3ad2f'),
  oval(120, 150, 76, 72, '#c9cf55'),
  [faceOf('dazzled'), 120, 156, 128],
  [e('camera'), 150, 236, 76],
  [e('luggage'), 268, 196, 110],
);
const runaway = mix(
  260,
  250,
  legs(150, 180, 30),
  [e('peach'), 150, 106, 190],
  [faceOf('scared'), 152, 120, 110],
  [e('dashing-away'), 36, 170, 80],
);
/** The car needs a driver; two fit in. */
const cherries = mix(
  320,
  230,
  [e('cherries'), 150, 84, 180],
  [faceOf('happy'), 106, 120, 66],
  [faceOf('laughing'), 194, 120, 66],
  [e('racing-car'), 160, 114, 316],
);
const scale = (x: number, y: number, turn: number) =>
  path('M-20 20Q-24-30 0-50Q24-30 20 20z', C.rose, { transform: `translate(${x} ${y}) rotate(${turn})` }) +
  path('M-12-24Q-8-44 0-50Q8-44 12-24Q0-10-12-24', C.leaf, { transform: `translate(${x} ${y}) rotate(${turn})` });
const dragon = mix(
  320,
  290,
  oval(130, 196, 96, 90, C.rose),
  [e('dragon-face'), 150, 104, 190, 0, true],
  path('M40 170Q130 240 220 170Q236 286 130 286T40 170', C.rose),
  many(3, (i) => scale(74 + i * 56, 262, i * 12 - 12)),
  many(4, (i) => scale(52 + i * 52, 214, i * 16 - 24)),
  [e('fire'), 282, 130, 84, 80],
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_33, 33, {
      margin: 40,
      place: room({ wall: '#ffe3a0', paper: 'boards', floor: 'slabs', ground: '#e6d3bd', skirt: C.oak, edge: 820 }),
      picture: [
        shelves.map((row, r) =>
          row.map(([fruit, price], i) => flat(crate(fruit, price, i), i * 350 - 525, 250 - r * 270, 336)),
        ),
        flat(awning, 0, 600, 1500),
        thing(sign('甜过初恋', C.rose, { stick: false }), 175, 440, 270),
        thing(boss.as({ hat: 'cap', arms: ['hip', 'swing'], holds: { right: 'fan' } }), -10, -190, 260),
        flat(desk(C.oak, { busy: false }), 20, -330, 460),
        thing(e('balance-scale'), -110, -210, 150),
        thing(e('watermelon'), 160, -210, 130),
        thing(granny.as({ arms: ['carry', 'point'], holds: { left: 'basket' }, mood: 'suspicious' }), -330, -270, 260),
        thing(stool(C.blue), 620, -280, 130),
        thing(e('radio'), 620, -160, 110),
        [0, 1, 2, 3, 4].map((i) => thing(e('melon'), 330 + (i % 3) * 90 + (i > 2 ? 45 : 0), i > 2 ? -250 : -320, 110)),
        lively(e('cat'), -640, -200, 150, { turn: 2 }),
        thing(e('broom'), -500, -190, 130),
        thing(e('shopping-bags'), -60, -600, 130),
        thing(e('lollipop'), 370, -620, 80, 30),

        answer('苹果歌', singer, -590, 360, 180, alive({ turn: 7, seconds: 1.2 })),
        answer('蕉个朋友', friends, -120, 360, 250, alive({ turn: 2, seconds: 2 })),
        answer('倒莓', unlucky, 590, 360, 180),
        answer('忙果', busy, -440, 90, 190),
        answer('椰爷', grandpa, 260, 90, 180),
        answer('牛油果', cow, 620, 90, 180),
        answer('榴莲忘返', tourist, -560, -530, 280),
        answer('桃跑', runaway, -240, -560, 230, alive({ turn: 4, rise: 6, seconds: 0.5 })),
        answer('车厘子', cherries, 190, -545, 280, alive({ turn: 1, rise: 3, seconds: 0.4 })),
        answer('火龙果', dragon, 570, -540, 250),
      ],
    }),
  },
  sounds: ['苹果耳机'],
});
