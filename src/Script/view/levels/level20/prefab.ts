/*
 * Fills the town with people and things, sorted by the helper that places them: odd for what has
 * to be found, usual and decoy for the rest. The names given to odd tie this list to the rest of
 * the level: Level_20 lists 护膝 among its twins, and the walk taps by the same names.
 */
import { bush, C, tree } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_20 } from './script.ts';

/**
 * There are eleven odd pictures but ten names, as 护膝 stands for both pads. The pads belong to the
 * flier at x -320: at a scale of 520 / 420 his knees lie about 99 to either side of it, so moving
 * or resizing him means moving both pads and the tap area that carries their name.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_20, {
      place: d.town,
      picture: [
        odd('地道选手', d.tunneller, -610, 420, 200),
        usual(d.returning(d.vests.CYAN, 31), -60, 460, 110),
        usual(d.returning(d.vests.LIME, 17), 100, 465, 110),
        odd('空运选手', d.airlifted, 560, 540, 190, alive({ turn: 3, seconds: 1.8 })),
        odd('豹名顶替', d.leopard, 310, 440, 200),
        usual(tree(), -680, 560, 100),
        usual(d.marker('40公里'), -240, 350, 170),
        usual(d.crowd('冲刺！', C.rose, 'man', 'girl', 'aunt'), -600, 250, 230),

        usual(d.runner(d.vests.PINK, 12), -430, 100, 160),
        odd('脚不沾地', d.skater, -190, 110, 180),
        decoy(d.runner(d.vests.LIME, 45), 20, 170, 150, alive({ turn: 3 })),
        usual(d.runner(d.vests.CYAN, 19), 210, 190, 150),
        usual(d.cone, 400, 350, 36),
        usual(d.cone, 460, 352, 36),
        usual(bush(C.green), 660, 100, 160),
        odd('草丛抄近道', d.shortcut, 450, 20, 210),
        usual(bush(C.green), 250, 10, 170),
        usual(bush(C.green), 300, -90, 180),
        usual(bush(C.green), 570, -80, 170),
        usual(tree(C.green), 680, -170, 130),
        usual(d.medic, -400, -100, 110),
        usual(d.waterTable, -290, -105, 170),
        usual(d.crowd('加油！', C.blue, 'aunt', 'boy', 'grandpa'), -40, -115, 300),

        odd('自带终点', d.ownFinish, -540, -270, 230),
        odd('打表参赛', d.taxi, -170, -340, 380),
        usual(d.returning(d.vests.PINK, 36), 140, -340, 190),
        odd('图钉断后', d.tacks, 450, -370, 290),
        usual(d.crowd('必胜', C.orange, 'granny', 'girl'), -610, -565, 250),
        usual(d.marker('1公里'), -90, -556, 150),
        usual(d.crowd('诚信参赛', C.jade, 'woman', 'boy', 'uncle', 'girl'), 230, -560, 390),

        usual(d.flier, -320, -880, 520),
        odd('护膝', d.kneePad, -468, -860, 190),
        odd('护膝', d.kneePad, -270, -860, 190),
        usual(d.runner(d.vests.LIME, 58), 60, -860, 220),
        odd('钞能力', d.bribe, 470, -860, 380),
        usual(d.cone, -690, -800, 64),
        usual(d.cone, -650, -865, 70),
        tapArea(-320, -580, 240, 560, '护膝'),
      ],
    }),
  },
  cover: d.cover,
});
