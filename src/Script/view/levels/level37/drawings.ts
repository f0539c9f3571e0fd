/*
 * Draws the beach, the torn sailcloth that carries the letter, the teacher and the castaway. The
 * shore is painted twice, first in white and then as sand 20 to 30 lower, which leaves a strip of
 * foam. The sailcloth's ragged edges have to add up: ten teeth of 40 + 33 make its width of 730,
 * and each tooth returns to the height where it began.
 */
import {
  art,
  C,
  cloud,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  stand,
} from '#art/kit/index.ts';

export const teacher = doll('aunt', {
  hat: 'straw',
  on: ['glasses'],
  wear: 'flowery',
  arms: ['down', 'raise'],
  holds: { right: 'pencil' },
});
/**
 * Stands small on the island and larger on the cover.
 */
const castaway = doll('man', { hair: 'messy', on: ['beard'], wear: 'rags', mood: 'cry', arms: ['cheer', 'cheer'] });

const bottle = art(
  240,
  90,
  path('M30 4H140Q170 4 184 30H226V60H184Q170 86 140 86H30Q2 86 2 45T30 4', '#5cc9a7') +
    rect(220, 24, 16, 42, '#3aa886', 6) +
    line('M32 22H130', light(0.7), 8),
);
/**
 * Six ripples, 190 apart. The rows start at 40 and at 130, nearly half a step from each other, so
 * that the ripples do not line up in columns.
 */
const waves = (y: number, shift: number): string =>
  line(
    many(6, (i) => `M${shift + i * 190} ${y}q16-14 32 0t32 0`),
    light(0.6),
    5,
  );

/** The island is within shouting distance of the beach. */
export const beach = mix(
  1100,
  1700,
  rect(0, 0, 1100, 520, '#9fe0ff') + oval(820, 110, 100, 100, light(0.3)) + oval(820, 110, 66, 66, '#ffe680'),
  [cloud(), 330, 130, 220],
  [cloud(), 600, 190, 130],
  rect(0, 470, 1100, 1100, '#27b4d8') + waves(500, 40) + waves(560, 130),
  oval(830, 566, 124, 26, light(0.5)) + path('M720 566Q830 496 940 566Q830 586 720 566', '#ffe2a0'),
  stand(e('palm-tree'), 880, 552, 140),
  stand(castaway, 800, 564, 96),
  path('M0 560Q300 560 520 640T1100 760V1700H0z', C.white),
  path('M0 580Q300 580 520 664T1100 790V1700H0z', '#f7d794'),
  many(40, (i) => oval((i * 173) % 1100, 1500 + ((i * 61) % 200), 4, 3, '#dcb265')),
  [bottle, 400, 1580, 260, -10],
  rect(560, 1566, 44, 32, C.oak, 8),
  [e('spiral-shell'), 790, 1590, 90, 20],
);

/** Torn from a sail, and wet at the corners. */
export const sailcloth = art(
  730,
  900,
  path(
    `M0 10${many(10, (i) => `l40 ${-6 - (i % 3) * 2}l33 ${6 + (i % 3) * 2}`)}V884${many(10, (i) => `l-30 ${8 + (i % 3) * 4}l-43 ${-8 - (i % 3) * 4}`)}z`,
    '#fff6df',
  ) +
    path('M730 12H560Q590 110 730 150zM0 700Q130 730 150 880H0z', '#f1e3bd') +
    line('M14 270H716M14 590H716', '#e6d3a6', 4, { 'stroke-dasharray': '14 12' }),
);

export const cover = photo(
  '#27b4d8',
  oval(150, 236, 130, 50, '#ffe2a0'),
  stand(e('palm-tree'), 214, 210, 150),
  stand(castaway, 116, 232, 130),
);
