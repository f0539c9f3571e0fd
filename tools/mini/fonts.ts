/** A host reads TrueType only, and knows a font by the name inside it: every cut of a face needs one of its own. */
import subsetFont from 'subset-font';
import { charactersIn } from '../../art/fonts/ranges.ts';
import type { FontData } from '../../src/engine/assets/format.ts';

/** Entries of a font's table of names: its identifier, and all that tell its family. */
const IDENTIFIER = 3;
const NAMES = [1, IDENTIFIER, 4, 6, 16];

/** One of a bundle's fonts as a host takes it. */
export async function trueType(woff2: Buffer, { file, range }: FontData): Promise<Buffer> {
  const options = { targetFormat: 'sfnt' as const, keepFeatures: [], noLayoutClosure: true, noHinting: true };
  const font = Buffer.from(await subsetFont(woff2, [...charactersIn(range)].join(''), options));
  rename(font, `f${file.slice(0, 12)}`);
  return font;
}

/** Writes the name over the identifier, which is longer, and points the other names at it. Nothing moves. */
function rename(font: Buffer, name: string): void {
  const entry = entryOf(font, 'name');
  const table = tableAt(font, entry);
  const records = Array.from({ length: table.readUInt16BE(2) }, (_, i) => table.subarray(6 + 12 * i, 18 + 12 * i));
  const text = Buffer.from(name, 'utf16le').swap16();
  const identifier = records.find((record) => record.readUInt16BE(6) === IDENTIFIER);
  if (!identifier || identifier.readUInt16BE(8) < text.length) throw new Error(`no room in the font for "${name}"`);
  const place = identifier.readUInt16BE(10);
  text.copy(table, table.readUInt16BE(4) + place);
  for (const record of records.filter((record) => NAMES.includes(record.readUInt16BE(6)))) {
    record.writeUInt16BE(text.length, 8);
    record.writeUInt16BE(place, 10);
  }
  font.writeUInt32BE(checksum(table), entry + 4);
  const head = tableAt(font, entryOf(font, 'head'));
  head.writeUInt32BE(0, 8);
  head.writeUInt32BE((0xb1b0afba - checksum(font)) >>> 0, 8);
}

/** Where the list at the font's beginning tells of a table. */
const entryOf = (font: Buffer, tag: string): number => font.indexOf(tag, 12, 'ascii');

function tableAt(font: Buffer, entry: number): Buffer {
  const start = font.readUInt32BE(entry + 8);
  return font.subarray(start, start + font.readUInt32BE(entry + 12));
}

const checksum = (bytes: Buffer): number =>
  bytes.reduce((sum, byte, i) => (sum + byte * 256 ** (3 - (i % 4))) % 2 ** 32, 0);
