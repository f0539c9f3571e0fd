/*
 * Runs bringModel against a small HTTP server on this machine. Before each test a fresh folder,
 * server and one-file source list are made, and the test fills `answers`. Each request takes the
 * next answer from that queue, so what is left in it tells how many downloads there were. Once the
 * queue is empty, a request gets a broken connection instead.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { bringModel } from './bring-model.ts';

const WHOLE = 'a voice';
let folder: string;
let server: Server;
let answers: string[];
let files: Parameters<typeof bringModel>[2];

beforeEach(async () => {
  folder = await mkdtemp(`${tmpdir()}/voice-model-`);
  answers = [];
  server = createServer((_, response) => {
    const answer = answers.shift();
    // An empty queue sends one byte and then drops the connection, so the failure comes in the
    // middle of the body.
    if (answer) response.end(answer);
    else response.write('a', () => response.destroy());
  });
  // Port 0 lets the system choose a free one, so the address is known after listening has begun.
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  files = [{ file: 'a.bin', url, sum: createHash('sha256').update(WHOLE).digest('hex') }];
});
afterEach(() => void server.close());
afterEach(() => rm(folder, { recursive: true }));

test('what is missing or damaged is fetched, and what is whole is left alone', async () => {
  answers = [WHOLE, WHOLE];
  await bringModel(`${folder}/new`, false, files);
  await bringModel(`${folder}/new`, false, files);
  // Two calls took one of the two answers: the second call found the file whole.
  expect(answers).toHaveLength(1);
  await writeFile(`${folder}/new/a.bin`, 'a vo');
  await bringModel(`${folder}/new`, false, files);
  expect(await readFile(`${folder}/new/a.bin`, 'utf8')).toBe(WHOLE);
});

test('a download that is cut short or cannot begin leaves nothing behind, and says so', async () => {
  answers = ['a vo'];
  // This answer ends properly but has the wrong hash; the next request finds the queue empty.
  await expect(bringModel(folder, false, files)).rejects.toThrow(/can't be fetched \(it came damaged\): VOICE/);
  await expect(bringModel(folder, false, files)).rejects.toThrow(/can't be fetched \(UND_ERR_SOCKET\)/);
  await new Promise((closed) => server.close(closed));
  await expect(bringModel(folder, false, files)).rejects.toThrow(/can't be fetched \(ECONNREFUSED\)/);
  expect(await readdir(folder)).toEqual([]);
});

test('what a killed run has left goes, and what another one is making stays', async () => {
  // spawnSync returns after the process has ended, so this id belongs to none that runs, while the
  // parent's does.
  const killed = spawnSync(process.execPath, ['--version']).pid;
  for (const id of [killed, process.ppid]) await writeFile(`${folder}/a.bin.${id}`, 'a v');
  answers = [WHOLE];
  await bringModel(folder, false, files);
  expect(await readdir(folder)).toEqual(['a.bin', `a.bin.${process.ppid}`]);
});

test('a folder of his own is never written to', async () => {
  await expect(bringModel(folder, true, files)).rejects.toThrow(/a\.bin is missing: VOICE_MODEL must name/);
  await writeFile(`${folder}/a.bin`, 'a vo');
  await expect(bringModel(folder, true, files)).rejects.toThrow(/a\.bin is damaged/);
});
