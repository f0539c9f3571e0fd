import { showOnly, startle } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

const KNOCKS = 3;
/** Pushed farther than this on the screen, the brick is gone. */
const AWAY = 200;

/** The night round finds a cell that is too well behaved. One brick of its floor sounds hollow. */
export class Level_151 extends Level_215 {
  override twins = ['人字拖'];

  protected override setUp(): void {
    const brick = this.part('砖块');
    let knocks = 0;
    let pushed = 0;
    const knock = (): void => {
      knocks++;
      brick.run(startle());
      this.PlaySound('敲地板');
    };
    const lift = (): void => {
      if (pushed > AWAY) brick.active = false;
      this.part('蓝图').active = true;
      showOnly(brick, 1);
    };
    this.prop(brick, {
      pressed: () => (pushed = 0),
      moved: (dx, _, finger) => {
        if (knocks < KNOCKS) return;
        pushed += Math.abs(finger.dx);
        brick.x += dx;
      },
      missed: () => (knocks < KNOCKS ? knock() : lift()),
    });
  }
}
