/*
 * Builds the level from the shared block board, giving it the words, the scenery, the astronomer
 * and the things for the ending. The script's class is only passed on here.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { answerPage, blockLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { heavens, remarks } from './data.ts';
import { astronomer, cover, observatory } from './drawings.ts';
import { level_105 } from './script.ts';

/**
 * The remarks go in twice, as what the astronomer says and as the spoken lines, so text and voice
 * share one wording.
 */
export default bundle({
  prefabs: {
    'prefab/level': blockLevel(level_105, {
      board: heavens,
      place: background('天文台', observatory, undefined, { density: 1.25 }),
      reader: { doll: astronomer, remarks },
      ending: {
        things: [e('telescope'), e('ringed-planet'), e('rocket'), e('comet'), e('flying-saucer')],
        words: '星星归位，可以许愿了',
      },
      frame: '#5b6fd6',
    }),
  },
  lines: spoken('scholar', Object.values(remarks)),
  cover,
  answer: answerPage(heavens),
});
