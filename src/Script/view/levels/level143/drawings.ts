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
  path('M420 700Q500 740 500 790Q510 826 556 832Q526 810 532 770Q540 700 610 640z', '#cdeeff') +
    rect(14, 20, 712, 690, '#cdeeff', 290) +
    rect(30, 34, 680, 660, '#e9f8ff', 278) +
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
  [room({ w: 750, h: 1624, edge: 1300, wall: '#39366e', paper: 'stars' }), 375, 812],
  [e('crescent-moon'), 80, 280, 110],
  [e('glowing-star'), 690, 290, 64, 18],
  [bedside, 470, 1060],
  [snore, 375, 695],
  z(690, 950, 50),
  z(716, 896, 64),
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
