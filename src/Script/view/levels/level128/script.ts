import { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';

/** Somebody has handed in his report on the year, and hopes for more money. */
export class Level_128 extends TypoHunt {}
