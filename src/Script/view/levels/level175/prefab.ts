/*
 * Places the drawings on the square as the level's picture. The ten names given to odd are the
 * finds, and the walk taps them by these names, so a renamed find must change there too. The shoe
 * name is also listed in the twins of Level_175, because two shoes and one tap area share it.
 */
import { bush, C, emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_175 } from './script.ts';

/**
 * Heights grow upwards and a drawing stands on its point, while the tap area is given by its
 * centre: the splits, 520 by 390, become 360 tall at width 480, and -830 + 180 gives the area's
 * -650. Turns follow the bent ground, negative on the left and positive on the right, as with the
 * pagoda and the woman on its tip, both at -14. The list runs roughly from far to near.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_175, {
      place: d.square,
      picture: [
        usual(d.kite, -10, 470, 200),
        usual(bush('#b9b04a', null), -440, 190, 130, { turn: -24 }),
        usual(bush('#b9b04a', null), 20, 290, 130),
        odd('塔尖打坐', d.perched, -340, 570, 190, { turn: -14 }),
        odd('御剑买菜', d.flying, 290, 530, 300, alive({ turn: 2, rise: 10 })),

        decoy(d.onlooker, -570, 130, 230, { turn: -26 }),
        usual(d.dancer('aunt'), -350, 110, 170, { turn: -14 }),
        odd('隔空倒茶', d.floatingTea, -130, 110, 230, { turn: -5 }),
        usual(d.dancer('granny'), 70, 150, 160, { turn: 4 }),
        usual(d.follower('aunt'), 230, 130, 160, { turn: 10 }),
        usual(d.chess, 610, -30, 250, { turn: 26 }),
        odd('单手挪车', d.lifting, 460, 70, 320, { turn: 16 }),

        usual(d.follower('granny'), -460, -30, 165, { turn: -16 }),
        usual(d.follower('aunt'), -230, -80, 175, { turn: -8 }),
        usual(d.follower('granny'), 140, -70, 175, { turn: 4 }),
        usual(d.dancer('granny'), 380, -110, 170, { turn: 12 }),

        odd('一指禅', d.oneFinger, -590, -310, 220, { turn: -12 }),
        decoy(d.dancer('granny'), -340, -270, 220, alive({ turn: 4, seconds: 0.6 })),
        odd('千手大妈', d.manyArms, -40, -270, 310),
        usual(d.dancer('aunt'), 260, -250, 220, { turn: 8 }),
        odd('黄瓜双节棍', d.nunchaku, 550, -320, 260, { turn: 14 }),

        usual(d.grandson, -440, -420, 150, { turn: -8 }),
        usual(d.follower('aunt'), 390, -420, 180, { turn: 10 }),
        usual(d.loudspeaker, 0, -440, 110),
        usual(d.shopping, -130, -450, 190),
        usual(d.flasks, 60, -490, 130),
        usual(e('poodle'), 640, -420, 120, { turn: 14 }),
        usual(d.dancer('aunt'), -290, -620, 230, { turn: -6 }),
        usual(d.dancer('granny'), 170, -570, 210, { turn: 4 }),
        usual(d.shopping, -190, -690, 150, { flip: true }),
        usual(d.flasks, 170, -690, 130),
        usual(bush('#b9b04a', C.orange), 480, -830, 200, { turn: -10 }),
        odd('铁砂掌', d.ironPalm, -560, -700, 280, { turn: -10 }),
        odd('狮吼功', d.roaring, 460, -690, 440, { turn: 6 }),
        odd('脚力健', d.ironShoe(true), -345, -850, 210),
        odd('脚力健', d.ironShoe(false), 265, -850, 210),
        tapArea(-40, -650, 480, 360, '脚力健'), // the art is hers
        decoy(d.splits, -40, -830, 480),
      ],
    }),
  },
  cover: d.cover,
});
