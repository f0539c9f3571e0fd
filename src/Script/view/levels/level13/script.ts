export { LinkGame } from '#script/view/SpellWords/LinkGame.ts';
