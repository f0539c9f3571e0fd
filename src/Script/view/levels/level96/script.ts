export { level96 } from '#script/view/kinds/PickStrokes/level96.ts';
