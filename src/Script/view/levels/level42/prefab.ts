/*
 * Builds the valley level from its drawings, the hidden things that the script reveals, the
 * solution steps, the spoken lines and the cover. There are twelve things to find: seven made with
 * odd, three with answer that start hidden, and the cloud and the sunflower, which are nodes with
 * two pictures and a circle. The script reaches parts and children by these names and speaks lines
 * by their keys, so a name changed here must change there as well. The list runs from back to
 * front.
 */
import { emoji as e, flip, smoke } from '#art/kit/index.ts';
import { answer, bundle, circle, drawn, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { LEDGE, LEFT, RIGHT } from './drawings.ts';
import { Level_42 } from './script.ts';

/**
 * Shared by the parts that are placed with pic or answer rather than odd or usual.
 */
const paper = { look: 'paper' } as const;
/**
 * For what appears during play; the script makes it active or fades it in.
 */
const later = { ...paper, hidden: true };

/**
 * The sun at -130, 750 precedes the cloud, which covers it until the halves slide apart. The hat
 * follows the censer at the same spot for the same reason. Hat, clam and rooster stand near the
 * end so that they pass in front of the scenery when they move. The trigger area lies over the
 * poet at x 500, where the script stops the sun.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_42, {
      place: d.valley,
      margin: 10,
      picture: [
        usual(d.plainCloud, -610, 640, 190),
        node('太阳触发点', { at: [500, 750], size: [280, 280] }),
        pic('太阳', e('sun-with-face'), -130, 750, 230, paper),
        node('祥云', { at: [-130, 740], size: [520, 260] }, [
          pic('左', d.halfCloud, -110, 0, 300, paper),
          pic('右', flip(d.halfCloud), 110, 0, 300, paper),
          circle(500, 200),
        ]),

        usual(d.elephant, -520, LEFT - 20, 350),
        usual(d.wish(e('rooster')), -320, 420, 160),
        usual(d.tripod, -290, LEFT - 6, 120),
        answer('相机', e('camera-with-flash'), -280, 340, 190, later),
        usual(e('monkey'), -630, LEDGE - 8, 190, { flip: true }),
        odd('香蕉', e('banana'), -460, LEDGE - 8, 180),

        pic('紫烟', smoke('#b58be8'), 500, 550, 240, { ...later, ...alive({ rise: 8, turn: 3 }) }),
        pic('人', d.poet, 500, RIGHT + 210, 300, paper),
        pic('红脸', d.flushed, 500, RIGHT + 210, 300, later),
        usual(d.verse, 672, RIGHT - 6, 110),
        answer('香炉', d.censer, 500, 400, 190, later),

        usual(d.swimmer, -190, -450, 150),
        odd('橡皮鸭', d.rubberDuck, -20, -460, 180, alive({ turn: 4 })),
        usual(e('elephant'), 400, -600, 340),
        usual(d.wish(d.clam), 230, -310, 150, { flip: true }),
        answer('象拔蚌', d.geoduck, 170, -490, 240, later),
        node('向日葵', { at: [640, -440], size: [200, 300] }, [
          pic('低头', d.drooping, 0, 0, 200, paper),
          pic('抬头', d.blooming, 0, 0, 200, later),
          circle(180, 270),
        ]),
        odd('香肠', d.sausages, -600, -530, 210),
        usual(d.player, -630, -880, 250),
        odd('象棋', d.chess, -440, -860, 200),
        odd('乡里别', d.farmer, -210, -880, 260),
        odd('项链', d.aunt, 360, -890, 220),
        odd('箱子', e('luggage'), 590, -880, 210),
        decoy(e('butterfly'), -90, 120, 90, alive({ rise: 14, turn: 10 })),

        pic('帽子', d.hat, 500, 400, 220, paper),
        pic('蚌壳', d.clam, -380, -480, 180, { ...paper, ...alive({ turn: 4 }) }),
        pic('公鸡', e('rooster'), 70, -760, 200, paper),

        answerStep('点祥云，再慢慢划开', -130, 590),
        answerStep('太阳右拖，点帽子、香炉', 240, 0),
        answerStep('公鸡拖给山上的象', -380, 110),
        answerStep('蚌壳拖给水边的象', 300, -200),
      ],
    }),
  },
  pictures: { 'img/w祥云': drawn(d.wholeCloud, 150), 'img/w向日葵': drawn(d.blooming, 100) },
  lines: {
    原来太阳藏在这儿啊: 'girl',
    冒烟: ['scholar', '好热，头上冒烟了！'],
    香炉: ['scholar', '日照香炉生紫烟！'],
    乡里别: ['worker', '我是乡里别，我骄傲！'],
  },
  cover: d.cover,
});
