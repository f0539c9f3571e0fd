/*
 * Fits the questions and drawings of this level into the shared graded quiz. The level class is
 * Level_62, which this level's script passes on from the quiz kind, so a change to it reaches
 * whatever else uses that kind.
 */
import { C, card, emoji as e, plaque } from '#art/kit/index.ts';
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
import { answers, cover, desk, gate, officer, pass } from './drawings.ts';
import { Level_62 } from './script.ts';

/**
 * The -130 here and the tail in look are the same offset, which keeps the balloon pointing at the
 * officer; move both together.
 */
const teller = asker(officer, -130, remarks, { right: { mood: 'happy' }, wrong: { mood: 'speechless' } });
/**
 * Spread into the level and its invitation alike, so balloon and cards look the same in both.
 */
const look = { tail: -130, cards: { art: card(120, 120, '#fff6df') } };

/**
 * The titles run from the best result to the worst. In scene the desk comes after the officer,
 * since it has to cover his lower half.
 */
export default bundle({
  prefabs: {
    'prefab/level': gradedLevel(Level_62, {
      ...look,
      quests,
      teller,
      closing: remarks.report,
      answers: -280,
      paper: pass,
      titles: ['活到大结局', '长安暂住户', '活不过三集', '片头就没了'],
      color: C.amber,
      top: [overTitle('匾', plaque('大唐入境处'))],
      scene: [backdrop(gate), teller, foreground(desk)],
      cover: invitation(
        {
          call: '去唐朝的？先过了我这关！',
          heading: '穿越签证面试',
          prompt: '点一下，递上材料',
          picture: e('hourglass-not-done'),
          color: C.wine,
        },
        look,
      ),
    }),
  },
  pictures: answerPictures(answers),
  lines: spoken('guard', askersLines(quests, remarks)),
  texts: counted,
  cover,
});
