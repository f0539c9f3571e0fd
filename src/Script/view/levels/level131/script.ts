import { LivesHunt } from '#script/view/kinds/TypoHunt/LivesHunt.ts';

/** The emperor has for once written an edict himself. */
export class Level_131 extends LivesHunt {}
