/** The game as it is put on a web server, for tests and measurements: all of its code, but only the levels asked for. */
import { existsSync, readFileSync } from 'node:fs';
import { createServer, type RequestListener, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, type Plugin } from 'vite';
import { pathOf } from '#art/build/serve.ts';
import { bundleNames } from '#art/build/sources.ts';
import config from '../vite.config.ts';
import { buildBundles } from './build-bundles.ts';

/** The bundles that are no levels. */
export const SHELL = bundleNames.filter((name) => !name.startsWith('level'));
const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.json': 'application/json' };
/** Ends the page, and runs before the game does: here it plays without the settings of its deployment. */
const UNDEPLOYED = Buffer.from('<script>stickerAlbum.isDeployed = false</script>');

/** Builds it into a folder. A plugin takes the place of the build's own of the same name. */
export async function buildSite(
  folder: string,
  levels: readonly number[] = [],
  more: readonly Plugin[] = [],
): Promise<void> {
  await buildBundles(join(folder, 'bundles'), [...SHELL, ...levels.map((id) => `level${id}`)]);
  const replaced = ['bundles', 'library', ...more.map(({ name }) => name)];
  const plugins = [...(config.plugins as Plugin[]).filter(({ name }) => !replaced.includes(name)), ...more];
  const options = { ...config.build, outDir: folder, emptyOutDir: false };
  await build({ ...config, configFile: false, logLevel: 'warn', plugins, build: options });
}

/** The folder of the site that `npm run build` has made. */
export function builtSite(): string {
  if (existsSync('dist/index.html')) return 'dist';
  console.error('There is no site in dist/, or not all of one: npm run build makes it.');
  process.exit(1);
}

/** Answers a request in the place of the server, and says so with true. `body` is what the server would send. */
export type Meddler = (path: string, response: ServerResponse, body: Buffer) => boolean;

/** Answers as web servers do that serve a folder, text compressed. */
export function answering(folder: string, meddle?: Meddler): RequestListener {
  return (request, response) => {
    const path = pathOf(request)?.replace(/\/$/, '/index.html');
    if (!path) return response.writeHead(400).end();
    const file = join(folder, path);
    const leavesFolder = path.includes('\\'); // on Windows
    if (leavesFolder || !existsSync(file)) return response.writeHead(404).end();
    const kept = readFileSync(file);
    const body = path === '/index.html' ? Buffer.concat([kept, UNDEPLOYED]) : kept;
    const type = TYPES[extname(file)];
    response.setHeader('Access-Control-Allow-Origin', '*');
    if (type) response.setHeader('Content-Type', type);
    if (meddle?.(path, response, body)) return;
    if (type) response.setHeader('Content-Encoding', 'gzip');
    response.end(type ? gzipSync(body) : body);
  };
}

/** Serves a folder to this machine alone. */
export async function serve(folder: string, meddle?: Meddler): Promise<{ address: string; close(): void }> {
  const server = createServer(answering(folder, meddle));
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  const { port } = server.address() as AddressInfo;
  return { address: `http://127.0.0.1:${port}/`, close: () => server.close().closeAllConnections() };
}
