/*
 * Puts the level together from its word lists, drawings and script. The same finds and wins feed
 * both the playing level and the answer page, so the two agree.
 */
import { bundle, spoken } from '#art/prefab/index.ts';
import { besideNotch } from '#script/view/base/prefab.ts';
import { answerPage, exclamation, listLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, drying, hostess, place, taster } from './drawings.ts';
import { FindWordM } from './script.ts';

/**
 * The remarks also go in twice, once for the host to show and once as auntie's spoken lines.
 */
export default bundle({
  prefabs: {
    'prefab/level': listLevel(FindWordM, {
      place,
      behind: [besideNotch('晾货', drying)],
      finds,
      wins,
      characters: { 鲜: { at: [0, 134], size: 480, color: '#24509e' } },
      host: { who: hostess, mood: 'idle', remarks, counter: '#8a4a2f' },
      ending: [slapped('眉毛', taster, 0, 270, 380), exclamation('太鲜啦')],
    }),
  },
  lines: spoken('auntie', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
