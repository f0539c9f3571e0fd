/** Names lines without a recording: `npm start` runs this beside the dev server. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { complaint } from '../../art/build/complaint.ts';
import { bundleNames } from '../../art/build/sources.ts';
import { hashOf, kept } from '../../art/kept.ts';
import { type Line, lineFile, recording } from '../../art/sound/recordings.ts';
import { linesOf } from './lines.ts';

const SOURCES = join(import.meta.dirname, '../../src');

/** What is said in a bundle. To read that draws all its pictures, so it is kept until something in its folder changes. */
async function linesIn(bundle: string): Promise<Line[]> {
  const folder = join(SOURCES, bundle.startsWith('level') ? `Script/view/levels/${bundle}` : 'bundles');
  const files = readdirSync(folder).filter((name) => name.endsWith('.ts'));
  const sources = files.map((name) => readFileSync(join(folder, name), 'utf8'));
  const lines = await kept(`lines/${hashOf(bundle, sources)}.json`, async () =>
    Buffer.from(JSON.stringify(await linesOf([bundle]))),
  );
  return JSON.parse(new TextDecoder().decode(lines));
}

const silent = new Set<string>();
for (const bundle of bundleNames)
  try {
    for (const line of await linesIn(bundle)) if (!(await recording(lineFile(line)))) silent.add(line.say);
  } catch (error) {
    console.warn(complaint(error)); // the other bundles are still looked at
  }
if (silent.size) console.warn(`Lines without a recording, which npm run record makes: ${[...silent].join(' | ')}`);
