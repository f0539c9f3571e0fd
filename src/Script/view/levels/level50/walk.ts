/*
 * Gives the level's answers in order, then waits and takes a shot.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await answerAll(p, '!咸的', '!论车买', '瞅你真帅', '!没有窗', '一床被子');
  await p.wait(5.6);
  await p.shot('city');
});
