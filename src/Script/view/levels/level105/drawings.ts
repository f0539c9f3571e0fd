/*
 * Composes the teahouse level's pictures once, when the module loads, from kit pieces. The cover
 * reuses the teller and adds a smaller sign and a teapot, with a brown strip painted after the
 * teller so that it lies in front like a table top.
 */
import { C, couplet, doll, emoji as e, mix, oval, PHONE, path, photo, plaque, rect, room } from '#art/kit/index.ts';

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
/**
 * The brown floor spills 125 past each side of the 750 wide canvas.
 */
export const teahouse = mix(
  750,
  1624,
  [room({ ...PHONE, wall: '#f0d49c' }), 375, 812],
  rect(-125, 640, 1000, 1047, '#b06a3c'),
  rect(-125, 640, 1000, 18, '#d08a55'),
);

/** They hang where a long phone has room. */
export const scrolls = mix(
  640,
  230,
  [couplet('说来话长', '#e3b774'), 60, 115, 56],
  rect(150, 16, 340, 198, '#e3b774', 6) + rect(166, 32, 308, 166, '#fbf0d6', 4),
  path('M166 176L240 90L290 150L350 70L474 180V198H166z', '#b9c7b4') + oval(430, 74, 20, 20, C.red),
  [couplet('长话短说', '#e3b774'), 580, 115, 56],
);

export const cover = photo(
  C.butter,
  [plaque('聚义厅'), 200, 58, 130],
  [teller, 110, 180, 180],
  rect(18, 206, 264, 40, '#b06a3c'),
  [e('teapot'), 226, 178, 72],
);
