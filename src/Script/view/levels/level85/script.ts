import { pull } from '#script/view/kinds/FindPicture/pull.ts';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** The couture of this show comes from the village, down to what the star wears under his trousers. */
export class Level_85 extends Level_52 {
  protected override setUp(): void {
    const trousers = this.part('西裤');
    const long = trousers.height;
    this.ignoreTaps(trousers);
    pull(this, '搂裤腿', {
      way: 'up',
      shows: (travel) => void (trousers.height = long - travel),
      done: () => void (this.part('东北裤衩').active = true),
    });
  }
}
