import { art, C, rect } from '#art/kit/index.ts';
import { TouchBlocker } from '#engine';
import { type Child, type Color, type NodeOptions, type NodeSpec, node, pic } from '../node.ts';
import type { Art } from '../picture.ts';
import { use } from '../use.ts';

const PAPER = art(16, 16, rect(0, 0, 16, 16, '#fff'));

/** One colour over the whole screen, whatever its shape, and in a scene that is shown smaller. Hidden at first; it does not stop touches. */
export const overlay = (
  name = 'hei',
  color: Color = '#000000',
  options: NodeOptions = {},
  children: readonly Child[] = [],
): NodeSpec =>
  pic(name, PAPER, 0, 0, undefined, { look: 'bare', color, size: [6000, 6000], hidden: true, ...options }, children);

/** Pages to look at closely: "bg" darkens the screen, "group" holds one page for each key. Everything hidden at first but "bg". */
export const closeUps = (
  pages: Record<string, Art | NodeSpec>,
  { name = 'alertTX', width = 620, y = 0 }: { name?: string; width?: number; y?: number } = {},
): NodeSpec =>
  node(name, { size: [750, 1334], hidden: true, components: [use(TouchBlocker)] }, [
    overlay('bg', C.night, { hidden: false, opacity: 190 }),
    node(
      'group',
      { at: [0, y] },
      Object.entries(pages).map(([key, page]) =>
        'children' in page ? { ...page, name: key, hidden: true } : pic(key, page, 0, 0, width, { hidden: true }),
      ),
    ),
  ]);
