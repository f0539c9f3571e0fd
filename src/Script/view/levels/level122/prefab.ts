/*
 * Joins the quests, mother and her dining room into a graded level, with an invitation as its
 * cover. Her remarks serve three ends: the asker reacts with them, the closing takes `report`, and
 * the spoken lines are made from them together with the quests.
 */
import { C, emoji as e, photo, plaque } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { overTitle } from '#script/view/base/prefab.ts';
import {
  answerPictures,
  asker,
  askersLines,
  backdrop,
  counted,
  foreground,
  gradedLevel,
  invitation,
} from '#script/view/kinds/QuestWalk/prefab.ts';
import { quests, remarks } from './data.ts';
import { answers, chat, home, mother, prints, table } from './drawings.ts';
import { Level_89 } from './script.ts';

/**
 * One asker is given both as the teller and as a layer of the scene, between the home and the
 * table that hides her lower half.
 */
const teller = asker(mother, -70, remarks, { right: { mood: 'furious' }, wrong: { mood: 'happy' } });
/**
 * The level and its invitation share this, and its -70 repeats the asker's x. Move her and change
 * both.
 */
const look = { tail: -70 };

export default bundle({
  prefabs: {
    'prefab/level': gradedLevel(Level_89, {
      ...look,
      quests,
      teller,
      closing: remarks.report,
      paper: chat,
      color: C.wine,
      top: [overTitle('牌匾', plaque('家和万事听妈的'))],
      scene: [backdrop(home), teller, foreground(table)],
      cover: invitation(
        {
          call: '坐下！妈还能骗你不成？',
          heading: '科学还是妈学',
          prompt: '点一下，按科学回答',
          picture: e('microscope'),
          color: C.wine,
        },
        look,
      ),
    }),
  },
  pictures: { ...answerPictures(answers), ...answerPictures(prints, 250) },
  lines: spoken('auntie', askersLines(quests, remarks)),
  texts: counted,
  cover: photo(C.butter, [mother, 130, 180, 210], [e('microscope'), 240, 200, 80]),
});
