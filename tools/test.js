/** Runs the tests, or those that are named: npm test -- 65 also plays the level's walkthrough. */
import './with-npm.js';
import { existsSync } from 'node:fs';
import { folder, runNamed } from './any-folder.js';
import { mustWrite } from './must-write.js';

const LEVELS = 'src/Script/view/levels/';
const isLevel = (name) => /^level\d+$/.test(name);
const hasTests = (name) => !isLevel(name) || existsSync(`${LEVELS}${name}/script.test.ts`);

/** 65 is level65, as in all other commands, but for the value of an option: --retry 2. */
const named = (word, i, words) => (words[i - 1]?.startsWith('-') ? word : word.replace(/^\d+$/, 'level$&'));
const names = process.argv.slice(2).map(named);
const needsBrowser = !names.length || !names.every(isLevel);
if (!(await runNamed('tools/setup.js', needsBrowser ? '--browser' : ''))) process.exit(1);

const played = names.filter(isLevel);
const tested = names.filter(hasTests).map((name) => name.replace(/^level\d+$/, `${LEVELS}$&/`));
const options = ['--root', folder, '--configLoader', 'native'];
const onlyPlays = played.length > 0 && !tested.length;
if (!onlyPlays) mustWrite('node_modules/.experimental-vitest-cache');
const ids = played.map((name) => name.slice(5));
const results = [
  !ids.length || (await runNamed('tools/run.js', 'tools/workbench/play.ts', ...ids)),
  onlyPlays || (await runNamed('node_modules/vitest/vitest.mjs', 'run', ...options, ...tested)),
];
// What they have told stands far above all that the tests have said since.
if (!results[0] && !onlyPlays) console.error(`Walkthroughs have failed: npm run play -- ${ids.join(' ')} says why`);
process.exit(results.every(Boolean) ? 0 : 1);
