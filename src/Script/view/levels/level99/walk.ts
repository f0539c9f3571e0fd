/*
 * Walks through level 99 from its first find to its last, with screenshots before, during and
 * after the breaking of the stone.
 */
import { find, pick } from '#script/view/kinds/PickStrokes/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await find(p, '石 3 4 5', '悟 4 5 6 7');
  await pick(p, '空 6 7 8');
  await p.shot('picked');
  await p.tap('commitBtn');
  // With the two finds and the committed pick above, these make five, the count at which the stone
  // stirs.
  await find(p, '悟 4 7', '石 1 2 3 4 5');
  await p.wait(1);
  await p.shot('stirs');
  for (let knock = 0; knock < 5; knock++) await p.tap('石');
  await p.wait(0.6);
  await p.shot('breaks');
  await p.wait(1.2);
  await p.shot('king');
  await find(p, '孙 1 2 3 4 5 6', '孙 1 2', '孙 4 5 6', '空 1 2 3 4 5', '空 4 5', '悟 4 5 6 7 8 9 10');
  await find(p, '悟 1 2 3 4 5 6 7 8 9 10');
});
