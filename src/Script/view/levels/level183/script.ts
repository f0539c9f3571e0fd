export { Level_23 } from '#script/view/kinds/NamedSlots/Level_23.ts';
