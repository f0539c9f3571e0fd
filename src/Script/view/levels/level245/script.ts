import { showOnly } from '#script/view/base/moves.ts';
import { GlassFind } from '#script/view/kinds/MultiViewFind/GlassFind.ts';

const BUGS = '一堆恶心的虫子';

/** The new roommate is a frog, and his bag is his lunch box. */
export class Level_245 extends GlassFind {
  private bagOpen = false;

  protected override setUp(): void {
    this.decorations = [...this.decorations, '人'];
    this.button('书包', () => this.openBag(), true);
    this.warn();
  }

  private openBag(): void {
    this.bagOpen = true;
    showOnly(this.part('书包'), 1);
    this.scheduleOnce(this.viewChanged, 0.5);
  }
  protected override viewChanged(): void {
    this.part(BUGS).active = this.bagOpen;
  }
}
