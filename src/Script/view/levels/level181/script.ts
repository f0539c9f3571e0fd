import { moveBy, type Node } from '#engine';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** The bridesmaids have locked the bride's shoe away. For a milk tea they give up the key. */
export class Level_181 extends Level_215 {
  protected override setUp(): void {
    const [door, lock] = [this.part('柜门'), this.part('锁')];
    const [drinker, key] = [this.part('喝奶茶'), this.part('钥匙')];
    const { x, y } = lock;
    let locked = true;
    this.ignoreTaps(door, lock, drinker);
    this.preventMiss('柜门');
    door.on('touchend', () => {
      if (!locked) return; // or the falling lock would jump back
      this.PlaySound('点击锁');
      this.Shake(lock.setPosition(x, y));
    });

    this.offer(this.part('奶茶动'), drinker, key);

    const opened = (): void => {
      locked = false;
      this.unlock(key, lock);
    };
    this.prop(key, { drag: true, back: true, drop: { on: lock, within: 80, onScreen: true, do: opened } });
  }

  /** The tea stays where it is put down, until it is near her who is thirsty. */
  private offer(tea: Node, drinker: Node, key: Node): void {
    const drink = (): void => {
      fadeOut(tea, 1);
      fadeIn(drinker, 1);
      fadeOut(this.part('条件'), 1);
      this.timeline([
        [1, () => this.PlaySound('喝奶茶')],
        [1, () => fadeOut(drinker, 1)],
        [1, () => showOnly(this.part('伴娘'), '解渴')],
        [2, () => (key.active = true)],
      ]);
    };
    this.part('奶茶').once('found', () => void (tea.active = true));
    this.prop(tea, {
      drag: true,
      pressed: () => {
        tea.child('洒').active = true;
        this.part('奶茶').opacity = 0;
      },
      drop: { on: drinker, within: 100, onScreen: true, do: drink },
    });
  }

  private unlock(key: Node, lock: Node): void {
    const door = this.part('柜门');
    lock.stop();
    for (const falling of [key, lock]) falling.run(moveBy(0.6, 0, -250));
    this.PlaySound('开锁');
    this.timeline([
      [0.5, () => this.PlaySound('锁掉落')],
      [0.5, () => fadeOut(door, 0.5)],
      [1, () => (this.part('红色高跟鞋').active = true)],
    ]);
  }
}
