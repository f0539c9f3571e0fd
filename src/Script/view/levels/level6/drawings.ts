/*
 * Draws the reader, the admirer and the park for level 6, plus a cover. The park is layered from
 * back to front: land and moon, tree, admirer, the bush that partly hides him, and finally a row
 * of bushes along the bottom edge.
 */
import { blossomTree, bush, C, doll, emoji as e, land, mix, nerd, photo, stand } from '#art/kit/index.ts';

export const xiaomei = doll('woman', { hair: 'wavy', hat: 'bow', wear: 'dress', colors: [C.rose], mood: 'shy' });
/**
 * A variant of the ready-made nerd doll, shared by the park and the cover so both show the same
 * man.
 */
const suitor = nerd.as({ mood: 'love', arms: ['down', 'raise'], holds: { right: 'rose' } });

/** The park at dusk; he waits behind a bush. */
export const park = mix(
  1100,
  1700,
  [
    land({ w: 1100, h: 1700, edge: 600, sky: '#b79be0', cloudColor: '#ffd0dd', far: 'city', ground: '#7fbf7a' }),
    550,
    850,
  ],
  [e('crescent-moon'), 620, 86, 90],
  stand(blossomTree(), 190, 640, 420),
  [suitor, 820, 510, 200],
  stand(bush(), 830, 640, 260),
  ...[200, 450, 700, 930].map((x, i) => stand(bush(i % 2 ? C.green : C.leaf), x, 1640, 300)),
);

export const cover = photo(
  C.blush,
  [suitor, 90, 180, 190],
  [e('love-letter'), 212, 160, 120, 10],
  [e('two-hearts'), 220, 70, 64],
);
