/** What goes wrong on a phone, tried on the production build: each fault is told, and there is a way on. */
import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import type { BundleFile } from '#engine';
import type { FileData } from '#engine/assets/format.ts';
import library from '../../tools/library.ts';
import { openBrowser } from '../../tools/pages.ts';
import { buildSite } from '../../tools/site.ts';
import {
  changed,
  comesShort,
  cut,
  drip,
  forbidden,
  gone,
  halfWay,
  nextPage,
  probe,
  quarter,
  silence,
  startPage,
  Visit,
} from './visit.ts';

const LOAD_FAILED = '关卡加载失败,请检查网络';
const WAITING = '加载中，马上就到';
const OUTDATED = '游戏好像更新了';
const ENTRY = /assets\/index-.*js/;
/** Code that comes after the home screen. */
const LATE_CODE = /assets\/script-/;
const LONG = 300_000;

let site: string;
let browser: Browser;
/** What a bundle has. Its files lie beside those of all others, so that their addresses don't tell whose they are. */
async function indexOf(bundle: string): Promise<BundleFile> {
  const folder = join(site, 'bundles', bundle);
  return JSON.parse(await readFile(join(folder, `${await readdir(folder)}`), 'utf8'));
}
const anyOf = (files: readonly FileData[]): RegExp => new RegExp(files.map(({ file }) => file).join('|'));
beforeAll(async () => {
  site = await mkdtemp(join(tmpdir(), 'site-'));
  vi.stubEnv('NODE_ENV', 'production');
  await buildSite(site, [314, 242, 280], [library('242'), probe]);
  vi.unstubAllEnvs();
  browser = await openBrowser();
}, 900_000);
afterAll(async () => {
  await browser?.close();
  await rm(site, { recursive: true, force: true });
}, LONG);

const saved = (v: Visit): Promise<string | null> => v.page.evaluate(() => localStorage.getItem('level'));
const has = (v: Visit, bundle: string): Promise<boolean> =>
  v.page.evaluate((bundle) => window.probe.game.assets.get(bundle) !== null, bundle);

/** How far the lightest and the darkest spot in the middle of an element are apart. */
async function contrast({ page }: Visit, element: string): Promise<number> {
  const { x, y, width, height } = (await page.locator(element).boundingBox())!;
  const clip = { x: x + width / 4, y: y + height / 4, width: width / 2, height: height / 2 };
  const [{ min, max } = { min: 0, max: 0 }] = (await sharp(await page.screenshot({ clip })).stats()).channels;
  return max - min;
}

/** Through the first level into the second. */
async function playOn(v: Visit): Promise<void> {
  await v.enter();
  await v.win();
  await v.tap('下一关');
  await v.plays(242);
}

