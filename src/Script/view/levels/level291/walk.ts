/*
 * Plays level 291 from start to end by script, using taps and the lens, with three pictures on the
 * way; the waits give each scene time to move on.
 */
import { lookAt, uncover } from '#script/view/kinds/Xray/walk.ts';
import { walk } from '#workbench';
import { stages } from './data.ts';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.6);
  await p.shot('parlour');
  await uncover(p, stages[0], ['透视马桶']);
  await p.waitFor('透视女人');
  await p.wait(0.5);
  await lookAt(p, '透视女人');
  await p.shot('dark');
  await uncover(p, ['透视木板', '透视血渍', '透视腰子', '透视手持', '透视盒子'], ['透视盒子']);
  await uncover(p, ['透视电视'], ['透视电视']);
  await p.wait(3);
  await lookAt(p, '透视小丑');
  await p.wait(2);
  await p.shot('brother');
});
