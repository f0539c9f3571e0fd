/*
 * Assembles level 265 from the shared parts of the quest levels and the drawings and questions
 * beside it. The pictures are registered under the names that the questions use, and the questions
 * and remarks are also turned into spoken lines.
 */
import { C, card, emoji as e, photo } from '#art/kit/index.ts';
import { bundle, node, pic, spoken, text, use } from '#art/prefab/index.ts';
import { Sprite } from '#engine';
import { overTitle } from '#script/view/base/prefab.ts';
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
import { imgName, quests, remarks } from './data.ts';
import { choices, cockpit, dashboard, pilot, radar, screen, specimens, vacant } from './drawings.ts';
import { Level_265 } from './script.ts';

const teller = askingCreature(pilot, -130, 110, remarks);
/**
 * The level and its invitation share these values, so that the bubble's tail and the answers keep
 * their places when the cover gives way to the questions.
 */
const look = { tail: -130, answers: -330, cards: { art: card(120, 120, '#c9ffe9', 34) } };

/**
 * Level_265.fillImage takes these three children by position: frame, caption, plain picture. Their
 * order must stay, and 标本 must stay the frame's first child. The caption is empty here because
 * fillImage writes it from imgName.
 */
const imageNode = pic('imageNode', card(120, 120, '#e9e4ff'), 0, 14, undefined, { size: [216, 246], hidden: true }, [
  node('框', { at: [0, 24] }, [node('标本', { components: [use(Sprite)] })]),
  text('学名', '', 0, -94, { size: 32, color: C.plum, fit: [200, 44] }),
  node('原图', { hidden: true, components: [use(Sprite)] }),
]);

export default bundle({
  prefabs: {
    'prefab/level': questLevel(Level_265, {
      ...look,
      quests,
      imgName,
      imageNode,
      teller,
      closing: remarks.divining,
      scene: [backdrop(cockpit), teller, foreground(dashboard)],
      top: [overTitle('空车', vacant)],
      cover: invitation(
        {
          call: '地球人，是你叫的网约飞碟吗？',
          heading: '上车点：地球',
          prompt: '点一下，帮师傅找找你',
          picture: e('flying-saucer'),
          color: C.violet,
        },
        look,
      ),
      ending: typedEnding(screen, '#6effc8', C.yellow, '师傅真神', '取消订单'),
    }),
  },
  pictures: { ...answerPictures(choices), ...answerPictures(specimens, 160), ...answerPictures({ 被窝: radar }, 320) },
  lines: spoken('robot', askersLines(quests, remarks)),
  texts: divined,
  cover: photo(C.night, [pilot, 120, 160, 170], [e('flying-saucer'), 232, 70, 84]),
});
