/** Brings everything that a fresh clone lacks: packages, and with --browser a Chromium for the tests. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { findBrowser, NO_BROWSER } from './browser.js';

const json = (file) => JSON.parse(readFileSync(new URL(`../${file}`, import.meta.url), 'utf8'));
const run = (command, ...args) =>
  spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }).status ===
  0;

/** Is a package there in the version that we name? */
function isThere([name, version]) {
  const file = `node_modules/${name}/package.json`;
  return existsSync(new URL(`../${file}`, import.meta.url)) && json(file).version === version;
}

const { dependencies, devDependencies, engines } = json('package.json');
const wanted = engines.node.slice(2);
if (process.versions.node.localeCompare(wanted, 'en', { numeric: true }) < 0) {
  console.error(`Node ${wanted} or later is needed, and this is ${process.versions.node}: see https://nodejs.org`);
  process.exit(1);
}
if (!Object.entries({ ...dependencies, ...devDependencies }).every(isThere)) {
  console.log('Installing packages...');
  if (!run('npm', 'install', '--no-audit', '--no-fund')) process.exit(1);
}

if (process.argv.includes('--browser') && !findBrowser()) {
  const isRoot = process.getuid?.() === 0;
  const hasApt = existsSync('/usr/bin/apt-get');
  if (isRoot && hasApt) {
    console.log('Installing Chromium for the tests...');
    run('apt-get', 'update', '-q');
    run('apt-get', 'install', '-qy', '--no-install-recommends', 'chromium');
  }
  if (!findBrowser()) {
    console.error(NO_BROWSER);
    process.exit(1);
  }
}
