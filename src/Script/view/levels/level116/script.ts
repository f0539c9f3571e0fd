import { fadeTo, type Node } from '#engine';
import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** The fairies take every word of their computer class literally. Behind the curtain the machine starts up. */
export class Level_116 extends Level_12 {
  protected override setUp(): void {
    this.part('幕布').once('found', (curtain: Node) => {
      this.PlaySound('开机xp');
      curtain.stop();
      curtain.run(fadeTo(0.5, 0));
      this.delayTime = 7;
    });
  }
}
