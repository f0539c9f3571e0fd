import {
  art,
  banknotes,
  books,
  C,
  clock,
  cracks,
  dark,
  doll,
  emoji as e,
  hole,
  light,
  line,
  many,
  mix,
  oval,
  pane,
  paper,
  path,
  picture,
  pillow,
  plant,
  rect,
  room,
  rug,
  shelf,
  slipper,
  sofa,
  table,
  word,
} from '#art/kit/index.ts';
import { answer, flat, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, SIZE } from '#script/view/kinds/DebtLevel/prefab.ts';
import { thing } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import { Level_242 } from './script.ts';

// ---- Who wants to be paid, and who shall pay
const conman = doll('uncle', {
  hair: 'slick',
  hat: 'bandage',
  on: ['stubble'],
  wear: 'patient',
  mood: 'smug',
  arms: ['hip', 'give'],
});
const husband = doll('man', {
  hair: 'bowl',
  on: ['glasses'],
  wear: 'shirt',
  colors: [C.mint],
  mood: 'nervous',
  arms: ['hold', 'hold'],
});
const wife = doll('woman', { hair: 'bun', wear: 'floral', mood: 'angry', arms: ['hip', 'point'] });
const plaster = mix(
  100,
  150,
  rect(4, 4, 84, 142, '#fdfdfb', 22),
  rect(4, 110, 92, 36, '#fdfdfb', 16),
  line('M8 36L86 50M8 76L86 90M8 112L92 122', C.silver, 4),
  [word('早日\n康复', { size: 26, color: C.red, font: 'brush' }), 46, 66],
);

// ---- What he would rather hide
const stocking = art(
  90,
  220,
  path('M14 4H70V130Q74 150 86 170Q92 200 62 212Q30 220 24 186Q16 150 14 120z', '#b98562') +
    rect(12, 4, 60, 26, '#8a5a3c', 6) +
    line('M30 50V150', light(0.35), 7),
);
const ketchup = mix(
  260,
  230,
  path('M30 190Q10 150 60 150Q70 120 130 136Q180 110 200 150Q256 150 240 196Q220 226 130 222Q40 226 30 190', C.red),
  rect(84, 50, 92, 130, '#e01f26', 18),
  path('M108 50L118 10H142L152 50z', C.white),
  rect(92, 88, 76, 58, C.paper, 8),
  [e('tomato'), 130, 116, 48],
  oval(60, 186, 16, 8, light(0.4)),
);
const xray = mix(
  210,
  240,
  rect(4, 4, 202, 232, '#1c2348', 14),
  line(
    'M36 150Q80 120 150 140M150 140L168 96M60 146l-8 54M82 138l0 60M134 138l4 62M150 140l14 58M36 150L12 108',
    '#bfefff',
    11,
  ),
  line(
    many(4, (i) => `M${86 + i * 15} 128v34`),
    '#bfefff',
    6,
  ),
  path('M150 62q-6-26 8-24l14 16q30 0 30 24q0 22-30 22q-26 0-28-20q-1-10 6-18', '#bfefff'),
  oval(176, 74, 6, 7, '#1c2348'),
  [word('赖哥 左腿', { size: 26, color: C.white, font: 'text' }), 80, 36],
);
const crutch = mix(
  200,
  200,
  [e('crutch'), 100, 100, 190],
  `<g transform="rotate(-8 130 130)">${rect(92, 104, 100, 56, C.yellow, 8)}</g>`,
  [word('出租\n10元/天', { size: 21, font: 'text' }), 142, 131, undefined, -8],
);
const extra = mix(
  220,
  150,
  rect(2, 2, 216, 146, C.white, 12),
  rect(2, 2, 216, 40, C.blue, 12),
  [word('群众演员证', { size: 25, color: C.white, font: 'text' }), 110, 22],
  [conman, 52, 100, 76],
  [word('特长：躺', { size: 29, font: 'text', color: C.red }), 152, 82],
  line('M100 112H200M100 130H170', C.silver, 7),
);
const manual = mix(190, 220, rect(6, 6, 178, 208, '#e8a13a', 8), rect(6, 6, 26, 208, dark(0.2), 8), [
  word('碰瓷\n秘籍', { size: 60, font: 'brush', color: C.wine }),
  108,
  112,
]);
const cup = mix(200, 220, [e('trophy'), 100, 108, 200], rect(58, 160, 84, 40, C.yellow, 6), [
  word('舞王', { size: 34, color: C.wine }),
  100,
  181,
]);
const report = paper('体检\n壮得\n像头牛', 170, 210);
const gloves = mix(
  250,
  190,
  line('M80 40Q125-20 170 40', C.walnut, 8),
  [e('boxing-glove'), 70, 110, 130, -8, true],
  [e('boxing-glove'), 180, 110, 130, 8],
);
const savings = mix(220, 170, [banknotes(), 80, 80, 130, -16], [e('money-bag'), 146, 96, 140]);
const milk = mix(
  120,
  190,
  rect(22, 50, 76, 134, C.white, 16),
  rect(34, 14, 52, 34, C.jade, 8),
  rect(22, 84, 76, 64, C.jade),
  [word('AD钙', { size: 25, color: C.white, font: 'text' }), 60, 116],
);
const tea = mix(
  190,
  240,
  [e('bubble-tea'), 84, 130, 170],
  path('M70 40Q110-14 150 26Q178 60 150 118Q128 130 122 104Q140 66 118 46Q96 40 84 58z', '#b98562'),
);
const rope = art(330, 20, line('M4 6Q165 22 326 6', C.walnut, 7));
const patch = mix(
  220,
  220,
  cracks('#6f7f78', 220).svg,
  path('M52 60Q110 20 170 62Q196 120 160 170Q100 196 54 160Q24 110 52 60', '#f3ead8'),
  [e('adhesive-bandage'), 110, 112, 150],
);

