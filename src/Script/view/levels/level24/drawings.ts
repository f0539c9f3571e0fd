import {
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
  plaque,
  rect,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

export const comic = doll('uncle', {
  build: 'stout',
  hair: 'crew',
  wear: 'robe',
  colors: ['#5f7fb0'],
  arms: ['hip', 'raise'],
  holds: { right: 'paperFan' },
  mood: 'cheeky',
});
export const papers = ['#fff1d0', '#ffe3dc'] as const;
export const pictures = [
  e('repeat-button'),
  e('chart-decreasing'),
  e('smiling-face-with-horns'),
  e('smiling-face-with-halo'),
  e('heart-with-arrow'),
  e('wastebasket'),
  e('smiling-face-with-sunglasses'),
  e('thumbs-up'),
];

const listener = (x: number, who: 'grandpa' | 'aunt' | 'man' | 'girl'): Part => [
  doll(who, { facing: 'back' }),
  x,
  1616,
  140,
];
const drape =
  path('M0 0H150Q140 260 40 420L70 1330H0z', '#b3202f') + line('M40 0Q50 250 20 400M96 0Q90 240 30 410', dark(0.18), 8);
const table = mix(
  240,
  130,
  rect(10, 14, 220, 116, C.red),
  rect(0, 0, 240, 26, C.wine, 6),
  line('M14 124H226', C.yellow, 10),
  [word('说学逗唱', { font: 'brush', size: 46, color: C.yellow }), 120, 72],
);

export const motto = plaque('笑口常开');
/** The stage of a teahouse, over the heads of the first row. */
export const teahouse = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#1f5c58'),
  oval(375, 800, 330, 430, '#2b7a70'),
  oval(375, 800, 300, 400, 'none', { stroke: '#d9b36c', 'stroke-width': 6 }),
  rect(-125, 1330, 1000, 357, '#c98a4b'),
  line('M-125 1380H875M-125 1440H875', dark(0.12), 4),
  rect(-125, 1510, 1000, 177, '#4a2530'),
  rect(-125, -63, 130, 1393, '#b3202f') + rect(745, -63, 130, 1393, '#b3202f'),
  drape,
  [art(750, 1330, drape), 375, 665, 750, 0, true],
  rect(-125, -63, 1000, 70, '#d42f3c'),
  many(8, (i) => oval(-63 + i * 125, 0, 78, 60, '#d42f3c')),
  stand(table, 410, 1490, 200),
  [e('teapot'), 450, 1364, 50],
  line('M620 1480V1410M596 1482h48', C.ink, 7),
  [e('microphone'), 624, 1400, 56],
  [tag('堵车中', C.navy, { color: C.white }), 620, 1446, 110, -6],
  listener(270, 'grandpa'),
  listener(410, 'aunt'),
  listener(550, 'man'),
  listener(680, 'girl'),
);

export const cover = photo(
  '#2b7a70',
  [comic, 150, 140, 150],
  [table, 150, 216, 150],
  [e('red-paper-lantern'), 52, 62, 60],
  [e('red-paper-lantern'), 248, 62, 60],
);
