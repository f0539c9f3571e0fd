/** What is measured of loading: the game's site, and a bare page to compare it with. */
import { join, resolve } from 'node:path';
import { build } from 'vite';
import config from '../../vite.config.ts';
import { buildSite } from '../site.ts';

/** Builds the game into a folder, with the page `bare/` beside it: nothing but one sprite drawn by PixiJS. */
export async function buildBoth(folder: string): Promise<void> {
  await buildSite(folder);
  await build({
    configFile: false,
    logLevel: 'warn',
    base: './',
    root: resolve('tools/bench/bare'),
    build: { ...config.build, rolldownOptions: {}, outDir: join(folder, 'bare'), emptyOutDir: true },
  });
}
