import { walk } from '#workbench';

export default walk(async (p) => {
  if (p.sees('videoBtn1')) await p.tap('videoBtn1');
  for (const page of [1, 2, 3]) {
    await p.waitFor('继续');
    if (page > 1) await p.shot(`tip${page}`);
    await p.tap('继续');
  }
  await p.wait(1);
  await p.shot('shuffle');
  for (const column of ['B', 'A', 'C']) {
    await p.waitFor('nalie');
    if (column === 'B') await p.shot('deal');
    await p.tap(`paiGroup${column}`);
    await p.wait(0.3);
    if (column === 'A') await p.shot('chosen');
    await p.tap(`paiBtn${column}`);
  }
  await p.wait(3);
  await p.shot('wrong');
  await p.waitFor('fire');
  await p.wait(0.45);
  await p.shot('flame');
  await p.tap('神奇');
});
