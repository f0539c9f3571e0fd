export { Level_17 } from '#script/view/kinds/DrawLines/Level_17.ts';
