import {
  type Art,
  art,
  C,
  centred,
  cracks,
  dark,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  toilet,
} from '#art/kit/index.ts';

/** Heights at which things stand: the two shelves, the two bunks, the foot of the wall. */
export const [SHELF, LEDGE, UPPER, LOWER, FLOOR] = [610, 600, 250, -130, -330];

const [SLATE, IRON, TILE, SOIL] = ['#66758c', '#2d3547', '#8a93a3', '#7a4a2a'];
const wall =
  rect(-750, -900, 1500, 1200, SLATE) +
  line(
    many(
      12,
      (r) => `M-750 ${r * 100 - 900}h1500${many(8, (c) => `M${c * 200 - 750 + (r % 2) * 100} ${r * 100 - 900}v100`)}`,
    ),
    dark(0.13),
    5,
  ) +
  rect(-750, 20, 1500, 270, 'rgba(40,60,90,0.3)');
const floor =
  rect(-750, 290, 1500, 610, TILE) +
  line(
    many(
      5,
      (r) => `M-750 ${290 + r * 130}h1500${many(7, (c) => `M${c * 260 - 780 + (r % 2) * 130} ${290 + r * 130}v130`)}`,
    ),
    dark(0.2),
    6,
  );
const bunks =
  many(2, (i) => rect(-690, -250 + i * 380, 450, 44, '#dfe3ea', 14) + rect(-700, -210 + i * 380, 470, 26, IRON)) +
  line('M-690-400V340M-250-400V340', IRON, 22);
export const cell = centred(
  1500,
  1800,
  wall,
  floor,
  path('M150 800L-520 120A560 620 0 1 1 560 60z', 'rgba(255,238,170,0.2)'),
  bunks,
  rect(-690, -SHELF, 420, 20, C.walnut, 6) + rect(270, -LEDGE, 420, 20, C.walnut, 6),
  line(
    many(3, (i) => `${many(4, (k) => `M${-620 + i * 110 + k * 18} -520v56`)}M${-632 + i * 110} -476l80 -32`),
    light(0.6),
    6,
  ),
  rect(-190, -530, 380, 76, C.paper, 6) + letters('安心改造', 0, -492, 60, C.wine),
  line('M-230-410Q0-380 230-410', C.silver, 5),
  rect(-590, 686, 240, 118, C.night, 8),
  path('M-690 346H-262L-250 490H-704z', '#b9a36f') + line('M-690 364H-262M-700 472H-254', '#8d7a4c', 6),
  line('M286-50H440M-550-134H-390', C.silver, 9),
);
export const bar = art(30, 1800, rect(0, 0, 30, 1800, IRON) + rect(6, 0, 7, 1800, light(0.25)));
export const crossbar = art(1500, 44, rect(0, 0, 1500, 44, IRON) + rect(0, 6, 1500, 7, light(0.25)));
/** The guard's own hand. */
export const torch = mix(
  300,
  260,
  line('M250 290L190 190', '#2b4a86', 110),
  line('M170 160L110 70', IRON, 52) + line('M116 80L96 50', C.steel, 80),
  `<g transform="rotate(-33 82 30)">${oval(82, 30, 46, 22, '#fff3b0')}</g>`,
  oval(170, 156, 52, 44, C.skin) + line('M130 156l40-26M144 178l42-26', C.shade, 6),
);

const inmate = (kind: 'man' | 'uncle' | 'grandpa') =>
  doll(kind, { wear: 'prisoner', colors: [C.orange, C.paper, C.ink], hair: 'crew' });
const inBed = (...head: (Part | string)[]): Art =>
  mix(
    400,
    190,
    rect(0, 130, 160, 60, C.paper, 26),
    ...head,
    path('M150 190V110Q170 60 240 84T400 110V190z', '#4f7a63') + line('M162 104V184', C.paper, 24),
  );
const sleeper = inmate('grandpa').as({ mood: 'asleep' });
export const asleep = inBed([sleeper.part('head'), 86, 140, 210, -20], [sleeper.part('eyes'), 86, 140, 210, -20]);
export const melon = inBed(
  oval(84, 96, 70, 66, '#6cbb4a') +
    line('M50 44Q26 96 50 150M84 32Q70 96 84 160M118 44Q142 96 118 150', '#2f7a35', 11) +
    line('M70 32q-4-22 16-22', C.walnut, 7),
  line('M46 90q14 14 28 0M94 86q14 14 28 0M70 124q16 12 32-2', C.ink, 7),
);

