import { type Bundle, game } from '#engine';
import { settings } from '#script/data/settings.ts';
import { net } from '../platform/http.ts';
import { registerExports } from '../registerExports.ts';
import { library } from './library.ts';
import { pathOnCdn } from './pathOnCdn.ts';

const SCRIPT = 'script.js';

interface Subtle {
  digest(kind: string, data: ArrayBuffer): Promise<ArrayBuffer>;
}
/** Of the browser's own; pages that came over a plain connection have no `subtle`. */
const { crypto, TextDecoder } = globalThis as unknown as {
  crypto?: { subtle?: Subtle };
  TextDecoder: new () => { decode(data: ArrayBuffer): string };
};

/** Milliseconds for a whole level, as its files are asked for together. After that, the site may be faster. */
const PATIENCE = 30_000;
/** The CDN has left a request without an answer, or was far too slow. Nobody waits for that twice in a visit. */
let isSilent = false;

async function sha256(subtle: Subtle, data: ArrayBuffer): Promise<string> {
  const hash = new Uint8Array(await subtle.digest('SHA-256', data));
  return Array.from(hash, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

async function download(subtle: Subtle, url: string, digest: string): Promise<ArrayBuffer> {
  const reply = await net.fetch(url, { within: PATIENCE }).catch((error) => {
    isSilent = true;
    throw error;
  });
  if (reply.status !== 200) throw new Error(`${url}: ${reply.status}`);
  const data = await reply.arrayBuffer();
  if ((await sha256(subtle, data)) !== digest) throw new Error(`${url} is not the file that the game knows`);
  return data;
}

/** Runs a level's checked script, a CommonJS module. */
function run(code: string, modules: Record<string, unknown>): void {
  const exports = {};
  new Function('exports', 'require', code)(exports, (path: string) => modules[path]);
  registerExports(exports);
}

/** Fetches a bundle from the CDN. Throws, and runs nothing of it, unless every file is what the game knows it to be. */
export async function loadRemoteBundle(name: string, known = library): Promise<Bundle | null> {
  const level = known[name];
  if (!settings.cdnUrl || !level) throw new Error(`the game knows no "${name}" on the CDN`);
  const subtle = crypto?.subtle;
  if (!subtle) throw new Error('nothing here can check a digest');
  if (isSilent) throw new Error('the CDN has not answered before');
  const fetched = Object.entries(level.digests).map(async ([file, digest]) => {
    const url = `${settings.cdnUrl}/${pathOnCdn(file, digest)}`;
    return [file, await download(subtle, url, digest)] as const;
  });
  const [modules, files] = await Promise.all([net.code(level.modules()), Promise.all(fetched)]);
  const bytes = new Map(files);
  const script = bytes.get(SCRIPT);
  if (script) run(new TextDecoder().decode(script), modules);
  return game.assets.load(name, bytes);
}
