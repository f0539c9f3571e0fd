import {
  bowl,
  C,
  dark,
  doll,
  emoji as e,
  land,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  stand,
  tape,
  tree,
} from '#art/kit/index.ts';

/** Nobody would know him. */
export const runaway = mix(
  240,
  230,
  line('M170 190L34 96', C.walnut, 9),
  oval(36, 128, 34, 32, C.blue) +
    path('M36 100l-18-20h36z', C.blue) +
    oval(26, 124, 5, 5, C.white) +
    oval(46, 138, 5, 5, C.white),
  rect(88, 130, 104, 100, '#f3c07b', 40) + oval(106, 214, 22, 16, C.butter) + oval(174, 214, 22, 16, C.butter),
  [e('dog-face'), 140, 82, 180],
  [e('sunglasses'), 140, 66, 116],
);
const master = doll('man', { wear: 'hoodie', mood: 'cry', arms: ['down', 'raise'], holds: { right: 'megaphone' } });

/** A lane; beyond the wall his master is calling. */
export const lane = mix(
  1100,
  1700,
  [land({ w: 1100, h: 1700, edge: 620, far: 'town', floor: 'slabs', ground: '#cfc8c0' }), 550, 850],
  stand(tree(), 980, 700, 360),
  [master, 790, 600, 190],
  rect(0, 660, 1100, 900, '#c9705c'),
  line(
    many(
      15,
      (row) =>
        `M0 ${700 + row * 60}h1100${many(9, (i) => `M${i * 130 + (row % 2) * 65} ${700 + row * 60}v${row < 14 ? 60 : 20}`)}`,
    ),
    '#e6a58f',
    5,
  ),
  rect(0, 636, 1100, 40, '#8b8496'),
  [bowl(C.leaf, C.blue), 330, 1600, 150],
  [e('carrot'), 450, 1620, 80, 40],
  [e('paw-prints'), 640, 1610, 80, 70],
  [e('paw-prints'), 770, 1620, 80, 70],
);

export const poster = mix(
  710,
  410,
  rect(0, 10, 710, 400, C.white, 4) + rect(0, 10, 710, 90, C.yellow, 4),
  [e('dog-face'), 630, 56, 96],
  [tape(C.sky, 120, 36), 470, 18],
);
/** Written on the side of a carton, and signed. */
export const reply = mix(
  690,
  410,
  path(`M0 8L690 0V390${many(15, (i) => `l-23 ${12 + (i % 3) * 4}l-23 ${-12 - (i % 3) * 4}`)}z`, '#ebc68f'),
  line('M20 90H670', dark(0.12), 4),
  [e('bone'), 440, 48, 70, 40],
  [e('paw-prints', { '#321b41': C.wine }), 610, 52, 80, 10],
);

export const cover = photo(C.leaf, [runaway, 130, 140, 190], [e('bone'), 244, 214, 56]);
