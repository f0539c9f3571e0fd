import { Sprite } from '#engine';
import { Level_12 } from '#script/view/kinds/FindPicture/variants.ts';

/** A famous pink beach, and what goes on just outside the photo. Without her filter the model is somebody else. */
export class Level_72 extends Level_12 {
  protected override setUp(): void {
    const filter = this.part('网红滤镜');
    filter.once('found', () => void (filter.need(Sprite).enabled = false));
  }
}
