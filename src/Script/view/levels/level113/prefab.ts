/*
 * Configures a level in which words are made from the strokes of one character. The finds and the
 * number needed to win go both to the level and to its answer page, so the two agree. The remarks
 * likewise serve as the host's texts and as the boy's spoken lines.
 */
import { C } from '#art/kit/index.ts';
import { bundle, spoken } from '#art/prefab/index.ts';
import { answerPage, exclamation, gridLevel, slapped } from '#script/view/kinds/PickStrokes/prefab.ts';
import { finds, remarks, wins } from './data.ts';
import { cover, homework, place, pupil } from './drawings.ts';
import { level96 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': gridLevel(level96, {
      place,
      finds,
      wins,
      characters: { 春: { at: [0, 185], size: 540, color: C.green, picked: C.blue } },
      host: { who: pupil, mood: 'idle', remarks, counter: '#6fb23c' },
      ending: [slapped('作业', homework, 0, 250, 660), exclamation('起飞喽')],
    }),
  },
  lines: spoken('boy', Object.values(remarks)),
  cover,
  answer: answerPage(finds, { count: wins }),
});
