import { BaseData } from '#script/data/BaseData.ts';
import { settings } from '#script/data/settings.ts';
import { address, getText } from './http.ts';

/** Where the maker's platform server and his statistics server are. A deployment has its own in the settings. */
const servers = { platformUrl: settings.platformUrl, statUrl: settings.statUrl };

/** The game on the maker's platform. It only uses `appId` and `platformUrl` itself. */
export const OrbelConfig = {
  gameName: 'kevra',
  appId: 4,
  serverId: 1,
  debugMode: true,
  ...servers,
  config: { dev: servers, dist: servers },
  /** There is nothing to set up. */
  init(): void {},
  initCfg(): void {},
};

/** Asks the platform server; null when it is not set, does not answer, or answers no JSON. */
export async function askPlatform(
  path: string,
  query: Record<string, string | number>,
): Promise<Record<string, unknown> | null> {
  if (!OrbelConfig.platformUrl) return null;
  const fields = { appId: OrbelConfig.appId, platformAppId: settings.ttAppId, ...query };
  const text = await getText(address(OrbelConfig.platformUrl + path, fields));
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    console.log('平台服务器答非所问', path);
    return null;
  }
}

/** Trades the host's login code for the player's id on the platform server, and keeps it. */
export async function fetchOpenId(code: string): Promise<void> {
  const reply = (await askPlatform('/User/AppInfo', { code })) as { data?: { openid?: unknown } } | null;
  const openId = reply?.data?.openid;
  if (typeof openId === 'string') BaseData.instance.saveOpenId(openId);
}
