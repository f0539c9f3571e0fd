import {
  boss,
  C,
  clock,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  faceOf,
  granny,
  lanterns,
  line,
  many,
  mix,
  nerd,
  oval,
  pane,
  path,
  plaque,
  reception,
  rect,
  room,
  roundTable,
  shelf,
  smoke,
  stool,
  tree,
  word,
} from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, findLevel, headed, lively, thing } from '#script/view/kinds/FindPicture/prefab.ts';

const cook = doll('man', { wear: 'chef', hat: 'chef', arms: ['hip', 'thumb'], mood: 'proud' });
const plate = (w: number, y: number, color: string = C.white) =>
  oval(w / 2, y, w / 2 - 6, 30, color) + oval(w / 2, y - 5, w / 2 - 34, 19, dark(0.07));
const dish = (food: EmojiName, width = 84) => mix(150, 130, plate(150, 98), [e(food), 75, 62, width]);
const drops = (x: number, y: number) =>
  path(`M${x} ${y}q-18 34 0 40q18-6 0-40M${x + 22} ${y + 30}q-14 26 0 32q14-6 0-32`, '#83cbff');

const card = mix(
  280,
  330,
  rect(0, 0, 280, 330, C.wood, 12),
  rect(14, 14, 252, 302, C.paper, 6),
  [word('菜单', { size: 66, color: C.red }), 140, 60],
  [word('夫妻肺片\n蚂蚁上树\n老婆饼', { font: 'text', size: 54, gap: 0.24 }), 140, 204],
);
const couple = mix(
  330,
  260,
  plate(330, 222),
  [e('lungs'), 165, 140, 220],
  [e('man-light'), 84, 96, 104, -8],
  [e('woman-light'), 246, 96, 104, 8],
  [e('anger-symbol'), 165, 44, 64],
);
const ants = mix(
  250,
  320,
  [tree(), 130, 160, 240],
  [e('ant'), 122, 240, 56, -80],
  [e('ant'), 96, 130, 66, -60],
  [e('ant'), 176, 104, 60, -100],
  [e('ant'), 136, 50, 56, -60],
);
const bridge = mix(
  360,
  290,
  path('M6 284V226Q180 120 354 226V284H286Q180 180 74 284z', '#c9b7a0') +
    line(
      `${many(6, (i) => `M${40 + i * 56} ${214 - Math.sin((i + 0.6) * 0.52) * 44}v-40`)}M20 188Q180 82 340 188`,
      C.red,
      12,
    ),
  line('M160 116v40l-16 4M206 116v40l16 4', C.ink, 10),
  [e('steaming-bowl'), 182, 72, 140],
);
const beggar = headed(
  doll('man', { wear: 'rags', arms: ['hip', 'show'], holds: { right: 'bowl' } }),
  e('chicken'),
  170,
  [e('coin'), 226, 290, 36],
);
const pepper = mix(
  230,
  290,
  path('M96 60Q190 50 196 130Q196 250 74 284Q20 280 40 256Q110 220 84 130Q66 76 96 60', '#ff9a3d') +
    line('M186 116l-50 16M192 160l-52 4M176 206l-46-10M92 104l30 16M106 160l26 0M100 214l20 14', C.ink, 13) +
    path('M92 70Q100 30 150 40Q200 44 196 92Q150 70 92 70', C.green) +
    line('M146 44Q140 18 168 8', C.green, 16),
  [e('tiger-face'), 130, 126, 124],
);
const squirrel = mix(
  330,
  230,
  path('M110 170Q20 150 46 70Q64 0 136 26Q170 50 140 78Q116 56 100 74Q90 100 134 144z', C.wood) +
    path('M84 138Q46 104 68 66Q88 36 122 46', 'none', {
      stroke: C.butter,
      'stroke-width': 12,
      'stroke-linecap': 'round',
    }) +
    path('M206 130l4-62 44 34zM250 120l30-48 20 66z', C.wood),
  [e('fish', { '#00a6ed': C.orange, '#0074ba': C.red }), 200, 140, 210, 0, true],
);
const drool = mix(
  230,
  270,
  plate(230, 236),
  [e('chicken'), 115, 120, 200],
  path('M64 148Q50 200 70 226Q92 226 88 150z', '#83cbff') + drops(40, 170),
);
const rolling = mix(
  330,
  240,
  [smoke('#e0cfae', 2), 60, 170, 130],
  [smoke('#e0cfae', 4), 276, 170, 120],
  [e('donkey'), 165, 118, 220, 172],
  line('M50 40Q160-20 280 40M280 40l-6-30M280 40l-32 0', C.oak, 10),
);
const wife = mix(
  270,
  270,
  oval(135, 146, 124, 118, C.oak) +
    oval(135, 142, 110, 104, C.butter) +
    many(12, (i) => oval(135 + Math.cos(i * 0.524) * 92, 142 + Math.sin(i * 0.524) * 86, 5, 8, C.oak)),
  [faceOf('furious'), 135, 150, 160],
  ...[60, 110, 160, 210].map((x, i) =>
    rect(x - 20, i % 3 ? 14 : 36, 40, 50, [C.rose, C.sky, C.yellow, C.mint][i]!, 14),
  ),
);
const lion = mix(
  280,
  260,
  [e('fire'), 66, 60, 90],
  [e('fire'), 214, 60, 90],
  [e('lion'), 140, 112, 200],
  path('M14 150H266Q258 250 140 252T14 150', C.red) +
    rect(4, 140, 272, 24, C.wine, 12) +
    line('M60 200q40 20 80 0t80 0', C.amber, 9),
);
const tofu = mix(
  250,
  260,
  plate(250, 224),
  path('M40 110L80 74H216L196 110zM196 110L216 74V190L196 222z', '#e9ddc8'),
  rect(40, 108, 158, 114, C.paper, 8),
  path('M30 116Q28 40 120 40T210 112Q160 70 120 70T30 116', '#a9a3b0') +
    oval(120, 30, 32, 26, '#a9a3b0') +
    rect(96, 44, 48, 12, C.red, 6),
  [faceOf('smug'), 118, 152, 120],
  many(9, (i) => oval(56 + ((i * 47) % 126), 178 + (i % 3) * 14, 5, 5, C.red)),
);
const grabbed = mix(
  330,
  200,
  [e('flatbread'), 165, 100, 180],
  [e('leftwards-hand-light'), 262, 104, 130],
  [e('rightwards-hand-light'), 66, 104, 130],
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 269, {
      values: { says: { 夫妻肺片: '日子没法过了!' } },
      place: room({ h: 1400, wall: '#ffd9a6', paper: 'stripes', floor: 'tiles', ground: '#e3b999', panels: '#b5604b' }),
      picture: [
        [-620, 350, 640].map((x) => flat(lanterns(1), x, 610, 110)),
        flat(plaque('老实饭店'), -110, 570, 430),
        flat(pane({ cloth: C.red }), -80, 310, 340),
        flat(shelf(C.walnut, 320), -580, 330, 290),
        flat(shelf(C.walnut, 320), 580, 330, 320),
        thing(cook, -390, 130, 250),
        flat(reception('照单做菜', C.oak), -370, -60, 620),
        flat(roundTable(C.walnut), 230, -190, 300),
        thing(nerd.as({ mood: 'speechless', arms: ['shrug', 'shrug'] }), -500, -300, 220),
        thing(granny.as({ mood: 'surprised', arms: ['cheeks', 'cheeks'] }), 570, -200, 220),
        flat(roundTable(C.walnut), -330, -440, 480),
        flat(roundTable(C.walnut), 390, -420, 480),

        thing(card, 255, 320, 210),
        thing(boss.as({ mood: 'cry', arms: ['head', 'head'] }), 410, 20, 210),
        thing(clock(12, 5, C.walnut), 560, 560, 100),
        thing(e('sake'), -500, 376, 76),
        thing(e('garlic'), 500, 372, 64),
        thing(e('hot-pepper'), 690, 376, 60),
        thing(e('cooked-rice'), -280, 60, 80),
        thing(e('fork-and-knife'), -540, 70, 64),
        thing(dish('dumpling'), -180, -350, 110),
        thing(dish('fried-shrimp'), -460, -360, 110),
        thing(dish('leafy-green'), 520, -330, 110),
        thing(e('beer-mug'), 250, -310, 66),
        thing(stool(), -640, -610, 130),
        thing(stool(C.blue), -170, -600, 120),
        thing(e('black-cat'), 240, -590, 110),
        thing(e('onion'), -480, -620, 70),
        thing(e('carrot'), -400, -630, 70, 30),
        thing(e('basket'), -290, -620, 100),
        lively(e('money-with-wings'), 110, 30, 96, { turn: 5, rise: 12, seconds: 1.5 }),
        thing(e('fire-extinguisher'), 700, -120, 80),
        thing(e('broom'), -700, -260, 100),

        answer('夫妻肺片', couple, -320, -285, 230),
        answer('蚂蚁上树', ants, 620, 90, 220, alive({ turn: 1, seconds: 3 })),
        answer('过桥米线', bridge, 50, -550, 250, alive({ turn: 0, rise: 3, seconds: 0.6 })),
        answer('叫花鸡', beggar, 20, -190, 210, alive({ turn: 2, seconds: 1.5 })),
        answer('虎皮尖椒', pepper, -630, 110, 140),
        answer('松鼠鱼', squirrel, 380, -280, 220),
        answer('口水鸡', drool, -150, 100, 150, alive({ turn: 2, seconds: 2 })),
        answer('驴打滚', rolling, 560, -600, 230, alive({ turn: 6, seconds: 0.9 })),
        answer('老婆饼', wife, -630, 420, 160),
        answer('狮子头', lion, 230, -50, 170, alive({ turn: 4, seconds: 2 })),
        answer('麻婆豆腐', tofu, -640, -450, 160),
        answer('手抓饼', grabbed, 595, 400, 190),
      ],
    }),
  },
  lines: { '日子没法过了!': 'woman' },
});
