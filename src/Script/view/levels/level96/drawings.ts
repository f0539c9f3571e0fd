/*
 * Draws the window scene for the level, the grandmother, the fan of red envelopes and the cover.
 * The place is built from back to front: room, snowy view, lattice, sill, paper-cut, then the food
 * standing on the sill.
 */
import {
  art,
  C,
  centred,
  cropped,
  dark,
  doll,
  emoji as e,
  land,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  PHONE,
  path,
  photo,
  rect,
  room,
  silhouette,
  snow,
  stand,
  written,
} from '#art/kit/index.ts';

// ---- A paper-cut on a farmhouse window, with New Year's snow behind it
const around = (count: number, draw: string) => many(count, (i) => move(draw, 370, 370, 1, (i * 360) / count));
/**
 * Each around call turns its shape about the centre (370, 370), so shapes are drawn relative to
 * the origin. With 28 copies the step is about 12.9 degrees, which keeps scallops and cuts
 * aligned.
 */
const paperCut = art(
  740,
  740,
  around(28, oval(0, -330, 38, 34, '#d8232a')) +
    oval(370, 370, 335, 335, '#d8232a') +
    around(28, path('M0-352q11 16 0 30q-11-14 0-30', '#ffe9d6') + oval(36, -318, 5, 5, '#ffe9d6')) +
    oval(370, 370, 302, 302, 'none', { stroke: '#ffe9d6', 'stroke-width': 4, 'stroke-dasharray': '22 12' }),
);
/**
 * Uprights fall at x 30, 260, 490 and 720, bars at y 230 to 1038 in steps of 202, so the lowest
 * bar meets the sill at 1040.
 */
const lattice = line(
  many(4, (i) => `M${30 + i * 230} 230V1040`) + many(5, (i) => `M30 ${230 + i * 202}H720`),
  C.walnut,
  20,
);
const outside = mix(
  690,
  810,
  [
    land({ w: 690, h: 810, edge: 700, sky: '#5f7fc4', ground: '#eef4ff', floor: 'snow', far: 'forest', clouds: 0 }),
    345,
    405,
  ],
  [snow(690, 810), 345, 405],
);
const dumplings = mix(
  240,
  130,
  oval(120, 104, 118, 24, C.white),
  oval(120, 100, 92, 15, C.sky),
  [e('dumpling'), 70, 72, 90],
  [e('dumpling'), 168, 72, 90],
  [e('dumpling'), 120, 50, 90],
);
export const place = mix(
  750,
  1624,
  [room({ ...PHONE, edge: 1400, wall: '#ffe2b8', paper: 'flowers' }), 375, 812],
  [cropped(outside), 375, 635],
  lattice,
  rect(0, 1040, 750, 34, C.oak),
  rect(0, 1074, 750, 12, dark(0.15)),
  [paperCut, 375, 627, 730],
  stand(dumplings, 630, 1052, 190),
  stand(e('tangerine'), 490, 1052, 64),
);
export const grandma = doll('granny', { wear: 'flowery', colors: [C.red], on: ['wrinkles', 'glasses'] });
export const envelopes = centred(
  700,
  420,
  ...[-2, 2, -1, 1, 0].flatMap((i): Part[] => {
    // For i = -2 this gives x -230, y 44, turn -36. The list ends with 0, so the middle envelope
    // lies on top.
    const [x, y, turn] = [i * 115, Math.abs(i) * 42 - 40, i * 18];
    return [
      [silhouette(e('red-envelope'), C.yellow), x, y, 274, turn],
      [e('red-envelope'), x, y, 258, turn],
    ];
  }),
);

export const cover = photo(
  '#5f7fc4',
  line('M18 70H282M18 190H282M80 18V244M220 18V244', C.walnut, 9),
  [paperCut, 150, 130, 210],
  [written('福', C.yellow), 150, 130, 140, 180],
);
