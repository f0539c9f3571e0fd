/*
 * Draws the character in four calls, one for each step of the lesson and in its order, then picks
 * the matching answer. Each list of points is one stroke of the finger.
 */
import { drawStep } from '#script/view/kinds/DrawSteps/walk.ts';
import { walk } from '#workbench';

// biome-ignore format: one step a line
export default walk(async (p) => {
  await drawStep(p, [[-150, 200], [-150, -190], [-190, -160]], [[-220, 90], [-80, 100]], [[-220, -50], [-80, 10]]);
  await drawStep(p, [[-30, 90], [-20, 150], [200, 150], [180, 100]], [[80, 220], [90, 160]]);
  await p.shot('half');
  await drawStep(p, [[60, 100], [0, 30]], [[110, 100], [180, 40]]);
  await drawStep(p, [[0, -30], [140, -30], [0, -160], [30, -190], [200, -190], [210, -130]]);
  await p.shot('drawn');
  await p.tap('answerBtnFather/挖');
  await p.wait(0.8);
  await p.shot('picked');
});
