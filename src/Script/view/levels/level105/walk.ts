import { fitAll } from '#script/view/kinds/FitBlocks/walk.ts';
import { walk } from '#workbench';
import { heroes } from './data.ts';

export default walk(async (p) => {
  await p.wait(1.2);
  await p.shot('greeting');
  await fitAll(p, heroes, async (count) => {
    await p.wait(0.6);
    if (count === 3) await p.shot('half');
  });
  await p.shot('all');
});
