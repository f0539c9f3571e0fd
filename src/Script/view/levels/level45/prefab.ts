/*
 * Lays out the stall as a find-the-odd-one level. Twelve odd plants, three to each shelf and three
 * on the ground, stand among plain ones, and each has its plain twin somewhere in the picture. The
 * florist and the buyer are decoys, so that a face alone doesn't mark an answer.
 */
import { C, emoji as e, tag } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The plants share these heights with the painted shelves. The stall is 1800 high and heights
 * count up from its middle, so TOP = 330 goes with a board whose upper edge is 894 - 330 = 564
 * from the top.
 */
const { TOP, MIDDLE, LOW, GROUND } = d;

/**
 * An odd plant is named after the flower and not the animal, and the walk taps it by that name. On
 * the ground the back row, at GROUND + 50 = -800, is listed before the figures and plants in front
 * of it.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.stall,
      picture: [
        usual(tag('迎春花市', C.wine), 0, 730, 400),
        usual(e('red-paper-lantern'), -480, 660, 130),
        usual(e('red-paper-lantern'), 480, 660, 130),
        usual(d.pinks, -640, TOP, 190),
        usual(d.marigolds, -470, TOP, 230),
        usual(d.callas, -90, TOP, 220),
        usual(d.hibiscus, 70, TOP, 180),
        usual(d.sage, 450, TOP, 220),
        odd('鸡冠花', d.rooster, -280, TOP, 215),
        odd('羊角花', d.goat, 260, TOP, 225),
        odd('龙舌兰', d.dragon, 625, TOP, 200),

        usual(d.cockscomb, -440, MIDDLE, 210),
        usual(d.agave, -290, MIDDLE, 190),
        usual(d.hydrangea, 80, MIDDLE, 220),
        usual(d.daisies, 465, MIDDLE, 200),
        usual(d.cyclamen, 630, MIDDLE, 220),
        odd('鼠尾草', d.rat, -620, MIDDLE, 205),
        odd('蛇目菊', d.snake, -115, MIDDLE, 215),
        odd('猴面花', d.monkey, 280, MIDDLE, 220),

        usual(d.glories, -630, LOW, 210),
        usual(d.foxtail, -260, LOW, 220),
        usual(d.pinks, -110, LOW, 180),
        usual(d.snakePlant, 250, LOW, 225),
        usual(d.hibiscus, 630, LOW, 205),
        odd('兔耳花', d.rabbit, -440, LOW, 215),
        odd('马蹄莲', d.horse, 70, LOW, 220),
        odd('猪笼草', d.pig, 440, LOW, 210),

        usual(d.pitcherPlant, -470, GROUND + 50, 190),
        usual(d.pinks, 470, GROUND + 50, 190),
        usual(d.hydrangea, 110, GROUND + 50, 190),
        decoy(d.florist, -300, GROUND - 10, 270, alive({ turn: 2, seconds: 1.5 })),
        decoy(d.buyer, -70, GROUND - 10, 260),
        odd('虎皮兰', d.tiger, -620, GROUND, 220),
        odd('牵牛花', d.ox, 290, GROUND, 225),
        odd('狗尾草', d.dog, 620, GROUND, 215),
      ],
    }),
  },
  cover: d.cover,
});
