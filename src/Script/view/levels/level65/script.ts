import { moveBy, type Node } from '#engine';
import { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';

/** Mid-Autumn night: the moon has locked itself in. The key is in a mooncake. */
export class Level_65 extends Level_215 {
  override says = { 月亮: '再睡五分钟' };

  protected override setUp(): void {
    this.pass('窗户');
    this.part('钥匙').once('found', (key: Node) => {
      this.prop(key, { drag: true, drop: { on: this.part('锁'), within: 80, do: () => this.unlock(key) } });
    });
  }

  private unlock(key: Node): void {
    for (const falling of [key, this.part('锁')]) falling.run(moveBy(0.6, 0, -250));
    this.part('窗户').active = false;
    this.part('月亮').active = true;
    this.timeline([
      [0, () => this.voice.play('开锁')],
      [0.5, () => this.voice.play('锁掉落')],
    ]);
  }
}
