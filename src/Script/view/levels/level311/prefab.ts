/*
 * Builds the scene of level 311 and wires its nodes to the script. The picture lies under a mask
 * narrower than itself, which leaves room to pan it sideways. RIDERS feeds three sets of nodes,
 * the shadows, the hidden seats and the tray, and in each of them a rider is named by his number;
 * the script finds seat and shadow by that name. The tray lies outside the masked picture, so it
 * stays put while the picture moves.
 */
import { C, silhouette } from '#art/kit/index.ts';
import { bundle, type NodeSpec, node, pic, ref, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { background, countdown, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import * as d from './drawings.ts';
import { level_311 } from './script.ts';

/** The riders' numbers in the order in which they wait. */
const QUEUE = [6, 9, 2, 7, 4, 10, 3, 8, 1, 5];
const slot = (id: number, i: number): NodeSpec => {
  const [who] = d.RIDERS[id - 1] as (typeof d.RIDERS)[number];
  // Fits the rider into 140 by 124 and never enlarges him. The third is 300 by 130, so his scale
  // is 140 / 300, about 0.47, and he is shown some 61 high; his node is made about 236 high
  // instead, which gives 110 on the screen.
  const scale = Math.min(1, 140 / who.w, 124 / who.h);
  // However flat the rider, a thumb can take hold of him.
  const rider = node(`${id}`, { size: [who.w, Math.max(who.h, 110 / scale)], scale }, [pic('人', who, 0, 0, who.w)]);
  // Two rows of five around the tray's middle: i = 0 stands at (-292, 64), i = 4 at (292, 64) and
  // i = 5 at (-292, -64).
  return node(`位${i}`, { at: [((i % 5) - 2) * 146, i < 5 ? 64 : -64] }, [rider]);
};

/**
 * The seats start hidden because the script takes an active seat for a rider on board. Both wheels
 * share one name, by which the script finds and spins them.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [
        use(level_311, {
          ...countdownRefs,
          eventNode: ref('showMask'),
          showMask: ref('showMask'),
          showImg: ref('showImg'),
          propNode: ref('propNode'),
          carNode: ref('carNode'),
        }),
      ],
      [
        node('showMask', { size: [750, 1334], components: [use(Mask), fill()] }, [
          node('showImg', { size: [1100, 1750], density: 2 }, [
            background('乡间', d.countryRoad),
            node('carNode', { at: [0, -450] }, [
              node('圈', {}, [
                pic('停车圈', d.halo, 40, 16, 700, { look: 'bare', density: 1 }),
                node(
                  '影子',
                  { density: 1 },
                  d.RIDERS.map(([who, x, y], i) =>
                    pic(`${i + 1}`, silhouette(who, C.navy), x, y, who.w, { look: 'bare' }),
                  ),
                ),
              ]),
              pic('轮胎', d.wheel, -160, 70, 140, { look: 'bare' }),
              pic('轮胎', d.wheel, 240, 70, 140, { look: 'bare' }),
              pic('摩托', d.motorbike, 40, 140, 560, { look: 'paper', density: 1.5 }),
              node(
                '显示节点',
                {},
                d.RIDERS.map(([who, x, y], i) => pic(`${i + 1}`, who, x, y, who.w, { hidden: true })),
              ),
            ]),
          ]),
        ]),
        node(
          'propNode',
          { at: [0, -535], size: [750, 256], density: 2, components: [use(SafeWidget, { bottom: 4 })] },
          QUEUE.map(slot),
        ),
        countdown(),
      ],
    ),
  },
  sounds: [
    ['成功4', '放置正确'],
    ['bgm1', '摇头舞'],
  ],
  cover: d.cover,
  answer: d.solution,
});
