/*
 * Builds the level, its spoken lines, cover and answer page out of the data and drawings. `staff`
 * feeds both the board and the answer, and `captions` both the gallery and the voice, so a change
 * in the data reaches either side.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { avoidOverlap, background } from '#script/view/base/prefab.ts';
import { answerPage, gallery, readOut, readyLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { captions, staff } from './data.ts';
import { clerk, cover, honours, office, pictures } from './drawings.ts';
import { level145 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': readyLevel(level145, {
      board: staff,
      place: [
        background('办公室', office, undefined, { density: 1.25 }),
        avoidOverlap(pic('光荣榜', honours, 107, 416, 452, { look: 'bare' })),
      ],
      reader: { doll: clerk },
      seconds: 2.5,
      trophies: gallery(C.plum, captions, pictures),
      ending: {
        things: [e('briefcase'), e('hot-beverage'), e('laptop'), e('paw-prints'), e('sheaf-of-rice')],
        words: '请勿投喂，尤其是大饼',
      },
      frame: C.plum,
    }),
  },
  lines: readOut('man', captions),
  cover,
  answer: answerPage(staff),
});
