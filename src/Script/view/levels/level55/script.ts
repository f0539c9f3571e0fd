import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** The Monkey King has retired, and so have the treasures. Three taps on his head shake his staff out of his ear. */
export class Level_55 extends Level_215 {
  override twins = ['拖鞋'];

  protected override setUp(): void {
    const staff = this.part('猴头/耳朵/金箍棒');
    let taps = 0;
    const head = this.prop('猴头', {
      tap: () => {
        staff.x = 80 - 20 * ++taps;
        if (taps < 3) return;
        head.disable();
        this.part('棉签').active = true;
      },
    });
  }
}
