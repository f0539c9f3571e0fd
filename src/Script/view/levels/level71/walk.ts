/*
 * Answers all eight questions, one of them wrongly, and captures the final report.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  // One answer per question, in order; 银票 is the wrong one, and the quiz goes on after it.
  await answerAll(p, '!茄子', '银票', '!你在叫爹', '挨二十下', '!葱姜', '鲤鱼', '!竹片', '!明月几时有');
  await p.wait(6.2);
  await p.shot('report');
});
