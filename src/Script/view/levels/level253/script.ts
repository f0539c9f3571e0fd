import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** A night train whose passengers have made themselves at home. One pot of noodles is too full for its lid. */
export class Level_253 extends Level_194 {
  protected override setUp(): void {
    const lid = this.part('盖');
    this.prop(lid, {
      tap: () => {
        lid.active = false;
        this.scheduleOnce(() => void (this.part('佛跳墙泡面').active = true), 0.5);
      },
    });
  }
}
