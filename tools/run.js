/** Runs a TypeScript tool in Node through Vite, so that it may use whatever game code uses: node tools/run.js tool.ts ... */
import { resolve } from 'node:path';
import { runnerImport } from 'vite';

const [node, , tool, ...args] = process.argv;
if (!tool) throw new Error('usage: node tools/run.js <tool.ts> [arguments]');
const path = resolve(tool);
process.argv = [node, path, ...args];
await runnerImport(path, { logLevel: 'warn', clearScreen: false });
