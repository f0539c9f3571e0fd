/*
 * Plays level 248 with ten finds, leaving 陈年欠条 alone. The blows come first, since they uncover the
 * safe, its code and several finds.
 */
import { crack, strike } from '#script/view/kinds/DebtLevel/safe/walk.ts';
import { walk } from '#workbench';
import { CODE } from './data.ts';

export default walk(async (p) => {
  await p.wait(3); // she says what she has come for
  await strike(p, '花盆', '墙壁', '电脑', '砸地板点', '小三');
  await p.tap('抽屉1');
  await p.shot('wrecked');
  await crack(p, CODE);
  for (const clue of ['私房钱', '贵族狗', '9090TI显卡', '金色防水层', '金饭碗']) await p.tap(clue);
  await p.shot('half');
  await p.tap('结婚戒指');
  await p.wait(4);
  for (const clue of ['跑车钥匙', '龙虾泡面', '名牌补丁', '头等舱机票']) await p.tap(clue);
});
