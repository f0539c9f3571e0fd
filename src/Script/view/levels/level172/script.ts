import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** The security check. One stowaway sits in a pocket, and cannot be reached until that is opened. */
export class Level_172 extends Level_52 {
  protected override setUp(): void {
    this.ignoreTaps('开');
    const pocket = this.prop('口袋', {
      tap: () => {
        pocket.disable();
        this.part('口袋/合').active = false;
        this.part('开').active = true;
      },
    });
  }
}
