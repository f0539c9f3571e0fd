/*
 * Furnishes the tower storey by storey and marks twelve sayings as the answers, three to a floor.
 * Heights are given as a storey's floor plus an offset, so a picture follows its floor when the
 * constants in the drawings change. Each `odd` name is what the walk taps, while `usual` and
 * `decoy` entries have none. The plain `FindPicture` runs the level, with no script of its own.
 */
import { C, cabinet, clock, emoji as e, plant, plaque, safe, shelf, tag, vendingMachine } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BOSS, CANTEEN, DESKS, MEETING } from './drawings.ts';

/**
 * Offsets also stack things on furniture: the cups stand 36 above the shelf's own height, and the
 * wok at `CANTEEN` + 112 rests on the long cabinet. Moving such a piece means moving what stands
 * on it. The tip promises three sayings on every floor, so an answer should not change storeys
 * without changing the text.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.tower,
      picture: [
        usual(plaque('天道酬勤'), 10, BOSS + 300, 280),
        decoy(d.listener, -655, BOSS - 6, 210),
        odd('画饼', d.promise, -420, BOSS, 330),
        decoy(d.chief, -164, BOSS - 6, 230, alive({ turn: 2, seconds: 1.4 })),
        odd('拍马屁', d.flattery, 130, BOSS - 4, 390, alive({ turn: 1, seconds: 0.8 })),
        usual(safe(), 430, BOSS, 160),
        usual(cabinet(C.wood, 300, 240, 2), 615, BOSS, 200),
        usual(shelf(C.walnut), 525, BOSS + 186, 390),
        usual(d.cup, 385, BOSS + 222, 112),
        usual(d.cup, 665, BOSS + 222, 112),
        odd('加鸡腿', d.drumstickCup, 525, BOSS + 222, 180),

        usual(tag('今天不加班，明天加班'), -50, DESKS + 310, 500),
        usual(clock(5, 55), 290, DESKS + 290, 100),
        usual(d.clerk, -580, DESKS, 280),
        odd('摸鱼', d.loafer, -290, DESKS, 280),
        odd('卷王', d.rollKing, 0, DESKS, 280),
        decoy(d.veteran, 290, DESKS, 280),
        odd('打鸡血', d.keyedUp, 580, DESKS, 280),
        usual(d.papers, -450, DESKS + 80, 60),

        usual(d.slump, -560, MEETING + 150, 310),
        usual(cabinet(C.steel, 460, 200), -570, MEETING, 290),
        decoy(d.manager, -330, MEETING - 6, 220, alive({ turn: 2, seconds: 0.5 })),
        odd('甩锅', d.thrower, -60, MEETING - 4, 320),
        odd('背锅', d.scapegoat, 225, MEETING - 4, 240),
        odd('放鸽子', d.stoodUp, 555, MEETING - 4, 330),

        usual(tag('员工食堂', C.orange), -110, CANTEEN + 316, 230),
        decoy(d.cook, -640, CANTEEN + 10, 230),
        usual(cabinet(C.silver, 460, 130, 4), -510, CANTEEN, 420),
        odd('炒鱿鱼', d.sacked, -420, CANTEEN + 112, 250, alive({ turn: 3, seconds: 0.6 })),
        usual(d.noodles, -180, CANTEEN, 190),
        odd('吃瓜', d.gossip, 10, CANTEEN, 190),
        usual(d.rice, 200, CANTEEN, 190),
        usual(vendingMachine(C.blue), 630, CANTEEN, 180),
        usual(e('potted-plant'), 630, CANTEEN + 330, 64),
        usual(plant(), 380, MEETING, 90),
        odd('穿小鞋', d.pinched, 420, CANTEEN, 200),
      ],
    }),
  },
  cover: d.cover,
});
