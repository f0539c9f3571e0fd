export { Level_89 } from '#script/view/kinds/QuestWalk/Level_89.ts';
