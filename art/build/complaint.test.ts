import { join } from 'node:path';
import { expect, test } from 'vitest';
import { complaint } from './complaint.ts';

const ROOT = join(import.meta.dirname, '../../');
const thrown = (error: Error, ...places: string[]) =>
  Object.assign(error, { stack: `${error}${places.map((place) => `\n    at eval (${place}:7)`).join('')}` });

test.each([
  [new Error('no emoji "a"\nat all'), ['art/kit/svg.ts:54', 'src/bundles/Home.ts:12', 'art/build/sources.ts:42'], 'src/bundles/Home.ts:12: no emoji "a"'],
  [new Error('no mood "a"'), ['src/Script/view/base/prefab.ts:58', 'src/Script/view/levels/level65/prefab.ts:9'], 'src/Script/view/levels/level65/prefab.ts:9: no mood "a"'],
  [new Error('no node "a"'), ['art/build/references.ts:9'], 'no node "a"'],
  [new TypeError('oh'), ['src/Script/view/kinds/Dodge/Dodge.ts:5', 'src/Script/view/levels/level65/script.ts:9'], 'src/Script/view/kinds/Dodge/Dodge.ts:5: src/Script/view/levels/level65/script.ts:9: TypeError: oh'],
  [new TypeError('oh'), ['node_modules/sharp/lib/output.js:5', 'art/build/cut.ts:9'], 'art/build/cut.ts:9: TypeError: oh'],
])('%s is told in one line that names the line of the source', (error, places, line) => {
  expect(complaint(thrown(error, ...places.map((place) => ROOT + place)))).toBe(line);
}); // biome-ignore format: a table

test.each([
  ['/home/我/小 游戏 (2) #1%/', '/home/我/小%20游戏%20(2)%20#1%/src/bundles/Home.ts:12'],
  ['C:\\My Games\\album\\', 'C:\\My%20Games\\album\\src\\bundles\\Home.ts:12'],
  ['C:\\album\\', 'C:/album/src/bundles/Home.ts:12'],
])('it is found in the folder %s', (root, place) => {
  expect(complaint(thrown(new Error('oh'), place), root)).toBe('src/bundles/Home.ts:12: oh');
});

test.each([
  ['a file', '[PARSE_ERROR] Unexpected token\n    ╭─[ src/bundles/Home.ts:5:7 ]\n'],
  [
    'a terminal',
    '\x1b[31m[PARSE_ERROR] \x1b[0mUnexpected token\n    \x1b[38;5;246m╭─[\x1b[0m src/bundles/Home.ts:5:7 \x1b[38;5;246m]\x1b[0m\n',
  ],
])('so is a mistake in writing, told to %s', (_, told) => {
  const message = `Transform failed with 1 error:\n\n${told}`;
  expect(complaint(new Error(message))).toBe('src/bundles/Home.ts:5: Unexpected token');
});
