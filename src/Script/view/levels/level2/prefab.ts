/*
 * Builds the level of the poem from its data, its scene and one picture for each phrase that has
 * something to show. Pictures are named exactly like the phrases in the poem's data, decoys
 * included, so renaming a phrase means renaming its picture too.
 */
import { bed, C, clock, emoji as e, photo } from '#art/kit/index.ts';
import { bundle, node, pic } from '#art/prefab/index.ts';
import { commentator, person } from '#script/view/base/prefab.ts';
import { poemLevel, recital } from '#script/view/kinds/Poem/prefab.ts';
import { poem } from './data.ts';
import { beam, dream, frost, knock, libai, moonWindow, phone, walls } from './drawings.ts';
import { Level_2 } from './script.ts';

const li = person('李白', libai, -116, -74, {
  size: 0.9,
  moods: {
    站着: {},
    高兴: { mood: 'happy', arms: ['hip', 'raise'], holds: { right: 'gourd' } },
    生气: { mood: 'furious', arms: ['hip', 'point'] },
  },
});
/**
 * The same node goes to poemLevel twice, as the poet and as part of the scene, so it must stay one
 * shared value.
 */
const poet = commentator(node('诗人', { at: [-2, 60], size: [20, 250] }, [li]));

/**
 * 思故乡 and 思炸鸡 share one place because they compete for one slot. The cover stands after the
 * recital spread, so it wins over an equal key in there.
 */
export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_2, {
      poem,
      poet,
      scene: [
        pic('屋', walls, 0, 60, undefined, { look: 'bare', density: 1 }),
        pic('床', bed(C.rose, { wood: C.walnut }), -232, 92, 400),
        pic('窗', moonWindow, 264, 196, 210),
        poet,
      ],
      illustrations: [
        pic('望明月', e('full-moon'), 274, 214, 110, { look: 'bare' }),
        pic('外卖到', knock, 264, 196, 182, { look: 'bare' }),
        pic('明月光', beam, 80, 78, 390, { look: 'bare' }),
        pic('地上霜', frost, 130, 34, 300, { look: 'bare' }),
        pic('刷手机', phone, -46, 150, 140, { look: 'bare' }),
        pic('三点半', clock(3, 30, C.red), 296, 60, 110),
        pic('思故乡', dream(e('house-with-garden')), -280, 284, 170),
        pic('思炸鸡', dream(e('poultry-leg')), -280, 284, 170),
      ],
    }),
  },
  ...recital(2, poem, 'scholar'),
  cover: photo(
    C.violet,
    [libai.as({ mood: 'happy', holds: { right: 'gourd' } }), 150, 190, 230],
    [e('full-moon'), 226, 76, 80],
  ),
});
