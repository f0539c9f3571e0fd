import { DESIGN, type Vec2 } from '#engine';
import { byteDance, logged, type SystemInfo } from '../host.ts';
import { abilities } from '../videos.ts';

export function getSystemInfoSync(): SystemInfo | null {
  const info = byteDance()?.getSystemInfoSync() ?? null;
  if (info) console.log(info, JSON.stringify(info));
  return info;
}

/** Mode 1 takes design units to pixels of the screen, any other mode pixels to design units. */
export function coordinate({ x, y }: Vec2, mode: number): Vec2 {
  const { screenWidth = DESIGN.width, screenHeight = DESIGN.height } = getSystemInfoSync() ?? {};
  const [across, down] = [DESIGN.width / screenWidth, DESIGN.height / screenHeight];
  return mode === 1 ? { x: x / across, y: y / down } : { x: x * across, y: y * down };
}

/** The kinds of event that have a record of their own. */
export const eventname = { playvoide: 'playvoide', gamestate: 'gamestate' } as const;

/** A fresh record for such an event, to be filled in. */
export function getEventDataType(name: string): Record<string, string | number> | undefined {
  if (name === eventname.playvoide) return { type: 1, decs: '' };
  return name === eventname.gamestate ? { gamestate: '' } : undefined;
}

/** Posts JSON through the host. `onReply` hears the answer's text, or null when it did not arrive. */
export function request(
  url: string,
  data: object,
  onReply: (text: string | null) => void,
  header: Record<string, string> = { 'content-type': 'application/json' },
): void {
  byteDance()?.request({
    url,
    method: 'POST',
    header,
    data,
    dataType: 'json',
    responseType: 'text',
    success(reply) {
      console.log('调用成功：', reply.data);
      onReply(typeof reply.data === 'string' ? reply.data : JSON.stringify(reply.data)); // some hosts parse it
    },
    fail(error) {
      console.log('调用失败：', error.errMsg);
      onReply(null);
    },
  });
}

/** Finds out whether one video may earn several rewards. Android hosts know how from version 2.74.0 on. */
export function GetCanMoreVideo(): void {
  const { platform, SDKVersion = '' } = getSystemInfoSync() ?? {};
  console.log('版本号', SDKVersion);
  const [major = 0, minor = 0] = SDKVersion.split('.').map(Number);
  abilities.canMoreVideo = platform === 'android' && (major > 2 || (major === 2 && minor >= 74));
}

/** Tells the host's analytics of an event. */
export function douYingPoint(name: string, data: object): void {
  console.log('抖音打点,', name, data);
  byteDance()?.reportAnalytics(name, data);
}

/** Offers a new version of the game as soon as the host has it, and looks at what the host can do. */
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
  GetCanMoreVideo();
}

/** Removes every file that the host has saved for the game. */
export function delLocaFile(): void {
  const files = byteDance()?.getFileSystemManager();
  files?.getSavedFileList({
    success({ fileList }) {
      for (const { filePath } of fileList) files.removeSavedFile({ filePath, ...logged('删除成功', '删除失败') });
    },
  });
}

/** Leaves the game. */
export function exit(): void {
  byteDance()?.exitMiniProgram(true);
}

export function showLoading(): void {
  byteDance()?.showLoading({ title: '请求中，请稍后...', ...logged('showLoading调用成功', 'showLoading调用失败') });
}
export function hideLoading(): void {
  byteDance()?.hideLoading(logged('hideLoading调用成功', 'hideLoading调用失败'));
}

/** Hears that memory is short. There is nothing that the game could do without. */
export function onMeny(): void {
  byteDance()?.onMemoryWarning(() => {});
}

/** A long vibration. */
export function zhendong(): void {
  byteDance()?.vibrateLong({});
}
