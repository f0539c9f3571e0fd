import { C, doll, emoji as e, mix, PHONE, photo, plaque, rect, room } from '#art/kit/index.ts';

export const teller = doll('grandpa', {
  hat: 'mandarin',
  on: ['glasses', 'beard'],
  wear: 'tang',
  colors: [C.navy],
  arms: ['raise', 'hip'],
  holds: { left: 'paperFan' },
  mood: 'proud',
});
export const sign = plaque('聚义厅');
export const teahouse = mix(
  750,
  1624,
  [room({ ...PHONE, wall: '#f0d49c' }), 375, 812],
  rect(-125, 640, 1000, 1047, '#b06a3c'),
  rect(-125, 640, 1000, 18, '#d08a55'),
);

export const cover = photo(
  C.butter,
  [plaque('聚义厅'), 200, 58, 130],
  [teller, 110, 180, 180],
  rect(18, 206, 264, 40, '#b06a3c'),
  [e('teapot'), 226, 178, 72],
);
