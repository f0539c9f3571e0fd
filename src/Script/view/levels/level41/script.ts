import { Level_12 } from '#script/view/kinds/FindPicture/forms.ts';

/** What the inspector says of these, a moment after he has found them. */
export const REMARKS = {
  鲱鱼罐头: '别开！开了整条街都得搬家！',
  恒河水: '什么进口神水，这是老板涮拖把的水！',
  麻辣毛蛋: '这毛蛋，怎么还真长毛了？',
};

/** The fridge of the night market's worst stall is inspected. */
export class Level_41 extends Level_12 {
  override titles = { 恒河水: '神水', 鼠条三明治: '鼠条\n三明治' };

  protected override setUp(): void {
    for (const name of Object.keys(REMARKS)) {
      this.part(name).once('found', () => this.timeline([[0.8, () => this.sayLine(name)]]));
    }
  }
}
