import { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';
import { ZhiBoJian } from './ZhiBoJian.ts';

export { ZhiBoJian };

/** A streamer's room falls to pieces, and on her tablet her granny gets the rockets. */
export class Level_127 extends Level_215 {
  override says = { 火箭: '谢谢大哥的火箭!' };

  protected override setUp(): void {
    const tablet = this.prop('平板', {
      tap: () => {
        tablet.retire();
        this.find(this.part('平板'));
        const stream = this.part('zhiBoJian');
        stream.active = true;
        stream.need(ZhiBoJian).startSet(this, (rocket) => this.find(rocket));
        this.holdWin(8);
      },
    });
  }
}
