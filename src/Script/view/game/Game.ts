import {
  backOut,
  Component,
  call,
  game,
  instantiate,
  type Label,
  type Node,
  type Prefab,
  scaleTo,
  type Timeline,
  wait,
} from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { unlockIfUnheld } from '#script/control/overlay/ScreenHold.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { cancelMove, tellLoadFailed } from './nextLevel.ts';

/** What nudges a beginner towards the hint, and after how many seconds. */
const TEASERS = [
  { line: '哥们，看答案不哥们', sound: 'sound/哥们', after: 30 },
  { line: '答案不要钱的哥们', sound: 'sound/不要钱1', after: 50 },
  { line: '就看一下能咋滴', sound: 'sound/能咋地', after: 80 },
] as const;

/** The game scene: one level at a time. */
export class Game extends Component {
  /** Holds the current level. */
  gamelayout!: Node;
  gametitle!: Label;
  gametitleNode!: Node;
  gametitleBtn!: Node;
  /** The teaser bubble and its text. */
  tipNode!: Node;
  lajihua!: Label;
  /** Stands in for a level that could not be loaded. */
  retry!: Node;

  /** The next teaser to show, and the next delay to use. */
  huaid = 0;
  timeIndex = 0;
  /** The last GAME_NEXT came from a failure. */
  isfail = false;
  /** The fail popup was opened for this level. */
  isover = false;
  private opening: Timeline | null = null;
  /** The bundle of the level on the screen. */
  private shown = '';

  override onLoad(): void {
    console.log('游戏主场景 onLoad');
    this.gametitleBtn.active = false;
    this.gametitleNode.scaleX = 1;
    this.gametitleNode.active = true;
    this.retry.active = false;
    game.events.emit(GameEventName.LOCK_SCREEN, false);
  }

  override onEnable(): void {
    game.events.on(GameEventName.GAME_OVER, this.gameOver, this);
    game.events.on(GameEventName.GAME_NEXT, this.onResetLoad, this);
    game.events.on(GameEventName.BACK_HOME, this.backHome, this);
    game.events.on(GameEventName.GAME_RESET_DEL, this.resetGame, this);
    game.events.on(GameEventName.OPEN_SUCCESS, this.stopTime, this);
  }

  override onDisable(): void {
    game.events.offOwner(this);
    TTAPI.stopRecord();
    PopupMag.instance.cleanPop();
    ResourcesMag.instance.freeOtherPictures();
  }

  override start(): void {
    GlobalData.firstGameLevelId = GlobalData.curGameLevelId;
    MySoundMag.instance.stopBGM();
    game.events.emit(GameEventName.load_Screen, 1);
    void ResourcesMag.instance.audoLoadImage(GlobalData.curGameLevelId); // has a second's start
    this.scheduleOnce(this.loadLevel, 1);
  }

  /** Loads the current level and shows it; also what the retry button does. */
  async loadLevel(): Promise<void> {
    this.offerRetry(false);
    game.events.emit(GameEventName.load_Screen, 1);
    const ok = await ResourcesMag.instance.audoLoadImage(GlobalData.curGameLevelId);
    if (!this.isValid) return;
    if (ok) return this.addLevelNode();
    void tellLoadFailed(() => this.retry.shown);
    this.offerRetry(true);
    game.events.emit(GameEventName.load_Screen, 4);
  }

  /** Without its level, a hint would be blank and an answer sold for nothing. */
  private offerRetry(offered: boolean): void {
    if (offered === this.retry.active) return;
    this.retry.active = offered;
    this.node.child('vvs').active = !offered;
  }

