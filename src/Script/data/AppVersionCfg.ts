import { settings } from './settings.ts';

/** Files of a build and their places on the CDN, and which of them leave the package. */
export interface Upload {
  remoteRes: Record<string, string>;
  deleteRes: Record<string, string>;
  refreshUrl?: Record<string, string>;
}

/** A channel. The game reads the first two; the rest is for whoever deploys it. */
export interface ChannelRow {
  version: string;
  /** The channel's folder on the CDN. */
  cosRootKey?: string;

  DebugMode: boolean;
  codeVersion: string;
  storageVersion?: string;
  describe?: string;
  appId?: string;
  staticUrl?: string;
  shareCfgUrl?: string;
  cfgDataUrl?: string;
  cosCfgUrlKey?: string;
  jsonCfgUrl?: string;
  remoteRes?: boolean;
  deleteNoMatch?: boolean;
  deleteFolder?: string[];
  buildRes?: Upload;
  gameCfg?: Upload;
}

const KEY = 'ZentoGame';
const onCdn = (path: string): string => (settings.cdnUrl ? `${settings.cdnUrl}/${path}` : '');

const usual = { DebugMode: false, version: '1.0.0', codeVersion: '1000', storageVersion: '1.0.0' };
const gameCfg: Upload = {
  remoteRes: {
    'temp/jsonCfg': 'jsonCfg',
    'assets/cfgVersion.json': 'cfgVersion.json',
    'assets/gmConfig.json': 'gmConfig.json',
  },
  deleteRes: {},
  refreshUrl: { jsonCfg: 'true', 'cfgVersion.json': 'true', 'gmConfig.json': 'true' },
};

const web = (name: string, version: string, describe: string): ChannelRow => ({
  ...usual,
  version,
  describe,
  cosRootKey: `${KEY}/${name}`,
  staticUrl: `${KEY}/${name}/staticWeb`,
  jsonCfgUrl: 'gmConfig.json',
  deleteNoMatch: true,
  buildRes: { remoteRes: { 'build/web-mobile': 'webGame' }, deleteRes: {} },
  gameCfg,
  deleteFolder: [],
});
const app = (folder: string): ChannelRow => ({
  ...usual,
  appId: settings.wxAppId,
  shareCfgUrl: onCdn(`${folder}/ShareCfg/shareCfg.txt`),
  cfgDataUrl: onCdn(`${folder}/GameCfg`),
  cosCfgUrlKey: `${folder}/GameCfg`,
});
const bare = (appId: string): ChannelRow => ({ DebugMode: false, version: '1.0.0', codeVersion: '1.0.0', appId });

/** Where the game is deployed. The page that shows it may name a channel in the global `gameChannelName`. */
export const channels = {
  h5: web('h5', '1.2.4', '【H5达人版本】'),
  h5_test: web('h5_test', '1.2.2', '【H5测试版本】'),
  h5_all: web('h5_all', '1.0.0', '【H5全部开放关卡版本】'),
  wx: { ...app(KEY), version: '1.0.4', codeVersion: '1006' },
  tt: {
    ...usual,
    version: '1.2.6',
    cosRootKey: `${KEY}/tt`,
    appId: settings.ttAppId,
    jsonCfgUrl: 'gmConfig.json',
    remoteRes: true,
    buildRes: {
      remoteRes: { 'build/bytedance/remote': 'remote' },
      deleteRes: { 'build/bytedance/remote': 'build/bytedance/remote' },
    },
    gameCfg,
  },
  android: app(`${KEY}/taptap`),
  qq: bare(settings.qqAppId),
  ks: bare(settings.ksAppId),
} satisfies Record<string, ChannelRow>;

/** The app configuration: what all channels share, and a row for each. */
export const appVersionCfg = {
  appName: settings.gameName,
  appNameKey: KEY,
  cdnRootUrl: settings.cdnUrl,
  noticeServer: settings.noticeServer,
  conrtolCfgUrl: onCdn(`${KEY}/AppControlCfg.json`),
  ...channels,
  // The game is not deployed on these.
  oppo: {},
  vivo: {},
  mz: {},
};
