import { showTip } from '#script/control/view/Tip.ts';
import { settings } from '#script/data/settings.ts';
import { byteDance, type Recorder } from '../host.ts';

let recorder: Recorder | null = null;
/** The last finished recording; empty while one is under way. */
let video = '';

/** Gets the host's recorder ready. Its developer tool has none. */
export function initRecord(): void {
  const host = byteDance();
  if (!host) return;
  const { appName } = host.getSystemInfoSync();
  console.log('平台名:', appName);
  if (appName === 'devtools') return;
  recorder = host.getGameRecorderManager();
  recorder.onStart(() => {
    console.log('录屏开始');
    video = '';
  });
  recorder.onStop(({ videoPath }) => {
    console.log('录屏结束');
    video = videoPath;
  });
}

/** Records what the player does, for so many seconds. */
export function startRecord(duration = 30): void {
  if (recorder) console.log('开始录屏');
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
    console.log('分享视频为空');
    showTip('分享视频为空');
    return;
  }
  host.shareAppMessage({
    channel: 'video',
    extra: { videoPath: video, videoTopics: [settings.gameName] },
    success() {
      ok?.();
      console.log('分享视频成功');
    },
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
