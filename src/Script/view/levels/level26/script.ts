import { PoemLevel } from '#script/view/kinds/Poem/PoemLevel.ts';

/** An old farmer hears what town people think of his work. */
export class Level_26 extends PoemLevel {}
