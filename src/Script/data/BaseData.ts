import { game } from '#engine';
import { GetDataUtil } from '#script/common/GetDataUtil.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameData } from './GameData.ts';
import { BaseDataKey } from './GameDataKey.ts';
import { GlobalData } from './GlobalData.ts';

const now = (): number => game.now().getTime();
const sameDay = (a: Date, b: Date): boolean => a.toDateString() === b.toDateString();

/** What the player owns: stamina, unlimited modes, diamonds, this week's wins. Times are in milliseconds since 1970. */
export class BaseData extends GameData {
  static readonly instance = new BaseData();

  /** Stamina points. */
  power = 3;
  /** From when on stamina comes back; 0 while none does. */
  huifupowertime = 0;
  /** Points towards unlimited stamina, which is on from `maxpower` points to the end of the day. */
  wuxianpower = 0;
  wuxianopentime = 0;
  /** For scripts from outside; it is not saved. */
  wuxianVideoCount = 0;
  dimond = 0;
  /** Who the player is for the platform server. */
  openId = '';
  /** 1 while all levels are open, until the end of the day. */
  wuxianGuanQia = 0;
  wuxianGQOpenTime = 0;
  /** Levels won this week, and since when they are counted. */
  playGameTime = 0;
  playGameSaveTime = 0;

  /** Stores the field, and goes on from what is there: that is another value where it had not been seen. */
  override saveData(key: keyof this & string): void {
    super.saveData(key);
    this.getData(key);
  }

  /** Loads everything and ends what has run out since. */
  initData(): void {
    for (const key of Object.values(BaseDataKey)) this.getData(key);
    const today = game.now();
    const unlimitedSince = new Date(this.wuxianopentime);
    if (this.unlimited) console.log('开启日期', unlimitedSince, '当前日期', today);
    if (this.unlimited && !sameDay(unlimitedSince, today)) {
      this.cleanWuXian();
      console.log('清空无限');
    }
    if (this.wuxianGuanQia !== 0 && !sameDay(new Date(this.wuxianGQOpenTime), today)) {
      this.ChangeWuXianGuanQia(false);
      console.log('清空无限关卡');
    }
    if (this.playGameTime !== 0 && !this.countsForThisWeek(new Date(this.playGameSaveTime))) {
      this.ChangeGamePlayTime(true);
      console.log('清空游戏局数');
    }
    this.power = Math.min(Math.max(this.power, 0), GlobalData.maxpower);
    this.saveData(BaseDataKey.POWER);
  }
  /** A new month begins a new count too. */
  private countsForThisWeek(since: Date): boolean {
    return GetDataUtil.I.SameWeek(since, game.now()) && GetDataUtil.I.SameMonth(since.getTime());
  }

  private get unlimited(): boolean {
    return this.wuxianpower >= GlobalData.maxpower;
  }

  getPowerCount(): number {
    return this.power;
  }

  /** Spends stamina, if playing costs any. */
  usePowerCount(n: number): void {
    if (this.unlimited) return;
    if (GlobalData.gmConfig.isOpenTiLi) this.power -= n;
    this.saveData(BaseDataKey.POWER);
    this.savePowerHuiFuUseTime();
    game.events.emit(GameEventName.UPDATE_POWER);
  }

  /** `clamp` keeps to the cap; a present may go beyond it until the next start. */
  addPowerCount(n: number, clamp = false): void {
    this.power += n;
    if (clamp) this.power = Math.min(this.power, GlobalData.maxpower);
    else if (this.unlimited) return;
    this.saveData(BaseDataKey.POWER);
    game.events.emit(GameEventName.UPDATE_POWER);
  }

  /** Stamina begins to come back, if it does not already. */
  savePowerHuiFuUseTime(): void {
    if (this.huifupowertime <= 0) this.setRecovery(now());
  }
  resetPowerHuiFuTime(): void {
    if (this.huifupowertime !== 0) this.setRecovery(0);
  }
  private setRecovery(since: number): void {
    this.huifupowertime = since;
    this.saveData(BaseDataKey.HUIFUPOWERTIME);
  }

  /** Adds what has come back since the last call. Gives the milliseconds until the next point, or -1 when stamina is full. */
  startPowerHuiFu(): number {
    if (this.huifupowertime > now()) this.setRecovery(now()); // the phone's date was wrong: it could take years
    const step = 1000 * GlobalData.huifutime;
    const missing = GlobalData.maxpower - this.power;
    const elapsed = now() - this.huifupowertime;
    const rest = elapsed > step ? elapsed % step : elapsed;
    if (missing > 0 && elapsed > step) {
      const back = ((elapsed - rest) / step) * GlobalData.huifupowercount;
      this.addPowerCount(Math.min(back, missing), true);
      this.setRecovery(this.huifupowertime + elapsed - rest);
    }
    if (this.power < GlobalData.maxpower) return step - rest;
    this.resetPowerHuiFuTime();
    return -1;
  }

  /** One video watched for unlimited stamina. The last one needed switches it on. */
  addWuxianPower(): void {
    this.wuxianpower++;
    this.saveData(BaseDataKey.WUXIANPOWER);
    if (this.unlimited) {
      this.saveWuxianOpenTime();
      this.addPowerCount(3, true);
    }
    game.events.emit(GameEventName.UPDATE_WUXIAN);
  }
  saveWuxianOpenTime(): void {
    this.wuxianopentime = now();
    this.saveData(BaseDataKey.WUXIANOPENTIME);
  }
  /** Stamina is limited again. */
  cleanWuXian(): void {
    this.wuxianpower = this.wuxianopentime = 0;
    this.saveData(BaseDataKey.WUXIANPOWER);
    this.saveData(BaseDataKey.WUXIANOPENTIME);
    game.events.emit(GameEventName.UPDATE_POWER);
    game.events.emit(GameEventName.UPDATE_WUXIAN);
  }

  /** Opens all levels for today, or ends that. */
  ChangeWuXianGuanQia(on: boolean): void {
    this.wuxianGuanQia = on ? 1 : 0;
    this.wuxianGQOpenTime = on ? now() : 0;
    this.saveData(BaseDataKey.wuXianGuanQia);
    this.saveData(BaseDataKey.wuxianGQOpenTime);
    game.events.emit(GameEventName.UPDATE_WUXIAN_GuanQia);
  }

  /** Counts won levels; `reset` begins a new week. */
  ChangeGamePlayTime(reset = false, n = 1): void {
    this.playGameTime = reset ? 0 : this.playGameTime + n;
    if (reset || this.playGameSaveTime === 0) {
      this.playGameSaveTime = now();
      this.saveData(BaseDataKey.playGameSaveTime);
    }
    this.saveData(BaseDataKey.playGameTime);
  }

  /** Adds diamonds, or takes them. */
  useDimond(delta: number): void {
    this.dimond = Math.max(0, this.dimond + delta);
    this.saveData(BaseDataKey.DIMOND);
    game.events.emit(GameEventName.UPDATE_DIMOND);
  }

  saveOpenId(openId: string): void {
    this.openId = openId;
    this.saveData(BaseDataKey.OPENID);
  }
}
