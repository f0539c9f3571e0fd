import { C } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { answerPage, exclamation, listLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, master, place, pot, toothache, wheel } from './drawings.ts';
import { FindWordM } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': listLevel(FindWordM, {
      place,
      behind: [
        avoidOverlap(pic('糖锅', pot, -75, -254, 190, { look: 'bare' })),
        avoidOverlap(pic('转盘', wheel, 245, -258, 190, { look: 'bare' })),
      ],
      finds,
      wins,
      characters: { 糖: { at: [0, 185], size: 580, color: '#d9780f', picked: C.blue } },
      host: { who: master, mood: 'proud', remarks, counter: '#b23a35' },
      ending: [slapped('蛀牙', toothache, 0, 260, 400), exclamation('甜掉牙')],
    }),
  },
  lines: spoken('grandpa', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
