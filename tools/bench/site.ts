/** The game as it is put on a web server, for measuring how it loads: its code, and the bundles up to the home screen. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import { extname, join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, type Plugin } from 'vite';
import config from '../../vite.config.ts';

const SHELL = ['Loading', 'Gamebase', 'Home', 'HomeImage', 'Game', 'res1'];
const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.json': 'application/json' };

/** Builds it into a folder, with the page `bare/` beside it: nothing but one sprite drawn by PixiJS. */
export async function buildSite(folder: string): Promise<void> {
  const tool = ['tools/run.js', 'art/build/main.ts', '--release', '--out', join(folder, 'bundles'), ...SHELL];
  if (spawnSync(process.execPath, tool, { stdio: ['ignore', 'ignore', 'inherit'] }).status !== 0)
    throw new Error('the bundles cannot be built');
  const plugins = (config.plugins as Plugin[]).filter(({ name }) => name !== 'bundles');
  const options = { ...config.build, outDir: folder, emptyOutDir: false };
  await build({ ...config, configFile: false, logLevel: 'warn', plugins, build: options });
  await build({
    configFile: false,
    logLevel: 'warn',
    base: './',
    root: resolve('tools/bench/bare'),
    build: { ...config.build, rolldownOptions: {}, outDir: join(folder, 'bare'), emptyOutDir: true },
  });
}

/** Serves a folder as web servers do, text compressed. */
export function serve(folder: string): Promise<Server> {
  const server = createServer(({ url = '' }, response) => {
    const path = join(folder, decodeURI(new URL(url, 'http://x').pathname).replace(/\/$/, '/index.html'));
    const type = TYPES[extname(path)];
    if (!existsSync(path)) return response.writeHead(404).end();
    const body = readFileSync(path);
    if (type) response.setHeader('Content-Type', type).setHeader('Content-Encoding', 'gzip');
    response.end(type ? gzipSync(body) : body);
  });
  return new Promise((ready) => server.listen(0, '127.0.0.1', () => ready(server)));
}
