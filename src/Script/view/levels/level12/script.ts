export { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';
