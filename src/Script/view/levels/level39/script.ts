export { Level_39 } from '#script/view/kinds/Dodge/Level_39.ts';
