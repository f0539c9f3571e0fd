import { walk } from '#workbench';
import { Level_147 } from './script.ts';

export default walk(async (p) => {
  const { pages } = p.level.need(Level_147);
  for (const option of [3, 1, 0, 0, 0].slice(6 - pages.length)) {
    const [page] = pages;
    if (!page?.find('selectGroup')) break;
    await p.tap(page.child('selectGroup').children[option]!);
    if (pages.length === 3) await p.shot('choice');
    await p.tap(page.child('下一步'));
    await p.wait(0.7);
  }
  await p.shot('create');
  await p.tap('createBtn');
  await p.wait(5.5);
  await p.shot('working');
});
