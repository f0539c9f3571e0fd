/*
 * Plays the level from the first scream to the chain on the door, taking a picture at each turn.
 */
import { findAll, heardOut } from '#script/view/kinds/DialogueClue/walk.ts';
import { walk } from '#workbench';
import { cat, inCorridor, wife } from './data.ts';

export default walk(async (p) => {
  await p.tap('是');
  await p.waitFor('啊');
  await p.wait(0.4);
  await p.shot('scream');
  await p.tap('门');

  await p.waitFor('scene2');
  await findAll(p, 2, inCorridor);
  await p.wait(0.8);
  await p.shot('turns');

  await p.waitFor('女一');
  await p.wait(0.5);
  await p.shot('wife');
  await findAll(p, 3, wife);
  await p.tap('看见');

  await p.waitFor('女二');
  await findAll(p, 4, cat);
  await p.waitFor('ChooseBtn');
  await p.shot('choice');
  // The tip forbids telling the long-tailed one that she was seen, so this answer differs from the
  // one above.
  await p.tap('没看见');
  await heardOut(p);
  await p.wait(0.5);
  await p.shot('chain');
  await p.tap('scene4/防盗栓');
  await p.wait(1.2);
  await p.shot('safe');
});
