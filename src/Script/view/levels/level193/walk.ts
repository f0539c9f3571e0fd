/*
 * Plays the level through, pulling the book out before any tap.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // Must exceed 50, or the first tap below would not count.
  await p.swipe('母猪的产后护理', 0, 70);
  await p.shot('book');
  for (const odd of [
    '母猪的产后护理',
    '梦里用功',
    '倒背如流',
    '一见分心',
    '书虫',
    '左右开弓',
    '知识的台阶',
    '明天再减',
    '情绪稳定',
    '泡面盖',
  ])
    await p.tap(odd);
});
