/*
 * Sets the cabinet's contents on its shelves and exports the scene with its sound, answer pictures
 * and cover. Things in order go in through usual and the impossible ones through odd, at the shelf
 * heights that the drawings export. Two answers start hidden at the same places as their drawers
 * and are listed after them, so they lie on top once the script activates them. The script finds
 * drawers, contents and the 拉开 child by name.
 */
import { type Art, books, C, emoji as e } from '#art/kit/index.ts';
import { answer, bundle, drawn, type NodeSpec, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BENCH, LOWER, SECOND, THIRD, TOP, UPPER } from './drawings.ts';
import { Level_178 } from './script.ts';

/**
 * A closed drawer whose open picture is a hidden child. The script shows it through the path of
 * the drawer's name and 拉开, so that child name must stay the same for all three.
 */
const drawer = (name: string, open: Art, x: number, y: number): NodeSpec =>
  pic(name, d.sealed, x, y, 270, { look: 'paper' }, [pic('拉开', open, 0, -10, 274, { hidden: true, look: 'paper' })]);

/**
 * A spring bob hangs by arithmetic: 44 wide makes it 110 high, and 166 + 110 = 276 is the height
 * of a cubby. Changing its size means changing its offset too. The pictures replace those of the
 * two drawer answers with the bare thing, without the drawer around it.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_178, {
      place: d.cabinet,
      underCorner: e('hamster'),
      picture: [
        usual(d.moon, -570, TOP, 220),
        odd('苹果上天', d.newton, -270, TOP, 250),
        usual(books(120), -78, TOP, 120),
        odd('天圆地方', d.cubeEarth, 150, TOP, 220),
        usual(d.springBob, 268, TOP + 126, 56),
        usual(d.sandFalls, 410, TOP, 180),
        usual(e('telescope'), 598, TOP, 150),

        odd('黑白彩虹', d.prism, -495, SECOND, 380),
        usual(d.weights, -640, SECOND, 120),
        usual(d.magnetWithBolt, -135, SECOND, 210),
        usual(d.tuningFork, -45, SECOND, 60),
        usual(d.potion(C.pink), 108, SECOND, 180),
        odd('水平有限', d.slanted, 310, SECOND, 180),
        odd('时光倒流', d.sandRises, 570, SECOND, 180),

        drawer('抽屉1', d.pulledEmpty, -286, UPPER),
        drawer('抽屉2', d.pulled, 572, UPPER),
        drawer('抽屉3', d.pulled, 0, LOWER),
        answer('翻盖手机', d.inDrawer(d.flipPhone), 572, UPPER, 270, { hidden: true, look: 'paper' }),
        answer('Δ体', d.inDrawer(d.triangle), 0, LOWER, 270, { hidden: true, look: 'paper' }),

        odd('鸿毛压秤', d.scales, -485, THIRD, 380),
        usual(d.weights, -350, THIRD, 110),
        usual(d.springBob, -190, THIRD + 166, 44),
        usual(d.labelled('gear'), -165, THIRD, 130),
        usual(d.labelled('battery'), 165, THIRD, 130),
        odd('磁铁钓鱼', d.magnetWithFish, 385, THIRD, 210),
        usual(d.cradle, 600, THIRD, 210),

        usual(d.teacher, 0, -890, 440),
        usual(d.bench, 0, -900, 1500),
        odd('沉鸭浮铁', d.tank, -545, BENCH, 330),
        usual(e('microscope'), -265, BENCH, 210),
        usual(d.testTubes, -100, BENCH - 20, 140),
        usual(d.penCup, 140, BENCH - 10, 76),
        decoy(e('alarm-clock'), 40, BENCH - 20, 120, alive({ turn: 4, seconds: 0.4 })),
        odd('水中点灯', d.drownedCandle, 260, BENCH, 190),
        odd('自给自足', d.powerStrip, 545, BENCH, 330),
        tapArea(0, -490, 230, 230), // the teacher's face

        answerStep('点开“没收”', -36, -250),
      ],
    }),
  },
  sounds: ['抽屉开'],
  pictures: { 'img/w翻盖手机': drawn(d.flipPhone, 110), 'img/wΔ体': drawn(d.triangle, 110) },
  cover: d.cover,
});
