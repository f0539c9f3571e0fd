/*
 * Checks over real HTTP that the servers survive bad input. The first test sends unreadable and
 * odd addresses to two listeners that must answer alike; the second lets a bundle's build fail
 * once and expects the next request to succeed. Each works in a temporary folder that is removed
 * when the test ends, even if it fails.
 */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { serveSources } from '../../tools/pages.ts';
import { answering } from '../../tools/site.ts';
import plugin from './plugin.ts';
import { serveBundles } from './serve.ts';

const bundles = (folder: string): RequestListener => {
  // The build does nothing, so the answers depend only on the files that the test has put in the
  // folder.
  const serve = serveBundles(join(folder, 'bundles'), async () => {}, console.error);
  return (request, response) => serve(request, response, () => response.writeHead(404).end());
};

test.each([
  ['bundles', bundles],
  ['the built site', answering],
])('a server of %s goes on after an address that cannot be read', async (_, listener) => {
  const folder = await mkdtemp(join(tmpdir(), 'serve-'));
  // Port 0 lets the system pick a free one, which `ask` reads back from the server.
  const server = createServer(listener(folder)).listen(0, '127.0.0.1');
  onTestFinished(async () => {
    server.close();
    await rm(folder, { recursive: true });
  });
  await mkdir(join(folder, 'bundles/Home'), { recursive: true });
  await writeFile(join(folder, 'bundles/Home/bundle.json'), '{}');
  const ask = async (path: string) =>
    (await fetch(`http://127.0.0.1:${(server.address() as AddressInfo).port}${path}`)).status;
  // A lone % cannot be decoded, hence 400. In the next two addresses it stands in the query, which
  // is not decoded, so only the path decides. Their answers also show that the server still runs.
  expect(await ask('/%')).toBe(400);
  expect(await ask('/nothing?100%')).toBe(404);
  expect(await ask('/bundles/Home/bundle.json?100%')).toBe(200);
});

test('the dev server shows a bundle as soon as a slip in it is mended', async () => {
  const root = await mkdtemp(join(tmpdir(), 'serve-'));
  await mkdir(join(root, '.cache/bundles/Home'), { recursive: true });
  await mkdir(join(root, 'art/build'), { recursive: true });
  await writeFile(join(root, '.cache/bundles/Home/bundle.json'), '{}');
  // The first call finds 1 and rejects, leaving 0; the second finds 0 and resolves. The count
  // lives in the module, so loading it afresh would make it reject again.
  const slip = 'let slips = 1; export const make = async () => (slips-- ? Promise.reject("a slip") : {});';
  await writeFile(join(root, 'art/build/dev.ts'), slip);
  const server = await serveSources({ root, configFile: false, plugins: [plugin()] });
  onTestFinished(async () => {
    await server.close();
    await rm(root, { recursive: true });
  });
  const ask = async () => (await fetch(`${server.resolvedUrls?.local[0]}bundles/Home/bundle.json`)).status;
  // The list awaits one request before it sends the next, so the failure surely comes first.
  expect([await ask(), await ask()]).toEqual([500, 200]);
});
