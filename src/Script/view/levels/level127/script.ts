import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';
import { ZhiBoJian } from './ZhiBoJian.ts';

export { ZhiBoJian };

/** A streamer's show falls to pieces, and on the crew's tablet her granny gets the rockets. */
export class Level_127 extends Level_215 {
  protected override setUp(): void {
    const tablet = this.prop('平板', {
      tap: () => {
        tablet.disable();
        this.OnAnswer(this.part('平板'));
        const stream = this.part('zhiBoJian');
        stream.active = true;
        stream.need(ZhiBoJian).StartSet((rocket) => void this.OnAnswer(rocket));
        this.delayTime = 8;
      },
    });
  }
}
