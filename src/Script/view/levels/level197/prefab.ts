/*
 * Hangs the sky with kites and impostors, and sets the flyers and their belongings on the grass
 * below. The ten odd entries match the number in the title, and FindPicture runs the level as it
 * stands, without a class of its own. Movement is no clue: alive is given to three impostors, but
 * to the blowfish kite as well.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The strings are painted into the backdrop and do not follow when a piece is moved. The first
 * diamond, at -570, hangs on the string that ends at 180 in the sky drawing, since 180 - 750 =
 * -570. The wig at 500, -440 flies up and to the right of the bald grandfather at 440, -690, so
 * the two belong together.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.sky,
      picture: [
        usual(d.diamond(C.red, C.yellow), -570, 540, 200, { turn: -18 }),
        odd('真老鹰', d.realEagle, -250, 570, 280),
        decoy(d.centipede, 130, 640, 420),
        usual(d.delta(C.yellow, C.red), 560, 600, 210, { turn: 16 }),
        odd('八分考卷', d.exam, 340, 440, 190),
        usual(d.diamond(C.paper, C.pink), 100, 390, 130, { turn: 24 }),
        usual(d.diamond(C.violet, C.white), -660, 340, 110, { turn: -24 }),
        odd('花裤衩', d.shorts, -420, 340, 210, alive({ turn: 5 })),
        decoy(d.paperKite(e('butterfly'), C.orange), -110, 280, 210, { turn: -10 }),
        odd('卧底飞碟', d.saucer, 580, 240, 200),
        usual(d.eagleKite, 160, 90, 270, { turn: 8 }),
        decoy(d.paperKite(e('blowfish'), C.yellow), -600, 0, 200, alive({ turn: 5, seconds: 1.5 })),
        odd('被放的老爸', d.dad, -280, -20, 260, alive({ turn: 4, seconds: 1.2 })),
        usual(d.diamond(C.jade, C.butter), -70, 100, 110, { turn: -8 }),
        odd('一串腊肠', d.sausages, 440, -10, 340),
        odd('一角披萨', d.pizza, 10, -170, 200),
        decoy(d.paperKite(e('octopus'), C.pink), 600, -230, 200, { turn: 14 }),
        odd('塑料袋', d.bag, -560, -290, 185),
        usual(d.delta(C.orange, C.wine), -380, -170, 130, { turn: -14 }),
        usual(d.eagleKite, -240, -360, 220, { turn: -10 }),
        odd('刮跑的伞', d.brolly, 270, -330, 200),
        decoy(d.paperKite(e('lady-beetle'), C.red), 60, -400, 130),
        odd('爷爷的假发', d.wig, 500, -440, 185, alive({ turn: 6 })),

        usual(d.aunt, -450, -690, 170, { turn: 6 }),
        usual(e('dog'), -310, -680, 110),
        usual(e('basket'), -210, -690, 70),
        usual(d.girl, -85, -665, 140),
        usual(e('bicycle'), 70, -680, 140),
        usual(d.boy, 225, -670, 140),
        decoy(d.grandpa, 440, -690, 165),
        usual(e('kick-scooter'), 325, -685, 90),
        usual(e('tulip'), -520, -890, 120),
        usual(e('blossom'), 480, -890, 120),
        usual(e('tulip'), -620, -880, 170, { turn: 14 }),
        usual(e('blossom'), 610, -880, 180, { turn: -14 }),
        usual(e('blossom'), -370, -890, 110),
      ],
    }),
  },
  cover: d.cover,
});
