import { Level_12 } from '#script/view/kinds/FindPicture/forms.ts';

/** A childhood of the nineties lies about on a school desk of today, and plays in the yard beyond it. */
export class Level_118 extends Level_12 {
  override twins = ['橡皮筋'];

  protected override setUp(): void {
    this.part('广播体操').once('found', () => {
      this.PlaySound('广播体操');
      this.delayTime = 12;
    });
  }
}
