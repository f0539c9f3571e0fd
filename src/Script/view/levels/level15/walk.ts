import { link } from '#script/view/DrawLines/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  for (let tap = 0; tap < 3; tap++) await p.tap('itemList1/0_1/tu');
  await link(p, 0, 1, 2, 3);
  await p.wait(0.1);
  await p.shot('half');
  await link(p, 4, 5, 6, 7);
  await p.wait(0.2);
  await p.shot('all');
});
