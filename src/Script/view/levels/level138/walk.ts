export { sortWalk as default } from '#script/view/kinds/SortBins/walk.ts';
