import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** New Year's Eve in the round house: grandpa has hung everything up without his glasses. */
export class Level_106 extends Level_12 {
  override twins = ['春联'];
}
