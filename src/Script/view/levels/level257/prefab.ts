/*
 * Lays out the paper jet level in two layers, `机外` outside and `机舱` for the cabin, with the glass
 * view over the first. The script switches between the layers by these names and fades the doors
 * by the names of their states, `关` and `开`. The lantern and the salesman belong to neither layer
 * and so remain when the scene changes. `values` hands the glass and the price label to the class
 * as fields.
 */
import { emoji as e } from '#art/kit/index.ts';
import { node, pic, ref } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { endView } from '#script/view/base/ending/prefab.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, floorTag } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { glass, glassAt, layer, lensView } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { alive, closeButton, looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_257 } from './script.ts';

const hidden = true;
/** Where the salesman stands. */
const FEET = -910;

/**
 * `人物1` is an unseen area over the salesman that takes his taps, as the script ignores those on
 * `销售`. Its middle is at -910 + 300 = -610 and it is 600 high, so it reaches from his feet at -910
 * up to -310. The door and its counterpart in the glass share the place -255, 355 and the width
 * 200; they must move together. The four finds inside the glass start hidden, and so does the
 * cabin, until the script shows its scene.
 */
export default debtLevel(Level_257, debt, {
  bill: '售价/万',
  voices: { 销售: 'scholar' },
  sounds: ['自行车铃', '开锁', '飞机舱门', ['bgm', '夜半']],
  steps: [
    ['照引擎，点镜片', glass, d.engine],
    ['再照机身和尾翼', glass, d.cyclist],
    ['再照前轮', glass, d.float],
    ['钥匙拖到锁上', e('key'), d.bikeLock],
    ['点舱门进去', d.doorOpen],
  ],
  cover: d.cover,
  values: { lens: ref('镜子', Lens), minLabel: ref('minMoneyLabel', Label) },
  place: d.apron,
  picture: [
    usual(d.desk, 390, -880, 600),
    usual(e('candle'), 620, -570, 150),
    layer('机外', [
      odd('红地毯', d.carpet, -145, -776, 450, { look: 'bare' }),
      odd('黄金机头', d.nose, -606, 214, 190),
      looks('飞机门', { 关: d.doorShut, 开: d.doorOpen }, -255, 355, 200),
      odd('防盗锁', d.bikeLock, -255, 200, 180),
      node('人物1', { at: [-510, FEET + 300], size: [290, 600] }),
    ]),
    pic('钥匙', e('key'), 330, -530, 180, { look: 'paper', turn: 40 }),

    lensView(
      '放大镜',
      [1500, 1800],
      [
        pic('骨架', d.skeleton, 0, 0, 1500, { look: 'bare', density: 0.7, hidden }),
        looks('放大镜ui图片', { 关: d.paperDoor, 开: d.porter }, -255, 355, 200),
        odd('脚蹬动力', d.cyclist, 70, 260, 220, { hidden }),
        odd('风扇引擎', d.engine, 180, 0, 200, { hidden }),
        odd('纸糊尾翼', d.tail, 565, 530, 190, { hidden }),
        odd('泳圈轮胎', d.float, -500, -20, 200, { hidden }),
      ],
    ),

    layer(
      '机舱',
      [
        pic('舱内', d.cabin, 0, 0, 1500, { look: 'bare', density: 0.9 }),
        odd('降落伞', d.parachute, -520, 270, 200),
        odd('储物盒', d.urn, 540, 456, 240),
        odd('香炉', d.burner, -305, 96, 190),
        odd('喇叭', d.bell, 0, 160, 220),
        odd('纸人空姐', d.hostess, 300, -130, 240),
        odd('香槟', d.champagne, 600, -110, 220),
        odd('平躺大床', d.berth, 290, -760, 680),
      ],
      hidden,
    ),

    odd('导航灯', d.lantern, -520, 560, 180, alive({ turn: 5 })),
    person('销售', d.salesman, -510, FEET, { size: 1.55, moods: { daiji: {} }, acts: { gui1: d.unmasked } }),
  ],
  fixed: [closeButton('closeViewBtn')],
  over: [floorTag('底价：？？？'), glassAt(160, -140, '放大镜', 90)],
  front: endView('飞机已到账', d.ending, '你一分钱没花，买下了它。\n当晚，窗外传来一阵自行车铃声……'),
});
