import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** Finds out where the game is deployed: as the page that shows it says, else by the host. */
export function chooseChannel(): void {
  const { gameChannelName } = globalThis as { gameChannelName?: string };
  let name = gameChannelName || (GamePlatform.is_TT_GAME() ? 'tt' : 'h5');
  const { appVersionCfg } = GlobalData;
  if (!Object.hasOwn(appVersionCfg, name)) {
    console.error(`no channel "${name}": taking h5`);
    name = 'h5';
  }
  const row = appVersionCfg[name];
  if (!row) return;
  GlobalData.curGameChannel = name;
  GlobalData.curPlatformCfg = row;
  GamePlatform.version_wx = row.version;
  GlobalData.gmConfig.version = GamePlatform.platformVersion();
  console.log('游戏渠道', name, row.version);
}
