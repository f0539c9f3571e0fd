/*
 * Answers the eight questions in order, the second one wrongly, then shoots the report.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await answerAll(p, '韭菜', '泥土豆', '!圆脐', '!亮眼鱼', '!十二块', '!沉蛋', '嘭嘭嘭', '!分三次买');
  await p.wait(5.5);
  await p.shot('report');
});
