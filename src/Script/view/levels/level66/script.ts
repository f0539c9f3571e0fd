import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** In a single man's photos everything is in love but him. What stands there as a couple is found as one. */
export class Level_66 extends Level_12 {
  override twins = ['拖鞋', '秋裤', '圣诞树', '沙发'];
}
