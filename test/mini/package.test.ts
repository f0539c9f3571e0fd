/** The built game.js, in a worker that stands in for a mini-game host. Its pictures go to shots/mini-*.png. */
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright';
import type { Plugin } from 'vite';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { buildPackage, LIMIT } from '../../tools/mini/package.ts';
import { openBrowser } from '../../tools/pages.ts';
import { furnish, type Model, Phone } from './phone.ts';

const LONG = 600_000;
const PATIENT = { timeout: 120_000 };

const probe: Plugin = {
  name: 'probe',
  transform: (code, id) => (id.endsWith('/src/mini.ts') ? `${code};import '/test/mini/probe.ts';` : null),
};

let folder: string;
let bytes: number;
let browser: Browser;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'mini-'));
  vi.stubEnv('NODE_ENV', 'production');
  ({ bytes } = await buildPackage(folder, ['level242', 'level314'], [probe]));
  vi.unstubAllEnvs();
  await furnish(folder);
  browser = await openBrowser();
}, 900_000);
afterAll(async () => {
  await browser?.close();
  await rm(folder, { recursive: true, force: true });
}, LONG);

test('the package, with the code of all levels, is small enough and fetches no code', async () => {
  expect(bytes).toBeLessThan(LIMIT);
  expect((await readFile(join(folder, 'package/game.js'), 'utf8')).match(/\bimport\s*[(.].{0,40}/g)).toBeNull();
});

/** A long phone with a notch, and a short old one. */
const models: Model[] = [
  {
    name: 'tt',
    system: {
      screenWidth: 375,
      screenHeight: 812,
      pixelRatio: 1,
      safeArea: { top: 44 },
      platform: 'android',
      SDKVersion: '3.0.0',
    },
    menu: { left: 281, top: 48, right: 368, bottom: 80 },
    webGL: 2,
  },
  {
    name: 'wx',
    system: { screenWidth: 375, screenHeight: 667, pixelRatio: 1 },
    menu: { left: 281, top: 24, right: 368, bottom: 56 },
    webGL: 1,
  },
];

test.each(models)(
  'as $name it starts, logs in, sells time, is won, and remembers that',
  async (model) => {
    const phone = await Phone.take(browser, folder, model);
    const shows = async (moment: string): Promise<number> => {
      const { colours, black, top } = await phone.photo(moment);
      expect(black, `${moment}: a picture that has failed is black`).toBeLessThan(0.01);
      expect(colours, moment).toBeGreaterThan(1000);
      return top;
    };
    await phone.start();
    await phone.sees('开始游戏');
    const top = await shows('home');
    await phone.ask('aim', { top, width: model.system.screenWidth });
    expect(phone.asked.filter((address) => address.startsWith('/cdn/mini'))).toEqual([]);

    // Only one of the hosts is asked at the start.
    const openId = model.name === 'tt' ? 'player7' : '';
    if (model.name === 'wx') expect(await phone.ask('logIn')).toBe('a&b');
    await expect.poll(async () => (await phone.ask('saved')).openId, PATIENT).toBe(openId);
    expect(await phone.ask('type', '你', '你好')).toEqual(['你', '你好', 'hideKeyboard']);
    expect(await phone.ask('widthOn', 700), 'a wide screen').toEqual([
      1001,
      expect.closeTo(500.5),
      expect.closeTo(500.5),
    ]);
    await phone.ask('widthOn', model.system.screenWidth);
    expect([await phone.ask('fingersAfter', 'TouchCancel'), await phone.ask('fingersAfter', 'Hide')]).toEqual([0, 0]);

    const interruptions = [['Hide', 'Show'], ...(model.name === 'wx' ? [['AudioInterruptionEnd']] : [])];
    for (const events of interruptions) {
      const startsAgain = async (): Promise<boolean> => {
        const { musicPlayed } = await phone.ask('report');
        for (const event of events) await phone.ask('emit', event);
        return (await phone.ask('report')).musicPlayed > musicPlayed;
      };
      expect(await startsAgain(), `the music goes on after ${events}`).toBe(true);
      await phone.ask('mute');
      expect(await startsAgain(), `a muted game stays so after ${events}`).toBe(false);
      await phone.ask('mute');
    }

    const winAfterRetry = async (visit: string): Promise<void> => {
      phone.isCdnSilent = true;
      await phone.tap('levelitem');
      await vi.waitUntil(() => phone.ask('loseAllPatience').then(() => phone.ask('sees', 'retry')), PATIENT);
      await shows(`${visit}-retry`);
      const button = await phone.ask('topOf', 'backhome');
      expect(button, "clear of the host's buttons").toBeCloseTo(model.menu.bottom + 1, -1);
      phone.isCdnSilent = false;
      await phone.tap('再试');
      await phone.sees('锤子');
      await shows(`${visit}-level`);
      await phone.ask('walk');
      await phone.sees('下一关');
    };
    await phone.tap('开始游戏');
    await phone.sees('levelitem');
    await shows('list');
    await winAfterRetry('first');
    await shows('won');
    await phone.tap('下一关');
    await phone.sees('画饼');

    await phone.ask('tapAddTime');
    await expect.poll(async () => (await phone.ask('report')).calls, PATIENT).toContain(`video ${model.name}`);
    const before = await phone.ask('secondsLeft');
    await phone.ask('endVideo', true);
    expect(await phone.ask('secondsLeft')).toBe(before + 180);
    await shows('time');

    await phone.ask('deleteDownloads');
    await phone.tap('backhome');
    await winAfterRetry('second');

    const { reached } = await phone.ask('saved');
    expect(reached).toHaveProperty('level314');

    const { storage, faults, logged, systemLetters } = await phone.ask('report');
    expect({ faults, systemLetters }).toEqual({ faults: [], systemLetters: '' });
    // The level is named as a remote one, which no host can run: it has come the ordinary way.
    expect(logged[0]).toContain('加载远程分包失败');
    expect(logged.filter((line) => !/加载远程分包失败|level242.*nothing comes/.test(line))).toEqual([]);
    const players = async (): Promise<number> => (await phone.ask('report')).players;
    await expect.poll(players, { ...PATIENT, message: 'given back' }).toBe(0);

    await phone.start(storage);
    await phone.sees('开始游戏');
    expect(await phone.ask('saved')).toEqual({ openId, reached });
    expect((await phone.ask('report')).calls).not.toContain('login');
  },
  LONG,
);

test.each(['getFileSystemManager', 'createImage'])(
  'a start in which %s never answers ends with a word',
  async (call) => {
    const phone = await Phone.take(browser, folder, models[0] as Model);
    await phone.start({}, call);
    const faults = () => phone.ask('loseAllPatience').then(async () => (await phone.ask('report')).faults);
    await expect.poll(faults, PATIENT).toEqual(['游戏没能启动']);
  },
  LONG,
);
