export { Level_12 } from '#script/view/kinds/FindPicture/forms.ts';
