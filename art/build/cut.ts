import { promisify } from 'node:util';
import { deflateRaw, inflateRaw } from 'node:zlib';
import { renderAsync } from '@resvg/resvg-js';
import { kept } from '#art/kept.ts';
import { put } from '#art/kit/index.ts';
import { type Pixels, rim, shade } from './edge.ts';
import type { Job } from './job.ts';
import { PICTURE_VERSION } from './version.ts';

/** A drawn picture, cut to what is drawn. */
export interface Cut extends Required<Pixels> {
  /** Its left upper corner, in pixels from that of the whole picture. */
  left: number;
  top: number;
}

/** Design units: the white rim of a sticker, and how high thick paper lies. */
const RIM = 6;
const DEPTH = 5;
/** What fills a box this large is a background: nothing sticks out of it. */
const BACKGROUND = 600;
/** A flat picture has no more colours. */
const COLOURS = 400;
/** Pixels a design unit below which its hard edges would show as steps: it is drawn larger and shrunk. */
const FLAT = 1;
const [deflate, inflate] = [promisify(deflateRaw), promisify(inflateRaw)];

/** Draws pictures, or takes those that were drawn before. */
export class Cutter {
  drawn = 0;
  private readonly known = new Map<string, Promise<Cut>>();

  /** The picture, flat if that is possible and `soft` does not forbid it. */
  cut = (job: Job, soft = false): Promise<Cut> =>
    this.keep(`${job.key}${soft ? '-soft' : ''}`, () => this.draw(job, soft));

  /** What is kept under that key, or is made now. */
  keep(key: string, make: () => Promise<Cut>): Promise<Cut> {
    const known = this.known.get(key) ?? this.load(key, make);
    this.known.set(key, known);
    return known;
  }
  private async load(key: string, make: () => Promise<Cut>): Promise<Cut> {
    let made: Cut | undefined;
    const file = await kept(`pictures/${PICTURE_VERSION}/${key}`, async () => {
      this.drawn++;
      made = await make();
      return pack(made);
    });
    return made ?? unpack(file);
  }

  private async draw(job: Job, soft: boolean): Promise<Cut> {
    return (soft ? null : await this.flat(job)) ?? ((await this.layers(job, true)) as Cut);
  }
  /** Null if it has too many colours. */
  private async flat(job: Job): Promise<Cut | null> {
    if (!job.coarse && job.density >= FLAT) return this.layers(job, false);
    const fine = await this.flat(finer(job));
    return fine && halved(fine);
  }
  /** The drawing with what is painted onto it. */
  private async layers(job: Job, soft: boolean): Promise<Cut | null> {
    const { density } = job;
    const made = await draw(job, soft);
    if (!soft && hasManyColours(made)) return null;
    for (const { job: flat, x, y } of job.flats) {
      const over = await this.cut(flat, soft);
      if (over.soft && !soft) return null;
      const at = (middle: number, length: number, start: number) =>
        Math.round(middle * density - (length * density) / 2 + start);
      paint(
        made,
        over,
        at(job.full[0] / 2 + x, flat.full[0], over.left) - made.left,
        at(job.full[1] / 2 + y, flat.full[1], over.top) - made.top,
      );
    }
    return made;
  }
}

/** Lays one picture over another, its left upper corner at (x, y). Both are premultiplied. */
function paint(under: Pixels, over: Pixels, x: number, y: number): void {
  const [from, to] = [Math.max(0, -x), Math.min(over.width, under.width - x)];
  for (let row = Math.max(0, -y); row < Math.min(over.height, under.height - y); row++) {
    for (let column = from; column < to; column++) {
      const o = (row * over.width + column) * 4;
      const alpha = over.data[o + 3]!;
      if (alpha === 0) continue;
      const u = ((row + y) * under.width + column + x) * 4;
      const left = 1 - alpha / 255;
      for (let c = 0; c < 4; c++) under.data[u + c] = over.data[o + c]! + under.data[u + c]! * left + 0.5;
    }
  }
}

