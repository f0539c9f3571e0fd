/*
 * Draws a bedroom filled by the bubble at a snorer's nose, and the same room once he has been
 * silenced. bedside and bedroom take the sleeper as a parameter, so the night, the dawn and the
 * cover share one bed.
 */
import {
  type Art,
  art,
  C,
  clip,
  type Doll,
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
  path('M430 640Q500 660 488 716Q480 782 566 768Q512 762 514 716Q520 660 620 580z', '#cdeeff') +
    rect(14, 20, 712, 636, '#cdeeff', 270) +
    rect(30, 34, 680, 606, '#e9f8ff', 258) +
    line('M70 220Q100 120 200 76', C.white, 20),
);
const snorer = doll('uncle', { wear: 'pajamas', mood: 'asleep' });
const silenced = snorer.as({ on: ['plaster', 'mask'] });
/**
 * The clip cuts the sleeper off at y 260, and the blanket, drawn last, hides the cut. The blanket
 * reaches down to h, so h should not fall below 260, the value that the cover uses.
 */
const bedside = (h: number, who = snorer): Art =>
  mix(
    560,
    h,
    rect(0, 0, 560, h, C.walnut, 50),
    rect(20, 20, 520, h - 20, C.wood, 36),
    rect(230, 50, 290, 130, C.mist, 50),
    clip(rect(0, -60, 560, 320, '#000'), put(who, 380, 170, 250)),
    path(`M0 ${h}V190Q200 130 300 176Q420 196 560 170V${h}z`, '#8d7fd6'),
  );
const z = (x: number, y: number, size: number): Part => [word('Z', { color: C.yellow, size }), x, y, undefined, -14];
const bedroom = (wall: string, who: Doll, ...noise: Part[]): Art =>
  mix(
    750,
    1624,
    [room({ ...PHONE, edge: 1300, wall, paper: 'stars' }), 375, 812],
    [bedside(560, who), 470, 1156],
    ...noise,
  );
/**
 * The bubble's drawing is 860 high around y 695, so its round part runs from 285 to 921. The level
 * sets its large character into that space.
 */
export const place = bedroom('#39366e', snorer, [snore, 375, 695], z(650, 880, 46), z(700, 840, 60));
export const dawn = bedroom('#7c7fc4', silenced);
export const sleepless = doll('woman', { hair: 'messy', hat: 'curlers', wear: 'pajamas', arms: ['ear', 'ear'] });
export const hushed = mix(
  400,
  400,
  oval(200, 200, 196, 196, C.mist),
  clip(oval(200, 200, 196, 196, '#000'), put(silenced, 200, 330, 440)),
  [e('muted-speaker'), 336, 70, 120],
);

export const cover = photo(
  '#39366e',
  [bedside(260), 170, 210, 200],
  [snore, 150, 118, 170],
  [written('鼾', C.navy), 150, 102, 120],
  z(50, 60, 40),
  z(254, 80, 30),
);
