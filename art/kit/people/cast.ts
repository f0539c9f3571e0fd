/** People and odd things that come back in many screens and levels. */

import { art, C, cut, emoji, line, mix, oval, path, rect } from '../svg.ts';
import { doll } from './doll.ts';

/** The girl who finds everything. */
export const girl = doll('girl', { hair: 'buns', wear: 'frock', build: 'adult', colors: [C.red, C.wine, C.navy] });
/**
 * A changed copy: `as` spreads the girl's look into a new doll and leaves `girl` itself alone, so
 * new hair or clothes for her show up here too.
 */
export const winner = girl.as({ arms: ['cheer', 'cheer'], mood: 'happy' });
/**
 * Drawn around (0, 0), so whoever uses it has to move it into a box. The heroine moves it by 44
 * each way, which brings the end of the handle from (55, 69) to (99, 113), just within her 100 by
 * 120. The ring comes after the eye and covers its edge.
 */
const lens =
  oval(0, 0, 42, 42, '#c9f0ff') +
  oval(-2, 2, 20, 26, C.ink) +
  oval(5, -9, 7, 9, C.white) +
  `<circle cx="0" cy="0" r="42" fill="none" stroke="${C.navy}" stroke-width="10"/>` +
  line('M31 33l24 36', C.navy, 14) +
  line('M-28-14q3-12 13-18', C.white, 6);
/** Looking through her glass: the cover of the album. */
export const heroine = girl.as({
  arms: ['hip', 'peer'],
  holds: { right: [art(100, 120, `<g transform="translate(44 44)">${lens}</g>`), 100, 0, 0.92, 0.95] },
});

export const scholar = doll('man', { hair: 'topknot', hat: 'scholar', wear: 'robe' });
export const ghostBride = doll('ghost', { hat: 'phoenix', wear: 'ghost', arms: ['reach', 'reach'] });
export const granny = doll('granny', { wear: 'apron', colors: [C.violet, C.navy, C.red] });
export const boss = doll('uncle', { wear: 'suit', on: ['moustache'], mood: 'smug' });
export const landlady = doll('aunt', { hat: 'curlers', wear: 'pajamas', arms: ['hip', 'point'], mood: 'angry' });
export const nerd = doll('man', { hair: 'bowl', on: ['glasses'], wear: 'checked' });
export const monk = doll('man', { hair: 'bald', hat: 'monk', wear: 'monk', arms: ['pray', 'pray'] });
/**
 * Shared by the hair and the pieces around the face, so that they match.
 */
const FUR = '#c98232';
/**
 * Adds the mirror image across x = 0: an ear at x = 76 also appears at -76. Pieces that are
 * already in the middle stay outside the call, or they would be drawn twice.
 */
const both = (svg: string): string => `${svg}<g transform="scale(-1 1)">${svg}</g>`;
/** The monkey king: a doll's hair, and what is drawn around the middle of its face. */
export const monkeyKing = {
  hair: { hair: 'spiky', hairColor: FUR },
  head:
    both(oval(76, 8, 22, 25, FUR) + oval(78, 8, 12, 15, C.blush)) +
    cut(both(oval(25, -2, 31, 38, '#000')) + oval(0, 40, 46, 36, '#000'), oval(0, -2, 68, 76, FUR)) +
    line('M-66-42Q-34-58-8-52q8-14-6-16M66-42Q34-58 8-52q-8-14 6-16', C.yellow, 10),
} as const;
/**
 * Arms are listed left first, so the sword goes to the arm that shows.
 */
export const taoist = doll('man', {
  hair: 'topknot',
  hat: 'taoist',
  on: ['wisps'],
  wear: 'taoist',
  arms: ['down', 'show'],
  holds: { right: 'sword' },
});

/** The cat who reads the paper. */
export const readingCat = mix(
  220,
  200,
  [emoji('cat-face'), 110, 70, 150],
  [emoji('sunglasses'), 110, 74, 110],
  [emoji('rolled-up-newspaper'), 110, 160, 130, 40],
);

/**
 * A fixed row for `mix`; `as const` keeps it a tuple instead of a loose array.
 */
const bulb = (x: number, y: number, turn: number) => [emoji('light-bulb'), x, y, 66, turn] as const;
/**
 * Each bulb sits a little beyond the end of a branch and leans outwards with it: the left branch
 * ends at (52, 104), its bulb is at (40, 84), turned by -30.
 */
export const bulbTree = mix(
  200,
  300,
  path('M52 214h96l-12 78q-36 14-72 0z', C.orange),
  rect(42, 200, 116, 28, C.red, 10),
  line('M100 210V90M100 160L52 104M100 150L150 96', C.green, 12),
  [...bulb(100, 50, 0)],
  [...bulb(40, 84, -30)],
  [...bulb(162, 78, 30)],
);
/**
 * The legs come first, so that the pot covers their tops.
 */
export const teapot = mix(
  200,
  210,
  [emoji('leg-light'), 70, 160, 70],
  [emoji('leg-light'), 126, 160, 70],
  [emoji('teapot'), 100, 80, 180],
);
export const bananaPhone = mix(180, 170, [emoji('telephone'), 90, 100, 150], [emoji('banana'), 90, 50, 150, 46]);
