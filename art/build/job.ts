import { hashOf } from '#art/kept.ts';
import { cropped, mix, type Part, plain } from '#art/kit/index.ts';
import type { Art, Drawing, Look } from '#art/prefab/index.ts';

/** A picture to be drawn: what two nodes have in common who show the same. */
export interface Job {
  art: Art;
  /** Design units an art unit. */
  scale: number;
  /** Size of the whole picture in design units, turned. */
  full: readonly [width: number, height: number];
  /** Without one, what fills a large box is a background and bare, everything else a sticker. */
  look: Look | undefined;
  turn: number;
  flip: boolean;
  /** Pixels a design unit. */
  density: number;
  /** Drawn with twice as many in any case, and shrunk. */
  coarse: boolean;
  /** So far around its box it shows what is painted there. */
  around?: readonly [sides: number, ends: number];
  /** Pictures painted onto it, by the place of their middles from its middle, y down. */
  flats: readonly { job: Job; x: number; y: number }[];
  /** The same for all that look the same. */
  key: string;
  /** The same also for those that only differ in density. */
  shape: string;
}

/** What the widest screen shows, a tablet's, and the highest. */
const SCREENS = [1000, 1750] as const;
/** Phones draw no larger pictures; in pixels. */
const LARGEST = 4000;
/** Design units of its neighbours that a tile shows, so that they are what its edge is mixed with on small phones, too. */
const SEAM = 4;

/** The same picture, extended, in a scene that shows at that scale. */
export function extended(job: Job, scale: number): Job {
  const [sides, ends] = SCREENS.map((screen, i) => {
    const seen = Math.min(screen / scale, LARGEST / job.density);
    return Math.ceil(Math.max(0, (seen - job.full[i]!) / 2));
  });
  return withSurroundings(job, [sides!, ends!]);
}

/** The same picture, to be laid side by side. */
export function tile(job: Job): Job {
  const { w, h } = job.art;
  const places = [-0.5, 0.5, 1.5];
  const all = places.flatMap((x) => places.map((y): Part => [cropped(job.art), x * w, y * h]));
  return withSurroundings({ ...job, art: mix(w, h, ...all) }, [SEAM, SEAM]);
}

const withSurroundings = (job: Job, around: NonNullable<Job['around']>): Job => ({
  ...job,
  around,
  key: `${job.key}-${around.join('-')}`,
  shape: `${job.shape}-${around.join('-')}`,
});

export function jobOf(art: Art, drawing: Drawing, density: number, flats: Job['flats'] = []): Job {
  const scale = (drawing.width ?? art.w) / art.w;
  const [w, h] = [art.w * scale, art.h * scale];
  const turn = drawing.turn ?? 0;
  const [sin, cos] = [Math.abs(Math.sin((turn * Math.PI) / 180)), Math.abs(Math.cos((turn * Math.PI) / 180))];
  const full = [round(w * cos + h * sin), round(w * sin + h * cos)] as const;
  const { look, flip = false, coarse = false } = drawing;
  const job = { art, scale, full, look, turn, flip, density: coarse ? density / 2 : density, coarse, flats };
  const painted = flats.map((f) => [f.job.shape, f.x, f.y]);
  const shape = hashOf(plain(art.svg), art.w, art.h, scale, look, turn, flip, painted);
  return { ...job, shape, key: `${shape}-${coarse ? 'coarse-' : ''}${density}` };
}

export const round = (n: number): number => Math.round(n * 1000) / 1000;
