import { bundle, spoken } from '#art/prefab/index.ts';
import { answerPage, exclamation, slapped, strokeLevel } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, parts, remarks, wins } from './data.ts';
import { cover, friends, place, umpire, yard } from './drawings.ts';
import { level_99 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': strokeLevel(level_99, {
      place,
      finds,
      parts,
      wins,
      characters: {
        和: { at: [-166, 200], size: 340, color: '#2b6cb0' },
        平: { at: [166, 200], size: 340, color: '#2b6cb0' },
      },
      host: { who: umpire, mood: 'nervous', remarks, counter: '#b9823f' },
      ending: [slapped('和好', friends, 0, 250, 600), exclamation('和好啦')],
      afterwards: yard,
    }),
  },
  lines: spoken('girl', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
