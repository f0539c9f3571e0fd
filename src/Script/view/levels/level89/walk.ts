/*
 * Gives the quiz seven answers in order, then waits before picturing the report.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await answerAll(p, '有', '粉色', '!香蕉', '!吃出来的', '袋熊', '蝴蝶', '住得太远');
  await p.wait(3.5);
  await p.shot('report');
});
