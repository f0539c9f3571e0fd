/*
 * Places the drawings in the ant hill, as ten named oddities among ordinary things and a few
 * decoys. Positions count from the middle of the 1500 by 1800 picture with y upwards, so a point
 * in the drawing becomes x - 750, 900 - y. The chamber with middle 300 and floor 690 is thus
 * centred on -450 with its floor at 210, and its hammocks stand at 215.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The list runs from the surface down through the chambers, and most oddities share a chamber with
 * their ordinary twin. The names passed to odd are the ones the walk taps, so rename both
 * together. If a chamber moves in the drawing, its contents must be moved here by hand.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.nest,
      picture: [
        decoy(d.owner, 480, 600, 400),
        usual(e('mushroom'), -620, 590, 200),
        usual(e('snail'), -480, 595, 110),
        usual(d.porter, -340, 600, 100),
        usual(d.porter, -220, 650, 100, { turn: -24 }),
        usual(d.ant('suspicious'), -40, 740, 86),
        usual(d.porter, 130, 650, 100, { turn: 24 }),
        usual(d.porter, -100, 400, 84),

        usual(d.leafHammock, -570, 215, 220),
        odd('口罩吊床', d.maskHammock, -335, 215, 230),
        usual(d.ant('sleepy'), -130, 220, 90),
        odd('手机影院', d.cinema, 290, 250, 330),
        usual(d.ant('dazzled'), 60, 222, 110),
        usual(d.ant('love'), 510, 222, 120),
        usual(d.ant('cry'), 610, 222, 100),

        odd('吐司大床', d.toastBed, -535, -145, 280),
        usual(d.ant('happy'), -350, -146, 100),
        usual(d.flowerLamp, -170, -185, 150),
        odd('戒指王冠', d.queen, 60, -188, 320, alive({ turn: 1, seconds: 1.6 })),
        usual(d.porter, 270, -185, 100),
        odd('茶杯温泉', d.spa, 545, -138, 260),

        usual(d.ant('hungry'), -640, -505, 100),
        usual(d.logTable, -530, -505, 170),
        decoy(d.ant('chew1'), -400, -505, 120, alive({ turn: 3 })),
        odd('饼干餐桌', d.biscuitTable, -255, -505, 184),
        usual(d.ant('chew2'), -115, -505, 104),
        usual(d.porter, 0, -400, 84, { turn: 14 }),
        usual(d.eggs, 170, -526, 190),
        odd('香蕉滑梯', d.slide, 400, -526, 270),
        usual(d.eggs, 610, -526, 150),
        usual(d.ant('happy'), 600, -450, 70),

        usual(d.store, -610, -846, 160),
        usual(d.logWagon, -460, -846, 190),
        usual(d.ant('hot'), -335, -846, 110),
        odd('纽扣车轮', d.buttonWagon, -180, -846, 200),
        usual(d.ant('hot'), -20, -846, 100),
        usual(d.flowerLamp, 140, -850, 150),
        odd('袜子睡袋', d.sock, 330, -850, 250),
        odd('棒棒糖灯', d.lollipopLamp, 550, -850, 180),
        usual(e('brown-mushroom'), 660, -852, 80),
      ],
    }),
  },
  cover: d.cover,
});
