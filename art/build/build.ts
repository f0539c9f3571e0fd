import { mkdir, readdir, readFile, rm, stat } from 'node:fs/promises';
import { gzipSync } from 'node:zlib';
import { cutFonts } from '#art/fonts/index.ts';
import { hashOf, write } from '#art/kept.ts';
import type { BundleFile } from '#engine';
import { answerPicture } from './answer-picture.ts';
import { type Contents, collect, type Source } from './collect.ts';
import { Cutter } from './cut.ts';
import { drawAll } from './drawn.ts';
import { checkLevel } from './level.ts';
import { arrange, type Piece, saveSheet } from './sheets.ts';
import { isUpToDate, soundsOf, timedJson } from './sounds.ts';
import { BUNDLE_VERSION } from './version.ts';

export interface Options {
  /** Where bundles go: each gets a folder. */
  out: string;
  /** Smaller files for more time. */
  release?: boolean;
}
export interface Report {
  name: string;
  /** False when nothing had changed. */
  built: boolean;
  drawn: number;
  /** Bytes by the ending of the files, as they travel: servers compress JSON. */
  sizes: Record<string, number>;
  /** What its sheets take on the graphics card, apart from late ones: four bytes each. */
  pixels: number;
  /** It is a story of several scenes. */
  severalScenes: boolean;
  seconds: number;
}

/** Builds one bundle into its folder, unless what is there is what would come out. */
export async function buildBundle(name: string, source: Source, options: Options): Promise<Report> {
  const start = performance.now();
  checkLevel(name, source);
  const contents = collect(name, source);
  const known = await whatIsThere(contents, options);
  if (known) return known;
  const { out, release = false } = options;
  const folder = `${out}/${name}`;
  await mkdir(folder, { recursive: true });
  const cutter = new Cutter();
  const [pictures, fonts, sounds] = await Promise.all([
    fill(contents, folder, cutter, release),
    fontsOf(contents, folder),
    soundsOf(contents, folder, release),
  ]);
  const { prefabs, armatures, severalScenes, words } = contents;
  const file: BundleFile = { ...pictures, sounds, prefabs, json: timedJson(contents, sounds), armatures, fonts, words };
  const text = JSON.stringify(file);
  await write(`${folder}/bundle.json`, text);
  await write(`${folder}/.stamp`, stampOf(contents, release, text));
  await tidy(folder, file);
  const seconds = (performance.now() - start) / 1000;
  const sizes = await sizesOf(folder, file, text);
  return { name, built: true, drawn: cutter.drawn, sizes, pixels: pixelsOf(file), severalScenes, seconds };
}

/** The report on a bundle that was built earlier, if nothing has changed since. */
async function whatIsThere(contents: Contents, { out, release = false }: Options): Promise<Report | null> {
  const folder = `${out}/${contents.name}`;
  const read = (name: string) => readFile(`${folder}/${name}`, 'utf8').catch(() => '');
  const [stamp, text] = await Promise.all([read('.stamp'), read('bundle.json')]);
  if (stamp !== stampOf(contents, release, text)) return null;
  const file: BundleFile = JSON.parse(text);
  if (!(await isUpToDate(contents, file))) return null;
  const sizes = await sizesOf(folder, file, text);
  const { name, severalScenes } = contents;
  return { name, built: false, drawn: 0, sizes, pixels: pixelsOf(file), severalScenes, seconds: 0 };
}

