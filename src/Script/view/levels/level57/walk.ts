/*
 * Answers level 57, first wrongly with 酸菜鱼, then rightly eight times.
 */
import { answerAll } from '#script/view/kinds/QuestWalk/walk.ts';
import { walk } from '#workbench';

export default walk((p) =>
  answerAll(p, '酸菜鱼', '!鲲', '!鲨鱼', '海马', '鱼', '!三颗', '木鱼', '熊掌', '!一锅炖不下'),
);
