/** Which reading each recording was made from: so a mended one reaches whatever is said by it. */
import { createHash } from 'node:crypto';
import { appendFile, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Line, lineFile, RECORDINGS, recording } from '../../art/sound/recordings.ts';
import { read } from './reading.ts';

/** A row for each recording: a hash of it and its place, and its reading. */
const TABLE = join(RECORDINGS, 'readings.txt');
const HASH = 8;

const hashOf = (data: Uint8Array, line: Line): string =>
  createHash('sha256').update(lineFile(line)).update(data).digest('hex').slice(0, HASH);
/** Where words begin is left out: versions of Node differ in that. */
const readingOf = ({ say }: Line): string => read(say).flat().join(' ');

/** Notes a recording; before it lies in its place, or it would count as somebody's own when the run is broken off. */
export const note = (data: Uint8Array, line: Line, table = TABLE): Promise<void> =>
  appendFile(table, `${hashOf(data, line)} ${readingOf(line)}\n`);

/** The lines that have no recording yet, or one from another reading. One that is not in the table is somebody's own, and stays. */
export async function unrecorded(lines: Iterable<Line>, table = TABLE): Promise<Line[]> {
  const rows = (await readFile(table, 'utf8').catch(() => '')).split(/\r?\n/);
  const readings = new Map(rows.map((row) => [row.slice(0, HASH), row.slice(HASH + 1)]));
  const found: Line[] = [];
  for (const line of lines) {
    const data = await recording(lineFile(line));
    const reading = data && (readings.get(hashOf(data, line)) ?? readingOf(line));
    if (reading !== readingOf(line)) found.push(line);
  }
  return found;
}
