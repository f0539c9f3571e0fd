/*
 * Draws 六 stroke by stroke, then picks it among the answers.
 */
import { drawStep } from '#script/view/kinds/DrawSteps/walk.ts';
import { walk } from '#workbench';

// biome-ignore format: one step a line
export default walk(async (p) => {
  await p.tap('nextBtn'); // nothing is drawn yet
  await p.wait(0.3);
  await p.shot('blank');
  // The strokes keep apart, as the lesson demands: the first ends at y 130, the second lies at 60,
  // and the legs begin at -20.
  await drawStep(p, [[-20, 190], [20, 130]]);
  await drawStep(p, [[-200, 60], [200, 60]]);
  await p.shot('half');
  await drawStep(p, [[-60, -20], [-170, -190]]);
  await drawStep(p, [[60, -20], [170, -190]]);
  await p.shot('drawn');
  await p.tap('answerBtnFather/六');
  await p.wait(0.8);
  await p.shot('picked');
});
