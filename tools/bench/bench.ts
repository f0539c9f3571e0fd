/** How fast the engine is, each figure measured against another in the same run: npm run bench. */
import { type Browser, chromium } from 'playwright';
import { createServer } from 'vite';
import { Assets, forever, instantiate, moveBy, Node, type Prefab, type PrefabData, sequence, World } from '#engine';
import { BROWSER_FLAGS, findBrowser, NO_BROWSER } from '../browser.js';
import { type Loaded, measureLoading } from './loading.ts';

const FRAME = 1 / 58;

const median = (all: readonly number[]): number => [...all].sort((a, b) => a - b)[all.length >> 1] ?? 0;
/** Milliseconds that each takes; by turns, so that whatever else the machine does meets them all. */
function time(rounds: number, ...works: (() => void)[]): number[] {
  const all = works.map((): number[] => []);
  for (let round = 0; round < rounds; round++) {
    works.forEach((work, i) => {
      const start = performance.now();
      work();
      all[i]?.push(performance.now() - start);
    });
  }
  return all.map(median);
}

const ms = (value = 0): string => `${value.toFixed(2)} ms`;
function say(what: string, figure: string, limit = '', kept = true): void {
  console.log(`${what.padEnd(66)}${figure.padStart(10)}   ${limit}${kept ? '' : '   <-- TOO SLOW'}`);
  if (!kept) process.exitCode = 1;
}

function moving(): void {
  const world = new World();
  const count = 5000;
  const points = Array.from({ length: count }, (_, i) => ({ x: 0, y: 0, t: i % 7, seconds: 1 + (i % 7) }));
  for (const { seconds } of points)
    world.root.addChild(new Node()).run(forever(sequence(moveBy(seconds, 90, 40), moveBy(0, -90, -40))));
  const [ours = 0, plain = 1] = time(
    400,
    () => world.step(FRAME),
    () => {
      for (const p of points) {
        p.t = (p.t + FRAME) % p.seconds;
        p.x = (90 * p.t) / p.seconds;
        p.y = (40 * p.t) / p.seconds;
      }
    },
  );
  say(
    `${count} nodes moved by actions, without a screen: a frame`,
    ms(ours),
    `${(ours / plain).toFixed(0)} times the bare sums`,
  );
}

function building(): void {
  const world = new World();
  const children = Array.from({ length: 199 }, (_, i): PrefabData => {
    const components = [{ type: 'Sprite', values: { sizeMode: 'custom', grey: i % 9 === 0 } }];
    return { name: `thing${i}`, x: i, y: -i, width: 50, height: 50, active: i % 5 > 0, components };
  });
  const assets = new Assets({ open: () => Promise.reject() });
  const prefab: Prefab = { bundle: '', path: '', data: { name: 'all', children }, assets };
  const [taken = 0] = time(200, () => world.root.addChild(instantiate(prefab)).destroy());
  say('a prefab of 200 nodes, built and destroyed', ms(taken), 'at most 2 ms', taken < 2);
}

async function drawing(browser: Browser): Promise<void> {
  const server = await createServer({
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
    logLevel: 'error',
  });
  await server.listen();
  const page = await browser.newPage();
  await page.goto(`${server.resolvedUrls?.local[0]}tools/bench/page.html`);
  const handle = await page.waitForFunction(() => window.times, null, { timeout: 120_000 });
  const { ours, bare } = await handle.jsonValue();
  await page.close();
  await server.close();
  const ratio = median(ours.map((time, i) => time / (bare[i] ?? 1)));
  say(
    'script time of a frame with 2000 moving sprites',
    ms(median(ours)),
    `${ratio.toFixed(2)} times bare PixiJS, at most 1.5`,
    ratio <= 1.5,
  );
}

async function loading(browser: Browser): Promise<void> {
  const { game, bare } = await measureLoading(browser);
  const of = (all: Loaded[], what: keyof Loaded): number => median(all.map((loaded) => loaded[what]));
  const times = (what: 'picture' | 'home'): string =>
    `${(of(game, what) / of(bare, 'picture')).toFixed(2)} times a page with one bare PixiJS sprite`;
  const [picture, code, waits] = [of(game, 'picture'), of(game, 'code') / 1024, of(game, 'waits')];
  say('first picture, over a phone’s connection', ms(picture), `at most 1 s; ${times('picture')}`, picture <= 1000);
  say('home screen', ms(of(game, 'home')), times('home'));
  say('code before the home screen, compressed', `${code.toFixed(0)} KB`, 'at most 250 KB', code <= 250);
  say('waits of code for other code', `${waits}`, 'at most 1: what levels share comes last', waits <= 1);
}

moving();
building();
const executablePath = findBrowser();
if (executablePath) {
  const browser = await chromium.launch({ executablePath, args: BROWSER_FLAGS });
  await drawing(browser);
  await loading(browser);
  await browser.close();
} else console.log(NO_BROWSER);
