import { LineHunt } from '#script/view/kinds/TypoHunt/LineHunt.ts';

/** Three notes on the fridge tell what became of the cake. */
export class Level_10 extends LineHunt {}
