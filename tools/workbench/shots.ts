/**
 * Takes pictures in headless Chromium: npm run shots -- 65 plays level 65 and saves shots/65-0-start.png, the moments that
 * its walkthrough names, the success popup, and all of them side by side as shots/65.png. Also screens (home, list) and
 * popups by name (setting, gametip). --size 750x1334 takes another screen, --scale 2 more pixels.
 */

import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import type { Plugin } from 'vite';
import { serveBundles } from '#art/build/serve.ts';
import { anyFolder } from '../any-folder.js';
import { mustWrite } from '../must-write.js';
import { openBrowser, serveSources } from '../pages.ts';
import { contactSheet } from './contact-sheet.ts';
import { sizeFrom } from './size.ts';

const BUNDLES = resolve('.cache/bundles');
/** Pictures come straight from the canvas, so Chromium need not draw its window: that is a third of its work. */
const NO_WINDOW = [
  '--disable-gpu-compositing',
  '--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup,InitialWebUI,SpareRendererForSitePerProcess,PreloadTopChromeWebUI',
];

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { size: { type: 'string', default: '750x1624' }, scale: { type: 'string', default: '1' } },
});
const [width, height] = sizeFrom(values.size);

const built = new Map<string, Promise<unknown>>();
/** Brings a bundle up to date, once. */
function build(name: string): Promise<unknown> {
  const work = built.get(name) ?? import('#art/build/dev.ts').then(({ make }) => make(name, BUNDLES));
  built.set(name, work);
  return work;
}

mustWrite('.cache/vite-shots', BUNDLES, 'shots');
const [browser, server] = await Promise.all([openBrowser(...NO_WINDOW), serve()]);
const context = await browser.newContext({ viewport: { width, height }, deviceScaleFactor: Number(values.scale) });
await mkdir('shots', { recursive: true });

try {
  for (const what of positionals.length ? positionals : ['home']) {
    try {
      console.log(`${what} ${await take(what)}`);
    } catch (error) {
      console.log(`${what} FAILED: ${complaint(error as Error)}`);
      process.exitCode = 1;
    }
  }
} finally {
  await Promise.all([browser.close(), server.close()]);
}

/** A server that looks at no file but those that the page asks for, and shares nothing with `npm start` but the bundles. */
function serve() {
  const bundles = serveBundles(BUNDLES, build, (message) => console.log(`    ${message}`));
  const plugin: Plugin = {
    name: 'workbench',
    configureServer: ({ middlewares }) => void middlewares.use(bundles),
  };
  return serveSources({
    configFile: false,
    cacheDir: '.cache/vite-shots',
    plugins: [anyFolder, plugin],
    optimizeDeps: { noDiscovery: true, include: ['pixi.js', 'pixi.js/unsafe-eval'] },
    server: { warmup: { clientFiles: ['tools/workbench/page.ts'] } },
  });
}

/** What the page has thrown; where it happened only matters for errors of the code. */
function complaint({ message }: Error): string {
  const lines = message.replace(/^page\.evaluate: (Error: )?/, '').split('\n');
  const isPlace = (line: string): boolean => line.startsWith('    at ');
  const places = /^\w+Error: /.test(lines[0] ?? '') ? lines.filter(isPlace).slice(0, 4) : [];
  return [...lines.filter((line) => !isPlace(line)), ...places].join('\n');
}

async function take(what: string): Promise<string> {
  for (const old of await readdir('shots'))
    if (old === `${what}.png` || old.startsWith(`${what}-`)) await rm(`shots/${old}`, { force: true });
  const opening = context.newPage();
  // While Chromium gets ready. What fails is told when the page asks for it.
  for (const name of ['Gamebase', ...(Number(what) ? [`level${what}`] : [])]) build(name).catch(() => {});
  const page = await opening;
  const moments: Buffer[] = [];
  page.on('console', (m) => {
    const isNoise = /GL Driver|Failed to load resource/.test(m.text()); // who needs the file says so himself
    if (['warning', 'error'].includes(m.type()) && !isNoise) console.log(`    ${m.text()}`);
  });
  page.on('pageerror', (error) => console.log(`    ${error.message}`));
  await page.exposeFunction('saveShot', async (name: string, png: string) => {
    const picture = Buffer.from(png.slice(png.indexOf(',') + 1), 'base64');
    const path = name ? `shots/${what}-${moments.push(picture) - 1}-${name}.png` : `shots/${what}.png`;
    await writeFile(path, picture);
    console.log(`    ${path}`);
  });
  try {
    await page.goto(`${server.resolvedUrls?.local[0]}tools/workbench/page.html`, { timeout: 0 });
    return await page.evaluate((name) => window.take(name), what);
  } finally {
    await page.close();
    if (moments.length) {
      await contactSheet(moments, `shots/${what}.png`);
      console.log(`    shots/${what}.png (all of them)`);
    }
  }
}
