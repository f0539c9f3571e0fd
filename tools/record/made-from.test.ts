/*
 * Follows one line through `note` and `unrecorded`, with a table in a temporary folder but the
 * real recording of that line, which must exist.
 */
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { type Line, lineFile, recording } from '../../art/sound/recordings.ts';
import { note, unrecorded } from './made-from.ts';

test("a recording is due when its reading has been mended, but never somebody's own", async () => {
  const line: Line = { voice: 'worker', say: '好！全是水，我给你再切一个！' };
  const table = join(await mkdtemp(join(tmpdir(), 'readings-')), 'readings.txt');
  onTestFinished(() => rm(dirname(table), { recursive: true }));
  // The table does not exist yet, which counts as empty: a recording without a row is left alone.
  expect(await unrecorded([line], table), 'his own').toEqual([]);
  await note((await recording(lineFile(line)))!, line, table);
  expect(await unrecorded([line], table), 'as it is read').toEqual([]);
  // Changes the noted reading but not the hash before it, so the row is still found and now
  // differs.
  await writeFile(table, (await readFile(table, 'utf8')).replace('qie1', 'qie4'));
  expect(await unrecorded([line], table), 'mended').toEqual([line]);
  const silent: Line = { ...line, say: '没人说过这句话' };
  expect(await unrecorded([silent], table), 'not there').toEqual([silent]);
});
