/*
 * Puts level 57 together from its questions, drawings and script. The fish is made once and used
 * twice, as the one who asks and as a layer of the scene between the shore and the camp. The
 * values tie the counter of chances and its button to the fields that the script hands to its
 * lives.
 */
import { C, emoji as e, photo } from '#art/kit/index.ts';
import { bundle, pic, ref, spoken } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { avoidOverlap, livesCounter } from '#script/view/base/prefab.ts';
import {
  answerPictures,
  askersLines,
  askingCreature,
  backdrop,
  counted,
  foreground,
  invitation,
  quizLevel,
} from '#script/view/kinds/QuestWalk/prefab.ts';
import { quests, remarks } from './data.ts';
import { answers, camp, gulls, kun, neighbour, shore, sun } from './drawings.ts';
import { Level_57 } from './script.ts';

const teller = askingCreature(kun, 10, 116, remarks);
/**
 * Shared by the level and its invitation, so that both are laid out by the same heights; a change
 * to one of these numbers reaches both.
 */
const look = { quest: 352, tail: -210, answers: -350, cards: { picture: [178, 236] } } as const;

export default bundle({
  prefabs: {
    'prefab/level': quizLevel(Level_57, {
      ...look,
      quests,
      teller,
      progress: [-270, -590],
      scene: [
        backdrop(shore),
        avoidOverlap(pic('太阳', sun, -250, 590, 140, { look: 'bare' })),
        avoidOverlap(pic('海鸥', gulls, 220, 574, 140, { look: 'bare' })),
        teller,
        foreground(camp),
      ],
      top: livesCounter(-80, true),
      cover: invitation(
        {
          call: '想炖我？先答对八道题！',
          heading: '请鲲入锅',
          prompt: '点一下开火，三次机会',
          picture: e('pot-of-food'),
          color: C.blue,
        },
        look,
      ),
      values: { failLabel: ref('failLabel', Label), addCountBtn: ref('addCountBtn') },
    }),
  },
  pictures: { ...answerPictures(answers), ...answerPictures({ 章鱼: neighbour }, 210) },
  lines: spoken('boss', askersLines(quests, remarks)),
  texts: counted,
  cover: photo(C.sky, [e('pot-of-food'), 150, 206, 90], [kun, 150, 120, 250]),
});
