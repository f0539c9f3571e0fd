/**
 * Everything that belongs to the place where the game is deployed. Empty values switch their feature off; without a
 * rewarded-video ad unit every video counts as watched. Nothing here is secret from the player: it ships with the game.
 */
export const settings = {
  /** What shared videos are about. */
  gameName: '怪怪贴纸簿',

  /** Base addresses, without a slash at the end. Here players log in and subscribe. */
  platformUrl: '',
  /** In a mini-game host all levels come from here. */
  cdnUrl: '',
  /** The game itself asks neither of these two; scripts from outside may. */
  statUrl: '',
  noticeServer: '',
  /** Where ad conversions are reported. */
  conversionUrl: '',
  /** Answers a GET with the player's city as plain text. */
  cityUrl: '',

  ttAppId: '',
  ttRewardedVideo: '',
  ttInterstitial: '',
  /** The game has a banner ready but shows it nowhere; scripts from outside may. */
  ttBanner: '',
  /** Subscription messages: three template ids. */
  ttTemplates: [] as string[],

  wxAppId: '',
  wxRewardedVideo: '',
  wxInterstitial: '',

  /** These only stand in the table of channels: the game does not know these hosts' calls. */
  qqAppId: '',
  ksAppId: '',

  /** Numbers of the levels, with commas between, that come from the CDN: see control/remote. */
  remoteLevel: '',
  /** Level ids, with commas between, that no level list shows. */
  closeLevel: '',
};
