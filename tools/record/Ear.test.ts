import { chmod, mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, expect, test, vi } from 'vitest';
import { bringEar, Ear } from './Ear.ts';

const folder = await mkdtemp(join(tmpdir(), 'ear-'));
afterEach(() => void vi.restoreAllMocks().unstubAllEnvs());
afterAll(() => rm(folder, { recursive: true }));

/** Hears 你好 in whatever it is sent, but dies of "fatal", and of "tired" the first time. */
const RECOGNISER = `#!${process.execPath}
const { existsSync, writeFileSync } = require('node:fs');
process.stdin.on('data', (sound) => {
  const was = __filename + '.died';
  if (/fatal/.test(sound) || (/tired/.test(sound) && !existsSync(was))) {
    writeFileSync(was, '');
    process.exit(1);
  }
  if (/sound/.test(sound)) console.log('你好');
});`;

test.skipIf(process.platform === 'win32')('a dead recogniser is replaced, but once only', async () => {
  await mkdir(join(folder, 'env/bin'), { recursive: true });
  await mkdir(join(folder, 'model'));
  const python = join(folder, 'env/bin/python');
  await writeFile(python, RECOGNISER);
  await chmod(python, 0o755);
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const ear = Ear.in(folder)!;
  const missed = (sound: string) => ear.missed(Buffer.from(sound), [['ni3', 'men5']]);
  expect(await missed('a sound')).toBe(1);
  expect(await missed('a tired sound')).toBe(1);
  expect(warn).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('another one takes its place'));
  expect(await missed('a fatal sound')).toBeUndefined();
  expect(warn).toHaveBeenLastCalledWith(expect.stringContaining('the first take of each line is kept'));
  expect(await missed('a sound')).toBeUndefined();
  ear.close();
});

/** Makes environments, installs packages, and runs nothing else. */
const PYTHON = `#!${process.execPath}
const { appendFileSync, copyFileSync, mkdirSync } = require('node:fs');
const [, tool, folder] = process.argv.slice(2);
if (tool === 'venv') {
  mkdirSync(folder + '/bin', { recursive: true });
  copyFileSync(__filename, folder + '/bin/python');
} else if (tool === 'pip') appendFileSync(process.env.PIP_LOG, 'fetched ');
else process.exit(1);`;

test.skipIf(process.platform === 'win32')('a recogniser that does not run here is fetched and told once', async () => {
  await writeFile(join(folder, 'python3'), PYTHON, { mode: 0o755 });
  vi.stubEnv('PATH', folder);
  vi.stubEnv('PIP_LOG', join(folder, 'log'));
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  for (let run = 0; run < 2; run++) await bringEar(join(folder, 'ear'));
  expect(warn).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('does not run here'));
  expect(await readFile(join(folder, 'log'), 'utf8')).toBe('fetched fetched ');
});
