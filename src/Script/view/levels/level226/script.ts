import { call, type Node, wait } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** Who keeps which door shut. */
const BEHIND = { 门2: '奇怪的姿势', 门3: '大叔躲闪摇' };

/** The queue for a festival's toilets does not move: nobody inside is using one. */
export class Level_226 extends Level_194 {
  protected override setUp(): void {
    for (const [name, who] of Object.entries(BEHIND)) this.button(name, (door) => this.open(door, who), true);
    this.button('营业中', (sign) => this.findShop(sign), true);
  }

  private open(door: Node, who: string): void {
    showOnly(door, '开');
    this.scheduleOnce(() => void (this.part(who).active = true), 0.5);
  }

  private findShop(sign: Node): void {
    this.OnAnswer(sign);
    this.scheduleOnce(() => this.button('门1', (door) => this.peek(door)), 0.5);
  }

  /** The barber slams his door again. */
  private peek(door: Node): void {
    door.stop();
    showOnly(door, '开');
    door.run(
      wait(0.2),
      call(() => {
        showOnly(door, '关');
        this.PlaySound('哎呀');
      }),
    );
  }
}
