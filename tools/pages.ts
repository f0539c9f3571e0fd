/** What pages of the game are looked at with: a browser, and a server of the sources. For tests, pictures and measurements. */
import { type Browser, chromium } from 'playwright';
import { createServer, type InlineConfig, type ViteDevServer } from 'vite';
import { BROWSER_FLAGS, findBrowser, NO_BROWSER } from './browser.js';

export async function openBrowser(...flags: readonly string[]): Promise<Browser> {
  const executablePath = findBrowser();
  if (!executablePath) throw new Error(NO_BROWSER);
  return chromium.launch({ executablePath, args: [...BROWSER_FLAGS, ...flags] });
}

/** Serves the sources to this machine alone. Without a watch, as somebody may be at work on them meanwhile. */
export async function serveSources({ server, ...config }: InlineConfig = {}): Promise<ViteDevServer> {
  const here = { port: 0, host: '127.0.0.1', hmr: false, watch: null } as const;
  return (await createServer({ logLevel: 'error', ...config, server: { ...here, ...server } })).listen();
}
