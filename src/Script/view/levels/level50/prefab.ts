/*
 * Hands the QuestWalk kind the quests, drawings, cover and two endings of one delivery-rider
 * level, and bundles them with the answer pictures, spoken lines and texts. The rider's remarks
 * feed the asker, the closing and the spoken lines alike, so a changed remark reaches all three.
 */
import { C, emoji as e, photo } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { besideNotch } from '#script/view/base/prefab.ts';
import {
  answerPictures,
  asker,
  askersLines,
  backdrop,
  divined,
  foreground,
  invitation,
  questLevel,
  typedEnding,
} from '#script/view/kinds/QuestWalk/prefab.ts';
import { quests, remarks } from './data.ts';
import { answers, crate, estate, moon, prints, receipt, rider } from './drawings.ts';
import { Level_50 } from './script.ts';

/**
 * Made once, because the level needs it both as its teller and as a part of the scene.
 */
const teller = asker(rider, -110, remarks);
/**
 * Shared by the level and its invitation, so the two cannot drift apart.
 */
const look = { tail: -110, answers: -330 };

export default bundle({
  prefabs: {
    'prefab/level': questLevel(Level_50, {
      ...look,
      quests,
      teller,
      closing: remarks.divining,
      scene: [backdrop(estate), teller, foreground(crate), pic('外卖', e('takeout-box'), 110, -2, 120)],
      top: [besideNotch('月亮', moon)],
      cover: invitation(
        {
          call: '喂？你的地址就写了个“家”？',
          heading: '外卖迷路了',
          prompt: '点一下，接电话',
          picture: e('motor-scooter'),
          color: C.orange,
        },
        look,
      ),
      ending: typedEnding(receipt, C.ink, C.red, '五星好评', '汤都凉了'),
    }),
  },
  pictures: {
    ...answerPictures(answers),
    ...answerPictures(prints, 305),
    ...answerPictures({ 红锅: prints.红锅 }, 240),
  },
  lines: spoken('man', askersLines(quests, remarks)),
  texts: divined,
  cover: photo(C.navy, [rider, 120, 190, 220], [e('round-pushpin'), 240, 80, 70]),
});