async function render(width: number, height: number, svg: string, soft: boolean): Promise<Required<Pixels>> {
  const edges = soft ? '' : ' shape-rendering="crispEdges"';
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"${edges}>${svg}</svg>`;
  const image = await renderAsync(page, { font: { loadSystemFonts: false } });
  return { width: image.width, height: image.height, data: image.pixels, soft }; // every reading of `pixels` copies them
}

async function draw({ art, scale, full, look: given, turn, flip, density, around }: Job, soft: boolean): Promise<Cut> {
  const width = art.w * scale * density;
  const [w, h] = [full[0] * density, full[1] * density];
  if (around) {
    const [sides, ends] = around.map((length) => Math.ceil(length * density)) as [number, number];
    const [across, down] = [Math.round(w), Math.round(h)];
    const svg = put(art, sides + w / 2, ends + h / 2, width, turn, flip);
    const whole = await render(across + 2 * sides, down + 2 * ends, svg, soft);
    const box = grown(whole, [sides, ends, sides + across, ends + down]);
    return trim(part(whole, box), box[0] - sides, box[1] - ends);
  }
  if ((!given || given === 'bare') && Math.min(...full) >= BACKGROUND) {
    const whole = await render(Math.round(w), Math.round(h), put(art, w / 2, h / 2, width, turn, flip), soft);
    if (isOpaque(whole)) return { left: 0, top: 0, ...whole };
  }
  const look = given ?? 'sticker';
  const edge = { sticker: RIM, rim: RIM, paper: DEPTH, bare: 0 }[look] * density;
  // Things may stick out of their box by half its size: a small drawing first tells how far.
  const rough = 8;
  const [rw, rh] = [Math.ceil(w / rough) + 2, Math.ceil(h / rough) + 2];
  const box = bounds(await render(rw * 2, rh * 2, put(art, rw, rh, width / rough, turn, flip), true));
  if (!box) return { left: 0, top: 0, width: 1, height: 1, data: new Uint8Array(4), soft };
  const pad = rough + Math.ceil(edge * 2.6);
  const [x, y] = [Math.floor((box[0] - rw) * rough + w / 2) - pad, Math.floor((box[1] - rh) * rough + h / 2) - pad];
  const size = [(box[2] - box[0]) * rough + pad * 2, (box[3] - box[1]) * rough + pad * 2] as const;
  const whole = await render(...size, put(art, w / 2 - x, h / 2 - y, width, turn, flip), soft);
  if (look === 'sticker' || look === 'rim') rim(whole, edge, look === 'sticker');
  if (look === 'paper') shade(whole, edge);
  return trim(whole, x, y);
}

type Box = readonly [left: number, top: number, right: number, bottom: number];

/** The box of a place and what is painted around it without a gap: a side that is free goes on nowhere. */
function grown({ width, height, data }: Pixels, [x0, y0, x1, y1]: Box): Box {
  const isSolid = (i: number): boolean => data[i * 4 + 3] === 255;
  /** How many rows or columns there are beyond an edge that are painted wherever the edge is. */
  const beyond = (from: number, step: number, count: number, next: number, room: number): number => {
    const painted = Array.from({ length: count }, (_, i) => from + i * step).filter(isSolid);
    let rows = 0;
    while (painted.length && rows < room && painted.every((i) => isSolid(i + next * (rows + 1)))) rows++;
    return rows;
  };
  const left = x0 - beyond(y0 * width + x0, width, y1 - y0, -1, x0);
  const right = x1 + beyond(y0 * width + x1 - 1, width, y1 - y0, 1, width - x1);
  const top = y0 - beyond(y0 * width + left, 1, right - left, -width, y0);
  const bottom = y1 + beyond((y1 - 1) * width + left, 1, right - left, width, height - y1);
  return [left, top, right, bottom];
}

