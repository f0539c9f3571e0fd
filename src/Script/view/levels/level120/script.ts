import { fadeIn } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** Heroes work the harbour's night shift. The lighthouse calls one more, at the second tap. */
export class Level_120 extends Level_215 {
  protected override setUp(): void {
    this.part('猪头').once('found', () => {
      this.PlaySound('猪头');
      this.delayTime = 3;
    });

    const beam = this.part('灯塔').child('光束');
    const lighthouse = this.prop('灯塔', {
      tap: () => {
        if (!beam.active) {
          beam.active = true;
          return;
        }
        lighthouse.disable();
        beam.scaleX = 1.45;
        fadeIn(this.part('蝙蝠印记'), 0.5);
      },
    });
  }
}
