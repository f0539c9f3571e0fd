/*
 * Builds a PickStrokes level around the single character 雷, laid over the storm scene. Once the
 * level is won, the ending shows the clearing, and fairWeather is given as the scene for
 * afterwards. The finds and the number of wins go to the level and to the answer page alike, and
 * the host's remarks also become his voice lines.
 */
import { C } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { answerPage, exclamation, listLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { clearing, cover, fairWeather, place, thunderer } from './drawings.ts';
import { FindWordM } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': listLevel(FindWordM, {
      place,
      finds,
      wins,
      characters: { 雷: { at: [0, 185], size: 570, color: '#ffe14d', picked: C.blue, look: 'paper' } },
      host: { who: thunderer, mood: 'angry', remarks, counter: '#4b4a78' },
      ending: [slapped('晴天', clearing, 0, 240, 620), exclamation('放晴啦')],
      afterwards: fairWeather,
    }),
  },
  lines: spoken('boss', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
