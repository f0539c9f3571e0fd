export { Level_15 } from '#script/view/kinds/DrawLines/Level_15.ts';
