/**
 * Writes the game's page. It says what is wrong when nothing else comes, and names all that the game of this build will ask
 * for. What a player waits for comes early: a picture of the loading scene before the game's code, and the first bundles
 * beside it.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { readdir, readFile, rename, rm } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import sharp from 'sharp';
import subsetFont from 'subset-font';
import { build, type Plugin, type Rolldown } from 'vite';
import { faceOf, KUAILE } from '../art/fonts/faces.ts';
import { hashOf, write } from '../art/kept.ts';
import { C, heroine, mix, rect } from '../art/kit/index.ts';
import { type BundleFile, INDEX } from '../src/engine/assets/format.ts';
import { anyFolder } from './any-folder.js';
import oldPhones from './old-phones.ts';

/** Loaded one after another before the home screen shows. The first comes beside the code, and the others after it. */
const BUNDLES = ['Loading', 'Gamebase', 'Home'];
/** The widest and the longest screen that the game fills, in design units. */
const [WIDTH, HEIGHT] = [1001, 1750];
/** What stands in the page itself. */
const NOTICES = '/src/notices.ts';

export default function writePage(): Plugin {
  let root = '';
  let outDir = '';
  let html = '';
  let entry = '';
  return {
    name: 'write-page',
    configResolved(config) {
      root = config.root;
      outDir = resolve(root, config.build.outDir);
    },
    transformIndexHtml: {
      order: 'pre',
      async handler(page) {
        const [before, after] = page.split(` src="${NOTICES}">`);
        return after ? `${before}>${await classic(root + NOTICES)}${after}` : page;
      },
    },
    hotUpdate({ file }) {
      if (file === root + NOTICES) this.environment.hot.send({ type: 'full-reload' });
    },
    // The page is written last: where there is one, the site is whole.
    generateBundle: {
      order: 'post',
      handler(_, output) {
        const page = output['index.html'];
        if (page?.type === 'asset') html = String(page.source);
        delete output['index.html'];
        entry = Object.values(output).find((file) => file.type === 'chunk' && file.isEntry)?.fileName ?? '';
      },
    },
    writeBundle: {
      order: 'post', // the bundles are there by then
      sequential: true,
      async handler() {
        const indexes = await nameIndexes(join(outDir, 'bundles'));
        const [first = [], ...later] = await Promise.all(
          BUNDLES.map((name) => promptFiles(join(outDir, 'bundles'), `${name}/${indexes[name]}`)),
        );
        const links = first.map((file) => `<link rel="preload" href="./bundles/${file}" as="fetch" crossorigin>\n  `);
        // The page may break off anywhere: its names come before the notices, and what is heavy after them.
        const facts = JSON.stringify({ isDeployed: true, entry, indexes });
        const head = `  <script>stickerAlbum=${facts}</script>\n  </head>`;
        // Some hosts let scripts run as soon as they come: the game's must find the page and its notices.
        const game = `<script type="module" crossorigin src="./${entry}"></script>`;
        const body = `  <style>${await picture()}</style>\n  ${links.join('')}${game}\n  <script type="module">${preload(later.flat())}</script>\n  <style>${await letters(html.slice(html.indexOf('<body')))}</style>\n  </body>`;
        const early = `<link rel="modulepreload" crossorigin href="./${entry}">`;
        const png = await icon();
        const file = `assets/icon-${hashOf(png)}.png`;
        await write(join(outDir, file), png);
        const page = html
          .replaceAll('href="data:,"', `href="./${file}"`)
          .replace(game, early)
          .replace('</head>', () => head)
          .replace('</body>', () => body);
        await write(join(outDir, 'index.html'), page);
      },
    },
  };
}

/** A module as one classic script, for browsers that know no modules. */
async function classic(entry: string): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: 'warn',
    plugins: [anyFolder, oldPhones('es2015')],
    build: { write: false, lib: { entry, formats: ['iife'], name: 'notices' } },
  });
  return ([built].flat()[0] as Rolldown.RolldownOutput).output[0].code;
}

/**
 * Names the index of each bundle in a folder after its contents, as all other files are: whoever still plays an old version
 * never gets a new index. These others move out of the bundle's folder, so that nobody loads twice what several bundles have.
 * Gives the names by bundle.
 */
export async function nameIndexes(bundles: string): Promise<Record<string, string>> {
  const names: Record<string, string> = {};
  for (const bundle of (await readdir(bundles)).sort()) {
    const folder = join(bundles, bundle);
    if (!existsSync(join(folder, INDEX))) continue; // an older version has left it
    names[bundle] = `${hashOf(await readFile(join(folder, INDEX), 'utf8')).slice(0, 10)}.json`;
    await rename(join(folder, INDEX), join(folder, names[bundle]));
    await rm(join(folder, '.stamp'), { force: true }); // only its builder reads it
    for (const file of await readdir(folder))
      if (!file.endsWith('.json')) await rename(join(folder, file), join(bundles, file));
  }
  return names;
}

/** The files that a bundle cannot do without, below the folder of all bundles. */
async function promptFiles(bundles: string, index: string): Promise<string[]> {
  const { sheets, fonts } = JSON.parse(await readFile(join(bundles, index), 'utf8')) as BundleFile;
  const prompt = [...sheets, ...Object.values(fonts)].filter(({ deferred }) => !deferred);
  return [...new Set([index, ...prompt.map(({ file }) => file)])];
}

/** Runs when the game's own modules have. */
const preload = (files: readonly string[]): string =>
  `for (const file of ${JSON.stringify(files)}) {
      const link = { rel: 'preload', href: './bundles/' + file, as: 'fetch', crossOrigin: '' };
      document.head.append(Object.assign(document.createElement('link'), link));
    }`;

/** The page's own notices show when no file is to be had, so their letters come with it too. */
async function letters(html: string): Promise<string> {
  const characters = (html.match(/[\u2e80-\uffef]/g) ?? []).join('');
  const { file } = await faceOf(KUAILE);
  const font = await subsetFont(file, characters, {
    targetFormat: 'woff2',
    keepFeatures: [],
    noHinting: true,
  });
  return `@font-face { font-family: notice; src: url(data:font/woff2;base64,${Buffer.from(font).toString('base64')}) }`;
}

/** The heroine's face, for a browser's tab and a phone's home screen. */
function icon(): Promise<Buffer> {
  const { w, h, svg } = mix(180, 180, rect(0, 0, 180, 180, C.mint), [heroine, 88, 158, 260]);
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}">${svg}</svg>`;
  return sharp(Buffer.from(page)).png({ colours: 16, dither: 0 }).toBuffer();
}

/** Paints the loading scene behind the page, exactly where the game will draw it. It comes with the page itself. */
async function picture(): Promise<string> {
  const tool = ['tools/run.js', 'art/build/preview.ts', BUNDLES[0] as string, '--size', `${WIDTH}x${HEIGHT}`];
  const { status, stdout } = spawnSync(process.execPath, tool, {
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const drawn = stdout.trim().split('\n').at(-1);
  if (status !== 0 || !drawn) throw new Error('the loading scene cannot be drawn');
  const webp = await sharp(drawn).resize(600).webp({ quality: 40, effort: 6 }).toBuffer();
  // Phones of 2021 know no dvh, and pass over it.
  const sizes = ['vh', 'dvh'].map(
    (unit) => `background-size: min(${(WIDTH / 7.5).toFixed(2)}vw, ${(WIDTH / 13.34).toFixed(2)}${unit})`,
  );
  return `.waiting { background: url(data:image/webp;base64,${webp.toString('base64')}) center no-repeat; ${sizes.join('; ')} }`;
}
