import type { Node } from '#engine';
import { growCloseUp } from '#script/view/base/closeUp.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** The doctor has ordered rest. From the sofa, with the cuff on, one sees why the reading will not come down. */
export class Level_274 extends Level_194 {
  protected override setUp(): void {
    this.button('手机', () => this.readChat(), true);
    this.button('天花板', (ceiling) => this.breakThrough(ceiling), true);
  }

  private readChat(): void {
    const stickers = this.part('表情包轰炸');
    growCloseUp(this.part('手机屏幕'), {
      to: 0.7,
      closed: () => {
        this.OnAnswer(stickers);
        stickers.active = true;
      },
    });
  }

  private breakThrough(ceiling: Node): void {
    showOnly(ceiling, '窟窿');
    this.scheduleOnce(() => void (this.part('弄坏天花板').active = true), 0.5);
  }
}
