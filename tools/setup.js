/** Brings everything that a fresh clone lacks: packages, with --browser a Chromium for the tests, and with --recorder what only the recorder uses. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { findBrowser, NO_BROWSER } from './browser.js';

const json = (file) => JSON.parse(readFileSync(new URL(`../${file}`, import.meta.url), 'utf8'));
const run = (command, ...args) =>
  spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }).status ===
  0;

/** Installs what a folder's package.json names, unless it is there in these versions. */
function install(folder, ...options) {
  const { dependencies, devDependencies } = json(`${folder}package.json`);
  const isThere = ([name, version]) => {
    const file = `${folder}node_modules/${name}/package.json`;
    return existsSync(new URL(`../${file}`, import.meta.url)) && json(file).version === version;
  };
  if (Object.entries({ ...dependencies, ...devDependencies }).every(isThere)) return;
  console.log('Installing packages...');
  if (!run('npm', 'install', '--no-audit', '--no-fund', ...options)) process.exit(1);
}

const wanted = json('package.json').engines.node.slice(2);
if (process.versions.node.localeCompare(wanted, 'en', { numeric: true }) < 0) {
  console.error(`Node ${wanted} or later is needed, and this is ${process.versions.node}: see https://nodejs.org`);
  process.exit(1);
}
install('');
// Scripts of its packages would fetch what it does not need.
if (process.argv.includes('--recorder')) install('tools/record/', '--prefix', 'tools/record', '--ignore-scripts');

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
