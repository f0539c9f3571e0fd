import { to } from '#engine';
import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** The last bus, whose mirror knows better. Somebody has left his burial shoes with the lost property. */
export class Level_192 extends Level_52 {
  protected override setUp(): void {
    const draw = (): void => {
      curtain.disable();
      this.part('帘子').run(to(0.5, { scaleX: 0 }));
      this.part('寿鞋').active = true;
    };
    const curtain = this.prop('帘子', { swipe: { way: 'left', over: 50, do: draw } });
  }
}
