/*
 * Assembles the edict level, placing the characters in columns from right to left over the scroll.
 */
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, type Pen, placed, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { livesLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { edict, remarks } from './data.ts';
import { bedchamber, COLUMNS, cover, emperor, silk } from './drawings.ts';
import { Level_131 } from './script.ts';

/**
 * Column k and character i give the position: 鸡, with k = 1 and i = 4, stands at x = 297.5 - 85 =
 * 212.5 and y = 78 - 352 = -274. The seal lies lower in that column, so its text has to stay
 * short.
 */
const { right, top, across, down } = COLUMNS;
const brush: Pen = { w: across, h: down, size: 74, font: 'brush' };
const reader = reading(emperor, 240, remarks, { mood: 'angry' });

export default bundle({
  prefabs: {
    'prefab/level': livesLevel(Level_131, {
      reader,
      scene: [
        backdrop('寝宫', bedchamber),
        reader,
        pic('圣旨', silk, 0, -226, undefined, { look: 'paper', density: 1.5 }),
      ],
      cells: edict.map((words, k) => placed(words, brush, (i) => [right - k * across, top - i * down])),
    }),
  },
  lines: spoken('boss', Object.values(remarks)),
  cover,
  answer: corrections(edict),
});
