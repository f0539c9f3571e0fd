/*
 * Plays a winning round: the photograph, the two clues with pages and seven plain finds make ten.
 * The wall has to be broken before the safe behind it can be cracked.
 */
import { crack, strike } from '#script/view/kinds/DebtLevel/safe/walk.ts';
import { walk } from '#workbench';
import { CODE } from './data.ts';

export default walk(async (p) => {
  await strike(p, '墙壁', '砸地板点', '弟弟', '母女的合照');
  await p.tap('柜门');
  await p.tap('抽屉');
  await p.shot('wrecked');
  await crack(p, CODE);
  for (const clue of ['showImg/账本', '平板']) {
    await p.tap(clue);
    await p.wait(0.6);
    await p.shot('close');
    await p.tap({ x: 0, y: 0 });
  }
  for (const clue of ['房产证', '玉镯子', '发明专利', '帝王蟹', '退休金卡', '巨婴奶瓶', '貂皮抹布']) await p.tap(clue);
});
