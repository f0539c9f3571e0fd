/**
 * How fast the game is, each figure measured against another in the same run: npm run bench, or npm run bench -- loading.
 * Of several rounds the fastest counts: whatever else the machine does only adds to it.
 */
import type { Browser } from 'playwright';
import {
  Assets,
  FRAMES_A_SECOND,
  forever,
  instantiate,
  moveBy,
  Node,
  type Prefab,
  type PrefabData,
  sequence,
  World,
} from '#engine';
import { openBrowser, serveSources } from '../pages.ts';
import { measureEntering } from './entering.ts';
import { type Loaded, measureLoading } from './loading.ts';
import { weighVisit } from './visit.ts';

const FRAME = 1 / FRAMES_A_SECOND;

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
  return all.map((times) => Math.min(...times));
}

const ms = (value = 0): string => `${value.toFixed(2)} ms`;
function say(what: string, figure: string, against: string, kept = true): void {
  console.log(`${what.padEnd(66)}${figure.padStart(10)}   ${against}${kept ? '' : '   <-- TOO MUCH'}`);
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

/** Only a page that is cut off from all others may look at the clock closely. */
const FINE_CLOCK = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };
/** How fast the same code runs differs from page to page: the one in the middle counts. */
const PAGES = 7;

async function drawing(browser: Browser): Promise<void> {
  const server = await serveSources({ server: { headers: FINE_CLOCK } });
  const pages: Window['times'][] = [];
  for (let i = 0; i < PAGES; i++) {
    const page = await browser.newPage();
    await page.goto(`${server.resolvedUrls?.local[0]}tools/bench/page.html`);
    const handle = await page.waitForFunction(() => window.times, null, { timeout: 120_000 });
    pages.push(await handle.jsonValue());
    await page.close();
  }
  await server.close();
  for (const [key, what, against, most] of [
    ['sprites', '2000 moving sprites', 'bare PixiJS', 1.2],
    ['bullets', '1940 homing bullets', 'bare PixiJS', 1.2],
    ['lines', 'a line more in a drawing of 400', 'one of 20', 3],
  ] as const) {
    const all = pages.map((times) => {
      const [ours, bare] = [Math.min(...times[key].ours), Math.min(...times[key].bare)];
      return { ours, ratio: ours / bare };
    });
    const { ours, ratio = 0 } = all.sort((a, b) => a.ratio - b.ratio)[PAGES >> 1] ?? {};
    say(
      `script time of a frame with ${what}`,
      ms(ours),
      `${ratio.toFixed(2)} times ${against}, at most ${most}`,
      ratio <= most,
    );
  }
}

async function loading(browser: Browser): Promise<void> {
  const { game, bare } = await measureLoading(browser);
  const least = (all: Loaded[], what: keyof Loaded): number => Math.min(...all.map((loaded) => loaded[what]));
  const tell = (what: string, key: 'picture' | 'home', limit = Number.POSITIVE_INFINITY): void => {
    const time = least(game, key);
    const ratio = (time / least(bare, 'picture')).toFixed(2);
    const most = Number.isFinite(limit) ? `, at most ${limit} ms` : '';
    say(what, ms(time), `${ratio} times a page with one bare PixiJS sprite${most}`, time <= limit);
  };
  tell('first picture, over a phone’s connection', 'picture', 1000);
  tell('home screen, over a phone’s connection', 'home');
  const [code, waits] = [least(game, 'code') / 1000, least(game, 'waits')];
  say('code before the home screen, compressed', `${code.toFixed(0)} KB`, 'at most 220 KB', code <= 220);
  say('how often code waits for other code', `${waits}`, 'at most 1: what only levels share comes last', waits <= 1);
}

/** Of the built site in dist/. */
async function visit(browser: Browser): Promise<void> {
  const weight = (await weighVisit(browser)) / 1000;
  say(
    'a first visit, until the network rests on the home screen',
    `${weight.toFixed(0)} KB`,
    'at most 850 KB',
    weight <= 850,
  );
}

async function entering(browser: Browser): Promise<void> {
  for (const { id, loaded, playable, bytes } of await measureEntering(browser)) {
    const files = `${(bytes / 1000).toFixed(0)} KB came meanwhile; what it needs was there after ${loaded.toFixed(0)} ms`;
    say(`level ${id}, from a tap in the list, over a phone’s connection`, `${playable.toFixed(0)} ms`, files);
  }
}

const wanted = process.argv.slice(2);
const isWanted = (name: string): boolean => !wanted.length || wanted.includes(name);
if (isWanted('moving')) moving();
if (isWanted('building')) building();
const inBrowser = { drawing, loading, visit, entering };
const browser = await openBrowser();
for (const [name, measure] of Object.entries(inBrowser)) if (isWanted(name)) await measure(browser);
await browser.close();
