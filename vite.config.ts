import { defineConfig, normalizePath } from 'vite';
import bundles from './art/build/plugin.ts';
import { deployment } from './src/Script/data/settings.ts';
import { anyFolder, folder } from './tools/any-folder.js';
import leanPixi from './tools/lean-pixi.ts';
import library from './tools/library.ts';
import oldPhones from './tools/old-phones.ts';
import writePage from './tools/write-page.ts';

/** What the game starts with lies in one file: the page names it, so nothing has to wait for other code to learn of it. */
const shell = {
  name: 'shell',
  tags: ['$initial' as const],
  test: (id: string) => !/\/(index\.html|src\/main\.ts)$/.test(id),
};

/**
 * Of the rest, one file for each folder of the kinds and of the base, instead of one for each class. A module that is asked
 * for by its name stays alone: it would take a piece of the shell along, into a file that the page has to wait for.
 */
function family(id: string): string | null {
  const [, folder] = /\/Script\/view\/((?:kinds|base)(?:\/\w+)*)\/(?!shared\.)\w+\.ts$/.exec(id) ?? [];
  return folder?.replaceAll('/', '-') ?? null;
}

export default defineConfig({
  base: './', // the built site works in any folder of any web server
  plugins: [anyFolder, bundles(), library(deployment.remoteLevel), leanPixi(), oldPhones(), writePage()],
  // Tens of thousands of files need no watching.
  server: { watch: { ignored: `${normalizePath(folder)}/{.cache,dist,dist-mini,shots}/**` } },
  build: {
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 800,
    rolldownOptions: {
      checks: { pluginTimings: false }, // a notice at the end of every good build
      output: {
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [shell, { name: family, debugName: 'families' }],
        },
      },
    },
  },
  optimizeDeps: { include: ['pixi.js', 'pixi.js/unsafe-eval'] },
});
