/*
 * Sets up the hunt for characters hidden in the strokes of 鼾: the night scene, the sleepless host
 * who comments, the muffled snorer as the ending and the room at dawn afterwards. `finds` and
 * `wins` feed both the level and its answer page, so the two agree.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { answerPage, exclamation, listLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, dawn, hushed, place, sleepless } from './drawings.ts';
import { FindWordM } from './script.ts';

/**
 * The character at y 205 is 812 - 205 = 607 below the top of the scene, close to the middle of the
 * bubble at 603.
 */
export default bundle({
  prefabs: {
    'prefab/level': listLevel(FindWordM, {
      place,
      behind: [
        avoidOverlap(pic('月亮', e('crescent-moon'), -295, 532, 110, { look: 'bare' })),
        avoidOverlap(pic('星', e('glowing-star'), 315, 522, 64, { look: 'bare' })),
      ],
      finds,
      wins,
      characters: { 鼾: { at: [0, 205], size: 550, color: C.navy } },
      host: { who: sleepless, mood: 'gloomy', remarks, counter: '#5a4f9c' },
      ending: [slapped('夹子', hushed, 0, 270, 400), exclamation('安静了')],
      afterwards: dawn,
    }),
  },
  lines: spoken('woman', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
