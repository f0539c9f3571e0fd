import { C, word } from '#art/kit/index.ts';
import { type NodeSpec, pic } from '#art/prefab/index.ts';
import type { CharCombineRecord } from './CharCombineRecord.ts';

/** How a character is made of its two parts. */
export type Build = 'beside' | 'below';

/** One of each piece, as large as a square of 100. What is made of others holds these hidden, where they stand in it. */
export function pieces(
  records: Record<string, CharCombineRecord>,
  looks: Record<string, readonly [color: string, build?: Build]>,
): Record<string, NodeSpec> {
  const piece = (name: string, x = 0, y = 0, hidden = false): NodeSpec => {
    const [color = C.ink, build] = looks[name] ?? [];
    const [first, second] = records[name]?.combination ?? [];
    const [dx, dy] = build === 'beside' ? [-42, 0] : [0, 42];
    return pic(name, word(name, { font: 'text', color, weight: 3 }), x, y, 100, { hidden }, [
      first !== undefined && piece(first, dx, dy, true),
      second !== undefined && piece(second, -dx, -dy, true),
    ]);
  };
  return Object.fromEntries(Object.keys(records).map((name) => [name, piece(name)]));
}
