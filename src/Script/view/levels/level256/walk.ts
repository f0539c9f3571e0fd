/*
 * Walks through the level on the workbench and takes pictures of the blow, the exposed things,
 * both pages and a pair that has been found.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(0.3);
  await p.drag('锤子', '墓总');
  await p.wait(1.1);
  await p.shot('blow');
  for (const [tool, target] of [
    ['锤子', '卫生间'],
    ['抹布', '公摊面积'],
    ['锤子', '样板盒'],
    ['抹布', '样板碑'],
    ['锤子', '砸地板点'],
  ] as const) {
    await p.drag(tool, target);
    // Longer than the mallet's cooldown of 1, so the next tool can be used.
    await p.wait(1.1);
  }
  // One tap only sets the fittings off; the second, further down, counts them as found.
  for (const fitting of ['智能洒水养护系统', '豪华座椅']) await p.tap(fitting);
  await p.wait(1.4);
  await p.shot('exposed');
  for (const page of ['新闻报道', '二手墓地转让合同']) {
    await p.tap(page);
    await p.wait(0.6);
    await p.shot(page);
    await p.tap({ x: 0, y: 0 });
  }
  for (const clue of ['卫生间', '公摊面积', '样板盒', '样板碑', '奶茶畅饮', '智能洒水养护系统', '拆家王者2'])
    await p.tap(clue);
  // Longer than the 0.35 of the flight, so the pair's icon is already in its slot.
  await p.wait(0.5);
  await p.shot('pair');
  await p.tap('豪华座椅');
});
