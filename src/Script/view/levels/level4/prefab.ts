/*
 * Sets up the classroom level, in which wrong characters are looked for in a note. The words of
 * the note are placed character by character on the squares of the page, and the teacher answers
 * with the remarks, which also become the spoken lines and so must come from the same data.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { besideNotch, overTitle } from '#script/view/base/prefab.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, type Pen, placed, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { livesLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { note, remarks } from './data.ts';
import { classroom, cover, motto, page, pennants, SQUARE, teacher } from './drawings.ts';
import { Level_4 } from './script.ts';

/**
 * Row 2 at i = 3 lands on x -301 + 258 = -43 and y 110 - 196 = -86; rows are subtracted because
 * places count upwards here.
 */
const { side, rows, left, top } = SQUARE;
const pencil: Pen = { w: side, h: side, size: 64, color: C.navy };
/**
 * Used twice below, as the reader of the level and as a figure in its scene.
 */
const reader = reading(teacher, -250, remarks, { mood: 'angry' });

export default bundle({
  prefabs: {
    'prefab/level': livesLevel(Level_4, {
      reader,
      scene: [
        backdrop('教室', classroom),
        besideNotch('彩旗', pennants),
        overTitle('校训', motto),
        reader,
        pic('纸', page, 0, -230, undefined, { look: 'paper' }),
      ],
      cells: note.map((words, row) => placed(words, pencil, (i) => [left + i * side, top - row * rows])),
    }),
  },
  lines: spoken('woman', Object.values(remarks)),
  cover,
  answer: corrections(note),
});
