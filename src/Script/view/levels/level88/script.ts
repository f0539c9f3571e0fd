import { LivesHunt } from '#script/view/kinds/TypoHunt/LivesHunt.ts';

/** The tattoo is finished, and the big man has not seen it yet. He stands three pokes in the wrong place. */
export class Level_88 extends LivesHunt {}
