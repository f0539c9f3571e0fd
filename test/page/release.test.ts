/** The next version is put on the server while people play the old one. */
import { cp, mkdtemp, readFile, rename, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright';
import type { Plugin } from 'vite';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { type BundleFile, INDEX } from '#engine/assets/format.ts';
import { openBrowser } from '../../tools/pages.ts';
import { buildSite } from '../../tools/site.ts';
import { probe, Visit } from './visit.ts';

const OUTDATED = '游戏好像更新了';
const LONG = 300_000;

/**
 * A prop of level 242 has another name, in its script and in its picture, the letters of all levels another file, and the page
 * another title.
 */
const next = (site: string): Plugin => ({
  name: 'next-version',
  async buildStart() {
    const edit = async (bundle: string, change: (text: string) => string): Promise<void> => {
      const index = join(site, 'bundles', bundle, INDEX);
      await writeFile(index, change(await readFile(index, 'utf8')));
    };
    await edit('level242', renamed);
    const { fonts }: BundleFile = JSON.parse(await readFile(join(site, 'bundles/Gamebase', INDEX), 'utf8'));
    const letters = Object.values(fonts).find(({ deferred }) => deferred)!.file;
    await rename(join(site, 'bundles/Gamebase', letters), join(site, 'bundles/Gamebase', `new-${letters}`));
    await edit('Gamebase', (text) => text.replaceAll(letters, `new-${letters}`));
  },
  transform: (code, id) => (id.includes('/level242/') ? renamed(code) : null),
  transformIndexHtml: (page) => page.replace(/<title>.*</, '<title>第二版<'),
});
const renamed = (text: string): string => text.replaceAll('奶茶', '豆浆');

let folder: string;
let browser: Browser;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'releases-'));
  const [old, gone, left] = ['old', 'gone', 'left'].map((name) => join(folder, name)) as [string, string, string];
  vi.stubEnv('NODE_ENV', 'production');
  await buildSite(old, [314, 242], [probe]);
  await buildSite(gone, [314, 242], [probe, next(gone)]);
  vi.unstubAllEnvs();
  for (const version of [old, gone]) await cp(version, left, { recursive: true });
  browser = await openBrowser();
}, 900_000);
afterAll(async () => {
  await browser?.close();
  await rm(folder, { recursive: true, force: true });
}, LONG);

/** A visit to the old version, and what puts the next one in its place. */
async function begin(oldFiles: 'gone' | 'left'): Promise<{ v: Visit; release(): Promise<void> }> {
  const site = join(await mkdtemp(join(folder, 'live-')), 'site');
  await symlink(join(folder, 'old'), site, 'junction');
  const v = await Visit.begin(browser, site);
  await v.open();
  const release = async () => {
    await rm(site);
    await symlink(join(folder, oldFiles), site, 'junction');
  };
  return { v, release };
}

/** Wins the second level by hand: its script and its picture are of one version. */
async function winSecond(v: Visit): Promise<void> {
  await v.win();
  await v.tap('下一关');
  await v.plays(242);
  await v.page.evaluate(() => window.probe.walk());
  await v.sees('下一关');
}

test(
  'who has the home screen open is offered the new version, and the net is not blamed',
  async () => {
    const { v, release } = await begin('gone');
    await v.sees('开始游戏');
    await v.quiet();
    await release();
    await v.tap('开始游戏', 'levelitem');
    await v.reads(OUTDATED);
    expect(await v.page.evaluate(() => window.probe.sees('关卡加载失败,请检查网络'))).toBe(false);
    await v.loadAgain();
    await v.enter();
    await winSecond(v);
  },
  LONG,
);

test(
  'who stands in a level is offered it on his way to the next, and keeps what he has won',
  async () => {
    const { v, release } = await begin('gone');
    await v.enter();
    await v.quiet();
    await release();
    await v.win();
    await v.tap('下一关');
    await v.reads(OUTDATED);
    await v.loadAgain();
    expect(await v.page.evaluate(() => localStorage.getItem('level'))).toBe('{"level242":"o"}');
    await v.enter();
    await winSecond(v);
  },
  LONG,
);

test(
  'where the old files stay, he plays on in the old version',
  async () => {
    const { v, release } = await begin('left');
    await v.enter();
    await release();
    await winSecond(v);
    expect(await v.notice()).toBeUndefined();
    const icon = v.page.locator('[rel=apple-touch-icon]');
    const width = await icon.evaluate(async ({ href: src }: HTMLLinkElement) => {
      const image = Object.assign(new Image(), { src });
      await image.decode();
      return image.width;
    });
    expect(width).toBe(180);
  },
  LONG,
);
