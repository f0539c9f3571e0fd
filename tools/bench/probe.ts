import { chromium } from 'playwright';
import { createServer } from 'vite';
import { BROWSER_FLAGS, findBrowser } from '../browser.js';
const server = await createServer({ server: { port: 0, host: '127.0.0.1', hmr: false, watch: null }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({ executablePath: findBrowser()!, args: BROWSER_FLAGS });
const out: string[] = [];
for (let i = 0; i < 6; i++) {
  const page = await browser.newPage();
  await page.goto(`${server.resolvedUrls?.local[0]}tools/bench/page.html`);
  const { ours, bare } = await (await page.waitForFunction(() => window.times, null, { timeout: 120_000 })).jsonValue();
  out.push(`${(Math.min(...ours) / Math.min(...bare)).toFixed(2)} (${Math.min(...ours).toFixed(2)}/${Math.min(...bare).toFixed(2)})`);
  await page.close();
}
console.log(out.join(' '));
await browser.close(); await server.close();
