import type { Node } from '#engine';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** What stands behind which door. */
const BEHIND: Record<string, number> = { 马桶: 1, 高跟鞋: 3, 狗撒尿: 4 };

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

  /** Nothing is found through a door, not even by the tap that opens it. */
  override OnAnswer(answer: Node): boolean {
    const n = BEHIND[answer.name];
    const covered = n && (this.part(`关门${n}`).active || this.part(`开门${n}`).active);
    return !covered && super.OnAnswer(answer);
  }
}
