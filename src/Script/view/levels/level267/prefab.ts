/*
 * Lays out the level and hands its nodes to the script. The scene is listed from back to front, so
 * the table covers the lower part of the two diners. The lens holds a second, hidden set of
 * pictures at or near the spots of the plain ones, while the flowers and the phone lie outside it
 * and can be found directly. The row of prices is built first, because both the layout and the
 * script's fields need the same labels.
 */
import { C, card } from '#art/kit/index.ts';
import { limitSeconds, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Button, Label } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { checkButton, debtLevel, floorTag } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { glass, glassAt, lensView, tint } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { alive, decoy, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { CURED, FOOLED, PLEA } from './data.ts';
import * as d from './drawings.ts';
import { Level_267 } from './script.ts';

/**
 * The lens and its tint are as large as the terrace, so things under the glass use the same
 * coordinates as the scene. `as const` keeps a pair where a plain array would lose its length.
 */
const size = [d.terrace.w, d.terrace.h] as const;
const hidden = true;
/**
 * One label for each find. They all bear the same name, so `values` refers to the objects
 * themselves; the script then fills them in order of the answers given.
 */
const prices = Array.from({ length: debt.finds }, () =>
  text('priceLabel', '?', 0, 2, { size: 28, font: 'digits', color: C.red, fit: [120, 40] }),
);
/**
 * Two rows of five, 144 apart. Cell 7 has column 7 % 5 - 2 = 0 and lands at 0, -23. An eleventh
 * find would fall on top of cell 5, so a larger `finds` needs another row here.
 */
const slots = prices.map((price, i) =>
  pic(
    '格子',
    card(60, 44, C.butter, 12),
    ((i % 5) - 2) * 144,
    i < 5 ? 23 : -23,
    undefined,
    { size: [136, 42], look: 'bare' },
    [price],
  ),
);

/**
 * The seconds for the spoken lines belong to numbers in the script: 1.1 is how long the plea
 * lasts, 1.7 is what the check passes on, and 2.2 goes to the winning end. Change them in both
 * places.
 */
export default debtLevel(Level_267, debt, {
  bill: '身价',
  bar: false,
  voices: { 男生: 'man', 女生: 'beauty' },
  lines: limitSeconds(
    { [PLEA]: 'beauty', [FOOLED]: 'beauty', [CURED]: 'beauty' },
    { [PLEA]: 1.1, [FOOLED]: 1.7, [CURED]: 2.2 },
  ),
  sounds: ['消息'],
  steps: [
    ['照游艇和飞机', glass, d.yacht],
    ['照保镖和盆栽', glass, d.hedge],
    ['照他的手腕', glass, d.watch],
    ['照钥匙、卡、餐盖', glass, d.cloche],
    ['点花，点手机', d.phone],
    ['最后点“找齐拆穿”', d.date],
  ],
  cover: d.cover,
  values: {
    lens: ref('镜子', Lens),
    minMoneyLabel: ref('minMoneyLabel', Label),
    nowCheckBtn: ref('nowCheckBtn'),
    priceLabels: prices.map((price) => ref(price, Label)),
  },
  place: d.terrace,
  picture: [
    decoy(d.helicopter, 400, 620, 240, alive({ turn: 4 })),
    decoy(d.yacht, -160, 370, 440),
    usual(d.hedge, -590, 70, 300),
    decoy(d.guard, 580, 70, 320),
    person('男生', d.beau, 330, -790, { size: 1.6, moods: { daiji1: {}, daiji3: { mood: 'nervous' } } }, [
      pic('名表', d.watch, 104, -128, 70, { look: 'bare' }),
    ]),
    person('女生', d.date, -330, -790, {
      size: 1.6,
      moods: { daiji: {}, qi: { mood: 'angry' }, hua: { mood: 'love' } },
    }),
    node('底图', {}, [node('女的事件', { at: [-330, -380], size: [340, 460] })]),

    // On the table
    pic('餐桌', d.table, 0, -860, 1500, { look: 'bare', density: 0.6 }),
    decoy(d.candle, 0, -640, 120),
    decoy(d.cloche, 0, -870, 280),
    decoy(d.blackCard, 320, -840, 200),
    decoy(d.carKey, 195, -715, 190),
    odd('二手鲜花', d.flowers, -540, -870, 270),
    odd('电话欠费通知', d.phone, -270, -870, 180, alive({ turn: 3 })),

    lensView(
      '放大镜',
      size,
      tint('镜片', size, '#fff0dc', [
        pic('男1', d.trueSelf, 330, -438, 480, { look: 'bare', density: 0.9, hidden }),
        odd('风筝飞机', d.kite, 400, 640, 210, { hidden }),
        odd('脚踏游艇', d.pedalo, -160, 370, 210, { hidden }),
        odd('拼单西装', d.partners, -590, 240, 220, { hidden }),
        odd('保镖老爸', d.father, 580, 260, 200, { hidden }),
        odd('画的名表', d.drawnWatch, 460, -630, 190, { hidden }),
        odd('折扣套餐', d.coupon, 0, -870, 210, { hidden }),
        odd('澡堂黑卡', d.bathCard, 320, -840, 200, { hidden }),
        odd('车钥匙打火机', d.lighter, 195, -745, 180, { hidden }),
      ]),
    ),
  ],
  over: [
    { ...floorTag('最低身价：？'), components: [use(SafeWidget, { left: 8, bottom: -64 })] },
    { ...checkButton('找齐拆穿'), components: [use(SafeWidget, { right: 8, bottom: -70 }), use(Button)] },
    glassAt(-110, 10, '放大镜', 90),
  ],
  front: [
    node('价目', { at: [0, -590], size: [720, 88], components: [use(SafeWidget, { bottom: 0 })] }, slots),
    { ...growingPages('电话欠费通知', { 短信: d.arrears }, 340), density: 2.4 },
    { ...growingPages('折扣套餐', { 订单: d.deal }, 560), density: 1.5 },
  ],
});
