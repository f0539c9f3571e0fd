/*
 * Says a wrong sentence and then the solution, with a pause before each shot so that the reply can
 * appear.
 */
import { say } from '#script/view/kinds/PhraseWheels/walk.ts';
import { walk } from '#workbench';
import { solution } from './data.ts';

export default walk(async (p) => {
  await say(p, ['小偷', '想要', '作业']);
  await p.wait(1.5);
  await p.shot('reply');
  await say(p, solution);
  await p.wait(1.9);
  await p.shot('said');
});
