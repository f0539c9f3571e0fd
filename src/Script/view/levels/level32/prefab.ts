/*
 * Builds the drawing level from the lesson, which also supplies the spoken steps and the answer
 * page, so the three cannot drift apart.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { answerPage, drawLevel, stepLines } from '#script/view/kinds/DrawSteps/prefab.ts';
import { lesson } from './data.ts';
import { brother, cover, head, nap } from './drawings.ts';
import { Level_31 } from './script.ts';

const moods = { 教: { mood: 'cheeky' }, 对: { mood: 'terrified' }, 错: { mood: 'speechless' } } as const;

/**
 * The angry head at 0,230 with size 280 exactly covers the sleeping one, which `nap` centres at
 * 375,582: 812 - 582 is 230.
 */
export default bundle({
  prefabs: {
    'prefab/level': drawLevel(Level_31, {
      lesson,
      place: nap,
      teacher: person('弟弟', brother, -278, 200, { size: 0.74, moods }),
      finale: [pic('醒了', head('angry'), 0, 230, 280, { look: 'bare', hidden: true })],
    }),
  },
  lines: stepLines(lesson, 'boy'),
  cover,
  answer: answerPage(lesson),
});
