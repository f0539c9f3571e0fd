import { readFile } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import type { Connect } from 'vite';
import { complaint } from './complaint.ts';

const TYPES: Record<string, string> = {
  json: 'application/json',
  webp: 'image/webp',
  mp3: 'audio/mpeg',
  woff2: 'font/woff2',
};

/** The path that is asked for, or nothing if it can't be read: any page in the browser may ask for anything. */
export function pathOf({ url }: IncomingMessage): string | undefined {
  try {
    return decodeURI(new URL(`http://x${url}`).pathname);
  } catch {
    return undefined;
  }
}

/** Answers requests for `bundles/<name>/...` from a folder. `build` brings a bundle up to date when a page opens it. */
export const serveBundles =
  (
    out: string,
    build: (name: string) => Promise<unknown>,
    fail: (message: string) => void,
  ): Connect.NextHandleFunction =>
  async (request, response, next) => {
    const path = pathOf(request);
    if (!path) return response.writeHead(400).end();
    const [, name, file] = /\/bundles\/([^/\\]+)\/([^/\\]+)/.exec(path) ?? [];
    if (!name || !file || name.startsWith('.')) return next();
    const opens = file === 'bundle.json';
    try {
      if (opens) await build(name);
      const body = await readFile(join(out, name, file));
      response.setHeader('Content-Type', TYPES[file.split('.').at(-1)!] ?? 'application/octet-stream');
      response.setHeader('Cache-Control', opens ? 'no-cache' : 'max-age=31536000, immutable');
      response.end(body);
    } catch (error) {
      const message = `bundle "${name}": ${complaint(error)}`;
      fail(message);
      response.statusCode = opens ? 500 : 404;
      response.end(message);
    }
  };
