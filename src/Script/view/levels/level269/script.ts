export { FindPicture } from '#script/view/FindPicture/FindPicture.ts';
