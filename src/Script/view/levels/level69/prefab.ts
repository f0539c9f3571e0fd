/*
 * Sets out the party: twelve clues among decorations and one decoy, listed roughly from the top of
 * the cake down to the table. The numbers are set by hand and follow the cake in `party`, whose
 * tier tops lie at about y 510, 240 and -60 counted up from the middle. Several clues have an
 * ordinary counterpart to compare them with, such as whole berries, a plate of cookies or the
 * straight bars of the cage.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The potato and the bent bars are listed after the cage they belong in. The bars stand at -786,
 * which is the cage's bottom at -850 plus its tray of 64, and they fill the gap on its right. The
 * map given to `e` swaps one colour of an emoji for another. The violet balloon has `alive` as the
 * suspect does, but is a decoy.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.party,
      picture: [
        usual(e('balloon'), -640, 540, 200),
        usual(e('balloon', { '#f8312f': C.amber }), -500, 560, 180, { turn: 14 }),
        usual(e('balloon'), 650, 550, 200, { flip: true }),
        usual(d.candle(C.blue), -110, 520, 62),
        usual(d.candle(C.amber), -20, 535, 62),
        usual(d.candle(C.jade), 70, 520, 62),
        usual(d.berry, -190, 480, 120),
        usual(d.swirl, -60, 465, 80),
        usual(d.swirl, 40, 465, 80),
        usual(d.berry, 160, 480, 120),
        decoy(e('balloon', { '#f8312f': C.violet }), 500, 560, 180, alive({ turn: 5 })),
        odd('“乐”没了', d.greeting, 0, 250, 300),
        usual(d.berry, -330, 205, 130),
        usual(d.berry, 320, 205, 130),
        usual(d.swirl, 230, 190, 80),

        usual(d.rosette, -330, 0, 80),
        usual(d.rosette, 0, -20, 80),
        odd('小爪印', d.tracks, -170, -50, 220),
        usual(d.rosette, 110, 20, 70),
        usual(d.berry, -470, -95, 150),
        odd('啃过的草莓', d.nibbled, 460, -100, 185),
        usual(d.swirl, -360, -115, 80),
        usual(d.rosette, -460, -300, 90),
        odd('鼠形窟窿', d.hole, -190, -385, 220),
        usual(d.rosette, 20, -320, 90),
        usual(d.rosette, 450, -300, 90),
        odd('饼干梯子', d.ladder, 240, -400, 190),

        usual(e('teddy-bear'), -690, -230, 130),
        usual(e('wrapped-gift'), -650, -380, 190),
        usual(e('beverage-box'), 650, -330, 190),
        usual(e('cupcake'), 660, -420, 140),
        usual(d.cookiePlate, -600, -490, 210),
        odd('一堆瓜子壳', d.huskPlate, -370, -530, 220),
        usual(e('cupcake'), -190, -560, 120),
        odd('消食片', d.pills, 0, -590, 190),
        odd('栽赃小鱼', d.scapefish, -600, -850, 250),
        usual(e('party-popper'), -450, -650, 110),
        usual(e('fork-and-knife'), -130, -690, 100),
        odd('压坏的秤', d.scales, -290, -860, 250),
        usual(e('candy'), -130, -860, 80),
        usual(e('lollipop'), 190, -560, 110),
        usual(d.cage, 480, -850, 480),
        odd('土豆替身', d.standIn, 385, -790, 240),
        odd('撑弯的栏杆', d.bentBars, 620, -786, 186),
        odd('鼓鼓的腮帮', d.suspect, 50, -870, 290, alive({ turn: 2 })),
      ],
    }),
  },
  cover: d.cover,
});