export const soap = (...mark: string[]): Art =>
  mix(
    190,
    130,
    rect(10, 20, 170, 100, C.blush, 28) + oval(95, 122, 92, 9, C.silver),
    ...mark,
    oval(170, 20, 14, 14, light(0.7)),
  );
export const mould = soap(
  oval(54, 68, 20, 20, 'none', { stroke: '#b5566a', 'stroke-width': 12 }) +
    line('M78 68H152V90M128 68V86', '#b5566a', 12),
);
export const mug = mix(
  110,
  170,
  line('M40 80L24 14', C.blue, 12) + rect(6, 4, 22, 34, C.white, 5),
  oval(86, 116, 20, 24, 'none', { stroke: C.paper, 'stroke-width': 10 }) +
    rect(8, 70, 76, 100, C.paper, 10) +
    rect(8, 70, 76, 12, C.blue, 5),
);
/** Two of its bars have been replaced from the breakfast tray. */
export const window = mix(
  380,
  270,
  rect(0, 0, 380, 270, '#475268', 14) + rect(22, 22, 336, 226, '#1d2550'),
  [e('crescent-moon'), 310, 76, 70],
  line('M62 28V242M318 28V242M126 28V242', C.steel, 16),
  many(
    2,
    (i) =>
      line(`M${182 + i * 70} 34q-8 100 2 202M${200 + i * 70} 34q8 100-2 202`, '#e6a23c', 22) +
      line(`M${191 + i * 70} 40v190`, '#b9721f', 5),
  ),
);
export const almanac = mix(
  190,
  230,
  rect(0, 10, 190, 220, C.paper, 8) +
    rect(0, 10, 190, 50, C.red, 8) +
    letters('今日', 95, 36, 38, C.white) +
    letters('宜', 95, 108, 74, C.green) +
    letters('出远门', 95, 184, 54),
);
export const vest = mix(
  130,
  170,
  path('M26 6H44Q65 50 86 6H104Q104 60 124 70V166H6V70Q26 60 26 6', C.paper) + line('M35 0v20M95 0v20', C.red, 9),
);
export const sheetRope = mix(
  180,
  340,
  line('M40 12Q20 120 50 200T130 250Q160 160 130 12M130 250q-20 50-60 70', '#e9edf5', 24),
  ...[
    [33, 70],
    [38, 156],
    [84, 246],
    [143, 170],
    [140, 76],
    [70, 318],
  ].map(([x = 0, y = 0]) => oval(x, y, 25, 19, '#b9c9e6') + line(`M${x - 16} ${y - 8}l32 16`, dark(0.3), 4)),
  line('M40 0v22M130 0v22', C.red, 9),
);
/** Somebody has started early. */
export const poster = mix(
  330,
  440,
  oval(170, 300, 110, 70, C.night),
  line('M130 300L112 390M210 300L236 380', C.orange, 48) +
    line('M102 346l38 8M204 346l38-10', C.paper, 9) +
    oval(98, 416, 38, 20, C.ink) +
    oval(254, 404, 38, 20, C.ink),
  rect(20, 0, 290, 316, C.paper, 6) + rect(34, 14, 262, 230, C.sky) + rect(34, 186, 262, 58, C.blue),
  [e('desert-island'), 165, 140, 190],
  letters('诗和远方', 165, 280, 52),
);
export const diver = mix(
  300,
  400,
  [toilet(), 150, 250, 230],
  line('M196 210Q236 210 232 150V50q0-22 26-18', C.yellow, 18),
  path('M84 250V200a64 64 0 0 1 128 0V250z', C.skin) + path('M86 186a64 58 0 0 1 124 0z', C.ink),
  rect(90, 188, 116, 50, C.sky, 22, { stroke: C.blue, 'stroke-width': 9 }) +
    oval(128, 212, 8, 10, C.ink) +
    oval(174, 212, 8, 10, C.ink),
  rect(50, 244, 196, 26, C.white, 13),
);
/** A model prisoner, but for what trickles from his trousers. */
export const carrier = mix(
  300,
  480,
  [inmate('uncle').as({ mood: 'nervous', arms: ['behind', 'salute'] }), 150, 230],
  path('M20 476Q60 410 110 440Q150 470 190 440Q240 404 286 476z', SOIL) +
    many(10, (i) => oval(i < 5 ? 104 - i * 9 : 150 + i * 9, 384 + (i % 5) * 12, 7, 7, SOIL)),
);
export const reader = inmate('man').as({
  mood: 'happy',
  posture: 'sit',
  on: ['glasses'],
  arms: ['hold', 'hold'],
  holds: { right: 'book' },
});
export const bench = art(
  420,
  170,
  rect(0, 0, 420, 28, C.wood, 8) + line('M40 30V164M380 30V164M40 100H380', C.walnut, 18),
);
export const sawLoaf = mix(
  260,
  130,
  path(`M120 44H256V74${many(8, () => 'l-8 18l-9-18')}z`, '#e4e9f0'),
  rect(0, 26, 170, 100, '#dd9a4a', 46) + line('M44 50l16 40M82 46l16 40M120 50l16 40', C.butter, 10),
);
export const buns = mix(
  170,
  110,
  oval(50, 66, 44, 36, C.paper) + oval(118, 66, 44, 36, '#f4ead6') + path('M0 76H170L146 110H24z', C.silver),
);
export const flipFlop = art(170, 80, rect(4, 2, 162, 76, C.blue, 38) + line('M48 8L112 40L48 72', C.yellow, 13));
/** A flip-flop whose toe is a spade. */
export const spadeShoe = mix(
  220,
  130,
  rect(4, 30, 150, 76, C.blue, 38),
  path('M126 18H160Q206 36 218 68Q206 100 160 118H126z', '#dfe4ec') +
    path('M186 34Q210 50 218 68Q208 96 178 110Q194 70 186 34', SOIL),
  line('M48 36L112 68L48 100', C.yellow, 13),
);
export const foreman = mix(
  260,
  190,
  [e('rat'), 84, 110, 170, 0, true],
  path('M100 84a36 36 0 0 1 72 0z', C.yellow) + line('M94 84h86', C.amber, 9),
  oval(212, 120, 36, 26, SOIL) +
    path('M164 122H260L244 162H184z', C.jade) +
    line('M170 130L140 140', C.walnut, 8) +
    oval(222, 170, 18, 18, C.ink),
);
export const brick = mix(
  260,
  130,
  rect(0, 0, 260, 130, '#9d9aa0', 6, { stroke: dark(0.5), 'stroke-width': 7 }),
  [cracks(C.ink, 200), 130, 65, 120],
  path('M214 130l20 18l26-22z', '#2f7fe0'),
);
export const looseBrick = mix(260, 130, rect(0, 16, 260, 114, '#5f5c68', 8) + rect(0, 0, 260, 104, '#aeabb2', 8), [
  cracks(C.ink, 200),
  130,
  52,
  100,
]);
export const blueprint = mix(
  300,
  210,
  rect(0, 0, 300, 210, '#2f7fe0', 10) + line('M24 70H110V130H24zM110 100H170V160H240V70H276', light(0.8), 6),
  line('M66 100V182H206V110H260', C.yellow, 8, { 'stroke-dasharray': '4 16' }) +
    letters('逃跑路线', 150, 36, 46, C.white),
);
export const towel = (color: string): Art =>
  art(
    70,
    130,
    rect(0, 0, 70, 130, color, 8) + rect(0, 0, 70, 16, dark(0.15), 8) + line('M4 96H66M4 110H66', C.white, 5),
  );
