/*
 * Turns calls of the WeChat host into plain callbacks for the game. A rewarded video runs through
 * one ad and one `request` that all calls share: `request.begin` stores the callbacks before the
 * ad is shown, and the ad's close or error listener settles them later. Outside WeChat most calls
 * do nothing and leave their callbacks unheard, but a rewarded video counts as watched at once.
 */
import { game } from '#engine';
import { settings } from '#script/data/settings.ts';
import { type HostError, type LaunchOptions, type ShareCard, type VideoAd, type VideoResult, weChat } from '../host.ts';
import { isWatched, showInterstitial, VideoRequest } from '../videos.ts';

let ad: VideoAd | null = null;
const request = new VideoRequest();

/** What the WeChat mini-game host can do for the game. */
export const WXAPI = {
  /** Shows a rewarded video. It never tells how many were watched. */
  showRewardedVideoAd(done: (watched: boolean) => void, fail: () => void): void {
    const host = weChat();
    if (!host || !settings.wxRewardedVideo) {
      done(true);
      return;
    }
    request.begin(done, fail);
    // Made at the first showing and kept, so the three listeners are registered only once.
    const video = (ad ??= WXAPI.regRewardedVideoAdEvent(
      host.createRewardedVideoAd({ adUnitId: settings.wxRewardedVideo }),
    ));
    // A first refusal to show leads to one explicit load and a second try; only when that fails
    // too does the request fail here.
    video
      .show()
      .catch(() => video.load().then(() => video.show()))
      .catch(() => request.fail());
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
    request.fail();
  },
  onRewardedVideoAdClose(result?: VideoResult): void {
    request.end(isWatched(result));
  },

  showInterstitialAd(ok: () => void, fail: () => void): void {
    const adUnitId = settings.wxInterstitial;
    showInterstitial(adUnitId ? weChat()?.createInterstitialAd({ adUnitId }) : null, ok, fail);
  },

  wxLogin(ok: (code?: string) => void, fail: () => void): void {
    // A login that succeeds without a code counts as failed.
    weChat()?.login({ success: ({ code }) => (code ? ok(code) : fail()), fail });
  },

  /** Opens a share card. Who stays away for more than two seconds has shared it. */
  share(done: (shared: boolean) => void, title: string, imageUrl: string): void {
    const host = weChat();
    if (!host) return;
    const since = game.now().getTime();
    // Unhooks itself first, so only the first return is judged: back after 2000 ms gives false,
    // after 2001 ms true.
    const back = (): void => {
      host.offShow(back);
      done(game.now().getTime() - since > 2000);
    };
    host.onShow(back);
    host.shareAppMessage({ title, imageUrl });
  },

  getLaunchOptionsSync(): LaunchOptions & LaunchOptions['referrerInfo'] {
    const options = weChat()?.getLaunchOptionsSync();
    if (!options) return { scene: 1001, query: {}, shareTicket: '', appId: '', extraData: '' };
    const { scene, query, shareTicket, referrerInfo } = options;
    console.log('场景值 ', scene);
    console.log('Query参数 ', JSON.stringify(query));
    console.log('Query参数：key ', query?.key);
    console.log('ShareTicket ', shareTicket);
    console.log('ReferrerInfo.appId ', referrerInfo?.appId);
    console.log('ReferrerInfo.extraData ', referrerInfo?.extraData);
    return options;
  },

  /** Shows the host's share menu and gives it a card. */
  SetShareMenu(title: string, imageUrl: string, success: () => void, fail: () => void, complete: () => void): void {
    const card: ShareCard = { title, imageUrl };
    if (weChat()) console.log('小游戏设置转发按钮');
    weChat()?.showShareMenu({ withShareTicket: false, success, fail, complete });
    // The host asks for the card at each share from the menu and gets this same one until the next
    // call here. `success`, `fail` and `complete` tell only of showing the menu, not of a share.
    weChat()?.onShareAppMessage(() => card);
  },
};
