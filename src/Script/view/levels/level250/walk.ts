/*
 * Plays through the level with taps and one drag, waiting where something moves and taking a named
 * shot at each stage.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(1.1);
  await p.shot('will');
  await p.tap('startView');
  await p.wait(0.4);
  await p.shot('mall');
  await p.drag('钱堆2', '阿富');
  // The waits put these two shots about 0.17 and 0.34 seconds after the drag.
  for (const moment of ['toss', 'scatter']) {
    await p.wait(0.17);
    await p.shot(moment);
  }
  for (let i = 0; i < 5; i++) await p.tap('夕阳红产业');
  await p.shot('profit');
  await p.tap('okView');
  for (const ware of ['二手火箭', '名画', '名画', '南极冰山', 'VIP包厢', '医美海报', '臭脚球队', '黄金跑车', '塑料袋'])
    await p.tap(ware);
  await p.wait(0.5);
  for (const ware of ['塑料袋', 'VIP包厢']) await p.tap(ware);
  await p.shot('again');
  await p.tap('titleBtn');
});
