import { call, forever, game, type Node, repeat, sequence, to, together, turnTo, wait } from '#engine';
import { fadeOut, shake, startle } from '#script/view/base/moves.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { QuietFind } from '#script/view/kinds/FindPicture/variants.ts';

/** How long the hammer is in the hand. */
export const HAMMER = 579;
/** When the wall gives way. */
const BROKEN = 4.2;
/** When things can be touched again: the dust, which hides who is behind it, has settled by then. */
const LOCKED = BROKEN + 1.8;
const SETTLES = 0.7;

/** A flat that has been done up by bunglers. Somebody is singing in the wall, and a blow costs eighty. */
export class Level_49 extends QuietFind {
  override levelNum = 49;
  protected override setUp(): void {
    const hammer = this.part('隐藏锤子');
    this.ignoreTaps('墙', '墙碎', '灰尘');
    this.part('墙').on('touchend', () => this.Shake(this.part('墙')), this); // there is something behind it
    this.part('80大锤').once('found', () => {
      hammer.active = true;
      hammer.run(forever(sequence(startle(), wait(1.5)))); // it wants to be taken
    });
    this.prop(hammer, {
      drag: true,
      pressed: () => {
        hammer.stop();
        hammer.scale = 1;
        hammer.run(to(0.5, { width: HAMMER }));
      },
      drop: { on: this.part('墙'), within: 450, do: () => this.smash(hammer) },
    });
  }

  override Shake(node: Node): void {
    node.stop();
    node.run(shake(0.02, 2));
  }

  private smash(hammer: Node): void {
    lock(this, LOCKED);
    hammer.anchorX = 1;
    hammer.setPosition(-450, 0).angle = -100;
    const blow = sequence(
      turnTo(0.5, 150),
      turnTo(0.1, 100),
      call(() => this.Shake(this.showMask)),
      wait(0.6),
    );
    hammer.run(wait(0.1), repeat(3, blow));
    this.timeline([
      [0.6, () => this.PlaySound('大锤八十')],
      [BROKEN, () => this.breakWall(hammer)],
      [BROKEN + 0.5, () => this.PlaySound('碎石')],
      [BROKEN + 0.8, () => void (this.part('墙碎').active = false)],
      [LOCKED - SETTLES, () => fadeOut(this.part('灰尘'), SETTLES)],
      [LOCKED, () => this.PlaySound('惊呼')],
    ]);
  }

  private breakWall(hammer: Node): void {
    const shards = this.part('墙碎');
    hammer.active = this.part('墙').active = false;
    shards.active = this.part('隔壁邻居').active = this.part('灰尘').active = true;
    for (const shard of shards.children) {
      const seconds = 0.3 + 0.3 * game.random();
      shard.run(together(to(seconds, { y: -800 }), turnTo(seconds, 360)));
    }
  }
}
