import {
  art,
  C,
  clip,
  doll,
  emoji as e,
  line,
  mix,
  oval,
  type Part,
  PHONE,
  path,
  photo,
  put,
  rect,
  room,
  word,
  written,
} from '#art/kit/index.ts';

// ---- The bubble at a snorer's nose has grown as large as the bedroom
const snore = art(
  740,
  860,
  path('M420 640Q480 660 476 690Q480 716 516 720Q500 700 510 670Q540 620 610 580z', '#cdeeff') +
    rect(14, 20, 712, 636, '#cdeeff', 270) +
    rect(30, 34, 680, 606, '#e9f8ff', 258) +
    line('M70 220Q100 120 200 76', C.white, 20),
);
const snorer = doll('uncle', { wear: 'pajamas', mood: 'asleep' });
const bedside = mix(
  560,
  260,
  rect(0, 0, 560, 260, C.walnut, 50),
  rect(20, 20, 520, 240, C.wood, 36),
  rect(230, 50, 290, 130, C.mist, 50),
  clip(rect(0, -60, 560, 320, '#000'), put(snorer, 380, 170, 250)),
  path('M0 260V190Q200 130 300 176Q420 196 560 170V260z', '#8d7fd6'),
);
const z = (x: number, y: number, size: number): Part => [word('Z', { color: C.yellow, size }), x, y, undefined, -14];
export const place = mix(
  750,
  1624,
  [room({ ...PHONE, edge: 1300, wall: '#39366e', paper: 'stars' }), 375, 812],
  [bedside, 470, 1006],
  [snore, 375, 695],
  z(650, 880, 46),
  z(700, 840, 60),
);
export const sleepless = doll('woman', { hair: 'messy', hat: 'curlers', wear: 'pajamas', arms: ['ear', 'ear'] });
export const hushed = mix(
  400,
  400,
  oval(200, 200, 196, 196, C.mist),
  clip(oval(200, 200, 196, 196, '#000'), put(snorer.as({ on: ['plaster', 'mask'] }), 200, 330, 440)),
  [e('muted-speaker'), 336, 70, 120],
);

export const cover = photo(
  '#39366e',
  [bedside, 170, 210, 200],
  [snore, 150, 118, 170],
  [written('鼾', C.navy), 150, 102, 120],
  z(50, 60, 40),
  z(254, 80, 30),
);
