/*
 * Fits this level's words and drawings into the shared phrase-wheel level; the wheels, the replies
 * and their judging come from there.
 */
import { C } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { answerPage } from '#script/view/kinds/PhraseWheels/drawings.ts';
import { replyLines, wheelLevel } from '#script/view/kinds/PhraseWheels/prefab.ts';
import { phrases, solution } from './data.ts';
import { cards, cover, pictures, shop } from './drawings.ts';
import { Level_70 } from './script.ts';

/**
 * One phrases object feeds both the wheels and the spoken replies, so the two cannot drift apart.
 * Index 2 is the third frame, the one with the empty balloon.
 */
export default bundle({
  prefabs: {
    'prefab/level': wheelLevel(Level_70, {
      phrases,
      place: shop,
      pictures,
      cards,
      colors: [C.butter, C.red],
      values: { verdictX: 140 },
    }),
  },
  lines: replyLines(phrases, 'boss'),
  cover,
  answer: answerPage(pictures[2]!, solution),
});
