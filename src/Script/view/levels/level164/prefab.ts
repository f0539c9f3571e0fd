/*
 * Builds the level in which smaller characters are found in the strokes of 薯, written over the
 * potato. The same finds and wins feed the level and its answer page, and the same remarks feed
 * the seller and the recorded lines, so neither pair can drift apart.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { answerPage, exclamation, listLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, place, seller, soldOut } from './drawings.ts';
import { FindWordM } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': listLevel(FindWordM, {
      place,
      behind: [avoidOverlap(pic('雪人', e('snowman'), 300, -258, 140, { look: 'bare' }))],
      finds,
      wins,
      characters: { 薯: { at: [0, 185], size: 590, color: '#6b2148', picked: C.jade } },
      host: { who: seller, mood: 'cold', remarks, counter: '#44506e' },
      ending: [slapped('木牌', soldOut, 0, 260, 460), exclamation('真香')],
    }),
  },
  lines: spoken('worker', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
