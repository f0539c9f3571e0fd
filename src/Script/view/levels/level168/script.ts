/*
 * Ties the word U盘 to the plate: a drop within 100 of it runs serve, and a later tap runs find,
 * which reports the answer. Whether the stick is active is the whole state, and it decides between
 * dragging and tapping.
 */
import { moveTo } from '#engine';
import { pulses } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** A flea market whose wares spell words. One word is in two pieces: a U, and a plate. */
export class Level_168 extends Level_215 {
  protected override setUp(): void {
    const [word, plate] = [this.part('U盘'), this.part('盘子')];
    const stick = word.child('优盘');
    const serve = (): void => {
      word.y += 5;
      stick.active = true;
      word.child('磁铁').active = false;
      word.child('装盘').active = true;
      stick.run(moveTo(0.25, -90, -30), pulses());
    };
    const find = (): void => {
      prop.disable();
      this.OnAnswer(word);
    };
    const prop = this.prop(word, {
      // A getter, because the stick turns active later; a plain value would stay true and leave
      // the served word draggable.
      get drag() {
        return !stick.active;
      },
      back: true,
      drop: { on: plate, within: 100, when: () => !stick.active, again: true, do: serve },
      tap: () => stick.active && find(),
    });
    this.ignoreTaps(plate);
  }
}
