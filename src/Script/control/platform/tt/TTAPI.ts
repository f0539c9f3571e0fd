import { byteDance } from '../host.ts';
import { abilities } from '../videos.ts';
import * as account from './account.ts';
import * as banner from './banner.ts';
import * as conversion from './conversion.ts';
import * as recording from './recording.ts';
import * as sensors from './sensors.ts';
import * as social from './social.ts';
import * as system from './system.ts';
import * as videos from './videos.ts';

/** What the ByteDance mini-game host can do for the game. In other places these do nothing, or succeed at once. */
export const TTAPI = {
  ...account,
  ...banner,
  ...conversion,
  ...recording,
  ...sensors,
  ...social,
  ...system,
  ...videos,

  /** One video may earn several rewards. */
  get canMoreVideo(): boolean {
    return abilities.canMoreVideo;
  },
  set canMoreVideo(can: boolean) {
    abilities.canMoreVideo = can;
  },

  /** What the host knows of the player, once it was asked for. */
  userinfo: null as unknown,
  settingUserInfo(done: () => void): void {
    byteDance()?.getUserInfo({
      withCredentials: false,
      success({ rawData }) {
        TTAPI.userinfo = JSON.parse(rawData);
        console.log('用户数据');
        done();
      },
      fail() {
        console.log('用户数据获取失败');
        done();
      },
    });
  },
};
