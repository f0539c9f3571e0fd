/** How the game loads over a phone's connection: against a page with nothing but one PixiJS sprite. */
import { mkdtemp, rm } from 'node:fs/promises';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright';
import { serve } from '../site.ts';
import { buildBoth } from './site.ts';

const PHONE = { offline: false, latency: 50, downloadThroughput: 10e6 / 8, uploadThroughput: 2e6 / 8 };
const ROUNDS = 3;

/** Milliseconds from the request for the page; code in bytes as they come over the net. */
export interface Loaded {
  picture: number;
  home: number;
  code: number;
  /** How often the page had to wait for code before it knew what other code it needs. */
  waits: number;
}

export async function measureLoading(browser: Browser): Promise<{ game: Loaded[]; bare: Loaded[] }> {
  const folder = await mkdtemp(join(tmpdir(), 'site-'));
  try {
    await buildBoth(folder);
    const server = await serve(folder);
    const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
    const all = { game: [] as Loaded[], bare: [] as Loaded[] };
    for (let round = 0; round < ROUNDS; round++) {
      all.bare.push(await load(browser, `${address}bare/`));
      all.game.push(await load(browser, address, '/bundles/Game/'));
    }
    server.close();
    return all;
  } finally {
    await rm(folder, { recursive: true });
  }
}

/** Opens a page until its first picture shows and it has asked for `last`, which is the first thing the home screen does. */
async function load(browser: Browser, url: string, last = ''): Promise<Loaded> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', PHONE);
  await page.goto(url);
  const measured = await page.waitForFunction(
    (last) => {
      const picture = performance.getEntriesByName('first-contentful-paint')[0]?.startTime;
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const home = files.find(({ name }) => name.includes(last))?.startTime;
      if (picture === undefined || home === undefined) return null;
      const code = files.filter(({ name, startTime }) => name.endsWith('.js') && startTime < home);
      let [waits, next] = [0, Number.POSITIVE_INFINITY];
      for (const { startTime, responseEnd } of code) {
        if (startTime >= next) [waits, next] = [waits + 1, responseEnd];
        next = Math.min(next, responseEnd);
      }
      return { picture, home, code: code.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0), waits };
    },
    last,
    { timeout: 120_000, polling: 100 },
  );
  const loaded = (await measured.jsonValue()) as Loaded;
  await page.close();
  return loaded;
}
