import { type Action, Component, call, fadeTo, game, hide, type Node, wait } from '#engine';
import { GameEventName } from '../GameEventName.ts';
import { lockScreen } from './LockScreen.ts';
import { unlockIfUnheld } from './ScreenHold.ts';

/** Seconds of black after which the player is told that something is loading. A level that is at hand takes less. */
const LONG = 1.5;

/** The black cover over the whole screen, between two scenes or levels. Lives for the whole run. */
export class LoadHeiPing extends Component {
  heibg!: Node;
  /** Says that something is loading. */
  waiting!: Node;

  override start(): void {
    game.events.on(GameEventName.load_Screen, this.cover, this);
  }

  /** 1: black at once; 2: locks touches and fades to black; 3: unlocks, and away at once; 4: locks, fades away and unlocks. */
  private cover(mode: number): void {
    const { heibg } = this;
    const black = heibg.active ? heibg.opacity : 0;
    const change = (from: number, ...actions: Action[]): void => {
      heibg.stop();
      heibg.active = true;
      heibg.opacity = from;
      heibg.run(...actions);
    };
    if ([2, 3, 4].includes(mode)) this.hideWaiting();
    if ((mode === 1 && black < 255) || mode === 2) this.scheduleOnce(this.showWaiting, LONG);
    if (mode === 1) change(255);
    if (mode === 2) change(0, lockScreen(true), fadeTo(0.5, 255));
    if (mode === 3) change(0, call(unlockIfUnheld), hide());
    if (mode === 4) change(black, lockScreen(true), fadeTo(0.5, 0), wait(0.1), call(unlockIfUnheld), hide());
  }

  private showWaiting(): void {
    this.waiting.active = true;
  }
  private hideWaiting(): void {
    this.unschedule(this.showWaiting);
    this.waiting.active = false;
  }
}
