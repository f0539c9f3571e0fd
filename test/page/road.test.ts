/** The game as a player opens it: the page that `npm start` serves, its own clock, a real mouse. */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Page, type Route } from 'playwright';
import type { ViteDevServer } from 'vite';
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest';
import type { game, Node } from '#engine';
import type { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { BROWSER_FLAGS, findBrowser } from '../../tools/browser.js';
import { openBrowser, serveSources } from '../../tools/pages.ts';

declare global {
  interface Window {
    running: typeof game;
    LevelGameBase: typeof LevelGameBase;
    /** What `find` has its eye on. */
    seen?: { node: Node; x: number; y: number; since: number };
    /** What takes the touches there, and what has taken the last one. */
    aim?: Node | null;
    hit?: Node | null;
  }
}

let server: ViteDevServer;
let browser: Browser;
beforeAll(async () => {
  server = await serveSources();
  browser = await openBrowser();
}, 60_000);
afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** Waits until a node has kept still for a moment with nothing in front of it, and gives its place in the window. */
async function find(page: Page, name: string): Promise<{ x: number; y: number }> {
  const found = await page.waitForFunction(
    (name) => {
      const { world } = window.running;
      const shown = [...world.root.subtree()].filter((n) => n.shown);
      const node = shown.some((n) => n.name === 'heibg') ? undefined : shown.find((n) => n.name === name);
      const [front] = node ? world.touches.pick(node.toWorld(), ['touchend']) : [];
      if (!node || (front && !front.isIn(node) && !front.touchThrough)) return null;
      const { x, y } = node.toWorld();
      const { seen } = window;
      if (seen?.node !== node || Math.hypot(seen.x - x, seen.y - y) > 1)
        window.seen = { node, x, y, since: world.time };
      if (!seen || seen !== window.seen || world.time < seen.since + 0.3) return null;
      window.aim = front ?? null;
      const box = document.querySelector('canvas')!.getBoundingClientRect();
      return { x: box.left + (x / world.root.width) * box.width, y: box.bottom - (y / world.root.height) * box.height };
    },
    name,
    { polling: 200 },
  );
  return (await found.jsonValue())!;
}

/** Ends the level, once it shows: winning it by hand is what the walkthroughs test. */
const end = (page: Page, how: 'won' | 'out of time') =>
  page.waitForFunction((how) => {
    const { scenes, world } = window.running;
    const [level] = scenes.current?.all(window.LevelGameBase) ?? [];
    const covered = [...world.root.subtree()].some((n) => n.name === 'heibg' && n.shown);
    if (!level || level.hasEnded || covered) return false;
    if (how === 'won') level.win(0);
    else {
      level.timeDie = 1;
      level.gameStartFlag = true;
    }
    return true;
  }, how);

test('a mouse plays from the loading bar through two levels and back home', async () => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
  onTestFinished(() => page.close()); // or it goes on playing beside the pages of the other tests
  page.setDefaultTimeout(120_000); // a busy machine takes its time with the first pictures
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.goto(server.resolvedUrls?.local[0] ?? '');
  await page.addScriptTag({
    type: 'module',
    content: `
      import { game } from "/src/engine/index.ts";
      import { GlobalData } from "/src/Script/data/GlobalData.ts";
      import { LevelGameBase } from "/src/Script/view/base/LevelGameBase.ts";
      Object.assign(window, { running: game, LevelGameBase });
      const others = GlobalData.gmData.level.filter((row) => row.id !== 314);
      GlobalData.gmConfig.closeLevel = others.map((row) => row.id).join();`,
  });
  await page.waitForFunction(() => window.running);
  await page.evaluate(() => {
    const { touches } = window.running.world;
    const down = touches.down.bind(touches);
    touches.down = (...finger) => (window.hit = down(...finger));
  });
  const tap = async (...names: string[]) => {
    for (const name of names) {
      do {
        const { x, y } = await find(page, name);
        await page.mouse.click(x, y);
      } while (!(await page.evaluate(() => window.hit === window.aim))); // a slow page can lock the screen in between
    }
  };
  await tap('开始游戏', 'levelitem', 'vvs', '看提示', '看答案');
  await page.waitForFunction(() => {
    const shown = [...window.running.world.root.subtree()].filter((n) => n.shown).map((n) => n.name);
    return ['curLevelTis', 'scrollImg', 'scrollImg_Row', 'tisNode'].some((name) => shown.includes(name));
  });
  await tap('关闭');
  await end(page, 'out of time');
  await tap('残忍拒绝文字');
  await end(page, 'won');
  await tap('下一关');
  await end(page, 'won');
  await tap('返回', '返回', '开始游戏');
  expect(errors).toEqual([]);
}, 400_000);

