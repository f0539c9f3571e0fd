import {
  art,
  bamboo,
  C,
  dark,
  doll,
  duster,
  emoji as e,
  faceOf,
  line,
  many,
  mix,
  oval,
  type Part,
  paper,
  path,
  photo,
  plaque,
  put,
  rect,
  tag,
  tape,
  word,
} from '#art/kit/index.ts';

/** Where the animals stand in the three rows of pens. */
export const [NORTH, MIDDLE, SOUTH] = [480, -130, -810];

const pen = (x: number, y: number, w: number, h: number, ground: string, name: string): string =>
  rect(x, y, w, h, ground, 70, { stroke: C.oak, 'stroke-width': 12 }) +
  rect(x, y, w, h, 'none', 70, {
    stroke: C.walnut,
    'stroke-width': 24,
    'stroke-dasharray': '0.1 52',
    'stroke-linecap': 'round',
  }) +
  put(tag(name, C.walnut), x + w / 2, y + 24, tag(name, C.walnut).w * 0.85);
const WAYS =
  'M-20 570Q250 520 500 560T1000 560T1520 580M-20 1230Q250 1270 500 1220T1000 1220T1520 1230M490 560Q460 900 500 1220M1010 560Q1040 900 1000 1220M750 1220V1820';
/** The zoo as on its own map: pens along a ring of paths. */
export const park = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#a5d472') +
    line(
      many(60, (i) => `M${(i * 331) % 1500} ${(i * 197) % 1800}l8 14l8-14`),
      '#84bb55',
      5,
    ),
  line(WAYS, '#e2c795', 104) + line(WAYS, '#f7e6bf', 84),
  pen(44, 70, 400, 400, '#8d7a6a', '猛虎山') +
    pen(480, 90, 500, 370, '#ecd09a', '大象馆') +
    pen(1016, 70, 440, 400, '#c6e693', '绵羊坡'),
  pen(44, 680, 380, 420, '#d9f1ff', '企鹅岛') +
    pen(562, 650, 376, 470, '#7fc08a', '国宝') +
    pen(1080, 690, 376, 420, '#ecd9a8', '野鸭湖'),
  oval(1280, 840, 160, 84, '#6cc3f0') + line('M1160 860q14 10 28 0M1370 880q14 10 28 0', C.white, 5),
  oval(230, 1040, 170, 44, C.white),
  pen(44, 1400, 540, 350, '#e6d58a', '斑马') + pen(936, 1400, 520, 350, '#cfae85', '骏马'),
  [bamboo(), 630, 850, 130],
  [bamboo(), 880, 840, 130],
  rect(618, 1600, 24, 200, '#b8342c') +
    rect(858, 1600, 24, 200, '#b8342c') +
    path('M596 1620L630 1570H870L904 1620z', C.jade),
  [plaque('如假包换'), 750, 1660, 260],
);

export const poster = mix(
  300,
  250,
  rect(0, 0, 300, 250, '#b9dd8a', 6),
  [e('tiger'), 146, 136, 240],
  path('M300 250H236L300 190z', C.paper) + path('M236 250L240 194L300 190z', '#e6dcc6'),
  [tape(C.yellow, 90, 30), 24, 22, 80, -45],
  [tape(C.yellow, 90, 30), 276, 22, 80, 45],
);
export const scared = mix(
  280,
  280,
  [paper('', 230, 240), 140, 140],
  rect(36, 30, 190, 220, C.paper),
  [e('tiger-face'), 140, 126, 170],
  rect(78, 108, 124, 70, '#ff9a4d', 26),
  [faceOf('cry'), 140, 140, 116],
  line('M90 252l-8 24M190 252l8 24', C.ink, 9) + line('M40 60L100 34M180 250L224 214M44 190l30 20', dark(0.15), 6),
);

