/*
 * Lays out the flat for `Level_278` and bundles it with the spoken lines, the sounds, the cover
 * and the answer. Plain furniture comes first, then the places that take powder, then what can be
 * carried, so that later things are drawn over earlier ones. Most places keep their boxes in a
 * node beneath or inside the thing that hides them. The script finds nodes by name and by paths
 * such as 墙裂/里面, so both names and nesting matter to it.
 */
import { airConditioner, boom, C, cleaver, clothTable, smoke } from '#art/kit/index.ts';
import { bundle, flat, limitSeconds, node, pic, states } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import {
  arrows,
  carcass,
  crackedWall,
  doors,
  floorHole,
  hammer,
  outdoorUnit,
  sunlight,
  wallHole,
} from '#script/view/kinds/TidyUp/drawings.ts';
import { bedWithPile, gaps, type Places, STACK, slots, stacks } from '#script/view/kinds/TidyUp/pile/prefab.ts';
import { remarks, tidyUpLevel } from '#script/view/kinds/TidyUp/prefab.ts';
import { chores, ODD, OUCH, STACKS } from './data.ts';
import * as d from './drawings.ts';
import { Level_278 } from './script.ts';

/**
 * Gives every place the same pair of drawings, a box and the outline of where it would fit;
 * coordinates are relative to the node that holds them.
 */
const boxes = (...places: Places) => slots(d.powder, d.gap, ...places);
/** Where boxes fit once the flesh is eaten. */
const IN_HUSK: Places = [
  [-36, 18],
  [36, 18],
];
/** The box with which something is powdered over. */
const puff = (y = 0) => pic('化妆品', d.powder, 0, y, STACK, { hidden: true });

/**
 * The pile and the bed come back as two nodes, because what is in the hand has to be listed much
 * later than the bed to pass in front of the other furniture. The wife is a child of the bed,
 * hence her path 席梦思/大嫂 in the script. Her puff starts hidden until she is given powder.
 */
const { bed, inHand } = bedWithPile(
  {
    names: ['化妆品堆图', '一堆化妆品'],
    stack: d.powder,
    count: STACKS,
    under: boxes([0, 0]),
    x: -540,
    pile: -130,
    frame: d.bed,
    sheet: C.pink,
  },
  [person('大嫂', d.wife, 170, -30, { size: 1.05, moods: d.looks }, [...gaps(d.gap, [0, -74]), puff(30)])],
);

/**
 * Inside the wall the order is boxes, cracked plaster, mended plaster, puff: fading the cracked
 * layer bares the boxes, and the mended one later covers them. The floor's boxes lie in 暗格钱,
 * listed before 暗格 and thus under its slabs. That node has one spot although the place takes two
 * boxes, since the second goes on top of the noodles. The 2 and 2.7 seconds for `ODD` and `OUCH`
 * equal the times the script passes to `say`; change them together.
 */
