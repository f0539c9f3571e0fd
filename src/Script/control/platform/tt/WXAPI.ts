import { game } from '#engine';
import { settings } from '#script/data/settings.ts';
import { type HostError, type LaunchOptions, type ShareCard, type VideoAd, type VideoResult, weChat } from '../host.ts';

let ad: VideoAd | null = null;
/** Whoever asked last hears how the video ends. */
let watched: ((watched: boolean) => void) | null = null;
let failed: (() => void) | null = null;

/** Once a request: what goes wrong may come as an event too. */
function tellFailure(): void {
  const fail = failed;
  failed = null;
  fail?.();
}

/** What the WeChat mini-game host can do for the game. */
export const WXAPI = {
  /** Shows a rewarded video. It never tells how many were watched. */
  showRewardedVideoAd(done: (watched: boolean) => void, fail: () => void): void {
    const host = weChat();
    if (!host || !settings.wxRewardedVideo) {
      done(true);
      return;
    }
    watched = done;
    failed = fail;
    const video = (ad ??= WXAPI.regRewardedVideoAdEvent(
      host.createRewardedVideoAd({ adUnitId: settings.wxRewardedVideo }),
    ));
    video
      .show()
      .catch(() => video.load().then(() => video.show()))
      .catch(tellFailure);
  },

  /** Listens to a new ad, with the three below. */
  regRewardedVideoAdEvent(ad: VideoAd): VideoAd {
    ad.onLoad(WXAPI.onRewardedVideoAdLoad);
    ad.onError(WXAPI.onRewardedVideoAdError);
    ad.onClose(WXAPI.onRewardedVideoAdClose);
    return ad;
  },
  onRewardedVideoAdLoad(): void {
    console.log('激励视频 广告加载完成');
  },
  onRewardedVideoAdError(error: HostError): void {
    console.log('激励视频 广告加载失败', error);
    tellFailure();
  },
  onRewardedVideoAdClose(result?: VideoResult): void {
    const done = watched;
    watched = failed = null;
    done?.(!result || result.isEnded === true);
  },

  showInterstitialAd(ok: () => void, fail: () => void): void {
    const host = weChat();
    if (!host || !settings.wxInterstitial) {
      ok();
      return;
    }
    const ad = host.createInterstitialAd({ adUnitId: settings.wxInterstitial });
    ad.load()
      .then(() => ad.show())
      .then(ok, fail);
  },

  wxLogin(ok: (code?: string) => void, fail: () => void): void {
    weChat()?.login({ success: ({ code }) => (code ? ok(code) : fail()), fail });
  },

  /** Opens a share card. Who stays away for more than two seconds has shared it. */
  share(done: (shared: boolean) => void, title: string, imageUrl: string): void {
    const host = weChat();
    if (!host) return;
    const since = game.today().getTime();
    const back = (): void => {
      host.offShow(back);
      done(game.today().getTime() - since > 2000);
    };
    host.onShow(back);
    host.shareAppMessage({ title, imageUrl });
  },

  getLaunchOptionsSync(): LaunchOptions {
    const options = weChat()?.getLaunchOptionsSync();
    if (options) console.log('场景值', options.scene, options.query);
    return options ?? { scene: 1001, query: {}, shareTicket: '', referrerInfo: { appId: '', extraData: '' } };
  },

  /** Shows the host's share menu and gives it a card. */
  SetShareMenu(title: string, imageUrl: string, success: () => void, fail: () => void, complete: () => void): void {
    const card: ShareCard = { title, imageUrl };
    weChat()?.showShareMenu({ withShareTicket: false, success, fail, complete });
    weChat()?.onShareAppMessage(() => card);
  },
};
