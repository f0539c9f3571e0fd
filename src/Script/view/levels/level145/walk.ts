import { fitAll } from '#script/view/kinds/FitBlocks/walk.ts';
import { walk } from '#workbench';
import { menu } from './data.ts';

export default walk(async (p) => {
  await fitAll(p, menu, async (count) => {
    await p.wait(0.6);
    if (count === 3) await p.shot('half');
  });
  await p.shot('all');
});
