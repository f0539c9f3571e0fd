/*
 * Plays the level to its end, taking three pictures on the way.
 */
import { inspect } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

/**
 * The tap on 头版 closes the newspaper before the other things are inspected.
 */
export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.6);
  await p.shot('block');
  await p.tap('脸盆泳池');
  await inspect(p, '报纸');
  await p.wait(0.6);
  await p.shot('news');
  await p.tap('头版');
  await inspect(p, '坟头绿化', '负十八层', '意见火盆', '僵尸保安', '长舌保洁', '安静的邻居', '孟婆直饮水', '鬼火路灯');
  await p.tap('nowCheckBtn');
  await p.wait(2);
  await p.shot('farewell');
});
