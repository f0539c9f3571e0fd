/*
 * Joins the board, the crowded backdrop and the guide into a block level. The remarks go in twice,
 * to the reader and as spoken lines, and the board also makes the answer page, so an edit in
 * data.ts reaches all of these together.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { answerPage, blockLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { remarks, sights } from './data.ts';
import { cover, guide, holiday } from './drawings.ts';
import { level_105 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': blockLevel(level_105, {
      board: sights,
      place: background('景区', holiday, undefined, { density: 1.25 }),
      reader: { doll: guide, remarks },
      ending: {
        things: [e('bus'), e('camera-with-flash'), e('ticket'), e('shopping-bags'), e('sleeping-face')],
        words: '上车睡觉，下车拍照',
      },
      frame: C.orange,
    }),
  },
  lines: spoken('clerk', Object.values(remarks)),
  cover,
  answer: answerPage(sights),
});
