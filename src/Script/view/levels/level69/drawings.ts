/*
 * Draws a birthday party where a hamster has been at the cake, with each piece of evidence as a
 * drawing of its own. The three-tier cake is part of the background, and the prefab lays berries,
 * candles and clues over it, so moving a tier means moving those too. Small shapes such as the
 * paw, the bite and the swirl are shared between drawings.
 */
import {
  type Art,
  art,
  C,
  cut,
  dark,
  doll,
  emoji as e,
  fit,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

/**
 * SPONGE is both crumbs on the table and the rim of the hole. FUR is both the hamster and the
 * tufts on the bent bars, which ties the two together.
 */
const [CREAM, ICING, SPONGE, FUR, HOLLOW] = ['#fff8ec', '#ff9fb2', '#f6cf8a', '#f3ad61', '#8a4f34'];
/**
 * One tier round x 750: `half` is half its width, `y` the middle of its top and `h` the height of
 * its side. The top ellipse is painted last and covers the upper ends of the icing. One drip goes
 * to each 50 of width, so `half` should be a multiple of 25: 250 gives ten.
 */
const tier = (y: number, half: number, h: number): string =>
  oval(750, y + h, half, 56, '#ffe9d2') +
  rect(750 - half, y, half * 2, h, '#ffe9d2') +
  rect(750 + half - 60, y, 60, h, dark(0.05)) +
  many(half / 25, (i) => {
    // The drip's middle, counted from the middle of the cake. For a half of 250 it runs from -225
    // to 225 and never reaches the edge, which keeps the root below above zero.
    const x = (i + 0.5) * 50 - half;
    // How far the ellipse's front edge hangs below its middle at this x: about 56 near the centre,
    // but 24 at -225 of 250. Drips and cream dots both add it and so follow the curve.
    const bow = 56 * Math.sqrt(1 - (x / half) ** 2);
    return (
      rect(725 + x, y, 50, bow + 34 + ((i * 7) % 3) * 16, ICING, 24) + oval(750 + x, y + h + bow - 6, 28, 22, C.white)
    );
  }) +
  oval(750, y, half, 56, '#ffc2cd');
/**
 * The widest tier comes first, so that each smaller one stands on the top of the one before.
 */
const cake =
  oval(750, 1270, 640, 100, '#d9c3dc') +
  oval(750, 1258, 630, 92, C.white) +
  tier(960, 550, 270) +
  tier(660, 400, 280) +
  tier(390, 250, 250);
/**
 * The guests are painted before the table, which hides them below y 1030. Fourteen flags hang in
 * two swags of seven: the sine brings flag 3 down to y 102, about where the cord is at the middle
 * of its swag. The crumbs are scattered by remainders, so they lie the same every time.
 */
export const party = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#c9e6dc'),
  many(10, (i) => rect(i * 150, 0, 70, 1100, light(0.25))),
  line('M0 40Q375 170 750 30Q1125 170 1500 40', C.wood, 5),
  many(14, (i) =>
    move(
      path('M-36 0H36L0 76Z', [C.rose, C.amber, C.white][i % 3] as string),
      54 + i * 107,
      36 + Math.sin((((i % 7) + 0.5) / 7) * Math.PI) * 66,
    ),
  ),
  [doll('girl', { hat: 'party', arms: ['cheeks', 'cheeks'], mood: 'cry' }), 190, 790, 560],
  [
    doll('man', {
      wear: 'sweater',
      on: ['moustache'],
      arms: ['peer', 'down'],
      holds: { left: 'magnifier' },
      mood: 'suspicious',
      facing: 'left',
    }),
    1320,
    690,
    560,
  ],
  rect(0, 1030, 1500, 770, '#ffd9dc'),
  many(8, (i) => rect(i * 200, 1030, 100, 770, 'rgba(249,47,96,0.12)')),
  many(5, (i) => rect(0, 1030 + i * 170, 1500, 85, 'rgba(249,47,96,0.12)')),
  cake,
  many(40, (i) => oval(80 + ((i * 331) % 1360), 1370 + ((i * 97) % 400), 8, 6, i % 3 ? SPONGE : C.white)),
);

