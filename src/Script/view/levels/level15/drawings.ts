import { art, C, doll, emoji as e, oval, photo, rect, word } from '#art/kit/index.ts';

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

export const cover = photo(
  '#2f6b55',
  [word('ABC', { color: C.white, size: 64, font: 'digits' }), 196, 74],
  [word('零分', { color: C.pink, size: 50 }), 214, 150, 96, -8],
  rect(18, 206, 264, 40, C.oak),
  [teacher, 90, 180, 170],
);
