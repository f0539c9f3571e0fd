/**
 * Takes pictures in headless Chromium: npm run shots -- 65 plays level 65 and saves shots/65-0-start.png, the moments that
 * its walkthrough names, and the success popup. Also screens (home, list) and popups by name (setting, gametip).
 * --size 750x1624 takes another screen, --scale 2 more pixels.
 */
import { mkdir, readdir, rm } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright';
import { createServer } from 'vite';
import { BROWSER_FLAGS, findBrowser, NO_BROWSER } from '../browser.js';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { size: { type: 'string', default: '750x1334' }, scale: { type: 'string', default: '1' } },
});
const [width = 750, height = 1334] = values.size.split('x').map(Number);
const executablePath = findBrowser();
if (!executablePath) throw new Error(NO_BROWSER);

const server = await createServer({
  server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
  logLevel: 'error',
});
await server.listen();
const browser = await chromium.launch({ executablePath, args: BROWSER_FLAGS });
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
  await browser.close();
  await server.close();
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
    if (old === `${what}.png` || old.startsWith(`${what}-`)) await rm(`shots/${old}`);
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: Number(values.scale) });
  let count = 0;
  page.on('console', (m) => {
    if (['warning', 'error'].includes(m.type()) && !m.text().includes('GL Driver')) console.log(`    ${m.text()}`);
  });
  page.on('pageerror', (error) => console.log(`    ${error.message}`));
  await page.exposeFunction('saveShot', async (name: string) => {
    const path = name ? `shots/${what}-${count++}-${name}.png` : `shots/${what}.png`;
    await page.screenshot({ path });
    console.log(`    ${path}`);
  });
  await page.goto(`${server.resolvedUrls?.local[0]}tools/workbench/page.html`);
  await page.waitForFunction(() => document.title === 'ready', null, { timeout: 120_000 });
  const line = await page.evaluate((name) => window.take(name), what);
  await page.close();
  return line;
}
