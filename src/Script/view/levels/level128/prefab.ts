import { art, boss, C, emoji as e, many, mix, photo, place, rect, sheet, word } from '#art/kit/index.ts';
import { bundle, node, pic, spoken } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { typoLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { remarks, report } from './data.ts';
import { Level_128 } from './script.ts';

const reader = node('老板', { at: [-112, -14], size: [20, 20] }, [
  person('他', boss, -138, -262, { size: 1.2, moods: { 看: [{ mood: 'suspicious' }, { mood: 'angry' }] } }),
]);
const fingers = art(
  130,
  64,
  many(4, (i) => rect(i * 31 + 3, i % 3 ? 0 : 6, 28, 58, '#ffd7c2', 14)),
);
const solved = report.join('\n').replace(/.\{(.)\}/gu, '$1');

export default bundle({
  prefabs: {
    'prefab/level': typoLevel(Level_128, 128, {
      text: report,
      reader,
      scene: [
        pic('办公室', place('office', { w: 1100, h: 1840 }), 0, -160, undefined, { look: 'bare', density: 1 }),
        reader,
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
  cover: photo(
    C.yellow,
    [boss, 100, 190, 220],
    [mix(150, 180, [sheet(150, 180), 75, 90], [word('错', { color: C.red, size: 110 }), 80, 90]), 210, 150, 120],
  ),
  answer: mix(760, 900, [sheet(760, 900), 380, 450], [word(solved, { font: 'text', size: 56, gap: 0.4 }), 390, 450]),
});
