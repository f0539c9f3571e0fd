export { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';
