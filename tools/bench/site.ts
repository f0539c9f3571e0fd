/** What is measured of loading: the game's site, and a bare page to compare it with. */
import { rmSync } from 'node:fs';
import { mkdtemp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { build } from 'vite';
import config from '../../vite.config.ts';
import { anyFolder } from '../any-folder.js';
import { buildSite, serve } from '../site.ts';

/** Builds a site, and serves it for as long as it is measured. */
export async function onSite<T>(
  make: (folder: string) => Promise<void>,
  measure: (address: string) => Promise<T>,
): Promise<T> {
  const folder = await mkdtemp(join(tmpdir(), 'site-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true })); // also after Ctrl+C
  const server = await serve(folder);
  try {
    await make(folder);
    return await measure(server.address);
  } finally {
    server.close();
  }
}

/** Builds the game into a folder, with the page `bare/` beside it: nothing but one sprite drawn by PixiJS. */
export async function buildBoth(folder: string): Promise<void> {
  await buildSite(folder);
  await build({
    configFile: false,
    logLevel: 'warn',
    base: './',
    root: resolve('tools/bench/bare'),
    plugins: [anyFolder],
    build: { ...config.build, rolldownOptions: {}, outDir: join(folder, 'bare'), emptyOutDir: true },
  });
}
