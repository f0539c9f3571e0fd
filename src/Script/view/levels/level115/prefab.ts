import { C } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { answerPage, exclamation, listLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cook, cover, leftovers, place } from './drawings.ts';
import { FindWordM } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': listLevel(FindWordM, 115, {
      place,
      finds,
      wins,
      characters: { 蟹: { at: [0, 185], size: 590, color: '#7a1f1a', picked: C.jade } },
      host: { who: cook, mood: 'smug', remarks, counter: '#3f6f63' },
      ending: [slapped('空壳', leftovers, 0, 250, 520), exclamation('光盘啦')],
    }),
  },
  lines: spoken('man', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
