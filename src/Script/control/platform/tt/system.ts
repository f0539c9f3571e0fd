import { game, type Vec2 } from '#engine';
import { byteDance, logged, type SystemInfo } from '../host.ts';

export function getSystemInfoSync(): SystemInfo | null {
  return byteDance()?.getSystemInfoSync() ?? null;
}

/** Pixels of the screen (y down) in world coordinates (y up). */
export function worldPoint(x: number, y: number): Vec2 {
  const { screenWidth = 1, screenHeight = 1 } = getSystemInfoSync() ?? {};
  const { width, height } = game.world.root;
  return { x: (x / screenWidth) * width, y: height - (y / screenHeight) * height };
}

/** Tells the host's analytics of an event. */
export function douYingPoint(name: string, data: object): void {
  console.log('抖音打点', name, data);
  byteDance()?.reportAnalytics(name, data);
}

/** Offers a new version of the game as soon as the host has it. */
export function lookUpdate(): void {
  const host = byteDance();
  if (!host) return;
  const manager = host.getUpdateManager();
  manager.onUpdateReady(() =>
    host.showModal({
      title: '更新提示',
      content: '新版本已经准备好，是否重启小游戏？',
      success: ({ confirm }) => confirm && manager.applyUpdate(),
    }),
  );
  manager.onUpdateFailed((error) => {
    console.log('版本下载失败原因', error);
    host.showToast({ title: '新版本下载失败，请稍后再试', icon: 'none' });
  });
}

/** Removes every file that the host has saved for the game. */
export function delLocaFile(): void {
  const files = byteDance()?.getFileSystemManager();
  files?.getSavedFileList({
    success({ fileList }) {
      for (const { filePath } of fileList) files.removeSavedFile({ filePath, ...logged('删除') });
    },
  });
}

/** Leaves the game. */
export function exit(): void {
  byteDance()?.exitMiniProgram(true);
}

export function showLoading(): void {
  byteDance()?.showLoading({ title: '请求中，请稍后...', ...logged('showLoading') });
}
export function hideLoading(): void {
  byteDance()?.hideLoading(logged('hideLoading'));
}

/** Hears that memory is short. There is nothing that the game could do without. */
export function onMeny(): void {
  byteDance()?.onMemoryWarning(() => {});
}

/** A long vibration. */
export function zhendong(): void {
  byteDance()?.vibrateLong({});
}
