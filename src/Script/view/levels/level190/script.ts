import { showOnly } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** A wedding procession comes out of the fog. The money in its red envelope is for the dead. */
export class Level_190 extends Level_215 {
  protected override setUp(): void {
    const open = (): void => {
      showOnly(this.part('红包'), '拆开');
      envelope.disable();
      this.part('礼金纸钱').active = true;
    };
    const envelope = this.prop('红包', { swipe: { way: 'up', over: 50, do: open } });
  }
}
