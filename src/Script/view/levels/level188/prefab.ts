import { bench, bin, bush } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { MIDDLE, NORTH, SOUTH } from './drawings.ts';
import { Level_188 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_188, {
      place: d.park,
      picture: [
        pic('老虎', d.poster, -506, NORTH + 120, 330, { look: 'paper' }),
        odd('纸老虎', d.scared, -506, NORTH - 10, 260, { hidden: true }),
        usual(d.elephant, -130, NORTH - 10, 260),
        odd('猪鼻插葱', d.pig, 110, NORTH - 10, 220),
        usual(d.sheep, 380, NORTH + 120, 170),
        usual(d.sheep, 400, NORTH - 30, 180),
        odd('披羊皮的狼', d.wolf, 595, NORTH + 40, 190),

        usual(d.peacock, -330, 270, 170),
        odd('掸子孔雀', d.dusters, 340, 250, 190, alive({ turn: 2, seconds: 2 })),
        decoy(d.peacock, 560, 260, 170, alive({ turn: 2, seconds: 2.6 })),
        usual(d.penguin, -610, MIDDLE + 110, 160),
        usual(d.penguin, -450, MIDDLE + 130, 150),
        odd('充气企鹅', d.inflatable, -500, MIDDLE - 50, 210),
        usual(d.panda, 0, MIDDLE - 20, 290),
        odd('绿胶鞋', d.shoe, -86, MIDDLE - 74, 170, { flip: true }),
        odd('绿胶鞋', d.shoe, 86, MIDDLE - 74, 170),
        tapArea(0, MIDDLE + 180, 290, 290),
        usual(d.duck, 460, MIDDLE + 150, 130),
        usual(d.duck, 610, MIDDLE + 160, 130, { flip: true }),
        odd('旱鸭子', d.swimmer, 510, MIDDLE - 60, 190),

        usual(d.snake, -640, -440, 160),
        odd('水管蛇', d.hose, -450, -440, 190),
        decoy(d.father, -110, -540, 210),
        decoy(d.child, 90, -540, 200, alive({ turn: 2, seconds: 1 })),
        usual(bench(), 400, -410, 240),
        usual(bin(), 580, -410, 80),
        usual(bush(), 680, -470, 160),

        usual(d.zebra, -600, SOUTH + 30, 190),
        odd('刷漆斑马', d.donkey, -400, SOUTH - 10, 220),
        decoy(d.keeper, -240, SOUTH - 10, 180),
        odd('指鹿为马', d.deer, 330, SOUTH, 230),
        usual(d.horse, 570, SOUTH, 230),

        answerStep('划开老虎，再点它', -380, NORTH - 50),
      ],
    }),
  },
  sounds: ['撕开'],
  cover: d.cover,
});
