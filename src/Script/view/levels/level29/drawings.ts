import {
  art,
  C,
  clip,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  type Mood,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

const broker = (mood: Mood) =>
  doll('uncle', {
    hat: 'mandarin',
    on: ['wisps', 'monocle'],
    wear: 'tang',
    colors: [C.plum],
    arms: ['raise', 'hip'],
    holds: { left: 'magnifier' },
    mood,
  });
const pawnbroker = broker('suspicious');

const COUNTER = 720;
/** His head in the same place, which lies on his other one: 250 x 300. */
export const amazed = mix(250, 300, clip(rect(62, 0, 188, 186, '#000'), put(broker('surprised'), 125, 170, 250)));
/** With its ticket. */
const pledge = (name: EmojiName, x: number, y: number, width = 88): string =>
  put(e(name), x, y, width) + rect(x + 18, y + 18, 20, 36, C.butter, 3) + oval(x + 28, y + 26, 3, 3, C.red);
/** The highest shelf. */
export const shelf = art(
  750,
  94,
  (['amphora', 'crown', 'teapot', 'scroll', 'violin'] as const)
    .map((name, i) => pledge(name, 90 + i * 142, 40, 64))
    .join('') + rect(0, 71, 750, 12, C.oak),
);
const emblem = mix(160, 160, oval(80, 80, 80, 80, C.amber), oval(80, 80, 70, 70, '#a82a2a'), [
  word('当', { font: 'brush', size: 110, color: C.butter }),
  80,
  80,
]);
export const pawnshop = mix(
  750,
  1624,
  rect(-130, 0, 1010, COUNTER, '#4a2f3c'),
  many(20, (i) => rect(i * 52 - 126, 130, 10, COUNTER, dark(0.25))),
  oval(375, 500, 150, 150, '#6b4650'),
  pledge('mantelpiece-clock', 70, 366) + pledge('running-shoe', 174, 366),
  pledge('ring', 70, 506) + pledge('radio', 174, 506),
  rect(0, 408, 230, 14, C.oak),
  rect(0, 548, 230, 14, C.oak),
  [emblem, 560, 356, 110],
  [pawnbroker, 632, 590, 250],
  rect(-130, COUNTER, 1010, 974, '#8a4a2c'),
  rect(-130, COUNTER, 1010, 22, '#c07a45'),
  rect(16, 856, 718, 630, C.amber, 30),
  rect(24, 864, 702, 614, '#1f5c50', 24),
  many(5, (i) => put(e('coin'), 80 + i * 34, 1560 + (i % 2) * 18, 54)),
  [e('abacus'), 620, 1566, 130, 8],
);
/** A brass scale with a cushion for a pan, and the ticket that hangs from it. */
export const scale = mix(
  480,
  290,
  path('M210 40h60l24 80H186z', '#c98d1e'),
  rect(70, 44, 340, 18, C.amber, 9),
  path('M84 6Q240 22 396 6Q384 26 400 46H80Q96 26 84 6z', C.wine),
  rect(10, 110, 460, 170, '#c98d1e', 22),
  rect(26, 124, 428, 142, C.paper, 8),
  rect(34, 132, 412, 126, 'none', 4, { stroke: C.red, 'stroke-width': 3 }),
  [word('掌 柜 估 价', { font: 'brush', size: 28, color: C.red }), 240, 156],
);
export const hourglass = mix(
  240,
  240,
  [e('hourglass-not-done'), 120, 124, 220],
  [e('sparkles'), 204, 60, 70],
  [e('sparkles'), 34, 150, 56],
);

export const cover = photo(
  '#4a2f3c',
  [emblem, 226, 76, 84],
  [pawnbroker, 116, 176, 176],
  rect(18, 206, 264, 40, '#8a4a2c'),
  [e('amphora'), 226, 176, 80],
);
