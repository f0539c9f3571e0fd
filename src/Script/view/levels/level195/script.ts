import { showOnly } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';

/** What lies on the desk, and the page that shows it from close by. */
const PAGES = { poss机: 'poss单大', 食谱: '食谱大', 诊断书: '诊断书大', 诊疗卡: '诊疗卡大' };

/** The miracle doctor's desk: his papers count as answers, and can be read again and again. */
export class Level_195 extends Level_215 {
  protected override setUp(): void {
    const view = this.part('otherView');
    view.on('touchend', () => void (view.active = false));
    this.part('poss机').once('found', () => void (this.part('poss机/小票').active = true));
    for (const [thing, page] of Object.entries(PAGES)) {
      this.prop(thing, {
        tap: () => {
          this.OnAnswer(this.part(thing));
          showOnly(view, page);
          view.active = true;
        },
      });
    }
  }
}
