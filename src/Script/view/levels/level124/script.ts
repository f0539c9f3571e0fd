import { moveTo } from '#engine';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** A costume drama full of gaffes. The third slap knocks the braces out of the envoy's mouth. */
export class Level_124 extends Level_215 {
  protected override setUp(): void {
    this.prop('曹操', { tap: () => this.PlaySound('曹操') });

    let slaps = 0;
    this.prop('巴掌', {
      tap: () => {
        this.slap();
        if (++slaps !== 3) return;
        const [hand, braces] = [this.part('巴掌'), this.part('牙套')];
        const { x, y } = braces;
        braces.setPosition(hand.x + 140, hand.y + 10).active = true; // out of his mouth
        braces.run(moveTo(0.2, x, y));
      },
    });
  }

  private slap(): void {
    this.PlaySound('甩耳光');
    this.Shake(this.part('巴掌'));
    this.ErGuangGuan();
    this.unschedule(this.ErGuangKai);
    this.unschedule(this.ErGuangGuan);
    this.scheduleOnce(this.ErGuangKai, 0.1);
    this.scheduleOnce(this.ErGuangGuan, 0.3);
  }
  /** Shows the blow. */
  ErGuangKai(): void {
    for (const part of this.part('巴掌').children) part.active = true;
  }
  /** Hides it again. */
  ErGuangGuan(): void {
    for (const part of this.part('巴掌').children) part.active = false;
  }
}
