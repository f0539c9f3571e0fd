import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Connect } from 'vite';
import { complaint } from './complaint.ts';

const TYPES: Record<string, string> = {
  json: 'application/json',
  webp: 'image/webp',
  mp3: 'audio/mpeg',
  woff2: 'font/woff2',
};

/** Answers requests for `bundles/<name>/...` from a folder. `build` brings a bundle up to date when a page opens it. */
export const serveBundles =
  (
    out: string,
    build: (name: string) => Promise<unknown>,
    fail: (message: string) => void,
  ): Connect.NextHandleFunction =>
  async (request, response, next) => {
    const [, name, file] = /\/bundles\/([^/\\]+)\/([^/\\?]+)/.exec(decodeURI(request.url ?? '')) ?? [];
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
