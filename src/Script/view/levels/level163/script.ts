import { Level_12 } from '#script/view/kinds/FindPicture/forms.ts';

/** How many seconds the coin ride sings. */
export const DITTY = 4;

/** It is children's day at the fair, and ten grown-ups have slipped in. */
export class Level_163 extends Level_12 {
  protected override setUp(): void {
    this.part('摇摇车').once('found', () => {
      this.PlaySound('摇摇车');
      this.delayTime = DITTY;
    });
  }
}
