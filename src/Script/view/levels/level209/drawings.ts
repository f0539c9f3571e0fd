/*
 * Draws the night sky with its observatory, the astronomer who stands before it, and the cover.
 * The scenery is painted from back to front: sky, stars, far hill, buildings, near hill.
 */
import { C, dice, doll, emoji as e, light, line, many, mix, move, oval, path, photo, rect } from '#art/kit/index.ts';

export const astronomer = doll('uncle', {
  hair: 'afro',
  hairColor: C.silver,
  on: ['glasses'],
  wear: 'doctor',
  arms: ['raise', 'hip'],
  holds: { left: 'magnifier' },
  mood: 'surprised',
});

/**
 * Each call starts its own dice from the same number, so the cover does not shift the stars of the
 * scenery. The radius runs through 1.5, 2.5 and 3.5, and the first of every four stars is yellow.
 */
const stars = (count: number, w: number, h: number): string => {
  const next = dice(209);
  return many(count, (i) =>
    oval(Math.round(next() * w), Math.round(next() * h), 1.5 + (i % 3), 1.5 + (i % 3), i % 4 ? light(0.7) : C.yellow),
  );
};
/**
 * The telescope is painted first, so that the dome covers its lower end.
 */
const dome = mix(
  240,
  220,
  line('M130 90L44 22', C.white, 34),
  line('M52 28L34 14', C.amber, 42),
  path('M30 150a100 100 0 0 1 200 0z', '#cfd6f2'),
  path('M70 70Q88 56 108 52Q92 100 96 150H62Q58 106 70 70z', C.night),
  rect(22, 146, 216, 74, '#8f9bd0', 6),
  many(4, (i) => rect(44 + i * 48, 166, 26, 30, C.yellow, 5)),
);
/** Somebody has come for the cow. */
const abduction = mix(
  150,
  200,
  path('M56 50h38l46 150H10z', 'rgba(190,255,170,0.35)'),
  [e('cow'), 76, 140, 64, -24],
  [e('flying-saucer'), 75, 44, 104],
);
/**
 * The sky reaches 125 beyond each side and 63 beyond the top and bottom of the 750 by 1624
 * picture. The field of stars is moved to match, and spans -105 to 855 across.
 */
export const observatory = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#1d2259'),
  path('M-125 390Q300 330 875 -70V150Q360 460 -125 540z', light(0.06)),
  path('M-125 430Q320 370 875 10V80Q350 420 -125 490z', light(0.07)),
  move(stars(190, 960, 660), -105, -43),
  [e('full-moon-face'), 70, 350, 84],
  path('M-125 660Q160 560 340 630T875 540V1687H-125z', '#2b4a6e'),
  [abduction, 470, 464, 130],
  [dome, 620, 500, 240],
  path('M-125 710Q380 620 875 670V1687H-125z', '#1f3552'),
);

export const cover = photo(
  '#1d2259',
  stars(40, 300, 200),
  oval(150, 260, 200, 56, '#2b4a6e'),
  [astronomer, 104, 176, 170],
  [e('telescope'), 220, 176, 110],
  [e('ringed-planet'), 232, 66, 66],
);
