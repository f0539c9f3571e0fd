/**
 * Draws a bundle's prefab as a picture, to look at while writing it:
 * npm run preview -- 65 [prefab/level] [--grid] [--hidden] [--scale 2] [--size 1000x1334]
 * writes .cache/preview/level65.png. Scripts do not run: it shows what the prefab alone shows. The grid bears the numbers
 * to place things by: those of the node that holds most things, or of another, --grid --of showImg.
 */
import { mkdir } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { World } from '#engine';
import { mustWrite } from '../../tools/must-write.js';
import { write } from '../kept.ts';
import { collect } from './collect.ts';
import { complaint } from './complaint.ts';
import { Cutter } from './cut.ts';
import { drawAll, openDrawn } from './drawn.ts';
import { gridOf, sceneIn } from './grid.ts';
import { Painter } from './painter.ts';
import { smears } from './smears.ts';
import { loadSource, nameOf } from './sources.ts';
import { putUp } from './stage.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    grid: { type: 'boolean' },
    of: { type: 'string' },
    hidden: { type: 'boolean' },
    scale: { type: 'string', default: '1' },
    size: { type: 'string', default: '750x1624' },
  },
});
const [what = '', path] = positionals;
const source = what.replace(/^\d+$/, 'level$&');
const scale = Number(values.scale);
const [width = 750, height = 1624] = values.size.split('x').map(Number);

mustWrite('.cache/preview');
try {
  console.log(await preview(nameOf(source)));
} catch (error) {
  console.error(complaint(error));
  process.exitCode = 1;
}

async function preview(name: string): Promise<string> {
  const contents = collect(name, await loadSource(source));
  const cutter = new Cutter();
  const { bundle, rasterOf } = await openDrawn(contents, await drawAll(contents.jobs, cutter), cutter);
  const all = bundle.list('prefabs');
  const wanted = path ?? all[0] ?? '';
  if (!all.includes(wanted)) throw new Error(`"${name}" has these prefabs: ${all.join(', ')}`);
  const prefab = bundle.prefab(wanted)!;

  const world = new World(width, height);
  const node = putUp(prefab, world);
  const page = [Math.round(width * scale), Math.round(height * scale)] as const;
  const painter = new Painter(...page, rasterOf, values.hidden);
  painter.paint(node, [scale, 0, 0, -scale, 0, page[1]]);
  if (values.grid) {
    const scene = sceneIn(node, values.of);
    const { x, y } = scene.toWorld();
    const k = (scene.toWorld({ x: 1, y: 0 }).x - x) * scale;
    painter.stamp(gridOf(scene), 0, 0, [k, 0, 0, -k, x * scale, page[1] - y * scale]);
  }
  for (const { fault, screen } of smears(node, world, rasterOf)) console.warn(`${fault} on ${screen}`);
  await mkdir('.cache/preview', { recursive: true });
  const out = `.cache/preview/${path ? `${name}-${path.split('/').at(-1)}` : name}.png`;
  const png = await sharp(painter.page.data, {
    raw: { width: page[0], height: page[1], channels: 4, premultiplied: true },
  })
    .flatten({ background: '#fffaf0' })
    .png({ compressionLevel: 3 })
    .toBuffer();
  await write(out, png);
  return out;
}
