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
    return system.ads.canMoreVideo;
  },
  set canMoreVideo(can: boolean) {
    system.ads.canMoreVideo = can;
  },
};
