/** The game for a mini-game host: `package/` is what the host's tools open, `cdn/` is what goes to the CDN. */
import { mkdir, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build, defaultClientConditions, type Plugin } from 'vite';
import bundles from '../../art/build/plugin.ts';
import { type BundleFile, INDEX } from '../../src/engine/assets/format.ts';
import { deployment } from '../../src/Script/data/settings.ts';
import { anyFolder } from '../any-folder.js';
import { buildBundles } from '../build-bundles.ts';
import leanPixi from '../lean-pixi.ts';
import oldPhones from '../old-phones.ts';
import { SHELL } from '../site.ts';
import { nameIndexes } from '../write-page.ts';
import { trueType } from './fonts.ts';

/** Bytes that hosts allow a package. */
export const LIMIT = 4 * 2 ** 20;
/** What the host and its tools want to know, by file. */
const CONFIGURATION = {
  'game.json': { deviceOrientation: 'portrait', showStatusBar: false },
  'project.config.json': {
    appid: deployment.ttAppId || deployment.wxAppId,
    projectname: deployment.gameName,
    compileType: 'game',
  },
};

/** Lets the game go by the settings of its deployment. A browser hears that from index.html. */
export const deployed: Plugin = {
  name: 'deployed',
  config: () => ({ define: { 'globalThis.stickerAlbum': '{"isDeployed":true}' } }),
};

/** Builds the shell's bundles and these others, and the code of all levels. Gives the package's size, and its code's. */
export async function buildPackage(
  folder: string,
  others: readonly string[],
  plugins: readonly Plugin[] = [],
): Promise<{ bytes: number; code: number }> {
  const [built, inPackage, onCdn] = ['.bundles', 'package', 'cdn'].map((part) => join(folder, part)) as [
    string,
    string,
    string,
  ];
  await buildBundles(built, [...SHELL, ...others]);
  for (const old of [inPackage, onCdn]) await rm(old, { recursive: true, force: true });
  for (const name of SHELL) await convert(join(built, name), join(inPackage, 'bundles', name));
  for (const name of others) await convert(join(built, name), join(onCdn, 'mini', name));
  await buildCode(inPackage, await nameIndexes(join(onCdn, 'mini')), plugins);
  for (const [file, what] of Object.entries(CONFIGURATION))
    await writeFile(join(inPackage, file), JSON.stringify(what));
  return { bytes: await sizeOf(inPackage), code: (await stat(join(inPackage, 'game.js'))).size };
}

/** Copies a built bundle's files, its fonts as a host takes them. */
async function convert(from: string, to: string): Promise<void> {
  const index = JSON.parse(await readFile(join(from, INDEX), 'utf8')) as BundleFile;
  await mkdir(to, { recursive: true });
  for (const { file } of [...index.sheets, ...Object.values(index.sounds)])
    await writeFile(join(to, file), await readFile(join(from, file)));
  for (const font of Object.values(index.fonts)) {
    const data = await trueType(await readFile(join(from, font.file)), font);
    font.file = font.file.replace(/woff2$/, 'ttf');
    await writeFile(join(to, font.file), data);
  }
  await writeFile(join(to, INDEX), JSON.stringify(index));
}

/** One script, as a host runs no code that has come over the net. A level's part of it still waits until the level is played. */
async function buildCode(outDir: string, indexes: Record<string, string>, plugins: readonly Plugin[]): Promise<void> {
  const credits: Plugin = { name: 'credits', generateBundle: bundles().generateBundle };
  await build({
    configFile: false,
    logLevel: 'warn',
    plugins: [anyFolder, leanPixi(), oldPhones(), credits, ...plugins],
    resolve: { conditions: ['mini-game', ...defaultClientConditions] },
    define: { CDN_INDEXES: JSON.stringify(indexes) },
    build: {
      outDir,
      emptyOutDir: false,
      lib: { entry: 'src/mini.ts', formats: ['iife'], name: 'game', fileName: () => 'game.js' },
    },
  });
}

async function sizeOf(folder: string): Promise<number> {
  const files = (await readdir(folder, { recursive: true, withFileTypes: true })).filter((file) => file.isFile());
  const sizes = await Promise.all(files.map((file) => stat(join(file.parentPath, file.name))));
  return sizes.reduce((sum, { size }) => sum + size, 0);
}
