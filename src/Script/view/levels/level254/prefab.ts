/*
 * Lays out the level's picture and hands debtLevel the class Level_254, the debt data and one
 * object of settings: sounds, hints, close-up pages and the parts of the scene. The names given to
 * parts here are the keys the level class looks up, so a part renamed here must be renamed there
 * too. Parts marked hidden wait until a tap or a tool brings them out.
 */
import { C, chandelier, clothTable, drawers, house, puppet, shelf } from '#art/kit/index.ts';
import { actor, answer, pic } from '#art/prefab/index.ts';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { debtLevel, disguised, fitting, hammerAt, mallet, victim } from '#script/view/kinds/DebtLevel/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_254 } from './script.ts';

/**
 * Shared by the '后' children of four fittings, the second picture a fitting has in store. '高端淋浴'
 * has no such child: its second picture is '水管特效', a separate part placed beside it.
 */
const LATER = { hidden: true, look: 'paper' } as const;

/**
 * Some values are tied to the level class. The lamp hangs at x 26 and its fall there ends at x 26,
 * so moving it here alone makes it drop aslant. The bed at (480, -80) sends the jumping hero to
 * (480, 320). '关' and '开', '好' and '塌' are states picked through showOnly, and '后/火花' is the path
 * to the sparks. The overlay names '电视' and '物业费' must match closeUps. Of a paired sound such as
 * '水管' and '放水声', the class uses the first name.
 */
export default debtLevel(Level_254, debt, {
  bill: '房价',
  voices: { 大嫂: 'woman', 大力: 'worker', 销售: 'man' },
  lines: { [OUCH.him]: 'man' },
  sounds: [
    '空调',
    ['水龙头', '水声'],
    '喷泉',
    '短路电流',
    ['水管', '放水声'],
    ['电视', '收音机'],
    '窗帘',
    '石头砸人',
    '砸地',
    '被子摩擦',
    '跳',
    '撞车',
  ],
  icons: {
    二手抵押房: d.seal,
    幼儿园: d.school,
    智能空调: d.fanner,
    电线短路: d.charred,
    马桶喷泉: d.fountain,
    高端淋浴: d.shower,
    海藻过滤系统: d.weed,
    假新闻: d.news,
  },
  steps: [
    ['锤子砸招牌', mallet, d.plaque],
    ['锤子砸地板', mallet, d.looseBoards],
    ['抹布擦白墙', d.cloth, d.wetPaint],
    ['点开窗帘', d.curtains(210)],
    ['水电各点两下', d.plumbing],
    ['点开，再点一下', d.readings],
  ],
  cover: d.cover,
  place: d.flat,
  front: [growingPages('电视', { 新闻: d.news }), { ...growingPages('物业费', { 账单: d.fees }, 1000), density: 1.2 }],
  picture: [
    // The wall
    fitting('智能空调', d.cooler, -530, 700, 340, pic('后', d.fanner, 0, 0, 340, LATER)),
    fitting(
      '电线短路',
      d.socket,
      -570,
      470,
      210,
      pic('后', d.charred, 0, 0, 210, LATER, [
        actor('火花', puppet(d.sparks, { loudian: ['shake', 1] }), 0, 0, 200, { hidden: true }),
      ]),
    ),
    pic('墙', d.wetPaint, -280, 480, 280, { look: 'bare' }),
    pic('被烧过的墙', d.scorch, -280, 490, 340, { look: 'bare', hidden: true }),
    odd('隔热层', d.stuffing, -280, 350, 220, { hidden: true }),
    usual(shelf(C.oak, 300), 80, 272, 300),
    odd('假新闻', d.telly, 80, 310, 330, {}, [pic('开', d.broadcast, 0, 19, 290, { look: 'bare', hidden: true })]),
    disguised('二手抵押房', d.plaque, d.seal, 490, 745, 400),
    pic('窗户', d.sash, 490, 450, 440, { look: 'paper' }, [
      looks('帘', { 关: d.curtains(210), 开: d.curtains(60) }, 0, 0, 440),
    ]),
    { ...disguised('幼儿园', d.school, d.school, 490, 445, 300), hidden: true },

    // The tiled corner
    fitting('高端淋浴', d.shower, -620, 90, 200, pic('闪光', d.gleam, 50, 80, 90, { look: 'bare' })),
    pic('水管特效', d.leaks, -570, 80, 300, { look: 'bare', hidden: true }),
    fitting('马桶喷泉', d.closet, -410, -30, 200, pic('后', d.fountain, 0, 190, 260, LATER)),
    fitting('海藻过滤系统', d.basin, -180, 40, 220, pic('后', d.weed, 0, 0, 220, LATER)),

    // The room
    usual(drawers(C.paper, { w: 260, rows: 2 }), 90, -140, 260),
    odd('状元故居', d.honour, 90, 85, 165),
    looks('床', { 好: d.cot, 塌: d.wreck }, 480, -80, 490),
    odd('墙角蘑菇', d.mushrooms, -620, -280, 190),
    pic('砸地板点', d.looseBoards, 90, -350, 340, { look: 'bare' }),
    pic('地面碎', d.pit, 90, -350, 440, { look: 'bare', hidden: true }),
    pic('绿地', d.soil, 90, -360, 330, { look: 'bare', hidden: true }),
    odd('绿草地', d.lawn, 90, -430, 290, { hidden: true }),

    // In front
    usual(clothTable(C.wine, 460, 220), 130, -900, 460),
    usual(house(), 20, -700, 140),
    odd('天价物业费', d.leaflet, 255, -700, 165),
    person('大嫂', d.wife, -590, -880, { size: 1.25, moods: { daiji: {} } }),
    victim('销售', d.seller, 570, -890, { size: 1.35 }),
    answer('吊灯', chandelier(), 26, 740, 340, { look: 'paper' }),
    person('大力', d.hero, -310, -880, { size: 1.2, moods: { daiji: {} }, acts: { tiao: ['jump', 0.5] } }),
    pic('抹布', d.cloth, 230, -790, 170, { look: 'paper' }),
    hammerAt(-230, -270, 80),
  ],
});
