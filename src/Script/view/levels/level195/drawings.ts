/*
 * Draws a clinic whose papers, jars and tools give the doctor away, as separate vector pieces for
 * the prefab to place. Two helpers carry the repeated shapes: jar wraps whatever it is given, and
 * page lays out heading, picture, rows and footnote for the close views. Inside a piece y grows
 * downwards from the top left, and later shapes cover earlier ones, so argument order decides what
 * is tucked behind what. The room, the desk and the exported heights share their measures and have
 * to change together.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  fit,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  pennant,
  photo,
  put,
  rect,
  seated,
  stand,
  word,
} from '#art/kit/index.ts';

/** The two shelves, and the far edge of the desk. */
export const [HIGH_SHELF, LOW_SHELF, DESK] = [230, -20, -300];

/** The consulting room's wall. */
export const room = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#c9eddf') + rect(0, 760, 1500, 500, '#f4fbf8'),
  line(many(15, (i) => `M${i * 110} 760v500`) + many(4, (i) => `M0 ${870 + i * 110}h1500`), '#d8ebe4', 5),
  rect(0, 748, 1500, 20, '#63bfa3'),
  rect(30, 420, 440, 520, C.white, 14) + rect(46, 436, 408, 234, '#a8d8c8', 8) + rect(46, 688, 408, 232, '#a8d8c8', 8),
  line('M1400 1200V440H1290v30', C.steel, 12),
);
/**
 * Stood on -900 at its full width, its 600 units reach up to -300, which is the height DESK holds.
 */
export const desk = art(
  1500,
  600,
  rect(0, 0, 1500, 600, '#e9d9bd') +
    rect(0, 0, 1500, 18, '#fff3dc') +
    path('M330 40H1170L1260 560H240Z', '#7fcbb2') +
    line('M0 200H290M1210 150H1500M0 420H250M1250 380H1500', dark(0.05), 6),
);

// On the wall
export const [praise, thanks, dogThanks] = ['妙手\n回春', '华佗\n再世', '救我\n狗命'].map((words) =>
  pennant(words),
) as [Art, Art, Art];
export const licence = mix(
  300,
  250,
  rect(0, 0, 300, 250, C.oak, 10) + rect(16, 16, 268, 218, C.paper),
  letters('宠物美容师', 150, 62, 50),
  [e('poodle'), 96, 164, 120],
  oval(216, 168, 40, 40, 'none', { stroke: C.red, 'stroke-width': 7 }),
  [e('paw-prints', { '#321b41': C.red }), 216, 168, 50],
);
/**
 * Each rib starts 7 lower and is 14 shorter than the one before, which keeps its middle on the
 * spine at 156: the first runs from 112 to 200, the last from 133 to 179.
 */
export const film = mix(
  280,
  250,
  rect(0, 0, 280, 250, C.white, 12) + rect(14, 14, 252, 222, '#1e3557', 6),
  letters('王先生', 140, 52, 46, C.sky),
  line(
    `M80 156H222${many(4, (i) => `M${126 + i * 26} ${112 + i * 7}q-22 ${44 - i * 7} 0 ${88 - i * 14}`)}`,
    '#dff2fa',
    9,
  ),
  path('M92 112V200Q36 190 26 156Q36 122 92 112ZM218 156l38-36v72Z', '#dff2fa') + oval(66, 148, 8, 8, '#1e3557'),
);
/**
 * The contents are painted after the glass but before the lid and label, so they look shut in;
 * whatever hangs between 160 and 214 disappears behind the label.
 */
const jar = (text: string, inside: Part): Art =>
  mix(
    180,
    220,
    rect(10, 24, 160, 196, '#fff1c9', 28),
    inside,
    rect(30, 0, 120, 30, C.wine, 8) + rect(26, 160, 128, 54, C.white, 6),
    letters(text, 90, 187, 46),
  );
export const herb = (text: string, thing: EmojiName): Art => jar(text, [e(thing), 90, 96, 116]);
export const ginseng = jar('人参', [e('carrot'), 90, 96, 124]);
/**
 * Nine pearls lie in rows of four from the bottom up, 21 apart, with every second row shifted by
 * 10: the fifth sits at 70, 143 and the ninth at 60, 122. The tube is stroked twice, wide white
 * then narrow brown, which leaves it a pale wall.
 */
export const drip = mix(
  190,
  330,
  line('M95 190Q110 290 30 326', C.white, 8) + line('M95 190Q110 290 30 326', C.oak, 4),
  rect(30, 10, 130, 180, C.white, 30) + rect(40, 50, 110, 130, '#d9a873', 24),
  many(9, (i) => oval(60 + (i % 4) * 23 + (Math.floor(i / 4) % 2) * 10, 164 - Math.floor(i / 4) * 21, 10, 10, C.ink)),
  letters('少冰', 95, 80, 46, C.white),
);

