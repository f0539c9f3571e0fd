import { type Art, art, dark, rect } from '#art/kit/index.ts';
import { type NodeOptions, type NodeSpec, pic } from '#art/prefab/index.ts';

const dusk = art(16, 16, rect(0, 0, 16, 16, dark(0.75)));

/** Pages to show one at a time in front of everything, by `pagesOf`. */
export const pagesToRead = (pages: Record<string, Art>, width: number, options: NodeOptions = {}): NodeSpec =>
  pic(
    'otherView',
    dusk,
    0,
    0,
    undefined,
    { size: [2400, 2400], look: 'bare', hidden: true },
    Object.entries(pages).map(([name, page]) => pic(name, page, 0, 0, width, { density: 1.3, ...options })),
  );
