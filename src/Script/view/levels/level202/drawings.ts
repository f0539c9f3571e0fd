import {
  type Art,
  art,
  C,
  cloud,
  cobweb,
  couplet,
  dark,
  deadTree,
  doll,
  emoji as e,
  faceOf,
  jar,
  light,
  line,
  lit,
  lying,
  type Mood,
  many,
  mix,
  oldTable,
  oval,
  type Part,
  path,
  photo,
  plant,
  rect,
  stand,
  stool,
  vat,
  well,
  whiteLantern,
  wisp,
  word,
} from '#art/kit/index.ts';

/** The ridge of the roof, the doorstep, the middle of the yard and its near end. */
export const [RIDGE, STEP, YARD, NEAR] = [620, 60, -370, -830];

const tiles = line(
  many(24, (i) => `M${70 + i * 59} 292L${-20 + i * 67} 420`),
  dark(0.3),
  7,
);
const belongings = mix(
  1500,
  1800,
  [e('bat'), 640, 130, 100],
  [e('bat'), 990, 80, 70, 14],
  [cobweb(), 80, 500, 120],
  line('M1008 452v50', C.oak, 5),
  [e('garlic'), 1008, 520, 56],
  [e('hot-pepper'), 1010, 574, 56],
  stand(plant(), 500, 910, 100),
  stand(plant(), 1000, 910, 100),
  stand(e('wood'), 110, 1310, 130),
  stand(e('basket'), 250, 1320, 110),
  stand(vat(), 1380, 1300, 160),
  stand(e('bucket'), 380, 1750, 90),
  stand(stool(C.oak), 1380, 1770, 120),
  [e('teapot'), 1380, 1636, 76],
  [e('mushroom'), 720, 1750, 60],
  [e('fallen-leaf'), 660, 1120, 60],
  [e('fallen-leaf'), 960, 1390, 60, 70],
  [e('snail'), 1190, 1730, 76],
);
/** A courtyard under the moon, from the top of its wall. */
export const courtyard = mix(
  1500,
  1800,
  rect(0, 0, 1500, 500, '#26214d') +
    oval(1180, 150, 170, 170, light(0.07)) +
    oval(1180, 150, 110, 110, '#fff1c9') +
    many(16, (i) => oval(50 + i * 93, 40 + ((i * 71) % 190), 4, 4, C.butter)),
  [deadTree('#15122e'), 160, 250, 380],
  rect(0, 400, 1500, 440, '#7d78a3') +
    rect(0, 740, 1500, 100, '#5d5884') +
    line(
      many(15, (i) => `M${i * 104} 746v40m50 6v40`),
      dark(0.2),
      4,
    ),
  path('M50 280H1450L1540 430H-40z', '#3c4470') +
    tiles +
    rect(30, 268, 1440, 26, '#525c8f', 12) +
    rect(0, 430, 1500, 22, dark(0.3)),
  rect(596, 470, 308, 370, '#4a2b3a') +
    rect(616, 490, 268, 350, '#120d20') +
    oval(720, 630, 14, 9, C.yellow) +
    oval(780, 630, 14, 9, C.yellow),
  [couplet('不做亏心事', '#a83a4c'), 552, 650, 62],
  [couplet('不怕鬼敲门', '#a83a4c'), 948, 650, 62],
  rect(1040, 480, 410, 300, '#4a2b3a', 8) + rect(1056, 496, 378, 268, '#c99a62'),
  rect(0, 840, 1500, 960, '#4c5580') + oval(750, 1300, 700, 400, light(0.06)) + rect(560, 836, 380, 36, '#8f8bb0', 6),
  many(7, (i) => oval(750 + Math.sin(i * 1.3) * 40, 930 + i * 130, 80 + i * 5, 30 + i * 2, '#646d99')),
  line(
    many(10, (i) => `M${60 + i * 150} ${900 + ((i * 337) % 860)}q-2-20-18-26m18 26q0-26 6-38m-6 38q4-16 20-20`),
    '#39705f',
    7,
  ),
  [whiteLantern('宅'), 470, 520, 90],
  [cloud('#453d78'), 1290, 200, 240],
  lit(belongings, 'dusk').svg,
);

const sheet = (mood: Mood, color = '#eef0ff'): Art =>
  mix(
    200,
    240,
    line('M40 140L10 160M160 140l30 20', color, 26) +
      path('M26 100a74 84 0 0 1 148 0V228l-25-20l-24 28l-25-28l-25 28l-24-28l-25 20z', color),
    [faceOf(mood), 100, 96, 124],
  );

const lattice = line('M110 20V260M190 20V260M270 20V260M20 100H360M20 180H360', '#4a2b3a', 8);
const frame = (paper: string): string => rect(0, 0, 380, 280, '#4a2b3a', 8) + rect(16, 16, 348, 248, paper);
export const paperPane = art(
  380,
  280,
  frame('#e8cf9a') +
    many(2, (i) => rect(70 + i * 130, 90, 110, 174, dark(0.25), 54)) +
    lattice +
    path('M364 16v70l-70-70z', C.paper),
);
export const tornPane = art(
  380,
  280,
  frame('#1c1633') + path('M16 16h90l-40 30l-14 50l-36 20zM364 264h-80l40-30l40-60z', '#e8cf9a'),
);
export const sneaks = mix(
  340,
  230,
  [sheet('suspicious'), 96, 116, 180, 8],
  [sheet('evil'), 244, 116, 180, -8, true],
  [e('money-bag'), 170, 180, 90],
);

