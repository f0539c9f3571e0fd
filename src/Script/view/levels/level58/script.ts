import { PoemLevel } from '#script/view/kinds/Poem/PoemLevel.ts';

/** The waterfall has become a tourist trap, and so has its poem. */
export class Level_58 extends PoemLevel {}
