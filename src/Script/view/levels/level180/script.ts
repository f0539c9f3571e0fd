/*
 * Runs a chain of finds: the basket frees a rocket to drag, the bottle launches it, and 7.2 s
 * later the figure in the sky and the sniper begin to appear. The sniper can then be found, and
 * shoots. Flight and appearance run on separate clocks, so a longer flight needs a later
 * appearance.
 */
import {
  type Action,
  call,
  fadeTo,
  moveBy,
  moveTo,
  type Node,
  scaleTo,
  sequence,
  together,
  turnBy,
  wait,
} from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

/** The rocket's way across the sky: its angle, and where it gets in how many seconds. */
const ZIGZAG = [
  [120, -571, 413, 0.5],
  [0, -571, 731, 0.35],
  [230, 611, 234, 0.5],
  [45, 35, 800, 0.5],
] as const;

/** A siege fought with New Year's toys. A rocket lights up the sky, and with it a sniper. */
export class Level_180 extends Level_215 {
  protected override setUp(): void {
    const [rocket, bottle] = [this.part('窜天猴动'), this.part('窜天猴发射点')];
    const body = rocket.child('箭');
    this.ignoreTaps('人影', bottle);
    this.part('狙击手').once('found', (sniper: Node) => this.shoot(sniper));
    this.part('窜天猴').once('found', () => void (rocket.active = true));
    this.prop(rocket, {
      drag: true,
      back: true,
      pressed: () => void (body.active = true),
      drop: { on: bottle, within: 100, do: () => this.launch(rocket, bottle) },
      missed: () => void (body.active = false),
    });
  }

  private launch(rocket: Node, bottle: Node): void {
    this.PlaySound('穿云箭');
    rocket.setPosition(bottle.x, bottle.y);
    // 3.5 s of waiting and 2.35 s of flight put the burst at 5.85 s, 1.35 s before the sky lights
    // up.
    rocket.run(wait(3.5), this.flight());
    this.scheduleOnce(() => this.lightUp(), 7.2);
  }
  private flight(): Action {
    const ignite = call((rocket) => {
      this.PlaySound('火铳');
      rocket.child('箭/火').active = true;
    });
    const veer = (angle: number): Action =>
      call((rocket) => {
        rocket.angle = angle;
        this.PlaySound('窜天猴');
      });
    const burst = call((rocket) => {
      rocket.child('箭').active = false;
      rocket.child('烟花').active = true;
      this.PlaySound('烟花爆');
    });
    // A turn takes no time and comes before its move, so each leg is flown at its own angle.
    const legs = ZIGZAG.flatMap(([angle, x, y, seconds]) => [veer(angle), moveTo(seconds, x, y)]);
    return sequence(ignite, moveBy(0.5, 0, 100), ...legs, burst);
  }
  private lightUp(): void {
    fadeIn(this.part('人影'), 0.5);
    this.scheduleOnce(() => this.PlaySound_Other('羊笑'), 0.5);
    const sniper = this.part('狙击手');
    // Transparent before active, so he does not flash up at full strength.
    sniper.opacity = 0;
    sniper.active = true;
    sniper.run(wait(0.5), fadeTo(0.5, 255));
  }

  /** He fires at the player, and cracks the screen. */
  private shoot(sniper: Node): void {
    this.PlaySound('点击狙击手');
    this.PlaySound('子弹飞行');
    const bullet = this.part('子弹');
    const [cork, crack] = [bullet.child('弹头'), bullet.child('裂纹')];
    // The bullet lies outside the picture, so the sniper's place is handed over in world
    // coordinates.
    bullet.setWorldPosition(sniper.toWorld());
    bullet.active = cork.active = true;
    bullet.run(moveTo(4.2, 33, 143));
    const hit = call(() => {
      crack.active = true;
      cork.active = false;
      this.PlaySound('破碎');
      bullet.run(wait(0.5), fadeTo(0.5, 0));
    });
    // The cork hits after 2.8 s, while its parent is still on its way of 4.2 s; the parent's fade
    // then hides the crack by 3.8 s.
    cork.run(together(scaleTo(2.8, 1), turnBy(2.8, 1080)), hit);
  }
}
