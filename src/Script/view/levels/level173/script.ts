export { Level_48 } from '#script/view/kinds/Dodge/Level_48.ts';
