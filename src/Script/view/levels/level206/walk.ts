/*
 * Answers questions 1, 3, 5, 7 and 8, then presses the ending's badBtn.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await answerAll(p, '!黄土', '!是我埋的', '!拖椅子', '走路十分钟', '!床边');
  await p.wait(5.6);
  await p.shot('city');
  await p.tap('badBtn');
  await p.wait(0.5);
  await p.shot('word');
});
