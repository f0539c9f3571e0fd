export { Level_62 } from '#script/view/kinds/QuestWalk/Level_62.ts';
