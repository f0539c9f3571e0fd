import { scaleTo } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';

/** Seconds in which the water falls. */
const FALLS = 2.5;

/** Five anglers catch everything but fish, and one of them the plug of the reservoir. */
export class Level_212 extends FindPicture {
  protected override setUp(): void {
    this.pass('水位', '漩涡');
    this.part('水库塞子').once('found', () => {
      this.delayTime = FALLS;
      this.PlaySound('马桶抽水');
      fadeIn(this.part('漩涡'), 0.3);
      this.write(this.part('使劲的'), '谁把水放了？！');
      const bank = this.part('水位');
      bank.setScale(1, 0).active = true;
      bank.run(scaleTo(FALLS, 1, 1));
    });
  }
}
