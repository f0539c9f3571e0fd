import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** At the winter swim nearly everybody keeps warm in secret. Two padded shoes are one find. */
export class Level_140 extends Level_12 {
  override twins = ['棉鞋'];
}
