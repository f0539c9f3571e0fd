import { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';

/** A love letter, one of many. */
export class Level_6 extends TypoHunt {}
