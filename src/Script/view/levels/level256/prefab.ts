/*
 * Lays out the grave-selling level: the things in the picture, their places and looks, the parts
 * that start hidden, and the pages that open in front. `debtLevel` receives the class from
 * script.ts, the data and this table. The script finds its nodes by the names written here, some
 * by path such as `砸地板点/绿地`, so a name changed on one side breaks the other.
 */
import { emoji as e } from '#art/kit/index.ts';
import { circle, node, pic } from '#art/prefab/index.ts';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { blast, debtLevel, disguised, hammerAt, mallet } from '#script/view/kinds/DebtLevel/prefab.ts';
import { alive, looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_256 } from './script.ts';

const hidden = true;
const look = 'paper';
/**
 * Kept apart because the picture adds a child to it: `碎片`, the splinters that `crack` in script.ts
 * fades in and out. The spread further down has to list `sample.children` too, or the children
 * that `disguised` made would be lost.
 */
const sample = disguised('样板盒', d.casket, d.lunchbox, 90, -570, 220);
/**
 * `beida` is the act the script plays when the mallet lands on the seller, so the key must stay
 * the same on both sides.
 */
const blows = { beida: ['hit', 0.5], da: 'beaten' } as const;

/**
 * Two things stand here twice, with 1 and 2 after the name, while `icons` has one entry for the
 * pair without the digit; that is the name `entryOf` in the script yields. The overlays in
 * `front`, `电视` and `合同`, are those the script's `closeUps` name.
 */
export default debtLevel(Level_256, debt, {
  bill: '墓价',
  voices: { 大嫂: 'auntie', 墓总: 'boss' },
  sounds: ['巴掌', '砸地', '被子摩擦', ['水管', '喷水'], '撞车', ['电视', '电视噪音']],
  lines: { [OUCH.him]: 'boss' },
  icons: {
    卫生间: d.potty, 公摊面积: d.truePlan, 样板碑: d.plastered, 样板盒: d.lunchbox, 智能洒水养护系统: d.fountain,
    豪华座椅: d.heap, 拆家王者: d.diggers, 青龙白虎镇宅图: d.guardians,
  }, // biome-ignore format: a table
  steps: [
    ['砸卫生间、盒子', mallet, d.washroom],
    ['砸草皮', mallet, d.ground],
    ['擦石碑、户型图', d.cloth, d.dirtyStele],
    ['喷泉点两下', d.fountain],
    ['座椅点两下', d.seat],
    ['看合同、新闻', d.deed],
  ],
  cover: d.cover,
  place: d.hill,
  picture: [
    // At the gate
    odd('隔壁广场舞', d.dancers, -500, 515, 280, alive({ turn: 3 })),
    odd('青龙白虎镇宅图1', d.dragon, -270, 130, 190),
    odd('青龙白虎镇宅图2', d.tiger, 270, 130, 190),
    odd('拆家王者1', d.digger, 0, 60, 220),
    person('大嫂', d.wife, -550, 40, { size: 1.05, moods: { daiji: {} } }),
    person('墓总', d.seller, 550, 40, { size: 1.05, moods: { daiji: {} }, acts: blows }, [
      pic('眩晕', e('dizzy'), 0, 230, 150, { hidden, ...alive({ turn: 20 }) }),
    ]),

    // The show plots
    disguised('卫生间', d.washroom, d.potty, -585, -195, 260),
    disguised('公摊面积', d.dirtyPlan, d.truePlan, -295, -200, 280),
    disguised('样板碑', d.dirtyStele, d.plastered, -15, -195, 230),
    node('智能洒水养护系统', { at: [255, -195], size: [230, 330] }, [
      pic('水管', d.pipe, 0, 0, 230, { look }),
      pic('喷泉', d.fountain, 0, 0, 230, { look }),
      circle(230, 330),
    ]),
    pic('水管特效', d.leak, 290, -130, 280, { hidden, look, ...alive({ turn: 6, seconds: 0.4 }) }),
    looks('豪华座椅', { 好: d.seat, 塌: d.heap }, 560, -195, 280, [
      { ...blast('boom', 0, 300), hidden },
      circle(280, 330),
    ]),

    // The sales desk
    odd('拆家王者2', d.digger, -590, -660, 230, { flip: true }),
    node('砸地板点', { at: [-330, -730], size: [330, 220] }, [
      pic('坑', d.pit, 0, 0, 330, { look: 'bare' }),
      pic('地面', d.ground, 0, 0, 330, { look: 'bare' }),
      pic('绿地', d.lawn, 0, 0, 330, { look: 'bare' }),
      pic('地面碎', d.clods, 0, 0, 330, { hidden, look }),
    ]),
    odd('奶茶畅饮', d.tea, -330, -820, 300, { hidden }),
    usual(d.counter, 330, -890, 760),
    { ...sample, children: [...sample.children, pic('碎片', d.dust, 0, 0, 240, { hidden, look })] },
    odd('二手墓地转让合同', d.deed, 320, -672, 185),
    odd('新闻报道', d.telly, 565, -672, 240, {}, [pic('开', d.screen, 0, 15, 212, { hidden, look: 'bare' })]),
    odd('开光金蟾', d.toad, 580, -868, 165),
    pic('抹布', d.cloth, 110, -812, 180, { look }),
    hammerAt(350, -795, 78),
  ],
  front: [
    growingPages('电视', { 新闻: d.news }, 640),
    { ...growingPages('合同', { 全文: d.contract }, 1000), density: 0.9 },
  ],
});
