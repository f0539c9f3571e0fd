/** Which pixels of the game's pictures are drawn, found out without drawing them as large as the game does. */
import { renderAsync } from '@resvg/resvg-js';
import type { Contents } from '#art/build/collect.ts';
import type { Job } from '#art/build/job.ts';
import { put } from '#art/kit/index.ts';
import type { Picture } from '#engine';

/** Pixels a design unit, and the most on a side. */
const [FINE, MOST] = [0.25, 200];
/** So many are kept: they are soon drawn again. */
const MANY = 3000;

/** Places are shares of the picture's box, from its left upper corner. Things may stick out of theirs by half its size. */
export interface Outline {
  left: number;
  top: number;
  right: number;
  bottom: number;
  isDrawn(u: number, v: number): boolean;
}
/** Of a picture that nobody knows. */
const WHOLE: Outline = { left: 0, top: 0, right: 1, bottom: 1, isDrawn: (u, v) => u >= 0 && v >= 0 && u < 1 && v < 1 };

export class Outlines {
  private readonly jobs = new Map<string, Job>();
  private readonly known = new Map<string, Outline>();

  /** Takes in the pictures of a bundle. */
  learn({ name, jobs }: Pick<Contents, 'name' | 'jobs'>): void {
    if (this.known.size > MANY) this.known.clear();
    for (const [path, job] of jobs) this.jobs.set(`${name}/${path}`, job);
  }
  /** Draws those that are asked for the first time. */
  async draw(pictures: Iterable<Picture>): Promise<void> {
    const draw = async (key: string): Promise<void> => {
      const job = this.jobs.get(key);
      this.known.set(key, job ? await outlineOf(job) : WHOLE);
    };
    const keys = new Set([...pictures].map(keyOf));
    await Promise.all([...keys].filter((key) => !this.known.has(key)).map(draw));
  }
  of(picture: Picture): Outline {
    return this.known.get(keyOf(picture)) ?? WHOLE;
  }
}

const keyOf = ({ bundle, path }: Picture): string => `${bundle}/${path}`;

async function outlineOf(job: Job): Promise<Outline> {
  const density = Math.min(FINE, MOST / Math.max(...job.full));
  const draw = ({ art, scale, turn, flip, flats }: Job, x: number, y: number): string =>
    put(art, x, y, art.w * scale * density, turn, flip) +
    flats.map((flat) => draw(flat.job, x + flat.x * density, y + flat.y * density)).join('');
  const [w, h] = [job.full[0] * density, job.full[1] * density];
  const [columns, rows] = [Math.ceil(2 * w), Math.ceil(2 * h)];
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${columns}" height="${rows}">${draw(job, w, h)}</svg>`;
  const { pixels } = await renderAsync(page, { font: { loadSystemFonts: false } });
  const drawn = new Uint8Array(columns * rows);
  let [left, top, right, bottom] = [columns, rows, 0, 0];
  for (let y = 0, i = 0; y < rows; y++) {
    for (let x = 0; x < columns; x++, i++) {
      if (pixels[i * 4 + 3]! < 128) continue;
      drawn[i] = 1;
      if (x < left) left = x;
      if (x >= right) right = x + 1;
      if (y < top) top = y;
      bottom = y + 1;
    }
  }
  return {
    left: left / w - 0.5,
    top: top / h - 0.5,
    right: right / w - 0.5,
    bottom: bottom / h - 0.5,
    isDrawn(u, v) {
      const [x, y] = [Math.floor((u + 0.5) * w), Math.floor((v + 0.5) * h)];
      return x >= 0 && x < columns && drawn[y * columns + x] === 1;
    },
  };
}
