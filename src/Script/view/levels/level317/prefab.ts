import {
  art,
  C,
  card,
  dark,
  deadTree,
  doll,
  emoji,
  gourd,
  line,
  lit,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  place,
  put,
  rect,
  SKINS,
  stamp,
  talisman,
  word,
} from '#art/kit/index.ts';
import { bundle, pic, states, text } from '#art/prefab/index.ts';
import { strip } from '#script/view/base/prefab.ts';
import { chapter, clueStory } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import { story } from './data.ts';
import { Level_317 } from './script.ts';

const man = doll('man', { hair: 'messy', wear: 'jacket', on: ['stubble'] });
const woman = doll('woman', { hair: 'long', wear: 'evening', colors: [C.wine, C.yellow] });
const ghost = doll('ghost', {
  hair: 'long',
  skin: SKINS.ghost,
  wear: 'evening',
  colors: [C.wine, C.yellow],
  lashes: true,
});

/** Behind the scene, wider and higher than it. */
const size = { w: 2000, h: 2900 };
const street = place('street', { light: 'night', ...size });
const wilds = place('forest', { light: 'moonlight', ...size });

// ---- What lies about.
const news = mix(
  300,
  210,
  rect(0, 0, 300, 210, '#f1ead8', 4),
  [word('深夜快报', { font: 'text', size: 50 }), 150, 36],
  rect(18, 74, 116, 118, '#c9c0ae', 4),
  [emoji('bust-in-silhouette'), 76, 136, 92],
  line('M156 92H280M156 120H280M156 148H280M156 176H236', '#a79f90', 9),
);
const claws = art(
  130,
  120,
  many(4, (i) => path(`M${12 + i * 30} 4h18l-5 ${84 + (i % 2) * 18}q-4 12-8 0z`, C.red)),
);
const clothes = mix(
  400,
  230,
  [emoji('jeans'), 110, 130, 190, -70],
  [emoji('t-shirt'), 230, 110, 200, 16],
  [emoji('necktie'), 330, 130, 130, 50],
  [emoji('mans-shoe'), 90, 196, 120],
  [emoji('mans-shoe'), 300, 200, 120, 0, true],
);
const board = art(
  380,
  430,
  rect(176, 200, 28, 226, C.wood, 8) +
    rect(0, 0, 380, 230, C.oak, 14) +
    rect(14, 14, 352, 202, '#f5e7c0', 8) +
    put(word('多名男子在此失踪\n夜间请勿通行', { font: 'text', size: 40, color: C.wine, gap: 0.3 }), 190, 116, 330),
);
const whirl = art(
  420,
  300,
  many(
    5,
    (i) =>
      `<ellipse cx="${210 + (i % 2 ? 14 : -14)}" cy="${40 + i * 52}" rx="${190 - i * 30}" ry="${34 - i * 4}" fill="none" stroke="${i % 2 ? C.sky : '#dfeaf6'}" stroke-width="22"/>`,
  ),
);
const bin = (open: boolean) =>
  art(
    230,
    330,
    (open
      ? `<g transform="rotate(-38 20 90)">${rect(0, 56, 210, 36, C.jade, 14)}</g>`
      : rect(6, 66, 218, 40, C.jade, 14) + rect(86, 44, 58, 30, C.jade, 12)) +
      path('M20 108H210L194 322H36z', C.jade) +
      path('M20 108H210L207 140H23z', open ? C.night : dark(0.16)) +
      line('M74 160L80 300M115 160V300M156 160L150 300', dark(0.16), 10) +
      put(emoji('recycling-symbol'), 115, 230, 80),
  );
const book = mix(
  190,
  240,
  rect(0, 0, 190, 240, C.walnut, 10),
  rect(12, 8, 170, 224, C.yellow, 6),
  [word('驱魔秘籍', { vertical: true, font: 'brush', size: 50, color: C.wine }), 52, 120],
  [talisman(), 130, 120, 64],
);
const certificate = mix(
  200,
  240,
  [paper('', 200, 240), 100, 120],
  [word('单身证明', { size: 44, color: C.red }), 100, 40],
  [stamp('真'), 138, 182, 90, -12],
);

