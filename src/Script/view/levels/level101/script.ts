export { level_99 } from '#script/view/kinds/PickStrokes/level_99.ts';