export const berry = e('strawberry');
export const candle = (color: string): Art =>
  mix(60, 190, rect(18, 60, 24, 130, color, 6), line('M20 96l20-14M20 130l20-14M20 164l20-14', C.white, 6), [
    e('fire'),
    30,
    30,
    54,
  ]);
export const swirl = art(
  100,
  90,
  oval(50, 68, 48, 22, C.white) + oval(50, 46, 34, 18, CREAM) + path('M30 36Q44 20 52 0Q72 22 68 38Z', C.white),
);
/**
 * 1.047 is about a third of pi, so six petals go once round.
 */
export const rosette = art(
  100,
  100,
  many(6, (i) => oval(50 + Math.cos(i * 1.047) * 28, 50 + Math.sin(i * 1.047) * 28, 20, 20, ICING)) +
    oval(50, 50, 16, 16, C.white),
);

/**
 * Black shapes for `cut`, which takes out what lies under them. Three overlapping ovals make the
 * edge ragged.
 */
const bite = (x: number, y: number): string =>
  oval(x, y, 24, 24, '#000') + oval(x + 14, y + 30, 24, 24, '#000') + oval(x + 26, y - 16, 26, 26, '#000');
/**
 * Only the berry is inside `cut`; the cream and the red crumbs stay whole.
 */
export const nibbled = mix(
  200,
  170,
  [swirl, 36, 136, 70],
  cut(bite(128, 84) + oval(52, 96, 22, 26, '#000'), put(berry, 100, 88, 170)),
  oval(166, 156, 8, 6, C.red) + oval(186, 146, 6, 5, C.red),
);
/**
 * The bites and the block from x 274 take away the right end, where the last of the four
 * characters stands, so 乐 is lost.
 */
export const greeting = mix(
  320,
  130,
  cut(
    bite(262, 22) + bite(256, 80) + rect(274, 0, 60, 130, '#000'),
    rect(0, 6, 316, 118, C.walnut, 20) + fit(word('生日快乐', { color: CREAM }), 160, 64, 280, 84),
  ),
  oval(270, 124, 8, 6, C.walnut),
);
/**
 * The hamster's figure, widened evenly by `grow`. A stroke spreads to both sides of its line, so
 * its width takes twice the amount.
 */
const outline = (color: string, grow: number): string =>
  oval(120, 160, 70 + grow, 74 + grow, color) +
  oval(120, 84, 56 + grow, 48 + grow, color) +
  oval(74, 40, 22 + grow, 22 + grow, color) +
  oval(166, 40, 22 + grow, 22 + grow, color) +
  line('M70 140L24 106M170 140L216 106M84 210L58 238M156 210L182 238', color, 24 + grow * 2);
/**
 * The wider figure underneath leaves a rim of 10 round the hollow. Its leftmost limb then ends at
 * x 2, so a thicker rim needs a larger drawing.
 */
export const hole = art(240, 262, outline(SPONGE, 10) + outline(HOLLOW, 0));
/**
 * Drawn round 0, 0 so that `move` can turn and shrink it in place. The two inner toes sit 7 higher
 * than the outer ones.
 */
const paw = oval(0, 0, 13, 15, '#d98a72') + many(4, (i) => oval(-18 + i * 12, -20 - (i % 3 ? 7 : 0), 5, 8, '#d98a72'));
/**
 * Every second print is raised by 44, so the y values go 140, 78, 104, 42, 68: left and right
 * feet, climbing.
 */