// ---- Pages to look at closely
const newsPage = pic('报纸', card(), 0, 0, undefined, { size: [640, 820], color: '#f1ead8', look: 'paper' }, [
  text('名', '深夜快报', 0, 318, { size: 110 }),
  text('题', '第七名男子失踪', 0, 180, { size: 74, color: C.red }),
  pic(
    '照片',
    mix(250, 300, rect(0, 0, 250, 300, '#c9c0ae', 6), [emoji('bust-in-silhouette'), 125, 150, 230]),
    -150,
    -50,
    250,
    { density: 1, look: 'bare' },
  ),
  text('文', '均为深夜独行\n均为男性\n现场留有\n红色长指甲', 138, -52, { size: 46, font: 'text' }),
  text('注', '晚归的男士，请结伴而行', 0, -290, { size: 40, font: 'text' }),
]);
const certificatePage = pic('单身证明', card(), 0, 0, undefined, { size: [620, 780], look: 'paper' }, [
  text('名', '单身证明', 0, 260, { size: 110, color: C.red }),
  pic('照片', emoji('bust-in-silhouette'), 0, 92, 170),
  text('文', '兹证明本人单身二十八年\n至今未见好转', 0, -90, { size: 44, font: 'text' }),
  pic('章', stamp('情况属实'), 90, -260, 300, { turn: -10, look: 'bare' }),
]);
const ending = pic('通关', card(), 0, 0, undefined, { size: [680, 800], look: 'paper' }, [
  pic(
    '照片',
    mix(
      628,
      620,
      rect(0, 0, 628, 620, '#4a4390', 8),
      oval(514, 104, 60, 60, '#ffe9a8'),
      [man.as({ mood: 'proud', arms: ['hip', 'raise'], holds: { right: [book, 100, 6, 0.5, 0.9] } }), 204, 344, 360],
      [gourd(), 474, 444, 190],
      [emoji('ghost'), 474, 274, 120],
    ),
    0,
    64,
    628,
    { density: 1.5, look: 'bare' },
  ),
  text('字', '读书，真的能保命', 0, -322, { size: 70, color: C.wine }),
]);

export default bundle({
  prefabs: {
    'prefab/level': clueStory(Level_317, 317, {
      pages: { 报纸: newsPage, 单身证明: certificatePage, 通关: ending },
      chapters: [
        chapter(story[0], {
          place: street,
          people: {
            男人: { who: man.as({ mood: 'evil', arms: ['hip', 'hold'], facing: 'right' }), x: -330, ground: -760 },
            女人: { who: woman.as({ mood: 'scared', arms: ['cheeks', 'hold'], facing: 'left' }), x: 350, ground: -800 },
          },
          clues: {
            害怕1: { face: '女人' },
            绳子: [emoji('knot'), -250, -430, 190],
            阴笑: { face: '男人' },
            报纸: [news, 20, -970, 280, { turn: -8 }],
          },
        }),
        chapter(story[1], {
          place: wilds,
          back: [
            pic('月亮', lit(emoji('full-moon'), 'moonlight'), 430, 620, 230, { look: 'bare' }),
            pic('枯树', lit(deadTree(), 'moonlight'), 560, 30, 560, { look: 'bare' }),
          ],
          people: {
            女鬼: { who: ghost.as({ mood: 'haunting', arms: ['reach', 'reach'] }), x: -340, ground: -760 },
            男人: { who: man.as({ mood: 'terrified', arms: ['head', 'head'], facing: 'left' }), x: 380, ground: -800 },
          },
          clues: {
            害怕2: { face: '男人' },
            指甲: [
              [claws, -560, -466, 140, { look: 'bare' }],
              [claws, -120, -466, 140, { look: 'bare' }],
            ],
            衣服: [clothes, -60, -940, 380],
            告示牌: [board, 50, -300, 280],
          },
        }),
        chapter(story[2], {
          place: street,
          people: {
            男人: { who: man.as({ mood: 'dazzled', arms: ['reach', 'high'], facing: 'right' }), x: -340, ground: -740 },
            女鬼: {
              who: ghost.as({ mood: 'terrified', arms: ['cheeks', 'cheeks'], eyes: null }),
              x: 400,
              ground: -760,
            },
          },
          back: [states('垃圾桶', { 关: bin(false), 开: bin(true) }, 40, -560, 240)],
          clues: {
            害怕3: { face: '女鬼' },
            旋风腿: [whirl, -340, -720, 420],
            驱魔秘籍: [book, 40, -370, 170, { hidden: true }],
            单身证明: [certificate, 120, -960, 190, { turn: 14 }],
            兴奋: { face: '男人' },
          },
        }),
      ],
    }),
  },
  lines: Object.fromEntries(
    story.flatMap(({ opening, says, clues }) =>
      [opening, ...Object.values(clues)]
        .map((line) => [line, 'narrator'])
        .concat([[says[1], says[0] === '男人' ? 'man' : 'woman']]),
    ),
  ),
  sounds: [['bgm', '偷偷摸摸'], '成功', '咀嚼声'],
  cover: photo(C.navy, [man.as({ mood: 'evil' }), 90, 176, 140], [woman.as({ mood: 'scared' }), 212, 176, 140]),
  answer: strip(
    ['贴好名字，再找线索', man.as({ mood: 'evil' }), woman.as({ mood: 'scared' }), emoji('knot'), news],
    ['两只手的指甲，找一只就行', man.as({ mood: 'terrified' }), claws, clothes, board],
    ['先翻垃圾桶\n不要捡单身证明', bin(true), book],
  ),
});
