import {
  type Art, art, C, cropped, dark, doll, emoji, letters, light, line, many, mix, notice, oval, path, portrait, put, rect, SKINS, stand, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { pocketWatch } from '#script/view/kinds/StagedClue/drawings.ts';

export const hao = doll('man', { hair: 'spiky', wear: 'tracksuit', on: ['mole'] });
export const classmate = doll('woman', {
  hair: 'ponytail',
  wear: 'tracksuit',
  lips: false,
  mood: 'surprised',
  arms: ['down', 'point'],
});
export const poor = doll('man', {
  hair: 'spiky',
  hairColor: '#6f6a72',
  skin: SKINS.warm,
  wear: 'shirt',
  colors: ['#7d8fa3', '#5c5148'],
  on: ['mole', 'wrinkles', 'stubble'],
  arms: ['give', 'show'],
});
export const rich = doll('uncle', { hair: 'slick', wear: 'suit', on: ['moustache'], arms: ['show', 'give'] });
const toddler = doll('baby', { on: ['mole'] });

/** Nobody would take them for father and son. */
export const together = mix(
  300,
  330,
  rect(0, 0, 300, 330, C.white, 8),
  [
    cropped(
      mix(
        264,
        250,
        rect(0, 0, 264, 250, '#bfe6fb'),
        stand(rich.as({ mood: 'proud' }), 92, 330, 200),
        stand(hao.as({ mood: 'speechless' }), 186, 340, 180),
      ),
    ),
    150,
    143,
  ],
  letters('爸爸和我', 150, 296, 36),
);

// ---- Before the school
export const gate = mix(
  1900,
  1040,
  many(2, (i) => rect(i * 1420, 700, 480, 340, '#d9a08c') + rect(i * 1420, 680, 480, 36, C.paper)),
  line(`${many(17, (i) => `M${550 + i * 50} 700V1040`)}M540 740H1360M540 990H1360`, '#6d7390', 10),
  many(2, (i) => rect(390 + i * 980, 120, 140, 920, '#c4685a', 6) + rect(372 + i * 980, 960, 176, 80, '#e8dcc8', 6)),
  rect(330, 30, 1240, 200, '#f6ecda', 14) + rect(300, 0, 1300, 50, '#a84a40', 14),
  [word('第一中学', { font: 'brush', size: 140, color: C.wine }), 950, 140],
);
export const road = art(
  1900,
  1100,
  rect(0, 0, 1900, 1100, '#6f6c84') +
    rect(0, 0, 1900, 44, '#e9e2d6') +
    rect(0, 44, 1900, 16, dark(0.2)) +
    many(6, (i) => rect(30 + i * 340, 560, 200, 26, light(0.8), 8)),
);

export const shadow = art(300, 64, oval(150, 32, 150, 32, dark(0.16)));

// ---- What the one has
const patch = (color: string): Art =>
  art(80, 70, rect(0, 0, 80, 70, color, 6) + line('M8 8H72V62H8z', C.paper, 4, { 'stroke-dasharray': '7 9' }));
export const patches = mix(170, 170, [patch('#c8703f'), 56, 50, 90, -12], [patch('#46607e'), 116, 118, 84, 10]);
const shoe = mix(
  130,
  100,
  path('M22 6H108L126 74Q126 96 100 96H26Q2 96 4 74z', '#66753f') + rect(0, 80, 130, 20, C.ink, 10),
  oval(58, 62, 36, 20, C.night) +
    oval(44, 60, 16, 16, SKINS.warm) +
    oval(70, 64, 11, 12, SKINS.warm) +
    line('M44 18H86M44 32H86', C.paper, 5),
);
export const shoes = mix(260, 130, [shoe, 66, 70, 128, 0, true], [shoe, 194, 70, 128]);
export const drum = mix(
  190,
  250,
  line('M95 130V244', C.oak, 16) +
    line('M40 70L14 110M150 70L176 34', C.ink, 4) +
    oval(14, 112, 13, 13, C.red) +
    oval(176, 32, 13, 13, C.red),
  oval(95, 72, 64, 64, C.red) + oval(95, 72, 50, 50, C.butter) + letters('浩', 95, 72, 60, C.red),
);
export const poster = mix(
  200,
  270,
  rect(0, 0, 200, 270, '#f6e9c4', 6) + letters('寻人', 100, 44, 62, C.red),
  [portrait(toddler), 100, 152, 112],
  line('M30 234H170M30 254H130', C.steel, 7),
);
export const posterPage = notice(
  '寻人启事',
  ['', '', '', '', '小浩，三岁走失，嘴角有痣', '爸爸一直在找你'],
  '',
  [portrait(toddler), 300, 330, 240],
  letters('第 36500 张', 430, 700, 36, C.wine),
  letters('点一下继续', 150, 700, 30, C.steel),
);
const weave = (top: number) =>
  line(
    many(5, (i) => `M${46 + i * 52} ${top}V286`),
    '#e0526a',
    16,
  ) +
  line(
    many(3, (i) => `M16 ${130 + i * 62}H284`),
    'rgba(60,110,200,0.6)',
    18,
  );
export const sack = mix(
  300,
  300,
  line('M100 80Q150-30 200 80', '#3c6ec8', 14) +
    rect(4, 70, 292, 226, '#eef0f4', 34) +
    weave(84) +
    line('M24 84H276', C.ink, 9, { 'stroke-dasharray': '2 12' }) +
    rect(232, 84, 20, 44, C.yellow, 8),
);
export const openSack = mix(
  300,
  300,
  rect(4, 70, 292, 226, '#eef0f4', 34) +
    weave(100) +
    oval(150, 78, 142, 34, '#d5d9e2') +
    oval(150, 78, 124, 22, C.night),
);
const framed = (inside: string): Art =>
  mix(
    300,
    380,
    rect(0, 0, 300, 380, C.rose, 70) +
      rect(22, 22, 256, 336, '#cdeaf8', 52) +
      inside +
      line('M50 110L110 50M50 150L84 116', light(0.7), 10),
  );
export const mirror = framed('');
export const likeness = mix(
  620,
  480,
  [framed(put(portrait(hao, '#cdeaf8'), 150, 196, 240)), 156, 200],
  [
    mix(280, 380, rect(0, 0, 280, 380, C.paper, 6), [portrait(hao.as({ wear: 'vest' }), '#e2c795'), 140, 166, 240]),
    470,
    200,
    280,
    4,
  ],
  letters('镜子里的我', 156, 440, 42, C.white) + letters('二十岁的他', 470, 440, 42, C.white),
);

// ---- What the other has
const wheel = (x: number) =>
  oval(x, 250, 76, 76, C.ink) + oval(x, 250, 46, 46, C.silver) + oval(x, 250, 14, 14, C.yellow);
export const sportsCar = mix(
  880,
  330,
  line('M290 112L380 14', C.ink, 12) +
    path('M298 110L380 22L400 110z', light(0.6)) +
    rect(540, 40, 60, 90, C.ink, 24) +
    path('M760 60H876L860 84H820V120H796V84H760z', C.wine),
  path('M6 230Q10 170 120 146L290 104H640Q800 96 862 130Q880 200 864 262H20z', C.red) +
    path('M330 104H580L560 236H340z', C.night),
  path('M26 196Q50 168 120 162L100 192z', C.butter) +
    path('M610 150H690L660 200H604z', C.wine) +
    rect(14, 244, 856, 22, C.wine, 10),
  wheel(190) + wheel(724),
);
export const carDoor = art(
  260,
  140,
  path('M0 0H260L238 138H12z', '#ff4a44') + line('M190 34H226', C.butter, 9) + line('M20 96H230', dark(0.14), 8),
);
export const whiteHair = art(
  190,
  130,
  line('M20 110Q30 50 86 22M52 112Q62 62 116 26M88 108Q98 68 146 40M126 106Q136 80 170 64', '#f1eef4', 12),
);
export const newspaper = mix(
  220,
  250,
  rect(0, 0, 220, 250, '#f1ead8', 4) + letters('财经报', 110, 40, 56),
  [portrait(rich, C.silver), 66, 150, 96],
  line('M130 100H204M130 130H204M130 160H204M130 190H184M20 228H204', '#a79f90', 9),
);
export const newsPage = notice(
  '财经日报',
  ['本市首富立下遗嘱', '', '', '', '', '百亿家产，全留给养子', '“他就是我亲儿子”'],
  '',
  [portrait(rich.as({ mood: 'proud' }), C.silver), 300, 416, 230],
);
export const watch = pocketWatch(
  cropped(
    mix(
      300,
      300,
      rect(0, 0, 300, 300, C.blush),
      [rich.as({ mood: 'happy' }), 96, 166, 190],
      [doll('woman', { hair: 'wavy', wear: 'qipao', mood: 'happy' }), 208, 170, 190],
      [toddler, 150, 236, 160],
    ),
  ),
);
export const envelope = mix(
  240,
  170,
  rect(0, 0, 240, 170, C.paper, 10) +
    line('M6 8L120 70L234 8', C.lilac, 6) +
    oval(120, 66, 22, 22, C.wine) +
    letters('录取', 120, 126, 56, C.navy),
);
export const offer = notice(
  '录取通知书',
  ['小浩同学：', '你已被我校录取。', '另：感谢令尊捐赠的', '图书馆、体育馆和食堂。'],
  '海外大学',
  [emoji('graduation-cap'), 140, 640, 170, -10],
);
export const clasp = art(
  260,
  150,
  line('M20 70L120 78', C.skin, 74) +
    line('M240 70L140 78', SKINS.warm, 74) +
    line('M100 48L160 36', C.skin, 30) +
    line('M104 78L92 116M130 82L118 122M156 82L146 120', '#e3a878', 8),
);
export const warmth = art(
  200,
  200,
  oval(100, 100, 92, 92, light(0.25)) + line('M100 8a92 92 0 1 0 1 0', C.orange, 12, { 'stroke-dasharray': '14 22' }),
);

/** Two fathers, and twice of everything. */
export const family = mix(
  660,
  860,
  rect(0, 0, 660, 860, C.white, 12),
  [
    cropped(
      mix(
        612,
        620,
        rect(0, 0, 612, 620, '#ffe2b0') + oval(306, 300, 270, 270, light(0.4)),
        [emoji('red-paper-lantern'), 60, 60, 110],
        [emoji('red-paper-lantern'), 552, 60, 110],
        stand(rich.as({ mood: 'laughing', arms: ['hip', 'give'] }), 116, 560, 300),
        stand(poor.as({ mood: 'laughing', arms: ['give', 'hip'] }), 500, 560, 300),
        stand(hao.as({ mood: 'sob', arms: ['head', 'head'] }), 306, 640, 300),
        rect(0, 520, 612, 100, C.oak) + rect(0, 520, 612, 14, light(0.3)),
        many(
          2,
          (side) =>
            many(5, (i) =>
              rect(34 + side * 380 + (i % 2) * 12, 530 - i * 28, 150, 26, [C.blue, C.rose, C.jade][i % 3] as string, 4),
            ) +
            rect(54 + side * 380, 456, 120, 62, C.paper, 6) +
            letters(side ? '真题' : '模拟', 114 + side * 380, 487, 44, C.red),
        ),
        path('M230 544H382L400 606H212z', C.paper) + line('M250 564H362M242 586H370', C.lilac, 6),
      ),
    ),
    330,
    334,
  ],
  put(word('从此，父爱加倍\n作业也加倍', { size: 70, color: C.wine, gap: 0.25 }), 330, 752),
);
/** The white hair on its head, for its card. */
export const greying = mix(220, 260, [portrait(rich), 110, 130], [whiteHair, 98, 56, 90]);
/** Those who always know better. */
export const gossips = (['aunt', 'granny', 'uncle'] as const).map((kind) =>
  portrait(doll(kind, { mood: 'suspicious' }), C.plum),
);
