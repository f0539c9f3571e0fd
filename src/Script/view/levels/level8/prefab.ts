/*
 * Places the people of the photograph in a row of windows and three rows of five, and marks ten of
 * them as answers. Four answers also carry a hidden close-up named tu, which Level_8 looks up by
 * that name, shows when the answer is found and hides again after two seconds.
 */
import type { Art } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BACK, classmates, closeUps, FRONT, MIDDLE, teachers } from './drawings.ts';
import { Level_8 } from './script.ts';

/** A close-up, so far from its answer that it stays in the picture. */
const tu = (face: Art, x: number, y: number) => [
  pic('tu', face, x, y, 760, { look: 'bare', hidden: true, density: 0.7, z: 1 }),
];
const WINDOWS = 570;

/**
 * Level_8 subtracts otherClickCount from the picture's children to get the number of answers, so
 * another child that is no answer must raise it. The offsets of a close-up count from its answer:
 * the one at x -540 moves 260 right, so its middle lies at -280 and its left edge at -660, still
 * within the photograph.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_8, {
      values: { answerFather: null, otherClickCount: 1 }, // the backdrop
      bars: [],
      below: 50,
      margin: 14,
      place: d.school,
      picture: [
        usual(d.window, -440, WINDOWS, 240),
        odd('窗里的人', d.watcher, -140, WINDOWS, 240, {}, tu(closeUps.watcher, 140, -150)),
        usual(d.window, 160, WINDOWS, 240),
        odd('倒挂的人', d.hanging, 480, 610, 240),

        usual(classmates.man, -520, BACK, 270),
        odd('没有脚', d.footless, -260, BACK, 270),
        usual(classmates.clerk, 0, BACK, 270),
        usual(classmates.typist, 260, BACK, 270),
        odd('影子不对', d.shadowed, 530, BACK, 270),

        odd('头转反了', d.backwards, -540, MIDDLE, 270, {}, tu(closeUps.backwards, 260, 100)),
        usual(classmates.woman, -270, MIDDLE, 270),
        odd('肩上的手', d.touched, 0, MIDDLE, 270),
        odd('没有脸', d.faceless, 270, MIDDLE, 270),
        odd('狐狸尾巴', d.vixen, 540, MIDDLE, 270, {}, tu(closeUps.vixen, -260, 100)),

        usual(teachers.mistress, -540, FRONT, 270),
        odd('看不见的人', d.emptyChair, -270, FRONT, 270),
        usual(teachers.dean, 0, FRONT, 270),
        odd('自己的遗像', d.mourned, 270, FRONT, 270, {}, tu(closeUps.mourned, -150, 200)),
        usual(teachers.elder, 540, FRONT, 270),
      ],
    }),
  },
  sounds: [['bgm', '音乐盒']],
  cover: d.cover,
});
