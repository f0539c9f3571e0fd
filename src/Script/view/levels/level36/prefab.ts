/*
 * Builds the drawing lesson. The one `lesson` feeds the level, the spoken steps and the answer
 * page, so a change to it reaches all three. The hand sign of the finale starts hidden.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { answerPage, drawLevel, stepLines } from '#script/view/kinds/DrawSteps/prefab.ts';
import { lesson } from './data.ts';
import { cover, master, sign, summit } from './drawings.ts';
import { Level_31 } from './script.ts';

const moods = { 教: {}, 对: { mood: 'laughing' }, 错: { mood: 'furious' } } as const;

export default bundle({
  prefabs: {
    'prefab/level': drawLevel(Level_31, {
      lesson,
      place: summit,
      teacher: person('师父', master, -280, 184, { size: 0.78, moods }),
      finale: [pic('手势', sign, 30, 262, 330, { hidden: true })],
    }),
  },
  lines: stepLines(lesson, 'elder'),
  cover,
  answer: answerPage(lesson),
});
