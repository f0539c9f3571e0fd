/** Runs a TypeScript tool in Node through Vite, so that it may use whatever game code uses: node tools/run.js tool.ts ... */
import './with-npm.js';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { createRunnableDevEnvironment, resolveConfig } from 'vite';
import { anyFolder, folder } from './any-folder.js';

const [node, , tool, ...args] = process.argv;
if (!tool) throw new Error('usage: node tools/run.js <tool.ts> [arguments]');
const path = resolve(folder, tool);
process.argv = [node, path, ...args];

const inNode = {
  consumer: 'server',
  dev: { moduleRunnerTransform: true, preTransformRequests: false },
  resolve: { external: true, mainFields: [], conditions: ['node', 'module-sync', 'development'] },
};
const config = await resolveConfig(
  {
    plugins: [anyFolder],
    configFile: false,
    envDir: false,
    logLevel: 'warn',
    clearScreen: false,
    environments: { inNode },
  },
  'serve',
);
const environment = createRunnableDevEnvironment('inNode', config, { runnerOptions: { hmr: false }, hot: false });
keepModules(environment, config);
await environment.init();
try {
  await environment.runner.import(path);
} finally {
  await environment.close();
}

/** Translating some hundred modules takes longer than most tools do: each is kept by its hash until packages change. */
function keepModules(environment, { root }) {
  const folder = join(root, '.cache/modules'); // npm would stumble over files that come into its own while it installs
  const settings = ['package.json', 'package-lock.json', 'tsconfig.json', 'src/tsconfig.json', 'tools/run.js'];
  const state = hashOf(root, ...settings.map((file) => read(join(root, file))));
  const translate = environment.fetchModule.bind(environment);

  environment.fetchModule = async (url, importer, options) => {
    if (options?.cached) return { cache: true }; // a module stays as it is for as long as the tool runs
    const file = join(root, url.replace(/\?raw$/, ''));
    const source = url.startsWith('/') && existsSync(file) ? read(file) : '';
    // What a glob finds is not in the source.
    if (!source || source.includes('import.meta.glob')) return translate(url, importer, options);
    const kept = join(folder, hashOf(state, url, source));
    try {
      return JSON.parse(read(kept));
    } catch {
      // It is not there, or only a part of it: another tool is writing it, or was killed.
    }
    const module = await translate(url, importer, options);
    if (!('code' in module) || read(file) !== source) return module;
    if (/__vite_ssr_import__\("[.#]/.test(module.code)) return module; // a file that it needs is not there yet
    try {
      mkdirSync(folder, { recursive: true });
      writeFileSync(kept, JSON.stringify({ ...module, invalidate: false }));
    } catch {
      // It can be translated again: the folder may be somebody else's.
    }
    return module;
  };
}

function read(file) {
  return readFileSync(file, 'utf8');
}

function hashOf(...texts) {
  return createHash('md5').update(texts.join('\0')).digest('hex');
}
