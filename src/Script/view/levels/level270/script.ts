import { type Node, Skeleton } from '#engine';
import { growCloseUp } from '#script/view/base/closeUp.ts';
import { showOnly } from '#script/view/base/moves.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** The oil lies so many blows deep, and a blow takes so many seconds. */
const [BLOWS, BLOW] = [3, 0.7];

/** The home village after ten years. Its shop is on the web, and whoever digs for potatoes strikes oil. */
export class Level_270 extends Level_194 {
  /** The farmer is in the middle of a blow. */
  IsPlayAni = false;
  private blows = 0;
  private pageSeen = false;

  override OnAnswer(answer: Node): boolean {
    if (answer.name === '网店' && !this.pageSeen) this.showPage(answer);
    else if (answer.name === '挖石油' && (this.blows < BLOWS || this.IsPlayAni)) this.dig();
    else return super.OnAnswer(answer);
    return false;
  }

  private showPage(shop: Node): void {
    growCloseUp(this.part('新农村网页'), {
      to: 0.4,
      seconds: 0.2,
      closed: () => {
        this.pageSeen = true;
        this.OnAnswer(shop);
      },
    });
  }

  private dig(): void {
    if (this.IsPlayAni) return;
    this.IsPlayAni = true;
    const farmer = this.part('挖石油人物');
    const struck = ++this.blows === BLOWS;
    farmer.need(Skeleton).play('Move', 1);
    showOnly(this.part('坑'), this.blows);
    if (struck) this.ignoreTaps(farmer);
    this.scheduleOnce(() => {
      this.IsPlayAni = false;
      farmer.need(Skeleton).play(struck ? 'Rich' : 'Idle');
      farmer.child('石油').active = struck;
    }, BLOW);
  }
}
