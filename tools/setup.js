/** Brings what a fresh clone lacks: packages, with --browser a Chromium for tests, with --recorder the recorder's. */
import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { findBrowser, NO_BROWSER } from './browser.js';
import { draftOf, sweep } from './draft.js';
import { mustWrite } from './must-write.js';

const DRAFTS = '.cache/packages';
const { arch, platform, report } = process;
const LIBC = report.getReport().header.glibcVersionRuntime ? 'glibc' : 'musl';

const json = (...path) => JSON.parse(readFileSync(join(...path), 'utf8'));
function stop(message) {
  console.error(message);
  process.exit(1);
}

/** Native parts are optional in a lock file; those for this computer are not. */
const isNeeded = ({ optional, os, cpu = [arch], libc = [LIBC] }) =>
  !optional || (os?.includes(platform) && cpu.includes(arch) && libc.includes(LIBC));

/** The first package in its lock file that a folder lacks. */
function missing(folder) {
  const [, ...wanted] = Object.entries(json(folder, 'package-lock.json').packages); // the first is the folder itself
  try {
    const there = json(folder, 'node_modules/.package-lock.json').packages; // npm writes it once all is done
    const isThere = (path, version) => there[path]?.version === version && existsSync(join(folder, path));
    return wanted.find(([path, entry]) => isNeeded(entry) && !isThere(path, entry.version))?.[0];
  } catch {
    return 'node_modules';
  }
}

/** Packages come into their place all at once: a start that is killed, or is not the only one, leaves no half of them. */
async function install(folder, options = '') {
  if (!missing(folder)) return;
  const place = join(folder, 'node_modules');
  mustWrite(folder, '.cache', place);
  console.log('Installing packages...');
  const draft = draftOf(DRAFTS);
  mkdirSync(draft);
  for (const file of ['package.json', 'package-lock.json']) copyFileSync(join(folder, file), join(draft, file));
  fill(draft, options);
  for (let tries = 50; tries && missing(folder); tries--) {
    try {
      if (existsSync(place)) renameSync(place, join(draft, 'old'));
      renameSync(join(draft, 'node_modules'), place);
    } catch {
      await wait(100); // Windows moves nothing in which somebody reads, such as a virus scanner
    }
  }
  if (missing(folder)) fill(folder, options); // what is mounted there never moves
}

/** npm calls it a success when the disk is full, and says so in thousands of equal lines. */
function fill(folder, options) {
  const command = `npm ci --include=dev --include=optional --no-audit --no-fund ${options}`;
  const { stderr } = spawnSync(command, { cwd: folder, shell: true, stdio: [0, 1, 'pipe'], maxBuffer: Infinity });
  const lack = missing(folder);
  if (lack) stop([...new Set(`${stderr}Could not be installed: ${lack}`.split('\n'))].join('\n'));
}

process.on('exit', () => sweep(DRAFTS));
process.on('uncaughtException', ({ message }) => stop(message)); // there may be no room for a single file

const versions = json('package.json').engines.node.match(/\d+\.\d+/g);
const least = Object.fromEntries(versions.map((version) => version.split('.')));
const [major, minor] = process.versions.node.split('.');
if (!(minor - least[major] >= 0) && major <= Math.max(...Object.keys(least)))
  stop(`Node ${versions.join(', ')} or later is needed, and this is ${process.versions.node}: see https://nodejs.org`);

await install('.');
// Scripts of its packages would fetch what it does not need.
if (process.argv.includes('--recorder')) await install('tools/record', '--ignore-scripts');

if (process.argv.includes('--browser') && !findBrowser()) {
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get') && !process.env.CHROMIUM) {
    console.log('Installing Chromium for the tests...');
    for (const words of ['update -q', 'install -qy --no-install-recommends chromium'])
      spawnSync(`DEBIAN_FRONTEND=noninteractive apt-get ${words}`, { shell: true, stdio: 'inherit' });
  }
  if (!findBrowser()) stop(NO_BROWSER);
}
