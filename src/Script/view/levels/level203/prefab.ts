import { C, emoji as e, hut, photo } from '#art/kit/index.ts';
import { bundle, node, pic, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { commentator, person } from '#script/view/base/prefab.ts';
import { backdrop, poemLevel, recital } from '#script/view/kinds/Poem/prefab.ts';
import { poem, remarks } from './data.ts';
import { aunts, cottage, dufu, egrets, junk, longJohns, orioles, parcels, roasts, snowcap } from './drawings.ts';
import { Level_203 } from './script.ts';

const he = person('杜甫', dufu, 0, -150, {
  size: 0.72,
  moods: { 站着: {}, 高兴: { mood: 'happy' }, 生气: { mood: 'furious' } },
});
const poet = commentator(node('诗人', { at: [-130, 164], size: [20, 318] }, [he]), remarks);

export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_203, {
      poem,
      poet,
      epilogue: '有山有水有鸟叫，杜甫住的是江景房',
      scene: [backdrop([cottage, 0, 0]), poet],
      illustrations: [
        pic('千秋雪', snowcap, -252, 276, 186, { look: 'bare' }),
        pic('红秋裤', longJohns, -266, 250, 190),
        pic('白鹭', egrets, 220, 400, 290, { look: 'paper', components: [use(Wobble, { turn: 2, rise: 8 })] }),
        pic('烤鸭', roasts, 220, 400, 290, { components: [use(Wobble, { turn: 2, rise: 8 })] }),
        pic('黄鹂', orioles, 80, 290, 190),
        pic('大妈', aunts, 70, 130, 240),
        pic('万里船', junk, 262, 146, 200),
        pic('快递箱', parcels, 282, 106, 180),
      ],
    }),
  },
  ...recital(203, poem, 'grandpa', remarks),
  cover: photo(C.sky, [hut(), 200, 150, 170], [dufu, 96, 170, 160], [e('loudspeaker'), 236, 70, 70]),
});
