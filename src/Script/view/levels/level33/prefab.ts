/*
 * Places the fruit, counter and grocer on the stall and marks each as usual, odd or decoy. The odd
 * ones are what the player looks for.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { COUNTER, LOW, MIDDLE, TOP } from './drawings.ts';
import { Level_33 } from './script.ts';

/**
 * The posing fruit take the x of the gaps in their crates and the height of their tier, so they
 * have to move with the stall's drawing. What stands on the counter uses COUNTER, some of it
 * slightly lower. Bunch and sleeper moving or posing as decoys keep motion or oddness alone from
 * telling the answer.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_33, {
      place: d.stall,
      picture: [
        usual(d.bunch, -600, 505, 190),
        usual(e('grapes'), -356, 530, 180, { turn: -35 }),
        usual(d.bunch, -180, 505, 190),
        odd('蕉个朋友', d.friends, 100, 495, 250),
        decoy(d.bunch, 390, 505, 190, alive({ turn: 2 })),
        usual(e('pineapple'), 600, 505, 190, { turn: 20 }),

        odd('苹果歌', d.singer, -335, TOP, 190),
        odd('猕猴桃', d.macaque, 0, TOP, 190),
        odd('倒莓', d.unlucky, 335, TOP, 190),
        odd('忙果', d.busy, -615, MIDDLE, 190),
        odd('椰爷', d.grandpa, 615, MIDDLE, 190),
        odd('鸭梨', d.duck, -140, LOW, 190),
        odd('牛油果', d.cow, 335, LOW, 190),

        usual(d.notice, 90, -560, 230),
        usual(d.counter, 0, -900, 1500),
        usual(d.juicer, 310, COUNTER, 160),
        decoy(d.sleeper, 555, COUNTER, 340),
        odd('桃跑', d.runaway, -660, -625, 200, alive({ turn: 2, seconds: 1.2 })),
        odd('车厘子', d.cherries, -510, COUNTER - 30, 280, alive({ turn: 0, rise: 2, seconds: 0.3 })),
        odd('榴莲忘返', d.tourist, -215, COUNTER - 4, 280),
        odd('火龙果', d.dragon, 100, COUNTER - 4, 250),
      ],
    }),
  },
  sounds: ['苹果耳机'],
  cover: d.cover,
});
