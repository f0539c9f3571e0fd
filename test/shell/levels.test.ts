/** Changes settings and tables that all levels share: so it runs in a world of its own, as all tests in this folder do. */
import { createHash } from 'node:crypto';
import { beforeEach, expect, test, vi } from 'vitest';
import { Assets, type BundleBytes, Component, game, Label, Node } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { net } from '#script/control/platform/http.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { loadGameCfg } from '#script/control/refreshGameCfg.ts';
import { loadRemoteBundle } from '#script/control/remote/remoteBundle.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { TEXTS } from '#script/data/LevelTexts.ts';
import { settings } from '#script/data/settings.ts';
import { bundleFile } from './run.ts';

/** Which bundles were opened and closed, in order. */
const log: string[] = [];
const broken = new Set<string>();
let levels: ResourcesMag;

beforeEach(() => {
  log.length = 0;
  broken.clear();
  vi.spyOn(console, 'error').mockReturnValue();
  const bring = (sign: string, name: string): void => {
    if (broken.has(name)) throw new Error('no net');
    log.push(sign + name);
  };
  const open = async (name: string, bytes?: BundleBytes) => {
    bring(bytes ? '@' : '+', name);
    return bundleFile({ prefabs: { 'prefab/level': {}, scene: {} } });
  };
  const restorePictures = async (name: string) => bring('!', name);
  const note = (sign: string) => (name: string) => void log.push(sign + name);
  game.reset({ assets: new Assets({ open, restorePictures, freePictures: note('~'), close: note('-') }) });
  levels = new ResourcesMag();
});
const play = async (...ids: number[]): Promise<boolean[]> => {
  const ok: boolean[] = [];
  for (const id of ids) ok.push(await levels.audoLoadImage(id - 1));
  return ok;
};

test('the six levels played last stay; each of them is there at once', async () => {
  await play(1, 2, 3, 4, 5, 6);
  log.length = 0;
  await play(1, 4, 7, 8, 1);
  expect(log).toEqual(['!level1', '!level4', '+level7', '-level2', '+level8', '-level3', '!level1']);
  expect(levels.curCacheBunlds).toEqual(['level5', 'level6', 'level4', 'level7', 'level8', 'level1']);
});

test('only the level that is played keeps its pictures in memory', async () => {
  await play(1, 2, 3);
  log.length = 0;
  levels.freeOtherPictures('level2');
  await play(3);
  expect(log).toEqual(['~level1', '~level3', '!level3']);
});

test('a level that does not load takes no place, and loads the next time', async () => {
  broken.add('level9');
  expect(await play(9, 999)).toEqual([false, false]);
  expect(levels.curCacheBunlds).toEqual([]);
  broken.clear();
  expect(await play(9)).toEqual([true]);
});

test('a level whose pictures do not come back has not loaded; a scene shows without them', async () => {
  await play(9);
  await game.scenes.load('Home');
  broken.add('level9').add('Home');
  expect([await play(9), await game.scenes.load('Home')]).toEqual([[false], true]);
});

test('a level brings the texts of its row; what a table from the net says stays', async () => {
  const json = { [TEXTS]: { level6: { levelTitle: '题', levelTip: '旧提示' } } };
  game.reset({ assets: new Assets({ open: async () => bundleFile({ prefabs: { 'prefab/level': {} }, json }) }) });
  const row = Object.assign(GlobalData.gmData.level[5]!, { levelTip: '新提示' });
  await play(6);
  expect(row).toMatchObject({ levelTitle: '题', succesTx: '', levelTip: '新提示' });
});

