import { fit } from '#script/view/kinds/FitBlocks/walk.ts';
import { walk } from '#workbench';
import { heroes } from './data.ts';

export default walk(async (p) => {
  await p.wait(1.2);
  await p.shot('greeting');
  await fit(p, heroes, 1, 2, 3);
  await p.wait(0.5);
  await p.shot('half');
  await fit(p, heroes, 4, 5, 6, 7);
  await p.wait(0.6);
  await p.shot('all');
});
