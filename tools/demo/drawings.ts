/** What the demo's pages draw for themselves. */
import {
  type Art,
  art,
  burst,
  C,
  clip,
  dice,
  emoji,
  light,
  line,
  many,
  mix,
  path,
  put,
  rect,
  sfx,
  stain,
  word,
} from '#art/kit/index.ts';

/** A picture with round corners. */
const rounded = (w: number, h: number, svg: string): Art => art(w, h, clip(rect(0, 0, w, h, C.white, 20), svg));

/** Hills that join at both ends. */
export const hills = mix(
  300,
  280,
  rect(0, 0, 300, 280, '#aee3ff'),
  path('M0 170C60 170 70 110 130 110S230 170 300 170V280H0Z', '#b5dd7f'),
  rect(0, 214, 300, 66, '#8a8598'),
  many(4, (i) => rect(i * 75 + 18, 246, 40, 6, C.white, 3)),
  [emoji('cloud'), 230, 50, 80],
  [emoji('deciduous-tree'), 60, 160, 90],
);

/** A belt of food that joins at all its edges. */
export const belt = mix(
  300,
  280,
  rect(0, 0, 300, 280, '#ffe2b8'),
  ...(['sushi', 'dumpling', 'rice-ball', 'fried-shrimp'] as const).map((food, i) =>
    put(emoji(food), 75 + (i % 2) * 150, 70 + Math.floor(i / 2) * 140, 96),
  ),
);

/**
 * The three weeds stand at x 36, 62 and 88 and grow taller to the right: 70 + 50 = 120 units, then
 * 132 and 144.
 */
export const pond = mix(
  300,
  280,
  rect(0, 0, 300, 280, '#3aa0d8'),
  path('M0 240Q80 214 160 238T300 230V280H0Z', '#f3d9a0'),
  many(3, (i) => line(`M${36 + i * 26} 250q-18 -40 0 -70t0 -${50 + i * 12}`, '#2fae6b', 11)),
  [emoji('tropical-fish', { [C.blue]: C.orange }), 190, 110, 130],
  [emoji('spiral-shell'), 240, 246, 50],
);

/**
 * Two translucent bars, 40 and 14 high with a gap of 12, which the ShanGuan card tilts by 45
 * degrees.
 */
export const gleam = art(260, 70, rect(0, 0, 260, 40, light(0.75)) + rect(0, 52, 260, 14, light(0.6)));
export const lawn = rounded(
  300,
  280,
  many(6, (i) => rect(i * 50, 0, 50, 280, i % 2 ? '#9fd66b' : '#b5dd7f')),
);
/**
 * Six strands 10 wide, 15 apart: the last runs from 78 to 88, just inside the width of 90. They go
 * from top to bottom, so stretching the picture in height only lengthens them.
 */
export const noodles = art(
  90,
  60,
  many(6, (i) => rect(3 + i * 15, 0, 10, 60, '#f5c451')),
);
export const chopsticks = art(240, 40, line('M8 12L232 6', '#b5502f', 11) + line('M8 24L232 34', '#b5502f', 11));

/**
 * Later pieces are painted over earlier ones, so the beam covers the saucer's underside and the
 * cow floats in front of the beam.
 */
export const view = rounded(
  600,
  280,
  rect(0, 0, 600, 280, '#aee3ff') +
    path('M0 220Q150 160 300 210T600 190V280H0Z', '#b5dd7f') +
    put(emoji('sun-with-face'), 90, 76, 110) +
    put(emoji('flying-saucer'), 360, 70, 150) +
    path('M330 110h60l50 140H280Z', 'rgba(255,240,140,0.6)') +
    put(emoji('cow'), 360, 186, 100, -24) +
    put(emoji('house'), 520, 190, 100),
);
const roll = dice(3);
/**
 * Each stain takes two rolls, the first for its height and the second for its size. A roll of 0.5
 * gives y 140 and size 105.
 */
export const grime = rounded(
  600,
  280,
  rect(0, 0, 600, 280, '#b9a58c') +
    many(10, (i) => put(stain('#a08a6f', i + 1), 30 + i * 60, 40 + roll() * 200, 70 + roll() * 70)),
);

export const prize = rounded(
  600,
  300,
  rect(0, 0, 600, 300, '#ffe9a8') +
    put(emoji('wrapped-gift'), 120, 150, 150) +
    put(word('再来一张', { color: C.red }), 390, 150, 340),
);
/**
 * Each stripe climbs 320 to the right, so the first starts at x -300 to reach the top left corner.
 * What sticks out is cut off by the rounded clip. The size equals that of the prize, which the
 * foil has to hide.
 */
export const foil = rounded(
  600,
  300,
  rect(0, 0, 600, 300, '#b9bcc9') +
    many(14, (i) => line(`M${i * 66 - 300} 310l320 -320`, light(0.22), 22)) +
    put(word('刮奖区', { color: '#8a8ea0' }), 300, 150, 260),
);

/**
 * Five rows of seven bricks, with odd rows moved left by half a brick. Brick 7 opens the second
 * row at x 0 - 47 + 3 = -44 and y 55, and the clip cuts it at the edge.
 */
export const bricks = rounded(
  560,
  260,
  rect(0, 0, 560, 260, '#e8d9c8') +
    many(35, (i) =>
      rect((i % 7) * 94 - (Math.floor(i / 7) % 2) * 47 + 3, Math.floor(i / 7) * 52 + 3, 88, 46, '#d98c6a', 5),
    ),
);
export const dab = art(110, 110, rect(0, 0, 110, 110, '#7cc4f5', 36));
export const slate = rounded(600, 340, rect(0, 0, 600, 340, C.night));
/**
 * Six bands 100 apart but 101 wide, so that the overlap leaves no seam between colours. The size
 * matches the slate that it is laid on.
 */
export const rainbow = rounded(
  600,
  340,
  [C.red, C.orange, C.yellow, C.green, C.sky, C.pink].map((color, i) => rect(i * 100, 0, 101, 340, color)).join(''),
);

/** The front of a cloth, and its lining. */
export const banner = mix(
  240,
  300,
  rect(0, 0, 240, 300, C.red),
  rect(14, 14, 212, 272, C.yellow),
  rect(22, 22, 196, 256, C.red),
  [word('福', { color: C.yellow, font: 'brush' }), 120, 150, 160],
);
/**
 * The same size as the banner, because the two are the sides of one cloth.
 */
export const lining = art(
  240,
  300,
  rect(0, 0, 240, 300, C.blue) + many(10, (i) => rect(0, i * 30, 240, 14, '#aee3ff')),
);
export const sand = rounded(300, 280, rect(0, 0, 300, 280, '#f8e7bf'));
export const bang = mix(300, 240, [burst(300, 240, C.orange, 12), 150, 120], [sfx('砰'), 150, 120, 130]);
