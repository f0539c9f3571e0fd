import { Component, distance, hide, moveTo, type Node, type Vec2 } from '#engine';
import { oneOf } from '#script/common/shuffled.ts';
import type { LevelGameBase } from '#script/view/base/LevelGameBase.ts';

const CORNERS = [{ x: -250, y: 230 }, { x: 250, y: 230 }, { x: -250, y: -140 }, { x: 250, y: -140 }]; // biome-ignore format: four corners
/** Legs that the chicken runs in a second, and how far the dog comes. */
const LEGS = 1.5;
const DOG_SPEED = 500;

/** The dog chases the chicken over the ticket, and they tear it up. Its node has the children "鸡", "狗", "丢" and "气". */
export class Chase extends Component {
  level!: LevelGameBase;
  /** The ticket, and what is left of it. */
  whole!: Node;
  torn!: Node;

  /** Where the chicken has still to go, where it comes from, and how far it is on this leg. */
  private way: Vec2[] = [];
  private from: Vec2 = { x: 0, y: 0 };
  private progress = 0;
  private done = (): void => {};

  /** The two take the places of these. */
  begin(chicken: Node, dog: Node, done: () => void): void {
    this.node.active = true;
    for (const piece of [chicken, dog]) {
      this.node.child(piece.name).setWorldPosition(piece.toWorld());
      piece.active = false;
    }
    let last = CORNERS[0];
    const another = () => (last = oneOf(CORNERS.filter((corner) => corner !== last)));
    this.way = [another(), another(), another(), another(), { x: 0, y: 0 }];
    this.done = done;
    this.JiGouMove();
  }

  override update(dt: number): void {
    const [to] = this.way;
    if (!to) return;
    const [chicken, dog] = [this.node.child('鸡'), this.node.child('狗')];
    this.progress += LEGS * dt;
    between(chicken, this.from, to, this.progress);
    between(dog, dog, chicken, (DOG_SPEED * dt) / (distance(dog, chicken) || 1));
    if (this.progress < 1) return;
    this.way.shift();
    this.JiGouMove();
  }

  private JiGouMove(): void {
    const { x, y } = this.node.child('鸡');
    this.from = { x, y };
    this.progress = 0;
    this.level.PlaySound('鸡叫');
    this.scheduleOnce(() => this.level.PlaySound('狗叫'), 0.5);
    if (!this.way.length) this.JQBNEnd();
  }
  private JQBNEnd(): void {
    const brawl = (on: boolean): void => {
      for (const name of ['丢', '气']) this.node.child(name).active = on;
    };
    const tear = (): void => {
      brawl(false);
      this.torn.active = true;
      this.whole.active = false;
      this.level.PlaySound('撕开');
      for (const name of ['鸡', '狗']) this.node.child(name).run(moveTo(1, -1000, 1000), hide());
    };
    brawl(true);
    this.level.PlaySound('fightSound');
    this.timeline([
      [2, tear],
      [2.85, this.done],
    ]);
  }
}

/** Puts a node on that share of the way, at its end at most. */
function between(node: Node, from: Vec2, to: Vec2, share: number): void {
  const k = Math.min(1, share);
  node.setPosition(from.x + (to.x - from.x) * k, from.y + (to.y - from.y) * k);
}