export const snapshot = mix(90, 110, rect(0, 0, 90, 110, C.paper, 4) + rect(8, 8, 74, 80, C.sky), [
  doll('granny', { mood: 'happy' }),
  45,
  50,
  56,
]);
export const crate = art(
  150,
  100,
  rect(0, 0, 150, 100, C.oak, 6) + line('M6 34H144M6 66H144M20 4V96M130 4V96', C.walnut, 6),
);
export const flask = art(
  60,
  150,
  rect(18, 0, 24, 24, C.oak, 5) +
    path('M16 20H44L54 44H6z', C.silver) +
    line('M50 60h8v50h-8', C.silver, 5) +
    rect(4, 42, 46, 108, C.jade, 8) +
    oval(27, 96, 12, 12, C.blush),
);
export const chessTable = mix(
  280,
  150,
  line('M30 80V144M250 80V144', C.walnut, 16) + path('M36 0H244L280 76H0z', C.wood) + rect(0, 74, 280, 18, C.oak, 5),
  line(`M42 14H238M30 38H250M20 62H260${many(6, (i) => `M${46 + i * 38} 14L${22 + i * 47} 62`)}`, C.walnut, 3),
  many(6, (i) => oval(56 + i * 34, 16 + ((i * 2) % 3) * 21, 13, 10, i % 2 ? C.red : C.ink)),
);

export const cover = photo(
  SLATE,
  oval(150, 130, 96, 96, 'rgba(255,238,170,0.4)'),
  [inmate('uncle').as({ mood: 'smug', arms: ['peer', 'peer'] }), 150, 176, 200],
  line('M44 18V244M102 18V244M198 18V244M256 18V244M18 40H282', IRON, 9),
);
