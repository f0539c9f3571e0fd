import type { Art } from '#art/kit/index.ts';
import { type NodeSpec, node, pic, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { looks } from '../../FindPicture/prefab.ts';

/** The window of the card debt, 440 x 400: its blind, `shut` and `open`, and the shadow of `who` stands behind it. */
export const spiedWindow = (
  x: number,
  y: number,
  { pane, shut, open, who }: Record<'pane' | 'shut' | 'open' | 'who', Art>,
): NodeSpec =>
  node('窗户', { at: [x, y], size: [440, 400] }, [
    pic('窗外', pane, 0, 0, 440, { look: 'paper' }),
    looks('帘', { 关: shut, 开: open }, 0, 0, 400),
    node('阴影', { size: [400, 360], components: [use(Mask)] }, [
      pic('人影', who, 0, 0, 300, { look: 'bare', opacity: 150, anchor: [0.5, 0.62] }),
    ]),
  ]);
