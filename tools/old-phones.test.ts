import { build } from 'vite';
import { expect, test } from 'vitest';
import oldPhones from './old-phones.ts';

const built = (code: string) =>
  build({
    configFile: false,
    logLevel: 'silent',
    plugins: [oldPhones(), { name: 'level', resolveId: (id) => id, load: () => code }],
    build: { write: false, rolldownOptions: { input: 'level' } },
  });

test.each([
  ['toReversed', 'console.log(globalThis.list.toReversed())'],
  ['at(-', 'console.log(globalThis.list.at(-1))'],
  ['(?<=', 'console.log(/(?<=a)b/.test(globalThis.name))'],
  ['await', 'console.log(await globalThis.list)'],
])('a build fails that a phone of 2021 could not run, and says what it is: %s', async (what, code) => {
  await expect(built(code)).rejects.toThrow(what);
});

test('newer syntax is translated', async () => {
  const code = 'class A { static n; n = 1; static { A.n = 2; } } console.log(new A().n + A.n)';
  expect(JSON.stringify(await built(code))).not.toMatch(/static ?\{|n ?= ?1;/);
});
