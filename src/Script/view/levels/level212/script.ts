export { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
