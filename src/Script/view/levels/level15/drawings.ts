import {
  art,
  books,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  mix,
  oval,
  type Part,
  photo,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

export const teacher = doll('woman', {
  hair: 'bun',
  wear: 'suit',
  colors: [C.wine, C.white],
  on: ['glasses'],
  arms: ['hip', 'head'],
  mood: 'speechless',
});
const yellow = art(60, 60, oval(30, 30, 30, 30, C.yellow));
export const pictures = [
  e('red-apple'),
  e('check-mark-button'),
  e('bug'),
  e('woman-teacher-light'),
  yellow,
  e('fountain-pen'),
  e('tangerine'),
  e('thumbs-up-light'),
];

const chalked = (words: string, y: number): Part => [
  word(words, { font: 'digits', size: 62, color: light(0.3) }),
  375,
  y,
];
/** The blackboard in its frame, and the teacher's desk below it. */
export const classroom = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#f3dfb8'),
  rect(-96, -63, 942, 1310, C.wood),
  rect(-74, -63, 898, 1288, '#2f6b55'),
  chalked('Aa', 470),
  chalked('Bb', 690),
  chalked('Cc', 910),
  chalked('Dd', 1130),
  rect(-110, 1222, 970, 22, C.oak, 6),
  rect(-110, 1244, 970, 8, dark(0.15)),
  rect(500, 1212, 50, 10, C.white, 4) + rect(566, 1212, 34, 10, C.pink, 4) + rect(640, 1200, 70, 22, C.navy, 5),
  rect(-125, 1430, 1000, 257, '#c98a4b'),
  rect(-125, 1420, 1000, 20, '#e0a868'),
  line('M-125 1500H875M-125 1580H875', dark(0.1), 5),
  stand(books(150, 3), 420, 1424),
  stand(e('red-apple'), 540, 1424, 54),
  stand(e('globe-showing-asia-australia'), 650, 1424, 90),
);

export const cover = photo(
  '#2f6b55',
  [word('ABC', { color: C.white, size: 64, font: 'digits' }), 196, 74],
  [word('零分', { color: C.pink, size: 50 }), 214, 150, 96, -8],
  rect(18, 206, 264, 40, C.oak),
  [teacher, 90, 180, 170],
);
