/*
 * Places the organs, workers and signs of the night-shift body and marks twelve of them as the
 * oddities to find. The rest are ordinary figures or decoys, and two bare tap areas cover things
 * painted into the background. Heights are given relative to the floor constants shared with the
 * drawings, so figures follow when a floor is moved.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BELLY, BRAIN, CHEST, FACE, GUT } from './drawings.ts';

/**
 * A point (x, y) of the body picture lies at (x - 750, 900 - y) here. The phone's middle at (1360,
 * 370) thus becomes the tap area at (610, 530), and the clock's at (140, 568) the one at (-610,
 * 332). These two do not follow the drawing by themselves, so moving the phone or the clock there
 * means moving its area here. The walk taps the oddities by name, so a renamed one must be renamed
 * there too.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.body,
      picture: [
        usual(d.hairs, -230, 725, 170, { turn: -16 }),
        usual(d.hairs, -50, 750, 170),
        odd('头发出走', d.leavers, 220, 725, 260),
        usual(e('gear'), -260, BRAIN + 70, 110),
        decoy(d.carrier('light-bulb', 'scared'), -290, BRAIN, 130),
        odd('脑子进水', d.brain, -20, BRAIN, 310),
        usual(e('control-knobs'), 205, BRAIN, 100),
        decoy(d.carrier('bucket', 'nervous'), 320, BRAIN, 130),
        decoy(d.eye, -260, FACE + 110, 210),
        odd('眼皮打架', d.lids, 240, FACE + 98, 265),
        usual(d.tooth, -250, FACE, 100),
        usual(d.tooth, -155, FACE, 100),
        odd('蛀牙开工', d.cavity, -10, FACE, 190),
        usual(d.tooth, 140, FACE, 100),
        usual(d.tooth, 235, FACE, 100),

        usual(d.spine, 0, GUT - 20, 116),
        usual(d.notice('动力车间'), -520, CHEST + 205, 180),
        usual(d.carrier('bubbles'), -610, CHEST, 140),
        usual(d.sentry, -450, CHEST, 160),
        usual(d.carrier('balloon'), -345, CHEST, 110),
        usual(d.lung, -220, CHEST, 220),
        odd('心里打鼓', d.heart, 170, CHEST, 270, alive({ turn: 2, seconds: 0.4 })),
        odd('肺气炸了', d.burstLung, 440, CHEST, 270),
        decoy(d.carrier('fire-extinguisher', 'scared'), 630, CHEST, 120, alive({ turn: 4 })),

        odd('肝不动了', d.liver, -510, BELLY, 330),
        usual(d.notice('消化车间'), -210, BELLY + 205, 180),
        usual(d.carrier('clipboard'), -270, BELLY, 140),
        usual(d.carrier('package'), -135, BELLY, 130),
        odd('胃加夜班', d.stomach, 240, BELLY, 320),
        usual(e('gear'), 520, BELLY + 150, 110),
        usual(e('gear'), 590, BELLY + 120, 70),
        odd('白细胞睡岗', d.sleeper, 560, BELLY, 210),

        usual(d.leftKidney, -590, GUT, 190),
        usual(d.gut, -385, GUT, 220),
        odd('肠子悔青', d.greenGut, -165, GUT, 220),
        odd('腰椎突出', d.disc, 112, GUT + 126, 245),
        usual(d.carrier('wrench'), 130, GUT, 105),
        odd('肾在搬石头', d.stoneHauler, 370, GUT, 215),
        usual(d.notice('净水车间'), 570, GUT + 200, 170),
        usual(d.sentry, 590, GUT, 160),
        // The phone and the alarm clock are to blame, and may well be suspected.
        tapArea(610, 530, 170, 290),
        tapArea(-610, 332, 180, 100),
      ],
    }),
  },
  cover: d.cover,
});
