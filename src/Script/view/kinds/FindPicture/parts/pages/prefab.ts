import { type Art, art, C, dark, rect } from '#art/kit/index.ts';
import { type NodeOptions, type NodeSpec, pic, text } from '#art/prefab/index.ts';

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
    Object.entries(pages).map(([name, page]) =>
      pic(name, page, 0, 0, width, { density: 1.3, ...options }, [
        text('收好', '点一下收好', 0, (-width * page.h) / page.w / 2 - 50, { size: 36, color: C.white }),
      ]),
    ),
  );
