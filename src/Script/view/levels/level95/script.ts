import { moveBy, moveTo, together, turnBy } from '#engine';
import { startle } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

const SLAPS = 3;

/** A village where nothing may turn into a spirit, and everything has. One hides under a hat, one in a horse. */
export class Level_95 extends Level_215 {
  protected override setUp(): void {
    const hat = this.part('帽子');
    const cover = this.prop(hat, {
      tap: () => {
        cover.disable();
        hat.run(together(moveBy(1, 0, -500), turnBy(1, 1440)));
        this.part('精神小伙').active = true;
      },
    });

    const rump = this.part('马屁');
    let slaps = 0;
    const horse = this.prop(rump, {
      tap: () => {
        if (++slaps < SLAPS) return void rump.run(startle());
        horse.disable();
        rump.children[0]?.children[0]?.run(moveTo(0.5, 45, 0));
        this.part('马屁精').active = true;
        this.PlaySound('pi');
      },
    });
  }
}
