/*
 * Builds the level in which names are matched to points of a hand. Each entry of `points` becomes
 * a slot where the drawing has its doodle, and the patient's lines go both to the level and to the
 * voice.
 */
import { bundle, limitSeconds, node, pic, spoken } from '#art/prefab/index.ts';
import { background, besideNotch, commentator, person } from '#script/view/base/prefab.ts';
import { namedSlot, slotLevel } from '#script/view/kinds/NamedSlots/prefab.ts';
import { lines, points } from './data.ts';
import { cover, desk, hand, needle, patient, solution, tag, tools } from './drawings.ts';
import { Level_23 } from './script.ts';

const moods = { 等: {}, right: { mood: 'happy' }, wrong: { mood: 'terrified' } } as const;
const he = person('他', patient, 0, -260, { size: 0.72, moods });
const speaker = commentator(node('病人', { at: [-270, -342], size: [20, 20] }, [he]), {}, { longest: 10 });
/**
 * The needle's tip is at the lower left of its drawing, so the picture is moved up and to the
 * right to bring the tip towards the point.
 */
const pricked = (point: string) => [
  pic('针', needle, 26, 26, 48, { look: 'rim' }),
  pic('穴名', tag(point), 0, -48, 112),
];

export default bundle({
  prefabs: {
    'prefab/level': slotLevel(Level_23, {
      scene: [background('诊桌', desk, 900), besideNotch('用具', tools), speaker],
      picture: hand,
      slots: Object.entries(points).map(([point, [x, y]]) => namedSlot(point, x, y, pricked(point))),
      lines,
      speaker,
      columns: 5,
      rules: { shuffles: false, fitsWords: true, flinches: true },
    }),
  },
  lines: limitSeconds(spoken('boss', Object.values(lines).flat()), { '对，就是这儿！': 1.2 }),
  cover,
  answer: solution,
});
