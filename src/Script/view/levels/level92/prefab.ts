/*
 * Puts the phone call and its drawings into the shared wheel level, with the river by night as the
 * place.
 */
import { C } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { answerPage } from '#script/view/kinds/PhraseWheels/drawings.ts';
import { replyLines, wheelLevel } from '#script/view/kinds/PhraseWheels/prefab.ts';
import { phrases, solution } from './data.ts';
import { cards, cover, night, pictures } from './drawings.ts';
import { Level_70 } from './script.ts';

/**
 * The index 1 picks the second picture, which the level's title asks about; keep it in step with
 * the order of pictures.
 */
export default bundle({
  prefabs: {
    'prefab/level': wheelLevel(Level_70, {
      phrases,
      place: night,
      pictures,
      cards,
      colors: [C.sky, C.orange],
      values: { verdictY: -150 },
    }),
  },
  lines: replyLines(phrases, 'worker'),
  cover,
  answer: answerPage(pictures[1]!, solution),
});
