/*
 * Assembles the scrolling menu. The front page, the title, the plates and a closing notice lie at
 * fixed heights, while the level writes the dishes as it starts, by copying the hidden row
 * `muneItem` and the cells. The two meet through DISHES: a plate's place is worked out from its
 * index, and a copied row has the same height of 184. `plates` and the dishes in `menu` therefore
 * need the same number and order.
 */
import { C } from '#art/kit/index.ts';
import { bundle, jsonFile, node, pic, ref, spoken, text, use } from '#art/prefab/index.ts';
import { besideNotch } from '#script/view/base/prefab.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import {
  backdrop,
  cells,
  clockAndCount,
  column,
  counted,
  group,
  hunting,
  huntRoot,
  listed,
  reading,
  scrolling,
  VIEW,
} from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { sectionsFile } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { menu, remarks } from './data.ts';
import { board, CHALK, cook, cover, eatery, frontPage, lampions, plates, rule } from './drawings.ts';
import { Level_144 } from './script.ts';

/** Where the dishes begin, and how high one is. */
const DISHES = { top: -950, h: 184 };
/**
 * Common to both kinds of cells; those of the title replace `color` with yellow, which works
 * because it comes after the spread.
 */
const chalk = { color: CHALK.white, mends: C.orange };

const reader = reading(cook, -250, remarks, { mood: 'laughing' });
/**
 * The refs go by name, so their strings must match the nodes in the tree below. The four cells get
 * their 1 or 2 from the last argument of cells().
 */
const level = use(Level_144, {
  ...hunting({ reader }),
  ...counted,
  ...listed,
  ziJson: jsonFile('json/ziJson', sectionsFile(menu)),
  titleLabel: ref('titleLabel'),
  touchList: ref('touchList'),
  muneItem: ref('muneItem'),
  baseZiItem1: ref('baseZiItem1'),
  baseZiItem_Click1: ref('baseZiItem_Click1'),
  baseZiItem2: ref('baseZiItem2'),
  baseZiItem_Click2: ref('baseZiItem_Click2'),
});
const scene = [
  backdrop('饭馆', eatery),
  besideNotch('灯笼', lampions),
  reader,
  pic('黑板', board, 0, VIEW.y, undefined, { look: 'paper', density: 1 }),
];

/**
 * The dishes begin 950 below the menu's top, so the first plate is at -1042, the eighth at -2330
 * and the notice at -2462. A dish without a plate would run into the notice. In a row the lines at
 * 42 and -42 are 84 apart, the height of a cell, so they touch without overlapping.
 */
export default bundle({
  prefabs: {
    'prefab/level': huntRoot(level, { scene, reader }, clockAndCount(), [
      scrolling(column({ at: [0, DISHES.top] }), [
        pic('封面', frontPage, 0, -400, undefined, { look: 'bare', density: 1 }),
        group('titleLabel', 0, -880, 0.5),
        node('touchList'),
        plates.map((plate, i) =>
          pic(`菜${i + 1}`, plate, -272, DISHES.top - (i + 0.5) * DISHES.h, 124, { look: 'bare' }),
        ),
        text('敬告', '本店概不赊账', 0, DISHES.top - plates.length * DISHES.h - 40, {
          color: CHALK.yellow,
          font: 'text',
        }),
      ]),
      node('muneItem', { size: [VIEW.w, DISHES.h], hidden: true }, [
        pic('线', rule, 0, DISHES.h / 2, undefined, { look: 'bare' }),
        group('group1', -206, 42),
        { ...group('group2', -206, -42), opacity: 215 },
        { ...group('group3', 342, 42, 1), scale: 0.48 },
      ]),
      cells({ w: 96, h: 96, size: 80, ...chalk, color: CHALK.yellow }, '1'),
      cells({ w: 84, h: 84, size: 60, ...chalk }, '2'),
    ]),
  },
  lines: spoken('worker', Object.values(remarks)),
  cover,
  answer: corrections(menu.flat()),
});
