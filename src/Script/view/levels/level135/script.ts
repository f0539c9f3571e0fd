import { PoemLevel } from '#script/view/kinds/Poem/PoemLevel.ts';

/** Du Mu sets out on a public holiday, like everybody else. */
export class Level_135 extends PoemLevel {}