// Behind the desk
const quack = doll('uncle', {
  hair: 'bald',
  wear: 'doctor',
  on: ['glasses', 'goatee'],
  arms: ['thumb', 'give'],
  mood: 'smug',
});
export const doctor = seated(quack);
/** It has slipped, and still has its price tag. */
export const wig = mix(
  380,
  210,
  path('M10 170Q0 20 190 14Q340 20 340 150Q290 96 250 104L236 134L200 98L160 130L130 100Q60 110 10 170Z', '#2b2030') +
    line('M80 80q40-40 100-42M210 42q50 6 80 44', C.plum, 7),
  line('M320 100l16 44', C.red, 4) + rect(280, 142, 98, 60, C.yellow, 8),
  letters('9.9', 329, 171, 48, C.red),
);
/**
 * The collar comes in two parts, the ovals before the man and the front rim after him, so that his
 * head looks out of the cone.
 */
export const patient = cropped(
  mix(
    300,
    300,
    oval(150, 116, 136, 106, '#8fc4e6') + oval(150, 112, 124, 94, '#dff2fa'),
    [doll('man', { wear: 'patient', hair: 'messy', arms: ['down', 'down'], mood: 'wronged' }), 150, 160],
    path('M16 132Q150 236 284 132L190 212H110Z', '#8fc4e6'),
  ),
);
export const dog = mix(
  240,
  260,
  line('M176 226q52-6 46-66', C.oak, 18) +
    path('M74 150H166Q196 200 190 260H50Q44 200 74 150Z', C.oak) +
    oval(120, 226, 30, 34, C.butter),
  [e('dog-face'), 120, 100, 200],
  rect(66, 180, 108, 16, C.red, 8) +
    oval(120, 204, 11, 11, C.amber) +
    oval(76, 250, 26, 12, C.paper) +
    oval(164, 250, 26, 12, C.paper),
);
/**
 * The notes are painted before the wallet, whose body starts at 76 and hides their lower halves.
 * They fan out at 110, 154 and 198, turned by -18, -4 and 10 degrees.
 */
export const wallet = mix(
  320,
  220,
  rect(20, 150, 280, 66, C.rose, 32),
  many(3, (i) =>
    put(
      art(110, 70, rect(0, 0, 110, 70, C.blush, 6) + oval(55, 30, 16, 16, C.pink)),
      110 + i * 44,
      76,
      110,
      i * 14 - 18,
    ),
  ),
  rect(56, 76, 208, 106, C.walnut, 18) + rect(206, 112, 62, 36, C.wood, 12) + oval(228, 130, 8, 8, C.amber),
  line('M130 120Q150 20 20 6', C.ink, 10) + oval(130, 124, 32, 32, C.silver) + oval(130, 124, 19, 19, C.steel),
);

export const eyeChart = mix(
  150,
  230,
  rect(0, 0, 150, 230, C.white, 8),
  letters('E', 75, 50, 76),
  letters('E E', 75, 126, 44),
  letters('E E E', 75, 188, 32),
);

// On the desk
export const instruments = mix(
  300,
  130,
  path('M24 10H276L298 126H2Z', C.steel) + path('M34 20H266L282 112H18Z', '#e6edf3'),
  [e('thermometer', { '#f4f4f4': '#8fc4dc' }), 64, 64, 92, 20],
  [e('syringe'), 136, 64, 92],
  [e('pill'), 206, 46, 44],
  [e('adhesive-bandage'), 236, 78, 62],
);
export const teaSet = mix(
  260,
  170,
  oval(130, 140, 128, 28, C.walnut) + oval(130, 134, 116, 22, C.wood),
  [e('teapot'), 90, 82, 150],
  [e('teacup-without-handle'), 196, 104, 84],
);
/**
 * The pens lean apart, from 32, 50 and 68 at the foot to 14, 50 and 86 at the top. Their feet at
 * 110 vanish because the cup, drawn last, begins at 96.
 */
export const penCup = art(
  100,
  190,
  [C.red, C.ink, C.blue]
    .map((color, i) => line(`M${32 + i * 18} 110L${14 + i * 36} ${12 + (i % 2) * 14}`, color, 13))
    .join('') + rect(10, 96, 80, 94, '#63bfa3', 10),
);
/**
 * The screen stays empty here, since the sum is laid over it as a part of its own.
 */
