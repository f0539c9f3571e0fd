import { moveBy, type Node } from '#engine';
import { shakeHead } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';

export const YAWN = '再睡五分钟';

/** Mid-Autumn night: the moon has locked itself in. The key is in a mooncake. */
export class Level_65 extends Level_215 {
  protected override setUp(): void {
    this.pass('窗户');
    this.part('月亮').once('found', () => this.PlaySound(YAWN));
    const key = this.part('钥匙');
    this.prop(key, {
      drag: true,
      held: () => this.OnAnswer(key), // whoever drags it at once has found it too
      missed: () => this.rattle(),
      drop: { on: this.part('锁'), within: 80, do: () => this.unlock(key) },
    });
  }
  protected override tapped(thing: Node): void {
    super.tapped(thing);
    if (thing === this.part('锁')) this.rattle();
  }

  /** The lock is still shut, and says so. */
  private rattle(): void {
    if (this.part('月亮').active) return;
    this.part('锁').run(shakeHead());
    this.PlaySound_Other('点击锁');
  }

  private unlock(key: Node): void {
    for (const falling of [key, this.part('锁')]) falling.run(moveBy(0.6, 0, -250));
    this.part('窗户').active = false;
    this.part('月亮').active = true;
    this.PlaySound('开锁');
    this.scheduleOnce(() => this.PlaySound('锁掉落'), 0.5);
  }
}
