import type { Node } from '#engine';
import { Speech } from '#script/view/base/Speech.ts';
import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** How many seconds the coin ride sings. */
export const DITTY = 4;
export const SONG = '摇呀摇，摇呀摇，老板也是乖宝宝！';

/** It is children's day at the fair, and ten grown-ups have slipped in. */
export class Level_163 extends Level_12 {
  bubble!: Node;

  protected override setUp(): void {
    this.part('摇摇车').once('found', (ride: Node) => {
      this.PlaySound('摇摇车');
      new Speech(this, this.node, this.bubble, null, 4).say(ride, SONG, DITTY, null);
      this.delayTime = DITTY;
    });
  }
}
