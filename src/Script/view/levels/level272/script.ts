import { forever, moveBy, type Node, quadIn, quadOut, Skeleton, scaleTo, sequence, together, turnBy } from '#engine';
import { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { fixture, rag } from '#script/view/kinds/DebtLevel/tools.ts';
import debt, { guests } from './data.ts';

/** A bill for ten skewers. The stall looks better from afar than through a magnifying glass. */
export class Level_272 extends DebtLevel {
  override debt = debt;
  override keepsFinds = true;
  /** The guest who was asked first. */
  private first = '';
  private dancing = false;

  protected override setUp(): void {
    this.pass('镜中老板', '镜片');
    rag(this, '抹布', { 良心烧烤: '坑人烧烤', 干净的锅: '没洗过的锅' }, true);
    fixture(this, '缺斤少两', '秤盘', (scale) => this.tumble(scale));
    this.button('音响', () => this.dance());
    this.part('头皮屑').once('found', () => this.pass('音响'));
    this.part('镜中老板').on('seen', this.calmDown, this);
  }

  private tumble(scale: Node): void {
    const jump = sequence(moveBy(0.25, 0, 200, quadOut), moveBy(0.25, 0, -200, quadIn));
    scale.run(together(jump, turnBy(0.5, 1440)));
  }

  /** Music makes the cook shake his head, and then it snows on the food. */
  private dance(): void {
    if (this.dancing) return;
    this.dancing = this.part('头皮屑').active = this.part('飘雪').active = true;
    for (const cook of this.cooks) cook.play('甩头');
    this.part('音响').run(forever(sequence(scaleTo(0.5, 1.1), scaleTo(0.5, 1))));
    this.voice.effect('躲闪');
  }
  private calmDown(): void {
    if (!this.dancing) return;
    this.dancing = this.part('头皮屑').active = this.part('飘雪').active = false;
    for (const cook of this.cooks) cook.play('站着');
    this.part('音响').stop();
    this.voice.stop('躲闪');
  }
  /** The one that everybody sees, and the one in the glass. */
  private get cooks(): readonly Skeleton[] {
    return ['老板', '镜中老板'].map((name) => this.part(name).need(Skeleton));
  }

  /** Nobody dances while there is something to hear. */
  override say(line: string): number {
    this.calmDown();
    const seconds = super.say(line);
    const [, inGlass] = this.cooks;
    if (inGlass?.node.active && this.speakers[line] === '老板') this.lines.speak(inGlass, seconds);
    return seconds;
  }
  protected override reply(name: string): string | undefined {
    if (!(name in guests)) return super.reply(name);
    this.first ||= name;
    return guests[this.first]?.[name];
  }
}
