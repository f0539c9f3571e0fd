/*
 * Fills the cut through the tomb from the ground down to the lower chamber. Positions count from
 * the middle of the 1500 by 1800 backdrop with y upwards, so a height in the drawing becomes 900
 * minus that height: the shelf at 1400 is -500. The two chamber heights lie 4 below the top of the
 * drawn floors, so things stand in the floor and not on its edge.
 */
import { bush, cart, emoji as e, rocks, tent } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_110 } from './script.ts';

/** The ground, the floors of the two chambers, and the shelf in the lower one. */
const [GROUND, UPPER, LOWER, SHELF] = [484, -104, -794, -500];

/**
 * 绿胶鞋 is placed twice under one name, which script.ts lists in twins; the eleven odd entries
 * therefore make the ten of the title. The bells hang by arithmetic: y is their lower edge and the
 * size their width, so a smaller bell needs a higher y. At 100 wide a bell is 155 tall and reaches
 * from -470 to -315, and the other two end there as well, just under the ceiling at -310. The tap
 * area is given by its middle instead, and covers 490 down to -310.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_110, {
      place: d.dig,
      picture: [
        usual(tent('#e8d9b0'), 400, GROUND, 280),
        usual(rocks('#c98a5a'), -470, GROUND - 6, 170),
        usual(e('pick'), -480, GROUND + 30, 90),
        usual(e('bucket'), -410, GROUND - 6, 70),
        usual(cart(), 220, GROUND - 6, 190),
        usual(e('triangular-flag'), -690, GROUND, 90),
        decoy(d.reporter, -290, GROUND - 8, 200),
        decoy(d.cameraman, 0, GROUND - 8, 260),
        usual(bush('#9aa552', null), 650, GROUND - 10, 190),
        usual(e('bone'), -330, 340, 80),
        usual(e('spiral-shell'), 20, 345, 80),
        decoy(e('coin'), 340, 350, 60),
        odd('绿胶鞋', d.shoe, 630, 180, 180),
        odd('安全出口', d.exit, 610, -170, 200),

        usual(d.mural, -410, 70, 180),
        usual(d.mural, -210, 70, 180),
        odd('壁画自拍', d.selfie, -10, 66, 185),
        odd('到此一游', d.scrawl, 290, 120, 230),
        usual(d.pot('粟'), -440, UPPER, 140),
        usual(d.pot('黍'), -290, UPPER, 140),
        usual(d.horse, -110, UPPER - 4, 160),
        usual(d.pot('酒'), 50, UPPER, 130),
        odd('微波炉适用', d.pot('微波炉\n适用'), 210, UPPER, 180),
        usual(d.pot('盐'), 375, UPPER, 130),
        usual(e('worm'), -260, -260, 80),
        usual(e('bone'), 80, -260, 90, { turn: 50 }),
        usual(e('spiral-shell'), 330, -260, 70),

        usual(d.book, -370, SHELF, 180),
        odd('扫码竹简', d.codedBook, -160, SHELF, 190),
        usual(d.bell, 30, -470, 100),
        usual(d.bell, 130, -450, 88),
        usual(d.bell, 220, -432, 76),
        usual(d.sword, 320, -560, 110),
        odd('包邮古剑', d.pricedSword, 490, -560, 190),
        usual(e('spider-web'), 640, -420, 100),
        decoy(d.expert, -600, LOWER - 6, 200),
        usual(d.tripod, -430, LOWER, 150),
        odd('鼎里泡面', d.noodles, -260, LOWER, 185),
        odd('现任墓主', d.sleeper, 90, LOWER, 480),
        odd('绿胶鞋', d.shoe, 420, LOWER - 14, 170),
        odd('墓主的快递', d.parcel, 600, LOWER, 180),
        tapArea(620, 90, 180, 800), // the robbers' shaft looks odd too
      ],
    }),
  },
  cover: d.cover,
});
