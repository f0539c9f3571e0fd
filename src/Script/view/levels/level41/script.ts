import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** What the inspector says of these, a moment after he has found them. */
export const REMARKS = {
  鲱鱼罐头: '千万别开！',
  恒河水: '这是涮拖把的水！',
  麻辣毛蛋: '怎么还真长毛了？',
};

/** The fridge of the night market's worst stall is inspected. */
export class Level_41 extends Level_12 {
  protected override setUp(): void {
    for (const name of Object.keys(REMARKS)) {
      this.part(name).once('found', () => this.scheduleOnce(() => this.PlaySound(name), 0.8));
    }
  }
}
