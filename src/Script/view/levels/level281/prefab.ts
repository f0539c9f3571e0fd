import { plant } from '#art/kit/index.ts';
import { circle, node, pic, ref, spot } from '#art/prefab/index.ts';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { debtLevel, hammerAt, locked, mallet } from '#script/view/kinds/DebtLevel/prefab.ts';
import { layer, sceneProgress } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { decoy, looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { NOT_HOME } from './data.ts';
import * as d from './drawings.ts';
import { Level_281 } from './script.ts';

const hidden = true;
const look = 'paper';
const backdrop = { look: 'bare', density: 0.8 } as const;

export default debtLevel(Level_281, debt, {
  bill: '欠款',
  voices: { 男人: 'boss', 女人: 'beauty' },
  lines: { [NOT_HOME]: 'beauty' },
  sounds: ['敲门声', ['开普通门', '开门'], '开门', '暗格', '砸地', '扫描', ['电视', '抽奖']],
  icons: { 门卡: d.card, 电视: d.tvOn, 一地名酒: d.liquor, 一床钱: d.cash },
  steps: [
    ['左滑地垫，卡刷门', d.card, d.door],
    ['右滑电视柜', d.cabinet],
    ['锤子砸裂砖', mallet, d.tile],
    ['右滑床单', d.sheet],
    ['狗拖到保险柜', d.dog, d.safeShut],
    ['点开抽屉', d.drawerShut],
  ],
  cover: d.cover,
  values: { clickNdeFathers: [ref('门口'), ref('客厅'), ref('卧室')], progressBar: ref('progressBar') },
  place: d.porch,
  picture: [
    layer('门口', [
      pic('门', d.door, 0, 170, 400, { look }, [pic('敲', d.knock, -60, -40, 260, { hidden })]),
      node('门上聊天', { at: [20, 240], hidden }),
      pic('摆设', d.clayLion, -520, -80, 220, { look }),
      odd('金狮子', d.goldLion, 520, -245, 220),
      { ...looks('门卡', { 平放: d.card, 手持: d.heldCard }, 120, -280, 180, [locked(180, 130)]), hidden },
      pic('门口地毯', d.mat, 0, -270, 420, { look }),
      odd('海鲜外卖', d.lobster, 380, -540, 200),
      odd('跑车', d.car, 370, -840, 680),
    ]),

    layer(
      '客厅',
      [
        pic('场景2底图', d.livingRoom, 0, 0, 1500, backdrop, [
          usual(plant(), 650, -130, 170),
          usual(d.props, 580, -620, 240),
          usual(d.cellar, 430, -835, 320, { look: 'bare' }),
          pic('名酒', d.liquor, 430, -710, 280, { look, hidden, density: 1.25 }),
          pic('地面', d.tile, 430, -740, 320, { look: 'bare' }),
          pic('地面碎', d.shards, 430, -700, 380, { look, hidden }),
        ]),
        looks('电视', { 关: d.tvOff, 开: d.tvOn }, 70, 340, 520, [circle(520, 310)]),
        odd('全家福', d.portrait, 560, 300, 240),
        odd('私房钱', d.savings, 50, -80, 190, { hidden }),
        pic('电视柜', d.cabinet, 50, -30, 520, { look }),
        odd('沙发', d.sofa, -480, -160, 500),
        odd('地毯', d.carpet, 60, -540, 520),
        odd('泡面', d.noodles, 580, -470, 180),
        node('砸地板点', { at: [430, -740], size: [420, 350] }),
        { ...spot('一地名酒', 430, -720, 300, 220), hidden },
        hammerAt(20, -720, 50),
      ],
      hidden,
    ),

    layer(
      '卧室',
      [
        pic('场景3底图', d.bedroom, 0, 0, 1500, backdrop),
        odd('名牌包', d.bags, 510, 425, 340),
        decoy(d.piggy, 410, 145, 180, { name: '存钱罐' }),
        odd('假发', d.wig, 610, 150, 180),
        looks('保险柜门', { 关: d.safeShut, 开: d.safeOpen }, -540, 230, 300),
        odd('借条', d.iou, -540, 110, 200, { hidden }),
        looks('抽屉', { 关: d.drawerShut, 开: d.drawerOpen }, -230, -60, 250),
        odd('名表', d.watch, -230, -20, 180, { hidden }),
        pic('一床钱', d.bedstead, 310, -130, 760, { look }, [
          pic('一床钱', d.cash, 0, 0, 760, { look, hidden }),
          pic('床单开', d.sheetOff, 0, 0, 760, { look, hidden }),
          pic('床单', d.sheet, 0, 0, 760, { look }),
          locked(700, 340),
        ]),
        looks('狗子', { 站着: d.dog, 扫脸: d.scanned }, 40, -720, 260),
        person('女人', d.wife, 540, -890, { size: 1.05, moods: { daiji: {} } }),
      ],
      hidden,
    ),

    person('男人', d.debtor, -520, -740, { size: 1.05, moods: { daiji: {} } }),
  ],
  over: [sceneProgress(['门口', '客厅', '卧室'], -112)],
  front: [growingPages('电视', { 新闻: d.tvOn }, 660)],
});
