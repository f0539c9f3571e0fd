import { fadeIn } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** The twelve signs have gone camping. Only the Archer has stayed among the stars, until they are joined up. */
export class Level_73 extends Level_215 {
  protected override setUp(): void {
    this.part('社牛').once('found', () => this.PlaySound('社牛'));
    const stars = this.prop('星空', {
      tap: () => {
        this.part('星空/连线').active = true;
        stars.disable();
        fadeIn(this.part('射手座'), 0.5);
        this.PlaySound('星空');
      },
    });
  }
}
