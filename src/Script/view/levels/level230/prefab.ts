/*
 * Fills the comb with bees and ten impostors, storey by storey from the top, using the plain
 * FindPicture class without a script of its own. Even storeys use the columns -588 to 588 in steps
 * of 294, the middles of their five cells. Odd storeys use -441 to 441 in the same steps, and
 * small objects at -670 and 670 fill the half cells at the edges.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The title names ten impostors, so adding or removing an odd entry means changing the text too.
 * Movement gives nothing away, since the queen and the singer are decoys and the bear is odd, yet
 * all three are alive. Two small bees at 545 and 640 share the cell around 588.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.comb,
      picture: [
        usual(d.gardener, -588, d.FLOORS[0], 200),
        odd('黄香蕉', d.banana, -294, d.FLOORS[0], 200),
        decoy(d.queen, 0, d.FLOORS[0], 215, alive({ turn: 2, seconds: 1.5 })),
        usual(d.nurse, 294, d.FLOORS[0], 200),
        odd('黄蜘蛛', d.spider, 588, d.FLOORS[0], 200),

        usual(e('potted-plant'), -670, d.FLOORS[1], 110),
        usual(d.reader, -441, d.FLOORS[1], 200),
        usual(d.larder, -147, d.FLOORS[1], 190),
        odd('小鸡崽', d.chick, 147, d.FLOORS[1], 200),
        decoy(d.bather, 441, d.FLOORS[1], 200),
        usual(e('honey-pot'), 670, d.FLOORS[1], 100),

        odd('大老虎', d.tiger, -588, d.FLOORS[2], 200),
        usual(d.cook, -294, d.FLOORS[2], 200),
        decoy(d.sleeper, 0, d.FLOORS[2], 200),
        decoy(d.singer, 294, d.FLOORS[2], 200, alive({ turn: 4, seconds: 0.6 })),
        odd('灯泡', d.bulb, 588, d.FLOORS[2], 200),

        usual(e('couch-and-lamp'), -670, d.FLOORS[3], 110),
        usual(d.clerk, -441, d.FLOORS[3], 200),
        odd('花蚊子', d.mosquito, -147, d.FLOORS[3], 200),
        usual(d.larder, 147, d.FLOORS[3], 190),
        odd('偷蜜的熊', d.bear, 441, d.FLOORS[3], 215, alive({ turn: 2 })),
        usual(e('tulip'), 670, d.FLOORS[3], 100),

        odd('菠萝', d.pineapple, -588, d.FLOORS[4], 200),
        usual(d.viewer, -294, d.FLOORS[4], 200),
        usual(d.bee('angry'), 0, d.FLOORS[4], 200),
        odd('蜗牛', d.snail, 294, d.FLOORS[4], 200),
        usual(d.bee('kiss'), 545, d.FLOORS[4], 130),
        usual(d.bee('shy'), 640, d.FLOORS[4], 130),

        usual(e('closed-mailbox-with-raised-flag'), -670, d.FLOORS[5], 110),
        usual(d.sweeper, -441, d.FLOORS[5], 200),
        odd('外卖小哥', d.rider, -147, d.FLOORS[5], 215),
        decoy(d.caretaker, 147, d.FLOORS[5], 200),
        usual(d.bee('hungry'), 441, d.FLOORS[5], 200),
        usual(e('package'), 670, d.FLOORS[5], 100),
      ],
    }),
  },
  cover: d.cover,
});
