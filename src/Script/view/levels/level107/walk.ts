/*
 * Plays the level through, doing the hand-work before the plain taps.
 */
import { walk } from '#workbench';
import { BLESSINGS } from './script.ts';

export default walk(async (p) => {
  await p.tap('开春大吉');
  // Just past the one-second step that shows the bursts and the greeting.
  await p.wait(1.1);
  await p.shot('window');
  await p.wait(1.5);
  await p.drag('吉星', '吉星高照');
  // All four have to land before 五福临门 appears for its tap.
  for (const blessing of BLESSINGS) await p.drag(blessing, '五福临门');
  await p.shot('door');
  for (const odd of [
    '五福临门',
    '新年快乐',
    '马上有钱',
    '喜上眉梢',
    '年年有鱼',
    '三羊开泰',
    '好柿花生',
    '蒸蒸日上',
    '步步糕升',
    '碎碎平安',
  ])
    await p.tap(odd);
});
