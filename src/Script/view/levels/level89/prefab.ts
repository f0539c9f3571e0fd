/*
 * Assembles a graded quiz asked by the penguin professor. The quests and remarks supply the
 * questions, his speech and the closing report, and the same two are passed on as spoken lines.
 * The scene puts him between the backdrop and the desk, so the desk hides where his drawing ends.
 */
import { C, emoji as e, photo } from '#art/kit/index.ts';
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
import { answers, bear, diploma, iceDesk, pole, professor } from './drawings.ts';
import { Level_89 } from './script.ts';

/**
 * Passed to the level as its teller and again inside the scene, so both must stay the same object.
 */
const teller = askingCreature(professor, -90, 100, remarks);
/**
 * Spread into the level and handed to the invitation, which keeps the tail setting equal in both.
 */
const look = { tail: -100 };

/**
 * The bear goes through answerPictures on its own because it takes 270 as a second argument, which
 * the emoji answers do without; the two results are then merged by name.
 */
export default bundle({
  prefabs: {
    'prefab/level': gradedLevel(Level_89, {
      ...look,
      quests,
      teller,
      closing: remarks.report,
      answers: -280,
      paper: diploma,
      color: C.navy,
      scene: [backdrop(pole), teller, foreground(iceDesk)],
      cover: invitation(
        {
          call: '同学们穿好棉袄，知识有点冷。',
          heading: '冷知识讲堂',
          prompt: '点一下，哆嗦着上课',
          picture: e('ice'),
          color: C.blue,
        },
        look,
      ),
    }),
  },
  pictures: { ...answerPictures(answers), ...answerPictures({ 北极熊: bear }, 270) },
  lines: spoken('scholar', askersLines(quests, remarks)),
  texts: counted,
  cover: photo(C.navy, [professor, 140, 150, 190], [e('snowflake'), 246, 60, 50]),
});
