/** Runs Vite, whatever the folder is called: npm start, npm run build. */
import './with-npm.js';
import { folder, runNamed } from './any-folder.js';
import { mustWrite } from './needs.js';

mustWrite('node_modules', 'node_modules/.vite', 'node_modules/.vite-temp'); // Vite has its own files there

const isNamed = folder === process.cwd() || process.execArgv.includes('--preserve-symlinks');
if (isNamed) {
  const { error } = console;
  // Vite tells in twelve lines that it serves this folder already.
  console.error = (text, ...more) => {
    const [, address] = /another Vite dev process.* at (\S+)/.exec(text) ?? [];
    error(...(address ? [`The game is served already, at ${address}`] : [text, ...more]));
  };
  await import('../node_modules/vite/bin/vite.js');
} else if (!(await runNamed('tools/vite.js', ...process.argv.slice(2)))) process.exitCode = 1;
