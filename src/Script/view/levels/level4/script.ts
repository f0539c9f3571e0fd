import { LivesHunt } from '#script/view/kinds/TypoHunt/LivesHunt.ts';

/** A sick note from a father who writes very like his son. */
export class Level_4 extends LivesHunt {}
