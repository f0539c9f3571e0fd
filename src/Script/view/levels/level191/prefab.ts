/*
 * Turns the sticker list into a typo hunt: each entry yields a paper label on the car and a row of
 * characters over it. Both are worked out from the same position, slant and cell width, which
 * keeps the words on their paper. The remarks serve twice, as the policeman's answers and as his
 * spoken lines.
 */
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, type Pen, placed, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { livesLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { asShown } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { remarks, type Sticker, stickers } from './data.ts';
import { cover, label, policeman, rear, road } from './drawings.ts';
import { Level_191 } from './script.ts';

const print: Pen = { w: 84, h: 88, size: 64 };
const reader = reading(policeman, 250, remarks, { mood: 'suspicious' });

/**
 * A text shown as six characters gets a label of 6 times 84 plus 20, so 524 wide. The slant is
 * negated because the data counts it counter-clockwise.
 */
const stuck = ([marked, x, y, angle, color]: Sticker) =>
  pic(`贴${asShown(marked)}`, label(asShown(marked).length, print.w, color), x, y, undefined, {
    look: 'paper',
    turn: -angle,
  });
const printed = ([marked, x, y, angle]: Sticker) =>
  placed(marked, print, (i) => {
    // Distance from the sticker's middle: with six characters the first stands at -210 and the
    // last at 210. The length counts UTF-16 units, so a character outside the basic plane would
    // take two cells.
    const along = (i - (asShown(marked).length - 1) / 2) * print.w;
    // Raises each character along the slant. At 2 degrees and y 104, the first of six sits near
    // 96.7 and the last near 111.3.
    return [x + along, y + along * Math.tan((angle * Math.PI) / 180)];
  });

/**
 * The car's y of -225 follows from its drawing: the middle of a height of 890 is 445, and 220 -
 * 445 is -225. The stickers come after the car in the scene because they lie on it.
 */
export default bundle({
  prefabs: {
    'prefab/level': livesLevel(Level_191, {
      reader,
      scene: [
        backdrop('马路', road),
        reader,
        pic('车', rear, 0, -225, undefined, { look: 'paper', density: 1.5 }),
        stickers.map(stuck),
      ],
      cells: stickers.map(printed),
    }),
  },
  lines: spoken('guard', Object.values(remarks)),
  cover,
  answer: corrections(stickers.map(([marked]) => marked)),
});
