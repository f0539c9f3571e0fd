/*
 * Builds the quiz in which a mosquito asks seven questions over a sleeper's bed. The scene is a
 * stack of layers with a group of seven hidden bites, one for each question. The level's script
 * looks that group up by name and shows the next hidden bite after a wrong answer. Quests and
 * remarks serve the play and the voice lines alike.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, node, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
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
import { answers, bedroom, bite, cover, diner, gift, nightWindow, quilt, review } from './drawings.ts';
import { Level_104 } from './script.ts';

/**
 * One value used twice below, as the level's teller and as the last layer of the scene, so that
 * both mean the same creature.
 */
const teller = askingCreature(diner, -110, 140, remarks);
/** One for every question. */
const bites = node(
  '新包',
  {},
  [150, 100, -100, 250, -190, 60, -150].map((x, i) =>
    pic('包', bite, x, -90 + (i % 2) * 40, 46, { hidden: true, look: 'bare' }),
  ),
);
/**
 * Shared by the level and its invitation, which thus get the same tail.
 */
const look = { tail: -20 };

/**
 * The scene runs from back to front: the quilt covers the bedroom, the bites lie on the quilt, and
 * the teller comes before them all. Put before the quilt, the bites would be hidden under it. The
 * picture for 红包 is added apart from the answers, with a size of its own.
 */
export default bundle({
  prefabs: {
    'prefab/level': gradedLevel(Level_104, {
      ...look,
      quests,
      teller,
      closing: remarks.report,
      answers: -290,
      paper: review,
      color: C.rose,
      scene: [
        backdrop(bedroom),
        avoidOverlap(pic('窗', nightWindow, 0, 665, 176, { look: 'bare' }), 60),
        foreground(quilt),
        bites,
        teller,
      ],
      cover: invitation(
        {
          call: '醒着呢？那咱们边吃边聊。',
          heading: '餐前小问答',
          prompt: '点一下，伸出胳膊',
          picture: e('fork-and-knife-with-plate'),
          color: C.rose,
        },
        look,
      ),
    }),
  },
  pictures: { ...answerPictures(answers), ...answerPictures({ 红包: gift }, 250) },
  lines: spoken('beauty', askersLines(quests, remarks)),
  texts: counted,
  cover,
});