export default bundle({
  prefabs: {
    'prefab/level': tidyUpLevel(Level_278, {
      place: d.home,
      walker: d.husband.as({ facing: 'left', arms: ['swing', 'down'] }),
      judge: person('老公', d.husband, 0, -1000, { size: 2, density: 1.4, moods: {}, acts: d.finds }),
      look: -500,
      things: [
        // Furniture
        flat(sunlight(d.SUN), -120, -340, 800, { look: 'bare' }),
        flat(airConditioner(true), -435, 462, 310),
        flat(d.window, 100, 370, 600),
        flat(d.curtain, 24, 372, 800),
        flat(d.rails, -740, 315, 230, { look: 'bare' }),
        flat(d.niche, -740, 450, 220, { look: 'bare' }),
        flat(wallHole, -1050, 230, 230, { look: 'bare' }),
        flat(floorHole, -120, -570, 288, { look: 'bare' }),
        flat(carcass(d.UNITS, 380, 280), 880, 400, 380),
        flat(d.worktop, 880, -90, 620),
        flat(d.bags, 560, -590, 300),
        flat(d.bill, -450, 250, 150, { turn: 4 }),
        flat(clothTable(C.jade), 330, -260, 460),
        flat(d.parcel('包邮'), 1020, -560, 250),
        flat(d.parcel('秒杀'), 780, -520, 220),
        // Where powder can go
        node('墙裂', { at: [-1050, 230], size: [240, 310] }, [
          node('里面', {}, boxes([-10, -78], [12, 0], [-8, 78])),
          pic('墙皮', crackedWall(d.WALL), 0, 0, 236, { look: 'bare' }),
          pic('补好', d.plaster, 0, 0, 250, { hidden: true, look: 'bare' }),
          puff(),
        ]),
        node('结婚照钱', { at: [-740, 450], size: [240, 240] }, boxes([-54, -44], [54, -44], [0, 52])),
        pic('照片箭头', arrows, -740, 255, 100, { look: 'bare', angle: -90 }),
        pic('结婚照', d.wedding, -740, 450, 270, { look: 'paper' }),
        node('窗外', { at: [-40, 370], size: [320, 420] }, [
          pic('落下', d.powder, 0, 0, STACK, { hidden: true }),
          node('屋顶', { at: [57, -37], scale: 0.8 }, gaps(d.gap, [0, 0])),
          node('聊天', { at: [60, -130] }),
        ]),
        pic(
          '空调外机',
          outdoorUnit,
          278,
          250,
          200,
          { look: 'bare', color: '#e6cbd2' },
          stacks(d.powder, [-46, 0], [46, 0]),
        ),
        pic('空调特效', smoke('#f5c9a0'), -435, 330, 340, { hidden: true, look: 'bare' }),
        node('橱柜钱', { at: [880, 330] }, boxes([-110, 0], [0, 0], [110, 0])),
        states('橱柜', doors(d.UNITS, 380, 280), 880, 400, 380),
        states('烤箱', d.ovens, 1050, -105, 250),
        node('暗格钱', { at: [-120, -570], size: [300, 190] }, boxes([0, -10])),
        node('暗格', { at: [-120, -570], size: [300, 190] }, [
          pic('完好', d.crackedFloor, 0, 0, 300, { look: 'bare' }),
          pic('面饼', d.plugged, 0, 0, 300, { hidden: true, look: 'bare' }, gaps(d.gap, [0, 0])),
          pic('补好', d.mendedFloor, 0, 0, 300, { hidden: true, look: 'bare' }),
          puff(),
        ]),
        pic('榴莲刀', cleaver(), 350, 46, 110, { turn: 205 }),
        node('榴莲', { at: [330, -60], size: [210, 200] }, [
          pic('整', d.durian, 0, 0, 210),
          pic('开', d.husk, 0, 0, 210, { hidden: true }, [
            ...stacks(d.powder, ...IN_HUSK),
            node('空位', { hidden: true, z: -1 }, gaps(d.gap, ...IN_HUSK)),
          ]),
        ]),
        bed,
        // What can be carried
        pic('锤子', hammer, -760, -530, 130, { turn: 50 }),
        pic('方便面', d.noodles, 80, -530, 150),
        pic('上面榴莲', d.huskTop, 510, -100, 180, { hidden: true }),
        pic('榴莲肉', d.flesh, 330, -26, 150, { hidden: true }),
        inHand,
        pic('爆炸', boom(), 850, -20, 600, { hidden: true, look: 'bare', scale: 1.3, density: 0.8 }),
      ],
    }),
  },
  lines: {
    ...remarks('man', chores),
    ...limitSeconds({ [ODD]: 'woman', [OUCH]: 'man' }, { [ODD]: 2, [OUCH]: 2.7 }),
  },
  sounds: ['砸地', '敲击', '升级', '被子摩擦', '滑动2', '暗格', '烤箱', '爆炸', '刀', '吃黄瓜', '关门', '开门', '空调'],
  cover: d.cover,
  answer: d.answer,
});
