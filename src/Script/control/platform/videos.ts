/** What the videos of all hosts have in common. */
import type { InterstitialAd, VideoResult } from './host.ts';

/** What this host's videos can do: one may earn several rewards. */
export const abilities = { canMoreVideo: false };

type Watched = (watched: boolean, count?: number) => void;

/** A rewarded video on its way. Whoever asked last hears how it ends, once. */
export class VideoRequest {
  private watched: Watched | null = null;
  private failed: (() => void) | null = null;

  begin(watched: Watched, failed: () => void): void {
    this.watched = watched;
    this.failed = failed;
  }
  /** The video is over. False when nobody waits for it any more. */
  end(...result: Parameters<Watched>): boolean {
    const { watched } = this;
    this.watched = this.failed = null;
    watched?.(...result);
    return watched !== null;
  }
  /** There is none. One that shows after all still counts. */
  fail(): void {
    const { failed } = this;
    this.failed = null;
    failed?.();
  }
}

/** Was the video watched to its end? Old hosts tell nothing, and are believed. */
export function isWatched(result?: VideoResult): boolean {
  const watched = !result || result.isEnded === true;
  console.log(watched ? '激励视频 已完整观看' : '激励视频 未完整观看');
  return watched;
}

/** Shows an ad between two screens. Where there is none, the game goes on. */
export function showInterstitial(ad: InterstitialAd | null | undefined, ok: () => void, fail: () => void): void {
  if (!ad) {
    ok();
    return;
  }
  ad.load()
    .then(() => ad.show())
    .then(ok, fail);
}
