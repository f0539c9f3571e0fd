/*
 * Builds the character level from level96, with the grandmother as host and a lantern on either
 * side.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { answerPage, exclamation, gridLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, envelopes, grandma, place } from './drawings.ts';
import { level96 } from './script.ts';

/**
 * The same finds and wins go to the level and to the answer page, so the two agree. The host's
 * remarks are also the source of the spoken lines, which keeps text and voice together.
 */
export default bundle({
  prefabs: {
    'prefab/level': gridLevel(level96, {
      place,
      behind: [-306, 306].map((x) => avoidOverlap(pic('灯笼', e('red-paper-lantern'), x, 512, 130, { look: 'bare' }))),
      finds,
      wins,
      characters: { 福: { at: [0, 185], size: 520, color: C.yellow, picked: C.blue, look: 'paper' } },
      host: { who: grandma, mood: 'idle', remarks, counter: '#9c3b34' },
      ending: [slapped('红包', envelopes, 0, 230, 640), exclamation('福到啦')],
    }),
  },
  lines: spoken('granny', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
