import { C } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { answerPage, exclamation, listLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, hushed, place, sleepless } from './drawings.ts';
import { FindWordM } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': listLevel(FindWordM, 143, {
      place,
      finds,
      wins,
      characters: { 鼾: { at: [0, 185], size: 590, color: C.navy } },
      host: { who: sleepless, mood: 'gloomy', remarks, counter: '#5a4f9c' },
      ending: [slapped('夹子', hushed, 0, 270, 400), exclamation('安静了')],
    }),
  },
  lines: spoken('woman', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
