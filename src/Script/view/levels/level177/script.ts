import { clamp } from '#engine';
import { beckon } from '#script/view/base/moves.ts';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** So far a push takes the pillow to the left, and down. */
const [FAR, DOWN] = [200, 75];

/** Too ill for school, on the day of the exam. It takes two pushes to get the spare pillow off what it hides. */
export class Level_177 extends Level_52 {
  protected override setUp(): void {
    const pillow = this.part('枕头').child('枕芯');
    let { x, y } = pillow;
    let pushes = 0;
    const slide = (way: number): void => void pillow.setPosition(x - way, y - (way * DOWN) / FAR);
    const invite = (): void => void this.part('枕头').run(beckon(-60, -20));
    const push = (): void => {
      slide(FAR);
      ({ x, y } = pillow);
      if (++pushes < 2) invite();
      else {
        prop.disable();
        this.part('充电器').active = true;
      }
    };
    const prop = this.prop('枕头', {
      moved: (dx) => slide(clamp(x - pillow.x - dx, 0, FAR)),
      swipe: { way: 'left', over: 50, do: push },
      missed: () => {
        slide(0);
        invite();
      },
    });
  }
}
