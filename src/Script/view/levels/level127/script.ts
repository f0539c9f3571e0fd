import { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';
import { ZhiBoJian } from './ZhiBoJian.ts';

export { ZhiBoJian };

export const THANKS = '谢谢大哥的火箭！';

/** A streamer's show falls to pieces, and on the crew's tablet her granny gets the rockets. */
export class Level_127 extends Level_215 {
  override titles = { 平板: '奶奶带货' };

  protected override setUp(): void {
    const tablet = this.prop('平板', {
      tap: () => {
        tablet.retire();
        this.OnAnswer(this.part('平板'));
        const stream = this.part('zhiBoJian');
        stream.active = true;
        stream.need(ZhiBoJian).StartSet((rocket) => {
          if (this.OnAnswer(rocket)) this.PlaySound(THANKS);
        });
        this.delayTime = 8;
      },
    });
  }
}
