import { settings } from '#script/data/settings.ts';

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
