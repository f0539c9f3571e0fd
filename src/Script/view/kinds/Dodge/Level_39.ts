/*
 * The first drag sets the waiting chasers loose and starts two timers, one for new pairs and one
 * for the clock; a catch then comes in as an event, stops both, and the clock's last value decides
 * between win and restart.
 */
import { game, type Node, register, type Vec2 } from '#engine';
import { BulletNode, CAUGHT } from './BulletNode.ts';
import { DodgeField } from './DodgeField.ts';

register({ BulletNode });

/** Two more chasers every second, until one of them catches the player: what counts is when. */
export class Level_39 extends DodgeField {
  override levelNum = 39;
  /** What a new chaser is a copy of. */
  BulletNode!: Node;

  readonly bounds = { LeftX: -307.5, RightX: 307.5, TopX: 425.5, BottomX: -599.5 };
  NowTime = 1;
  protected get hasHeldOut(): boolean {
    // The clock starts at 1 and gains 1 a second, so 70 comes 69 seconds after the first drag.
    return this.NowTime >= 70;
  }

  override onLoad(): void {
    super.onLoad();
    game.events.on(CAUGHT, this.GameOver, this);
  }
  override onDestroy(): void {
    game.events.offOwner(this);
  }

  protected override firstMove(): void {
    for (const waiting of this.BulletList.children) this.release(waiting, waiting);
    this.showTime(this.NowTime);
    this.startChase();
    this.schedule(this.AddTime, 1);
  }

  private AddTime(): void {
    this.showTime(this.NowTime + 1);
  }
  protected addChaser(at: Vec2): void {
    this.release(this.BulletNode.clone().setScale(0), at);
  }
  private release(chaser: Node, { x, y }: Vec2): void {
    this.swarm.launch(chaser.need(BulletNode), x, y).setTarget(this.PlayerNode);
  }

  protected override GameOver(): void {
    // Otherwise chasers would still be born, and the clock run on, while the end is waiting.
    this.unschedule(this.AddBulletNode);
    this.unschedule(this.AddTime);
    super.GameOver();
  }
}
