import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** A tomb that nobody has entered for two thousand years is opened on television. Somebody lives in it. */
export class Level_110 extends Level_12 {
  override twins = ['绿胶鞋'];
}
