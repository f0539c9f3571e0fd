import { C, doll, emoji as e, mix, photo, place, rect, word } from '#art/kit/index.ts';

export const train = mix(
  750,
  1624,
  [place('train', { w: 1740, h: 1624, light: 'night' }), 375, 812],
  rect(0, 0, 750, 1624, 'rgba(40,32,70,0.35)'),
);
export const stranger = doll('man', {
  wear: 'hoodie',
  colors: [C.jade, C.white],
  arms: ['shrug', 'shrug'],
  mood: 'dizzy',
});
export const pictures = [
  e('thinking-face'),
  e('relieved-face'),
  e('ok-hand-light'),
  e('cooked-rice'),
  e('money-with-wings'),
  e('busts-in-silhouette'),
  e('high-voltage'),
  e('dashing-away'),
];

export const cover = photo(
  C.navy,
  rect(150, 96, 120, 84, '#8f9fd8', 16),
  [e('crescent-moon'), 236, 128, 40],
  [stranger, 110, 196, 190],
  [word('嘎哈？', { color: C.yellow, size: 60 }), 204, 60, 150, 6],
);