const faults: Record<string, (v: Visit) => Promise<void>> = {
  async 'storage is full: play goes on, and what was saved stays'(v) {
    await v.page.addInitScript(() => {
      localStorage.setItem('level', '{"level5":"o"}');
      for (let size = 2 ** 22, n = 0; size >= 1; n++) {
        try {
          localStorage.setItem(String.fromCharCode(256 + n), 'x'.repeat(size - 1));
        } catch {
          size /= 2;
        }
      }
    });
    await v.open();
    await playOn(v);
    expect(await saved(v)).toBe('{"level5":"o"}');
  },

  async 'storage is forbidden'(v) {
    await v.page.addInitScript(() => {
      Object.defineProperty(window, 'localStorage', {
        get: () => {
          throw new DOMException('denied', 'SecurityError');
        },
      });
    });
    await v.open();
    await playOn(v);
  },

  async 'scripts of others come first, have names that were ours, and throw: nobody hears of that'(v) {
    const theirs = 'const notice = 1, indexes = 2, causeOf = 3; onload = () => { throw new Error("theirs") }';
    let visits = 0;
    v.spoil(/index\.html/, (response, body) => {
      const scripts = `<script>${theirs}</script><script type="module" src="./theirs-${visits++}.js"></script>`;
      changed('<head>', `<head>${scripts}`)(response, body);
    });
    const answer = v.hold(/Loading\/.*json/);
    await v.open();
    await expect.poll(() => v.errors.splice(0), { timeout: LONG }).toEqual(['theirs']);
    expect(await v.notice()).toBeUndefined();
    answer();
    v.spoil(/level314\/.*json/, gone);
    await v.tap('开始游戏', 'levelitem');
    await v.sees(LOAD_FAILED);
    expect(await v.notice()).toBeUndefined();
  },

  async 'the entry script does not come, is gone or throws'(v) {
    v.spoil(ENTRY, (response, body) => {
      v.spoil(/index\.html/, cut);
      cut(response, body);
    });
    await v.open();
    await v.reads('网络开小差了');
    v.mend();
    v.spoil(ENTRY, (response, body) => {
      v.spoil(/index\.html/, nextPage);
      gone(response, body);
    });
    await v.open();
    await v.reads(OUTDATED);
    v.mend();
    v.spoil(ENTRY, (response, body) => {
      v.spoil(/index\.html/, startPage); // a hotel's
      startPage(response, body);
    });
    await v.open();
    await v.reads('网络开小差了');
    v.mend();
    v.spoil(ENTRY, (response, body) => {
      response.setHeader('Cache-Control', 'max-age=31536000');
      changed(/^/, 'throw new Error("meant");')(response, body);
    });
    await v.open();
    await v.reads('游戏没能启动');
    expect(v.errors.splice(0)).toEqual(['meant']);
    await v.loadAgain();
    v.spoil(ENTRY, gone);
    await v.page.addInitScript('AbortController = PerformanceObserver = undefined'); // as in an old browser
    await v.open();
    await v.reads('游戏没能启动');
    await v.page.clock.fastForward(15_000);
    expect(await v.notice()).toBe('游戏没能启动');
  },

  async 'the first files never answer, and hold all connections that the browser has for a server'(v) {
    v.spoil(/assets|bundles/, silence);
    await v.open();
    await v.seesInTheEnd('网有点慢');
    expect(v.asked.length).toBe(1 + 6);
    await v.loadAgain();
  },

  async 'the entry script comes when it likes, beside one of others that never answers'(v) {
    v.spoil(/theirs/, silence);
    const tags = '<script async src="./theirs.js"></script><script async type="module"';
    v.spoil(/index\.html/, changed('<script type="module"', tags));
    const answer = v.hold(ENTRY);
    await v.open();
    await v.page.waitForFunction(() => document.readyState === 'interactive');
    await v.quiet();
    expect(await v.notice()).toBeUndefined();
    for (let times = 1; times <= 2; times++) {
      await v.seesInTheEnd('网有点慢');
      await v.page.locator('#later').dispatchEvent('click');
      expect(await v.notice()).toBeUndefined();
    }
    await v.seesInTheEnd('网有点慢');
    v.spoil(/shell/, silence);
    const givesUp = v.page.waitForEvent('requestfailed', (request) => request.url().includes('shell'));
    await v.page.locator('#again').dispatchEvent('click');
    answer();
    await v.sees('开始游戏');
    const { length } = v.asked;
    await Promise.all([givesUp, v.page.clock.fastForward(15_000)]);
    await v.page.waitForTimeout(300);
    expect(v.asked.slice(length), 'he plays: the page is not loaded again').not.toContain('/index.html');
  },

  async 'the page comes slowly, and the entry script at once: it waits for the notices'(v) {
    let finish = (): void => {};
    v.spoil(/index\.html/, (response, body) => {
      const page = String(body).replace('<script type="module"', '<script async type="module"');
      const [head, rest] = page.split(/(?=<\/head>)/);
      response.write(head);
      finish = () => response.end(rest);
    });
    v.spoil(ENTRY, (response, body) => {
      response.end(body);
      setTimeout(finish, 500);
    });
    await v.open();
    await v.sees('开始游戏');
  },

  async 'the page itself stops after its first quarter, and the server says later that it has not changed'(v) {
    v.spoil(/index\.html/, (response, body) => {
      response.setHeader('ETag', '"1"');
      if (response.req.headers['if-none-match']) response.writeHead(304).end();
      else if (v.asked.lastIndexOf('/index.html') === 0) quarter(response, body);
      else response.end(body);
    });
    await v.open();
    await v.page.waitForFunction(() => document.querySelector('#later'));
    await v.page.clock.fastForward(15_000);
    await v.reads('网有点慢');
    await Promise.all([v.page.waitForEvent('framenavigated'), v.page.locator('#again').dispatchEvent('click')]);
    await v.sees('开始游戏');
  },

  async 'the phone sleeps while the game loads: the net is not to blame'(v) {
    const answer = v.hold(/Loading\/.*json/);
    await v.open();
    await v.met();
    await v.quiet();
    await v.page.clock.fastForward(60_000);
    answer();
    await v.sees('开始游戏');
    expect(await v.notice()).toBeUndefined();
  },

  async 'the loading scene never answers'(v) {
    v.spoil(/Loading\/.*json/, silence);
    await v.open();
    await v.seesInTheEnd('网络开小差了');
    await v.loadAgain();
  },

  async 'he has the page loaded again, and that fails, too: he may press once more'(v) {
    v.spoil(ENTRY, gone);
    await v.open();
    await v.reads('游戏没能启动');
    await v.quiet(); // a script that is still coming would be asked for by the second press alone
    v.spoil(/index\.html/, (response) => void response.writeHead(204).end()); // the page stays, as in many apps
    const again = v.page.locator('#again');
    const asksFor = async (): Promise<number> => {
      const { length } = v.asked;
      await again.dispatchEvent('click');
      await expect.poll(() => v.asked.slice(length)).toContain('/index.html');
      await v.page.clock.fastForward(15_000);
      expect(await again.isEnabled()).toBe(true);
      return v.asked.length - length;
    };
    expect(await asksFor()).toBe(await asksFor());
    await v.loadAgain();
  },

  async 'a start-up file stops half-way, and another never answers'(v) {
    const [first, ...others] = (await indexOf('Home')).sheets;
    v.spoil(anyOf([first!]), halfWay);
    v.spoil(anyOf(others), silence);
    await v.open();
    await v.sees('25%');
    await v.seesInTheEnd('重试');
    v.mend();
    await v.tap('重试');
    await v.sees('开始游戏');
  },

  async "the list's photos never answer: it opens without them, and they follow"(v) {
    v.spoil(/HomeImage\/.*json/, silence);
    await v.open();
    await v.tap('开始游戏');
    await v.met();
    v.mend();
    await v.later('照片还在路上，先挑一关玩吧');
    await expect.poll(() => has(v, 'HomeImage'), { timeout: LONG }).toBe(true);
  },

  async "the list's photos come a byte at a time: it opens without them"(v) {
    v.spoil(/HomeImage\/.*json/, drip);
    await v.open();
    await v.tap('开始游戏');
    await v.later('照片还在路上，先挑一关玩吧');
  },

  async "the list's later photos rest while somebody plays"(v) {
    const [first, second] = (await indexOf('HomeImage')).sheets.filter(({ deferred }) => deferred);
    const answer = v.hold(anyOf([first!]));
    await v.open();
    await v.enter();
    answer();
    await v.win();
    await v.tap('下一关');
    await v.plays(242);
    expect(v.asked.join()).not.toContain(second!.file);
  },

  async 'the letters of the levels do not come: the home screen needs none, a level asks again'(v) {
    const [home, ...shell] = await Promise.all(['Home', 'Gamebase', 'Game', 'res1'].map(indexOf));
    const own = Object.values(home!.sounds).map(({ file }) => file);
    const files = shell.flatMap(({ fonts, sounds }) => [...Object.values(fonts), ...Object.values(sounds)]);
    const later = anyOf(files.filter(({ deferred, file }) => deferred && !own.includes(file)));
    v.spoil(anyOf(Object.values(shell[0]!.fonts).filter(({ deferred }) => deferred)), cut);
    await v.open();
    await v.sees('开始游戏');
    await v.quiet();
    expect(v.asked.filter((path) => later.test(path) || /levelCode|level\d/.test(path))).toEqual([]);
    await v.tap('开始游戏');
    await v.met(); // the list asks for them ahead of any level
    await v.tap('levelitem');
    await v.sees(LOAD_FAILED);
    v.mend();
    await v.tap('再试');
    await v.plays(314);
  },

  async 'a level never answers'(v) {
    v.spoil(/level314\/.*json/, silence);
    await v.open();
    await v.tap('开始游戏', 'levelitem');
    await v.sees(WAITING);
    await v.seesInTheEnd(LOAD_FAILED);
    v.mend();
    await v.tap('再试');
    await v.plays(314);
  },

  async 'the next level never answers, and the way leads home meanwhile: the button lives on'(v) {
    v.spoil(/level242\/.*json/, silence);
    await v.open();
    await v.enter();
    await v.win();
    await v.tap('下一关');
    await v.sees(WAITING);
    await v.page.evaluate(() => window.probe.game.events.emit('backhome'));
    await v.tap('levelitem');
    await v.plays(314);
    await v.win();
    await v.tap('下一关');
    await v.seesInTheEnd(LOAD_FAILED);
    v.mend();
    await v.tap('下一关');
    await v.plays(242);
  },

  async "a new version has taken a level's script away"(v) {
    await v.open();
    await v.enter();
    v.spoil(LATE_CODE, gone);
    v.spoil(/index\.html/, nextPage);
    await v.win();
    expect(await v.notice()).toBeUndefined(); // not while he enjoys his success
    await v.tap('下一关');
    await v.reads(OUTDATED);
    await v.loadAgain();
    expect(await saved(v)).toBe('{"level242":"o"}');
    await playOn(v);
  },

  async 'the net is dead however often he tries again, and then it is back'(v) {
    await v.open();
    await v.sees('开始游戏');
    v.spoil(/level|script-|index\.html/, silence);
    await v.tap('开始游戏', 'levelitem');
    for (let tries = 1; tries < 7; tries++) {
      await v.later('再试');
      await v.tap('再试');
    }
    await v.later('再试');
    expect(await v.notice()).toBeUndefined();
    v.mend();
    await v.tap('再试');
    await v.plays(314);
  },

  async "a level's index is gone, and the host says so in its own way: the player may stay, and is told each time"(v) {
    for (const answer of [forbidden, startPage]) {
      v.mend();
      v.spoil(/level314\/.*json/, answer);
      await v.open();
      await v.sees('开始游戏');
      v.spoil(/index\.html/, nextPage);
      await v.tap('开始游戏', 'levelitem');
      await v.reads(OUTDATED);
    }
    const stay = () => v.page.locator('#later').dispatchEvent('click');
    await stay();
    expect(await v.notice()).toBeUndefined();
    await v.tap('再试');
    await v.reads(OUTDATED);
    await stay();
    v.mend();
    await v.tap('再试');
    await v.plays(314);
  },

  async 'a level or the game scene cannot be made: it counts as one that has not come'(v) {
    const unknown = changed('"type":"', '"type":"New');
    v.spoil(/level314\/.*json/, unknown);
    await v.open();
    await v.tap('开始游戏', 'levelitem');
    await v.sees(LOAD_FAILED);
    await v.sees('再试');
    v.spoil(/Game\/.*json/, unknown);
    await v.open();
    await v.tap('开始游戏', 'levelitem');
    await v.sees(LOAD_FAILED);
    await v.sees('levelitem');
  },

  async 'the browser keeps files that came half, while they were copied to the server: nobody notices'(v) {
    v.spoil(/bundles/, comesShort(0.5));
    await v.open();
    await playOn(v);
    expect(await v.notice()).toBeUndefined();
  },

  async "the browser keeps a hotel's page in place of a file: nobody notices that, either"(v) {
    v.spoil(/Loading\/.*json/, (response, body) => {
      v.mend();
      response.setHeader('Cache-Control', 'max-age=31536000');
      startPage(response, body);
    });
    await v.open();
    await v.sees('开始游戏');
  },

  async 'the same with code, at a hotel that wants a log-in first: it is fetched anew before the page is'(v) {
    for (const script of [/levelCode/, LATE_CODE]) {
      v.spoil(script, comesShort(0.5));
      await v.open();
      await v.sees('开始游戏');
      v.spoil(/index\.html/, startPage);
      await v.tap('开始游戏', 'levelitem');
      await v.sees(LOAD_FAILED);
      v.mend();
      await v.tap('再试');
      await v.reads('出了点问题');
      await v.loadAgain();
    }
    await playOn(v);
  },

  async "a level's script comes empty: who has the page loaded again sees that he is heard, and good code stays"(v) {
    v.spoil(LATE_CODE, comesShort(0));
    await v.open();
    await v.tap('开始游戏', 'levelitem');
    await v.reads('出了点问题');
    await v.quiet();
    v.mend();
    v.spoil(LATE_CODE, silence);
    const before = v.asked.length;
    const again = v.page.locator('#again');
    for (let press = 0; press < 3; press++) await again.evaluate((button) => (button as HTMLElement).click());
    expect([await again.textContent(), await again.isDisabled()]).toEqual(['等一下就好', true]);
    await v.quiet();
    expect(v.asked.slice(before).sort()).toEqual([
      expect.stringMatching(/levelCode/),
      expect.stringMatching(LATE_CODE),
    ]);
    await Promise.all([v.page.waitForEvent('framenavigated'), v.page.clock.fastForward(15_000)]);
    v.mend();
    await v.enter();
  },

  async 'photos of the list are missing: there is a new version only if the page tells of one'(v) {
    v.spoil(anyOf((await indexOf('HomeImage')).sheets), gone);
    await v.open();
    await v.tap('开始游戏');
    await expect.poll(() => v.asked.lastIndexOf('/index.html')).toBeGreaterThan(0);
    await v.quiet();
    expect(await v.notice()).toBeUndefined();

    const answer = v.hold(/index\.html/, nextPage);
    await v.tap('levelitem');
    await v.plays(314);
    await v.win();
    await v.tap('返回', 'levelitem');
    await v.plays(314);
    answer();
    await v.quiet();
    expect(await v.notice(), 'over the level that has begun meanwhile').toBeUndefined();
  },

  async 'what brings levels from the CDN never answers: the site has them, too, and nobody is told'(v) {
    v.spoil(/remoteBundle/, silence);
    await v.open();
    await v.enter();
    await v.page.evaluate((cdn) => window.probe.useCdn(cdn), v.cdn);
    await v.win();
    await v.tap('下一关');
    await v.seesInTheEnd('锤子'); // a prop of level 242
    expect(await v.notice()).toBeUndefined();
  },

  async 'the CDN sends a byte now and then: the site is faster'(v) {
    v.spoil(/cdn.*webp/, drip);
    await v.open();
    await v.enter();
    await v.page.evaluate((cdn) => window.probe.useCdn(cdn), v.cdn);
    await v.win();
    await v.tap('下一关');
    await v.seesInTheEnd('锤子');
    expect(await v.notice()).toBeUndefined();
  },

  async 'what brings levels from the CDN breaks off, and later another file does: the game is not to blame'(v) {
    v.spoil(/remoteBundle|level314/, cut);
    await v.open();
    await v.sees('开始游戏');
    await v.page.evaluate((cdn) => window.probe.useCdn(cdn), v.cdn);
    await v.page.evaluate(() => window.probe.only(242));
    await v.tap('开始游戏', 'levelitem');
    await v.plays(242);
    await v.win();
    await v.tap('下一关');
    await v.sees(LOAD_FAILED);
    expect(await v.notice()).toBeUndefined();
  },

  async 'the net is gone: loading the page again is not offered'(v) {
    await v.open();
    await v.enter();
    v.spoil(/./, cut);
    await v.win();
    await v.tap('下一关');
    await v.sees(LOAD_FAILED);
    await expect.poll(() => v.asked.lastIndexOf('/index.html'), { timeout: LONG }).toBeGreaterThan(0);
    await v.page.waitForTimeout(200);
    expect(await v.notice()).toBeUndefined();
    v.mend();
    await v.tap('下一关');
    await v.plays(242);
  },

  async 'the net is gone while a script comes, and back when that is told: nobody speaks of a new version'(v) {
    await v.open();
    await v.enter();
    v.spoil(/level242\/.*json/, (response, body) => {
      setTimeout(() => {
        v.mend();
        response.end(body);
      }, 2000);
    });
    v.spoil(/script-|index\.html/, cut);
    await v.win();
    await v.tap('下一关');
    await v.sees(LOAD_FAILED);
    expect(await v.notice()).toBeUndefined();
  },

  async 'the shared sounds did not come: the next level asks again'(v) {
    v.spoil(/res1/, gone);
    await v.open();
    await v.enter();
    await v.quiet();
    expect(await has(v, 'res1')).toBe(false);
    v.mend();
    await v.win();
    await v.tap('下一关');
    await expect.poll(() => has(v, 'res1'), { timeout: LONG }).toBe(true);
  },

  async 'an image from the net is none: its sprite stays empty'(v) {
    await v.open();
    await v.sees('开始游戏');
    const show = (path?: string) => v.page.evaluate((url) => window.probe.show(url), `${path}`);
    expect(await show('/index.html')).toBeUndefined();
    expect(await show(v.asked.find((path) => path.endsWith('.webp')))).toBeGreaterThan(0);
  },

  async 'the browser darkens all pages, or others do: what is typed can be read'(v) {
    await v.open();
    await v.sees('开始游戏');
    await v.page.evaluate(() => window.probe.only(280));
    await v.tap('开始游戏', 'levelitem');
    await v.sees('confirmBtn');
    const field = v.page.locator('input');
    await field.fill('林晓彤');
    await expect.poll(() => field.evaluate(({ style }) => style.opacity)).toBe('1');
    const devtools = await v.page.context().newCDPSession(v.page);
    await devtools.send('Emulation.setAutoDarkModeOverride', { enabled: true });
    expect(await contrast(v, 'input')).toBeGreaterThan(100);
    await devtools.send('Emulation.setAutoDarkModeOverride', { enabled: false });
    await v.page.addStyleTag({ content: '* { background: #222 !important }' });
    expect(await contrast(v, 'input')).toBeGreaterThan(100);
  },

  async 'the graphics card goes for a moment, and then for long, when the game stands still and says so once somebody looks'(
    v,
  ) {
    await v.open();
    await v.sees('开始游戏');
    const card = await v.page.evaluateHandle(
      () =>
        document
          .querySelector('canvas')
          ?.getContext('webgl2')
          ?.getExtension('WEBGL_lose_context') as WEBGL_lose_context,
    );
    const time = () => v.page.evaluate(() => window.probe.game.world.time);
    const goesOn = async () => expect.poll(time, { timeout: LONG }).toBeGreaterThan(await time());
    await card.evaluate((card) => card.loseContext());
    await card.evaluate((card) => card.restoreContext());
    await goesOn();
    await v.page.clock.fastForward(15_000);
    expect(await v.notice()).toBeUndefined();
    const look = await v.page.evaluateHandle(() => {
      const draw = window.requestAnimationFrame;
      const frames: FrameRequestCallback[] = [];
      window.requestAnimationFrame = (frame) => frames.push(frame);
      return () => {
        window.requestAnimationFrame = draw;
        frames.forEach(draw);
      };
    });
    await card.evaluate((card) => card.loseContext());
    await v.page.clock.fastForward(15_000);
    expect(await v.notice(), 'while nobody looks').toBeUndefined();
    await look.evaluate((look) => look());
    await v.later('画面走丢了');
    const before = await time();
    await v.page.clock.runFor(2000);
    expect(await time()).toBe(before);
    await card.evaluate((card) => card.restoreContext());
    await goesOn();
    expect(await v.notice()).toBeUndefined();
  },
};

