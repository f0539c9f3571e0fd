/**
 * Draws a bundle's prefab as a picture, to look at while writing it:
 * node tools/run.js art/build/preview.ts level65 [prefab/level] [--hidden] [--scale=2] [--width=1000]
 * writes .cache/preview/level65.png. Scripts do not run: it shows what the prefab alone shows.
 */
import { mkdir, readFile } from 'node:fs/promises';
import sharp from 'sharp';
import * as engine from '#engine';
import { buildBundle } from './build.ts';
import { SHARED } from './contents.ts';
import { Painter, type Raster } from './painter.ts';
import { loadSource, nameOf } from './sources.ts';

const { Assets, Component, componentType, DESIGN, instantiate, register, Widget, World } = engine;
const OUT = '.cache/bundles';

const args = process.argv.slice(2);
const [source = '', path] = args.filter((arg) => !arg.startsWith('--'));
const option = (name: string, otherwise: number) =>
  Number(args.find((arg) => arg.startsWith(`--${name}=`))?.split('=')[1] ?? otherwise);
const [scale, width, height] = [option('scale', 1), option('width', DESIGN.width), option('height', DESIGN.height)];

const name = nameOf(source);
const assets = new Assets({
  open: async (bundle) => {
    await buildBundle(bundle, await loadSource(bundle === name ? source : bundle), { out: OUT });
    return JSON.parse(await readFile(`${OUT}/${bundle}/bundle.json`, 'utf8'));
  },
});
const bundle = await assets.load(name);
if (!bundle) process.exit(1);
const prefab = bundle.prefab(path ?? bundle.list('prefabs')[0] ?? '');
if (!prefab) {
  console.error(`"${name}" has these prefabs: ${bundle.list('prefabs').join(', ')}`);
  process.exit(1);
}

const rasters = new Map<string, Raster>();
for (const { name: of, file } of [bundle, await assets.load(SHARED)].filter((b) => b !== null)) {
  await Promise.all(file.sheets.map(async (sheet, i) => rasters.set(`${of}/${i}`, await rasterOf(`${OUT}/${of}/${sheet.file}`, sheet.density))));
} // biome-ignore format: short

// Scripts of the game stay silent: only the engine's components, and what is derived from its layouts, do their work.
for (const type of typesIn(prefab.data)) {
  if (!(type in engine) && !(componentType(type)?.prototype instanceof Widget))
    register({ [type]: class extends Component {} });
}
const world = new World(width, height);
const node = instantiate(prefab).setPosition(width / 2, height / 2);
node.active = true;
world.root.addChild(node);
for (let frame = 0; frame < 3; frame++) world.step(1 / 58);

const page = [Math.round(width * scale), Math.round(height * scale)] as const;
const painter = new Painter(...page, (picture) => {
  const sheet = rasters.get(`${picture.bundle}/${picture.sheet}`);
  return sheet ? { ...sheet, x: picture.x, y: picture.y } : null;
}, args.includes('--hidden')); // biome-ignore format: short
painter.paint(node, [scale, 0, 0, -scale, 0, page[1]]);
await mkdir('.cache/preview', { recursive: true });
const out = `.cache/preview/${path ? `${name}-${path.split('/').at(-1)}` : name}.png`;
await sharp(painter.page.data, { raw: { width: page[0], height: page[1], channels: 4, premultiplied: true } })
  .flatten({ background: '#fffaf0' })
  .png({ compressionLevel: 3 })
  .toFile(out);
console.log(out);

async function rasterOf(file: string, density: number): Promise<Raster> {
  const { data, info } = await sharp(file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha < 255) for (let c = 0; c < 3; c++) data[i + c] = (data[i + c]! * alpha) / 255;
  }
  return { x: 0, y: 0, density, width: info.width, height: info.height, data };
}

function typesIn(data: engine.PrefabData): string[] {
  return [...(data.components ?? []).map((c) => c.type), ...(data.children ?? []).flatMap(typesIn)];
}
