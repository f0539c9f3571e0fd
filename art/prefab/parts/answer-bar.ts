import { art, C, oval, slot, word } from '#art/kit/index.ts';
import { Sprite } from '#engine';
import { type Child, flat, type NodeOptions, type NodeSpec, node, pic } from '../node.ts';
import { text } from '../text.ts';
import { use } from '../use.ts';

/** How a slot may differ: the heights of its icon and of its name, and whatever `more` it shows. */
export interface SlotOptions {
  icon?: number;
  label?: number;
  more?: readonly Child[];
}

/** A place for one found answer: "iconSprite" and "nameLabel", of two rows at most, on a stitched card with a question mark. */
export const answerSlot = (
  name = 'answerItem',
  options: NodeOptions = {},
  { icon = 28, label = -41, more = [] }: SlotOptions = {},
): NodeSpec =>
  pic(name, slot(124, 150), 0, 0, 124, options, [
    // What is white shows against it.
    flat(art(76, 76, oval(38, 38, 38, 38, '#f3e6cf')), 0, icon, 76, { look: 'bare' }),
    pic('问号', word('?', { size: 58, color: '#dcc09a' }), 0, icon, undefined, { look: 'bare' }),
    node('iconSprite', { at: [0, icon], hidden: true, components: [use(Sprite)] }),
    // Five characters stand in one row, in the size of two.
    text('nameLabel', '', 0, label, { size: 26, font: 'text', color: C.walnut, lineHeight: 31, fit: [111, 49] }),
    ...more,
  ]);

/** The bar into which found answers fly: `count` slots in centred rows of `columns`. */
export const answerBar = (
  count: number,
  x: number,
  y: number,
  {
    name = 'answerFather',
    columns = 5,
    gap = 16,
    rowGap = gap,
    slot = {},
  }: { name?: string; columns?: number; gap?: number; rowGap?: number; slot?: SlotOptions } = {},
): NodeSpec => {
  const rows = Math.ceil(count / columns);
  return node(
    name,
    { at: [x, y], size: [columns * (124 + gap) - gap, rows * (150 + rowGap) - rowGap] },
    Array.from({ length: count }, (_, i) => {
      const row = Math.floor(i / columns);
      const inRow = Math.min(columns, count - row * columns);
      const at = [((i % columns) - (inRow - 1) / 2) * (124 + gap), ((rows - 1) / 2 - row) * (150 + rowGap)] as const;
      return answerSlot(`answerItem${i + 1}`, { at }, slot);
    }),
  );
};
