import type { Node } from '#engine';
import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** The space station's crew is not alone. Who whistles out there gets company. */
export class Level_221 extends Level_12 {
  protected override setUp(): void {
    this.part('吹口哨').once('found', (whistler: Node) => {
      const [company] = whistler.children;
      this.PlaySound('恐怖口哨');
      this.delayTime = 6;
      if (company) company.active = true;
    });
  }
}
