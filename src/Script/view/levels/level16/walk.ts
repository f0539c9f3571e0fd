/*
 * Taps one picture, then links the eight pairs in two batches, with a shot after each.
 */
import { link } from '#script/view/kinds/DrawLines/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('itemList1/6_1/tu');
  await link(p, 6, 0, 2, 4);
  await p.wait(0.1);
  await p.shot('half');
  // With 6, 0, 2 and 4 above, each index from 0 to 7 is used once.
  await link(p, 1, 3, 5, 7);
  await p.wait(0.2);
  await p.shot('all');
});
