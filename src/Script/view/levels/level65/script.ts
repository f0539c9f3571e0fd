import { moveBy, type Node } from '#engine';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** Mid-Autumn night: the moon has locked itself in. The key is in a mooncake. */
export class Level_65 extends Level_215 {
  protected override setUp(): void {
    this.ignoreTaps('窗户');
    const lock = this.part('锁');
    this.part('钥匙').once('found', (key: Node) =>
      this.prop(key, { drag: true, drop: { on: lock, within: 80, do: () => this.unlock(key, lock) } }),
    );
  }

  private unlock(key: Node, lock: Node): void {
    for (const falling of [key, lock]) falling.run(moveBy(0.6, 0, -250));
    this.part('窗户').active = false;
    this.part('月亮').active = true;
    this.PlaySound('开锁');
    this.scheduleOnce(() => this.PlaySound('锁掉落'), 0.5);
  }
}
