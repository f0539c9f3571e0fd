import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { channels } from '#script/data/AppVersionCfg.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** Finds out where the game is deployed: as the page that shows it says, else by the host. */
export function chooseChannel(): void {
  const { gameChannelName } = globalThis as { gameChannelName?: string };
  let name = gameChannelName || (GamePlatform.is_TT_GAME() ? 'tt' : 'h5');
  if (!Object.keys(channels).includes(name)) {
    console.error(`no channel "${name}": taking h5`);
    name = 'h5';
  }
  const row = channels[name as keyof typeof channels];
  GlobalData.curGameChannel = name;
  GlobalData.curPlatformCfg = row;
  GamePlatform.version_wx = row.version;
  GlobalData.gmConfig.version = GamePlatform.platformVersion();
  console.log('游戏渠道', name);
  console.log('当前游戏版本', row.version);
}
