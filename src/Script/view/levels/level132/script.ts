import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** The straw boats borrow arrows, but the enemy has run out and shoots whatever is at hand, even both his sandals. */
export class Level_132 extends Level_12 {
  override twins = ['草鞋'];
}
