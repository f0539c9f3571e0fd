/** Runs the tests, or those of the levels that are named: npm test -- level65. A level without any plays its walkthrough. */
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { folder, runPackage } from './any-folder.js';

const LEVELS = 'src/Script/view/levels/';
const run = (...words) => spawnSync(process.execPath, words, { stdio: 'inherit' }).status === 0;
const isLevel = (name) => /^level\d+$/.test(name);
const isBare = (name) => isLevel(name) && !readdirSync(LEVELS + name).some((file) => file.endsWith('.test.ts'));

const names = process.argv.slice(2);
const needsBrowser = !names.length || !names.every(isLevel);
if (!run('tools/setup.js', needsBrowser ? '--browser' : '')) process.exit(1);

const bare = names.filter(isBare);
const tested = names.filter((name) => !bare.includes(name)).map((name) => name.replace(/^level\d+$/, `${LEVELS}$&/`));
const options = ['--root', folder, '--configLoader', 'native'];
const results = [
  !bare.length || run('tools/run.js', 'tools/workbench/play.ts', ...bare.map((name) => name.slice(5))),
  (!tested.length && bare.length > 0) || runPackage('vitest/vitest.mjs', 'run', ...options, ...tested),
];
process.exit(results.every(Boolean) ? 0 : 1);
