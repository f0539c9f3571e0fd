import { expect, test, vi } from 'vitest';

test.each([
  ['', true],
  ['303, 312 ,', true],
  ['316，306', false],
  ['level316', false],
  ['303 312', false],
  ['326', false],
])('a build takes the list %j: %s', async (closeLevel, isTaken) => {
  vi.resetModules();
  vi.doMock('../src/Script/data/settings.ts', () => ({ deployment: { remoteLevel: '', closeLevel } }));
  const complain = vi.spyOn(console, 'error').mockReturnValue();
  await import('./check-settings.ts');
  const isEnded = process.exitCode === 1;
  process.exitCode = undefined;
  expect([!isEnded, complain.mock.calls.join().includes('closeLevel')]).toEqual([isTaken, !isTaken]);
  complain.mockRestore();
});
