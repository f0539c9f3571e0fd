export { Level_134 } from '#script/view/kinds/CaseFile/Level_134.ts';
