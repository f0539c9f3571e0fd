import { Skeleton } from '#engine';
import { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { FEE_END, feeSlot, medicalFee } from '#script/view/kinds/DebtLevel/stories/medicalFee.ts';
import { spend } from '#script/view/kinds/DebtLevel/tools.ts';

/** He has been hit and wants to be paid for it. He is in better health than he says. */
export class Level_242 extends DebtLevel {
  override finder = '赖哥';
  override inTurn = { 丝袜: ['袜子', '袜子2'] };
  override end = FEE_END;

  protected override setUp(): void {
    medicalFee(this);
    for (const stocking of ['丝袜1', '丝袜2']) spend(this, stocking, ['ad钙', () => this.swap('ad钙', '奶茶')]);
    this.part('大嫂穿过的丝袜').once('found', () => this.part('大嫂').need(Skeleton).play('daiji1', 0));
  }

  protected override slotName({ name }: PriceEntry): string {
    return feeSlot(name);
  }
}
