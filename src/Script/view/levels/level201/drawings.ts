import {
  type Art,
  art,
  C,
  cloud,
  cropped,
  dark,
  dish,
  doll,
  emoji as e,
  HAIR,
  jar,
  letters,
  light,
  line,
  many,
  mix,
  monk,
  monkeyKing,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  repaint,
  sign,
  stand,
  stool,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** The top of the town wall, its foot, the middle of the road, and the counter. */
export const [WALL, GATE, ROAD, COUNTER] = [400, -40, -470, -790];

const toTheWest = mix(
  190,
  280,
  rect(87, 0, 16, 280, C.wood, 6) + path('M10 16H140l44 36l-44 36H10zM180 104H50l-44 36l44 36H180z', C.oak),
  letters('西天', 82, 52, 54, C.paper) + letters('长安', 110, 140, 54, C.paper),
);
/** From behind a snack counter, over the desert road to a town gate. */
export const road = mix(
  1500,
  1800,
  rect(0, 0, 1500, 900, '#ffd9a0') + rect(0, 0, 1500, 220, '#ffc79a') + oval(800, 420, 170, 170, '#fff1c9'),
  path('M0 620L130 400L260 520L420 380L640 640V940H0z', '#e59a7a') + path('M0 740Q300 620 700 760V940H0z', '#f0b777'),
  rect(640, 520, 860, 424, '#b9a39a') +
    many(9, (i) => rect(640 + i * 100, 480, 60, 50, '#b9a39a')) +
    line(
      many(
        6,
        (i) => `M646 ${570 + i * 66}H1500${many(7, (k) => `M${700 + k * 124 + (i % 2) * 60} ${570 + i * 66}v40`)}`,
      ),
      dark(0.1),
      5,
    ),
  rect(900, 360, 380, 170, '#b8342c') + path('M820 380Q920 350 950 280H1230Q1260 350 1360 380z', '#2f7f7a'),
  rect(894, 404, 392, 222, C.amber, 16) +
    rect(908, 416, 364, 198, C.navy, 10) +
    path('M1310 500l24-36l24 36zM1310 530l24 36l24-36z', C.yellow),
  path('M950 944V780a140 130 0 0 1 280 0V944z', '#5a3540'),
  rect(0, 940, 1500, 860, '#f5d493') + path('M950 940H1230L1500 1300V1560H120Q760 1200 950 940z', '#ffe9bd'),
  [e('cactus'), 560, 860, 170],
  rect(0, 1620, 1500, 180, C.oak) + rect(0, 1610, 1500, 24, '#e8a865') + line('M0 1700H1500M0 1764H1500', dark(0.1), 4),
  // The town and the road to it
  [e('two-hump-camel'), 470, 690, 130],
  [e('two-hump-camel'), 580, 660, 90],
  [e('red-paper-lantern'), 930, 700, 80],
  [e('red-paper-lantern'), 1250, 700, 80],
  stand(e('cactus'), 1450, 1130, 110),
  stand(jar('水'), 330, 1080, 90),
  stand(jar('水', C.oak), 410, 1096, 70),
  stand(toTheWest, 850, 1330, 190),
  stand(stool(C.oak), 130, 1520, 110),
  stand(stool(C.oak), 1090, 1520, 90),
  [e('teapot'), 1090, 1416, 64],
  [e('lizard'), 640, 1400, 80],
  // On the counter
  [e('salt'), 575, 1700, 84],
  [e('chopsticks'), 955, 1730, 96],
  [e('bellhop-bell'), 1230, 1710, 100],
  [e('abacus'), 1390, 1706, 130],
);
export const poster = mix(
  330,
  420,
  rect(24, 200, 18, 220, C.wood) +
    rect(288, 200, 18, 220, C.wood) +
    rect(0, 0, 330, 330, C.wine, 14) +
    rect(12, 12, 306, 306, C.paper, 8),
  [word('疯狂星期四', { size: 58, color: C.red }), 165, 60],
  [e('poultry-leg'), 165, 150, 110],
  [word('蛋挞叠三个\n送宝塔', { size: 44 }), 165, 258],
);

export const raincloud = mix(
  520,
  260,
  [cloud('#8e93ad'), 260, 140, 520],
  line('M440 200q50 10 60-40', C.white, 18) + path('M490 170l-10-50l36 30z', C.sky),
  line('M170 170h180M196 150l-26 20l26 20M324 150l26 20l-26 20', light(0.6), 9),
);
export const rain = art(
  400,
  200,
  line(
    many(14, (i) => `M${24 + i * 27} ${10 + ((i * 47) % 130)}l-10 46`),
    '#6fb6ea',
    8,
  ),
);
export const dragon = repaint(e('dragon'), (color) =>
  color.startsWith('#00') || color.startsWith('#86') ? C.white : color.startsWith('#44') ? C.sky : color,
);

const wing =
  path('M0 0Q60-110 170-120Q170-70 130-56Q140-20 96-10Q90 26 0 40z', C.yellow) +
  line('M30 0L130-80M40 14L104-34', C.orange, 6);
const plucked = (x: number): string =>
  line(`M${x - 22} 200v40l-18 6M${x + 22} 200v40l18 6`, C.amber, 10) +
  oval(x, 156, 56, 66, C.walnut) +
  oval(x, 66, 46, 48, C.white) +
  oval(x - 18, 58, 7, 8, C.ink) +
  oval(x + 18, 58, 7, 8, C.ink) +
  path(`M${x - 18} 72h36l-18 40z`, C.amber);
export const wingless = mix(
  200,
  250,
  plucked(100),
  line('M36 130q-26 10-20 50M164 130q26 10 20 50', C.ink, 5, { 'stroke-dasharray': '4 12' }),
  [e('droplet'), 72, 86, 26],
);
export const roc = mix(
  420,
  250,
  `<g transform="translate(240 140)">${wing}</g><g transform="translate(180 140) scale(-1 1)">${wing}</g>`,
  plucked(210),
  [e('crown'), 210, 22, 56],
);
const friedWing = art(
  130,
  110,
  line('M24 86L52 26L106 60', '#e79a2c', 42) +
    line('M106 60l14 34', '#e79a2c', 18) +
    line('M34 62L54 24L86 44', C.yellow, 10),
);
export const wings = mix(240, 150, [friedWing, 66, 70, 130, 0, true], [friedWing, 174, 70, 130]);
export const tart = art(
  180,
  110,
  path('M10 40H170L144 106H36z', '#d99a4e') +
    line(
      many(6, (i) => `M${34 + i * 22} 60l${5 - i * 2} 40`),
      dark(0.15),
      4,
    ) +
    oval(90, 40, 84, 30, '#eab765') +
    oval(90, 38, 66, 20, C.yellow) +
    oval(76, 36, 16, 6, C.oak) +
    oval(112, 42, 10, 4, C.oak),
);
export const plate = dish({ h: 70, deep: 66, inside: C.mist });
export const [fries, drink] = [e('french-fries'), e('cup-with-straw')];

const porter = doll('man', {
  hair: 'topknot',
  on: ['wisps'],
  wear: 'servant',
  arms: ['hip', 'shrug'],
  mood: 'thinking',
});
/** His middle lies beside his tray, since that is where a tart is let go. */
export const waiter = mix(420, 450, porter.svg, oval(266, 272, 62, 12, C.white));
const tower = many(3, (i) => put(tart, 266, 246 - i * 44, 104 - i * 18)) + path('M250 140l16-56l16 56z', C.amber);
export const king = mix(340, 450, porter.as({ wear: 'armour', hat: 'general', mood: 'proud' }).svg, tower);

const lady = doll('woman', { hair: 'palace', wear: 'hanfu', arms: ['hip', 'hip'], mood: 'nervous' });
export const expecting = mix(
  300,
  450,
  lady.svg,
  oval(150, 350, 76, 68, '#e2c6f5') + line('M92 316Q150 290 208 316', C.rose, 9),
  [word('三年半', { size: 40, color: C.wine }), 150, 356],
);
export const relieved = lady.as({ arms: ['cheeks', 'cheeks'], mood: 'happy' });
export const kicks = art(
  300,
  200,
  line('M50 60L20 40M44 100H8M50 140L20 160M250 60l30-20M256 100h36M250 140l30 20', C.red, 10),
);
export const lotus = e('lotus');
export const nezha = mix(
  300,
  440,
  line('M40 330Q-10 200 70 130M260 330Q310 200 230 130', C.red, 16),
  [
    doll('boy', { hair: 'buns', wear: 'vest', colors: [C.red, C.jade], arms: ['hip', 'cheer'], mood: 'cheeky' }),
    150,
    196,
    290,
  ],
  oval(250, 180, 34, 34, 'none', { stroke: C.amber, 'stroke-width': 10 }),
  [e('fire'), 110, 400, 80],
  [e('fire'), 190, 400, 80],
);

export const pilgrim = monk.as({ mood: 'nervous' });
export const traveller = monk.as({ hat: 'straw', on: ['sunglasses', 'moustache'], wear: 'coat', mood: 'smug' });
export const weeping = monk.as({ mood: 'cry' });
export const queen = doll('woman', {
  hair: 'palace',
  hat: 'crown',
  wear: 'bride',
  arms: ['heart', 'heart'],
  mood: 'love',
});
export const guard = doll('woman', {
  hair: 'bun',
  wear: 'maid',
  arms: ['hip', 'down'],
  mood: 'bored',
});

const courier = doll('man', { wear: 'courier', arms: ['hip', 'show'] });
export const monkey = mix(
  300,
  500,
  line('M232 60V440', C.red, 16) + line('M232 60v40M232 400v40', C.yellow, 18),
  courier.as(monkeyKing.hair).svg,
  move(monkeyKing.head, 150, 164),
  [cloud(), 150, 450, 260],
);
const atCounter = (...parts: (Part | string)[]): Art => cropped(mix(300, 340, ...parts));
export const pig = atCounter(
  line('M256 340V110M214 110h84', C.steel, 12) +
    line(
      many(9, (i) => `M${214 + i * 10.5} 110V70`),
      C.steel,
      5,
    ),
  [e('hamburger'), 256, 58, 84],
  headed(doll('uncle', { wear: 'jacket', build: 'stout', arms: ['hold', 'hold'] }), e('pig-face'), 220).svg,
);
export const friar = atCounter(
  line('M10 266H290', C.oak, 14),
  doll('uncle', {
    hair: 'balding',
    hairColor: HAIR.red,
    on: ['beard'],
    wear: 'hoodie',
    colors: [C.blue],
    mood: 'speechless',
  }).svg,
  many(7, (i) => oval(96 + i * 18, 272 + Math.sin(i * 0.524) * 42, 14, 14, C.walnut)),
  [e('takeout-box'), 40, 304, 76],
  [e('takeout-box'), 260, 304, 76],
);
export const customer = atCounter(
  doll('man', {
    hair: 'topknot',
    hat: 'scholar',
    wear: 'robe',
    arms: ['hold', 'mouth'],
    holds: { right: 'drumstick' },
    mood: 'chew1',
  }).svg,
);
export const fireChild = mix(
  420,
  400,
  [
    doll('boy', {
      hair: 'tuft',
      hat: 'horns',
      wear: 'vest',
      colors: [C.red, C.red],
      arms: ['hip', 'hip'],
      mood: 'kiss',
    }),
    120,
    204,
    290,
  ],
  [e('fire'), 220, 220, 130, 100],
  line('M270 396l20-80M400 396l-20-80', C.ink, 10) + rect(256, 290, 160, 36, C.ink, 8),
  [e('poultry-leg'), 310, 256, 80],
  [e('poultry-leg'), 376, 256, 80],
);

export const cover = photo(
  '#ffd9a0',
  path('M0 170L70 100L130 160L210 120L300 170V260H0z', '#e59a7a') + rect(0, 170, 300, 90, '#f5d493'),
  [sign('西天 十万八千里', C.wood), 180, 100, 190],
  [e('cactus'), 250, 156, 60],
  [customer, 86, 148, 124],
  rect(0, 214, 300, 46, C.oak),
  [fries, 186, 200, 56],
);