export const elephant = e('elephant');
/** Two spring onions in its snout make it an elephant. */
export const pig = mix(
  260,
  240,
  [e('pig', { '#ff8687': '#b4acbc' }), 160, 144, 200],
  oval(60, 120, 34, 44, C.steel) + oval(160, 120, 34, 44, C.steel),
  [e('pig-face'), 110, 130, 130],
  line('M98 150Q80 200 46 204M122 150Q126 200 96 214', C.white, 13) +
    line('M46 204L12 184M46 204L10 212M96 214L62 220M96 214L72 234', C.green, 10),
);
export const sheep = e('ewe');
export const wolf = mix(
  200,
  200,
  path('M160 90Q204 100 196 160Q164 150 152 112z', '#7d7d85'),
  [sheep, 100, 100, 200],
  [e('wolf'), 44, 66, 84],
  many(4, (i) => oval(20 + i * 17, 36 - (i % 3 ? 7 : 0), 13, 12, '#cdc4d6')),
);
export const penguin = e('penguin');
export const inflatable = mix(
  230,
  200,
  [penguin, 90, 106, 180, -10],
  line('M150 150Q176 200 196 184', C.red, 6) + oval(146, 146, 10, 10, C.red),
  rect(190, 110, 22, 84, C.blue, 6) + line('M201 110V80M184 80h34M182 195h38', C.navy, 8),
  [e('adhesive-bandage'), 84, 140, 50],
);
export const panda = art(
  420,
  500,
  oval(106, 96, 44, 42, C.ink) +
    oval(314, 96, 44, 42, C.ink) +
    oval(210, 330, 150, 140, C.white) +
    path('M70 260Q30 330 84 380Q130 380 128 290zM350 260Q390 330 336 380Q292 380 292 290z', C.ink) +
    path('M84 400Q70 490 130 496H186V400zM336 400Q350 490 290 496H234V400z', C.ink) +
    oval(210, 162, 142, 124, C.white) +
    oval(150, 156, 36, 42, C.ink, { transform: 'rotate(24 150 156)' }) +
    oval(270, 156, 36, 42, C.ink, { transform: 'rotate(-24 270 156)' }) +
    oval(154, 150, 13, 15, C.white) +
    oval(266, 150, 13, 15, C.white) +
    oval(156, 152, 7, 8, C.ink) +
    oval(264, 152, 7, 8, C.ink) +
    oval(210, 196, 18, 12, C.ink) +
    line('M186 220q24 20 48 0', C.ink, 7) +
    line('M330 210L350 400', C.leaf, 16) +
    path('M340 250q40-30 66-14q-24 34-62 30z', C.green),
);
export const shoe = art(
  180,
  120,
  path('M20 20H92Q104 62 150 66Q174 72 172 98H14Q12 50 20 20', '#5f8f3c') +
    rect(8, 92, 166, 22, C.ink, 10) +
    line('M74 30l30-8M82 48l30-8M94 62l28-10', C.paper, 6) +
    path('M20 20H92l4 14H18z', dark(0.2)) +
    path('M134 70Q172 70 172 94H128z', dark(0.18)),
);
export const duck = e('duck');
export const swimmer = mix(
  220,
  220,
  [duck, 110, 110, 210],
  oval(120, 150, 86, 26, 'none', { stroke: C.red, 'stroke-width': 24 }) +
    oval(120, 150, 86, 26, 'none', { stroke: C.white, 'stroke-width': 24, 'stroke-dasharray': '40 54' }),
  [e('sweat-droplets'), 140, 44, 56],
);
export const peacock = e('peacock');
export const dusters = mix(
  220,
  220,
  ...[-64, -32, 0, 32, 64].map((turn): Part => [duster(), 116 + turn * 0.9, 78 + Math.abs(turn) * 0.55, 62, turn]),
  [e('rooster'), 110, 150, 140],
);
export const snake = e('snake', { '#00d26a': C.jade });
export const hose = art(
  220,
  200,
  line('M196 186V120h-26', C.steel, 16) +
    line('M182 104h28M196 104v16', C.red, 8) +
    line('M166 120Q120 120 140 156T70 180T44 136T96 96T70 44H50', C.jade, 26) +
    path('M54 30L18 36V54L54 60z', C.amber) +
    oval(74, 34, 11, 11, C.white) +
    oval(72, 35, 5, 5, C.ink) +
    line('M12 52q-6 14-4 28M8 96v8', C.blue, 6),
);
export const zebra = e('zebra');
/** Half done. */
export const donkey = mix(
  240,
  220,
  [e('donkey'), 120, 110, 220],
  line('M110 100l-4 44M132 102v46M154 100l4 40', C.white, 10) + line('M106 150v14M132 154v22', C.white, 5),
  path('M150 176h54l-6 42h-42z', C.blue) + oval(177, 176, 27, 7, C.white),
);
const painter = doll('uncle', {
  wear: 'overalls',
  hat: 'straw',
  on: ['moustache'],
  arms: ['give', 'mouth'],
  mood: 'nervous',
});
export const keeper = mix(300, 450, painter.svg, [e('paintbrush'), 40, 286, 90, 90]);
export const horse = e('horse');
export const deer = mix(
  220,
  220,
  [e('deer', { '#f3ad61': '#a56953' }), 110, 110, 220],
  rect(98, 102, 62, 56, C.red, 10),
  [word('马', { size: 50, color: C.white }), 129, 130],
);

export const child = doll('girl', { holds: { right: 'balloon' }, arms: ['point', 'show'], mood: 'dazzled' });
export const father = doll('man', { hat: 'cap', holds: { left: 'camera' }, arms: ['show', 'hip'], mood: 'suspicious' });

export const cover = photo(
  '#bfe6ff',
  rect(0, 190, 300, 60, '#a5d472'),
  [e('giraffe'), 226, 130, 130],
  rect(40, 70, 14, 140, '#b8342c') + rect(166, 70, 14, 140, '#b8342c'),
  [plaque('动物园'), 110, 66, 160],
  [child, 110, 176, 120],
);