test.each<[string, ((route: Route) => unknown) | null, string]>([
  ['the loading page', () => {}, '.waiting #notice'],
  ['a notice', (route) => route.fulfill({ status: 404 }), '#notice:not([hidden])'],
  ['the game and its margin', null, 'body:not(.waiting)'],
])(
  'neither two fingers nor a trackpad enlarge %s',
  async (_, answer, sign) => {
    const context = await browser.newContext({ viewport: { width: 900, height: 600 }, hasTouch: true });
    onTestFinished(() => context.close());
    const page = await context.newPage();
    if (answer) await page.route('**/src/main.ts', answer);
    await page.goto(server.resolvedUrls?.local[0] ?? '', { waitUntil: 'commit' });
    await page.waitForSelector(sign, { state: 'attached', timeout: 120_000 });
    const devtools = await context.newCDPSession(page);
    const fingers = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
      devtools.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map((x, id) => ({ x, y: 300, id })) });
    const trackpad = (x: number, y: number, scaleFactor: number) =>
      devtools.send('Input.synthesizePinchGesture', { x, y, scaleFactor, gestureSourceType: 'mouse' });
    const scale = () => page.evaluate(() => visualViewport?.scale);
    for (const x of [100, 450]) {
      await fingers('touchStart', x - 10, x + 10);
      for (let way = 0; way < 90; way += 10) {
        await fingers('touchMove', x - 10 - way, x + 10 + way);
        await page.waitForTimeout(16);
      }
      await fingers('touchEnd');
      await trackpad(x, 300, 3);
      expect(await scale()).toBe(1);
    }
    await devtools.send('Emulation.setPageScaleFactor', { pageScaleFactor: 2 });
    await trackpad(430, 140, 0.3);
    await expect.poll(scale, { message: 'it can be made small again' }).toBe(1);
  },
  200_000,
);

const HOW_TO_LEAVE = '再返回一次就退出';
/** Goes back within the game, and gives what the page says to it: not for long, and a busy machine may look too late. */
async function goBackInGame(page: Page): Promise<string | null> {
  const answer = await page.evaluateHandle(() => {
    const word = document.getElementById('leaving')!;
    const said = () => (word.hidden ? null : word.textContent);
    return { said: new Promise<string | null>((done) => addEventListener('popstate', () => done(said()))) };
  });
  await page.goBack({ waitUntil: 'commit' });
  return answer.evaluate(({ said }) => said);
}

type Answer = ((route: Route) => unknown) | null;
/** An empty page, small, as it is drawn without a graphics card. An `answer` takes the place of the game's code. */
async function openSmallPage(answer: Answer): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 120, height: 260 } });
  onTestFinished(() => page.close());
  if (answer) await page.route('**/src/main.ts', answer);
  return page;
}

