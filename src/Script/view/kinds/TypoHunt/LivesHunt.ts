import type { Label } from '#engine';
import { Lives } from '#script/view/base/Lives.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { HUNT_CLOCK } from './Hunt.ts';
import { TypoHunt } from './TypoHunt.ts';

/** Seconds from the last miss to the new start. */
const RESTARTS = 0.5;

/** A text whose cells the prefab has placed. A miss costs a life, and without lives the level begins anew. */
export class LivesHunt extends TypoHunt {
  override levelNum = 4;
  override clock = HUNT_CLOCK;
  override ringsAnswer = false;

  /** Shows the lives that are left, of so many. */
  failLabel: Label | null = null;
  failTime = 3;

  private lives!: Lives;

  protected override StartSet(): void {
    const { failLabel, failTime } = this;
    this.lives = this.node.add(Lives, { failLabel, failTime, out: () => this.giveUp() });
    this.include(this.ziFather.children);
  }
  protected override chime(): void {
    soundVerdict(true);
  }
  protected override punish(): void {
    if (!this.hasEnded) this.lives.lose();
  }

  private giveUp(): void {
    lock(this, RESTARTS);
    this.restart(RESTARTS);
  }
}
