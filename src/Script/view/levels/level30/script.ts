import type { Node } from '#engine';
import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** The court sits for its portrait, and somebody has brought things from a later age. */
export class Level_30 extends Level_12 {
  override twins = ['切尔西'];

  protected override card({ name }: Node): { name: string; nameLabel: string } {
    return { name, nameLabel: name === '皇上' ? '皇阿玛' : name };
  }
}
