import { to } from '#engine';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** Only a move to the right of more than this stirs the curtain; beyond that angle it flies up. */
const [BRISK, FLIES] = [5, 15];

/** Two aunties share a secret, and the whole village listens: one from behind the door curtain. */
export class Level_53 extends Level_215 {
  protected override setUp(): void {
    const cloth = this.part('窗帘').child('帘布');
    let open = 0;
    /** Shows which way it wants to go. */
    const sway = (): void => void cloth.run(to(0.2, { angle: open + FLIES }), to(0.4, { angle: open }));
    const curtain = this.prop('窗帘', {
      pressed: () => cloth.stop(),
      missed: sway,
      moved: (_x, _y, { dx }) => {
        if (dx <= BRISK) return;
        cloth.angle = open += dx;
        if (open <= FLIES) return;
        curtain.disable();
        cloth.run(to(0.5, { angle: -100 }));
        this.part('垂帘听政').active = true;
      },
    });
  }
}
