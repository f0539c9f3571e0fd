import { pagesOf } from '#script/view/kinds/FindPicture/parts/pages/pagesOf.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** What lies on the desk, and the page that shows it from close by. */
const PAGES = { poss机: 'poss单大', 食谱: '食谱大', 诊断书: '诊断书大', 诊疗卡: '诊疗卡大' };

/** The miracle doctor's desk: his papers count as answers, and can be read again and again. */
export class Level_195 extends Level_215 {
  protected override setUp(): void {
    const read = pagesOf(this);
    this.part('poss机').once('found', () => void (this.part('poss机/小票').active = true));
    for (const [thing, page] of Object.entries(PAGES)) {
      this.prop(thing, {
        tap: () => {
          read(page);
          this.OnAnswer(this.part(thing));
        },
      });
    }
  }
}
