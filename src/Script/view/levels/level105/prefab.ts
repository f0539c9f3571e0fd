/*
 * Assembles the level's bundle from its data, drawings and script. `heroes` feeds both the board
 * and the answer page, so the two cannot drift apart. `remarks` goes whole to the reader, while
 * only its values become the spoken lines, in the same grandpa voice as the doll.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap, background, overTitle } from '#script/view/base/prefab.ts';
import { answerPage, blockLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { heroes, remarks } from './data.ts';
import { cover, scrolls, sign, teahouse, teller } from './drawings.ts';
import { level_105 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': blockLevel(level_105, {
      board: heroes,
      place: [
        background('茶馆', teahouse),
        overTitle('招牌', sign),
        avoidOverlap(pic('挂轴', scrolls, 110, 352, 500, { look: 'bare' }), 80),
      ],
      reader: { doll: teller, remarks },
      ending: {
        things: [e('tiger-face'), e('sake'), e('axe'), e('cat-face'), e('crossed-swords')],
        words: '欲知后事如何，且看下一关',
      },
    }),
  },
  lines: spoken('grandpa', Object.values(remarks)),
  cover,
  answer: answerPage(heroes),
});
