export { FindWordM } from '#script/view/kinds/PickStrokes/FindWordM.ts';
