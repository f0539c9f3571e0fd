import { DESIGN } from '#engine';
import { settings } from '#script/data/settings.ts';
import { type BannerAd, byteDance } from '../host.ts';

let banner: BannerAd | null = null;

/** Makes the banner at the foot of the screen; `done` when it has loaded or failed to. */
export function initBannerAd(done: () => void): void {
  const host = byteDance();
  if (!host || !settings.ttBanner) return;
  const ad = host.createBannerAd({ adUnitId: settings.ttBanner });
  const { screenWidth, screenHeight } = host.getSystemInfoSync();
  const gap = (5 * screenHeight) / DESIGN.height;
  ad.onResize(({ width, height }) => {
    ad.style.left = (screenWidth - width) / 2;
    ad.style.top = screenHeight - height - gap;
  });
  ad.onLoad(done);
  ad.onError(done);
  banner = ad;
}
export function showBannerAd(): void {
  banner?.show();
}
export function hindBannerAd(): void {
  banner?.hide();
}
