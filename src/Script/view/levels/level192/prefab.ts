import { emoji as e } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, step, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_192 } from './script.ts';

const swings = alive({ turn: 4, seconds: 1.6 });

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_192, 192, {
      place: d.aisle,
      picture: [
        odd('头顶的脚印', d.ceilingSteps, 0, 752, 400),
        odd('多了一位', d.studentInGlass, -240, 390, 250),
        odd('骷髅司机', d.driverInGlass, 10, 390, 220),
        odd('照不出的人', d.gentlemanInGlass, 250, 390, 220),
        odd('终点奈何桥', d.terminus, 0, 205, 480),
        decoy(d.strap, -560, 540, 190, swings),
        usual(d.strap, -400, 250, 130),
        usual(d.strap, 400, 250, 130),
        odd('只剩一只手', d.heldStrap, 560, 505, 190, swings),
        odd('窗外搭车的', d.windowFace, -630, 40, 190),
        usual(e('crescent-moon'), 640, 240, 90),
        decoy(d.notice, 630, -10, 190),

        usual(d.driver, -140, -200, 220),
        odd('冥币车费', d.fareBox, 140, -200, 180),
        usual(e('fire-extinguisher'), 10, -210, 80),
        decoy(d.gentleman, 370, -370, 240),
        decoy(d.student, -390, -390, 250),
        usual(e('briefcase'), 250, -440, 100),
        decoy(d.sleeper, -580, -740, 320),
        odd('僵尸乘客', d.stiff, 590, -560, 290),
        decoy(d.clerk, -120, -780, 320),
        usual(e('closed-umbrella'), -340, -800, 150),
        usual(e('cup-with-straw'), -520, -870, 90),
        usual(e('luggage'), 130, -560, 130),
        usual(e('rolled-up-newspaper'), 590, -690, 110),
        usual(e('basket'), 600, -880, 150),
        usual(d.locker, 300, -880, 320),
        odd('寿鞋', d.burialShoes, 300, -850, 240, { hidden: true }),
        pic('帘子', d.curtain, 158, -746, 284, { anchor: [0, 0.5], look: 'paper' }),

        step('向左拉开帘子', 250, -590),
      ],
    }),
  },
  cover: d.cover,
});
