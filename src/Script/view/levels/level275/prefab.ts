/*
 * Lays out the level as data: debtLevel takes the script class, the debt data and one object
 * holding icons, hints, sounds and the picture. The strings in the picture are node names, and
 * Level_275, its walk and its test look parts up by them, so a rename has to be made in those
 * places too. A part with a second look carries it as a child that starts hidden, and the script's
 * handlers bring it out.
 */
import { emoji as e, puppet } from '#art/kit/index.ts';
import { actor, circle, node, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { debtLevel, disguised, fitting, hammerAt, mallet, victim } from '#script/view/kinds/DebtLevel/prefab.ts';
import { odd } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_275 } from './script.ts';

/**
 * A named true, so that options can be written by shorthand, as in { hidden } for the two finds
 * under the floor.
 */
const hidden = true;
/**
 * The const assertion keeps 'bare' a literal type instead of widening it to string.
 */
const BARE = { look: 'bare' } as const;
/**
 * For children that wait for their moment, such as 后 under the wiring, 红灯 on the camera and 地面碎 in
 * the floor.
 */
const LATER = { look: 'bare', hidden } as const;

/**
 * Some orders and nestings here are relied on by the script. It fades the first child of 闪烁的灯, so
 * 光 must stay ahead of 灯. It reaches the sparks as 后/火花, so they must stay inside 后. The animation
 * name loudian, mapped here to a shake, is the one spark plays.
 */
export default debtLevel(Level_275, debt, {
  bill: '尾款',
  emblem: e('house'),
  voices: { 大嫂: 'auntie', 销售: 'worker' },
  lines: { [OUCH.him]: 'worker' },
  sounds: ['空调', '喷泉', ['水管', '放水声'], '开柜门', '短路电流', '石头砸人', '砸地'],
  icons: {
    冷暖空调: d.iceAndCandle,
    马桶喷泉: d.geyser,
    水管淋浴: d.can,
    液化气烧火灶: d.stove,
    线路短路: d.tangle,
    装反电视机: d.backwards,
    世界名画: d.neighbour,
    针孔摄像: d.spy,
    闪烁的灯: d.lamp,
    一碰就碎的桌子: d.cardboard,
  },
  steps: [
    ['锤子砸桌子', mallet, d.table],
    ['锤子砸地砖', mallet, d.tiles],
    ['样样都点两下', d.cooler],
  ],
  cover: d.cover,
  place: d.house,
  picture: [
    // Upstairs
    odd('雨伞屋顶', d.umbrella, 520, 690, 240),
    fitting('水管淋浴', d.shower, -580, 400, 260, pic('后', d.can, 0, 0, 260, LATER)),
    fitting('马桶喷泉', d.closet, -300, 280, 190, pic('后', d.geyser, 0, 180, 260, LATER)),
    fitting('液化气烧火灶', d.stove, 120, 292, 340, pic('柜门', d.doors, 0, 0, 340, BARE)),
    fitting(
      '线路短路',
      d.fuseBox,
      130,
      565,
      220,
      pic('后', d.tangle, 0, 0, 220, LATER, [
        actor('火花', puppet(d.sparks, { daiji: 'still', loudian: 'shake' }), 0, 0, 170),
      ]),
    ),
    fitting('世界名画', d.masterpiece, 540, 525, 260, pic('后', d.neighbour, 0, 0, 260, LATER)),
    odd('效果图', d.rendering, 560, 135, 200),

    // The living room
    fitting('冷暖空调', d.cooler, -530, 0, 340, pic('后', d.iceAndCandle, 0, 0, 340, LATER)),
    fitting('装反电视机', d.veiled, -470, -290, 340, pic('后', d.backwards, 0, 0, 340, LATER)),
    node('针孔摄像', { at: [-360, -118], size: [180, 150] }, [
      pic('小熊', d.spy, 0, 0, 160, { look: 'paper' }),
      pic('红灯', d.redLight, 16, 26, 70, LATER),
      circle(160, 140),
    ]),
    node('闪烁的灯', { at: [-160, -58], size: [300, 300] }, [
      pic('光', d.glow, 0, 0, 300, BARE),
      pic('灯', d.lamp, 0, 50, 200, { look: 'paper' }),
      circle(200, 200, 0, 50),
    ]),
    disguised('一碰就碎的桌子', d.table, d.cardboard, 200, -520, 320),
    node('砸地板点', { at: [-190, -710], size: [460, 230] }, [
      pic('坑', d.pit, 0, 0, 440, BARE),
      pic('卫生纸', d.sheets, 0, 0, 420, BARE),
      pic('地面', d.tiles, 0, 0, 470, BARE),
      pic('地面碎', d.crumbs, 0, 0, 500, LATER),
    ]),
    odd('劣质地板砖', d.biscuits, -280, -800, 190, { hidden }),
    odd('卷纸防水层', d.rolls, -90, -800, 190, { hidden }),
    person('大嫂', d.lady, -590, -885, { size: 1.05, moods: { daiji: {} } }),
    victim('销售', d.seller, 560, -885, { size: 1.25 }),
    hammerAt(220, -770, 65),
  ],
});
