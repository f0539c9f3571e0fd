/*
 * Places the polar scene for a search: ordinary penguins and buildings fill the ice, and twelve
 * odd figures hide among them. Entries run roughly from the far shelf, with high y values, down to
 * the front floe near -870, and sizes grow along the way: a plain penguin is 80 wide at the back
 * and 170 in front. A few decoys look unusual but belong here, such as the whale.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * Order matters where figures overlap: the sloth follows the washing so that it hangs in front of
 * the line, centred on the same x of 500. The alive setting is given to two decoys as well as to
 * the flamingo, so it does not single out the odd ones. The plain seal emoji lies whole on the
 * ice, while d.seal is the version cut at the waterline and belongs in water.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 90, {
      place: d.shelfIce,
      picture: [
        usual(d.mast, -640, 290, 150),
        odd('长颈鹿天线', d.giraffeMast, 60, 270, 250),
        usual(d.station, -330, 250, 470),
        usual(d.canteen, 480, 260, 400),
        usual(d.plain, 400, 505, 80),
        usual(d.diner, 490, 505, 80),
        usual(e('oil-drum'), -620, 220, 100),
        usual(e('package'), -545, 205, 80),
        usual(d.surveyor, 250, 200, 110),
        usual(d.washing, 500, -20, 420),
        odd('晾着的树懒', d.sloth, 500, 45, 180),
        odd('滑雪骆驼', d.camel, -590, -30, 240),
        usual(d.plain, -400, 70, 115),
        decoy(d.muffled, -380, -40, 135, alive({ turn: 4 })),
        odd('迷路圣诞老人', d.santa, -160, -60, 260),
        usual(d.diner, 60, 60, 115),
        usual(d.chick, 40, -60, 80),
        odd('溜冰火烈鸟', d.flamingo, 180, -50, 185, alive({ turn: 3 })),

        usual(d.plain, -650, -290, 150),
        usual(d.muffled, -390, -270, 150),
        usual(d.chick, -660, -400, 90),
        odd('熊猫装企鹅', d.panda, -510, -400, 180),
        usual(d.plain, -330, -420, 170),
        usual(d.surveyor, -200, -290, 150),
        odd('袋鼠保姆', d.nanny, -30, -410, 250),
        usual(d.seal, 240, -260, 190),
        odd('冬泳河马', d.hippo, 470, -290, 210),
        usual(d.seal, 650, -260, 140, { flip: true }),
        decoy(e('seal'), 520, -460, 160),
        usual(d.chick, 660, -450, 80),
        usual(d.seal, 230, -520, 200, { flip: true }),

        decoy(d.whale, -570, -660, 250, alive({ turn: 2 })),
        odd('冰镇鳄鱼', d.crocodile, -560, -840, 300),
        odd('北极熊跑反了', d.bear, -170, -850, 270),
        usual(d.surveyor, 20, -700, 160),
        usual(d.plain, 330, -690, 160),
        usual(d.muffled, 630, -690, 160),
        usual(d.chick, 20, -850, 100),
        odd('茄子装企鹅', d.aubergine, 170, -850, 180),
        usual(d.diner, 330, -860, 180),
        odd('撞衫服务员', d.waiter, 500, -850, 180),
        usual(d.plain, 660, -870, 170),
      ],
    }),
  },
  cover: d.cover,
});
