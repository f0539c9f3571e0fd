import { BaseData } from '#script/data/BaseData.ts';
import { settings } from '#script/data/settings.ts';
import { address, getText } from './http.ts';

/** The game on the maker's platform server. */
export const OrbelConfig = { appId: 4 };

/** Asks the platform server; null when it is not set, does not answer, or answers no JSON. */
export async function askPlatform(
  path: string,
  query: Record<string, string | number>,
): Promise<Record<string, unknown> | null> {
  if (!settings.platformUrl) return null;
  const fields = { appId: OrbelConfig.appId, platformAppId: settings.ttAppId, ...query };
  const text = await getText(address(settings.platformUrl + path, fields));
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
