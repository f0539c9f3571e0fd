/** What the game asks of the programs that it may run in, each found as a global object. A plain browser page has none of them. */

/** How a host answers: one of the two is called, once, some time later. */
interface Answer<T = unknown> {
  success?(reply: T): void;
  fail?(error: HostError): void;
}
export interface HostError {
  errMsg?: string;
  errCode?: number;
  errNo?: number;
}
type Ask<Options = object, Reply = unknown> = (options: Options & Answer<Reply>) => void;

export interface VideoAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  destroy(): Promise<unknown>;
  onLoad(fn: () => void): void;
  onError(fn: (error: HostError) => void): void;
  /** Old hosts tell nothing. */
  onClose(fn: (result?: VideoResult) => void): void;
}
export interface VideoResult {
  isEnded?: boolean;
  /** How many videos were watched. */
  count?: number;
}
interface InterstitialAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}
/** Pixels of the screen. */
export interface BannerAd {
  style: { left: number; top: number; width: number };
  show(): void;
  hide(): void;
  onLoad(fn: () => void): void;
  onError(fn: (error: HostError) => void): void;
  onResize(fn: (size: { width: number; height: number }) => void): void;
}
export interface Recorder {
  start(options: { duration: number }): void;
  stop(): void;
  onStart(fn: () => void): void;
  onStop(fn: (reply: { videoPath: string }) => void): void;
}
export interface SystemInfo {
  appName: string;
  platform: string;
  SDKVersion: string;
  screenWidth: number;
  screenHeight: number;
}
/** Texts that the game was opened with. */
export interface LaunchOptions {
  scene?: number | string;
  query?: Record<string, string>;
  shareTicket?: string;
  referrerInfo?: { appId?: string; extraData?: unknown };
}
/** A finger in pixels of the screen, y down. */
export interface HostTouch {
  changedTouches: { screenX: number; screenY: number }[];
}

interface ByteDanceHost {
  login: Ask<{ force: boolean }, { code?: string }>;
  getUserInfo: Ask<{ withCredentials: boolean }, { rawData: string }>;
  getLaunchOptionsSync(): LaunchOptions;
  getSystemInfoSync(): SystemInfo;
  authorize: Ask<{ scope: string }>;
  onShow(fn: () => void): void;
  onHide(fn: () => void): void;
  exitMiniProgram(all: boolean): void;
  getUpdateManager(): {
    onUpdateReady(fn: () => void): void;
    onUpdateFailed(fn: (e: unknown) => void): void;
    applyUpdate(): void;
  };
  request: Ask<
    {
      url: string;
      method: 'POST';
      header: Record<string, string>;
      data: object;
      dataType: string;
      responseType: string;
    },
    { data: string }
  >;

  showModal: Ask<{ title: string; content: string }, { confirm: boolean }>;
  showToast: Ask<{ title: string; icon: string }>;
  showLoading: Ask<{ title: string }>;
  hideLoading: Ask;
  vibrateLong: Ask;
  onMemoryWarning(fn: () => void): void;

  /** Missing on hosts that are too old. */
  createRewardedVideoAd?(options: { adUnitId: string } & Partial<VideoOptions>): VideoAd;
  createInterstitialAd?(options: { adUnitId: string }): InterstitialAd;
  createBannerAd(options: { adUnitId: string }): BannerAd;

  getGameRecorderManager(): Recorder;
  shareAppMessage: Ask<{ channel?: string; templateId?: string; extra?: { videoPath: string; videoTopics: string[] } }>;
  reportAnalytics(name: string, data: object): void;

  /** Missing where there are no ranks. */
  getImRankList?: Ask<{ relationType: string; dataType: number; rankType: string; suffix: string; rankTitle: string }>;
  setImRankData?: Ask<{ dataType: number; value: string; priority: number; extra: string }>;
  openAwemeUserProfile: Ask;
  requestSubscribeMessage: Ask<{ tmplIds: string[] }, Record<string, string>>;
  checkShortcut: Ask<object, { status: { exist: boolean } }>;
  addShortcut: Ask;
  showFavoriteGuide: Ask<{ type: string }, { isFavorited: boolean }>;
  onFavoriteStateChange(fn: (isFavorited: boolean) => void): void;
  joinGroup: Ask<{ groupid: string; sessionFrom: string; extraInfo: string }>;
  checkGroupInfo: Ask<{ openid: string }>;

  getFileSystemManager(): {
    getSavedFileList: Ask<object, { fileList: { filePath: string }[] }>;
    removeSavedFile: Ask<{ filePath: string }>;
  };

  onTouchEnd(fn: (touch: HostTouch) => void): void;
  offTouchEnd(fn: (touch: HostTouch) => void): void;
  startGyroscope: Ask;
  stopGyroscope: Ask;
  /** Radians. */
  onGyroscopeChange(fn: (turn: { roll: number; pitch: number }) => void): void;
  startAccelerometer: Ask;
  stopAccelerometer: Ask;
  onAccelerometerChange(fn: (force: { x: number; y: number; z: number }) => void): void;
}

/** Several rewards for several videos: only the ByteDance host knows that. */
export interface VideoOptions {
  multiton: boolean;
  /** What the host says about each further reward. */
  multitonRewardMsg: string;
  /** How many further rewards it offers. */
  multitonRewardTimes: number;
  progressTip: boolean;
}

export interface ShareCard {
  title: string;
  imageUrl: string;
}
interface WeChatHost {
  login: Ask<object, { code?: string }>;
  getLaunchOptionsSync(): LaunchOptions;
  onShow(fn: () => void): void;
  offShow(fn: () => void): void;
  createRewardedVideoAd(options: { adUnitId: string }): VideoAd;
  createInterstitialAd(options: { adUnitId: string }): InterstitialAd;
  shareAppMessage(card: ShareCard): void;
  showShareMenu: Ask<{ withShareTicket: boolean; complete?(): void }>;
  onShareAppMessage(card: () => ShareCard): void;
}

/** The Android shell: calls a static method of one of its classes. */
interface AndroidShell {
  callStatic(className: string, method: string, signature: string): void;
}

interface Hosts {
  tt?: ByteDanceHost;
  wx?: WeChatHost;
  androidShell?: AndroidShell;
}
const hosts = globalThis as Hosts;

/** At most one of the three is there. */
export const byteDance = (): ByteDanceHost | null => hosts.tt ?? null;
export const weChat = (): WeChatHost | null => (hosts.tt ? null : (hosts.wx ?? null));
export const android = (): AndroidShell | null => (hosts.tt || hosts.wx ? null : (hosts.androidShell ?? null));
export const isBrowser = (): boolean => !byteDance() && !weChat() && !android();

/** For requests whose answer only the log wants to know. */
export const logged = (what: string): Answer => ({
  success: (reply) => console.log(what, '成功', reply ?? ''),
  fail: (error) => console.log(what, '失败', error),
});