/** Draws the pictures and lays them out on sheets. */
async function fill(
  contents: Contents,
  folder: string,
  cutter: Cutter,
  release: boolean,
): Promise<Pick<BundleFile, 'sheets' | 'pictures'>> {
  const pictures = await drawAll(contents.jobs, cutter);
  const answers = `tis/${contents.name}Tis`;
  const painted = pictures.has(answers) ? null : await answerPicture(contents, pictures, cutter);
  if (painted) pictures.set(answers, painted);
  const pieces = new Map<string, Piece>();
  for (const [path, { key, density, cut }] of pictures) {
    const late = contents.isLate(path) && pieces.get(key)?.late !== false;
    pieces.set(key, { key, density, cut, late });
  }
  const sheets = arrange([...pieces.values()]);
  const packing = !release ? 'quickly' : contents.isAlbum ? 'thoroughly' : 'well';
  const files = await Promise.all(sheets.map((sheet) => saveSheet(sheet, folder, packing)));
  const places = new Map(
    sheets.flatMap((sheet, i) => sheet.pieces.map(({ piece, x, y }) => [piece.key, { sheet: i, x, y }] as const)),
  );
  return {
    sheets: sheets.map(({ width, height, density, late }, i) => {
      const deferred = i >= (contents.deferred.sheetsFrom ?? sheets.length);
      return { file: files[i]!, width, height, density, ...(late && { late }), ...(deferred && { deferred }) };
    }),
    pictures: Object.fromEntries([...pictures].map(([path, { data, key }]) => [path, { ...data, ...places.get(key) }])),
  };
}

/** Fonts with the characters that the shared bundle's lack. */
async function fontsOf(
  { texts, deferredText, shared, lentText }: Contents,
  folder: string,
): Promise<BundleFile['fonts']> {
  const without = shared ? await cutFonts(shared.texts) : [];
  without.push(...(await cutFonts({ text: lentText }, { without })));
  const fonts = await cutFonts(texts, { without }, folder);
  const later = await cutFonts({ text: deferredText }, { without: [...without, ...fonts] }, folder);
  const all = [...fonts, ...later.map((font) => ({ ...font, deferred: true }))];
  return Object.fromEntries(all.map((font, i) => [`${font.family}${i}`, font]));
}

/** Changes with everything that the built files depend on, and fits only its own bundle.json: two builds may write at once. */
function stampOf(contents: Contents, release: boolean, file: string): string {
  const { prefabs, json, armatures, sounds, lines, jobs, texts, shared, deferred, deferredText, lentText, words } =
    contents;
  const pictures = [...jobs].map(([path, { key, art }]) => [path, key, art.borders]);
  const letters = (['title', 'text', 'brush', 'digits'] as const).map((font) => {
    const there = new Set([...(shared?.texts[font] ?? []), ...(font === 'text' ? lentText : [])].join(''));
    return [...new Set([...texts[font]].join(''))].filter((letter) => !there.has(letter)).sort();
  });
  const later = [deferred.soundsFrom, deferred.sheetsFrom, [...new Set([...deferredText].join(''))].sort()];
  return hashOf(
    BUNDLE_VERSION,
    release,
    prefabs,
    json,
    armatures,
    sounds,
    lines,
    pictures,
    letters,
    later,
    words,
    file,
  );
}

const filesOf = ({ sheets, sounds, fonts }: BundleFile): string[] =>
  [...sheets, ...Object.values(sounds), ...Object.values(fonts)].map(({ file }) => file);

/**
 * Removes what earlier builds have left, unless another one may be writing it just now. In a site, the indexes of older
 * versions lie here, too, and stay: somebody may still play these.
 */
async function tidy(folder: string, file: BundleFile): Promise<void> {
  const kept = new Set(['.stamp', ...filesOf(file)]);
  for (const name of await readdir(folder)) {
    if (kept.has(name) || name.endsWith('.json')) continue;
    const left = await stat(`${folder}/${name}`).catch(() => null); // another build may have tidied first
    if (left && Date.now() - left.mtimeMs > 600_000) await rm(`${folder}/${name}`, { force: true });
  }
}

const pixelsOf = ({ sheets }: BundleFile): number =>
  sheets.reduce((sum, { width, height, late }) => (late ? sum : sum + width * height), 0);

async function sizesOf(folder: string, file: BundleFile, text: string): Promise<Record<string, number>> {
  const sizes: Record<string, number> = { json: gzipSync(text, { level: 1 }).length }; // as most servers do it
  for (const name of new Set(filesOf(file))) {
    const ending = name.split('.').at(-1)!;
    sizes[ending] = (sizes[ending] ?? 0) + (await stat(`${folder}/${name}`)).size;
  }
  return sizes;
}
