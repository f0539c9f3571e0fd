import { PoemLevel } from '#script/view/kinds/Poem/PoemLevel.ts';

/** A visitor asks for the hermit, and the boy at the gate has too many excuses. */
export class Level_81 extends PoemLevel {}
