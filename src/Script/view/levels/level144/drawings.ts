/*
 * Draws a cook, his eatery and the pieces of a chalk menu: the board, a front page, the plates and
 * a dashed rule. The pieces are separate because the menu scrolls while the board behind it stays,
 * and the prefab gives them their places.
 */
import {
  type Art,
  art,
  burst,
  C,
  doll,
  emoji as e,
  jar,
  lanterns,
  light,
  line,
  mix,
  oval,
  photo,
  rect,
  room,
  stand,
  word,
} from '#art/kit/index.ts';

export const cook = doll('uncle', {
  hat: 'chef',
  wear: 'chef',
  build: 'stout',
  mood: 'proud',
  arms: ['down', 'raise'],
  holds: { right: 'ladle' },
});
/**
 * Shared with the prefab, so the drawn title and the characters set as nodes have the same chalk
 * colours.
 */
export const CHALK = { white: '#f6f3e7', yellow: '#ffe27a' };

/** The hatch to the kitchen, where something is always on fire. */
export const eatery = mix(
  1100,
  1700,
  [room({ w: 1100, h: 1700, edge: 1480, wall: '#f3b68a', paper: 'bricks', floor: 'tiles' }), 550, 850],
  rect(520, 370, 420, 300, C.walnut, 14) + rect(536, 386, 388, 284, '#5a3a3a', 6),
  [e('fire'), 790, 510, 170],
  [e('shallow-pan-of-food'), 790, 600, 170],
  [e('garlic'), 590, 476, 70],
  [e('hot-pepper'), 660, 476, 70],
  line('M290 1480l-30 170M810 1480l30 170', C.walnut, 34),
  stand(jar('醋'), 470, 1660, 120),
  stand(jar('酱'), 610, 1660, 140),
);

export const lampions = mix(750, 88, [lanterns(8), 375, 35, 750]);

/**
 * The dark slate is 700 by 840, which leaves 20 of wood at the sides and 22 above and below.
 */
export const board = art(740, 884, rect(0, 0, 740, 884, C.oak, 22) + rect(20, 22, 700, 840, '#28483f', 8));

/** What the menu shows before it slides open. */
export const frontPage = mix(
  600,
  640,
  [burst(560, 460, '#35604f'), 300, 380],
  [word('今日菜单', { size: 110, color: CHALK.yellow }), 300, 80],
  [e('pot-of-food'), 300, 380, 320],
);

/**
 * The order of the foods in `plates` matters: the prefab gives plate i to row i, and uses the
 * length of the list to place the notice below them.
 */
const plate = (food: Art): Art =>
  mix(130, 130, oval(65, 65, 64, 64, C.white) + oval(65, 65, 50, 50, C.mist), [food, 65, 64, 88]);
/** One for each dish. */
export const plates = (
  ['tomato', 'peanuts', 'carrot', 'hot-pepper', 'dumpling', 'bone', 'cucumber', 'cooked-rice'] as const
).map((food) => plate(e(food)));
export const rule = art(660, 8, line('M4 4H656', light(0.3), 4, { 'stroke-dasharray': '12 14' }));

export const cover = photo(C.orange, [cook, 104, 176, 190], [e('steaming-bowl'), 222, 184, 110]);
