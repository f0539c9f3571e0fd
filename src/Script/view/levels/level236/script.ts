import { Skeleton } from '#engine';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { Level_236 } from '#script/view/kinds/DebtLevel/Level_236.ts';
import { FEE_END, feeSlot, medicalFee } from '#script/view/kinds/DebtLevel/stories/medicalFee.ts';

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
    this.pass('大嫂的腿');
    for (const stocking of worn) stocking.once('found', () => wife.play('daiji1', 0));
    for (const name of ['丝袜1', '丝袜2']) {
      const stocking = this.part(name);
      const spent = (use: () => void) => (): void => {
        stocking.active = false;
        use();
      };
      this.carry(name, {
        tap: () => this.OnAnswer(stocking),
        drop: [
          { on: this.part('大嫂的腿'), when: bare, do: spent(putOn) },
          { on: this.part('ad钙'), do: spent(() => this.swap('ad钙', '丝袜奶茶')) },
        ],
      });
    }
  }

  protected override slotName({ name }: PriceEntry): string {
    return name.startsWith('丝袜') ? name.replace(/\d$/, '') : feeSlot(name);
  }
}
