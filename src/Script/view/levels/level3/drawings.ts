/*
 * Draws the meadow, the boy, the goose and one picture for nearly every phrase that can be put
 * into the poem. Pond, ripples, feet and notes belong to the poem; pot, potatoes and peppers
 * belong to the dinner. The pictures are plain values without state, and the prefab gives them
 * their names and places.
 */
import {
  art,
  C,
  cut,
  doll,
  emoji as e,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  rect,
  stand,
  tree,
} from '#art/kit/index.ts';

export const meadow = mix(
  1100,
  1820,
  [land({ w: 1100, h: 1820, edge: 760, far: 'hills' }), 550, 910],
  rect(0, 1000, 1100, 820, '#b5dd7f'), // no flower shows between the cards
  stand(tree(C.leaf), 180, 800, 300),
  stand(tree(), 960, 790, 260),
);
export const boy = doll('boy', {
  hair: 'tuft',
  wear: 'robe',
  colors: [C.jade, C.yellow, C.green],
  arms: ['hip', 'hold'],
  holds: { right: 'bowl' },
  mood: 'hungry',
});
/**
 * Swaps the emoji's browns for white and pale greys, as the poem speaks of white feathers.
 */
export const goose = e('goose', { '#a56953': C.white, '#ffce7c': '#e9eef7', '#6d4534': '#dfe5f1' });

// ---- Either a pond or a dinner
/** She sits in it: where she is, it is open down to the waterline. */
const afloat = path('M145-60V-4Q150 22 185 30Q240 38 300 30Q335 20 344-4V-60z', '#000');
export const pond = art(
  460,
  120,
  cut(
    afloat,
    oval(230, 62, 226, 56, '#57bdf5') +
      oval(230, 56, 200, 42, '#8fd6ff') +
      line('M60 60q20-12 40 0t40 0M330 80q20-12 40 0t40 0', light(0.8), 6),
  ),
);
/**
 * It has the width and the opening of `pond` and is placed at the same spot, so the goose fits
 * into both. The rings widen as they sink: the last one, i = 2, spans x 20 to 448 and reaches down
 * to y 120, still inside the sheet.
 */
export const ripples = art(
  460,
  130,
  cut(
    afloat,
    many(
      3,
      (i) =>
        `<ellipse cx="${242 - i * 4}" cy="${52 + i * 6}" rx="${118 + i * 48}" ry="${26 + i * 15}" fill="none" stroke="${light(0.9 - i * 0.2)}" stroke-width="8"/>`,
    ),
  ),
);
/**
 * The flames come first in the list so that the pot covers their tips.
 */
export const pot = mix(
  360,
  250,
  [e('fire'), 110, 200, 90],
  [e('fire'), 180, 200, 110],
  [e('fire'), 250, 200, 90],
  path('M30 60H330Q320 190 180 190Q40 190 30 60z', C.night),
  oval(180, 62, 152, 34, '#4a3d63'),
  oval(180, 66, 128, 22, '#d3883e'),
  line('M30 70H4M330 70H356', C.night, 16),
);
export const potatoes = mix(
  230,
  120,
  [e('potato'), 60, 70, 100],
  [e('potato'), 165, 72, 100, 40],
  [e('potato'), 112, 44, 84, -20],
);
export const sauce = mix(
  230,
  190,
  [e('hot-pepper'), 60, 70, 100],
  [e('hot-pepper'), 160, 60, 100, 60],
  [e('onion'), 110, 130, 90],
);
/**
 * The second foot is moved by 86. A foot reaches from 2 to 78, so the next one begins at 88 and
 * ends at 164, within the 170.
 */
export const feet = art(
  170,
  70,
  many(
    2,
    (i) =>
      `<g transform="translate(${i * 86} ${i * 6})">${path('M34 0H48L50 22Q70 34 78 54Q66 62 58 52Q48 66 40 54Q30 66 22 52Q12 62 2 54Q10 34 32 22z', C.red)}</g>`,
  ),
);
export const song = mix(190, 170, [e('musical-notes'), 80, 60, 110], [e('musical-note'), 150, 120, 70]);
