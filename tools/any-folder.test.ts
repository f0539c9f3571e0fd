import { expect, test } from 'vitest';

test('a pattern leaves out what it should, whatever the folder is called', () => {
  const found = Object.keys(import.meta.glob(['/tools/*.ts', '!**/*.test.ts']));
  expect(found).toContain('/tools/crew.ts');
  expect(found).not.toContain('/tools/old-phones.test.ts');
});
