export { level_105 } from '#script/view/FitBlocks/level_105.ts';
