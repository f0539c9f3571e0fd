import { mkdtemp, readFile, rename, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { write } from './kept.ts';

vi.mock(import('node:fs/promises'), { spy: true });

test('a file that somebody is reading is replaced a moment later, as Windows refuses it before', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'kept-'));
  const path = join(folder, 'file');
  vi.mocked(rename).mockRejectedValueOnce(Object.assign(new Error('EPERM: not permitted'), { code: 'EPERM' }));
  await write(path, 'new');
  expect(await readFile(path, 'utf8')).toBe('new');
  await rm(folder, { recursive: true });
});
