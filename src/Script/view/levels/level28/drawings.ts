/*
 * Draws the market scene, the scale, the egg shown at the end and the cover. Body and pan are
 * separate pictures so that the prefab can place them on different nodes.
 */
import {
  C,
  dark,
  emoji as e,
  house,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  place,
  put,
  rect,
  stall,
  stand,
  word,
} from '#art/kit/index.ts';

// ---- The market, a table, and a scale that has seen everything
const TABLE = 690;
/**
 * The table runs from -130 to 880, 130 beyond both sides of the 750 wide picture. The pale wash
 * comes last and covers only what lies above TABLE, so the market recedes while the table keeps
 * its full colours.
 */
export const market = mix(
  750,
  1624,
  [place('market', { w: 750, h: 1286, around: [125, 0], bare: true }), 375, 420],
  many(6, (i) =>
    put(...stand(house(i % 2 ? C.butter : '#bcd8ee', { floors: 3, w: 300, seed: i }), i * 190 - 100, 470, 180)),
  ),
  stand(stall(C.red, { h: 430, text: '新鲜蔬菜' }), 190, 562, 322),
  stand(stall(C.blue, { h: 430, text: '活鱼' }), 560, 562, 322),
  ...(['leafy-green', 'tomato', 'eggplant', 'carrot'] as const).map((name, i): Part => [e(name), 88 + i * 68, 404, 50]),
  ...(['fish', 'crab', 'shrimp', 'lobster'] as const).map((name, i): Part => [e(name), 458 + i * 68, 404, 50]),
  rect(-130, TABLE, 1010, 1000, '#e2a560'),
  line(
    many(6, (i) => `M-130 ${TABLE + 150 + i * 150}H880`),
    dark(0.12),
    6,
  ),
  rect(-130, TABLE, 1010, 26, '#f0bd7f'),
  line(
    many(5, (i) => `M${60 + i * 160} ${TABLE + 60 + (i % 3) * 300}h70`),
    dark(0.1),
    6,
  ),
  rect(-130, 0, 1010, TABLE, light(0.25)),
);
/**
 * The dark display is 440 by 112, leaving room for the prefab's label, which is fitted into 380 by
 * 80.
 */
export const body = mix(
  560,
  260,
  path('M90 40H470L540 230Q542 256 516 256H44Q18 256 20 230z', C.red),
  path('M24 210H536L540 232Q540 256 516 256H44Q20 256 20 232z', dark(0.18)),
  rect(60, 96, 440, 112, C.night, 18),
  rect(200, 0, 160, 50, C.steel, 8),
);
/**
 * The darker rim is 208 across its half width and the light inside 190, which leaves an edge of 18
 * at the sides.
 */
export const pan = mix(420, 60, oval(210, 26, 208, 24, C.silver), oval(210, 20, 190, 15, '#f3f0f8'));
export const egg = mix(
  200,
  240,
  path('M100 6C160 6 194 96 194 146A94 90 0 0 1 6 146C6 96 40 6 100 6z', '#fff3dc'),
  path('M20 186A94 90 0 0 0 180 186Q100 226 20 186z', dark(0.08)),
  oval(70, 60, 16, 26, light(0.9)),
  oval(66, 130, 10, 13, C.ink),
  oval(134, 130, 10, 13, C.ink),
  oval(46, 158, 15, 9, C.pink),
  oval(154, 158, 15, 9, C.pink),
  line('M82 154q18 20 36 0', C.ink, 7),
);

export const cover = photo(
  C.butter,
  [body, 150, 196, 230],
  [pan, 150, 142, 190],
  [word('山', { color: C.green, font: 'text', weight: 3 }), 150, 92, 100],
  [e('sweat-droplets'), 252, 150, 44],
);
