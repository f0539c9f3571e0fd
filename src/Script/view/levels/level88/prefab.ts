/*
 * Lays the tattoo out as a grid of characters over the big man's back and lets the tattooist
 * comment on the pokes. The lines come from data.ts, where a wrong character is followed by the
 * right one in braces, and the same data feeds the cells and the answer page. The keys of the
 * remarks are the wrong characters themselves, so a changed typo needs its remark renamed.
 */
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { overTitle } from '#script/view/base/prefab.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, type Pen, placed, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { livesLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { remarks, tattoo } from './data.ts';
import { back, cover, neon, parlour, tattooist } from './drawings.ts';
import { Level_88 } from './script.ts';

/**
 * Cells are 94 wide, so six characters centre on the back with x from -235 to 235. Rows step by
 * 98, which leaves 4 between cells.
 */
const needle: Pen = { w: 94, h: 94, size: 82, font: 'brush', color: '#1d4668' };
/**
 * One object serves both as the level's reader and as a part of the scene, so it has to be shared,
 * not built twice.
 */
const reader = reading(tattooist, 260, remarks, { mood: 'scared' });

/**
 * The factor 2.5 in the cells is half of six characters less one; a line of another length would
 * sit off centre. Rows run from y 44 down to -446.
 */
export default bundle({
  prefabs: {
    'prefab/level': livesLevel(Level_88, {
      reader,
      scene: [
        backdrop('刺青店', parlour),
        overTitle('霓虹灯', neon),
        reader,
        pic('大哥', back, 0, -190, undefined, { look: 'paper', density: 1.25 }),
      ],
      cells: tattoo.map((words, row) => placed(words, needle, (i) => [(i - 2.5) * needle.w, 44 - row * 98])),
    }),
  },
  lines: spoken('man', Object.values(remarks)),
  cover,
  answer: corrections(tattoo),
});
