/*
 * Stocks the curio shelf with twelve wrong antiques among genuine ones, using FindPicture itself
 * because nothing here is hidden or needs a script of its own. Most positions repeat a niche's
 * floor from the drawings, 460 or -200 for example, so a piece appears to stand in its
 * compartment. The last group is lower than the shelf and stands on the ground in front.
 */
import { emoji as e, jar, oldTable, plaque } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * Several odd pieces have a genuine twin nearby to compare with, such as ding and cooker, seal and
 * stick, or calmFan and adFan. The seal and abacus at -720 stand on the old table, so they have to
 * move with it. The title promises twelve finds; keep the number of odd entries equal to that.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.curios,
      picture: [
        usual(plaque('件件保真'), 0, 765, 330),
        usual(d.dragonVase, -590, 460, 180),
        odd('青花直升机', d.rotorVase, -380, 460, 190),
        odd('仕女喝奶茶', d.beauty, -86, 410, 200),
        usual(d.oldCoin, 190, 500, 160),
        odd('公元前铜钱', d.foreseeing, 385, 500, 185),
        usual(d.plumPlate, 590, 500, 180),
        usual(e('coin'), 160, 398, 56),
        usual(e('old-key'), 250, 398, 60),

        odd('插电铜鼎', d.cooker, -560, 150, 250),
        usual(d.oracle, -345, 150, 150),
        usual(d.horse, -130, 100, 190),
        odd('玉玺U盘', d.stick, 70, 100, 190),
        usual(d.sprigVase, 245, 100, 150),
        odd('山水画缆车', d.cableway, 460, 120, 200),
        usual(d.poemVase, 635, 100, 120),

        usual(d.sprigVase, -570, -280, 240),
        odd('开锁古扇', d.adFan, -285, -200, 250),
        usual(d.seal, -90, -200, 140),
        odd('扫码青花盘', d.codePlate, 95, -200, 190),
        usual(d.ding, 345, -200, 200),
        odd('英文甲骨', d.greeting, 580, -200, 190),

        usual(e('teapot'), -630, -484, 120),
        usual(e('prayer-beads'), -505, -480, 100),
        odd('再来一瓶', d.prizeVase, -310, -480, 180),
        usual(d.calmFan, -85, -480, 240),
        usual(d.oldCoin, 75, -480, 95),
        odd('滑板唐三彩', d.skater, 250, -480, 205),
        usual(d.dragonVase, 480, -480, 130),
        usual(d.plumPlate, 620, -480, 140),

        usual(jar('酒', '#8a5a3c'), -630, -850, 190),
        odd('文物保质期', d.dated, -440, -860, 200),
        decoy(d.dealer, -170, -880, 270, alive({ turn: 2, seconds: 1.2 })),
        usual(oldTable(), 110, -860, 300),
        usual(d.seal, 60, -720, 110),
        usual(e('abacus'), 180, -720, 100),
        decoy(d.buyer, 380, -880, 260),
        decoy(d.expert, 610, -880, 260),
      ],
    }),
  },
  cover: d.cover,
});
