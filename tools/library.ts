/** Levels for the CDN: writes their files below `cdn/` of the built site, and their digests into the game. */
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { dirname, join, posix } from 'node:path';
import { build, normalizePath, type Plugin, type Rolldown } from 'vite';
import { type BundleFile, INDEX } from '../src/engine/assets/format.ts';
import { pathOnCdn } from '../src/Script/control/remote/pathOnCdn.ts';
import { idsIn } from '../src/Script/data/levels.ts';
import { anyFolder } from './any-folder.js';
import { buildBundles } from './build-bundles.ts';
import oldPhones from './old-phones.ts';

/** The module that tells the game of them. */
const LIBRARY = '/src/Script/control/remote/library.ts';
/** With a level's name after it: a module that gathers what its script requires. */
const MODULES = 'virtual:modules-of-';

interface Level {
  digests: Record<string, string>;
  /** Paths from the project's root. */
  requires: string[];
}

/** `numbers`: of levels, with commas between. */
export default function library(numbers: string): Plugin {
  const names = [...idsIn(numbers)].map((id) => `level${id}`);
  const levels = new Map<string, Level>();
  let root = '';
  return {
    name: 'library',
    apply: (_, { command }) => command === 'build' && names.length > 0,
    enforce: 'pre',
    configResolved(config) {
      root = config.root;
    },
    async buildStart() {
      const out = join(root, '.cache/library');
      await buildBundles(out, names);
      for (const name of names) {
        const { code, imports } = await scriptOf(root, name);
        const files = [...(await filesOf(join(out, name))), ['script.js', code] as const];
        const digests: Level['digests'] = {};
        for (const [file, source] of files) {
          const digest = createHash('sha256').update(source).digest('hex');
          digests[file] = digest;
          this.emitFile({ type: 'asset', fileName: `cdn/${pathOnCdn(file, digest)}`, source });
        }
        levels.set(name, { digests, requires: imports });
      }
    },
    resolveId: (id) => (id.startsWith(MODULES) ? id : null),
    load(id) {
      if (id === root + LIBRARY) return libraryModule(levels);
      const level = id.startsWith(MODULES) && levels.get(id.slice(MODULES.length));
      return level ? gathering(level.requires) : null;
    },
  };
}

function libraryModule(levels: ReadonlyMap<string, Level>): string {
  const rows = [...levels].map(
    ([name, { digests }]) =>
      `${name}: { digests: ${JSON.stringify(digests)}, modules: async () => (await import('${MODULES}${name}')).default }`,
  );
  return `export const library = { ${rows.join(', ')} };`;
}

function gathering(paths: readonly string[]): string {
  const imports = paths.map((path, i) => `import * as m${i} from '/${path}';`);
  return `${imports.join('')} export default { ${paths.map((path, i) => `'${path}': m${i}`).join(', ')} };`;
}

/** The files of a built bundle with their contents. */
async function filesOf(folder: string): Promise<(readonly [string, Buffer])[]> {
  const { sheets, sounds, fonts } = JSON.parse(await readFile(join(folder, INDEX), 'utf8')) as BundleFile;
  const named = [...sheets, ...Object.values(sounds), ...Object.values(fonts)].map(({ file }) => file);
  const files = [...new Set([INDEX, ...named])];
  return Promise.all(files.map(async (file) => [file, await readFile(join(folder, file))] as const));
}

/** The code of a level's own folder in one file. */
async function scriptOf(root: string, name: string): Promise<Rolldown.OutputChunk> {
  const entry = join(root, 'src/Script/view/levels', name, 'script.ts');
  const own = `${normalizePath(dirname(entry))}/`;
  const requireTheRest: Plugin = {
    name: 'require-the-rest',
    enforce: 'pre',
    async resolveId(source, importer) {
      const found = await this.resolve(source, importer);
      return !found || found.id.startsWith(own) ? found : { id: posix.relative(root, found.id), external: true };
    },
  };
  const built = await build({
    configFile: false,
    root,
    logLevel: 'warn',
    plugins: [anyFolder, requireTheRest, oldPhones()],
    build: { write: false, lib: { entry, formats: ['cjs'] } },
  });
  return ([built].flat()[0] as Rolldown.RolldownOutput).output[0];
}
