/*
 * Assembles the level's bundle: the poem level itself, whatever `recital` adds for the same poem,
 * and the cover. `poemLevel` ties the script class to the poem, the farmer who comments, the scene
 * and the illustrations. The illustrations carry the names of the four slots and the four decoys
 * in data.ts, so a phrase changed there must be renamed here as well.
 */
import { C, emoji as e, photo } from '#art/kit/index.ts';
import { bundle, node, pic, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { commentator, person } from '#script/view/base/prefab.ts';
import { backdrop, poemLevel, recital } from '#script/view/kinds/Poem/prefab.ts';
import { poem, remarks } from './data.ts';
import { cooling, dinner, farmer, fields, readyMeal, shoots, toil, treadmill, weighIn } from './drawings.ts';
import { Level_26 } from './script.ts';

/**
 * The empty entry changes nothing about the drawn farmer, while the other two only swap his face.
 */
const he = person('老农', farmer, 0, -150, {
  size: 0.85,
  moods: { 站着: {}, 高兴: { mood: 'laughing' }, 生气: { mood: 'furious' } },
});
/**
 * The farmer is a child of this node and sits 150 below its origin. The same object is passed to
 * `poemLevel` twice, as the poet and as part of the scene.
 */
const poet = commentator(node('诗人', { at: [-230, 164], size: [20, 430] }, [he]), remarks);

/**
 * The order of the keys counts: the cover written last wins over one that `recital` might return,
 * whereas a `prefabs` key from `recital` would replace the one above it.
 */
export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_26, {
      poem,
      poet,
      epilogue: '一碗饭好几千粒米，一粒也别想跑',
      scene: [backdrop([fields, 0, 0]), poet],
      illustrations: [
        pic('日当午', e('sun-with-face'), 300, 428, 120, { components: [use(Wobble, { turn: 8, breath: 0.05 })] }),
        pic('吹空调', cooling, 130, 402, 160),
        pic('皆辛苦', toil, 80, 240, 170),
        pic('都长肉', weighIn, -92, 86, 124),
        pic('禾下土', shoots, 76, 80, 200),
        pic('跑步机', treadmill, 76, 96, 206),
        pic('盘中餐', dinner, 272, 118, 180),
        pic('预制菜', readyMeal, 272, 118, 180),
      ],
    }),
  },
  ...recital(26, poem, 'grandpa', remarks),
  cover: photo(
    C.amber,
    [e('sheaf-of-rice'), 230, 180, 120],
    [e('sheaf-of-rice'), 60, 190, 100],
    [farmer, 145, 170, 180],
  ),
});
