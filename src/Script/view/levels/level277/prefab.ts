/*
 * Builds the scene by handing one options object to `debtLevel`, with `Level_277` as the script
 * that runs it. The picture has two layers: what the bare eye sees, and a tinted layer inside the
 * lens whose odd things are marked hidden. Some of those stand almost on a plain counterpart, as
 * the brazier does on the letterbox. Names tie the scene to the script, which exempts some lens
 * pieces from taps and opens the page 新闻 for 报纸.
 */
import { limitSeconds, pic, ref, use } from '#art/prefab/index.ts';
import { Label, Widget } from '#engine';
import { endView } from '#script/view/base/ending/prefab.ts';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { checkButton, debtLevel, floorTag } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { glass, glassAt, lensView, tint } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { decoy, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_277 } from './script.ts';

/**
 * The lens view and its tint both take this pair, so they cover the same area.
 */
const size = [d.block.w, d.block.h] as const;
const hidden = true;
/** The saleswoman is so many times as large as a doll. */
const TALL = 1.2;
/**
 * The text itself is the key for both the voice and the 2.2 seconds in `lines`, so rewording the
 * entry carries both along.
 */
const { 失败: LOST } = debt.entries;

/**
 * The saleswoman under the lens has to coincide with the one outside it. `person` gets y -1000,
 * but `pic` gets -1000 plus half her enlarged height: were she 400 high, 400 * 1.2 / 2 = 240 would
 * put her at -760. Move or resize one and the other must follow.
 */
export default debtLevel(Level_277, debt, {
  bill: '物业',
  bar: false,
  voices: { 女销售: 'woman', 家属: 'man' },
  lines: limitSeconds({ [LOST]: 'woman' }, { [LOST]: 2.2 }),
  sounds: [['bgm', '夜半']],
  steps: [
    ['照垃圾桶，读报纸', glass, d.bin],
    ['照左上、右下的窗', glass, d.neighbours],
    ['照水箱和路灯', glass, d.soup],
    ['照电梯和保安亭', glass, d.watchman],
    ['照花丛和意见箱', glass, d.letterbox],
    ['砍到0再成交', d.agent],
  ],
  cover: d.cover,
  values: {
    lens: ref('镜子', Lens),
    minMoneyLabel: ref('minMoneyLabel', Label),
    nowCheckBtn: ref('nowCheckBtn'),
  },
  place: d.block,
  picture: [
    decoy(d.starOfMonth, -284, -105, 163, { name: '销冠' }),
    usual(d.letterbox, 258, -105, 155),
    usual(d.shrub, -570, -220, 320),
    usual(d.bin, -160, -840, 190),
    odd('鸟窝监控', d.nest, 520, 436, 190, { flip: true }),
    odd('车位', d.parking, -90, -610, 270),
    odd('脸盆泳池', d.pool, 130, -840, 250),
    { ...decoy(d.doctor, 300, -540, 300), name: '医生' },
    person('女销售', d.agent, -500, -1000, { size: TALL, moods: { daiji1: {}, daiji3: d.dead } }),
    person('家属', d.tenant, 550, -950, { size: 1.15, moods: { daiji3: {} } }),

    lensView(
      '放大镜',
      size,
      tint('镜片', size, '#2c6258', [
        pic('女销售放大镜下', d.agent.as(d.dead), -500, -1000 + (d.agent.h * TALL) / 2, d.agent.w * TALL, {
          look: 'bare',
        }),
        pic('遗照', d.portrait, -284, -7, 165, { look: 'bare', hidden }),
        odd('孟婆直饮水', d.soup, -318, 645, 200, { hidden }),
        odd('安静的邻居', d.neighbours, -284, 400, 200, { hidden }),
        odd('长舌保洁', d.cleaner, 284, 150, 190, { hidden }),
        odd('鬼火路灯', d.lamp, -550, 204, 180, { hidden }),
        odd('负十八层', d.lowest, 0, -157, 180, { hidden }),
        odd('意见火盆', d.brazier, 258, -114, 190, { hidden }),
        odd('僵尸保安', d.watchman, 512, -191, 190, { hidden }),
        odd('坟头绿化', d.mound, -570, -210, 210, { hidden }),
        odd('报纸', d.newspaper, -160, -820, 190, { hidden }),
      ]),
    ),
  ],
  over: [
    { ...floorTag('底价：？？？'), components: [use(Widget, { left: 8, bottom: -84 })] },
    checkButton('成交', { right: 8, bottom: -100 }),
    glassAt(0, 160, '放大镜', 90),
  ],
  front: [
    { ...growingPages('新闻', { 头版: d.news }, 1560), density: 0.6 },
    endView('全票当选', d.ending, '你砍价的事传遍了全楼。\n半夜，邻居们飘来选你当业委会主任。'),
  ],
});
