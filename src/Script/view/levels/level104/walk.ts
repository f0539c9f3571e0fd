/*
 * Answers the seven questions, the second one wrongly, and photographs the report.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await answerAll(p, '!只有母的', '脸上的帅气', '!黑衣服', '翅膀', '!我的口水', '!花盆积水', '!蚊帐');
  await p.wait(4.2);
  await p.shot('report');
});
