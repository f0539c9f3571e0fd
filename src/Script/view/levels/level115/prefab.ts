/*
 * Assembles level 115 from its drawings, its class and the word data. The same finds and wins feed
 * both the level and the answer page, so the two agree. The remarks likewise feed both the host
 * and the spoken lines, so an edit in the data reaches each of them.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { answerPage, exclamation, listLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cook, cover, dip, leftovers, place } from './drawings.ts';
import { FindWordM } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': listLevel(FindWordM, {
      place,
      behind: [
        avoidOverlap(pic('醋碟', dip, 295, -278, 120, { look: 'bare' })),
        avoidOverlap(pic('姜', e('ginger-root'), 170, -313, 84, { look: 'bare' })),
      ],
      finds,
      wins,
      characters: { 蟹: { at: [0, 162], size: 560, color: '#7a1f1a', picked: C.jade } },
      host: { who: cook, mood: 'smug', remarks, counter: '#3f6f63' },
      ending: [slapped('空壳', leftovers, 0, 250, 520), exclamation('光盘啦')],
    }),
  },
  lines: spoken('worker', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
