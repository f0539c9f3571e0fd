import { PoemLevel } from '#script/view/kinds/Poem/PoemLevel.ts';

/** The view from Du Fu's cottage, since he has neighbours. */
export class Level_203 extends PoemLevel {}
