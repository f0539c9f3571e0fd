/** Brings everything that a fresh clone lacks: packages, with --browser a Chromium for the tests, and with --recorder what only the recorder uses. */
import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, renameSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { findBrowser, NO_BROWSER } from './browser.js';

const DRAFTS = '.cache/packages';

const json = (...path) => JSON.parse(readFileSync(join(...path), 'utf8'));
const run = (command, cwd) => spawnSync(command, { cwd, shell: true, stdio: 'inherit' }).status === 0;
function stop(message) {
  console.error(message);
  process.exit(1);
}

/** Is everything there that a folder's lock file names? npm notes what it has installed, once it is done. */
function isInstalled(folder) {
  try {
    const there = json(folder, 'node_modules/.package-lock.json').packages;
    const wanted = Object.entries(json(folder, 'package-lock.json').packages);
    return wanted.every(([path, { version, optional }]) => !path || optional || there[path]?.version === version);
  } catch {
    return false;
  }
}

/** Packages come into their place all at once: a start that is killed, or is not the only one, leaves no half of them. */
async function install(folder, options = '') {
  if (isInstalled(folder)) return;
  console.log('Installing packages...');
  const command = `npm ci --include=dev --no-audit --no-fund ${options}`;
  const place = join(folder, 'node_modules');
  const draft = join(DRAFTS, `${process.pid}`);
  mkdirSync(draft, { recursive: true });
  for (const file of ['package.json', 'package-lock.json']) copyFileSync(join(folder, file), join(draft, file));
  if (!run(command, draft)) process.exit(1);
  for (let tries = 50; tries && !isInstalled(folder); tries--) {
    try {
      if (existsSync(place)) renameSync(place, join(draft, 'old'));
      renameSync(join(draft, 'node_modules'), place);
    } catch {
      await wait(100); // Windows moves nothing in which somebody reads, such as a virus scanner
    }
  }
  if (!isInstalled(folder)) run(command, folder); // what is mounted there never moves
  if (!isInstalled(folder))
    stop('Not all packages could be installed: end whatever else runs in this folder, and try again.');
  const left = readdirSync(DRAFTS).filter((id) => id === `${process.pid}` || hasEnded(id));
  await Promise.allSettled(left.map((id) => rm(join(DRAFTS, id), { recursive: true })));
}
function hasEnded(id) {
  try {
    return !process.kill(id, 0);
  } catch {
    return true;
  }
}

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
    run('apt-get update -q');
    run('DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends chromium');
  }
  if (!findBrowser()) stop(NO_BROWSER);
}
