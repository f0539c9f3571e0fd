import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** The imperial examination has cheats from another age. Whom the telephone has called looks over the wall once it is found. */
export class Level_152 extends Level_12 {
  protected override setUp(): void {
    this.part('手机').once('found', () => {
      this.part('场外援助').active = true;
    });
  }
}
