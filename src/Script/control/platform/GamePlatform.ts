import { settings } from '#script/data/settings.ts';
import { TesselJava } from './android/TesselJava.ts';
import { android, byteDance, isBrowser, type VideoOptions, weChat } from './host.ts';
import { getText } from './http.ts';
import { GetCanReportConversion } from './tt/conversion.ts';
import { TTAPI } from './tt/TTAPI.ts';
import { WXAPI } from './tt/WXAPI.ts';

/**
 * The one door to the program in which the game runs. In a plain browser page the game serves itself: a login needs no
 * code, a video counts as watched at once, and the rest does nothing.
 */
export const GamePlatform = {
  /** For scripts from outside: the game does not count videos. */
  LookVideoNum: 0,
  /** The game's id on the ByteDance host. */
  get tt_appid(): string {
    return settings.ttAppId;
  },
  version_dy: '1.3.6',
  /** Start-up puts the channel's version here. */
  version_wx: '1.0.6',

  is_TT_GAME: () => byteDance() !== null,
  is_WX_GAME: () => weChat() !== null,
  is_Android: () => android() !== null,
  isBrowser,

  platformVersion(): string {
    return weChat() ? this.version_wx : this.version_dy;
  },

  login(ok: (code?: string) => void, fail: () => void): void {
    if (byteDance()) TTAPI.ttLogin(ok, fail);
    else if (weChat()) WXAPI.wxLogin(ok, fail);
    else ok();
  },

  /**
   * Shows a rewarded video. `done` hears whether it was watched to the end and, where the host knows, how many were; `fail`
   * hears that there is none. Without ads every video counts as watched.
   */
  showRewardedVideoAd(
    done: (watched: boolean, count?: number) => void,
    fail: () => void,
    options?: VideoOptions,
  ): void {
    if (byteDance()) void TTAPI.showRewardedVideoAd(done, fail, options);
    else if (weChat()) WXAPI.showRewardedVideoAd(done, fail);
    else if (android()) TesselJava.showRewardedVideoAd(done, fail);
    else done(true);
  },

  /** A full-screen video between two screens, about once a minute at most. Only the Android shell has them. */
  show_FullScreenVideo1(): void {
    if (android()) TesselJava.show_FullScreenVideo1();
  },
  /** The same, however short the time since the last one. */
  show_FullScreenVideo(): void {
    if (android()) TesselJava.show_FullScreenVideo();
  },

  showInterstitialAd(ok: () => void, fail: () => void): void {
    if (byteDance()) TTAPI.showInterstitialAd(ok, fail);
    else if (weChat()) WXAPI.showInterstitialAd(ok, fail);
    else ok();
  },

  /** Gets a text from the net; null when there is none. */
  HttpGet(url: string, reply: (text: string | null) => void): void {
    void getText(url).then((text) => {
      if (text !== null) console.log('请求数据', text);
      reply(text);
    });
  },

  /** May the player's ad click still report? */
  GetCanReportConversion,
  /** The same, and the log hears it too. */
  async getCanReport(): Promise<boolean> {
    const may = await GetCanReportConversion();
    console.log('--------------------- CanReportConversion:', may);
    return may;
  },
};
