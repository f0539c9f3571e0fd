export interface ChannelRow {
  version: string;
  /** The channel's folder on the CDN. */
  cosRootKey?: string;
}

/** Where the game is deployed. The page that shows it may name a channel in the global `gameChannelName`. */
export const appVersionCfg: Record<string, ChannelRow> = {
  h5: { version: '1.2.4', cosRootKey: 'ZentoGame/h5' },
  h5_test: { version: '1.2.2', cosRootKey: 'ZentoGame/h5_test' },
  h5_all: { version: '1.0.0', cosRootKey: 'ZentoGame/h5_all' },
  wx: { version: '1.0.4' },
  tt: { version: '1.2.6', cosRootKey: 'ZentoGame/tt' },
  android: { version: '1.0.0' },
  qq: { version: '1.0.0' },
  ks: { version: '1.0.0' },
};
