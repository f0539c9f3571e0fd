/*
 * Sets the drawings of level 253 into the compartment and names the parts that can be touched. Ten
 * are odd, the number the title asks for; the others are ordinary luggage or decoys. Heights come
 * from the constants the backdrop is drawn with, so things stay on their berths and shelves.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FLOOR, LOWER, MIDDLE, RACK, TABLE, UPPER } from './drawings.ts';
import { Level_253 } from './script.ts';

/**
 * Order matters at the table: the amber noodles, over them the hidden feast at the same spot, and
 * over both the lid, 110 higher. Level_253 finds the lid and the feast by name, hides the one and
 * shows the other. The tap area goes by the name of the snorer and extends his reach to the
 * pillow.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_253, {
      place: d.compartment,
      picture: [
        usual(d.suitcase(C.orange), -580, RACK, 250),
        usual(d.bag, -310, RACK, 250),
        usual(d.suitcase(C.jade), -50, RACK, 220),
        odd('人肉行李', d.stowaway, 280, RACK - 10, 380),
        usual(d.bag, 600, RACK, 230),
        odd('自带吊灯', d.lamp, 0, 370, 280, alive({ turn: 3 })),

        odd('上铺种菜', d.garden, -500, UPPER, 440),
        odd('呼噜掀被', d.snorer, 500, UPPER, 430, alive({ turn: 1, seconds: 0.6 })),
        odd('生化武器', d.feet, -500, MIDDLE, 440),
        odd('中铺泡澡', d.bath, 500, MIDDLE, 430),
        decoy(d.eater, -390, LOWER - 40, 230),
        decoy(d.reader, -610, LOWER - 40, 230),
        odd('下铺烧烤', d.griller, 500, LOWER - 20, 390),

        odd('外卖追火车', d.courier, 0, -40, 340, alive({ turn: 2, seconds: 0.3 })),
        usual(d.closed, -140, TABLE, 160),
        usual(d.noodles(C.amber), 90, TABLE, 200),
        odd('佛跳墙泡面', d.feast, 90, TABLE, 240, { hidden: true }),
        pic('盖', d.lid, 90, TABLE + 110, 220, { look: 'paper' }),

        usual(d.shoes(C.blue), -620, FLOOR, 160),
        usual(d.suitcase(C.violet), -410, FLOOR, 200),
        odd('现下茶叶蛋', d.hen, 410, FLOOR - 20, 230),
        usual(d.shoes(C.red), 630, FLOOR, 160),
        usual(d.trolley, -160, -865, 340),
        decoy(d.attendant, 130, -870, 270, alive({ turn: 1, seconds: 0.3 })),
        tapArea(374, 250, 160, 40, '呼噜掀被'), // his pillow

        answerStep('先点开盖子', 60, -440),
      ],
    }),
  },
  cover: d.cover,
});
