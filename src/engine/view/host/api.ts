/** What the view asks of a mini-game host. Both kinds, `tt` and `wx`, answer to the same calls. */

/** One of the two is called, once, some time later. */
interface Answer<T> {
  success(reply: T): void;
  fail(error: { errMsg?: string }): void;
}

/** Points of the screen, y down. */
interface Edges {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
export interface Fingers {
  changedTouches: { identifier: number; clientX: number; clientY: number }[];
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

type Typed = (reply: { value: string }) => void;

export interface Host {
  getSystemInfoSync(): { screenWidth: number; screenHeight: number; pixelRatio: number; safeArea?: Edges };
  /** The host's own buttons, which lie over the game: `tt` has the first call, `wx` the second. */
  getMenuButtonLayout?(): Edges;
  getMenuButtonBoundingClientRect?(): Edges;
  onWindowResize?(fn: () => void): void;
  onShow(fn: () => void): void;
  onHide(fn: () => void): void;
  showModal(options: { title: string; content: string; showCancel: boolean }): void;

  /** The first one is the screen, and always fills it. None of them knows events. */
  createCanvas(): HTMLCanvasElement;
  createImage(): HostImage;
  /** Gives the family that the TrueType file names, or null. A canvas writes with one family at a time. */
  loadFont(path: string): string | null;
  createInnerAudioContext(): Player;

  onTouchStart(fn: (fingers: Fingers) => void): void;
  onTouchMove(fn: (fingers: Fingers) => void): void;
  onTouchEnd(fn: (fingers: Fingers) => void): void;
  onTouchCancel(fn: (fingers: Fingers) => void): void;

  showKeyboard(options: {
    defaultValue: string;
    maxLength: number;
    multiple: boolean;
    confirmHold: boolean;
    confirmType: 'done';
  }): void;
  hideKeyboard(options: object): void;
  onKeyboardInput(fn: Typed): void;
  /** The keyboard has gone. */
  onKeyboardComplete(fn: Typed): void;

  /** A path names a file of the package, or one that has been downloaded in this run. */
  getFileSystemManager(): {
    readFile(options: { filePath: string; encoding: 'utf8' } & Answer<{ data: string }>): void;
  };
  downloadFile(options: { url: string } & Answer<{ statusCode: number; tempFilePath: string }>): {
    onProgressUpdate(fn: () => void): void;
    abort(): void;
  };
  /** Any `dataType` but "json" leaves the text as it is. */
  request(options: { url: string; dataType: 'string' } & Answer<{ statusCode: number; data: string }>): void;

  /** The empty text for a key that is missing. */
  getStorageSync(key: string): string;
  setStorageSync(key: string, value: string): void;
  removeStorageSync(key: string): void;
  clearStorageSync(): void;
}

const { tt, wx } = globalThis as { tt?: Host; wx?: Host };
/** The host that the game runs in. */
export const host = (tt ?? wx) as Host;
