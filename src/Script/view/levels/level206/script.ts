export { Level_50 } from '#script/view/kinds/QuestWalk/Level_50.ts';
