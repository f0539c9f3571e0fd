/** Things that are of use in more than one scene. */
import { type Art, C, centred, dark, emoji, light, line, many, oval, path, rect, word } from '#art/kit/index.ts';

export const plank = centred(
  300,
  80,
  rect(-150, -36, 300, 72, '#d9a05f', 8),
  line('M-110-12H20M-40 14H110', dark(0.14), 6),
  oval(-128, 0, 7, 7, C.navy),
  oval(128, 0, 7, 7, C.navy),
);
/** The same, so that it fills a place of the strip. */
export const plankAskew = centred(280, 260, [plank, 0, 0, 300, -40]);
/**
 * The argument changes nothing but the colour of the inner oval. Full and empty have the same size
 * and outline, so one picture can replace the other without a jump.
 */
export const pail = (water: boolean): Art =>
  centred(
    170,
    190,
    line('M-68-40Q0-130 68-40', C.steel, 8),
    path('M-72-42H72L54 88H-54z', '#aeb8c8'),
    path('M30-42H72L54 88H24z', dark(0.12)),
    line('M-64 4H64M-58 52H58', dark(0.16), 6),
    oval(0, -42, 73, 20, '#7d879b'),
    oval(0, -40, 62, 14, water ? '#6ecbf7' : '#555d72'),
  );
/**
 * Later shapes cover earlier ones: the red rect hides the top of the neck. The label runs from y =
 * 8 to 92, so the word is placed at its middle, 50.
 */
export const wine = centred(
  120,
  240,
  path('M-16-96H16V-50Q52-32 52 8V102Q52 116 38 116H-38Q-52 116-52 102V8Q-52-32-16-50z', C.jade),
  rect(-20, -118, 40, 30, C.red, 6),
  rect(-40, 8, 80, 84, C.paper, 8),
  [word('酒', { font: 'brush', color: C.wine, size: 66 }), 0, 50],
  line('M-34-8Q-30-26-12-34', light(0.5), 7),
);
/** Something is poured, from the upper right. */
export const stream = (color = '#7fd0f7'): Art =>
  centred(
    160,
    320,
    path('M66-156Q-30-130-66 130Q-20 176 30 130Q20-70 78-128z', color),
    line('M44-120Q-14-60-24 110', light(0.6), 9),
  );
export const flames = centred(
  240,
  260,
  [emoji('fire'), -62, 50, 140, -14],
  [emoji('fire'), 62, 50, 140, 14],
  [emoji('fire'), 0, 6, 230],
);
/** Logs within a ring of stones. */
export const firePlace = centred(
  320,
  170,
  oval(0, 30, 140, 44, '#5b4650'),
  line('M-90 36L70-30', C.walnut, 30),
  line('M90 36L-70-30', C.wood, 30),
  line('M-6 44L6-44', C.oak, 26),
  many(6, (i) => oval(-128 + i * 51, 38 + 22 * Math.sin((i * Math.PI) / 5), 30, 22, i % 2 ? '#a9a3b8' : '#c4bfd0')),
);
/**
 * Half of the 8 wide stroke lies outside the rect, so 292 by 432 fills the box of 300 by 440
 * exactly. The fill is translucent and lets through what stands behind.
 */
export const iceBlock = centred(
  300,
  440,
  rect(-146, -216, 292, 432, 'rgba(160,222,255,0.55)', 26, { stroke: '#e9f8ff', 'stroke-width': 8 }),
  line('M-116-130L-64-186M-116-84L-20-186M70 186L120 130', light(0.8), 10),
  path('M-146-190q0-26 26-26H120q26 0 26 26l-20 40-18-36-26 22-24-26H-70l-22 44-20-40-18 22z', light(0.85)),
);
/**
 * Draws one path three times: 20 wide in brown, 14 wide in a lighter tone, which leaves an edge of
 * 3 on either side, then short brown dashes across as strands.
 */
const twisted = (d: string): string =>
  line(d, '#a06d38', 20) +
  line(d, '#e0b475', 14) +
  path(d, 'none', { stroke: '#a06d38', 'stroke-width': 14, 'stroke-dasharray': '3 11' });
/**
 * In each of the first three the two arcs cancel out, such as 164 and -164, so the ring closes.
 * The last is the loose end, on top.
 */
export const ropeCoil = centred(
  220,
  150,
  twisted('M-92 30a82 36 0 1 0 164 0a82 36 0 1 0-164 0'),
  twisted('M-82 6a78 36 0 1 0 160-6a80 38 0 1 0-160 6'),
  twisted('M-94-14a80 34 0 1 0 160 4a80 36 0 1 0-160-4'),
  twisted('M52-30Q20 10 44 66M70 40Q104 40 96 64'),
);
/**
 * The lit and the shaded face reuse corners of the outline. Whoever moves one, such as 62-34, must
 * move it in all three paths.
 */
export const stone = centred(
  170,
  130,
  path('M-78 22L-58-36L4-60L62-34L82 26L48 58H-52z', '#9d98ad'),
  path('M-58-36L4-60L62-34L14-8z', light(0.3)),
  path('M14-8L62-34L82 26L48 58H20z', dark(0.14)),
);
