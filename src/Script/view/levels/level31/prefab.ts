/*
 * Assembles the level from the lesson and the drawings. The same lesson feeds the board, the
 * spoken lines and the answer page, so an edit in the data reaches all three.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import { avoidOverlap, person } from '#script/view/base/prefab.ts';
import { answerPage, drawLevel, stepLines } from '#script/view/kinds/DrawSteps/prefab.ts';
import { lesson } from './data.ts';
import { beach, cover, digger, treasure, whose } from './drawings.ts';
import { Level_31 } from './script.ts';

/**
 * The first mood is empty and leaves the teacher as digger draws her; the other two change only
 * her face.
 */
const moods = { 教: {}, 对: { mood: 'greedy' }, 错: { mood: 'sulky' } } as const;

export default bundle({
  prefabs: {
    'prefab/level': drawLevel(Level_31, {
      lesson,
      place: beach,
      things: [avoidOverlap(pic('木牌', whose, 166, -701, 71, { look: 'bare' }))],
      teacher: person('小妹', digger, -272, 190, { size: 0.76, moods }),
      finale: [pic('宝箱', treasure, 210, 226, 220, { hidden: true })],
    }),
  },
  lines: stepLines(lesson, 'girl'),
  cover,
  answer: answerPage(lesson),
});
