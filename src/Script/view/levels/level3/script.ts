import { PoemLevel } from '#script/view/kinds/Poem/PoemLevel.ts';

/** A boy of seven wrote a poem about a goose. Whether she ends in it or in the pot is a matter of a few words. */
export class Level_3 extends PoemLevel {
  override levelNum = 3;
  override strict = true;
}
