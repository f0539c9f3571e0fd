/** What pages of the game are looked at with: a browser, and a server of the sources. For tests, pictures and measurements. */
import { type Browser, chromium, type LaunchOptions } from 'playwright';
import { createServer, type InlineConfig, type ViteDevServer } from 'vite';
import { BROWSER_FLAGS, findBrowser, NO_BROWSER } from './browser.js';

export async function openBrowser(...flags: readonly string[]): Promise<Browser> {
  const executablePath = findBrowser();
  if (!executablePath) throw new Error(NO_BROWSER);
  const opening = launch({ executablePath, args: [...BROWSER_FLAGS, ...flags], handleSIGINT: false });
  process.on('SIGINT', () => leave(opening));
  return opening;
}

async function launch(options: LaunchOptions): Promise<Browser> {
  const browser = await chromium.launch(options);
  const close = browser.close.bind(browser);
  let closing: Promise<void> | undefined;
  browser.close = () => (closing ??= close()); // asked twice, Playwright would kill it, and its files would stay behind
  return browser;
}

/** After Ctrl+C. Whoever is at work in the browser fails when it closes: nobody need hear of it. */
async function leave(opening: Promise<Browser>): Promise<void> {
  console.log = console.warn = console.error = () => {};
  process.on('uncaughtException', () => {});
  await opening.then((browser) => browser.close()).finally(() => process.exit(130));
}

/** Serves the sources to this machine alone. Without a watch, as somebody may be at work on them meanwhile. */
export async function serveSources({ server, ...config }: InlineConfig = {}): Promise<ViteDevServer> {
  const here = { port: 0, host: '127.0.0.1', hmr: false, watch: null } as const;
  return (await createServer({ logLevel: 'error', ...config, server: { ...here, ...server } })).listen();
}
