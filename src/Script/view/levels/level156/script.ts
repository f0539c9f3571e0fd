import { Level_52 } from '#script/view/kinds/FindPicture/variants.ts';

/** The feast at Hongmen, from the seat of the guest who is not meant to leave. One sleeve is far too long. */
export class Level_156 extends Level_52 {
  protected override setUp(): void {
    const pull = (): void => {
      sleeve.disable();
      this.part('袖子').active = false;
      this.part('青龙匕首').active = true;
    };
    const sleeve = this.prop('袖子', { swipe: { way: 'any', over: 100, do: pull } });
  }
}
