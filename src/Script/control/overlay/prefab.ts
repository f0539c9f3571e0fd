/** How the shell's small widgets look. Build time only. */
import { C, emoji, faded, button as pill } from '#art/kit/index.ts';
import { type NodeSpec, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { Dimond } from './Dimond.ts';
import { Power } from './Power.ts';

/**
 * Serves both states of a stamina icon: as it is for a filled point, faded to 0.3 for an empty
 * one. Power switches between the two.
 */
const bolt = emoji('high-voltage');

/** Stamina: three icons and the time until the next point. */
export const power = (x = 0, y = 0): NodeSpec =>
  pic(
    'Power',
    pill(C.navy, 230, 58),
    x,
    y,
    230,
    { components: [use(Power, { items: [0, 1, 2].map((i) => ref(`体力${i}`)), powerhuifutime: ref('时间', Label) })] },
    [
      [0, 1, 2].map((i) =>
        node(`体力${i}`, { at: [i * 42 - 84, 2] }, [
          pic('image', bolt, 0, 0, 44, { look: 'bare' }),
          pic('image1', faded(bolt, 0.3), 0, 0, 44, { look: 'bare', hidden: true }),
        ]),
      ),
      text('时间', '满', 60, 2, { size: 28, color: C.white }),
    ],
  );

/**
 * The component gets its label by node name, so the name in the ref and that of the text node must
 * change together. The 0 is what shows until the first UPDATE_DIMOND replaces it.
 */
export const dimond: NodeSpec = pic(
  'Dimond',
  pill(C.navy, 190, 62),
  0,
  0,
  190,
  { components: [use(Dimond, { label: ref('数', Label) })] },
  [pic('钻石', emoji('gem-stone'), -66, 2, 56), text('数', '0', 20, 2, { size: 32, font: 'digits', color: C.white })],
);
