import { spawn } from 'node:child_process';
import { access, constants, mkdir, readdir } from 'node:fs/promises';
import { constants as os, setPriority } from 'node:os';
import { join, resolve } from 'node:path';
import type { EnvironmentModuleNode, Plugin, RunnableDevEnvironment, ViteDevServer } from 'vite';
import { credits } from './credits.ts';
import type * as dev from './dev.ts';
import { serveBundles } from './serve.ts';

/**
 * Asset bundles at `bundles/<name>/...`. The dev server makes one when it is asked for, and again when its sources have
 * changed, which also loads the page anew; the production build makes all of them.
 */
export default function bundles(): Plugin {
  let root = '';
  let outDir = '';
  /** Source files of the bundles that the page has asked for. */
  const served = new Set<string>();

  return {
    name: 'bundles',
    configResolved(config) {
      root = config.root;
      outDir = resolve(root, config.build.outDir);
    },
    async configureServer(server) {
      const out = await ownFolder(join(root, '.cache/bundles'), join(server.config.cacheDir, 'bundles'));
      const open = (name: string): Promise<void> => {
        served.add(name);
        return build(server, name, out);
      };
      const fail = (message: string): void => {
        server.config.logger.error(message);
        server.environments.client.hot.send({ type: 'error', err: { message, stack: '' } });
      };
      server.middlewares.use(serveBundles(out, open, fail));
      if (server.config.logLevel !== 'error') server.httpServer?.once('listening', () => remind(root));
    },
    hotUpdate({ modules, server }) {
      if (this.environment.name !== 'ssr' || !modules.some((module) => reaches(module, served))) return;
      server.environments.client.hot.send({ type: 'full-reload' });
    },
    generateBundle(_, output) {
      const modules = Object.values(output).flatMap((file) => (file.type === 'chunk' ? file.moduleIds : []));
      const packages = modules.flatMap((id) => /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(id)?.[1] ?? []);
      this.emitFile({ type: 'asset', fileName: 'credits.txt', source: credits(root, [...new Set(packages)].sort()) });
    },
    async writeBundle() {
      const tool = [
        join(root, 'tools/run.js'),
        join(root, 'art/build/main.ts'),
        '--release',
        '--out',
        join(outDir, 'bundles'),
      ];
      const code = await new Promise((resolve) =>
        spawn(process.execPath, tool, { stdio: 'inherit' }).on('close', resolve),
      );
      if (code !== 0) process.exit(1); // it has said why, and nothing shall come after that
    },
  };
}

/** The folder, or the spare one if a part of it is somebody else's: root may have been at work there. */
async function ownFolder(folder: string, spare: string): Promise<string> {
  try {
    await mkdir(folder, { recursive: true });
    for (const name of ['.', ...(await readdir(folder))]) await access(join(folder, name), constants.W_OK);
    return folder;
  } catch {
    return spare;
  }
}

/** Names lines without a recording: in a process of its own, which lets all others go first. */
function remind(root: string): void {
  const tool = [join(root, 'tools/run.js'), join(root, 'tools/record/remind.ts')];
  const { pid } = spawn(process.execPath, tool, { stdio: 'inherit' });
  if (pid) setPriority(pid, os.priority.PRIORITY_LOW);
}

const building = new Map<string, Promise<unknown>>();
/** One build of a bundle at a time. */
async function build(server: ViteDevServer, name: string, out: string): Promise<void> {
  const { runner } = server.environments.ssr as RunnableDevEnvironment;
  await building.get(name);
  const { make } = await runner.import<typeof dev>('/art/build/dev.ts');
  const work = make(name, out);
  building.set(name, work.catch(() => {})); // biome-ignore format: short
  const { built, seconds } = await work;
  if (built) server.config.logger.info(`bundle "${name}" built in ${seconds.toFixed(1)} s`, { timestamp: true });
}

/** Does one of the bundles use the module? */
function reaches(
  module: EnvironmentModuleNode,
  names: ReadonlySet<string>,
  seen = new Set<EnvironmentModuleNode>(),
): boolean {
  if (seen.has(module)) return false;
  seen.add(module);
  const [, level, shell] = /levels\/([^/]+)\/prefab\.ts$|src\/bundles\/([^/]+)\.ts$/.exec(module.file ?? '') ?? [];
  const name = level ?? shell;
  return name !== undefined
    ? names.has(name)
    : [...module.importers].some((importer) => reaches(importer, names, seen));
}
