export { Announcer } from '#script/view/SpellWords/Announcer.ts';
export { LinkGame } from '#script/view/SpellWords/LinkGame.ts';
export { LinkGameItem } from '#script/view/SpellWords/LinkGameItem.ts';
