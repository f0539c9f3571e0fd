/*
 * Assembles level 117, in which strokes are picked from two characters at once. They sit at -176
 * and 176, one over each notice in the backdrop. Finds and wins go to both the level and the
 * answer page, and the remarks to both the host and the spoken lines, which keeps them in step.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { answerPage, exclamation, slapped, strokeLevel } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, parts, remarks, wins } from './data.ts';
import { cover, mother, newlyweds, place } from './drawings.ts';
import { level_99 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': strokeLevel(level_99, {
      place,
      finds,
      parts,
      wins,
      characters: {
        相: { at: [-176, 88], size: 350, color: C.wine },
        亲: { at: [176, 88], size: 350, color: C.wine },
      },
      host: { who: mother, mood: 'greedy', remarks, counter: '#d9587a' },
      ending: [
        slapped('左心', e('red-heart'), -318, 4, 110, 0.4), // a stroke looks out there
        slapped('右心', e('red-heart'), 318, 4, 110, 0.5),
        slapped('新人', newlyweds, 0, 250, 480),
        exclamation('成啦', -30),
      ],
    }),
  },
  lines: spoken('auntie', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
