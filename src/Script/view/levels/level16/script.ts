export { Level_15 } from '#script/view/kinds/DrawLines/Level_15.ts';
export { Onlooker } from '#script/view/kinds/DrawLines/Onlooker.ts';
