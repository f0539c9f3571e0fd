import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

const [SEA, LAND, GLASS] = ['#6fb9dd', '#f1dcb0', '#7fb2e0'];
const SHORES = [
  'M-40 -40H1540V560Q1300 640 1080 570Q860 500 640 580Q440 640 400 800Q420 1000 300 1100Q160 1160 -40 1120Z',
  'M1540 760Q1260 700 1130 820Q1060 940 1130 1100Q1080 1300 900 1400Q760 1500 800 1840H1540Z',
  'M-40 1400Q200 1300 480 1400Q660 1500 620 1840H-40Z',
  'M560 1240Q600 1150 720 1160Q840 1190 800 1270Q680 1330 560 1240Z',
];
export const map = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, SEA) +
    line(
      many(34, (i) => `M${(i * 419) % 1460} ${600 + ((i * 263) % 1180)}q14 -14 28 0t28 0`),
      light(0.45),
      5,
    ),
  SHORES.map((shore) => line(shore, light(0.3), 80) + line(shore, '#fff8e4', 36) + path(shore, LAND)).join(''),
  line(
    'M0 500H560Q800 440 1060 500H1500M250 500Q200 700 330 850M1170 1000H1500M1260 1000Q1240 1300 1040 1460H1500',
    '#d3b384',
    30,
  ),
  line('M500 0V1800M1000 0V1800M0 600H1500M0 1200H1500', light(0.22), 4),
  rect(440, 40, 620, 96, C.paper, 20) + letters('世界建筑博览会导览图', 750, 88, 56, C.navy),
  move(
    path('M0 -64L16 -16L64 0L16 16L0 64L-16 16L-64 0L-16 -16Z', C.white) + path('M0 -64L16 -16L0 0L-16 -16Z', C.red),
    710,
    1700,
  ),
);

const storeys = (color: string, count: number): string =>
  rect(0, 0, 130, count * 50 + 20, color, 6) +
  rect(100, 0, 30, count * 50 + 20, dark(0.12)) +
  many(count * 3, (i) => rect(14 + (i % 3) * 37, 18 + Math.floor(i / 3) * 50, 26, 30, light(0.7), 3));
export const tower = (color: string, count: number): Art => art(130, count * 50 + 20, storeys(color, count));
export const taped = art(
  200,
  350,
  move(storeys(GLASS, 3), 30, 180) +
    move(storeys(GLASS, 3), 56, 0, 1, 8) +
    line('M24 140L166 226M172 144L20 222', '#e3b566', 30, { opacity: 0.92 }),
);
export const cracked = art(
  170,
  420,
  move(storeys('#f0b9a0', 8), 20, 0) + line('M70 0l24 50l-30 50l34 60l-20 70l24 70l-26 50', C.night, 8),
);
export const patch = mix(
  180,
  140,
  move(
    rect(-76, -48, 152, 96, C.red, 8) +
      line('M-72 -44L0 -16L72 -44', C.amber, 5) +
      letters('邀请函', 0, 16, 42, C.butter),
    90,
    70,
    1,
    -10,
  ),
);
/** Half of the bridge; it ends on the right, in the air. */
export const span = art(
  440,
  230,
  line('M200 10V220', C.red, 20) +
    line(
      many(4, (i) => `M200 ${20 + i * 14}L${10 + i * 44} 150M200 ${20 + i * 14}L${400 - i * 44} 150`),
      C.white,
      4,
    ) +
    path('M0 146H430l-12 12l14 12l-12 14H0Z', '#5f6b85') +
    line('M14 165H400', C.white, 4, { 'stroke-dasharray': '20 20' }) +
    oval(200, 222, 40, 8, light(0.6)),
);
export const wheel = art(
  320,
  350,
  line('M90 344L160 150L230 344', C.navy, 14) +
    move(
      rect(-116, -116, 232, 232, 'none', 0, { stroke: C.rose, 'stroke-width': 13 }) +
        line('M-116 -116L116 116M116 -116L-116 116M0 -116V116M-116 0H116', C.white, 6) +
        many(9, (i) =>
          i === 4
            ? oval(0, 0, 18, 18, C.amber)
            : rect((i % 3) * 116 - 138, Math.floor(i / 3) * 116 - 130, 44, 42, i % 2 ? C.amber : C.blue, 12),
        ),
      160,
      146,
      1,
      8,
    ),
);
export const hill = art(
  340,
  240,
  path('M0 236Q60 60 150 10Q250 40 340 236Z', '#7fae86') + path('M150 10Q250 40 340 236H230Q210 100 150 10', dark(0.1)),
);
/** The tunnel is only painted on, and not even finished. */
export const paintedTunnel = mix(
  340,
  270,
  [hill, 170, 140],
  path('M100 252V170Q104 106 170 106V150l14 10l-16 16l18 16l-18 18l14 16l-12 26Z', C.night) +
    line('M170 108Q234 108 238 170V252', C.night, 6, { 'stroke-dasharray': '12 12' }),
  stand(doll('man', { wear: 'overalls', hat: 'helmet', arms: ['give', 'hip'], mood: 'nervous' }), 272, 268, 120),
  [e('paintbrush'), 210, 196, 76, 40],
  [e('automobile'), 56, 222, 110, -14, true],
  [e('collision'), 112, 212, 64],
);
export const wood = (kind: Art): Art =>
  mix(180, 150, stand(kind, 90, 112, 66), stand(kind, 38, 138, 66), stand(kind, 138, 148, 74));
