import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, test } from 'vitest';

test("a tool that npm's shell has started ends with it", async () => {
  const tool = ['--import', './tools/with-npm.js', '-e', 'console.log(1); setTimeout(() => {}, 20000)'];
  const start = `require('node:child_process').spawn(process.execPath, ${JSON.stringify(tool)}, { stdio: 'inherit' })`;
  const shell = spawn(process.execPath, ['-e', start], { env: { ...process.env, npm_lifecycle_event: 'start' } });
  await once(shell.stdout, 'data');
  shell.kill();
  const [, signal] = await once(shell, 'close'); // when nobody has its output any more
  expect(signal).toBe('SIGTERM');
}, 10_000);
