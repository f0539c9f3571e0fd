/*
 * Puts the level together from the poem, the drawings and the goose, who is both a figure in the
 * scene and the one passed as its poet. The illustrations are tied to the poem by name alone: they
 * bear the phrases of its slots and decoys.
 */
import { C, emoji as e, photo, puppet } from '#art/kit/index.ts';
import { actor, bundle, node, pic, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background, commentator, person } from '#script/view/base/prefab.ts';
import { poemLevel, recital } from '#script/view/kinds/Poem/prefab.ts';
import { poem } from './data.ts';
import { boy, feet, goose, meadow, pond, pot, potatoes, ripples, sauce, song } from './drawings.ts';
import { Level_3 } from './script.ts';

/**
 * The keys are the names of her clips, the values the motions that `puppet` makes of them.
 */
const clips = {
  站着: 'still',
  站着说话: 'pulse',
  高兴: 'pulse', // she stays in the water
  生气: 'shake',
} as const;
const she = actor('鹅', puppet(goose, clips), 30, -12, 320);
/**
 * One and the same node goes in below as `poet` and into the scene, so the two must not be built
 * separately.
 */
const bird = commentator(node('鹅姐', { at: [50, 190], size: [20, 310] }, [she]));

/**
 * All four slots and all four decoys in the poem's data have an illustration here; a phrase
 * renamed there must be renamed here too.
 */
export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_3, {
      poem,
      poet: bird,
      epilogue: '骆宾王写它时七岁，你七岁在干嘛？',
      scene: [
        background('草地', meadow, undefined, { at: [0, 60] }),
        person('骆宾王', boy, -276, 44, { size: 1.05 }),
        bird,
      ],
      illustrations: [
        pic('浮绿水', pond, 76, 62, 440, { look: 'bare' }),
        pic('拨清波', ripples, 76, 62, 440, { look: 'bare' }),
        pic('红掌', feet, 90, 46, 100, { look: 'bare' }),
        pic('向天歌', song, -80, 380, 160, { components: [use(Wobble, { turn: 6, rise: 8, seconds: 1 })] }),
        pic('向铁锅', pot, 80, 112, 370),
        pic('炖土豆', potatoes, 288, 62, 160),
        pic('红烧', sauce, 300, 214, 140),
        pic('配米饭', e('cooked-rice'), -124, 74, 126),
      ],
    }),
  },
  ...recital(3, poem, 'girl'),
  cover: photo(C.leaf, [goose, 130, 140, 190], [e('shallow-pan-of-food'), 220, 200, 120]),
});
