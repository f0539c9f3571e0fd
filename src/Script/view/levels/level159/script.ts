export { Level158 } from '#script/view/kinds/SlideMaze/Level158.ts';