export const door = art(
  268,
  350,
  rect(0, 0, 268, 350, '#93394a') +
    line('M134 4V346', dark(0.5), 6) +
    many(12, (i) => oval(36 + (i % 4) * 65, [50, 110, 290][i >> 2]!, 8, 8, C.amber)) +
    many(2, (i) => oval(96 + i * 76, 196, 22, 26, 'none', { stroke: C.amber, 'stroke-width': 9 })),
);
export const knocker = mix(260, 260, [sheet('happy'), 110, 136, 200, 8], oval(206, 130, 22, 22, '#eef0ff'), [
  word('咚咚', { size: 52, color: C.yellow, edge: [C.night, 14] }),
  200,
  40,
]);
export const pressed = mix(
  370,
  270,
  rect(14, 200, 20, 70, C.walnut) + rect(336, 200, 20, 70, C.walnut) + rect(0, 222, 370, 24, C.walnut, 8),
  [lying(doll('uncle', { mood: 'nervous' })), 140, 176, 270],
  rect(140, 156, 220, 70, C.jade, 28),
  [sheet('asleep'), 250, 92, 150],
);
export const miser = mix(
  200,
  230,
  [sheet('furious', '#ffd9dd'), 100, 164, 110],
  [e('anger-symbol'), 160, 96, 60],
  [e('dashing-away'), 46, 96, 66, -120],
);
export const owl = e('owl');

export const blower = sheet('kiss', '#d5f3ff');
export const breath = art(300, 160, line('M200 130q40-10 60-40M206 146q50 0 80-20', light(0.85), 9));
export const lamp = mix(
  200,
  380,
  oval(100, 80, 76, 76, 'rgba(255,217,138,0.3)') +
    line('M100 170V360M56 368h88M60 166h80', C.oak, 18) +
    rect(82, 106, 36, 56, C.red, 6),
  [e('fire'), 100, 74, 70],
);
export const ghostFire = mix(200, 200, [wisp(), 100, 96, 200], [faceOf('cheeky'), 100, 126, 90]);
export const darkness = art(150, 180, rect(0, 0, 150, 180, '#000000'));

export const mill = mix(
  320,
  230,
  rect(60, 150, 200, 80, '#76738f', 10) +
    oval(160, 150, 156, 40, '#a19db8') +
    rect(70, 60, 180, 84, '#b9b5cc', 20) +
    oval(160, 62, 90, 24, '#d5d2e3') +
    oval(160, 62, 22, 8, C.navy) +
    line('M240 96H316', C.oak, 16),
  [word('给钱才推', { size: 48, color: C.butter }), 160, 204],
);
export const [idler, miller] = [sheet('bored'), sheet('greedy')];
export const coin = mix(
  130,
  130,
  oval(65, 65, 62, 62, C.amber) + oval(65, 65, 50, 50, C.yellow) + rect(47, 47, 36, 36, C.walnut, 4),
);
export const flour = mix(
  460,
  280,
  [coin, 150, 50, 90],
  line('M60 100q-30 20 0 40M250 80q30 10 20 36', C.white, 8),
  path('M8 202q28-62 68 8q-38 14-68-8z', C.white),
);
export const milling = mix(460, 280, [mill, 160, 165, 320], [miller, 370, 150, 180], flour.svg);

export const desk = oldTable('#b5705a');
export const scribe = mix(340, 300, [sheet('thinking'), 110, 170, 210], rect(200, 20, 130, 270, '#ffd95c', 6));
const scrawl = line('M230 50q70-20 60 20t-60 20t70 30t-70 20q90 0 60 40t-56 10t70 30t-76 40', C.red, 9);
export const charm = mix(340, 300, [sheet('proud'), 110, 170, 210], rect(200, 20, 130, 270, '#ffd95c', 6), scrawl);
export const brush = art(
  180,
  180,
  line('M150 24L70 116', C.oak, 20) +
    path('M80 124L58 104Q26 126 22 168Q66 156 80 124z', C.red) +
    line('M74 112l6-8', C.paper, 22),
);
export const scribbling = mix(340, 300, scrawl, [brush, 290, 90, 130]);

export const wineJar = jar();
export const drunkard = mix(
  220,
  320,
  [sheet('drunk', '#ffe3ea'), 110, 104, 170, 10],
  [wineJar, 110, 210, 180],
  [e('bubbles'), 190, 40, 56],
);
export const eggPounder = mix(
  300,
  290,
  [sheet('cheeky'), 100, 130, 200],
  line('M170 70L216 210', C.oak, 26),
  [e('egg'), 250, 190, 76, 20],
  [e('cooking'), 186, 200, 70],
  path('M130 206H296Q290 270 250 288H176Q136 270 130 206z', '#a19db8') +
    path('M150 206h70q-4 44-18 20t-20 10t-32-30z', C.yellow),
);
export const oldWell = well();
export const washing = mix(
  300,
  300,
  line('M14 296V20H286V296', C.wood, 14),
  path('M60 14H240V220l-30-14l-30 20l-30-20l-30 20l-30-20l-30 14z', '#eef0ff'),
  ...[110, 190].map((x): Part => [e('cherry-blossom'), x, x - 30, 54]),
);

export const cover = photo(
  '#26214d',
  oval(230, 70, 36, 36, '#fff1c9') + rect(0, 210, 300, 50, '#4c5580'),
  [deadTree('#15122e'), 70, 130, 130],
  [doll('uncle', { arms: ['hold', 'show'], holds: { right: 'lantern' }, mood: 'scared' }), 170, 160, 130],
);
