/*
 * Puts the level together from one set of data: sports feeds both the board and the answer page,
 * and captions feeds both the trophy gallery and the lines read out, so neither pair can drift
 * apart. The drawings add the stadium, the banner, the reader and the gallery's pictures.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { background, overTitle } from '#script/view/base/prefab.ts';
import { answerPage, gallery, readOut, readyLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { captions, sports } from './data.ts';
import { banner, champion, cover, pictures, stadium } from './drawings.ts';
import { level145 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': readyLevel(level145, {
      board: sports,
      place: [background('体育场', stadium, undefined, { density: 1.25 }), overTitle('横幅', banner)],
      reader: { doll: champion },
      seconds: 2.5,
      trophies: gallery('#2f6fd0', captions, pictures),
      ending: {
        things: [e('1st-place-medal'), e('couch-and-lamp'), e('trophy'), e('french-fries'), e('mobile-phone')],
        words: '今日步数：二十八步',
      },
      frame: '#2f6fd0',
    }),
  },
  lines: readOut('man', captions),
  cover,
  answer: answerPage(sports),
});
