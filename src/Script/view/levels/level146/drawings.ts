import {
  art,
  C,
  cloud,
  emoji as e,
  line,
  manor,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
  stretch,
} from '#art/kit/index.ts';

/** In the cap of his office, his staff on his shoulder. */
export const monkey = mix(
  260,
  260,
  line('M150 240L236 50', C.red, 16) + line('M222 81L240 41', C.yellow, 19),
  rect(66, 170, 128, 90, C.red, 40) + path('M92 176l38 50l38-50z', C.yellow) + oval(176, 190, 18, 18, C.wood),
  [e('monkey-face'), 130, 116, 180],
  oval(44, 50, 40, 12, C.night) +
    oval(216, 50, 40, 12, C.night) +
    rect(100, 4, 60, 50, C.night, 22) +
    rect(78, 34, 104, 34, C.night, 16) +
    oval(130, 50, 9, 9, C.leaf),
);

/** Heaven's stables, above the clouds. */
export const stables = mix(
  1100,
  1700,
  rect(0, 0, 1100, 1700, '#9fd4ff') + oval(550, 620, 620, 420, '#c4e6ff') + oval(550, 680, 420, 280, '#fff0c9'),
  stand(manor('御马监', { wood: C.red }), 600, 640, 380),
  [e('horse'), 830, 540, 190],
  ...[
    [240, 130],
    [820, 90],
    [520, 660],
    [820, 660],
    [180, 680],
    [120, 1100],
    [980, 1200],
    [260, 1600],
    [560, 1630],
    [860, 1590],
  ].map(([x = 0, y = 0]): Part => [cloud(), x, y, y < 200 ? 220 : 380]),
  [e('peach'), 400, 1570, 90],
  [e('peach'), 720, 1580, 76, 20],
);

/** The paper, in a frame of jade. */
export const tablet = art(
  736,
  876,
  rect(0, 0, 736, 876, C.jade, 26) + rect(9, 9, 718, 858, C.yellow, 19) + rect(18, 18, 700, 840, C.paper, 12),
);
/** Heads the slip. Only this much is gone when the slip has risen. */
export const letterhead = mix(
  560,
  110,
  line('M10 62H170M390 62H550M50 78H170M390 78H510', C.amber, 5),
  [cloud(C.sky), 220, 74, 130],
  [cloud(C.sky), 340, 74, 130],
  [e('peach'), 280, 54, 104],
);
export const band = stretch(art(60, 78, rect(0, 0, 60, 78, '#dff2e6', 16)), 20);

export const cover = photo(C.sky, [cloud(), 150, 226, 260], [monkey, 126, 130, 190], [e('peach'), 240, 196, 60]);
