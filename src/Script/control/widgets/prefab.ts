/** How a toast and the sparkle under a finger look. Build time only. */
import { art, C, oval, path, button as pill } from '#art/kit/index.ts';
import { drawn, type NodeSpec, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, Particles } from '#engine';
import { Tip } from '#script/control/view/Tip.ts';
import { EfBtClick } from './EfBtClick.ts';

/** A toast: a strip of paper. */
export const tip: NodeSpec = pic(
  'tip',
  pill(C.navy, 200, 92),
  0,
  0,
  undefined,
  { size: [620, 92], opacity: 0, components: [use(Tip, { tip: ref('字', Label), bg: ref('tip') })] },
  [text('字', '', 0, 3, { size: 36, font: 'text', color: C.white, fit: [540, 60] })],
);

const star = art(40, 40, path('M20 1l5 14 14 5-14 5-5 14-5-14L1 20l14-5z', C.white));
const ring = art(64, 64, oval(32, 32, 26, 26, 'none', { stroke: C.white, 'stroke-width': 8 }));
const burst = { rate: 120, duration: 0.06, angle: 90, life: 0.5 };

/** The sparkle under a tapping finger. */
export const efdianji: NodeSpec = node(
  'ef_dianji',
  { components: [use(EfBtClick, { partic1: ref('星星', Particles), partic2: ref('圈', Particles) })] },
  [
    node('星星', {
      components: [
        use(Particles, {
          style: {
            ...burst,
            picture: drawn(star, 40, { look: 'bare' }),
            angleVar: 180,
            speed: 190,
            speedVar: 60,
            size: [34, 6],
            color: [0xffc83d, 0xff822d],
            spin: 180,
            spinVar: 180,
          },
        }),
      ],
    }),
    node('圈', {
      components: [
        use(Particles, {
          style: {
            ...burst,
            picture: drawn(ring, 64, { look: 'bare' }),
            rate: 1,
            life: 0.35,
            speed: 0,
            size: [20, 110],
            alpha: [0.9, 0],
          },
        }),
      ],
    }),
  ],
);
