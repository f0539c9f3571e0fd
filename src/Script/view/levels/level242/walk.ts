/*
 * Plays a winning round with ten finds, taking the dear ones behind the wall and in the milk
 * first.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(0.5);
  await p.shot('opening');
  await p.drag('锤子', '补墙缝');
  await p.wait(0.3);
  await p.shot('blow');
  // The savings appear only when the blow is over, so tapping them sooner would miss.
  await p.waitFor('私房钱');
  await p.tap('私房钱');
  await p.drag('丝袜2', 'ad钙');
  await p.tap('奶茶');
  await p.wait(0.6);
  await p.shot('tea');
  for (const clue of ['番茄酱', 'X光片', '群演证', '轮滑鞋']) await p.tap(clue);
  await p.wait(0.6);
  await p.shot('half');
  for (const clue of ['碰瓷秘籍', '舞王奖杯', '租的拐杖', '体检报告']) await p.tap(clue);
});
