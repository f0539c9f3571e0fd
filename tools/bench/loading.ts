/** How the game loads over a phone's connection: against a page with nothing but one PixiJS sprite. */
import type { Browser } from 'playwright';
import { Phone } from './phone.ts';
import { buildBoth, onSite } from './site.ts';

const ROUNDS = 3;

/** Milliseconds from the request for the page; code in bytes as they come over the net. */
export interface Loaded {
  picture: number;
  home: number;
  code: number;
  /** How often the page had to wait for code before it knew what other code it needs. */
  waits: number;
}

export function measureLoading(browser: Browser): Promise<{ game: Loaded[]; bare: Loaded[] }> {
  return onSite(buildBoth, async (address) => {
    const all = { game: [] as Loaded[], bare: [] as Loaded[] };
    for (let round = 0; round < ROUNDS; round++) {
      all.bare.push(await load(browser, `${address}bare/`));
      all.game.push(await load(browser, address, '/bundles/Game/'));
    }
    return all;
  });
}

/** Opens a page until its first picture shows and it has asked for `last`, which is the first thing the home screen does. */
async function load(browser: Browser, url: string, last = ''): Promise<Loaded> {
  const { page } = await Phone.open(browser, url, 390);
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
