/*
 * Answers quests 1, 2, 5, 6 and 8, photographs the ending and taps goodBtn.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await answerAll(p, '!带馅的耳朵', '太可怕了', '!蹦着的', '!别拍了', '正捧着呢');
  await p.wait(5.4);
  await p.shot('city');
  await p.tap('goodBtn');
});
