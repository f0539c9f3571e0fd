/*
 * Builds a PickStrokes level in which the two characters of the dog's name lie side by side and
 * share one set of finds. The number of wins feeds both the level and the answer page, so the two
 * can't disagree. The host's remarks are also handed to spoken, which makes the voice lines from
 * the same sentences.
 */
import { C, treasureChest } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { answerPage, exclamation, slapped, strokeLevel } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, parts, remarks, wins } from './data.ts';
import { cover, owner, place } from './drawings.ts';
import { level_99 } from './script.ts';

/**
 * With centres at -160 and 160 and a size of 330, the two characters reach 5 past the middle from
 * either side, so their boxes overlap by 10.
 */
export default bundle({
  prefabs: {
    'prefab/level': strokeLevel(level_99, {
      place,
      finds,
      parts,
      wins,
      characters: {
        旺: { at: [-160, 150], size: 330, color: C.walnut },
        财: { at: [160, 150], size: 330, color: C.walnut },
      },
      host: { who: owner, mood: 'suspicious', remarks, counter: '#8a5a3c' },
      ending: [slapped('宝箱', treasureChest(true), 0, 200, 400), exclamation('发财汪')],
    }),
  },
  lines: spoken('grandpa', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
