/*
 * Draws a late food delivery: the courier, the landing with the bag on it, and the pieces of a
 * till slip. The slip itself carries no print, since the prefab lays the rows over it and puts
 * `dashes` or `barcode` at the foot of the printed ones.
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
  type Part,
  path,
  photo,
  rect,
  room,
  word,
} from '#art/kit/index.ts';

export const courier = doll('man', { hat: ['rider', C.jade], wear: 'courier', colors: [C.jade], mood: 'hot' });

/**
 * The box fills its 60 units of height down to the base, so a stack with steps of 54 lets each box
 * rest on the lid of the one below.
 */
const carton = (color: string): Art =>
  art(180, 60, path('M8 16h164l-12 44H20z', C.paper) + rect(0, 4, 180, 16, color, 6));

/** The thirtieth landing, at midnight. */
export const landing = mix(
  1100,
  1700,
  [
    room({
      w: 1100,
      h: 1700,
      edge: 1440,
      wall: '#4a4880',
      paper: 'plain',
      floor: 'slabs',
      ground: '#37345f',
      skirt: '#2c294d',
    }),
    550,
    850,
  ],
  path('M520 60h60L900 700H200z', 'rgba(255,226,140,0.16)') + oval(550, 60, 70, 26, C.butter),
  rect(496, 434, 108, 62, C.blue, 12),
  [word('30F', { font: 'digits', size: 44, color: C.white }), 550, 464],
  ...[C.red, C.orange, C.leaf].map(
    (color, i): Part => [carton(color), 290 + (i % 2) * 16, 630 - i * 54, 180, i % 2 ? 3 : -2],
  ),
  [e('hamburger'), 296, 464, 70],
  rect(160, 700, 780, 960, '#d9a566', 16) + path('M160 1600l60 60H160zM940 1600l-60 60h60z', dark(0.15)),
  oval(790, 1580, 70, 40, dark(0.1)),
);

/** Printed on the bag. */
export const promise = word('好吃不胖', { size: 70, color: C.walnut });

/** A till slip, stapled to the bag. */
export const receipt = art(
  700,
  890,
  path(`M0 12${many(25, () => 'l14-12l14 12')}V878${many(25, () => 'l-14 12l-14-12')}z`, C.white) +
    line('M320 18h60', C.steel, 6),
);
export const dashes = art(660, 8, line('M4 4H656', C.steel, 4, { 'stroke-dasharray': '14 12' }));
/**
 * The widths run through 3, 4, 7 and 5 by the squares modulo 7. The last bar starts at 408 and is
 * 4 wide, so it stays inside the 420.
 */
export const barcode = art(
  420,
  70,
  many(35, (i) => rect(i * 12, 0, 3 + ((i * i) % 7), 70, C.ink)),
);

export const cover = photo(
  C.navy,
  [e('crescent-moon'), 240, 60, 56],
  [courier, 100, 180, 190],
  [carton(C.red), 220, 220, 110],
  [carton(C.leaf), 224, 186, 110],
  [e('hamburger'), 222, 140, 70],
);
