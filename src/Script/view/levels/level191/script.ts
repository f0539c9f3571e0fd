import { LivesHunt } from '#script/view/kinds/TypoHunt/LivesHunt.ts';

/** A beginner has covered his car with warnings, and a policeman has stopped to read them. */
export class Level_191 extends LivesHunt {}
