import type { Art } from '#art/kit/index.ts';
import { type Child, type NodeOptions, type NodeSpec, node, pic } from '../node.ts';
import { type Drawn, drawn } from '../picture.ts';

/**
 * One thing in several states, each a child by its name, of which the first shows:
 * `states('冰箱', { 关: shut, 开: open }, 300, -80, 220)`. The node is as large as its first state.
 */
export function states(
  name: string,
  looks: Record<string, Art | Drawn>,
  x: number,
  y: number,
  width: number,
  options: NodeOptions = {},
  children: readonly Child[] = [],
): NodeSpec {
  const all = Object.entries(looks).map(
    ([state, look]) => [state, 'art' in look ? { width, ...look } : drawn(look, width)] as const,
  );
  const first = all[0]?.[1];
  if (!first) throw new Error(`"${name}" has no states`);
  return node(name, { at: [x, y], size: [width, (width * first.art.h) / first.art.w], ...options }, [
    ...all.map(([state, look], i) => pic(state, look, 0, 0, undefined, { hidden: i > 0 })),
    ...children,
  ]);
}
