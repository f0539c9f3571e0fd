export { Level_9 } from '#script/view/kinds/SortBins/Level_9.ts';
