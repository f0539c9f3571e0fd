/** How the shell's small widgets look. Build time only. */
import { art, C, emoji, faded, oval, path, button as pill } from '#art/kit/index.ts';
import { drawn, type NodeSpec, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, Particles } from '#engine';
import { EfBtClick } from '#script/control/view/EfBtClick.ts';
import { Tip } from '#script/control/view/Tip.ts';
import { Dimond } from './Dimond.ts';
import { Power } from './Power.ts';

const bolt = emoji('high-voltage');

/** Stamina: three icons and the time until the next point. */
export const power = (x = 0, y = 0): NodeSpec =>
  pic(
    'Power',
    pill(C.navy, 230, 58),
    x,
    y,
    230,
    { is: [use(Power, { items: [0, 1, 2].map((i) => ref(`体力${i}`)), powerhuifutime: ref('时间', Label) })] },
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

export const dimond: NodeSpec = pic(
  'Dimond',
  pill(C.navy, 190, 62),
  0,
  0,
  190,
  { is: [use(Dimond, { label: ref('数', Label) })] },
  [pic('钻石', emoji('gem-stone'), -66, 2, 56), text('数', '0', 20, 2, { size: 32, font: 'digits', color: C.white })],
);

/** A toast: a strip of paper. */
export const tip: NodeSpec = pic(
  'tip',
  pill(C.navy, 200, 92),
  0,
  0,
  undefined,
  { size: [620, 92], opacity: 0, is: [use(Tip, { tip: ref('字', Label) })] },
  [text('字', '', 0, 3, { size: 36, font: 'text', color: C.white, fit: [540, 60] })],
);

const star = art(40, 40, path('M20 1l5 14 14 5-14 5-5 14-5-14L1 20l14-5z', C.white));
const ring = art(64, 64, oval(32, 32, 26, 26, 'none', { stroke: C.white, 'stroke-width': 8 }));
const burst = { rate: 120, duration: 0.06, angle: 90, life: 0.5 };

/** The sparkle under a tapping finger. */
export const efdianji: NodeSpec = node(
  'ef_dianji',
  { is: [use(EfBtClick, { partic1: ref('星星', Particles), partic2: ref('圈', Particles) })] },
  [
    node('星星', {
      is: [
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
      is: [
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
