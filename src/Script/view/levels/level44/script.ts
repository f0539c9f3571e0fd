export { level_105 } from '#script/view/kinds/FitBlocks/level_105.ts';