test.each(Object.entries(faults))(
  '%s',
  async (_, meet) => {
    const visit = await Visit.begin(browser, site);
    await meet(visit);
    expect(visit.errors).toEqual([]);
  },
  LONG,
);

test.each([
  ['of today', []],
  ['of 2021', ['--disable-blink-features=StandardizedBrowserZoom']],
])(
  'others colour, enlarge and scroll the page in a browser %s, and the server forbids `eval`: a finger drags what it sees',
  async (_, flags) => {
    const browser = await openBrowser(...flags);
    onTestFinished(() => browser.close());
    const v = await Visit.begin(browser, site);
    const [policy] = /default-src[^`]*/.exec(await readFile('README.md', 'utf8'))!;
    const colours = 'body, div, p { background-color: #c7edcc !important }';
    const styles = `${colours} * { touch-action: manipulation !important } html { zoom: 1.2 }`;
    v.spoil(/index\.html/, (response, body) => {
      response.setHeader('Content-Security-Policy', policy);
      changed('</head>', `<style>${styles}</style></head>`)(response, body);
    });
    await v.open();
    await v.sees('开始游戏');
    expect(await contrast(v, 'canvas')).toBeGreaterThan(100);
    const devtools = await v.page.context().newCDPSession(v.page);
    for (let y = 200; y >= 130; y -= 5) {
      const type = y === 200 ? 'touchStart' : 'touchMove';
      await devtools.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 60, y }] });
    }
    const finger = await v.page.evaluate(() => {
      const { touches, root } = window.probe.game.world;
      return touches.touches.map(({ x, y }) => [x / root.width, y / root.height]);
    });
    expect(finger).toEqual([[expect.closeTo(0.5, 1), expect.closeTo(0.5, 1)]]);
  },
  LONG,
);

const oneByte = (response: ServerResponse, body: Buffer): void =>
  void response.end(Buffer.from(body).fill(32, body.length - 1));

test.each([
  ['as it was built', /never/, silence, 'the CDN'],
  ['with one byte of a picture changed', /cdn.*webp/, oneByte, 'the site'],
  ['with one byte of its script changed', /cdn.*js$/, oneByte, 'the site'],
])(
  'a level from the CDN %s is won',
  async (_, files, answer, from) => {
    const v = await Visit.begin(browser, site);
    v.spoil(files, answer);
    await v.open();
    await v.sees('开始游戏');
    await v.page.evaluate((cdn) => window.probe.useCdn(cdn), v.cdn);
    await playOn(v);
    await v.page.evaluate(() => window.probe.walk());
    await v.sees('下一关');
    const hasAsked = (folder: string): boolean => v.asked.some((path) => path.startsWith(folder));
    expect(hasAsked('/cdn/Common/BundlesLib/Zento/')).toBe(true);
    expect(hasAsked('/bundles/level242/') ? 'the site' : 'the CDN').toBe(from);
    expect(v.errors).toEqual([]);
  },
  LONG,
);
