import { fadeOut } from '#script/view/base/moves.ts';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** A zoo that has saved on the animals. The tiger comes off when one swipes it. */
export class Level_188 extends Level_52 {
  override twins = ['绿胶鞋'];

  protected override setUp(): void {
    const tiger = this.part('老虎');
    const tear = (): void => {
      poster.disable();
      fadeOut(tiger, 0.25);
      this.part('纸老虎').active = true;
      this.PlaySound('撕开');
    };
    const poster = this.prop(tiger, { swipe: { way: 'any', over: 80, do: tear } });
  }
}
