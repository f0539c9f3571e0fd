/*
 * Joins the board, the sky and the old god into a block level. The keys of the remarks are the
 * words on the board and their values are both the reader's text and the spoken lines, so a name
 * is changed in data.ts, in the remarks and on the board alike.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { answerPage, blockLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { remarks, travellers } from './data.ts';
import { cover, earthGod, heaven } from './drawings.ts';
import { level_105 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': blockLevel(level_105, {
      board: travellers,
      place: background('天上', heaven),
      reader: { doll: earthGod, remarks },
      ending: {
        things: [e('horse-face'), e('monkey-face'), e('peach'), e('pig-face'), e('lotus')],
        words: '取经路上，一个都不能少',
      },
      frame: C.violet,
    }),
  },
  lines: spoken('grandpa', Object.values(remarks)),
  cover,
  answer: answerPage(travellers),
});
