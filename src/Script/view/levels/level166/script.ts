export { level145 } from '#script/view/kinds/FitBlocks/level145.ts';
