/*
 * Draws the emperor, his bedchamber and the silk scroll that carries the edict. The scroll's ruled
 * lines and the exported column measures share a spacing of 85, so the text stands between the
 * lines as long as both change together.
 */
import {
  C,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  pillow,
  rect,
  room,
  stand,
  word,
} from '#art/kit/index.ts';

/**
 * Drawn sleepy; the cover and the reader each give him another mood.
 */
export const emperor = doll('uncle', { hat: 'emperor', on: ['wisps'], wear: 'emperor', mood: 'sleepy' });

/** The imperial bed, where even the rooster sleeps late. */
export const bedchamber = mix(
  1100,
  1700,
  [
    room({ w: 1100, h: 1700, edge: 1480, wall: '#8f2330', paper: 'flowers', floor: 'carpet', ground: '#5e1a2a' }),
    550,
    850,
  ],
  rect(0, 0, 1100, 150, '#e8a317') + many(11, (i) => oval(50 + i * 100, 150, 50, 40, '#e8a317')),
  path('M0 150H330Q300 420 200 560V1500H0zM1100 150H770Q800 420 900 560V1500H1100z', '#e8a317'),
  stand(pillow(C.yellow), 790, 670, 330),
  [e('rooster'), 263, 582, 146, 0, true],
  [e('zzz'), 306, 478, 58],
  [e('poultry-leg'), 320, 1600, 100],
  [e('teapot'), 800, 1590, 130],
);

/** Where its columns stand. */
export const COLUMNS = { right: 297.5, top: 78, across: 85, down: 88 };
/**
 * The pale rod is 750 wide and the wooden roll 698, so the rod sticks out 26 at either end. At y =
 * 840 the roll ends exactly at the silk's height of 880.
 */
const roller = (y: number): string =>
  rect(0, y + 6, 750, 28, C.mint, 14) + rect(26, y, 698, 40, C.walnut, 12) + rect(26, y + 6, 698, 8, light(0.2));
/** Yellow silk between two rollers. */
export const silk = mix(
  750,
  880,
  rect(20, 20, 710, 840, '#f2b632') + rect(32, 70, 686, 740, '#ffe9a6', 6),
  line(
    many(7, (i) => `M${120 + i * 85} 84v712`),
    '#f0cd6e',
    3,
  ),
  many(14, (i) => [56, 826].map((y) => line(`M${52 + i * 47} ${y}q10-16 20 0t20 0`, '#c9821a', 4)).join('')),
  roller(0) + roller(840),
  rect(556, 672, 62, 116, C.red, 8),
  [word('御玺', { font: 'brush', size: 48, color: C.butter, vertical: true }), 587, 730],
);

export const cover = photo(C.wine, [emperor.as({ mood: 'asleep' }), 120, 180, 200], [e('scroll'), 228, 180, 110, 12]);
