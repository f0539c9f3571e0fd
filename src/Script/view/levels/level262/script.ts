import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';

/** Winter in the north-east. The coal has left the stove and plays in the yard: who catches one has them all. */
export class Level_262 extends FindPicture {
  override twins = ['煤球'];
}
