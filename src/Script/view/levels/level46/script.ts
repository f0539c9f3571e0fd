import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** What the cook of a house without additives has within reach. */
export class Level_46 extends Level_12 {
  override twins = ['太太乐'];
}
