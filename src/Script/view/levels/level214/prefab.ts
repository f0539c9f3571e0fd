/*
 * Lays the washing, the drums and the customers over the laundrette and bundles the level with its
 * photo. Hung and standing things give the y of their foot, while the drums give their middle,
 * which is why UPPER and LOWER need no correction. The names matter beyond this place: the level
 * script looks up 滚筒 and 洗头女鬼.
 */
import { answer, bundle, flat, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { COLUMNS, LOWER, RAIL, UPPER } from './drawings.ts';
import { Level_214 } from './script.ts';

/**
 * The full width of a door drawing, so the doors keep their size and sit 28 inside a machine that
 * is 336 wide.
 */
const DRUM = 280;
/**
 * The four columns from left to right.
 */
const [A, B, C, D] = COLUMNS;
/**
 * Given to the drums that can be an answer or be tapped, but not to the three flat ones.
 */
const paper = { look: 'paper' } as const;

/**
 * Each hanging thing is lowered by its height less 20: the towel is 260 high and hangs at RAIL -
 * 240. The ghost starts hidden on the same spot as the haunted drum and is 50 wider, so she covers
 * it when she appears.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_214, {
      place: d.laundrette,
      picture: [
        usual(d.hung('t-shirt'), -610, RAIL - 200, 200),
        usual(d.towel, -410, RAIL - 240, 180),
        odd('挂面', d.noodles, -210, RAIL - 270, 180),
        usual(d.hung('dress'), -10, RAIL - 200, 200),
        usual(d.hung('coat'), 190, RAIL - 200, 200),
        odd('晾影子', d.shadow, 410, RAIL - 270, 200, alive({ turn: 2 })),
        decoy(d.hung('jeans'), 620, RAIL - 200, 200, alive({ turn: 2 })),

        answer('洗钱', d.money, A, UPPER, DRUM, paper),
        flat(d.shirts, B, UPPER, DRUM),
        pic('滚筒', d.haunted, C, UPPER, DRUM, paper),
        answer('洗头女鬼', d.ghost, C, UPPER, 330, { ...paper, hidden: true }),
        answer('洗牌', d.cards, D, UPPER, DRUM, paper),
        flat(d.jeans, A, LOWER, DRUM),
        answer('洗脑', d.brain, B, LOWER, DRUM, paper),
        flat(d.dresses, C, LOWER, DRUM),
        answer('袜子怪', d.sockEater, D, LOWER, DRUM, paper),

        odd('熊猫掉色', d.panda, -540, -800, 330),
        usual(d.washing, -270, -580, 170),
        odd('缩水', d.shrunk, -110, -850, 250),
        decoy(d.wife, 150, -830, 300, alive({ turn: 1, seconds: 0.3 })),
        odd('金盆洗手', d.robber, 520, -830, 310),

        answerStep('黑滚筒拍三下，每次等它晃完', 0, 810),
      ],
    }),
  },
  cover: d.cover,
});
