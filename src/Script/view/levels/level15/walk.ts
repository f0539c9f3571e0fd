import { link } from '#script/view/kinds/DrawLines/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  for (let tap = 0; tap < 3; tap++) await p.tap('itemList1/0_1/tu');
  await p.drag('itemList1/0_1/eventNode', p.beside('itemList2/1_2', 0, 0)); // the teacher minds
  await p.wait(0.3);
  await p.shot('scolds');
  await link(p, 0, 1, 2, 3);
  await p.wait(0.1);
  await p.shot('half');
  await link(p, 4, 5, 6, 7);
  await p.wait(0.2);
  await p.shot('all');
});
