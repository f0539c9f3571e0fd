import { Component, distance, game, moveTo, type Node, sequence, type Vec2, wait } from '#engine';
import { Flyers } from '#script/view/base/Flyers.ts';

/** The ring to which coins burst, and how far beside it each may land. */
const RADIUS = 130;
const SCATTER = 60;

/** Coins that burst out and fly to the wallet. */
export class Coin_fly_to_wallet extends Component {
  /** The wallet. */
  endPoint!: Node;
  /** Where the coins fly, and the one that is copied. */
  coinFatherNode!: Node;
  coinNode!: Node;

  private coins!: Flyers;

  override onLoad(): void {
    this.coins = this.coinFatherNode.add(Flyers, { model: this.coinNode });
  }

  /** So many from that point of the screen; 10 to 25 without a count. */
  playAnim(from: Vec2, count = 0): void {
    const n = count || 10 + 15 * game.random();
    const start = this.coinFatherNode.toLocal(from);
    const end = this.coinFatherNode.toLocal(this.endPoint.toWorld());
    const step = (Math.round(360 / n) * Math.PI) / 180;
    const points = Array.from({ length: Math.ceil(n) }, (_, i) => ({
      x: start.x + RADIUS * Math.sin(i * step) + SCATTER * game.random(),
      y: start.y + RADIUS * Math.cos(i * step) + SCATTER * game.random(),
    }));
    points.sort((a, b) => distance(a, end) - distance(b, end));
    for (const [i, { x, y }] of points.entries())
      this.coins.send(start, sequence(moveTo(0.3, x, y), wait(0.01 * i), moveTo(0.5, end.x, end.y)));
  }
}
