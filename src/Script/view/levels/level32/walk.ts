/*
 * Draws the character step by step, then picks it among the answers, with pictures in between.
 */
import { drawStep } from '#script/view/kinds/DrawSteps/walk.ts';
import { walk } from '#workbench';

// biome-ignore format: one step a line
export default walk(async (p) => {
  await drawStep(p, [[-10, 210], [10, 170]]);
  // Strokes 2 and 3 are drawn in one pull. Points count from the middle, with y upwards.
  await drawStep(p, [[-180, 80], [-165, 140], [180, 140], [160, 85]]);
  await p.shot('half');
  // The lower line is twice as long as the upper, 320 against 160, as the step asks.
  await drawStep(p, [[-80, 60], [80, 60]], [[-160, -20], [160, -20]]);
  await drawStep(p, [[-50, -20], [-80, -130], [-170, -200]], [[40, -20], [40, -190], [180, -190], [190, -130]]);
  await p.shot('drawn');
  await p.tap('answerBtnFather/完');
  await p.wait(0.8);
  await p.shot('picked');
});
