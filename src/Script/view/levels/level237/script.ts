import type { Vec2 } from '#engine';
import { FrameFind } from '#script/view/kinds/MultiViewFind/FrameFind.ts';

/** A great magician, until one looks closely, takes a photo or holds a mirror behind him. */
export class Level_237 extends FrameFind {
  protected override setUp(): void {
    this.decorations = [...this.decorations, '基础底', '带眼睛的柜门'];
  }

  /** Whoever suspects something before he has the glass is told what he lacks. */
  protected override missed(at: Vec2): void {
    super.missed(at);
    if (this.props.isLocked(0)) this.ShowTips('离得远，看不清。台上好像有个放大镜？');
  }
}
