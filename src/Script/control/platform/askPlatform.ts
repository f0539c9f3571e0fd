import { settings } from '#script/data/settings.ts';
import { address, getText } from './http.ts';
import { OrbelConfig } from './OrbelConfig.ts';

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
