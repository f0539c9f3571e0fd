/*
 * Sets up the shared block level with this board, the shop and a herbalist who reads the remarks.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { background, overTitle } from '#script/view/base/prefab.ts';
import { answerPage, blockLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { herbs, remarks } from './data.ts';
import { cover, herbalist, pharmacy, sign } from './drawings.ts';
import { level_105 } from './script.ts';

/**
 * The reader and the spoken lines take the same remarks, so text and speech stay in step;
 * 'grandpa' is also the kind of doll that herbalist is.
 */
export default bundle({
  prefabs: {
    'prefab/level': blockLevel(level_105, {
      board: herbs,
      place: [background('药铺', pharmacy, undefined, { density: 1.25 }), overTitle('招牌', sign)],
      reader: { doll: herbalist, remarks },
      ending: {
        things: [e('herb'), e('mushroom'), e('teapot'), e('ginger-root'), e('confounded-face')],
        words: '良药苦口，早睡免费',
      },
      frame: C.jade,
    }),
  },
  lines: spoken('grandpa', Object.values(remarks)),
  cover,
  answer: answerPage(herbs),
});
