/**
 * Opens every level of the built site in dist/ in Chromium, where it must draw, log no error, and fill screens of every
 * shape. npm run smoke -- 65 314: only these.
 */
import type { Request } from 'playwright';
import { openBrowser } from '../pages.ts';
import { builtSite, serve } from '../site.ts';
import { levels } from './levels.ts';
import { MOST_FAILURES } from './tour.ts';
import { FIND_GAME, holdFrames, makeViewer } from './viewer.ts';

/** How many pages work side by side. */
const PAGES = 3;
/** The shortest phone, the longest one and a tablet: 750 x 1334, 750 x 1750 and 1000 x 1334, small, as they are drawn without a graphics card. */
const [PHONE, ...OTHERS] = [
  { width: 120, height: 213 },
  { width: 120, height: 280 },
  { width: 160, height: 213 },
] as const;
/** A place covers an edge of the screen along which less than this share of the page shows, and leaves it bare where more than that does. */
const [COVERED, BARE] = [0.02, 0.1];
/** Milliseconds after which something is taken to hang, however busy the machine is. */
const PATIENCE = 120_000;

const waiting = [...levels];
let [drawn, failed] = [0, 0];

const server = await serve(builtSite());
const browser = await openBrowser('--disable-gpu-compositing');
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
  const page = await browser.newPage({ viewport: PHONE });
  const errors = new Set<string>();
  const underWay = new Set<Request>();
  page.setDefaultTimeout(PATIENCE);
  page.on('pageerror', (error) => errors.add(error.message));
  page.on('console', (said) => said.type() === 'error' && errors.add(`${said.text()} (${said.location().url})`));
  page.on('request', (request) => underWay.add(request));
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  await page.addInitScript(holdFrames);
  await page.goto(server.address);
  await page.locator('body:not(.waiting)').waitFor({ state: 'attached' });
  const viewer = await (await page.evaluateHandle(FIND_GAME)).evaluateHandle(makeViewer, PATIENCE);
  await viewer.evaluate((viewer) => viewer.toHome());

  /** Sounds come after the picture, and what goes wrong with them belongs to the same level. */
  async function quiet(): Promise<void> {
    for (const end = Date.now() + PATIENCE; underWay.size; await page.waitForTimeout(20))
      if (Date.now() > end) throw new Error('its downloads do not end');
  }

  /** A place that fills one screen fills all. A page of the album shows its paper on each of them. */
  async function fills(id: number): Promise<void> {
    const look = () => viewer.evaluate((viewer) => viewer.bareEdges());
    const shapes = process.env.CI ? OTHERS.filter((_, i) => id % OTHERS.length === i) : OTHERS;
    const seen: Awaited<ReturnType<typeof look>>[] = [];
    for (const shape of [...shapes, PHONE]) {
      await page.setViewportSize(shape);
      seen.push(await look());
    }
    for (const edge of ['left', 'right', 'top', 'bottom'] as const) {
      const shares = seen.map((bare) => bare[edge]);
      if (Math.min(...shares) < COVERED && Math.max(...shares) > BARE)
        errors.add(`its place fills one screen, and leaves the page bare at the ${edge} of another`);
    }
  }

  return {
    async faultsOf(id: number): Promise<string[]> {
      await viewer
        .evaluate((viewer, id) => viewer.show(id), id)
        .then(quiet)
        .then(() => fills(id))
        .catch((error: Error) => errors.add(error.message.replace(/^.*?Error: |\n.*/gs, '')));
      return [...errors];
    },
    close: () => page.close(),
  };
}
