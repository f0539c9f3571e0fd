/**
 * What a mini-game host offers and the game counts on: all of it, and no more, beside the global `console`, `setTimeout`,
 * `clearTimeout` and `requestAnimationFrame`, which are as in a browser. A browser page has no host.
 */

/** How a host answers: one of the two is called, once, some time later. */
export interface Answer<T = unknown> {
  success?(reply: T): void;
  fail?(error: HostError): void;
}
export interface HostError {
  errMsg?: string;
  errCode?: number;
  errNo?: number;
}
type Ask<Options = object, Reply = unknown> = (options: Options & Answer<Reply>) => void;

/** Points of the screen, y down. */
interface Edges {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
export interface SystemInfo {
  /** The host's name, as `tt` tells it. */
  appName?: string;
  platform: string;
  SDKVersion: string;
  screenWidth: number;
  screenHeight: number;
  pixelRatio: number;
  safeArea?: Edges;
}
/** Texts that the game was opened with. */
export interface LaunchOptions {
  scene?: number | string;
  query?: Record<string, string>;
  shareTicket?: string;
  referrerInfo?: { appId?: string; extraData?: unknown };
}

/** Where a finger is on the screen, in points, y down: each host has words of its own for it. */
export interface TtPoint {
  screenX: number;
  screenY: number;
}
interface WxPoint {
  clientX: number;
  clientY: number;
}
export interface HostTouch<Point = TtPoint | WxPoint> {
  changedTouches: (Point & { identifier: number })[];
}

interface HostImage {
  /** A path: setting it begins the loading. */
  src: string;
  readonly width: number;
  readonly height: number;
  onload: (() => void) | null;
  onerror: (() => void) | null;
}

/** Plays one sound file. */
export interface Player {
  src: string;
  loop: boolean;
  volume: number;
  /** Where it begins to play, and where it is, in seconds. */
  startTime: number;
  readonly currentTime: number;
  play(): void;
  pause(): void;
  seek(seconds: number): void;
  destroy(): void;
  onEnded(fn: () => void): void;
  onError(fn: (error: unknown) => void): void;
}

export interface DownloadTask {
  onProgressUpdate(fn: () => void): void;
  abort(): void;
}
interface Files {
  /** A path names a file of the package, or one that has been downloaded in this run. */
  readFile: Ask<{ filePath: string; encoding: 'utf8' }, { data: string }>;
  getSavedFileList: Ask<object, { fileList: { filePath: string }[] }>;
  removeSavedFile: Ask<{ filePath: string }>;
}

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
export interface InterstitialAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

/** What both hosts know. */
export interface Host {
  getSystemInfoSync(): SystemInfo;
  getLaunchOptionsSync(): LaunchOptions;
  /** The host's own buttons, which lie over the game: `tt` has the first call, `wx` the second. */
  getMenuButtonLayout?(): Edges;
  getMenuButtonBoundingClientRect?(): Edges;
  onWindowResize?(fn: () => void): void;
  onShow(fn: () => void): void;
  onHide(fn: () => void): void;
  login: Ask<{ force?: boolean }, { code?: string }>;
  showModal: Ask<{ title: string; content: string; showCancel?: boolean }, { confirm: boolean }>;

  /** The first one is the screen, and always fills it. None of them knows events. The rest is an HTMLCanvasElement's. */
  createCanvas(): object;
  createImage(): HostImage;
  /** Gives the family that the TrueType file names, or null. A canvas writes with one family at a time. */
  loadFont(path: string): string | null;

  createInnerAudioContext(): Player;
  /** A call, an alarm or a video with sound is over. It has paused every player. */
  onAudioInterruptionEnd?(fn: () => void): void;

  onTouchStart(fn: (touch: HostTouch) => void): void;
  onTouchMove(fn: (touch: HostTouch) => void): void;
  onTouchEnd(fn: (touch: HostTouch) => void): void;
  onTouchCancel(fn: (touch: HostTouch) => void): void;

  showKeyboard: Ask<{
    defaultValue: string;
    maxLength: number;
    multiple: boolean;
    confirmHold: boolean;
    confirmType: 'done';
  }>;
  hideKeyboard: Ask;
  onKeyboardInput(fn: (reply: { value: string }) => void): void;
  /** The keyboard has gone. */
  onKeyboardComplete(fn: (reply: { value: string }) => void): void;

  getFileSystemManager(): Files;
  /** `wx` refuses it while ten others run. */
  downloadFile(options: { url: string } & Answer<{ statusCode: number; tempFilePath: string }>): DownloadTask;
  /** Any `dataType` but "json" leaves the text as it is. */
  request: Ask<
    {
      url: string;
      method?: 'POST';
      header?: Record<string, string>;
      data?: object;
      dataType: string;
      responseType?: 'text';
    },
    { statusCode: number; data: string }
  >;

  /** The empty text for a key that is missing. */
  getStorageSync(key: string): string;
  setStorageSync(key: string, value: string): void;
  removeStorageSync(key: string): void;
  clearStorageSync(): void;
}

/** Several rewards for several videos: only `tt` knows that. */
export interface VideoOptions {
  multiton: boolean;
  /** What the host says about each further reward. */
  multitonRewardMsg: string;
  /** How many further rewards it offers. */
  multitonRewardTimes: number;
  progressTip: boolean;
}
/** Points of the screen. */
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

/** `tt`. */
export interface ByteDanceHost extends Host {
  getUserInfo: Ask<{ withCredentials: boolean }, { rawData: string }>;
  authorize: Ask<{ scope: string }>;
  exitMiniProgram(all: boolean): void;
  getUpdateManager(): {
    onUpdateReady(fn: () => void): void;
    onUpdateFailed(fn: (e: unknown) => void): void;
    applyUpdate(): void;
  };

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

  onTouchEnd(fn: (touch: HostTouch<TtPoint>) => void): void;
  offTouchEnd(fn: (touch: HostTouch<TtPoint>) => void): void;
  startGyroscope: Ask;
  stopGyroscope: Ask;
  /** Radians. */
  onGyroscopeChange(fn: (turn: { roll: number; pitch: number }) => void): void;
  startAccelerometer: Ask;
  stopAccelerometer: Ask;
  onAccelerometerChange(fn: (force: { x: number; y: number; z: number }) => void): void;
}

export interface ShareCard {
  title: string;
  imageUrl: string;
}
/** `wx`. */
export interface WeChatHost extends Host {
  offShow(fn: () => void): void;
  createRewardedVideoAd(options: { adUnitId: string }): VideoAd;
  createInterstitialAd(options: { adUnitId: string }): InterstitialAd;
  shareAppMessage(card: ShareCard): void;
  showShareMenu: Ask<{ withShareTicket: boolean; complete?(): void }>;
  onShareAppMessage(card: () => ShareCard): void;
}

/** Each is a global object; a game runs in one of them. */
export interface Hosts {
  tt?: ByteDanceHost;
  wx?: WeChatHost;
}
