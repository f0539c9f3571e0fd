import { distance, type Node } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** The locker senses the card so far away. */
const SENSES = 100;

/** A gym in which nobody trains. The card that has hardly been used still opens its locker. */
export class Level_153 extends Level_215 {
  override twins = ['瑜伽裤', '运动鞋'];

  protected override setUp(): void {
    const [card, door] = [this.part('电子卡'), this.part('柜门')];
    const signal = card.child('信号');
    let locked = true;
    const putBack = (): void => {
      prop.goHome();
      signal.active = false;
    };
    const prop = this.prop(card, {
      drag: true,
      back: true,
      pressed: () => (signal.active = true),
      moved: () => {
        if (!locked || distance(card, door) >= SENSES) return;
        locked = false;
        putBack();
        this.unlock(door);
      },
      tap: () => {
        this.OnAnswer(card);
        putBack();
      },
      missed: putBack,
    });
    this.ignoreTaps(door);
  }

  private unlock(door: Node): void {
    this.PlaySound('感应');
    this.scheduleOnce(() => {
      this.PlaySound('开门');
      showOnly(door, 1);
      this.part('健身背包').active = true;
    }, 0.2);
  }
}
