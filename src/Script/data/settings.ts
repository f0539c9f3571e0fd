/**
 * Everything that belongs to the place where the game is deployed. Empty values switch their feature off; without a
 * rewarded-video ad unit every video counts as watched. Nothing here is secret from the player: it ships with the game.
 *
 * A web site goes by `cityUrl`, `closeLevel`, and `cdnUrl` with `remoteLevel`. There all other values do nothing.
 */
export const deployment = {
  /** What shared videos are about. */
  gameName: '怪怪贴纸簿',

  /** Base addresses, without a slash at the end. Here players log in and subscribe, in the ByteDance host alone. */
  platformUrl: '',
  /** In a mini-game host all levels come from here. */
  cdnUrl: '',
  /** The game itself asks neither of these two; scripts from outside may. */
  statUrl: '',
  noticeServer: '',
  /** Where ad conversions are reported, in the ByteDance host alone. */
  conversionUrl: '',
  /** Answers a GET with the player's city as plain text. The WeChat host and the Android shell do not ask. */
  cityUrl: '',

  ttAppId: '',
  ttRewardedVideo: '',
  /** Does nothing yet: the ad comes with the popup of a lost level, and no level opens that. */
  ttInterstitial: '',
  /** The game has a banner ready but shows it nowhere; scripts from outside may. */
  ttBanner: '',
  /** Subscription messages: three template ids. They do nothing without `platformUrl`, and `dingyue` in GameCfg.ts. */
  ttTemplates: [] as string[],

  wxAppId: '',
  wxRewardedVideo: '',
  /** Does nothing yet, like `ttInterstitial`. */
  wxInterstitial: '',

  /** These only stand in the table of channels: the game does not know these hosts' calls. */
  qqAppId: '',
  ksAppId: '',

  /** Numbers of the levels, with commas between, that a web site takes from the CDN: see control/remote. */
  remoteLevel: '',
  /** Level ids, with commas between, that no level list shows; "next" still leads there. */
  closeLevel: '',
};

const none = Object.fromEntries(Object.entries(deployment).map(([name, value]) => [name, value.slice(0, 0)]));
/**
 * What the game goes by. Only the built site and the package for mini-game hosts are deployed: tests, measurements and
 * `npm start` play with nothing filled in, and ask none of these servers.
 */
export const settings = (globalThis as { stickerAlbum?: { isDeployed: boolean } }).stickerAlbum?.isDeployed
  ? deployment
  : (none as typeof deployment);
