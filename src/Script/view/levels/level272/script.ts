import { call, moveBy, type Node, quadIn, quadOut, Skeleton, sequence, together, turnBy } from '#engine';
import { beat } from '#script/view/base/moves.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import { rag } from '#script/view/kinds/DebtLevel/tools.ts';

const GUESTS = ['大壮', '小美'];
/** He himself, and as the glass shows him. */
const COOKS = ['老板', '老板放大镜下'];

/** A bill for ten skewers. The stall looks better from afar than through a magnifying glass. */
export class Level_272 extends PictureDebt {
  /** The guest who was asked first. */
  private first = '';
  private dancing = false;

  override onLoad(): void {
    super.onLoad();
    if (this.lens) this.lens.looksAfter = 0.5;
  }
  protected override setUp(): void {
    this.ignoreTaps('老板放大镜下', '烧烤摊透明 copy');
    rag(this, '抹布', ['坑人烧烤', '没洗过的锅'], true);
    this.button('缺斤少两', (scale) => (scale.child('反').active ? this.OnAnswer(scale) : this.tumble(scale)));
    this.button('音响', () => this.dance());
    this.part('头皮屑').once('found', () => this.part('音响').offOwner(this));
    this.part('老板放大镜下').on('seen', () => {
      this.calmDown();
      for (const cook of COOKS) this.part(cook).need(Skeleton).play('daiji', 0);
    });
  }

  /** The scale loses its meat, and shows what weighs so much. */
  private tumble(scale: Node): void {
    const trick = scale.child('反');
    const jump = sequence(moveBy(0.25, 0, 200, quadOut), moveBy(0.25, 0, -200, quadIn));
    const land = (): void => {
      scale.angle = 0;
      scale.child('正').active = false;
      trick.opacity = 255;
    };
    trick.active = true;
    trick.opacity = 0;
    scale.run(together(jump, turnBy(0.5, 1440)), call(land));
    this.PlaySound_Other('秤盘');
  }

  /** Music makes the cook shake his head, and then it snows on the food. */
  private dance(): void {
    if (this.dancing) return;
    this.snow(true);
    this.part('音响').run(beat(0.5, 1.1));
    this.PlaySound_Other('躲闪');
  }
  private calmDown(): void {
    if (!this.dancing) return;
    this.snow(false);
    this.part('音响').stop();
    this.voice.stop('躲闪');
  }
  private snow(falls: boolean): void {
    this.dancing = this.part('头皮屑').active = this.part('toupixie').active = falls;
    for (const cook of COOKS)
      this.part(cook)
        .need(Skeleton)
        .play(falls ? 'dou' : 'daiji', 0);
  }

  /** Nobody dances while there is something to hear; and the cook in the glass talks along. */
  override ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    this.calmDown();
    super.ShowQiPaoKuang(who, text, voiced);
    const inGlass = this.part('老板放大镜下');
    if (who === '老板' && inGlass.active) this.dialogue.speech.speak(inGlass.need(Skeleton), this.lengthOf(text));
  }
  override OnAnswer(thing: Node): boolean {
    if (GUESTS.includes(thing.name)) this.first ||= thing.name;
    return super.OnAnswer(thing);
  }
  protected override replyOf(name: string): string {
    return super.replyOf(name) + (GUESTS.includes(name) && this.first === '小美' ? '1' : '');
  }
}
