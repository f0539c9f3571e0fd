/*
 * Places the tubs, pools' bathers and furnishings on the hill. The ten names given to odd are the
 * finds, which the walk taps by name. Each belongs to a single drawing, so FindPicture serves as
 * it is, without a subclass.
 */
import { bamboo, emoji as e, rocks } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * Heights here grow upwards from the middle, while the hill is drawn downwards from its top left
 * corner: a pool at (560, 1200) there is centred on (-190, -300) here, which is why the ogre, the
 * raccoon and the lotus are set around that point. A pool that moves in the drawing leaves its
 * bathers behind unless they are moved here too. Only tubs with a dish in them are odd; fox,
 * tiger, horse, rabbit and the old man are mere guests.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.hill,
      picture: [
        usual(d.lamp, -300, 520, 80),
        usual(d.lamp, 300, 520, 80, { flip: true }),
        decoy(d.host, 150, 500, 150, alive({ turn: 2, seconds: 1.4 })),
        usual(d.bather(e('ghost')), -40, 445, 110),
        decoy(d.horse, -600, 460, 230),
        odd('小鸡炖蘑菇', d.hen, -365, 420, 240),
        odd('红枣人参汤', d.ginseng, 370, 420, 240),
        usual(d.rabbit, 605, 455, 230),

        usual(bamboo(), -690, 120, 130),
        odd('温水煮青蛙', d.frog, -580, 20, 260),
        usual(d.tiger, -325, 70, 250),
        usual(d.bather(e('monkey-face')), -90, 110, 140),
        usual(d.bather(e('panda')), 110, 100, 150),
        odd('粉条炖八戒', d.pig, 350, 70, 250),
        odd('清蒸蟹将', d.crab, 600, 10, 250),

        usual(d.lamp, -690, -260, 90),
        usual(d.linen, -360, -175, 170),
        usual(e('potted-plant'), -230, -180, 100),
        usual(d.pails, 400, -170, 150),
        odd('麻辣龙王', d.dragon, -575, -420, 280, alive({ turn: 1, seconds: 0.8 })),
        usual(d.bather(e('ogre')), -300, -315, 160),
        usual(d.bather(e('raccoon')), -150, -350, 140),
        usual(e('lotus'), -30, -320, 70),
        usual(d.immortal, 150, -330, 250),
        odd('盐水龟丞相', d.salted, 500, -440, 400),
        usual(e('bucket'), 220, -440, 90),
        usual(e('lotion-bottle'), 130, -440, 70),

        usual(d.pails, -420, -630, 160),
        usual(e('potted-plant'), -680, -600, 110),
        decoy(d.fox, -190, -680, 200),
        odd('番茄牛魔王', d.bull, -585, -850, 280),
        odd('唐僧泡茶', d.monk, -325, -885, 250),
        usual(d.bather(e('goblin')), -40, -810, 140),
        usual(d.bather(e('polar-bear')), 130, -800, 160),
        decoy(d.scrubber, 640, -720, 170),
        odd('涮羊大仙', d.ram, 410, -850, 290),
        usual(d.linen, 200, -630, 170),
        usual(e('thong-sandal'), 40, -610, 60),
        usual(e('thong-sandal'), 80, -615, 60, { flip: true }),
        usual(rocks(), 650, -880, 190),
      ],
    }),
  },
  cover: d.cover,
});