test.each<[string, Answer, string]>([
  ['while the game loads', () => {}, '.waiting [src*="main.ts"]'], // by then the page listens
  ['in the game', null, 'body:not(.waiting)'],
])(
  'who goes back once stays %s, and is told how to leave',
  async (_, answer, sign) => {
    const page = await openSmallPage(answer);
    const address = server.resolvedUrls?.local[0] ?? '';
    const touches = () => page.dispatchEvent('body', 'pointerup');
    const arrives = () => page.waitForSelector(sign, { state: 'attached', timeout: 120_000 });
    const isTold = async () => {
      expect(await goBackInGame(page)).toBe(HOW_TO_LEAVE);
      expect(page.url()).toBe(address);
    };
    await page.goto('about:blank');
    await page.goto(address, { waitUntil: 'commit' });
    await arrives();
    await touches();
    await isTold();
    await touches();
    await page.reload({ waitUntil: 'commit' });
    await arrives();
    await isTold();
    await page.goBack({ waitUntil: 'commit' });
    expect(page.url()).toBe('about:blank');
  },
  400_000, // a busy machine starts the game slowly, and here it starts twice
);

test('in a frame, the game leaves the history to the page around it', async () => {
  const page = await openSmallPage(() => {});
  await page.setContent(`<iframe src="${server.resolvedUrls?.local[0]}"></iframe>`, { waitUntil: 'commit' });
  const game = page.frameLocator('iframe').locator('body');
  await game.locator('[src*="main.ts"]').waitFor({ state: 'attached' }); // by then the page listens
  const places = () => game.evaluate(() => history.length);
  const before = await places();
  await game.dispatchEvent('pointerup');
  expect(await places()).toBe(before);
}, 60_000);

/** Touches the page as soon as it stands where the game began. */
async function touchBeginning(page: Page): Promise<void> {
  await page.waitForFunction(() => 'stickerAlbum' in window && !history.state);
  await page.dispatchEvent('body', 'pointerup');
}

test('a page that is opened anew goes back to where the game began, whatever keeps it loading', async () => {
  const page = await openSmallPage(() => {});
  await page.goto(server.resolvedUrls?.local[0] ?? '', { waitUntil: 'commit' });
  await touchBeginning(page);
  await page.goto('about:blank');
  await page.goBack({ waitUntil: 'commit' });
  await touchBeginning(page);
}, 60_000);

test('a page that is opened anew stays at a place that the game has not made', async () => {
  const page = await openSmallPage(() => {});
  await page.goto(server.resolvedUrls?.local[0] ?? '', { waitUntil: 'commit' });
  await page.evaluate(() => history.replaceState('a portal', ''));
  await page.goto('about:blank');
  await page.goBack({ waitUntil: 'commit' });
  await page.locator('[src*="main.ts"]').waitFor({ state: 'attached' }); // by then the page has looked
  expect(await page.evaluate(() => history.state)).toBe('a portal');
}, 60_000);

test('in a tab that the browser opens anew, going back is the same', async () => {
  const profile = await mkdtemp(join(tmpdir(), 'profile-'));
  onTestFinished(() => rm(profile, { recursive: true, maxRetries: 5 }));
  const start = async () => {
    const context = await chromium.launchPersistentContext(profile, {
      executablePath: findBrowser() ?? '',
      args: [...BROWSER_FLAGS, '--restore-last-session'],
      viewport: { width: 120, height: 260 },
    });
    onTestFinished(() => context.close());
    context.setDefaultTimeout(120_000); // a busy machine starts the game slowly
    return context;
  };
  const address = server.resolvedUrls?.local[0] ?? '';
  const before = await start();
  const [tab] = before.pages() as [Page];
  await tab.goto(address, { waitUntil: 'commit' });
  await touchBeginning(tab);
  await before.close();

  const after = await start();
  const opened = () => after.pages().find((page) => page.url() === address);
  await expect.poll(opened, { timeout: 60_000 }).toBeTruthy();
  const page = opened() as Page;
  await touchBeginning(page);
  expect(await goBackInGame(page)).toBe(HOW_TO_LEAVE);
  await page.goBack({ waitUntil: 'commit' });
  expect(page.url()).toBe('about:blank');
}, 200_000);
