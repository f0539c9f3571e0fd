import { shakeHead } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** Where the comic is out of the bag. */
const OUT = 180;

/** The class teacher looks through the back door. A comic must be pulled out of its bag before it counts. */
export class Level_114 extends Level_215 {
  protected override setUp(): void {
    this.ignoreTaps('书包', '漫画书盖');
    const comic = this.part('漫画书');
    const inBag = comic.x;
    const prop = this.prop(comic, {
      moved: (dx) => {
        if (comic.x > OUT) comic.x = Math.min(inBag, Math.max(OUT, comic.x + dx));
      },
      tap: () => {
        if (comic.x > OUT) return void comic.run(shakeHead()); // it wants to be pulled out
        prop.disable();
        this.OnAnswer(comic);
      },
    });
  }
}
