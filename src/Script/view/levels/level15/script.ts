export { Level_15 } from '#script/view/DrawLines/Level_15.ts';
export { Onlooker } from '#script/view/DrawLines/Onlooker.ts';
