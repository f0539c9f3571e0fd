/*
 * Places the parcels of level 56 on three sloping belts and on the floor. It needs no script of
 * its own: twelve entries are odd, as many as the title asks for, and the plain finder level does
 * the rest. The decoys are parcels whose label tells the truth, and the two people at work.
 */
import { C, tag } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * Asks for the height of a belt at the x of the parcel, so the two numbers must change together.
 * Belt 1 at 400 runs at 60 + 0.08 * 400 = 92, and the parcel there is set 8 lower, at 84. Ordinary
 * boxes also turn by 4 or -4, close to the slope of their belt. A box on top of another adds the
 * height of the lower one, such as 110.
 */
const { belt } = d;
const FLOOR = -850;

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.depot,
      picture: [
        usual(tag('爆仓中，轻拿轻放', C.red), 330, 780, 520),
        usual(d.pile, -620, belt(0, -620) - 6, 230, { turn: 4 }),
        usual(d.carton(130, 110), -210, belt(0, -210), 130, { turn: 4 }),
        usual(d.carton(100, 70), -205, belt(0, -210) + 110, 100),
        usual(d.carton(150, 130, '抽纸'), 400, belt(0, 400), 150, { turn: 4 }),
        odd('长颈鹿', d.giraffe, -390, belt(0, -390) - 20, 330),
        decoy(d.guitar, -40, belt(0, -40) - 10, 210),
        odd('炸弹', d.bomb, 200, belt(0, 200) - 14, 220),
        odd('月亮', d.moon, 590, belt(0, 590) - 14, 220),

        usual(d.carton(170, 120, '猫粮'), -400, belt(1, -400), 165, { turn: -4 }),
        usual(d.carton(120, 90), -405, belt(1, -400) + 116, 120, { turn: -8 }),
        usual(d.pile, 190, belt(1, 190), 200, { turn: -4 }),
        odd('章鱼', d.octopus, -600, belt(1, -600) - 14, 235, alive({ turn: 3 })),
        odd('蛇', d.snake, -220, belt(1, -220), 190),
        decoy(d.chair, -10, belt(1, -10) - 12, 210),
        odd('熊孩子', d.child, 400, belt(1, 400) - 8, 200),
        decoy(d.teapot, 610, belt(1, 610) - 24, 200, alive({ turn: 2 })),

        usual(d.pile, -620, belt(2, -620) - 6, 210, { turn: 4 }),
        usual(d.carton(130, 170), -190, belt(2, -190), 120, { turn: 4 }),
        usual(d.carton(170, 110, '零食'), 420, belt(2, 420), 170, { turn: 4 }),
        odd('骆驼', d.camel, -385, belt(2, -385) - 16, 260),
        odd('飞碟', d.saucer, -10, belt(2, -10) - 16, 240),
        decoy(d.boot, 220, belt(2, 220) - 12, 190),
        odd('幽灵', d.ghost, 430, belt(2, 430) + 120, 185),
        usual(d.pile, 610, belt(2, 610), 200, { turn: 4 }),

        usual(d.pile, -340, FLOOR + 110, 220),
        usual(d.pile, 140, FLOOR + 100, 230),
        odd('霸王龙', d.dinosaur, -570, FLOOR - 16, 330),
        decoy(d.sorter, -300, FLOOR, 220, alive({ turn: 2, seconds: 0.4 })),
        odd('老板', d.boss, -90, FLOOR, 230),
        usual(d.carton(150, 100), 100, FLOOR - 10, 150),
        decoy(d.courier, 270, FLOOR, 220),
        odd('大象', d.elephant, 555, FLOOR - 26, 330),
      ],
    }),
  },
  cover: d.cover,
});
