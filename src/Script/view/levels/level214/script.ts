import { call } from '#engine';
import { pulses } from '#script/view/base/moves.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** So many wobbles bring her out. One that a tap cuts short does not count. */
const WOBBLES = 3;

/** A laundrette at midnight. Somebody is washing her hair in the drum that is out of order. */
export class Level_214 extends Level_194 {
  protected override setUp(): void {
    let wobbles = 0;
    this.button('滚筒', (drum) => {
      drum.stop();
      drum.setScale(1).run(
        pulses(),
        call(() => {
          if (++wobbles < WOBBLES) return;
          this.removeButton(drum);
          this.part('洗头女鬼').active = true;
        }),
      );
    });
  }
}
