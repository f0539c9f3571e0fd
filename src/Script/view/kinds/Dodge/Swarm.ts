import { Component } from '#engine';
import type { Bullet } from './Bullet.ts';

/** Stands on the parent of all bullets and moves them in one loop, which costs far less than an `update` for each. */
export class Swarm extends Component {
  /** Those that were launched; some may have ended since. */
  bullets: Bullet[] = [];

  /** Takes in a bullet and shows it at that place. */
  launch<T extends Bullet>(bullet: T, x: number, y: number): T {
    this.bullets = this.bullets.filter(({ node }) => node.shown);
    this.bullets.push(bullet);
    this.node.addChild(bullet.node.setPosition(x, y)).active = true;
    return bullet;
  }

  override update(dt: number): void {
    const { bullets } = this;
    for (let i = 0; i < bullets.length; i++) {
      const bullet = bullets[i] as Bullet;
      if (bullet.IsMove) bullet.step(dt);
    }
  }
}
