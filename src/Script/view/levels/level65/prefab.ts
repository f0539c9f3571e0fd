import { C, emoji as e, plant, stool, tree } from '#art/kit/index.ts';
import { answer, bundle, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { CLOUDS, TABLE, WINDOW } from './drawings.ts';
import { Level_65 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_65, {
      values: { tempNode1: ref('礼盒'), tempNode2: ref('无人月饼') },
      place: d.terrace,
      picture: [
        usual(tree(C.jade, C.yellow), 400, CLOUDS + 10, 260),
        odd('吴刚砍柜', d.woodcutter, -510, CLOUDS, 360),
        odd('长鹅奔月', d.goose, 590, 190, 250, alive({ turn: 2, rise: 8, seconds: 1.6 })),
        pic('窗户', d.shutters, 0, WINDOW, 340, { look: 'paper' }),
        answer('月亮', d.sleepyMoon, 0, WINDOW, 310, { hidden: true, look: 'paper' }),

        usual(d.lantern(C.red), -620, -92, 180),
        odd('张灯结菜', d.cabbage, -415, -108, 180),
        usual(d.lantern(C.orange), -210, -116, 180),
        usual(d.lantern(C.leaf), 0, -118, 180),
        decoy(d.lantern(C.yellow), 210, -116, 180, alive({ turn: 2 })),
        odd('十六元', d.forSale, 415, -108, 180),
        usual(d.lantern(C.red), 620, -92, 180),

        usual(plant(), 670, -520, 130),
        usual(d.grandma, -310, TABLE + 4, 290),
        usual(d.father, -80, TABLE + 4, 290),
        odd('人造月亮', d.standIn, 160, TABLE + 4, 290),
        usual(d.mother, 400, TABLE + 4, 290),
        usual(d.table, 45, -868, 1060),
        odd('水中捞月', d.fisher, -590, -640, 280),
        usual(stool(C.jade), -600, -880, 150),
        usual(e('teapot'), -600, -730, 110),
        usual(d.crab, -330, TABLE - 85, 230),
        odd('大炸蟹', d.armedCrab, 350, TABLE - 85, 230),
        usual(d.mooncakes, -100, TABLE - 110, 220),
        usual(d.crab, 125, TABLE - 85, 230),
        pic('礼盒', d.giftBox, 590, -780, 250, { look: 'paper' }, [
          pic('打开', d.openBox, 0, 0, 250, { hidden: true, look: 'paper' }),
        ]),
        answer('无人月饼', d.drone, 590, -735, 260, { hidden: true, look: 'paper', ...alive({ rise: 8, seconds: 1 }) }),
        pic('锁', e('locked', { [C.amber]: C.sky }), 0, WINDOW - 30, 150, { look: 'paper' }),
        answer('钥匙', d.key, -100, TABLE + 50, 190, { look: 'paper' }),

        answerStep('先点钥匙，再拖到锁上', -60, -160),
        answerStep('开了锁，点月亮', 0, 800),
        answerStep('点开礼盒', 200, -830),
      ],
    }),
  },
  sounds: ['开锁', '锁掉落'],
  cover: d.cover,
});
