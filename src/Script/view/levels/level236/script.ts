import { moveBy, quadIn, Skeleton } from '#engine';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { Level_236 } from '#script/view/kinds/DebtLevel/Level_236.ts';
import { FEE_END, feeSlot, medicalFee } from '#script/view/kinds/DebtLevel/stories/medicalFee.ts';
import { spend } from '#script/view/kinds/DebtLevel/tools.ts';

/** A master whom no blade can harm has been floored by a noodle cook. He would not like that to get about. */
export class NoodleYard extends Level_236 {
  override finder = '大师';
  override end = FEE_END;

  protected override setUp(): void {
    const wife = this.part('大嫂').need(Skeleton);
    const worn = ['大嫂穿过的丝袜', '大嫂穿过的丝袜2'].map((name) => this.part(name));
    const bare = (): boolean => !worn.some(({ active }) => active);
    const putOn = (): void => {
      const next = worn.find((stocking) => !stocking.child('Circle').active);
      if (next) next.active = true;
      wife.play('daiji2', 0);
    };
    medicalFee(this);
    this.part('轻功钢丝').once('found', () => this.land());
    this.ignoreTaps('大嫂的腿');
    for (const stocking of worn) stocking.once('found', () => wife.play('daiji1', 0));
    const brew = (): void => this.swap('ad钙', '丝袜奶茶');
    for (const stocking of ['丝袜1', '丝袜2']) spend(this, stocking, ['大嫂的腿', putOn, bare], ['ad钙', brew]);
  }

  /** Without his wire he has to stand like everybody else. */
  private land(): void {
    this.part('钢丝').active = false;
    this.part('大师').run(moveBy(0.3, 0, -70, quadIn));
  }

  protected override slotName({ name }: PriceEntry): string {
    return name.startsWith('丝袜') ? name.replace(/\d$/, '') : feeSlot(name);
  }
}
