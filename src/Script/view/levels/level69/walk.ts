/*
 * Plays the level: taps six clues, takes a screenshot, then taps the other six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['“乐”没了', '小爪印', '啃过的草莓', '鼠形窟窿', '饼干梯子', '一堆瓜子壳']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['消食片', '栽赃小鱼', '压坏的秤', '土豆替身', '撑弯的栏杆', '鼓鼓的腮帮']) await p.tap(odd);
});
