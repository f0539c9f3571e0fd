/*
 * Fills the three rows of the hall with candidates, their belongings and the cheats among them.
 * Positions in the rows are computed from the sloping desk heights that the drawings export, and
 * the rest is placed by hand. The helpers start hidden; the script shows them when the find named
 * 手机 is found, so both names have to match there.
 */
import { incense, jar, vat } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_152 } from './script.ts';

/**
 * These are functions of x, not numbers. The first seat of the back row therefore comes out at x
 * -584 and y about 319, which is the desk height there less 30, with a width of 250.
 */
const { BACK, MIDDLE, FRONT } = d;
/** Where somebody sits in a row: its nth cell from the left, and his width. */
const seat = (row: (x: number) => number, n: number) => [n * 292 - 584, row(n * 292 - 584) - 30, 250] as const;
/** Every cell has something on its wall, and two things on its desk. */
const belongings = [BACK, MIDDLE, FRONT].flatMap((row, r) =>
  [0, 1, 2, 3, 4].map((n) => {
    // Only x is taken from the seat. The heights are worked out anew at each thing's own x,
    // because 94 to the left the desk is already 16 higher. Adding r and 2 * r to the index shifts
    // the lists from row to row, so in the first column the hung things are 0, 1, 2 and the
    // standing ones 0, 2, 4, with no repeat below one another.
    const [x] = seat(row, n);
    return [
      usual(d.HUNG[(n + r) % d.HUNG.length]!, x - 94, row(x - 94) + 130, 72),
      usual(d.STOOD[(n + 2 * r) % d.STOOD.length]!, x - 96, row(x - 96) - 14, 64),
      usual(d.inkstone, x + 66, row(x + 66) - 24, 62),
    ];
  }),
);

/**
 * The front row has no candidate at seat 0; the examiner is placed by hand near it, though its
 * belongings are still there.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_152, {
      place: d.hall,
      picture: [
        belongings,
        odd('卫星锅', d.dish, -330, 660, 190),
        odd('场外援助', d.helpers, 440, 508, 460, { hidden: true }),

        usual(d.honest('thinking'), ...seat(BACK, 0)),
        odd('U盘发簪', d.pinned, ...seat(BACK, 1)),
        usual(d.dozing, ...seat(BACK, 2)),
        odd('手机', d.calling, ...seat(BACK, 3)),
        usual(d.honest('nervous'), ...seat(BACK, 4)),

        odd('自拍杆', d.spying, ...seat(MIDDLE, 0)),
        usual(d.honest('proud'), ...seat(MIDDLE, 1)),
        odd('代考机器人', d.robot, ...seat(MIDDLE, 2)),
        decoy(d.despairing, ...seat(MIDDLE, 3)),
        odd('空投答案', d.supplied, ...seat(MIDDLE, 4)),

        odd('考官收款码', d.examiner, -560, -880, 310, alive({ turn: 1, seconds: 1.5 })),
        odd('打印文章', d.printing, ...seat(FRONT, 1)),
        usual(d.honest('speechless'), ...seat(FRONT, 2)),
        odd('计算器', d.reckoning, ...seat(FRONT, 3)),
        usual(d.honest('dizzy', 'uncle'), ...seat(FRONT, 4)),
        usual(vat(), -360, -850, 130),
        usual(jar('水', '#7d7468'), -280, -870, 80),
        usual(d.usher, -140, -885, 170),
        usual(d.warning, 60, -890, 190),
        usual(incense(), 220, -885, 80),

        answerStep('先点手机，再点屋顶', 200, -820),
      ],
    }),
  },
  cover: d.cover,
});
