import { Component, game, type Label, type Node, type Picture, type Sprite, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { type ClockOptions, KEPT_VIDEO, LevelTimer } from './LevelTimer.ts';
import { LevelVoice, type VoiceOptions } from './LevelVoice.ts';
import { lockUntilPopup } from './screenLock.ts';

/** The time of a level whose limit has been lifted. */
const UNTIMED = 999_999;

/**
 * What every level has: a countdown, a voice, and one outcome. Its component stands on the root of the level's prefab.
 * Whoever overrides `onLoad`, `start`, `onEnable` or `onDisable` calls the one here first.
 */
export class LevelGameBase extends Component {
  /** The countdown's label; its first child shows what a miss costs. */
  time: Label | null = null;
  /** Sells more time for a video. */
  addTimeBtn: Node | null = null;
  /** Names the level's bundle: "level" and this number. */
  levelNum = 228;

  /** How the countdown and the voice of this kind of level differ from the usual. */
  clock: ClockOptions = {};
  speech: VoiceOptions = {};
  /** Once it is won or lost the screen takes no more touches. */
  locksAtEnd = true;
  /** From then on a miss costs nothing, either. */
  forgivesAtEnd = true;

  /** The level sets it at the player's first move: until then no second is taken, and a miss costs nothing. */
  gameStartFlag = false;
  /** The countdown waits, usually because the hint popup is open. */
  isstop = false;
  /** The player has come back from the hint popup, and knows the answer. */
  isAdd = false;
  /** The path of the sound that `PlaySound` started last. */
  lastSoundName: string | null = null;
  /** For the level's own use: its nodes by name, its counters, and whatever else it must remember. */
  clickNodeData: Record<string, Node> = {};
  clickCountData: Record<string, number | boolean> = {};
  specialData: Record<string, unknown> = {};
  /** Won or lost. The first outcome stands. */
  hasEnded = false;

  /** Tells how long a sound is, and stops it. */
  readonly voice: LevelVoice = new LevelVoice(this);
  private readonly levelTimer: LevelTimer = new LevelTimer(this);
  private clockSeconds = 120;
  private clockBeats = false;

  override onLoad(): void {
    this.timeDie = this.levelTimer.allowance;
  }
  override start(): void {
    this.timeDie = this.levelTimer.allowance;
    this.initTimeCounter();
  }
  override onEnable(): void {
    game.events.on(GameEventName.POP_CHANG_OPEN, this.openPop, this);
    game.events.on(GameEventName.POP_CHANG_CLOSE, this.closePop, this);
    for (const path of PopupMag.instance.nowpops) this.openPop(path); // the level has begun anew behind them
  }
  override onDisable(): void {
    game.events.off(GameEventName.POP_CHANG_OPEN, this.openPop, this);
    game.events.off(GameEventName.POP_CHANG_CLOSE, this.closePop, this);
  }

  // ---- Sounds and icons

  /** Plays a sound of the level's bundle in place of the one before it. Gives its seconds, so that what follows can wait. */
  PlaySound(name: string, loop = false): number {
    if (this.voice.admit()) {
      if (!this.speech.overlap) this.voice.stop();
      this.lastSoundName = this.voice.begin(name, loop);
    }
    return this.voice.seconds(name);
  }
  /** Plays one beside whatever is being said. */
  PlaySound_Other(name: string, loop = false): void {
    this.voice.begin(name, loop);
  }

  /** A picture of the level's bundle; null if it has none there. */
  pictureAt(path: string): Picture | null {
    return game.assets.get(`level${this.levelNum}`)?.picture(path) ?? null;
  }
  /** The scale at which a sprite's picture fits a square of that size; a small one is not made larger. */
  LimitSpriteMaxSize({ picture }: Sprite, max: number): number {
    return picture ? Math.min(1, max / Math.max(...picture.full)) : 1;
  }

  // ---- The countdown

  /** Seconds left. The label follows at once. */
  get timeDie(): number {
    return this.clockSeconds;
  }
  set timeDie(seconds: number) {
    this.clockSeconds = seconds;
    this.levelTimer.show(seconds);
  }

  /** Winds the clock up, and lets its button sell time. */
  initTimeCounter(): void {
    if (this.clock.autoStart) this.gameStartFlag = true;
    this.windClock();
    this.addTimeBtn?.off('touchend', this.sellTime, this);
    this.addTimeBtn?.on('touchend', this.sellTime, this);
  }
  /** It shows nothing until the first second has passed. */
  blankClock(): void {
    this.levelTimer.blank();
  }
  /** The clock stands still, and misses cost nothing any more. */
  stopClock(): void {
    this.clockBeats = false;
    this.unschedule(this.startTie);
  }

  /** A popup has opened. */
  openPop(path: string): void {
    if (path === GameResourcesPath.gametip) this.standStill(true);
  }
  /** A popup has closed. */
  closePop(path: string): void {
    if (path !== GameResourcesPath.gametip) return;
    this.standStill(false);
    const row = GlobalData.gmData.level[GlobalData.curGameLevelId];
    if (row && GmData.instance.isLock(row.levelResId, 2)) this.isAdd = true;
  }
  /** What can kill the player while he does nothing: behind the hint popup it waits, as the countdown does. */
  protected pausedWithClock(): readonly Component[] {
    return [];
  }
  private standStill(still: boolean): void {
    this.isstop = still;
    for (const danger of this.pausedWithClock()) danger.enabled = !still;
  }

  /** One second has passed. */
  startTie(): void {
    if (!this.gameStartFlag || this.isstop || this.hasEnded) return;
    this.timeDie--;
    if (this.timeDie <= 5) this.levelTimer.alarm();
    if (this.timeDie <= 0) this.TimeEnd();
  }

  /** A miss: it costs time once the clock runs. `at` is where on the screen the loss shows, if not beside the clock. */
  TimePunish(at?: Vec2): void {
    const { cost = 5, buzz } = this.clock;
    if (!this.gameStartFlag || !this.clockBeats || cost === 0) return;
    if (buzz) MySoundMag.instance.playSound('sound/错误', GameResourcesPath.gamebase);
    this.levelTimer.showCost(cost, at);
    this.timeDie = Math.max(0, this.timeDie - cost);
    if (this.timeDie === 0) this.TimeEnd();
  }

  /** No time is left: more is offered for a video, or else the level begins anew. */
  TimeEnd(): void {
    this.timeDie = 0;
    if (this.hasEnded || !this.clockBeats) return;
    lockUntilPopup(this);
    if (this.hasEnded || !this.clockBeats) return; // a finger had to let go, and with that the last skit has begun
    this.stopClock();
    if (this.clock.timeUp) this.clock.timeUp();
    else this.offerTime();
  }

  /** So many videos have been watched, at the add-time button or else when time was up. */
  VideoCallBack(fromButton: boolean, count?: number): void {
    const seconds = this.levelTimer.reward(fromButton, count);
    if (Number.isFinite(seconds)) {
      this.timeDie += seconds;
      if (!fromButton) this.windClock();
      return;
    }
    this.timeDie = UNTIMED;
    this.gameStartFlag = false;
    this.stopClock();
    this.levelTimer.hide();
  }

  private windClock(): void {
    if (this.hasEnded) return;
    this.clockBeats = true;
    this.schedule(this.startTie, 1);
  }
  private offerTime(): void {
    const { declined = () => game.events.emit(GameEventName.GAME_RESET_DEL) } = this.clock;
    PopupMag.instance.open(GameResourcesPath.gameconfirm, {
      sureFunc: (_watched: boolean, count?: number) => this.VideoCallBack(false, count),
      cancelFunc: () => this.hasEnded || declined(), // what was under way may have ended the level behind the popup
    });
  }
  private sellTime(): void {
    const done = (count?: number): void => {
      if (this.clock.videos === 'kept') {
        GlobalData.llk_videoCount++;
        this.timeDie += KEPT_VIDEO;
      } else this.VideoCallBack(true, count);
    };
    GameUtil.showVideo(done, { owner: this, further: this.levelTimer.videoOptions });
  }

  // ---- How it ends

  /** How many whole seconds are left until that game time; what sums of frames lose is made up for. */
  protected secondsUntil(time: number): number {
    return Math.max(0, Math.floor(time - this.world.time + 1e-6));
  }

  /** The level is won: nothing more can be touched, and the success popup opens after so many seconds. */
  win(after = 2): void {
    this.endLevel(after, () => PopupMag.instance.open(GameResourcesPath.gamesucess));
  }

  /** The level is lost: nothing more can be touched, and it begins anew after so many seconds. */
  restart(after = 0): void {
    this.endLevel(after, () => game.events.emit(GameEventName.GAME_RESET_DEL));
  }

  protected endLevel(after: number, then: () => void): void {
    if (this.hasEnded) return;
    this.hasEnded = true;
    if (this.forgivesAtEnd) this.stopClock();
    if (this.locksAtEnd) lockUntilPopup(this);
    this.scheduleOnce(() => {
      PopupMag.instance.close(GameResourcesPath.gameconfirm); // what was under way has ended the level behind the offer
      then();
    }, after);
  }
}
