import { game } from '#engine';
import { askPlatform } from '#script/control/platform/askPlatform.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { getText } from '#script/control/platform/http.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';

/** Only the ByteDance host knows its players. Nobody waits for it. */
export async function logIn(): Promise<void> {
  if (!GamePlatform.is_TT_GAME()) return;
  const since = game.now().getTime();
  TTAPI.initRecord();
  if (!BaseData.instance.openId) {
    const code = await new Promise<string | undefined>((resolve) =>
      GamePlatform.login(resolve, () => resolve(undefined)),
    );
    if (code) await fetchOpenId(code);
  }
  console.log('登陆时长:', (game.now().getTime() - since) / 1000);
  const folder = GlobalData.curPlatformCfg?.cosRootKey;
  if (settings.cdnUrl && folder) void getText(`${settings.cdnUrl}/${folder}/OperationCfg.json`);
  console.log('【测试】是否可上报资源', await GamePlatform.getCanReport());
}

/** Trades the host's login code for the player's id on the platform server, and keeps it. */
async function fetchOpenId(code: string): Promise<void> {
  const reply = (await askPlatform('/User/AppInfo', { code })) as { data?: { openid?: unknown } } | null;
  console.log('请求数据1', reply ? '已收到' : '没有回复'); // what it says is the player's own
  const openId = reply?.data?.openid;
  if (typeof openId === 'string') BaseData.instance.saveOpenId(openId);
}
