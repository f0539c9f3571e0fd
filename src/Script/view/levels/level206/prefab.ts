/*
 * Assembles the mole's question walk from its quests and drawings, with an invitation before it
 * and a typed ending after it.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import {
  answerPictures,
  askersLines,
  askingCreature,
  backdrop,
  divined,
  foreground,
  invitation,
  questLevel,
  typedEnding,
} from '#script/view/kinds/QuestWalk/prefab.ts';
import { quests, remarks } from './data.ts';
import { answers, barrier, blueprint, cover, mole, prints, underground } from './drawings.ts';
import { Level_50 } from './script.ts';

/**
 * Made once and used twice, as the one who asks and as part of the scene, between backdrop and
 * barrier.
 */
const teller = askingCreature(mole, -120, 100, remarks);
/**
 * Shared by the level and its invitation, so that both are laid out with the same offsets.
 */
const look = { tail: -130, answers: -330 };

export default bundle({
  prefabs: {
    'prefab/level': questLevel(Level_50, {
      ...look,
      quests,
      teller,
      closing: remarks.divining,
      scene: [backdrop(underground), teller, foreground(barrier)],
      cover: invitation(
        {
          call: '楼上的！劳驾，这是挖到哪儿了？',
          heading: '地铁挖丢了',
          prompt: '点一下，跺跺脚',
          picture: e('metro'),
          color: C.oak,
        },
        look,
      ),
      ending: typedEnding(blueprint, C.white, C.yellow, '就在这儿挖', '赔我地板'),
    }),
  },
  pictures: { ...answerPictures(answers), ...answerPictures(prints, 250) },
  lines: spoken('worker', askersLines(quests, remarks)),
  texts: divined,
  cover,
});
