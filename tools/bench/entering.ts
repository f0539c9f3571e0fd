/** How long the heaviest levels take from a tap in the list until they can be played, each as the first of a first visit. */
import { execFile } from 'node:child_process';
import { readFile, stat } from 'node:fs/promises';
import { promisify } from 'node:util';
import type { Browser } from 'playwright';
import type { Plugin } from 'vite';
import { bundleNames } from '#art/build/sources.ts';
import type { BundleFile } from '#engine';
import { buildSite } from '../site.ts';
import { Phone } from './phone.ts';
import type { Entered } from './probe.ts';
import { onSite } from './site.ts';

const HEAVIEST = 5;
/** Points of the screen's width. Small, as it may be drawn without a graphics card: the files are the same. */
const WIDTH = 120;

const probe: Plugin = {
  name: 'probe',
  transform: (code, id) => (id.endsWith('/src/main.ts') ? `import '/tools/bench/probe.ts';${code}` : null),
};

/** `bytes`: all that has come from the tap on, sounds too. */
export async function measureEntering(browser: Browser): Promise<(Entered & { id: number; bytes: number })[]> {
  const ids = await heaviest();
  const make = (folder: string) => buildSite(folder, ids, [probe]);
  return onSite(make, async (address) => {
    const all = [];
    for (const id of ids) {
      const phone = await Phone.open(browser, address, WIDTH);
      await phone.page.waitForFunction(() => window.bench);
      await phone.page.evaluate((id) => window.bench.list(id), id);
      const before = phone.bytes;
      const entered = await phone.page.evaluate(() => window.bench.enter());
      all.push({ ...entered, id, bytes: phone.bytes - before });
      await phone.page.close();
    }
    return all;
  });
}

/** Numbers of the levels that have most to wait for, as `npm start` builds them: those are mostly there already. */
async function heaviest(): Promise<number[]> {
  const names = bundleNames.filter((name) => name.startsWith('level'));
  await promisify(execFile)(process.execPath, ['tools/run.js', 'art/build/main.ts', ...names]);
  const weighed = await Promise.all(
    names.map(async (name) => ({ name, bytes: await weigh(`.cache/bundles/${name}`) })),
  );
  weighed.sort((a, b) => b.bytes - a.bytes);
  return weighed.slice(0, HEAVIEST).map(({ name }) => Number(name.replace('level', '')));
}

async function weigh(folder: string): Promise<number> {
  const { sheets, fonts }: BundleFile = JSON.parse(await readFile(`${folder}/bundle.json`, 'utf8'));
  const files = await Promise.all([...sheets, ...Object.values(fonts)].map(({ file }) => stat(`${folder}/${file}`)));
  return files.reduce((sum, { size }) => sum + size, 0);
}
