/*
 * Assembles the market level from its questions, drawings and script. The quiz kit builds the
 * level, and this code supplies the look, the scene and the words. The same quests and remarks
 * feed both the level and the spoken lines, so that what is written and what is said stay the
 * same.
 */
import { C, card, emoji as e, photo } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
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
import { aunt, counter, goods, market, receipt, scales, strings } from './drawings.ts';
import { Level_62 } from './script.ts';

/**
 * Kept in a constant because the level needs this one asker twice, as its teller and as a part of
 * the scene.
 */
const teller = asker(aunt, -70, remarks, { right: { mood: 'surprised' }, wrong: { mood: 'greedy' } });
/**
 * Shared by the level and its invitation, so the cards of both look alike.
 */
const look = { tail: -70, cards: { art: card(120, 120, '#fff3d6'), picture: [300, 300], named: false } } as const;

/**
 * In the scene the counter follows the teller and hides her lower half. The titles run from the
 * best buyer to the worst. The scales are added apart from the goods because they belong to a
 * question, not to an answer.
 */
export default bundle({
  prefabs: {
    'prefab/level': gradedLevel(Level_62, {
      ...look,
      quests,
      teller,
      closing: remarks.report,
      paper: receipt,
      titles: ['菜场鬼见愁', '家庭顶梁柱', '买菜新手', '冤大头'],
      color: C.orange,
      scene: [
        backdrop(market),
        avoidOverlap(pic('挂串', strings, 0, 592, undefined, { look: 'bare' })),
        teller,
        foreground(counter),
      ],
      cover: invitation(
        {
          call: '头一回买菜吧？姨考考你！',
          heading: '买菜资格考试',
          prompt: '点一下，拎上篮子',
          picture: e('basket'),
          color: C.green,
        },
        look,
      ),
    }),
  },
  pictures: { ...answerPictures(goods, 240), ...answerPictures({ 秤: scales }, 250) },
  lines: spoken('auntie', askersLines(quests, remarks)),
  texts: counted,
  cover: photo(C.mint, [aunt, 130, 180, 210], [e('leafy-green'), 236, 200, 90], [e('tomato'), 56, 216, 64]),
});
