import { FrameFind } from '#script/view/kinds/MultiViewFind/FrameFind.ts';

/** A great magician, until one looks closely, takes a photo or holds a mirror behind him. */
export class Level_237 extends FrameFind {
  protected override setUp(): void {
    this.decorations = [...this.decorations, '基础底', '带眼睛的柜门'];
  }
}
