/*
 * Lays out a swimming meet as a picture to search, from the spectators at the top through the deck
 * and the water down to the pool floor. The strings given to odd() are the keys of the finds, and
 * the `twins` of Level_140 and the walk repeat them character for character. findLevel joins the
 * pictures to that class, and the surface of the water stands last in the list.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, node, pic, use } from '#art/prefab/index.ts';
import { TapArea } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_140 } from './script.ts';

/**
 * Heights shared with the drawings, with y growing upwards: DECK - 24 puts a sandal 24 below the
 * line on which the patched swimmer stands.
 */
const { BOARD, DECK, FLOOR } = d;

/**
 * There are ten finds but eleven odd() entries, as 棉鞋 is there twice, once for each shoe. The
 * swimmer in the handstand is no find of its own: its TapArea names the shoes as its part.
 * Changing that string means changing it three times here, in `twins` and in the walk.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_140, {
      place: d.pool,
      picture: [
        usual(d.spectators, 280, 560, 820),
        usual(e('snowman-without-snow'), -200, 430, 170),
        usual(d.towels, 70, 310, 230),
        usual(e('ring-buoy'), 320, 370, 100),
        usual(e('trophy'), 545, 270, 70),
        odd('浴霸跳台', d.underLamps, -520, BOARD, 250),
        usual(d.degrees, -540, DECK, 200),
        usual(d.frozen(C.jade, 'aunt'), -398, DECK - 10, 170),
        usual(e('thong-sandal'), -600, DECK - 24, 70),
        usual(e('thong-sandal'), -490, DECK - 24, 70, { flip: true }),
        usual(d.frozen(C.red), -268, DECK - 20, 210),
        odd('暖宝宝', d.patched, -76, DECK, 250),
        odd('电热毯', d.blanketed, 196, DECK, 250),
        odd('肉色秋衣', d.longJohns, 468, DECK, 250),
        decoy(d.referee, 652, DECK + 30, 210),

        usual(d.bobbing(C.yellow), -445, 10, 130),
        usual(d.bobbing(C.rose), -190, 90, 140),
        usual(d.bobbing(C.jade), 150, 60, 140),
        usual(d.bobbing(C.blue), 400, 100, 130),
        usual(d.bobbing(C.violet), 690, 40, 120),

        odd('热水袋泳帽', d.bottled, -590, -170, 260),
        decoy(d.frozen(C.blue, 'aunt'), -325, -170, 250, alive({ turn: 1, seconds: 0.2 })),
        odd('热得快', d.boiling, -40, -170, 290),
        usual(d.frozen(C.orange), 260, -170, 260),
        odd('企鹅代游', d.penguin, 560, -140, 250, alive({ turn: 3, rise: 5 })),

        usual(d.crawler(C.yellow), -480, -430, 370),
        usual(d.crawler(C.red), 480, -440, 370, { flip: true }),
        usual(d.crawler(C.jade), 270, -570, 290),
        decoy(d.iceBlock, -370, -570, 140, alive({ turn: 4, rise: 6, seconds: 2 })),
        usual(d.sunkenIce, -320, FLOOR + 30, 190),
        usual(e('goggles'), -260, FLOOR - 20, 80, { turn: 14 }),
        usual(d.sunkenIce, 140, FLOOR + 50, 150, { flip: true }),
        usual(e('thong-sandal'), 130, FLOOR - 30, 70),
        odd('暖气片', d.onRadiator, -560, FLOOR, 290),
        odd('棉鞋', d.paddedShoe, -200, -440, 180, { flip: true, turn: -20 }),
        odd('棉鞋', d.paddedShoe, 60, -440, 180, { turn: 20 }),
        decoy(d.handstand, -70, FLOOR + 30, 380, { components: [use(TapArea, { part: '棉鞋' })] }),
        odd('水下火锅', d.dining, 440, FLOOR, 460),
        tapArea(280, 650, 820, 180), // the spectators' coats are warm too
        node('水', {}, [pic('水面', d.surface, 0, 0, 1500, { look: 'bare' })]),
      ],
    }),
  },
  cover: d.cover,
});
