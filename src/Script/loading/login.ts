import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { getJson } from '#script/control/platform/http.ts';
import { fetchOpenId } from '#script/control/platform/OrbelConfig.ts';
import { TTAPI } from '#script/control/platform/tt/TTAPI.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';

/** Only the ByteDance host knows its players. Nobody waits for it. */
export async function logIn(): Promise<void> {
  if (!GamePlatform.is_TT_GAME()) return;
  TTAPI.initRecord();
  if (!BaseData.instance.openId) {
    const code = await new Promise<string | undefined>((resolve) =>
      GamePlatform.login(resolve, () => resolve(undefined)),
    );
    if (code) await fetchOpenId(code);
  }
  const folder = GlobalData.curPlatformCfg?.cosRootKey;
  if (settings.cdnUrl && folder) await getJson(`${settings.cdnUrl}/${folder}/OperationCfg.json`);
  await GamePlatform.getCanReport();
}
