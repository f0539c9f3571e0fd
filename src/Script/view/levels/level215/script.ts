export { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';
