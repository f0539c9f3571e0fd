export { Level_15 } from '#script/view/DrawLines/Level_15.ts';
