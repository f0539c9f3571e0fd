/*
 * Builds level 58, a poem level with one speaking figure. The doll gets three moods and goes into
 * a node, the node is wrapped as a commentator, and the resulting `poet` is handed over twice, as
 * the speaker and as part of the scene. The poem and the remarks feed both the level and the
 * recital entries that are spread into the bundle.
 */
import { emoji as e, photo } from '#art/kit/index.ts';
import { bundle, node, pic, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { commentator, person } from '#script/view/base/prefab.ts';
import { backdrop, poemLevel, recital } from '#script/view/kinds/Poem/prefab.ts';
import { poem, remarks } from './data.ts';
import { censer, crowd, fall, gorge, grill, libai, milkyWay, pipe, rule, ticket } from './drawings.ts';
import { Level_58 } from './script.ts';

const he = person('李白', libai, 0, -150, {
  size: 0.8,
  moods: {
    站着: {},
    高兴: { mood: 'happy', arms: ['hip', 'raise'], holds: { right: 'gourd' } },
    生气: { mood: 'furious', arms: ['hip', 'point'] },
  },
});
/**
 * He is a child of the node, so moving the node carries him along.
 */
const poet = commentator(node('诗人', { at: [-255, 164], size: [20, 388] }, [he]), remarks);

/**
 * The eight illustrations form four pairs, such as censer against grill and rule against ticket,
 * in step with the four changed places counted in the tip. `cover` comes after the spread, so it
 * wins over any cover among the recital entries.
 */
export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_58, {
      poem,
      poet,
      epilogue: '一首诗，给庐山打了一千多年广告',
      scene: [backdrop([gorge, 0, 0]), poet],
      illustrations: [
        pic('银河', milkyWay, 96, 416, 300, { look: 'bare' }),
        pic('瀑布', fall, 206, 206, 190, {
          look: 'bare',
          components: [use(Wobble, { turn: 0, rise: 4, seconds: 0.5 })],
        }),
        pic('水管', pipe, 276, 340, 200),
        pic('香炉', censer, -54, 384, 150, { look: 'bare' }),
        pic('烤肠', grill, -100, 104, 140),
        pic('人海', crowd, 170, 112, 370),
        pic('三千尺', rule, 326, 204, 92, { look: 'paper' }),
        pic('三千块', ticket, 40, 290, 150, { turn: -8 }),
      ],
    }),
  },
  ...recital(58, poem, 'scholar', remarks),
  cover: photo(
    '#7fa5ae',
    [e('mountain'), 200, 130, 190],
    [libai, 100, 175, 170],
    [e('camera-with-flash'), 226, 206, 80],
  ),
});