export const tracks = art(
  230,
  170,
  many(5, (i) => move(paw, 26 + i * 43, 140 - i * 18 - (i % 2) * 44, 1, 60)),
);
/**
 * The coating stops at y 304 and the biscuit goes on to 370, which leaves the feet of the rails
 * bare. Each rung starts 11 further right than the one below, following the lean.
 */
export const ladder = art(
  190,
  380,
  many(
    2,
    (i) =>
      line(`M${24 + i * 80} 370L${90 + i * 76} 12`, C.amber, 15) +
      line(`M${36 + i * 80} 304L${90 + i * 76} 12`, C.walnut, 18),
  ) +
    line(
      many(5, (i) => `M${26 + i * 11} ${316 - i * 64}h104`),
      C.rose,
      12,
    ),
);
/**
 * The pointer runs to x 240, past the dial's edge at 202, and is bent there.
 */
export const scales = mix(
  260,
  270,
  line('M130 110l-26-10l50-10l-44-16l52-6l-40-18', C.steel, 7),
  move(
    path('M-96-16H96Q80 20 0 20T-96-16Z', C.silver) + move(paw, -24, 4, 0.7) + move(paw, 24, 4, 0.7),
    140,
    40,
    1,
    14,
  ),
  path('M50 108H210L240 266H20Z', C.jade),
  oval(130, 190, 72, 68, C.white),
  path('M130 176L168 134A72 68 0 0 1 201 178Z', C.red),
  line('M130 176L214 150l26 20', C.ink, 7),
  fit(word('超重', { color: C.red }), 130, 214, 96, 52),
);
/**
 * A heap in three layers, of eight, three and two husks at y 104, 72 and 42.
 */
const husks = art(
  220,
  130,
  many(13, (i) =>
    move(
      path('M0-26Q22 10 0 24Q-22 10 0-26Z', C.ink) + line('M0-16V18M-7 0v12M7 0v12', C.white, 2.5),
      26 + ((i * 47) % 170),
      104 - (i > 7 ? 32 : 0) - (i > 10 ? 30 : 0),
      1,
      i * 67,
    ),
  ),
);
/**
 * Both heaps lie on this one plate, so the husks and the cookies differ only in what is served.
 */
const sweets = (...heap: (Part | string)[]): Art =>
  mix(240, 150, oval(120, 116, 118, 32, '#d9c3dc'), oval(120, 110, 112, 28, C.white), ...heap);
export const huskPlate = sweets([husks, 120, 66, 190]);
export const cookiePlate = sweets([e('cookie'), 80, 80, 90], [e('cookie'), 156, 78, 90], [e('cookie'), 118, 52, 90]);
/**
 * One pocket is pink and five are steel, so the strip looks nearly used up. The box comes after it
 * and covers its lower end.
 */
export const pills = mix(
  230,
  190,
  move(
    rect(0, 0, 120, 70, C.silver, 8) +
      many(6, (i) => oval(22 + (i % 3) * 38, 20 + Math.floor(i / 3) * 32, 13, 11, i ? C.steel : C.pink)),
    100,
    4,
    1,
    14,
  ),
  rect(4, 70, 216, 116, C.white, 8),
  rect(4, 156, 216, 30, C.jade, 8),
  fit(word('消食片', { color: C.jade }), 112, 114, 180, 64),
);
export const scapefish = mix(
  260,
  280,
  oval(130, 160, 120, 114, '#a9dcf5'),
  rect(56, 38, 148, 26, '#d7f0fc', 12),
  [e('tropical-fish'), 126, 140, 130],
  [swirl, 110, 36, 70],
  move(rect(-92, -34, 184, 68, C.butter, 4) + fit(word('是我吃的'), 0, 0, 164, 46), 130, 236, 1, -6),
);

const whiskers = line('M-60 10l-40-8M-60 22l-40 8M60 10l40-8M60 22l40 8', C.walnut, 3);
/**
 * The cheeks go in after the head but before muzzle, eyes and whiskers, so full ones widen the
 * face without hiding it. With no arguments the hamster is slim, as on the cover.
 */
