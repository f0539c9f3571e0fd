import {
  type Art, art, C, chat, cropped, dark, doll, emoji, HAIR, letters, light, line, lit, many, mix, notice, oval, path, portrait, put, rays, rect, stand, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { pocketWatch } from '#script/view/kinds/StagedClue/drawings.ts';

export const father = doll('grandpa', { wear: 'patient', mood: 'sad', arms: ['flop', 'give'] });
export const son = doll('man', { hair: 'slick', wear: 'suit', colors: ['#4d6fb3'], arms: ['show', 'give'] });
export const daughter = doll('woman', {
  hair: 'ponytail',
  wear: 'sweater',
  colors: ['#6fae8f'],
  arms: ['give', 'down'],
});
export const grandson = doll('baby', { wear: 'overalls', mood: 'hungry', arms: ['reach', 'down'] });
const bride = doll('woman', { hair: 'wavy', hairColor: HAIR.brown, mood: 'sulky' });

// ---- At home
export const vase = mix(
  140,
  220,
  path('M46 6H94Q80 40 86 70Q140 110 128 166Q122 200 100 216H40Q18 200 12 166Q0 110 54 70Q60 40 46 6z', '#eef6fb'),
  line('M48 10H92M54 70H86M38 208H102M20 116Q70 134 120 116', '#2f62c4', 8),
  many(5, (i) => oval(70 + Math.sin(i * 1.257) * 17, 164 - Math.cos(i * 1.257) * 17, 10, 10, '#2f62c4')),
  line('M18 168q14-22 26 0M96 168q14-22 26 0', '#2f62c4', 6),
);
/** A treasure of the month, and it looks familiar. */
export const calendar = mix(
  260,
  400,
  line('M60 50L130 6L200 50', C.walnut, 6) + rect(0, 46, 260, 354, C.paper, 8) + rect(0, 46, 260, 74, C.wine, 8),
  letters('天天鉴宝', 130, 84, 52, C.butter) + rect(16, 132, 228, 190, C.navy, 6),
  [vase, 130, 228, 106],
  many(14, (i) => rect(22 + (i % 7) * 32, 338 + Math.floor(i / 7) * 28, 22, 16, i % 7 ? C.lilac : C.pink, 3)),
);
const doomed = mix(200, 200, line('M100 10a90 90 0 1 0 1 0', C.red, 12), [
  word('拆', { font: 'brush', size: 130, color: C.red }),
  100,
  100,
]);
export const homeWindow = mix(
  400,
  480,
  rect(0, 0, 400, 460, C.jade, 12) + rect(22, 22, 356, 416, '#bfe6fb'),
  [emoji('building-construction'), 230, 130, 200],
  rect(22, 210, 356, 228, '#e9dfd2') + rect(22, 196, 356, 26, '#77758c'),
  [doomed, 200, 330, 190],
  rect(22, 150, 356, 12, C.jade) + rect(194, 22, 12, 130, C.jade) + rect(-14, 446, 428, 34, '#0a8566', 8),
);
export const oldSet = mix(
  440,
  420,
  line('M220 100L130 10M220 100L300 22', C.steel, 8) + rect(50, 396, 50, 24, C.ink) + rect(340, 396, 50, 24, C.ink),
  rect(0, 96, 440, 306, C.walnut, 28) +
    rect(24, 120, 310, 256, '#3d4a58', 40) +
    line('M60 200Q64 156 110 152', light(0.3), 12),
  oval(386, 170, 24, 24, C.butter) +
    oval(386, 236, 24, 24, C.butter) +
    line('M362 300h48M362 324h48M362 348h48', dark(0.5), 8),
);
export const washstand = mix(
  300, 480,
  line('M60 190L40 474M240 190L260 474M52 380H248', C.walnut, 18) + line('M70 190V14H230V190', C.walnut, 14),
  rect(104, 6, 92, 130, C.pink, 8) + line('M110 100H190M110 116H190', C.white, 6),
  path('M14 180Q30 270 150 270T286 180z', C.paper) + oval(150, 180, 140, 26, C.red) + oval(150, 180, 122, 16, '#bfe6fb'),
  [emoji('cherry-blossom'), 150, 236, 56],
); // biome-ignore format: a drawing
/** The roof drips into a bucket. */
export const leak = mix(260, 480, many(3, (i) => put(emoji('droplet'), 130, 40 + i * 84, 40 + i * 8)), oval(130, 456, 126, 22, '#9fcfe8'), [emoji('bucket'), 130, 366, 220]); // biome-ignore format: a drawing
export const mat = art(1440, 480, path('M170 0H1270L1440 480H0z', '#e6cb8e') + line(many(5, (i) => `M${150 - i * 28} ${80 + i * 80}H${1290 + i * 28}`), dark(0.08), 10) + line('M176 10H1264L1424 470H16z', '#8f6a3c', 16)); // biome-ignore format: a drawing
/** What the father sees of himself: his quilt, and his feet. */
export const quilt = mix(
  1900,
  1150,
  many(
    2,
    (i) =>
      oval(820 + i * 260, 130, 76, 120, C.skin) +
      many(5, (k) => oval(764 + i * 260 + k * 28, 26 + Math.abs(k - (i ? 0 : 4)) * 9, 18, 24, C.skin)),
  ),
  path('M0 1150V520Q200 220 520 170Q950 110 1380 170Q1700 220 1900 520V1150z', '#d9485f'),
  line('M40 480Q220 220 520 176Q950 116 1380 176Q1680 220 1860 480', C.paper, 44),
  many(14, (i) =>
    put(
      emoji(i % 2 ? 'cherry-blossom' : 'blossom'),
      330 + (i % 5) * 300 + (Math.floor(i / 5) % 2) * 130,
      340 + Math.floor(i / 5) * 250,
      140,
    ),
  ),
);
export const demolition = notice(
  '拆迁通知',
  ['王有福同志：', '您家老宅补偿款共计'],
  '拆迁办',
  letters('3,000,000', 300, 420, 100, C.red),
  letters('元整', 300, 520, 48),
  [doomed, 140, 640, 160, -8],
);
export const newsScreen = cropped(
  mix(
    620,
    480,
    rect(0, 0, 620, 480, '#27418f'),
    [rays('#3d5cb8'), 150, 200, 700],
    [vase, 130, 200, 170],
    rect(290, 30, 300, 76, C.red, 12) + letters('重大新闻', 440, 68, 56, C.white),
    letters('王大爷的酱油瓶\n竟是元代青花', 430, 180, 42, C.white) + letters('估价八千万', 430, 296, 62, C.yellow),
    rect(0, 364, 620, 116, C.paper),
    [portrait(father.as({ mood: 'laughing' })), 60, 422, 98],
    letters('“都有份！先把我的病治好，\n表现好的多分点。”', 366, 422, 34),
  ),
);
export const newsSet = mix(680, 540, rect(0, 0, 680, 540, C.walnut, 36), [newsScreen, 340, 270]);

// ---- What the children bring
const tag = (words: string): Art =>
  mix(150, 76, path('M0 38L30 0H150V76H30z', C.yellow) + letters(words, 88, 38, 48, C.red));
export const fruit = mix(
  280,
  280,
  line('M40 160Q140-110 240 160', C.wood, 14),
  [emoji('banana', { '#ffb02e': '#a9713b', '#f9c23c': '#c49a45' }), 84, 122, 130],
  [emoji('grapes'), 200, 120, 110],
  [emoji('red-apple'), 142, 142, 100],
  oval(156, 140, 16, 13, C.walnut) +
    path('M16 160H264L232 276H48z', C.oak) +
    line('M30 198H250M42 238H238M90 164L100 272M190 164L180 272', dark(0.2), 7),
  [tag('临期'), 170, 216, 150, -10],
);
export const beads = mix(
  170,
  210,
  many(9, (i) => oval(70 + Math.sin(i * 0.7) * 26, 64 + Math.cos(i * 0.7) * 48, 16, 16, i % 2 ? '#8c3a22' : '#b5532f')),
  line('M70 112L40 150', C.ink, 4),
  [tag('新品'), 96, 172, 136, 16],
);
export const glasses = mix(
  300,
  130,
  line('M30 30H134V108H30zM166 30H270V108H166zM134 56H166M30 48L6 40M270 48L294 40', C.ink, 11),
  line('M224 36L240 62L228 74L250 100', C.white, 4),
  put(art(60, 34, rect(0, 0, 60, 34, C.white, 4) + line('M20 2V32M40 2V32', C.lilac, 3)), 270, 36, 70, 50),
);
export const sonsPhone = mix(
  130,
  210,
  rect(0, 0, 120, 210, C.plum, 20) + rect(10, 12, 100, 186, C.blush, 12),
  [emoji('ring'), 60, 110, 80],
  oval(100, 26, 30, 26, C.red) + letters('99', 100, 26, 34, C.white),
);
export const tonic = mix(
  230,
  270,
  line('M76 60Q115-24 154 60', C.yellow, 10) + rect(0, 56, 230, 214, C.wine, 12) + rect(14, 70, 202, 186, C.red, 8),
  letters('长寿丹', 115, 122, 60, C.yellow),
  [tag('赠品'), 120, 208, 150, 6],
);
export const tear = mix(
  160,
  150,
  path('M10 40L50 24L62 2L86 30L130 20L112 54L140 80L98 86L84 116L60 88L18 96L36 66z', '#3f7a60'),
  path('M34 46L58 38L64 22L80 42L108 36L96 56L112 72L88 74L80 94L64 74L40 80L50 62z', C.paper),
  line('M84 116q-10 14 4 30M20 96q-12 20 2 34', '#3f7a60', 5),
);
export const roughHand = mix(
  170,
  150,
  line('M96 76L26 50M92 88L16 84M96 100L26 118M104 68L62 18', C.shade, 27) + oval(112, 86, 48, 44, C.shade),
  oval(82, 66, 12, 10, '#c98b4b') +
    oval(76, 90, 12, 10, '#c98b4b') +
    oval(86, 110, 11, 9, '#c98b4b') +
    oval(124, 96, 18, 14, '#c98b4b'),
  rect(32, 68, 22, 32, C.white, 4) + line('M104 66l14 10M100 112l14-8', C.walnut, 3),
);
export const urging = chat(
  '亲爱的',
  [
    [bride, '我妈说了，\n没房就别结婚。'],
    [null, '快了快了'],
    [bride, '你爸的拆迁款\n到手没？'],
    [null, '已到病床前，\n正在哭。'],
  ],
  760,
);
export const familyChat = chat(
  '相亲相爱一家人',
  [
    '三天前',
    [null, '孩子们，我住院了'],
    '（无人回复）',
    '刚刚',
    [null, '拆迁款到了，\n三百万'],
    [son, '爸！我马上到！'],
    [daughter, '爸！我已经上车了！'],
  ],
  800,
);

// ---- In hospital
export const slippers = art(
  300,
  110,
  many(
    2,
    (i) =>
      oval(74 + i * 150, 66 + i * 10, 70, 30, C.navy) +
      path(`M${6 + i * 150} ${68 + i * 10}q4-52 74-44v62q-60 8-74-18z`, C.orange),
  ),
);
export const bedHead = mix(
  700,
  520,
  rect(0, 0, 700, 520, '#b9c6dc', 50) + rect(30, 30, 640, 400, '#dfe7f2', 30),
  rect(110, 130, 480, 300, C.white, 90),
);
export const blanket = mix(
  860,
  720,
  rect(60, 600, 30, 100, C.steel) +
    rect(770, 600, 30, 100, C.steel) +
    oval(75, 692, 28, 28, C.ink) +
    oval(785, 692, 28, 28, C.ink),
  path('M90 30Q430-20 770 30L850 520H10z', '#8cc8f2') + path('M90 30Q430-20 770 30L784 120Q430 70 76 120z', C.white),
  line('M330 170Q310 300 320 400M530 170Q550 300 540 400', dark(0.08), 22),
  rect(0, 420, 860, 200, '#b9c6dc', 40) +
    rect(30, 448, 800, 144, '#dfe7f2', 24) +
    rect(560, 476, 200, 88, C.white, 10) +
    letters('03床', 660, 520, 56, C.blue),
);
export const longBill = mix(
  240,
  480,
  path('M20 20H220V330Q220 400 236 440L200 470L160 450L120 476L80 452L40 472Q20 400 20 330z', C.white) +
    rect(80, 0, 80, 36, C.navy, 8),
  letters('费用单', 120, 84, 54, C.red) +
    line(
      many(7, (i) => `M44 ${146 + i * 40}h80m34 0h36`),
      C.lilac,
      10,
    ),
);
const ROW = { font: 'text', size: 42 } as const;
export const bill = notice(
  '费用单',
  [],
  '尚未缴费',
  ...Object.entries({ 检查费: '8,600元', 住院费: '26,000元', 手术费: '900,000元' }).map(([fee, sum], i) => {
    const [left, right] = [word(fee, ROW), word(sum, ROW)];
    return put(left, 100 + left.w / 2, 226 + i * 76) + put(right, 500 - right.w / 2, 226 + i * 76);
  }),
  put(word('不治了，留给娃', { font: 'brush', size: 70, color: C.navy }), 300, 510, undefined, -5),
);
export const familyPhoto = mix(400, 340, rect(0, 0, 400, 340, C.oak, 14), [
  lit(
    cropped(
      mix(
        360,
        300,
        rect(0, 0, 360, 300, '#cfe6d8'),
        stand(doll('man', { wear: 'shirt', mood: 'happy', arms: ['give', 'give'] }), 180, 310, 210),
        stand(doll('girl', { mood: 'wronged' }), 66, 310, 160),
        stand(doll('boy', { mood: 'laughing', arms: ['hold', 'show'] }), 286, 310, 160),
        [emoji('poultry-leg'), 332, 212, 56],
      ),
    ),
    'memory',
  ),
  200,
  170,
]);
export const watch = pocketWatch(lit(portrait(doll('granny', { hair: 'perm', mood: 'happy' }), C.butter), 'memory'));
export const board = mix(
  130,
  160,
  rect(0, 0, 130, 160, C.oak, 8) +
    rect(10, 16, 110, 136, C.white) +
    letters('病危\n通知', 65, 86, 44, C.red) +
    rect(40, 0, 50, 22, C.steel, 6),
);
export const nurse = doll('woman', { hair: 'bob', wear: 'nurse', hat: 'nurse', mood: 'sad', arms: ['hold', 'hold'] });

/** An eyelid, from within. */
export const lid = art(240, 100, rect(0, 0, 240, 100, '#1c0f16'));
