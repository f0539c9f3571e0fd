import { fadeTo, sequence, wait } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';

/** It is not bright enough yet, and goes out again. */
const FLICKER = sequence(
  wait(0.4),
  fadeTo(0.1, 60),
  fadeTo(0.1, 255),
  wait(0.3),
  fadeTo(0.1, 60),
  fadeTo(0.1, 200),
  fadeTo(0.4, 0),
);

/** Heroes work the harbour's night shift. The lighthouse calls one more, at the second tap. */
export class Level_120 extends Level_215 {
  override titles = { 猪头: '八戒兼职' };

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
          beam.run(FLICKER);
          return;
        }
        lighthouse.retire();
        beam.stop();
        beam.opacity = 255;
        beam.scaleX = 1.45;
        fadeIn(this.part('蝙蝠印记'), 0.5);
      },
    });
  }
}
