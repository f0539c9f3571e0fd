/** Opens every level of the built site in dist/ in Chromium, where it must draw and log no error. npm run smoke -- 65 314: only these. */
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { chromium, type Request } from 'playwright';
import { bundleNames } from '#art/build/sources.ts';
import { BROWSER_FLAGS, findBrowser, NO_BROWSER } from '../browser.js';
import { serve } from '../site.ts';
import { FIND_GAME, holdFrames, makeViewer } from './viewer.ts';

const SITE = 'dist';
/** How many pages work side by side. */
const PAGES = 3;
/** Small, as it is drawn without a graphics card. */
const VIEWPORT = { width: 120, height: 260 };
/** Milliseconds after which something is taken to hang, however busy the machine is. */
const PATIENCE = 120_000;
/** So many failures have one cause, and each may take all of the patience. */
const MOST_FAILURES = 10;

const executablePath = findBrowser();
if (!executablePath) throw new Error(NO_BROWSER);
if (!existsSync(`${SITE}/index.html`)) throw new Error(`there is no site in ${SITE}/: npm run build makes it`);

const asked = process.argv.slice(2).map(Number);
const all = bundleNames.flatMap((name) => /^level(\d+)$/.exec(name)?.[1] ?? []).map(Number);
const levels = asked.length ? asked : all.sort((a, b) => a - b);
const waiting = [...levels];
let [drawn, failed] = [0, 0];

const [browser, server] = await Promise.all([
  chromium.launch({ executablePath, args: [...BROWSER_FLAGS, '--disable-gpu-compositing'] }),
  serve(SITE),
]);
try {
  await Promise.all(levels.slice(0, PAGES).map(work));
} finally {
  await browser.close();
  server.close();
}
console.log(`${drawn} of ${levels.length} levels draw and log no error`);
if (drawn < levels.length) process.exitCode = 1;

/** Takes one level after another. A page in which one has failed is not used again: the next would be blamed too. */
async function work(): Promise<void> {
  let visit: Awaited<ReturnType<typeof begin>> | undefined;
  while (failed < MOST_FAILURES) {
    const id = waiting.shift();
    if (id === undefined) return;
    visit ??= await begin();
    const faults = await visit.faultsOf(id);
    if (!faults.length) {
      drawn++;
      continue;
    }
    failed++;
    console.log([`level ${id} FAILED`, ...faults].join('\n    '));
    await visit.close();
    visit = undefined;
  }
}

/** A page with the game at its home screen. */
async function begin() {
  const page = await browser.newPage({ viewport: VIEWPORT });
  const errors = new Set<string>();
  const underWay = new Set<Request>();
  page.setDefaultTimeout(PATIENCE);
  page.on('pageerror', (error) => errors.add(error.message));
  page.on('console', (said) => said.type() === 'error' && errors.add(`${said.text()} (${said.location().url})`));
  page.on('request', (request) => underWay.add(request));
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  await page.addInitScript(holdFrames);
  await page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`);
  await page.locator('body:not(.waiting)').waitFor({ state: 'attached' });
  const viewer = await (await page.evaluateHandle(FIND_GAME)).evaluateHandle(makeViewer, PATIENCE);
  await viewer.evaluate((viewer) => viewer.toHome());

  /** Sounds come after the picture, and what goes wrong with them belongs to the same level. */
  async function quiet(): Promise<void> {
    for (const end = Date.now() + PATIENCE; underWay.size; await page.waitForTimeout(20))
      if (Date.now() > end) throw new Error('its downloads do not end');
  }

  return {
    async faultsOf(id: number): Promise<string[]> {
      await viewer
        .evaluate((viewer, id) => viewer.show(id), id)
        .then(quiet)
        .catch((error: Error) => errors.add(error.message.replace(/^.*?Error: |\n.*/gs, '')));
      return [...errors];
    },
    close: () => page.close(),
  };
}
