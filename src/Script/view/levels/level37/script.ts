import { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';

/** A call for help has come in a bottle, and has been found by a teacher of Chinese. */
export class Level_37 extends TypoHunt {}
