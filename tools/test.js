/** Runs the tests, or those of the levels that are named: npm test -- level65. A level without any plays its walkthrough. */
import './with-npm.js';
import { existsSync } from 'node:fs';
import { folder, runNamed } from './any-folder.js';
import { mustWrite } from './must-write.js';

const LEVELS = 'src/Script/view/levels/';
const isLevel = (name) => /^level\d+$/.test(name);
const isBare = (name) => isLevel(name) && !existsSync(`${LEVELS}${name}/script.test.ts`);

const names = process.argv.slice(2);
const needsBrowser = !names.length || !names.every(isLevel);
if (!(await runNamed('tools/setup.js', needsBrowser ? '--browser' : ''))) process.exit(1);

const bare = names.filter(isBare);
const tested = names.filter((name) => !bare.includes(name)).map((name) => name.replace(/^level\d+$/, `${LEVELS}$&/`));
const options = ['--root', folder, '--configLoader', 'native'];
const onlyBare = bare.length > 0 && !tested.length;
if (!onlyBare) mustWrite('node_modules/.experimental-vitest-cache');
const results = [
  !bare.length || (await runNamed('tools/run.js', 'tools/workbench/play.ts', ...bare.map((name) => name.slice(5)))),
  onlyBare || (await runNamed('node_modules/vitest/vitest.mjs', 'run', ...options, ...tested)),
];
process.exit(results.every(Boolean) ? 0 : 1);
