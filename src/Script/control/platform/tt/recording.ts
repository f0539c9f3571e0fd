import { settings } from '#script/data/settings.ts';
import { showTip } from '../../view/Tip.ts';
import { byteDance, type Recorder } from '../host.ts';
import { getSystemInfoSync } from './system.ts';

let recorder: Recorder | null = null;
/** The last finished recording; empty while one is under way. */
let video = '';

/** Gets the host's recorder ready. Its developer tool has none. */
export function initRecord(): void {
  const host = byteDance();
  if (!host || getSystemInfoSync()?.appName === 'devtools') return;
  recorder = host.getGameRecorderManager();
  recorder.onStart(() => void (video = ''));
  recorder.onStop(({ videoPath }) => void (video = videoPath));
}

/** Records what the player does, for so many seconds. */
export function startRecord(duration = 30): void {
  recorder?.start({ duration });
}
export function stopRecord(): void {
  recorder?.stop();
}

/** Shares the last recording; `fail` hears the host's error number. */
export function shareRecord(ok?: () => void, fail?: (code?: number) => void): void {
  const host = byteDance();
  if (!host) {
    ok?.();
    return;
  }
  if (!video) {
    fail?.();
    showTip('分享视频为空');
    return;
  }
  host.shareAppMessage({
    channel: 'video',
    extra: { videoPath: video, videoTopics: [settings.gameName] },
    success: () => ok?.(),
    fail(error) {
      console.log('分享视频失败', error);
      showTip('分享视频失败');
      fail?.(error.errNo);
    },
  });
}

/** Shares the game itself. */
export function share(ok?: () => void): void {
  byteDance()?.shareAppMessage({
    templateId: '',
    success: () => ok?.(),
    fail: (error) => console.log('分享失败', error),
  });
}
