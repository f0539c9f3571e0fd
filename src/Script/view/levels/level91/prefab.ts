/*
 * Puts the phrases and the drawings of level 91 into the shared wheel level and adds its spoken
 * lines, cover and answer page.
 */
import { C } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { answerPage } from '#script/view/kinds/PhraseWheels/drawings.ts';
import { replyLines, wheelLevel } from '#script/view/kinds/PhraseWheels/prefab.ts';
import { phrases, solution } from './data.ts';
import { cards, clinic, cover, pictures } from './drawings.ts';
import { Level_70 } from './script.ts';

/**
 * The index 2 picks the third picture, the one the level's title asks about. Reordering pictures
 * would put the solution on the wrong frame.
 */
export default bundle({
  prefabs: {
    'prefab/level': wheelLevel(Level_70, {
      phrases,
      place: clinic,
      pictures,
      cards,
      colors: ['#c9f5dd', C.jade],
      values: { verdictX: 140 },
    }),
  },
  lines: replyLines(phrases, 'granny'),
  cover,
  answer: answerPage(pictures[2]!, solution),
});
