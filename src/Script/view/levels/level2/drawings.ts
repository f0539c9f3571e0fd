/*
 * Draws the bedroom, the poet and the pictures that stand for phrases of the poem. Pieces are
 * plain values built from the art kit; the prefab places and scales them.
 */
import {
  art,
  bubble,
  C,
  clip,
  doll,
  emoji as e,
  flip,
  glow,
  light,
  many,
  mix,
  oval,
  path,
  put,
  room,
} from '#art/kit/index.ts';
import type { Art } from '#art/prefab/index.ts';

// ---- A bedroom at night
export const walls = room({
  w: 1100,
  h: 1820,
  edge: 890,
  wall: '#5b5a94',
  paper: 'dots',
  floor: 'planks',
  ground: '#8d6a86',
  skirt: '#48406f',
});
/**
 * Serves both as the visible pane and as the clip for the stars. The spread is by remainders, so
 * it is the same each time; the star for i = 0, at 40, 36, falls outside the circle and is cut
 * away.
 */
const glass = oval(130, 130, 112, 112, '#241c4c');
export const moonWindow = mix(
  260,
  260,
  oval(130, 130, 130, 130, C.walnut),
  glass,
  clip(
    glass,
    many(12, (i) => oval(40 + ((i * 53) % 180), 36 + ((i * 37) % 190), 3, 3, light(0.8))),
  ),
);
export const libai = doll('man', {
  hair: 'topknot',
  hat: 'scholar',
  on: ['wisps'],
  wear: 'robe',
  colors: [C.white, C.blue, C.navy],
  arms: ['hip', 'show'],
  mood: 'bored',
});

// ---- What the phrases look like
/** It begins at the window's rim. */
export const beam = art(420, 330, path('M306 75A110 110 0 0 0 410 147L250 330H0z', 'rgba(255,240,170,0.42)'));
export const frost = mix(
  330,
  90,
  oval(165, 50, 160, 36, 'rgba(232,246,255,0.9)'),
  [e('snowflake'), 70, 44, 44],
  [e('snowflake'), 165, 54, 54],
  [e('snowflake'), 258, 42, 40],
);
export const dream = (what: Art) =>
  mix(200, 190, [flip(bubble('think', 190, 140)), 100, 92, 190], [what, 100, 72, 108]);
const rider = doll('man', { hat: 'rider', wear: 'courier', mood: 'happy' });
/**
 * The round clip makes this a view through the window: placed 182 wide, its radius is 112 * 182 /
 * 230, about 89, just inside the 90 of the glass in a window 210 wide.
 */
export const knock = art(
  230,
  230,
  clip(oval(115, 115, 112, 112, '#000'), put(rider, 120, 218, 240) + put(e('takeout-box'), 44, 176, 84)),
);
/** In his raised hand, with his fingers on it. */
export const phone = mix(
  170,
  170,
  glow(85, 70, 84),
  [e('mobile-phone'), 88, 64, 84, 14],
  many(3, (i) => oval(92 + i * 2, 76 + i * 13, 13, 8, C.skin)),
);
