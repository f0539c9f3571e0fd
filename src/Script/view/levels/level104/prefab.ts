import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import {
  answerPictures,
  askersLines,
  askingCreature,
  backdrop,
  counted,
  foreground,
  gradedLevel,
  invitation,
} from '#script/view/kinds/QuestWalk/prefab.ts';
import { quests, remarks } from './data.ts';
import { answers, bedroom, cover, diner, gift, quilt, review } from './drawings.ts';
import { Level_89 } from './script.ts';

const teller = askingCreature(diner, -110, 140, remarks);
const look = { tail: -20 };

export default bundle({
  prefabs: {
    'prefab/level': gradedLevel(Level_89, 104, {
      ...look,
      quests,
      teller,
      closing: remarks.report,
      answers: -290,
      paper: review,
      color: C.rose,
      scene: [backdrop(bedroom), foreground(quilt), teller],
      cover: invitation(
        {
          call: remarks.first,
          heading: '餐前小问答',
          prompt: '点一下，伸出胳膊',
          picture: e('fork-and-knife-with-plate'),
          color: C.rose,
        },
        look,
      ),
    }),
  },
  pictures: { ...answerPictures(answers), ...answerPictures({ 红包: gift }, 270) },
  lines: spoken('beauty', askersLines(quests, remarks)),
  texts: counted,
  cover,
});
