/*
 * Plays level 252 through in the workbench: the blows first, then door, drawer, safe and
 * television, and at last the finds, with three shots on the way.
 */
import { crack, strike } from '#script/view/kinds/DebtLevel/safe/walk.ts';
import { walk } from '#workbench';
import { CODE } from './data.ts';

export default walk(async (p) => {
  await p.wait(3.5);
  await strike(p, '青花瓷花瓶', '墙壁', '砸地板点', '男人');
  await p.tap('厕所门');
  await p.tap('抽屉');
  await p.drag('剪刀', '补丁');
  // Outlasts the half second in which the scissors cross the sofa.
  await p.wait(0.7);
  await p.shot('wrecked');
  await crack(p, CODE);
  await p.tap('电视机');
  await p.wait(0.6);
  await p.shot('show');
  await p.tap('电视');
  for (const clue of ['硬币', '私房钱', '翡翠马桶', '青花瓷花瓶', '塑料防水层', '金牙', '金戒指']) await p.tap(clue);
  await p.shot('most');
  for (const clue of ['文玩核桃', '告密鹦鹉']) await p.tap(clue);
});
