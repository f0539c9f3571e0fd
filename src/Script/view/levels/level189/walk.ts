/*
 * Plays level 189 through, with the invitation first.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('邀请函');
  await p.shot('invitation');
  await p.wait(0.5);
  // Closes the letter before the remaining nine are tapped; it would otherwise still lie in front
  // of the picture.
  await p.tap('labelView');
  for (const odd of [
    '手绘隧道',
    '胶带大厦',
    '方形摩天轮',
    '图纸拿反',
    '跨海大桥',
    '蜡烛灯塔',
    '大爷撑斜塔',
    '门面工程',
    '打结跑道',
  ])
    await p.tap(odd);
});
