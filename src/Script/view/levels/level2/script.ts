import { PoemLevel } from '#script/view/kinds/Poem/PoemLevel.ts';

/** Li Bai's most famous poem, as it looks after a night with a phone. */
export class Level_2 extends PoemLevel {
  override levelNum = 2;
  override strict = true;
}
