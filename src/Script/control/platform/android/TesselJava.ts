import { game } from '#engine';
import { android } from '../host.ts';
import { VideoRequest } from '../videos.ts';

/** Seconds that must lie between two full-screen videos. */
const PAUSE = 60;

const call = (method: string): void => android()?.callStatic('AppActivity', method, '()V');

/** Since when the next full-screen video waits; the first request only starts the clock. */
let since: number | null = null;
const request = new VideoRequest();

/** The bridge to the Android shell, which calls back through the global object of the same name. */
export const TesselJava = {
  /** The shell calls one of the two when a rewarded video has ended. */
  onClose: (watched = true): void => void request.end(watched),
  onFailed: (): void => request.fail(),

  /** Shows a full-screen video, about once a minute at most. */
  show_FullScreenVideo1(): void {
    const now = game.now().getTime();
    since ??= now;
    const seconds = Math.round((now - since) / 1000);
    console.log(since, seconds);
    if (seconds <= PAUSE) return;
    since = now;
    TesselJava.show_FullScreenVideo();
  },
  show_FullScreenVideo(): void {
    call('show_FullScreenVideo');
  },

  showRewardedVideoAd(done: (watched: boolean) => void, fail: () => void): void {
    request.begin(done, fail);
    call('show_RewardedVideo');
  },

  InitSdk(): void {
    call('taptapInitOnly');
  },
};
Object.assign(globalThis, { TesselJava });