function trim(whole: Required<Pixels>, left: number, top: number): Cut {
  const box = bounds(whole) ?? [0, 0, 1, 1];
  return { ...part(whole, box), left: left + box[0], top: top + box[1] };
}
/** Cut out where it lies: the whole is there no more. */
function part(whole: Required<Pixels>, [x0, y0, x1, y1]: Box): Required<Pixels> {
  const [width, height] = [x1 - x0, y1 - y0];
  for (let y = 0; y < height; y++) {
    const start = ((y + y0) * whole.width + x0) * 4;
    whole.data.copyWithin(y * width * 4, start, start + width * 4);
  }
  return { width, height, data: whole.data.subarray(0, width * height * 4), soft: whole.soft };
}

/** The same with twice the pixels across. */
const finer = (job: Job): Job => ({
  ...job,
  density: job.density * 2,
  coarse: false,
  key: `${job.key}-fine`,
  flats: job.flats.map((flat) => ({ ...flat, job: finer(flat.job) })),
});

/** Half as large, each pixel the mean of four: two of its colours are summed at a time, in the halves of a word. */
function halved({ left, top, width, height, data, soft }: Cut): Cut {
  const [x0, y0] = [Math.floor(left / 2), Math.floor(top / 2)];
  const [w, h] = [Math.ceil((left + width) / 2) - x0, Math.ceil((top + height) / 2) - y0];
  const pixels = wordsOf(data);
  const [even, odd] = [new Uint32Array(w * h), new Uint32Array(w * h)];
  for (let y = 0, from = 0; y < height; y++) {
    const row = (((top + y) >> 1) - y0) * w - x0;
    for (let x = left; x < left + width; x++, from++) {
      const to = row + (x >> 1);
      even[to]! += pixels[from]! & EVEN;
      odd[to]! += (pixels[from]! >>> 8) & EVEN;
    }
  }
  for (let i = 0; i < even.length; i++) even[i] = ((even[i]! >>> 2) & EVEN) | (((odd[i]! >>> 2) & EVEN) << 8);
  return { left: x0, top: y0, width: w, height: h, data: new Uint8Array(even.buffer), soft };
}
/** Each pixel as one number. */
const wordsOf = ({ buffer, byteOffset, length }: Uint8Array): Uint32Array =>
  new Uint32Array(buffer, byteOffset, length / 4);
const EVEN = 0xff00ff;

/** Is every pixel drawn? */
export function isOpaque({ data }: Pixels): boolean {
  for (let i = 3; i < data.length; i += 4) if (data[i] !== 255) return false;
  return true;
}

function hasManyColours({ width, data }: Pixels): boolean {
  const pixels = wordsOf(data);
  const colours = new Set<number>();
  for (let i = 0; i < pixels.length; i++) {
    const colour = pixels[i]!;
    if (colour === pixels[i - 1] || colour === pixels[i - width]) continue;
    if (colours.add(colour).size > COLOURS) return true;
  }
  return false;
}

/** The box of what is drawn: left, top, right, bottom. */
function bounds({ width, height, data }: Pixels): Box | null {
  let [x0, y0, x1, y1] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3]! < 4) continue;
      if (x < x0) x0 = x;
      if (x > x1) x1 = x;
      if (y < y0) y0 = y;
      y1 = y;
    }
  }
  return x1 < 0 ? null : [x0, y0, x1 + 1, y1 + 1];
}

const HEAD = 20;
async function pack({ left, top, width, height, data, soft }: Cut): Promise<Buffer> {
  const head = Buffer.from(Int32Array.of(left, top, width, height, Number(soft)).buffer);
  return Buffer.concat([head, await deflate(data, { level: 1 })]);
}
async function unpack(file: Uint8Array): Promise<Cut> {
  const head = Buffer.from(file.buffer, file.byteOffset, HEAD);
  const [left, top, width, height, soft] = [0, 4, 8, 12, 16].map((at) => head.readInt32LE(at)) as [
    number,
    number,
    number,
    number,
    number,
  ];
  return { left, top, width, height, soft: soft === 1, data: await inflate(file.subarray(HEAD)) };
}
