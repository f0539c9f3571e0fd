import { clamp, Mask, type Node, type Picture, Sprite, type World } from '#engine';
import { FREE, RIM } from '#engine/view/quads.ts';
import type { Raster } from './painter.ts';

/** The screens that show most of a place. */
export const LARGE_SCREENS = { 'a long phone': [750, 1750], 'a tablet': [1000, 1334] } as const;
/** In design units: ground is the same so far behind an edge, or twice as far, and shorter pieces are not seen. */
const [GROUND, SEEN] = [24, 8];
/** Colours that differ by less look alike. */
const CONTRAST = 44;

/** Where the extended pictures of a level are drawn out although more than plain ground lies there: an arm would become a band. */
export function smears(
  level: Node,
  world: World,
  rasterOf: (picture: Picture) => Raster | null,
): { fault: string; screen: string }[] {
  const places = level.all(Sprite).filter(({ mode }) => mode === 'extended');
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

/** A picture's width or height, in the order of its pixels, and the screen beside it. */
interface Axis {
  name: 'x' | 'y';
  /** All of it, and where its pixels begin, in design units. */
  full: number;
  start: number;
  pixels: number;
  /** On the screen: where it begins, how large a design unit is, and what can be seen. */
  at: number;
  scale: number;
  shown: readonly [number, number];
}

function axesOf(node: Node, { full, left = 0, top = 0 }: Picture, { width, height }: Raster): [Axis, Axis] {
  const box = node.worldBox();
  const { x, y } = seen(node);
  return [
    { name: 'x', full: full[0], start: left, pixels: width, at: box.x, scale: box.width / full[0], shown: x },
    {
      name: 'y',
      full: full[1],
      start: top,
      pixels: height,
      at: -box.y - box.height,
      scale: box.height / full[1],
      shown: [-y[1], -y[0]],
    },
  ];
}

/** Is the picture drawn out there, and can that be seen? */
function goesOn({ full, start, pixels, at, scale, shown }: Axis, isFar: boolean, density: number): boolean {
  const end = start + pixels / density;
  return isFar
    ? end >= full - FREE && at + end * scale <= shown[1] - RIM
    : start <= FREE && at + start * scale >= shown[0] + RIM;
}

/** The stretches in which something holds, each from its first number to the one after its last. */
function stretches(from: number, to: number, holds: (i: number) => boolean): [number, number][] {
  const found: [number, number][] = [];
  for (let start = from, i = from; i <= to; i++) {
    if (i < to && holds(i)) continue;
    if (i > start) found.push([start, i]);
    start = i + 1;
  }
  return found;
}

function smearsOf(node: Node, picture: Picture, raster: Raster): string[] {
  const { width, density, data } = raster;
  const [across, down] = axesOf(node, picture, raster);
  const isThing = (edge: number, behind: number): boolean =>
    data[edge * 4 + 3]! > 200 &&
    [0, 1, 2].some((c) => Math.abs(data[edge * 4 + c]! - data[behind * 4 + c]!) > CONTRAST);

  const look = (side: string, to: Axis, along: Axis, isFar: boolean): string[] => {
    if (!goesOn(to, isFar, density)) return [];
    const pixel = (i: number, deep: number): number => {
      const k = Math.ceil(deep * density);
      const j = isFar ? to.pixels - 1 - k : k;
      return to === across ? i * width + j : j * width + i;
    };
    const isSmeared = (i: number): boolean =>
      [1, 2].every((far) => isThing(pixel(i, RIM), pixel(i, RIM + far * GROUND)));
    const [from, until] = along.shown.map((place) =>
      clamp(Math.round(((place - along.at) / along.scale - along.start) * density), 0, along.pixels),
    );
    const pieces = stretches(from!, until!, isSmeared)
      .filter(([start, end]) => end - start >= (SEEN * density) / along.scale)
      .map((ends) => ends.map((i) => Math.round(i / density + along.start - along.full / 2)))
      .map(([start, end]) => (along === down ? `${-end!} to ${-start!}` : `${start} to ${end}`));
    return pieces.length ? [`the ${side} edge of "${node.name}" is smeared at ${along.name} ${pieces.join(', ')}`] : [];
  };
  return [
    ...look('left', across, down, false),
    ...look('right', across, down, true),
    ...look('upper', down, across, false),
    ...look('lower', down, across, true),
  ];
}
