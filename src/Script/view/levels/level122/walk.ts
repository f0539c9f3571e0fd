/*
 * Gives the right answer to all seven quests, then photographs the report.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await answerAll(p, '头上长瓜', '牛奶', '低头捏鼻翼', '!凉水', '!上医院', '最多一根', '!早花完了');
  await p.wait(3.5);
  await p.shot('report');
});