export default debtLevel(Level_242, 242, debt, {
  bill: '医药费',
  voices: { 赖哥: 'boss', 老实人: 'man', 大嫂: 'woman' },
  icons: { 袜子: stocking, 袜子2: mix(150, 220, [stocking, 44, 110, 78], [stocking, 112, 110, 78]) },
  uses: [
    [e('hammer'), patch],
    [stocking, milk],
  ],
  sounds: ['砸墙'],
  place: room({ h: SIZE.h, edge: 900, wall: C.mint, floor: 'planks' }),
  picture: [
    flat(pane({ cloth: C.rose }), -520, 430, 440),
    flat(shelf(C.oak, 480), 460, 330, 500),
    flat(rug(C.yellow, C.orange), 0, -450, 1300),
    flat(sofa(C.blue), -420, -60, 760),
    flat(hole(), 90, 250, 160),
    flat(rope, -90, 590, 330),
    flat(table(C.oak, 460, 200), -70, -560, 480),
    thing(clock(3, 10), 165, 590, 130),
    thing(picture(e('wedding')), 380, 600, 190),
    thing(books(150), 320, 420, 160),
    thing(e('potted-plant'), 470, 430, 120),
    thing(plant(), 690, -130, 170),
    thing(pillow(C.yellow), -190, 10, 150, 12),
    thing(e('cat'), -640, -400, 190),
    thing(e('basketball'), 440, -650, 130),
    thing(e('teacup-without-handle'), -200, -440, 80),
    thing(slipper(C.rose), -420, -600, 80, 20),
    thing(slipper(C.rose), -350, -640, 80, -10),

    person('大嫂', wife, -570, -300, { size: 1.3, moods: { 站着: [{}, { mood: 'shout' }] } }),
    person('老实人', husband, -270, -330, { size: 1.3 }),
    person('赖哥', conman, 400, -440, { size: 1.65 }, [pic('石膏', plaster, 40, -292, 104, { look: 'bare' })]),
    pic('补墙缝', patch, 90, 250, 240),
    answer('私房钱', savings, 90, 250, 220, { hidden: true }),
    pic('ad钙', milk, -40, -400, 100),
    answer('奶茶', tea, -40, -390, 150, { hidden: true }),
    answer('丝袜1', stocking, -160, 480, 90),
    answer('丝袜2', stocking, -40, 480, 90),
    answer('番茄酱', ketchup, 240, -640, 220),
    answer('X光片', xray, 650, 60, 180),
    answer('租的拐杖', crutch, 630, -380, 230),
    answer('轮滑鞋', e('roller-skate'), 600, -620, 180),
    answer('群演证', extra, -600, -650, 230),
    answer('碰瓷秘籍', manual, 70, -400, 140),
    answer('舞王奖杯', cup, 620, 445, 170),
    answer('体检报告', report, 150, 0, 150),
    answer('拳击手套', gloves, 620, 620, 190),
    pic('锤子', e('hammer'), -400, -460, 170, { anchor: [0.9, 0.1] }),
  ],
});
