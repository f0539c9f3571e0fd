/** Brings what a fresh clone lacks: packages, with --browser a Chromium for tests, with --recorder the recorder's. */
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { findBrowser, NO_BROWSER } from './browser.js';
import { mustWrite } from './must-write.js';

/** A folder that is there while npm installs, and is touched every second. */
const LOCK = resolve('.cache/installing');
const { arch, env, features, platform, report, versions } = process;
const LIBC = report.getReport().header.glibcVersionRuntime ? 'glibc' : 'musl';

const lastTouch = () => statSync(LOCK, { throwIfNoEntry: false })?.mtimeMs;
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

/** One start installs at a time. The others wait, until it is done or nobody touches the lock any more. */
async function install(folder, options = '') {
  if (!missing(folder)) return;
  mustWrite(folder, '.cache', join(folder, 'node_modules'));
  console.log('Installing packages...');
  mkdirSync('.cache', { recursive: true });
  while (!mkdirSync(LOCK, { recursive: true })) {
    const before = lastTouch();
    await wait(10_000);
    if (lastTouch() === before) rmSync(LOCK, { recursive: true, force: true }); // its npm was killed
  }
  const command = `npm ci --include=dev --include=optional --no-audit --no-fund ${options}`;
  const NODE_OPTIONS = `${env.NODE_OPTIONS ?? ''} --import ${new URL('touch-lock.js', import.meta.url)}`;
  const settings = { cwd: folder, env: { ...env, NODE_OPTIONS, INSTALLING: LOCK }, shell: true, stdio: 'inherit' };
  if (missing(folder)) spawnSync(command, settings);
  rmSync(LOCK, { recursive: true, force: true });
  const lack = missing(folder); // npm calls it a success when the disk is full
  if (lack) stop(`Could not be installed: ${lack}`);
}

process.on('uncaughtException', ({ message }) => stop(message)); // there may be no room for a single file

// Vite and its packages need a Node that can `require` ES modules.
if (!features.require_module)
  stop(`The game needs Node 22.12 or later, or a 20 from 20.19 on; this is ${versions.node}. See https://nodejs.org`);

await install('.');
// Scripts of its packages would fetch what it does not need.
if (process.argv.includes('--recorder')) await install('tools/record', '--ignore-scripts');

if (process.argv.includes('--browser') && !findBrowser()) {
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get') && !env.CHROMIUM) {
    console.log('Installing Chromium for the tests...');
    for (const words of ['update -q', 'install -qy --no-install-recommends chromium'])
      spawnSync(`DEBIAN_FRONTEND=noninteractive apt-get ${words}`, { shell: true, stdio: 'inherit' });
  }
  if (!findBrowser()) stop(NO_BROWSER);
}
