/*
 * Plays level 310 once along the winning course, refusing both visitors and calling on the
 * guardian, and takes pictures on the way. It waits for named parts to appear instead of counting
 * whole scenes in seconds.
 */
import { findAll } from '#script/view/kinds/DialogueClue/walk.ts';
import { walk } from '#workbench';
import { ghost, inClearing, robber } from './data.ts';

export default walk(async (p) => {
  const picture = async (name: string, after: number): Promise<void> => {
    await p.wait(after);
    await p.shot(name);
  };
  await p.tap('是');
  await p.waitFor('提示');
  await picture('scream', 0.3);
  await p.tap('草丛');
  await picture('parted', 0.45);

  await p.waitFor('scene2');
  await p.wait(0.5);
  await findAll(p, 2, inClearing);
  await picture('turns', 0.8);

  await p.waitFor('女一');
  await findAll(p, 3, robber);
  await p.tap('ChooseBtn1/拒绝');

  await p.tap('开门');
  await p.waitFor('女二');
  await findAll(p, 4, ghost);
  await p.tap('ChooseBtn2/拒绝');
  await picture('guardian', 0.5);
  await p.tap('scene4/钟馗像');
  // The statue arrives after 0.5 seconds and the apparition begins to shrink after 1, so 0.7
  // catches it at full size. The next picture, a second later, comes after the door has opened at
  // 1.5.
  await picture('apparition', 0.7);
  await picture('captured', 1);
});