export const terminal = mix(
  200,
  290,
  rect(0, 0, 200, 290, '#3f6fc4', 28) + rect(18, 30, 164, 84, '#d9f7e3', 8),
  many(12, (i) => rect(24 + (i % 3) * 54, 132 + Math.floor(i / 3) * 37, 44, 28, i === 11 ? C.leaf : C.white, 7)),
);
/**
 * Has to equal the total on the receipt page. The prefab lifts it 73 above the terminal's middle,
 * because the screen's centre is 72 from the top and 290 / 2 - 72 = 73.
 */
export const amount = word('88888', { font: 'digits', color: C.red, size: 52 });
export const slip = art(130, 120, rect(0, 0, 130, 120, C.white) + line('M18 24h94M18 52h60M18 80h94', C.steel, 7));
/**
 * The spine is drawn over the cover and widens from 30 to 110 towards the foot, so the title and
 * the pot keep to the right, centred on 140.
 */
export const cookbook = mix(
  260,
  300,
  rect(10, 8, 250, 292, C.paper, 8) + rect(0, 0, 246, 290, C.orange, 10),
  letters('食谱', 140, 60, 68, C.white),
  [e('pot-of-food'), 140, 190, 160],
  path('M0 0H30L110 290H0Z', C.navy),
  [word('医书', { font: 'brush', color: C.white, size: 46, vertical: true }), 40, 226],
);
export const diagnosis = mix(
  260,
  310,
  rect(0, 10, 260, 300, C.oak, 14) + rect(16, 30, 228, 266, C.white) + rect(86, 0, 88, 40, C.steel, 10),
  letters('诊断书', 130, 84, 56),
  letters('钱太多', 130, 170, 64, C.red),
  line('M44 232h170M44 264h100', C.lilac, 8),
);
export const card = mix(
  290,
  180,
  rect(0, 0, 290, 180, C.amber, 18) + rect(0, 110, 290, 40, dark(0.16)),
  letters('诊疗卡', 106, 56, 58, C.walnut),
  [e('bone'), 240, 56, 70],
  [e('paw-prints'), 50, 130, 56],
);

// From close by
const page = (color: string, title: string, picture: EmojiName, rows: string, small: string): Art =>
  mix(
    560,
    720,
    rect(0, 0, 560, 720, color, 20),
    fit(word(title, { font: 'text' }), 280, 76, 460, 60),
    line('M50 132H510M50 610H510', dark(0.25), 4, { 'stroke-dasharray': '12 12' }),
    [e(picture), 280, 220, 130],
    letters(rows, 280, 440, 44),
    letters(small, 280, 660, 32, C.wine),
  );
/**
 * The keys are the page names that the level's script opens, so a rename has to be made in both
 * places. The receipt adds up: 888 + 8000 + 80000 = 88888.
 */
export const pages = {
  poss单大: page(
    C.white,
    '消费小票',
    'money-with-wings',
    '进门费 888\n呼吸费 8000\n神医看你一眼 80000\n合计 88888',
    '商户：旺财宠物美容店',
  ),
  食谱大: page(
    '#ffe6c4',
    '祖传药方',
    'pot-of-food',
    '八角两颗，桂皮一段\n料酒三勺，冰糖少许\n患者冷水下锅\n大火收汁即可',
    '摘自《家常红烧肉》',
  ),
  诊断书大: page(
    C.paper,
    '诊断书',
    'stethoscope',
    '患者：王先生\n品种：中华田园人\n症状：鼻头不湿，钱太多\n医嘱：每天遛两次',
    '备注：来看病的本来是他的狗',
  ),
  诊疗卡大: page(
    '#ffe08a',
    '至尊诊疗卡',
    'bone',
    '充一万，送磨牙棒\n充两万，送洗澡剪毛\n充十万，送绝育\n有效期：到昨天',
    '本店随时跑路，恕不另行通知',
  ),
};

/**
 * The counter is painted over the doctor and hides his lower part; the cup and the abacus stand at
 * 236, within its band from 212 to 244.
 */
export const cover = photo(
  '#c9eddf',
  [praise, 56, 80, 60],
  [thanks, 246, 80, 60],
  [
    doll('uncle', {
      hair: 'neat',
      wear: 'doctor',
      on: ['glasses', 'goatee'],
      arms: ['thumb', 'thumb'],
      mood: 'proud',
    }),
    150,
    146,
    200,
  ],
  rect(18, 212, 264, 32, '#e9d9bd') + rect(18, 212, 264, 5, light(0.6)),
  stand(e('teacup-without-handle'), 56, 236, 50),
  stand(e('abacus'), 244, 236, 56),
);
