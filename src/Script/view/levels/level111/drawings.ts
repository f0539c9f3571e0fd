/*
 * Draws the old god who reads the remarks, the sky behind the board and the cover. In the sky the
 * order of layers counts: the violet ground covers the lower part of the scenery from 845 down,
 * and the clouds drawn after it lie across that edge. It also reaches 125 past both sides.
 */
import { C, cloud, doll, emoji as e, mix, photo, place, rect } from '#art/kit/index.ts';

/** The god of the place: he has seen them all pass, and hidden from most. */
export const earthGod = doll('grandpa', {
  hat: 'official',
  on: ['beard'],
  wear: 'official',
  arms: ['hip', 'hold'],
  holds: { right: 'cane' },
  mood: 'smug',
});
export const heaven = mix(
  750,
  1624,
  [place('heaven', { w: 750, h: 1286, around: [125, 0] }), 375, 548],
  rect(-125, 845, 1000, 842, '#c9b6ec'),
  [cloud(), 130, 720, 420],
  [cloud(), 520, 730, 560],
  [cloud(), -90, 800, 330],
  [cloud(), 850, 790, 360],
  [cloud('#e4d8fa'), 120, 1300, 520],
  [cloud('#e4d8fa'), 640, 1500, 460],
);

export const cover = photo(
  C.lilac,
  [earthGod, 120, 176, 180],
  [e('page-with-curl'), 226, 76, 60, 20],
  [e('page-with-curl'), 236, 146, 48, -24],
  [cloud(), 150, 250, 300],
);
