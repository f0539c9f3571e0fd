import { Component, fadeTo, game, Label, moveBy, type Node, scaleTo, together, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** What a level may want otherwise of its countdown: `override clock: ClockForm = { seconds: 120, unit: '' }`. */
export type ClockForm = Partial<
  Pick<LevelTimer, 'seconds' | 'unit' | 'atOnce' | 'loud' | 'cost' | 'buzz' | 'videos' | 'rescue' | 'timeUp' | 'told'>
>;

/** The countdown of a level. It waits for the player's first move, and pauses while the hint popup is open. */
export class LevelTimer extends Component {
  /** Shows the time; its first child shows what a miss costs. */
  label: Label | null = null;
  /** Sells more time for a video. */
  button: Node | null = null;

  /** Seconds left. */
  seconds = 999;
  /** Written after them. */
  unit = 's';
  /** Runs from the beginning, without waiting for the player. */
  atOnce = false;
  /** The last five seconds are heard. */
  loud = true;
  /** Seconds that a miss costs. */
  cost = 5;
  /** A miss is heard. */
  buzz = false;
  /**
   * What videos give. 'several': more for a second one, no limit at all for a third. 'one': always the same. 'kept': 90
   * seconds, which the next tries begin with too, until a level is won.
   */
  videos: 'several' | 'one' | 'kept' = 'several';
  /** The same for those that are watched when time is up, where it differs. */
  rescue: 'several' | 'one' | null = null;
  /** What happens when no time is left; usually more of it is offered. */
  timeUp = (): void => this.offer();
  /** Hears the seconds left whenever they change. */
  told = (_seconds: number): void => {};

  private state: 'waiting' | 'running' | 'over' = 'waiting';
  private paused = false;
  private buttonScale = 1;
  /** Where the cost of a miss begins to rise. */
  private costPlace?: Vec2;

  override onLoad(): void {
    this.buttonScale = this.button?.scale ?? 1;
    if (this.videos === 'kept') this.seconds += 90 * GlobalData.llk_videoCount;
    this.show();
    this.button?.on('touchend', this.sell, this);
    if (this.atOnce) this.begin();
  }
  override onEnable(): void {
    game.events.on(GameEventName.POP_CHANG_OPEN, this.onPopupOpen, this);
    game.events.on(GameEventName.POP_CHANG_CLOSE, this.onPopupClose, this);
  }
  override onDisable(): void {
    game.events.offOwner(this);
  }
  private onPopupOpen(path: string): void {
    if (path === GameResourcesPath.gametip) this.paused = true;
  }
  private onPopupClose(path: string): void {
    if (path === GameResourcesPath.gametip) this.paused = false;
  }

  /** The player has made his first move. */
  begin(): void {
    if (this.state === 'waiting') this.run();
  }

  /** The level is decided: the clock stands still for good. */
  stop(): void {
    this.state = 'over';
    this.unschedule(this.tick);
  }

  /** A miss: it costs time once the clock runs. `at` is where on the screen the loss shows, if not beside the clock. */
  punish(at?: Vec2): void {
    if (this.state !== 'running' || this.cost === 0) return;
    if (this.buzz) MySoundMag.instance.playSound('sound/错误', GameResourcesPath.gamebase);
    this.showCost(at);
    this.change(-this.cost);
  }

  private run(): void {
    this.state = 'running';
    this.schedule(this.tick, 1);
  }
  private tick(): void {
    if (this.paused) return;
    if (this.seconds <= 6) this.alarm();
    this.change(-1);
  }
  private change(by: number): void {
    this.seconds = Math.max(0, this.seconds + by);
    this.show();
    if (this.seconds === 0) this.end();
  }
  private show(): void {
    if (this.label) this.label.text = `时间:${this.seconds}${this.seconds > 0 ? this.unit : ''}`;
    this.told(this.seconds);
  }

  private end(): void {
    this.unschedule(this.tick);
    game.events.emit(GameEventName.LOCK_SCREEN, true); // until a popup has opened
    if (this.state === 'over') return; // a finger had to let go, and that has decided the level
    this.stop();
    this.timeUp();
  }
  private offer(): void {
    PopupMag.instance.open(GameResourcesPath.gameconfirm, {
      sureFunc: (_watched: boolean, count?: number) => {
        this.run();
        this.reward(count, this.rescue ?? this.videos);
      },
      cancelFunc: () => game.events.emit(GameEventName.GAME_RESET_DEL),
    });
  }

  /** The add-time button. */
  private sell(): void {
    const watched = (done: boolean, count?: number): void => {
      if (!done || !this.isValid) return;
      if (this.videos === 'kept') {
        GlobalData.llk_videoCount++;
        this.change(90);
      } else this.reward(count);
    };
    const several = {
      multiton: true,
      multitonRewardMsg: GlobalData.lookVideoStr_Time,
      multitonRewardTimes: 2,
      progressTip: false,
    };
    GamePlatform.showRewardedVideoAd(watched, () => {}, this.videos === 'several' ? several : undefined);
  }
  private reward(videos = 1, kind = this.videos): void {
    const count = kind === 'several' ? videos : 1;
    if (count === 3) this.lift();
    else this.change(GlobalData.videoAddTime + (count === 2 ? 120 : 0));
  }
  /** No time limit for the rest of the level. */
  private lift(): void {
    this.stop();
    if (this.label) this.label.node.active = false;
    if (this.button) this.button.active = false;
  }

  /** The last seconds. */
  private alarm(): void {
    if (this.loud) MySoundMag.instance.playSound('sound/钟表', GameResourcesPath.gamebase);
    this.button?.run(scaleTo(0.2, this.buttonScale * 1.1), scaleTo(0.2, this.buttonScale));
  }
  private showCost(at?: Vec2): void {
    const node = this.label?.node.children[0];
    if (!node) return;
    this.costPlace ??= { x: node.x, y: node.y };
    const { x, y } = at && node.parent ? node.parent.toLocal(at) : this.costPlace;
    node.stop();
    node.active = true;
    node.need(Label).text = `-${this.cost}`;
    node.setPosition(x, y).opacity = 255;
    node.run(together(moveBy(1, 0, 30), fadeTo(1.5, 0)));
  }
}
