import { showTip } from '#script/control/view/Tip.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';
import { byteDance, type HostError, type VideoAd, type VideoOptions, type VideoResult } from '../host.ts';
import { abilities, isWatched, showInterstitial, VideoRequest } from '../videos.ts';
import { reportAddiction } from './conversion.ts';
import { douYingPoint } from './system.ts';

/** The present ad. One for single videos serves again and again, one for several is made anew each time. */
let ad: VideoAd | null = null;
let adIsMore = false;
const request = new VideoRequest();

/** Shows a rewarded video. With options the host may offer further videos for further rewards. */
export async function showRewardedVideoAd(
  done: (watched: boolean, count?: number) => void,
  fail: () => void,
  options?: VideoOptions,
): Promise<void> {
  if ((GlobalData.wuAd && GlobalData.gmConfig.wuAd) || !settings.ttRewardedVideo) return done(true);
  const host = byteDance();
  if (!host?.createRewardedVideoAd) {
    host?.showModal({ title: '提示', content: '当前客户端版本过低，无法使用该功能，请升级客户端或关闭后重启更新。' });
    return;
  }
  const more = options?.multiton === true && abilities.canMoreVideo;
  if (ad && (more || more !== adIsMore)) {
    const old = ad;
    ad = null;
    try {
      await old.destroy();
    } catch {
      console.log('广告组件出现问题'); // and the player still gets his video: without an answer he would wait for ever
    }
  }
  request.begin(done, fail);
  adIsMore = more;
  const fresh = !ad;
  ad ??= regRewardedVideoAdEvent(
    host.createRewardedVideoAd({ adUnitId: settings.ttRewardedVideo, ...(more && options) }),
  );
  await play(ad, fresh);
}

/** Listens to a new ad. */
export function regRewardedVideoAdEvent(ad: VideoAd): VideoAd {
  ad.onLoad(() => console.log('激励视频 广告加载完成'));
  ad.onError(onRewardedVideoAdError);
  ad.onClose(onRewardedVideoAdClose);
  return ad;
}
/** The ad has failed. */
export function onRewardedVideoAdError(error: HostError): void {
  console.log('激励视频 广告加载失败', error);
  request.fail();
}
/** The ad has ended, or the player has ended it. */
export function onRewardedVideoAdClose(result?: VideoResult): void {
  if (!isWatched(result)) {
    showTip('未完整观看,奖励获取失败');
    request.end(false);
  } else if (request.end(true, result?.count)) void reportAddiction();
}

/** A new ad is loaded first. One that does not show is loaded and shown once more. */
async function play(ad: VideoAd, fresh: boolean): Promise<void> {
  try {
    if (fresh) await ad.load();
  } catch (error) {
    return giveUp('激励视频 广告加载失败', error);
  }
  try {
    await ad.show().catch(() => ad.load().then(() => ad.show()));
  } catch (error) {
    giveUp('激励视频 广告显示失败', error);
  }
}

function giveUp(reason: string, error: unknown): void {
  showTip('暂无广告');
  douYingPoint('getVideoFail', { failReason: reason + ((error as HostError)?.errCode ?? '') });
  request.fail();
}

/** Shows an ad between two screens. Without an ad unit there is none, and the game goes on. */
export function showInterstitialAd(ok: () => void, fail: () => void): void {
  const adUnitId = settings.ttInterstitial;
  showInterstitial(adUnitId ? byteDance()?.createInterstitialAd?.({ adUnitId }) : null, ok, fail);
}
