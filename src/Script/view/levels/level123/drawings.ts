/*
 * Draws a temple pond, its turtle and the three wooden tablets that hang over the water. One coin
 * is drawn once and reused at several sizes: on the turtle, in the pond, on the clerk's tablet and
 * on the cover. The coins in the pond are scattered by arithmetic on their index, not by chance,
 * so the picture is the same each time. Odd ones land at y 580 to 639 and even ones at 1540 to
 * 1669, which keeps the middle clear for the tablets.
 */
import {
  type Art,
  art,
  C,
  dark,
  emoji as e,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

/**
 * The square hole is a darker patch and not a real opening, so no background shows through it.
 */
const coin = art(
  40,
  40,
  oval(20, 20, 20, 20, '#e0a020') + oval(20, 20, 15, 15, C.yellow) + rect(14, 14, 12, 12, '#a8701a', 2),
);

/** Not every coin has missed him. */
export const turtle = mix(
  260,
  250,
  oval(110, 190, 108, 84, '#3f7d4e') + line('M30 160l44 14l20-56M74 174l-10 60', '#2b5c3a', 6),
  line('M150 220V120', '#9ccc65', 64) + oval(156, 96, 70, 60, '#9ccc65'),
  many(
    2,
    (i) =>
      oval(130 + i * 56, 90, 17, 16, C.white) +
      oval(132 + i * 56, 95, 7, 8, C.night) +
      path(`M${112 + i * 56} 90a18 18 0 0 1 36 0z`, '#7fb24c'),
  ),
  line('M140 68q-30-14-50 18M176 68q32-14 54 18', C.white, 9) + line('M138 130q20-8 42 0', '#46702a', 5),
  oval(150, 36, 17, 16, C.pink),
  [coin, 196, 22, 36],
  [coin, 46, 124, 36],
  oval(76, 226, 32, 20, '#9ccc65') + oval(220, 226, 32, 20, '#9ccc65'),
);

/** A temple's pond below a tree full of ribbons. */
export const pond = mix(
  1100,
  1700,
  rect(0, 0, 1100, 560, '#f0b955') + rect(0, 500, 1100, 60, '#b9b0a6'),
  [word('有求必应', { font: 'brush', size: 62, color: '#a3322a' }), 752, 464],
  line('M1000 600Q960 200 700 120T100 100', C.walnut, 46),
  many(16, (i) => line(`M${170 + i * 50} 120q12 50 0 ${62 + (i % 3) * 5}`, i % 2 ? C.red : C.wine, 12)),
  many(14, (i) => oval(90 + i * 72, 50 + (i % 3) * 22, 80, 70, i % 2 ? '#3f8f4f' : '#57a85a')),
  rect(0, 550, 1100, 1150, '#3fb0ad'),
  many(30, (i) =>
    put(coin, 150 + ((i * i * 53 + i * 211) % 800), (i % 2 ? 580 : 1540) + ((i * 23) % (i % 2 ? 60 : 130)), 26),
  ),
  oval(800, 612, 80, 20, C.jade) + oval(300, 1610, 110, 34, C.jade),
  [e('lotus'), 800, 580, 90],
  [e('lotus'), 300, 1576, 110],
  [e('fish', { '#00a6ed': C.orange, '#0074ba': C.red }), 760, 1600, 100, -14],
  rect(176, 660, 26, 880, '#a3322a', 8) + rect(898, 660, 26, 880, '#a3322a', 8),
  many(3, (i) => rect(150, 660 + i * 282, 800, 22, '#c8402f', 11)),
);

/** A wooden tablet on a red cord. */
const tablet = (color: string, token: Art): Art =>
  mix(
    680,
    290,
    path('M0 44L340 16L680 44V280Q680 290 670 290H10Q0 290 0 280z', color),
    line('M14 128H666M14 206H666', dark(0.06), 4) + line('M4 44L340 16L676 44', C.oak, 9),
    line('M340 32V2m0 10q-40-22-34 4zq40-22 34 4z', C.red, 7),
    [token, 646, 250, 56, 10],
  );
/**
 * The keys are those of `wishes` in the data, and the prefab pairs each tablet with its lines by
 * hand. A tablet carries no text of its own, only a token in the lower right corner, which long
 * lines should stay clear of.
 */
export const tablets = {
  pupil: tablet('#fbe7bd', e('graduation-cap')),
  clerk: tablet('#f5d9a4', coin),
  lady: tablet('#fde3cf', e('heart-with-arrow')),
};

export const cover = photo(
  '#3fb0ad',
  [turtle, 150, 160, 200],
  [coin, 60, 60, 34],
  [coin, 250, 84, 30],
  [e('lotus'), 256, 214, 70],
);
