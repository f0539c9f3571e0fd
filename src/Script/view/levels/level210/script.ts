import type { Node } from '#engine';
import { Level_194 } from '#script/view/kinds/FindPicture/forms.ts';

/** What stands behind which door. */
const BEHIND: Record<string, string> = { 马桶: '开门1', 高跟鞋: '开门3', 狗撒尿: '开门4' };

/** Four doors of a public toilet. Behind one there is somebody. */
export class Level_210 extends Level_194 {
  protected override setUp(): void {
    for (const n of [1, 3, 4]) {
      this.button(`关门${n}`, (door) => {
        const open = this.swing(door, n);
        this.scheduleOnce(() => void (open.active = false), 0.2);
      });
    }
    this.button('关门2', (door) => {
      const open = this.swing(door, 2);
      this.PlaySound('女声');
      this.scheduleOnce(() => {
        open.active = false;
        door.active = true;
      }, 1);
    });
  }

  private swing(door: Node, n: number): Node {
    const open = this.part(`开门${n}`);
    door.active = false;
    open.active = true;
    return open;
  }

  /** The tap that opens a door does not find what is behind it as well. */
  override OnAnswer(answer: Node): boolean {
    const door = BEHIND[answer.name];
    return !(door && this.part(door).active) && super.OnAnswer(answer);
  }
}
