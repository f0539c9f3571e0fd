import { type TouchEvent, to } from '#engine';
import { ClickType } from '#script/view/base/PictureViewport.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';
import type { Prop } from '#script/view/kinds/FindPicture/Prop.ts';

/** Only a move to the right of more than this stirs the curtain; beyond that angle it flies up. */
const [BRISK, FLIES] = [5, 15];

/** Two aunties share a secret, and the whole village listens: one from behind the door curtain. */
export class Level_53 extends Level_215 {
  private curtain!: Prop;

  protected override setUp(): void {
    this.curtain = this.prop('窗帘', {});
  }

  override onChildTouchMove({ currentTarget, touch }: TouchEvent): void {
    if (this.clickType !== ClickType.holding || touch.dx <= BRISK) return;
    const cloth = currentTarget.child('帘布');
    cloth.angle += touch.dx;
    if (cloth.angle <= FLIES) return;
    this.curtain.retire();
    cloth.run(to(0.5, { angle: -100 }));
    this.part('垂帘听政').active = true;
  }
}
