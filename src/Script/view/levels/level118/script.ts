import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** A childhood of the nineties lies about on a school desk of today, and plays in the yard beyond it. */
export class Level_118 extends Level_12 {
  override twins = ['橡皮筋'];

  protected override setUp(): void {
    const drill = this.part('广播体操');
    const dance = drill.need(Wobble);
    drill.once('found', () => {
      this.PlaySound('广播体操');
      this.delayTime = 12;
      Object.assign(dance, { turn: 5, rise: 16, seconds: 1.2 });
    });
  }
}
