/*
 * Draws the herbalist, his sign, the shop behind the board and the cover. The shop is painted from
 * back to front: a grid of drawers, two open ones over it, then wall and counter over the grid's
 * edges. The drawer and the mortar serve the cover too.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  plaque,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

export const herbalist = doll('grandpa', {
  hair: 'topknot',
  on: ['long', 'monocle'],
  wear: 'robe',
  colors: [C.jade],
  arms: ['raise', 'hip'],
  holds: { left: 'gourd' },
  mood: 'thinking',
});

/** What no pharmacy has in stock. */
const LABELS = [
  '后悔药 定心丸 忘情水 开心果 瞌睡虫 耳旁风',
  '糊涂虫 出气筒 长生丹 孟婆汤 眼中钉 聪明药',
  ' 香饽饽 半瓶醋 大力丸 回魂散 ', // the board hides half of the outermost on short phones
].flatMap((row) => row.split(' '));
const drawer = (x: number, y: number, label?: string): string =>
  rect(x + 5, y + 5, 115, 80, '#b9703f', 6) +
  rect(x + 5, y + 77, 115, 8, dark(0.2), 4) +
  rect(x + 20, y + 14, 85, 34, '#f7e7c3', 3) +
  (label ? put(word(label, { font: 'brush', size: 26 }), x + 62, y + 31) : '') +
  oval(x + 62, y + 63, 9, 9, 'none', { stroke: C.amber, 'stroke-width': 4 });
/** Pulled out, with something growing from it. */
const open = (x: number, y: number, thing: Art): string =>
  rect(x + 5, y + 5, 115, 80, '#2e1a18', 6) +
  put(thing, x + 62, y + 28, 84) +
  rect(x - 2, y + 44, 129, 56, '#d08a55', 6) +
  oval(x + 62, y + 72, 9, 9, C.amber);
/** Six drawers wide for a phone, and one more on each side; those under the clock have no labels. */
const cabinet = many(40, (i) => {
  // Eight drawers to a row, with column -1 and column 6 outside the phone's width. For example, i
  // = 26 gives column 1, row 3 and label index 7, 出气筒.
  const [column, row] = [(i % 8) - 1, Math.floor(i / 8)];
  // Rows 0 and 1 give negative indexes and so no label. Without the column check, column -1 would
  // repeat the label that ends the row before.
  const label = column >= 0 && column < 6 ? LABELS[(row - 2) * 6 + column] : undefined;
  return drawer(column * 125, 230 + row * 90, label);
});
const mortar = mix(
  100,
  100,
  line('M50 56L84 8', C.butter, 13),
  path('M6 44h88Q90 84 66 88l6 12H28l6-12Q10 84 6 44z', C.amber),
  oval(50, 44, 44, 8, '#c98d1e'),
);
export const sign = plaque('妙手回春');
/**
 * The backdrop reaches 125 past each side and 63 past top and bottom. The open drawers sit on grid
 * places (column 1, row 2 and column 4, row 3) and must follow the cabinet, since their fronts
 * hang over the row below.
 */
export const pharmacy = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#5d3324'),
  cabinet,
  open(125, 410, e('herb')),
  open(500, 500, e('mushroom')),
  rect(-125, -63, 1000, 289, '#e9d6ae'),
  rect(-125, 214, 1000, 16, '#3f2019'),
  rect(-125, 680, 1000, 1007, '#8a4a2c'),
  rect(-125, 672, 1000, 24, '#d08a55'),
  [mortar, 640, 630, 90],
);

export const cover = photo(
  '#5d3324',
  many(6, (i) => put(art(125, 90, drawer(0, 0)), 62 + (i % 3) * 88, 52 + Math.floor(i / 3) * 64, 88)),
  [herbalist, 116, 180, 180],
  rect(18, 206, 264, 40, '#8a4a2c'),
  [mortar, 230, 176, 70],
);
