/** Runs Vite, whatever the folder is called: npm start, npm run build. */
import './harmless-console.js';
import './with-npm.js';
import { folder, runNamed } from './any-folder.js';
import { mustWrite } from './must-write.js';

const isNamed = folder === process.cwd() || process.execArgv.includes('--preserve-symlinks');
if (!isNamed) process.exit((await runNamed('tools/vite.js', ...process.argv.slice(2))) ? 0 : 1);

mustWrite('node_modules/.vite', 'node_modules/.vite-temp'); // Vite has its own files there
const { error } = console;
// Vite tells in twelve lines that it is at work here already, and npm passes an option on only after `--`.
console.error = (text, ...more) =>
  error(/Found another Vite .*\n.*/.exec(text)?.[0].replace('Pass', 'Pass --') ?? text, ...more);
await import('../node_modules/vite/bin/vite.js');
