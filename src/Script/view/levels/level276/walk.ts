/*
 * Plays a winning round: blows first, then covers, the safe and the finds.
 */
import { crack, strike } from '#script/view/kinds/DebtLevel/safe/walk.ts';
import { walk } from '#workbench';
import { CODE } from './data.ts';

export default walk(async (p) => {
  await strike(p, '盆栽', '砸地板点', '钱总');
  // The painting is itself a find; the other two are only uncovered.
  for (const cover of ['书', '兔首', '名画']) await p.tap(cover);
  await p.shot('wrecked');
  await crack(p, CODE);
  await p.shot('open');
  // Nine more, which with the painting make ten.
  for (const clue of ['账本', '兔首', '私房钱', '茶饼', '金表', '金牙', '风水金蟾', '游艇模型', '跑路行李'])
    await p.tap(clue);
});
