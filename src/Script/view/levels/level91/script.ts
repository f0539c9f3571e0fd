export { Level_70 } from '#script/view/kinds/PhraseWheels/Level_70.ts';
