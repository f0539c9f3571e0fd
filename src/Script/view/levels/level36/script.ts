export { Level_31 } from '#script/view/kinds/DrawSteps/Level_31.ts';
