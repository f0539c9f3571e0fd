/*
 * Assembles level 145 from its menu and drawings: the stall as scenery, the cook as reader, and
 * two shelves of dishes as trophies. The board, the spoken lines and the answer page all come from
 * the one menu, but the dishes are keyed by hand, so a changed word must be changed there too.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap, background } from '#script/view/base/prefab.ts';
import { answerPage, readyLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { menu } from './data.ts';
import { cook, cover, dishes, plate, shelf, spices, stall } from './drawings.ts';
import { level145 } from './script.ts';

/** Five plates on the lower shelf, four on the upper. */
const served = Object.entries(dishes).flatMap(([name, dish], i) => {
  // Both rows are centred on x 106, like the shelves: the lower runs from -90 to 302, the upper
  // from -41 to 253, half a step of 98 further in.
  const [x, y] = i < 5 ? [-90 + i * 98, 47] : [-41 + (i - 5) * 98, 143];
  // The plate is visible from the start, while the dish above it begins hidden, under its name
  // from the menu.
  return [
    pic('盘子', plate, x, y, 90, { look: 'bare' }),
    pic(name, dish, x, y + 38, 92, { hidden: true, look: 'rim' }),
  ];
});

export default bundle({
  prefabs: {
    'prefab/level': readyLevel(level145, {
      board: menu,
      place: [
        background('小吃摊', stall),
        [-318, 318].map((x) => avoidOverlap(pic('灯笼', e('red-paper-lantern'), x, 474, 110, { look: 'bare' }))),
        avoidOverlap(pic('辣椒大蒜', spices, 0, 466, 530, { look: 'bare' }), 80),
      ],
      reader: { doll: cook },
      seconds: 2,
      trophies: [[31, 127].map((y) => pic('架', shelf, 106, y, 500, { look: 'paper' })), served],
      ending: {
        things: [
          e('chopsticks'),
          e('bowl-with-spoon'),
          e('face-savoring-food'),
          e('teacup-without-handle'),
          e('receipt'),
        ],
        words: '吃遍全国，裤腰带先投降',
      },
      frame: C.red,
    }),
  },
  lines: spoken('worker', menu.words),
  cover,
  answer: answerPage(menu),
});
