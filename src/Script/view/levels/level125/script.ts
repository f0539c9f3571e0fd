export { LinkGame } from '#script/view/kinds/SpellWords/LinkGame.ts';
