import { fit } from '#script/view/kinds/FitBlocks/walk.ts';
import { walk } from '#workbench';
import { travellers } from './data.ts';

export default walk(async (p) => {
  await p.wait(1.2);
  await p.shot('greeting');
  await fit(p, travellers, 1, 2, 3);
  await p.wait(0.5);
  await p.shot('half');
  await fit(p, travellers, 4, 5, 6);
  await p.wait(0.6);
  await p.shot('all');
});