  /** Puts a fresh instance of the current level, which is loaded, in the place of the old one. */
  addLevelNode(): void {
    console.log('addLevelNode', GlobalData.curGameLevelId);
    const row = GlobalData.gmData.level[GlobalData.curGameLevelId];
    const prefab = row && ResourcesMag.instance.imageData[`${row.levelResId}prefab/level`];
    if (!prefab) return;
    this.gametitle.text = row.levelTitle ?? '';
    GameUtil.loadLevelBF(this.gametitle);
    this.isover = false;
    this.offerRetry(false);
    TTAPI.startRecord();
    this.gamelayout.destroyChildren();
    MySoundMag.instance.stopBundle(this.shown);
    this.shown = row.levelResId;
    this.opening?.stop();
    this.stopTime();
    if (!this.place(prefab)) return;
    ResourcesMag.instance.freeOtherPictures(row.levelResId);
    void this.fetchSharedSounds();
    this.opening = this.timeline([
      [0.1, () => game.events.emit(GameEventName.load_Screen, 4)],
      [0.5, () => MySoundMag.instance.playSound('sound/任务牌', GameResourcesPath.game)],
      [1, unlockIfUnheld],
    ]);
    if (row.id <= 2) this.scheduleOnce(this.showHua, TEASERS[0].after);
  }

  /** The home screen has only asked for their list, and that may not have come. */
  private async fetchSharedSounds(): Promise<void> {
    await game.assets.load(GameResourcesPath.res1);
    await game.assets.loadDeferred(GameResourcesPath.res1);
  }

  /** A level that cannot be made counts as one that did not load. */
  private place(level: Prefab): boolean {
    console.log('img', level.bundle + level.path);
    try {
      this.gamelayout.addChild(instantiate(level)).setPosition(0, 0);
      return true;
    } catch (error) {
      console.error(`关卡打不开 "${level.bundle}"`, error);
      this.gamelayout.destroyChildren();
      void tellLoadFailed(() => this.retry.shown);
      this.offerRetry(true);
      game.events.emit(GameEventName.load_Screen, 4);
      return false;
    }
  }

  /** Shows the next teaser, then waits for the one after it. */
  showHua(): void {
    const { line, sound } = TEASERS[this.huaid] ?? TEASERS[0];
    this.lajihua.text = line;
    this.tipNode.active = true;
    this.tipNode.scale = 0;
    this.tipNode.run(
      scaleTo(0.5, 1, 1, backOut),
      call(() => MySoundMag.instance.playSound(sound, GameResourcesPath.game)),
      wait(4),
      scaleTo(0.2, 0),
      call(() => {
        this.tipNode.active = false;
        this.huaid = (this.huaid + 1) % TEASERS.length;
        if (this.huaid) this.scheduleOnce(this.showHua, TEASERS[++this.timeIndex]?.after);
      }),
    );
  }

  /** No more teasers in this level. */
  stopTime(): void {
    this.tipNode.stop();
    this.tipNode.active = false;
    this.unschedule(this.showHua);
    this.timeIndex = 0;
  }

  /** The current level has changed and is loaded. */
  onResetLoad(isFail = false, levelReset = false): void {
    this.isfail = isFail;
    GlobalData.game_fail = isFail;
    GlobalData.level10_rese = levelReset;
    this.addLevelNode();
  }

  /** Restart. */
  resetGame(): void {
    GamePlatform.show_FullScreenVideo1();
    game.events.emit(GameEventName.load_Screen, 1);
    this.addLevelNode();
  }

  gameOver(): void {
    if (this.isover) return;
    this.isover = true;
    PopupMag.instance.open(GameResourcesPath.gamefail);
  }

  backHome(): void {
    GamePlatform.show_FullScreenVideo1();
    void game.assets.load(GameResourcesPath.HomeImage);
    game.events.emit(GameEventName.load_Screen, 2);
    cancelMove();
    this.scheduleOnce(this.leave, 0.5);
  }
  private leave(): void {
    GlobalData.back_state = 1;
    GlobalData.openLevel = true;
    void game.scenes.load(GameResourcesPath.Home_Scene);
  }

  /** For a prefab that wants to know of taps anywhere. */
  onClickEf(): void {
    console.log('全屏点击效果');
  }

  /** The hint button. */
  showTip(): void {
    PopupMag.instance.open(GameResourcesPath.gametip, { type: 2, back: () => {} });
  }
}
