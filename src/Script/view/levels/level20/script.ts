import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** A marathon in which nearly everybody cheats. */
export class Level_20 extends Level_12 {
  override twins = ['护膝'];
}
