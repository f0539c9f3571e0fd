/*
 * Builds level 135 from its poem, remarks and drawings, and adds the recital and the cover to the
 * bundle. The eight illustrations bear the names of the four missing phrases and the four decoys
 * in the poem data, so a phrase renamed there has to be renamed here. 酒家 and 厕所 share one place
 * and size, as a phrase and the decoy for it.
 */
import { emoji as e, photo } from '#art/kit/index.ts';
import { bundle, node, pic, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { commentator, person } from '#script/view/base/prefab.ts';
import { backdrop, poemLevel, recital } from '#script/view/kinds/Poem/prefab.ts';
import { poem, remarks } from './data.ts';
import { cowherd, driver, drizzle, dumu, inn, jam, privy, road, tollGate, village, walker } from './drawings.ts';
import { Level_135 } from './script.ts';

/**
 * 站着 changes nothing about the doll; the other two moods override only the features they list.
 */
const he = person('杜牧', dumu, 0, -150, {
  size: 0.78,
  moods: { 站着: {}, 高兴: { mood: 'drunk', arms: ['hip', 'raise'] }, 生气: { mood: 'suspicious' } },
});
/**
 * The same node is handed to poemLevel twice, as the poet and as the last piece of the scene.
 */
const poet = commentator(node('诗人', { at: [-265, 164], size: [20, 370] }, [he]), remarks);

export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_135, {
      poem,
      poet,
      epilogue: '问了一回路，捧红一个村',
      scene: [backdrop([road, 0, 0]), pic('牧童', cowherd, 258, 150, 200, { look: 'paper' }), poet],
      illustrations: [
        pic('杏花村', village, 130, 436, 280, { look: 'paper' }),
        pic('收费站', tollGate, 150, 430, 220),
        pic('酒家', inn, 284, 330, 170),
        pic('厕所', privy, 284, 330, 170),
        pic('车纷纷', jam, 50, 236, 280),
        pic('行人', walker, -20, 140, 180),
        pic('司机', driver, -10, 100, 250),
        pic('雨纷纷', drizzle, 0, 320, 800, {
          look: 'bare',
          density: 1,
          components: [use(Wobble, { turn: 0, rise: 12, seconds: 0.4 })],
        }),
      ],
    }),
  },
  ...recital(135, poem, 'scholar', remarks),
  cover: photo('#9dbdb0', [cowherd, 206, 150, 140], [dumu, 90, 170, 150], [e('cloud'), 150, 50, 80]),
});
