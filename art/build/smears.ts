import { Mask, type Node, type Picture, Sprite, type World } from '#engine';
import type { Raster } from './painter.ts';

/** The screens that show most of a place. */
export const LARGE_SCREENS = { 'a long phone': [750, 1750], 'a tablet': [1000, 1334] } as const;
/** In design units: so much of an edge is drawn out in any case, ground is the same so far behind it, or twice as far, and shorter pieces are not seen. */
const [RIM, GROUND, SEEN] = [6, 24, 8];
/** Colours that differ by less look alike. */
const CONTRAST = 44;
/** A place ends on a side where it leaves more than that free. */
const FREE = 2.5;

/** Where the endless pictures of a level are drawn out although more than plain ground lies there: an arm would become a band. */
export function smears(
  level: Node,
  world: World,
  rasterOf: (picture: Picture) => Raster | null,
): { fault: string; screen: string }[] {
  const places = level.all(Sprite).filter(({ mode }) => mode === 'endless');
  return Object.entries(LARGE_SCREENS).flatMap(([screen, [width, height]]) => {
    world.resize(width, height);
    level.setPosition(width / 2, height / 2);
    return places.flatMap(({ node, picture }) => {
      const raster = picture && rasterOf(picture);
      return raster ? smearsOf(node, picture, raster).map((fault) => ({ fault, screen })) : [];
    });
  });
}

/** From where to where a node can be seen: on the screen, and through the windows in which it lies. */
function seen(node: Node): { x: readonly [number, number]; y: readonly [number, number] } {
  if (!node.parent) return { x: [0, node.width], y: [0, node.height] };
  const { x, y } = seen(node.parent);
  const mask = node.get(Mask);
  if (!mask?.enabled || mask.shape === 'drawn') return { x, y };
  const box = node.worldBox();
  return {
    x: [Math.max(x[0], box.x), Math.min(x[1], box.x + box.width)],
    y: [Math.max(y[0], box.y), Math.min(y[1], box.y + box.height)],
  };
}

function smearsOf(node: Node, picture: Picture, raster: Raster): string[] {
  const { width, height, density, data } = raster;
  const { full, left = 0, top = 0 } = picture;
  const box = node.worldBox();
  const { x, y } = seen(node);
  const across = {
    name: 'x',
    full: full[0],
    start: left,
    pixels: width,
    at: box.x,
    scale: box.width / full[0],
    shown: x,
  };
  // Down the screen, as the pixels go.
  const [at, shown] = [-box.y - box.height, [-y[1], -y[0]]] as const;
  const down = { name: 'y', full: full[1], start: top, pixels: height, at, scale: box.height / full[1], shown };
  const isThing = (edge: number, behind: number): boolean =>
    data[edge * 4 + 3]! > 200 &&
    [0, 1, 2].some((c) => Math.abs(data[edge * 4 + c]! - data[behind * 4 + c]!) > CONTRAST);

  /** Goes along both edges that limit the picture in the direction `to`. */
  const look = (to: typeof across, along: typeof across, sides: readonly string[]) =>
    sides.flatMap((side, isFar) => {
      const end = to.start + to.pixels / density;
      const isFree = isFar ? end < to.full - FREE : to.start > FREE;
      const isReached = isFar
        ? to.at + end * to.scale > to.shown[1] - RIM
        : to.at + to.start * to.scale < to.shown[0] + RIM;
      if (isFree || isReached) return [];
      const pixel = (i: number, deep: number): number => {
        const k = Math.ceil(deep * density);
        const j = isFar ? to.pixels - 1 - k : k;
        return to === across ? i * width + j : j * width + i;
      };
      const pixelAt = (place: number): number => ((place - along.at) / along.scale - along.start) * density;
      const [from, until] = [Math.max(0, pixelAt(along.shown[0])), Math.min(along.pixels, pixelAt(along.shown[1]))].map(
        Math.round,
      );
      const pieces: string[] = [];
      for (let start = from!, i = from!; i <= until!; i++) {
        if (i < until! && [1, 2].every((far) => isThing(pixel(i, RIM), pixel(i, RIM + far * GROUND)))) continue;
        const ends = [start, i].map((k) => Math.round(k / density + along.start - along.full / 2));
        if (i - start >= (SEEN * density) / along.scale)
          pieces.push((along === down ? [-ends[1]!, -ends[0]!] : ends).join(' to '));
        start = i + 1;
      }
      return pieces.length
        ? [`the ${side} edge of "${node.name}" is smeared at ${along.name} ${pieces.join(', ')}`]
        : [];
    });
  return [...look(across, down, ['left', 'right']), ...look(down, across, ['upper', 'lower'])];
}