const files: Record<string, string> = {
  'bundle.json': '{}',
  'script.js': 'globalThis.ran = true; exports.Level_12 = class extends require("engine").Component {};',
};
const digestOf = (text: string): string => createHash('sha256').update(text).digest('hex');
const digests = {
  level12: {
    modules: async () => ({ engine: { Component } }),
    digests: Object.fromEntries(Object.entries(files).map(([name, text]) => [name, digestOf(text)])),
  },
};
/** Which of the level's files were asked for. Their addresses hold their digests, so that none ever changes. */
function cdn(changed: Record<string, string> = {}): string[] {
  const asked: string[] = [];
  settings.cdnUrl = 'https://cdn.test';
  net.fetch = async (url) => {
    const [name, text] = Object.entries(files).find(([, text]) => url.includes(digestOf(text))) ?? [url, ''];
    asked.push(name);
    const bytes = new TextEncoder().encode(changed[name] ?? text);
    return { status: 200, text: async () => '', arrayBuffer: async () => bytes.buffer };
  };
  return asked;
}
test.each([
  ['all files are what the game knows', {}, true],
  ['a picture was changed on the way', { 'bundle.json': '{"sheets":[]}' }, false],
  ['the script was changed', { 'script.js': 'globalThis.ran = "evil"' }, false],
])('a level from the CDN: %s', async (_, changed, good) => {
  Object.assign(globalThis, { ran: false });
  const asked = cdn(changed);
  const bundle = await loadRemoteBundle('level12', digests).catch(() => null);
  expect([bundle !== null, (globalThis as { ran?: unknown }).ran, log]).toEqual([good, good, good ? ['@level12'] : []]);
  expect(asked).toEqual(Object.keys(files));
});

test('a page that cannot check digests asks the CDN for nothing', async () => {
  const asked = cdn();
  const subtle = vi.spyOn(crypto, 'subtle', 'get').mockReturnValue(undefined as never);
  await expect(loadRemoteBundle('level12', digests)).rejects.toThrow();
  subtle.mockRestore();
  expect(asked).toEqual([]);
});

test('a CDN that does not answer is asked for one level only', async () => {
  cdn();
  const silent = vi.fn(async () => Promise.reject(new Error('nothing comes')));
  net.fetch = silent;
  for (let i = 0; i < 2; i++) await expect(loadRemoteBundle('level12', digests)).rejects.toThrow();
  expect(silent).toHaveBeenCalledTimes(Object.keys(files).length);
});

test('only the levels named in the switch are sought on the CDN; one that is not there loads as usual', async () => {
  const fetched: string[] = [];
  net.fetch = async (url) => {
    fetched.push(url);
    throw new Error('no net');
  };
  GlobalData.gmConfig.remoteLevel = '40, 12';
  expect(await play(120, 12)).toEqual([true, true]);
  expect(log).toEqual(['+level120', '+level12']);
  GlobalData.gmConfig.remoteLevel = '';
});

test('only tables that are newer on the CDN are fetched, and take the place of the built-in ones', async () => {
  const files: Record<string, unknown> = {
    'cfgVersion.json': { version: 1080, cfgList: { gmData: 1039, levelTypeData: 1050 } },
    'jsonCfg/levelTypeData.json': [{ id: 2, levelTypeTitle: '新关出炉', levelList: [318] }],
  };
  const folder = 'https://cdn.test/ZentoGame/h5/1.2.4/';
  settings.cdnUrl = 'https://cdn.test';
  net.fetch = async (url) => {
    const text = JSON.stringify(files[url.replace(folder, '').replace(/\?.*/, '')]);
    return { status: text ? 200 : 404, text: async () => text, arrayBuffer: async () => new ArrayBuffer(0) };
  };
  const { gameCfg, appVersionCfg } = GlobalData;
  expect(await loadGameCfg(gameCfg)).toBeNull(); // no channel yet
  GlobalData.curPlatformCfg = appVersionCfg.h5 ?? null;
  const fresh = await loadGameCfg(gameCfg);
  expect([fresh?.cfgVersion, fresh?.levelTypeData.length, fresh?.gmData]).toEqual([1080, 1, gameCfg.gmData]);
});

test.each([
  ['the level', ['level5'], 'title'],
  ['only the game scene', ['Game'], 'title'],
  ['nobody', [], 'text'],
])("a label gets the level's font when %s has it", async (_, holders: string[], font) => {
  const fonts = { title0: { family: 'title', file: '', range: '' } };
  game.reset({ assets: new Assets({ open: async (name) => bundleFile(holders.includes(name) ? { fonts } : {}) }) });
  await Promise.all(['level5', 'Game'].map((name) => game.assets.load(name)));
  GlobalData.curGameLevelId = 4;
  const label = new Node().add(Label);
  GameUtil.loadLevelBF(label);
  expect(label.font).toBe(font);
});
