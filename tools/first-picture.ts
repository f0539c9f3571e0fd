import { readFile, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import type { Plugin } from 'vite';
import type { BundleFile } from '../src/engine/assets/format.ts';

/** What the loading scene shows comes together with the code, not after it. */
export default function firstPicture(): Plugin {
  let outDir = '';
  return {
    name: 'first-picture',
    apply: 'build',
    configResolved(config) {
      outDir = resolve(config.root, config.build.outDir);
    },
    closeBundle: {
      order: 'post', // the bundles are there by then
      sequential: true,
      async handler() {
        const folder = 'bundles/Loading';
        const { sheets, fonts } = JSON.parse(await readFile(join(outDir, folder, 'bundle.json'), 'utf8')) as BundleFile;
        const links = [...sheets, ...Object.values(fonts)].map(
          ({ file }) => `<link rel="preload" href="./${folder}/${file}" as="fetch" crossorigin>\n    `,
        );
        const index = join(outDir, 'index.html');
        await writeFile(
          index,
          (await readFile(index, 'utf8')).replace('<style>', () => `${links.join('')}<style>`),
        );
      },
    },
  };
}
