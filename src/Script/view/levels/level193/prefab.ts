/*
 * Furnishes the library with readers, props and decoys, and hands the scene to Level_193. Things
 * are placed by the height of the gallery they stand on, from the top down to the floor. Ten
 * entries are answers: nine odd ones, and the book in the pocket, for which the script decides
 * when a tap counts. The script finds that book and the pocket by name.
 */
import { C, clock, emoji as e, oldTable, plant, tableLamp } from '#art/kit/index.ts';
import { answer, bundle, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_193 } from './script.ts';

/** The galleries, from the top down, and the floor. */
const [THIRD, SECOND, FIRST, FLOOR] = [466, 40, -386, -860];
/**
 * Shared by the dozer and the honest historian, so that nodding gives nobody away.
 */
const nods = alive({ turn: 2, seconds: 2 });
const lamp = tableLamp(C.amber);

/**
 * The pocket must stay after the book, since it has to cover the book's lower part until the book
 * is pulled out. The table top is at -634, 226 above the floor, and the lamp and the noodles stand
 * on it; moving the table means moving them too. The second pile shares the table's floor height
 * and so sits beneath it.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_193, {
      place: d.library,
      underCorner: e('worm'),
      picture: [
        odd('梦里用功', d.dozer, -570, THIRD, 270, nods),
        usual(lamp, -380, THIRD, 90),
        usual(d.pile, -240, THIRD, 170),
        decoy(d.historian, 290, THIRD, 270, nods),
        odd('倒背如流', d.upsideDown, 570, THIRD, 270),

        usual(d.ladder, -670, SECOND, 125),
        decoy(d.poet, -520, SECOND, 250),
        odd('一见分心', d.admirer, -270, SECOND, 260),
        odd('书虫', d.worm, 250, SECOND, 190),
        usual(e('globe-showing-asia-australia'), 410, SECOND, 100),
        odd('左右开弓', d.scroller, 590, SECOND, 260),

        odd('知识的台阶', d.climber, -600, FIRST, 250),
        usual(plant(), -420, FIRST, 110),
        decoy(d.pupil, -260, FIRST, 240),
        odd('明天再减', d.dieter, 290, FIRST, 270),
        usual(lamp, 500, FIRST, 90),
        usual(d.ladder, 650, FIRST, 125),

        odd('情绪稳定', d.rager, -570, FLOOR, 290),
        usual(d.trolley, -320, FLOOR, 200),
        usual(clock(), -350, -560, 100),
        usual(d.hush, 340, -530, 80),
        decoy(d.philosopher, -30, FLOOR - 20, 610),
        answer('母猪的产后护理', d.pigBook, 136, -745, 160, { look: 'paper' }),
        pic('口袋', d.pocket, 136, -782, 180, { look: 'paper' }),
        usual(oldTable(), 490, FLOOR, 420),
        usual(lamp, 390, -634, 80),
        usual(d.pile, 448, FLOOR, 150),
        usual(plant(), 670, FLOOR - 10, 100),
        odd('泡面盖', d.noodles, 570, -634, 190),

        answerStep('向上抽出书，再点它', 60, -480),
      ],
    }),
  },
  cover: d.cover,
});
