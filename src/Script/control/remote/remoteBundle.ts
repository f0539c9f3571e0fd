import { type Bundle, game } from '#engine';
import { settings } from '#script/data/settings.ts';
import { net } from '../platform/http.ts';
import { registerExports } from '../registerExports.ts';
import { library } from './library.ts';

const SCRIPT = 'script.js';

/** Of the browser's own; pages that came over a plain connection have no `subtle`. */
const { crypto, TextDecoder } = globalThis as unknown as {
  crypto?: { subtle?: { digest(kind: string, data: ArrayBuffer): Promise<ArrayBuffer> } };
  TextDecoder: new () => { decode(data: ArrayBuffer): string };
};

async function sha256(data: ArrayBuffer): Promise<string> {
  if (!crypto?.subtle) throw new Error('nothing here can check a digest');
  const hash = new Uint8Array(await crypto.subtle.digest('SHA-256', data));
  return Array.from(hash, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

async function download(url: string, digest: string): Promise<ArrayBuffer> {
  const reply = await net.fetch(url);
  if (reply.status !== 200) throw new Error(`${url}: ${reply.status}`);
  const data = await reply.arrayBuffer();
  if ((await sha256(data)) !== digest) throw new Error(`${url} is not the file that the game knows`);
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
  const folder = `${settings.cdnUrl}/Common/BundlesLib/Zento/${name}`;
  const fetched = Object.entries(level.digests).map(
    async ([file, digest]) => [file, await download(`${folder}/${encodeURI(file)}`, digest)] as const,
  );
  const [modules, files] = await Promise.all([net.code(level.modules()), Promise.all(fetched)]);
  const bytes = new Map(files);
  const script = bytes.get(SCRIPT);
  if (script) run(new TextDecoder().decode(script), modules);
  return game.assets.load(name, bytes);
}
