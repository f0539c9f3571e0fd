import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** The grannies on the square are masters of kung fu in hiding. Two walking shoes are one find. */
export class Level_175 extends Level_12 {
  override twins = ['脚力健'];
}