const hamster = (...cheeks: (Part | string)[]): Art =>
  mix(
    340,
    330,
    oval(170, 236, 104, 90, FUR),
    oval(170, 250, 66, 68, CREAM),
    oval(120, 318, 28, 12, C.pink) + oval(220, 318, 28, 12, C.pink),
    oval(108, 52, 30, 30, FUR) +
      oval(108, 54, 17, 17, C.pink) +
      oval(232, 52, 30, 30, FUR) +
      oval(232, 54, 17, 17, C.pink),
    oval(170, 120, 92, 76, FUR),
    ...cheeks,
    oval(170, 152, 46, 36, CREAM),
    oval(134, 108, 12, 15, C.ink) +
      oval(206, 108, 12, 15, C.ink) +
      oval(138, 102, 5, 5, C.white) +
      oval(210, 102, 5, 5, C.white),
    oval(170, 136, 10, 7, C.rose),
    line('M154 156q8 8 16-4q8 12 16 4', C.ink, 4),
    move(whiskers, 170, 138),
  );
/**
 * The cheeks widen the head from 184 to 328. The paws are painted after the sign, one at either
 * end, so they seem to hold it up.
 */
export const suspect = mix(
  340,
  330,
  [
    hamster(
      oval(82, 150, 76, 58, FUR),
      oval(258, 150, 76, 58, FUR),
      oval(70, 156, 24, 15, C.pink),
      oval(270, 156, 24, 15, C.pink),
    ),
    170,
    165,
  ],
  [candle(C.blue), 216, 176, 30, 110],
  oval(146, 176, 18, 10, C.white),
  rect(20, 222, 300, 76, C.white, 6),
  fit(word('一直在跑步'), 170, 260, 260, 60),
  oval(20, 250, 16, 16, C.pink) + oval(320, 250, 16, 16, C.pink),
);
/**
 * The seven bars end at x 272, and the gap to their right is where the prefab puts `bentBars`. The
 * first bar starts lower, at y 26, because the corner is still curving there.
 */
export const cage = art(
  480,
  380,
  path('M6 330V90Q6 6 100 6H380Q474 6 474 90V330Z', light(0.75)) +
    line(
      `M6 330V90Q6 6 100 6H380Q474 6 474 90V330${many(7, (i) => `M${44 + i * 38} ${i ? 8 : 26}V330`)}`,
      '#8f9bb0',
      7,
    ) +
    rect(0, 316, 480, 64, C.blue, 16),
);
export const bentBars = art(
  190,
  310,
  line('M40 4Q-16 170 40 306M72 4Q-2 170 72 306M112 4Q196 170 112 306M146 10Q214 170 146 306', '#6f7c96', 8) +
    path('M34 170l26-16l-8 16l18 4l-18 8l8 14ZM156 190l-26-14l8 14l-18 6l18 6l-6 14Z', FUR),
);
/**
 * The pink ears are painted before the potato, which covers part of them, and the face goes on
 * last.
 */
export const standIn = mix(
  250,
  270,
  line('M125 125L76 264M125 125L174 264', C.steel, 10),
  oval(125, 122, 112, 112, '#e4f4ff', { stroke: C.orange, 'stroke-width': 18 }),
  oval(88, 92, 20, 20, C.pink) + oval(150, 84, 20, 20, C.pink),
  [e('potato'), 125, 156, 160, 30],
  rect(72, 100, 34, 14, light(0.8)) + rect(136, 94, 34, 14, light(0.8)),
  line('M90 134l16 16m0-16l-16 16M140 130l16 16m0-16l-16 16M104 176q22 14 42-4', C.ink, 5),
);

export const cover = photo(
  '#c9e6dc',
  rect(0, 190, 300, 60, '#ffd9dc'),
  [e('birthday-cake'), 196, 140, 150],
  [hamster(), 84, 176, 120],
);
