export { LinkGame } from '#script/view/SpellWords/LinkGame.ts';
export { LinkGameItem } from '#script/view/SpellWords/LinkGameItem.ts';
