/** The game as a player opens it: the page that `npm start` serves, its own clock, a real mouse. */
import { type ChildProcess, spawn } from 'node:child_process';
import { type Browser, chromium, type Page } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { game } from '#engine';
import { BROWSER_FLAGS, findBrowser } from '../../tools/browser.js';

declare global {
  interface Window {
    running: typeof game;
  }
}

let server: ChildProcess;
let browser: Browser;
let address = '';
beforeAll(async () => {
  server = spawn(process.execPath, ['node_modules/vite/bin/vite.js', '--host', '127.0.0.1'], {
    env: { ...process.env, NO_COLOR: '1' },
  });
  address = await new Promise((found) => {
    server.stdout?.on('data', (text) => {
      const [url] = /http:\S+/.exec(`${text}`) ?? [];
      if (url) found(url);
    });
  });
  browser = await chromium.launch({ executablePath: findBrowser() ?? '', args: BROWSER_FLAGS });
}, 60_000);
afterAll(async () => {
  await browser?.close();
  server.kill();
});

/** Waits until a node is shown with nothing in front of it, and gives its place in the window. */
async function find(page: Page, name: string): Promise<{ x: number; y: number }> {
  const found = await page.waitForFunction(
    (name) => {
      const { world } = window.running;
      const node = [...world.root.walk()].find((n) => n.name === name && n.shown);
      const [front] = node ? world.touches.pick(node.toWorld(), ['touchend']) : [];
      if (!node || (front && !front.isIn(node) && !front.touchThrough)) return null;
      const box = document.querySelector('canvas')!.getBoundingClientRect();
      const { x, y } = node.toWorld();
      return { x: box.left + (x / world.root.width) * box.width, y: box.bottom - (y / world.root.height) * box.height };
    },
    name,
    { timeout: 60_000, polling: 200 },
  );
  return (await found.jsonValue())!;
}

test('a mouse plays from the loading bar into a level and back home', async () => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.goto(address);
  await page.addScriptTag({
    type: 'module',
    content: 'import { game } from "/src/engine/index.ts"; window.running = game',
  });
  await page.waitForFunction(() => window.running);
  for (const name of ['开始游戏', 'levelitem', 'backhome', '返回', '开始游戏']) {
    const { x, y } = await find(page, name);
    await page.mouse.click(x, y);
  }
  expect(errors).toEqual([]);
}, 120_000);