export const lighthouse = mix(
  180,
  330,
  path('M56 130H124L144 326H36Z', C.white) +
    path('M52 170H128L133 214H47ZM43 256H137L141 296H39Z', C.red) +
    rect(40, 118, 100, 18, C.navy, 6) +
    oval(90, 40, 44, 40, 'rgba(255,230,140,0.5)'),
  [e('candle'), 90, 64, 120],
);
const RUNWAY = 'M30 200H200C380 200 380 30 270 30S170 200 330 200H490';
export const runway = mix(
  520,
  240,
  line(RUNWAY, '#5f6b85', 54) +
    line('M196 110Q220 200 330 200', LAND, 70) +
    line('M192 90Q206 200 330 200H400', '#5f6b85', 54) +
    line(RUNWAY, C.white, 5, { 'stroke-dasharray': '22 18' }),
  [e('airplane'), 76, 180, 120, 45],
);
export const steamer = art(
  200,
  120,
  path('M130 30V4h26v26z', C.red) +
    rect(74, 26, 92, 28, C.mist, 6) +
    rect(46, 48, 130, 26, C.white, 6) +
    many(5, (i) => oval(66 + i * 23, 61, 6, 6, GLASS)) +
    path('M4 70H194Q196 100 172 116H42Q14 100 4 70Z', C.white) +
    path('M14 92H190Q184 108 172 116H42Q24 108 14 92Z', C.navy),
);
export const cottage = (color: string): Art =>
  art(
    180,
    200,
    rect(22, 80, 136, 118, color) +
      path('M0 86L90 4L180 86Z', '#e0664f') +
      rect(40, 126, 40, 72, C.walnut, 4) +
      rect(100, 112, 42, 42, C.white, 4),
  );
export const upsideDown = mix(180, 200, [cottage('#ffe08a'), 90, 100, 180, 180]);
export const facade = mix(
  290,
  250,
  line('M150 60L276 240M150 150L220 240M200 136L170 176', C.oak, 11) +
    path('M150 40l12 4V246h-12Z', C.oak) +
    path('M10 80L80 4L152 44V246L10 226Z', '#d9b8f0') +
    many(4, (i) => path(`M${30 + (i % 2) * 62} ${84 + Math.floor(i / 2) * 70}l38 2v46l-38 -3Z`, C.white)) +
    rect(250, 226, 40, 20, C.steel, 6),
);
export const propped = mix(
  320,
  360,
  move(
    many(
      5,
      (i) =>
        rect(-56, -60 - i * 60, 112, 56, C.paper, 6) +
        many(4, (k) => rect(-46 + k * 25, -50 - i * 60, 16, 36, '#b9ad98', 8)),
    ),
    70,
    344,
    1,
    17,
  ),
  stand(doll('grandpa', { hat: 'helmet', arms: ['high', 'hip'], mood: 'hot' }), 226, 358, 170),
);
export const builder = doll('uncle', { wear: 'suit', hat: 'helmet', mood: 'proud', arms: ['thumb', 'hip'] });

export const invitation = mix(
  600,
  720,
  rect(0, 0, 600, 720, C.wine, 26) + rect(26, 26, 548, 668, C.paper, 14),
  [word('邀请函', { size: 100, font: 'brush', color: C.wine }), 300, 120],
  [
    '诚邀您参观世界建筑博览会。',
    '请自带安全帽、救生衣。',
    '馆内请勿倚靠墙壁，',
    '严禁打喷嚏。',
    '阅后请贴回原处，楼要紧。',
  ]
    .map((row, i) => letters(row, 300, 250 + i * 72, 38))
    .join('') + letters('点一下收起', 300, 644, 28, C.steel),
);

export const cover = photo(
  SEA,
  oval(150, 200, 124, 40, LAND),
  [tower(GLASS, 5), 100, 130, 66],
  [tower('#f0b9a0', 3), 160, 156, 62],
  [builder, 226, 166, 96],
);
