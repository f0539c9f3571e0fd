import { Skeleton } from '#engine';
import { DebtLevel, type EndForm } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { spend } from '#script/view/kinds/DebtLevel/tools.ts';

/** He has been hit and wants to be paid for it. He is in better health than he says. */
export class Level_242 extends DebtLevel {
  override finder = '赖哥';
  override inTurn = { 丝袜: ['袜子', '袜子2'] };
  override end: EndForm = { bubble: false, restartsAfter: 3 };

  protected override setUp(): void {
    this.pass('赖哥', '补墙缝', '破洞');
    hammer(this, '锤子', {
      补墙缝: { from: [50, 0], sound: '砸墙', ends: 0.6, spent: true, does: () => this.swap('补墙缝', '私房钱') },
    });
    for (const stocking of ['丝袜1', '丝袜2']) spend(this, stocking, 'ad钙', () => this.swap('ad钙', '奶茶'));
    this.part('大嫂穿过的丝袜').once('found', () => this.part('大嫂').need(Skeleton).play('daiji1', 0));
  }

  protected override slotName({ name }: PriceEntry): string {
    return name.startsWith('大嫂穿过的丝袜') ? '大嫂的丝袜' : name;
  }
}
