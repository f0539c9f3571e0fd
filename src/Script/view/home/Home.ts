import { Component, game, type Label, type Node } from '#engine';
import { CenterEvent } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { idsIn } from '#script/data/levels.ts';
import { LevelView } from '#script/view/levellist/LevelView.ts';

const TAPS_TO_DEBUG = 20;
/** Seconds for which the list waits for its photos. Slower ones follow. */
const PATIENCE = 15;

/** The home screen, and the level list that opens over it. */
export class Home extends Component {
  /** Follow, add to desktop, subscribe, ranks. */
  bt1!: Node;
  bt2!: Node;
  dingyue!: Node;
  rank!: Node;
  /** Carries the level list. */
  levelView!: Node;
  /** What shows only while stamina is on. */
  tiliView: Node[] = [];
  gameVersion!: Label;
  /** Taps on the hidden way to the debug panel. */
  btCount = 0;

  override onLoad(): void {
    EventCenter.on(CenterEvent.enterCategory, this.onEnterTypeLevelView, this);
  }
  override onDestroy(): void {
    EventCenter.removeAllListeners(this);
  }
  override onEnable(): void {
    game.events.on(GameEventName.POP_CHANG_CLOSE, this.onPoPClose, this);
  }
  override onDisable(): void {
    game.events.offOwner(this);
    PopupMag.instance.cleanPop();
    for (const name of [GameResourcesPath.home, GameResourcesPath.HomeImage]) game.assets.freePictures(name);
  }

  override start(): void {
    const { gmConfig } = GlobalData;
    this.showVersion();
    MySoundMag.instance.stopAll();
    GlobalData.forgetTries();
    void this.loadSub();
    this.showButtons();
    if (GlobalData.openLevel) void this.showLevel();
    MySoundMag.instance.stopBGM();
    MySoundMag.instance.playBGM('sound/主要背景音乐', GameResourcesPath.home);
    for (const view of this.tiliView) view.active = gmConfig.isOpenTiLi;
    if (!gmConfig.isOpenMoveVideo) TTAPI.canMoreVideo = false;
  }

  private showVersion(): void {
    const version = GlobalData.curPlatformCfg?.version ?? '';
    console.log('当前游戏版本', version);
    this.gameVersion.text = GlobalData.curGameChannel ? `${GlobalData.curGameChannel} | ${version}` : version;
  }

  /** Gets what the first level will need while the player looks around. */
  private async loadSub(): Promise<void> {
    for (const name of GameResourcesPath.sublen) await game.assets.load(name);
    GlobalData.home_load = true;
    await game.scenes.preload(GameResourcesPath.GAME_Scene);
  }

  /** The host may answer late: only a scene that still exists listens. */
  private showButtons(): void {
    const { gmConfig } = GlobalData;
    this.bt1.active = gmConfig.addGuanZhu;
    this.rank.active = GamePlatform.is_TT_GAME();
    this.bt2.active = false;
    if (gmConfig.addTuBiao) TTAPI.checkShortcut((exists) => this.isValid && void (this.bt2.active = !exists));
    this.dingyue.active = false;
    if (gmConfig.dingyue) TTAPI.isDingYue((subscribed) => this.isValid && void (this.dingyue.active = !subscribed));
  }

  /** The start button: the list shows as soon as its pictures are there. */
  openGame(): void {
    GlobalData.openLevel = true;
    MySoundMag.instance.playSound('sound/开始游戏', GameResourcesPath.home);
    game.events.emit(GameEventName.load_Screen, 1);
    this.schedule(this.waitForPictures);
    this.scheduleOnce(() => (GlobalData.HomeImageLoad = true), PATIENCE);
  }
  private waitForPictures(): void {
    if (!GlobalData.HomeImageLoad) return;
    this.unschedule(this.waitForPictures);
    void this.showList(GamePlatform.isBrowser() ? 7 : 1);
  }
  /** Lifts the cover. */
  loadOpenGame(): void {
    game.events.emit(GameEventName.load_Screen, 4);
  }

  /** Back from a level: the list opens at once. */
  async showLevel(): Promise<void> {
    GlobalData.openLevel = false;
    await this.showList(GlobalData.lastSelectType);
  }

  /** The cover lifts when the list's photos can be seen. */
  private async showList(category: number): Promise<void> {
    this.onEnterTypeLevelView(category);
    await this.levelView.need(LevelView).photosAreThere();
    if (this.isValid) this.loadOpenGame();
  }

  /** Opens the level list of one category, by its place in the table. */
  onEnterTypeLevelView(category: number): void {
    const closed = idsIn(GlobalData.gmConfig.closeLevel);
    const { gmData, gameCfg } = GlobalData;
    const ids = gameCfg.levelTypeData[category]?.levelList ?? [];
    const rows = ids.flatMap((id) => (closed.has(id) ? [] : (gmData.level[id - 1] ?? [])));
    GlobalData.lastSelectType = category;
    GlobalData.curTypeLevelList = rows;
    this.levelView.active = true;
    this.levelView.opacity = 255;
    this.levelView.need(LevelView).showLevelViewByData(rows);
  }

  addDouYing(): void {
    TTAPI.followTTCount();
  }

  addZuoMian(): void {
    TTAPI.checkShortcut((exists) => {
      if (exists) GameUtil.showTip('已经添加到桌面');
      else PopupMag.instance.open(GameResourcesPath.gameAdd);
    });
  }

  onClickDing(): void {
    PopupMag.instance.open(GameResourcesPath.gameDingyue);
  }

  /** A new subscriber gets one stamina point. */
  onPoPClose(path: string): void {
    if (path !== GameResourcesPath.gameDingyue) return;
    TTAPI.isDingYue((subscribed) => {
      if (!subscribed) return;
      BaseData.instance.addPowerCount(1);
      console.log('订阅成功');
      if (this.isValid) this.dingyue.active = false;
    });
  }

  OpenRank(): void {
    if (GamePlatform.is_TT_GAME()) TTAPI.getImRankList();
  }

  /** No button of the scene calls it. */
  ShouCangGame(): void {
    if (GamePlatform.is_TT_GAME()) TTAPI.showFavoriteGuide();
  }

  openWuXian(): void {
    if (BaseData.instance.wuxianpower >= GlobalData.maxpower) GameUtil.showTip('已开启无限体力');
    else PopupMag.instance.open(GameResourcesPath.wuxianPower);
  }

  openSetting(): void {
    PopupMag.instance.open(GameResourcesPath.setting);
  }

  /** Every twentieth tap opens the debug panel. */
  onClickReset(): void {
    this.btCount++;
    console.log('点击次数', this.btCount);
    if (this.btCount < TAPS_TO_DEBUG) return;
    this.btCount = 0;
    PopupMag.instance.open(GameResourcesPath.resetData);
  }
}
