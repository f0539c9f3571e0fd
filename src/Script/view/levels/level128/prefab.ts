/*
 * Assembles the typo level from the report, the remarks and the drawings. The report feeds both
 * the playable text and the answer picture, and the remarks feed both the reader and the boss's
 * spoken lines, so an edit in the data reaches both uses.
 */
import { boss, emoji as e, place } from '#art/kit/index.ts';
import { bundle, node, pic, spoken } from '#art/prefab/index.ts';
import { background, commentator, person } from '#script/view/base/prefab.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { typoLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { remarks, report } from './data.ts';
import { cover, fingers, pad } from './drawings.ts';
import { Level_128 } from './script.ts';

const he = person('他', boss, -158, -262, { size: 1.2, moods: { 看: [{ mood: 'suspicious' }, { mood: 'angry' }] } });
/**
 * One and the same node is handed over as the reader and placed in the scene, between background
 * and pad; two separate nodes would split the speaker from the figure on screen.
 */
const reader = commentator(node('老板', { at: [-92, -14], size: [20, 20] }, [he]), remarks);

export default bundle({
  prefabs: {
    'prefab/level': typoLevel(Level_128, {
      text: report,
      reader,
      scene: [
        background('办公室', place('office', { w: 1100, h: 1840 }), undefined, { at: [0, -160] }),
        reader,
        pic('垫板', pad, 0, -469, undefined, { look: 'paper' }),
      ],
      things: [
        pic('左手', fingers, -322, 440, 84),
        pic('右手', fingers, -172, 440, 84),
        pic('咖啡', e('hot-beverage'), -286, -390, 110),
        pic('笔', e('crayon'), 300, 396, 100),
      ],
    }),
  },
  lines: spoken('boss', Object.values(remarks)),
  cover,
  answer: corrections(report),
});
