/*
 * Draws the mahjong table of level 167, its stakes, player, winning hand and cover. One blank tile
 * is the base of the three lettered ones, which are then reused at several sizes and angles.
 */
import {
  art,
  C,
  centred,
  dark,
  doll,
  emoji as e,
  light,
  many,
  mix,
  move,
  oval,
  type Part,
  photo,
  rect,
  word,
  written,
} from '#art/kit/index.ts';

// ---- One tile too large for the game, on green felt
const blank = art(
  640,
  740,
  rect(10, 30, 630, 710, dark(0.3), 56) +
    rect(0, 40, 624, 684, '#3fbf8a', 56) +
    rect(0, 14, 624, 684, '#e6dcc4', 56) +
    rect(0, 0, 624, 672, '#fffdf4', 56),
);
/**
 * The face sits at 312, 336, the middle of the 624 by 672 front, not of the whole picture, which
 * also holds the tile's edge and shadow.
 */
const tile = (face: string, color: string) =>
  mix(640, 740, [blank, 320, 370], [word(face, { font: 'brush', size: 440, color }), 312, 336]);
const [east, middle, rich] = [tile('东', C.navy), tile('中', C.red), tile('发', C.green)];
/**
 * Tiles 80 wide every 86 leave gaps of 6; the row runs from -139 to 887, past both sides of the
 * table.
 */
const wall = many(
  12,
  (i) => rect(i * 86 - 139, 0, 80, 108, '#e6dcc4', 12) + rect(i * 86 - 139, 0, 80, 92, '#3fbf8a', 12),
);
export const place = mix(
  750,
  1624,
  rect(-130, -70, 1010, 1764, '#17694b'),
  oval(375, 660, 520, 640, light(0.08)),
  oval(375, 660, 400, 500, light(0.06)),
  move(wall, 0, 14),
  [east, 36, 420, 56, -14],
  [e('game-die'), 724, 470, 48, 16],
  [blank, 383, 661],
);
export const stakes = mix(
  530,
  130,
  [rich, 50, 64, 80, -12],
  [rich, 142, 60, 80, 4],
  [middle, 250, 68, 80, 24],
  [e('money-bag'), 458, 60, 116],
  [e('coin'), 346, 94, 50],
);
export const player = doll('aunt', { on: ['sunglasses', 'earrings'], colors: [C.violet] });
/**
 * Counted from the middle tile: the outermost sit 256 aside, 44 lower and tilted by 16, which
 * makes a fan.
 */
export const winningHand = centred(
  680,
  320,
  ...[middle, middle, rich, rich, rich].map(
    (one, i): Part => [one, (i - 2) * 128, Math.abs(i - 2) * 22, 140, (i - 2) * 8],
  ),
  [e('poultry-leg'), 0, -100, 120],
);

export const cover = photo(
  '#17694b',
  [east, 50, 190, 56, -16],
  [rich, 252, 76, 56, 14],
  [blank, 152, 136, 160],
  [written('赢', '#c81e2b'), 150, 128, 136],
);
