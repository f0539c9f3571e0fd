import { to } from '#engine';
import { pull } from '#script/view/kinds/FindPicture/pull.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** How long the banner is when it hangs open. */
export const BANNER = 401;

/** The driving school's worst pupil has had his test, and brings his teacher a banner. It is still rolled up. */
export class Level_77 extends Level_215 {
  protected override setUp(): void {
    const unrolled = this.part('锦旗条').child('布');
    pull(this, '锦旗条', {
      way: 'down',
      shows: (travel) => void (unrolled.height = travel),
      done: (travel) => this.unfurl(travel),
    });
  }

  private unfurl(from: number): void {
    const cloth = this.part('锦旗').child('旗面');
    this.part('锦旗').active = true;
    cloth.height = from;
    cloth.run(to(0.5, { height: BANNER }));
    this.PlaySound('锦旗');
  }
}
