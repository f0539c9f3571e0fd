/*
 * Draws the hallway, the wife, the clipboard with its ruled line, and the cover. The husband is
 * built once and placed in both the hall and the cover, so changing his look alters both.
 */
import { art, C, doll, emoji as e, line, mix, oval, type Part, photo, rect, room } from '#art/kit/index.ts';

export const wife = doll('woman', {
  hair: 'wavy',
  hat: 'curlers',
  wear: 'apron',
  mood: 'suspicious',
  arms: ['down', 'raise'],
  holds: { right: 'rollingPin' },
});
/**
 * Both arms are behind him, which lets the fish in the hall read as hidden: it is laid down before
 * him and he partly covers it.
 */
const husband = doll('man', { wear: 'vest', hat: 'straw', mood: 'nervous', arms: ['behind', 'behind'] });

/** He has just come in, with something long behind his back. */
export const hall = mix(
  1100,
  1700,
  [room({ w: 1100, h: 1700, edge: 1430, wall: '#d9ecc3', paper: 'dots' }), 550, 850],
  rect(640, 290, 300, 500, C.walnut, 12) + rect(660, 310, 260, 460, C.sky),
  line('M790 660L660 410', C.navy, 9) + line('M660 410q-40 20-44 90', C.steel, 3),
  [e('fish'), 650, 520, 84, 20],
  [husband, 800, 600, 220],
  [e('leafy-green'), 260, 1590, 150, -20],
  [e('melon'), 420, 1600, 130],
  [e('kiwi-fruit'), 550, 1620, 80],
  ...[700, 770, 840].map((x): Part => [e('beer-mug'), x, 1610, 100]),
);

/** The clipboard on which the list lies. */
export const clipboard = art(
  740,
  920,
  rect(0, 26, 740, 894, C.wood, 26) +
    rect(20, 48, 700, 852, C.paper, 8) +
    rect(290, 18, 160, 40, C.silver, 14) +
    oval(370, 20, 26, 20, C.silver) +
    oval(370, 18, 9, 8, C.wood),
);
/**
 * The stroke is 4 thick around y 3, so it fills 1 to 5 and stays inside the height of 6.
 */
export const rule = art(660, 6, line('M3 3H657', '#bcd9ee', 4));

export const cover = photo(
  C.mint,
  [husband, 96, 176, 180],
  [e('shopping-cart'), 212, 184, 120],
  [e('leafy-green'), 212, 130, 70],
);
