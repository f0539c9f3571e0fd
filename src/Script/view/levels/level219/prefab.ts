/*
 * Loads the lorry with ten pieces of bad packing to find among ordinary goods and decoys. There is
 * no script of its own for this level: FindPicture runs it as it is, so all that sets the level
 * apart lies in this list and in the drawings.
 */
import {
  bookcase,
  box,
  C,
  cabinet,
  emoji as e,
  fan,
  floorLamp,
  microwave,
  plant,
  riceCooker,
  tableLamp,
  television,
  wardrobe,
  washingMachine,
} from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The groups follow the boards from the top down. Things share the y of the board they stand on,
 * 490, 180 and -140, and about -486 on the lorry's bed; what stands on another thing gets a higher
 * one, like the television at -4 on the bedding. Shifting a board in the lorry drawing means
 * shifting its whole group. The skateboard at x 370 mirrors the painted wheel, whose middle is 380
 * - 750 = -370. Four parts get movement through alive, one of them the owner, so movement alone
 * does not give an answer away.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.lorry,
      picture: [
        usual(box('books'), -60, 490, 170),
        usual(d.bedding, -60, 595, 160),
        decoy(riceCooker(), -60, 704, 90),
        odd('仙人掌扎气球', d.prickly, -260, 490, 240),
        decoy(floorLamp(), 70, 490, 100),
        odd('顶层雅座', d.granny, 270, 480, 300, alive({ turn: 3, seconds: 1.3 })),

        usual(box('t-shirt'), -460, 180, 200),
        decoy(microwave(), -450, 305, 150),
        odd('鸡蛋垫底', d.eggs, -235, 180, 220),
        usual(bookcase(C.wood, { rows: 3 }), -15, 180, 210),
        usual(washingMachine(), 195, 180, 190),
        usual(e('teddy-bear'), 190, 395, 90),
        usual(fan(), 355, 180, 120),
        odd('鱼缸探头', d.fishBowl, 535, 176, 210, alive({ turn: 4, seconds: 0.7 })),

        odd('一线吊钢琴', d.dangling, -610, -150, 230),
        usual(d.bedding, -385, -140, 200),
        decoy(television(), -385, -4, 190),
        odd('炉子挨烟花', d.fireworks, -125, -140, 290),
        usual(cabinet(C.oak, 300, 220, 2), 130, -140, 210),
        usual(tableLamp(), 90, 12, 90),
        usual(e('radio'), 185, 8, 95),
        usual(box('teddy-bear'), 335, -140, 190),
        decoy(plant(), 335, -22, 150),
        odd('老鼠啃绳', d.gnawed, 610, -142, 220),

        usual(wardrobe(), -420, -486, 230),
        usual(box('running-shoe'), -100, -486, 130),
        odd('花瓶撑沙发', d.propped, -85, -486, 430),
        usual(box('teapot'), 220, -486, 170),
        usual(e('luggage'), 220, -385, 170),
        odd('冰箱没关门', d.spilling, 430, -550, 330),

        odd('滑板当车轮', d.skateboard, 370, -865, 220),
        decoy(d.mover, -630, -860, 210),
        decoy(d.owner, 630, -860, 200, alive({ turn: 2, seconds: 0.4 })),
      ],
    }),
  },
  cover: d.cover,
});
