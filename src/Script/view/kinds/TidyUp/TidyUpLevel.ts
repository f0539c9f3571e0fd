import { call, clamp, moveTo, type Node, type ProgressBar, Skeleton, type Vec2 } from '#engine';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { type Chores, complaint, type Draws } from './chores.ts';
import { RoomLevel } from './RoomLevel.ts';

const SECONDS = 999;
/** The one who comes home takes so long to his place. */
const ENTERS = 0.3;
/** What he holds is seen when his middle is that far above the screen's lower edge. */
const IN_SIGHT = 230;

/**
 * A room to put in order before somebody comes home. He looks at it when the player calls him or when the time is up, and
 * has something to say about a chore that was not done.
 */
export abstract class TidyUpLevel<Name extends string = string> extends RoomLevel {
  /** His way home: what is left of it, and he himself as its second child. */
  timeBar!: ProgressBar;
  /** Whoever comes home. He speaks of a chore in the clip of its name, if he has one. */
  wuDaLang!: Node;

  abstract readonly chores: Chores<Name>;

  // How one room differs from the others.
  /** Without this he speaks of the first chore that is not done. */
  draws: Draws<Name> | null = null;
  /** So much of his way shows even when no time is left. */
  leastWay = 0;
  /** Where he comes in and where he stops, on the screen. `picture`: the room is moved there first. */
  entrance: { from: Vec2; to: Vec2; picture?: number } = { from: { x: 0, y: -1000 }, to: { x: 0, y: -470 } };

  override clock: ClockOptions = {
    seconds: SECONDS,
    changed: (seconds) => this.showWay(seconds),
    timeUp: () => this.NowCheck(),
  };

  /** How often each chore has been done. */
  done!: Record<Name, number>;

  override onLoad(): void {
    super.onLoad();
    this.done = Object.fromEntries(Object.keys(this.chores).map((name) => [name, 0])) as Record<Name, number>;
  }

  /** He comes in: the moment for the last counts, and for what shows only now. */
  protected inspect(): void {}

  /** He is back, and looks at the room as it is now. */
  NowCheck(): void {
    if (this.hasEnded) return;
    const { showImg, entrance, chores, done } = this;
    this.inspect();
    const undone = (Object.keys(chores) as Name[]).filter((name) => done[name] !== chores[name][0]);
    const chore = complaint(undone, this.draws);
    this.hand.letGo();
    this.eventNode.pauseTouches();
    this.viewport.pan((entrance.picture ?? showImg.x) - showImg.x, 0);
    this.showWay(0);
    if (chore) this.complain(chore);
    else this.win();
  }
  /** He walks in and has his say. Then everything begins anew. */
  protected complain(chore: Name): void {
    const { wuDaLang: judge } = this;
    const { from, to } = this.entrance;
    const [, line, seconds] = this.chores[chore];
    this.restart(ENTERS + seconds);
    for (const node of this.node.children) node.zIndex = 0; // he stands in front of a page that is still open
    judge.setPosition(from.x, from.y).active = true;
    const doll = judge.need(Skeleton);
    if (doll.animations.includes(chore)) doll.play(chore, 0);
    const speak = call(() => {
      this.lines.quiet();
      this.lines.say(judge, line, seconds);
    });
    judge.run(moveTo(ENTERS, to.x, Math.max(to.y, IN_SIGHT - this.world.root.height / 2)), speak);
  }

  private showWay(seconds: number): void {
    const { timeBar } = this;
    const left = clamp(seconds / SECONDS, this.leastWay, 1);
    timeBar.progress = left;
    const walker = timeBar.node.children[1];
    if (walker) walker.x = timeBar.length * (left - 0.5);
  }
}
