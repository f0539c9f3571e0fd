import { Component, game, type Label, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { furtherVideos } from '#script/control/platform/host.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { startle } from './moves.ts';

/** The lives of one whose limit has been lifted. */
const UNLIMITED = 1e9;

/** The revive popup: its video sends `BACK_LIFE`; without one the level begins anew. */
export function offerRevive(): void {
  PopupMag.instance.open(GameResourcesPath.gameRelive, {
    sureFunc: () => game.events.emit(GameEventName.BACK_LIFE),
    cancelFunc: () => game.events.emit(GameEventName.GAME_RESET_DEL),
  });
}

/** The mistakes that a level allows: `this.lives = this.node.add(Lives, { failLabel, failTime })`, then `lose()`. */
export class Lives extends Component {
  /** How many there are at first. */
  failTime = 3;
  /** Shows how many are left; its parent is the whole counter. */
  failLabel: Label | null = null;
  /** Sells one more for a video, and no limit for two. */
  addCountBtn: Node | null = null;
  /** How many videos count as watched where the host does not tell. */
  untoldVideos = 1;
  /** How many a revival gives; as many as at first without it. */
  revivedWith: number | null = null;
  /** The last one is lost. */
  out: () => void = offerRevive;
  /** The player has lives again, and the level goes on. */
  revived?: () => void;

  private lost = 0;

  /** Mistakes so far, less the lives that were bought. The label follows at once. */
  get failCount(): number {
    return this.lost;
  }
  set failCount(count: number) {
    this.lost = count;
    if (this.failLabel) this.failLabel.text = String(this.left);
  }
  /** Lives left. */
  get left(): number {
    return this.failTime - this.lost;
  }

  override onEnable(): void {
    this.failCount = this.lost;
    game.events.on(GameEventName.BACK_LIFE, this.ResetGame, this);
    this.addCountBtn?.on('touchend', this.AddWorngCount, this);
  }
  override onDisable(): void {
    game.events.offOwner(this);
    this.addCountBtn?.offOwner(this);
  }

  /** A mistake. Tells whether the player has a life left to go on with. */
  lose(): boolean {
    if (this.left <= 0) return false;
    this.failCount++;
    this.failLabel?.node.parent?.run(startle());
    if (this.left > 0) return true;
    this.out();
    return false;
  }

  /** Revives the player. */
  ResetGame(): void {
    this.failCount = this.failTime - (this.revivedWith ?? this.failTime);
    this.revived?.();
  }

  /** Shows the video that buys lives. */
  AddWorngCount(): void {
    const done = (count = this.untoldVideos): void => {
      if (count === 2) this.liftLimit();
      else this.failCount--;
    };
    GameUtil.showVideo(done, { owner: this, further: furtherVideos(GlobalData.lookVideoStr_Wrong, 1) });
  }

  private liftLimit(): void {
    this.failCount -= UNLIMITED;
    for (const node of [this.failLabel?.node.parent, this.addCountBtn]) if (node) node.active = false;
  }
}
