import { expect, test, vi } from 'vitest';

test('words from a page reach the terminal with their colours, but cannot steer it', async () => {
  const print = vi.spyOn(console, 'warn').mockReturnValue();
  await import('./harmless-console.js');
  console.warn('\x1b[31mno file\x1b[39m:\n\ta\x1b]52;c;eA==\x07', new Error('b\x9d[0m0;c\x9cd\r\x1b\x1b[2Ke').message);
  expect(print).toHaveBeenCalledWith('\x1b[31mno file\x1b[39m:\n\ta]52;c;eA== b[0m0;cd[2Ke');
});
