/*
 * Draws a flat in the middle of a botched renovation: the room, the faulty fittings, the workers
 * and the two states of one wall. Helpers such as bricks, frame, worker and trestle are shared
 * between the drawings, so a change to one of them shows in several places. Wall and neighbour
 * have equal canvases because one takes the other's place. Scattered details are computed from an
 * index instead of chance, which keeps each picture the same every time.
 */
import {
  type Art,
  art,
  bathtub,
  C,
  clip,
  cloud,
  cracks,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  puddle,
  rect,
  word,
} from '#art/kit/index.ts';

/** Where the back wall meets the floor. */
export const FLOOR = -250;

/**
 * Shared by the room's back wall and the cover's background.
 */
const PLASTER = '#d9d4cb';
/**
 * Bricks of 70 by 34 sit in cells of 76 by 40, which leaves joints of 6. Odd rows shift by 38,
 * half a cell, and every third brick is darker. With bricks(330, 560, 2, 3), brick 3 is in row 1,
 * column 1, so it lands at 444, 600 and is dark.
 */
const bricks = (x: number, y: number, columns: number, rows: number): string =>
  many(columns * rows, (i) =>
    rect(
      x + (i % columns) * 76 + (Math.floor(i / columns) % 2) * 38,
      y + Math.floor(i / columns) * 40,
      70,
      34,
      i % 3 ? '#cf7f62' : '#bd6d55',
      4,
    ),
  );
/**
 * The floor starts at y 1150, which is 250 below the middle of the 1800 high canvas and so matches
 * FLOOR. The four dark ovals are shadows of things that the prefab places separately: the one at
 * 660, 1780 is 90 left of the middle and 880 below it, under the owner at -90, -885. Move such a
 * thing and its shadow must move too.
 */
export const flat = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1150, PLASTER) + path('M0 0H1500V90H0z', '#a8a39f') + rect(0, 90, 1500, 24, dark(0.1)),
  path('M1080 114H1500V1150H1080V900l-30-20V700l40-30V420l-36-30z', '#a9dccd'),
  rect(0, 690, 480, 460, '#cfe8f5') +
    line(
      many(7, (i) => `M${i * 80} 690V1150M0 ${690 + i * 76}H480`),
      C.white,
      5,
    ),
  bricks(330, 560, 2, 3) + bricks(940, 130, 1, 3),
  rect(0, 1150, 1500, 650, '#b3aca8') +
    path('M620 1800L700 1150H1500V1800z', '#d9a469') +
    line(
      many(7, (i) => `M${700 + i * 130} 1150L${620 + i * 190} 1800`),
      dark(0.12),
      6,
    ) +
    rect(0, 1150, 1500, 20, dark()),
  path('M820 1170H1120L1330 1500H900z', light(0.16)),
  oval(500, 1588, 84, 16, dark(0.16)) +
    oval(660, 1780, 90, 14, dark(0.16)) +
    oval(1390, 1332, 84, 14, dark(0.16)) +
    oval(140, 1328, 116, 16, dark(0.16)),
  line('M0 130Q200 190 380 120T760 126', C.red, 6) + line('M0 140Q220 220 400 130', C.blue, 6),
);

/**
 * The view is clipped to an opening 16 units inside the edge, and the crossbars come last so that
 * they lie over it.
 */
const frame = (inside: string, color: string = C.white): string =>
  rect(0, 0, 260, 280, color, 8) +
  clip(rect(16, 16, 228, 248, '#000'), inside) +
  line('M130 10V270M10 140H250', color, 12);
export const window = mix(
  260,
  300,
  frame(
    rect(0, 0, 260, 280, '#8fd6ff') +
      mix(260, 280, [cloud(), 90, 70, 120]).svg +
      rect(30, 170, 70, 110, '#8ea6cf') +
      rect(150, 120, 80, 160, '#7b93c2'),
  ),
  rect(0, 276, 260, 22, C.silver, 6),
);
/**
 * Has the same canvas size as window, so at equal width the two hang as a pair. Everything but the
 * sun's disc is a loose stroke, and the short lines at the bottom are drips.
 */
export const paintedWindow = mix(
  260,
  300,
  line(
    'M36 50l70-10L36 90l76-14L40 124M150 160l76-8l-74 44l76-10l-70 50M40 170l60-4l-60 40l64-4l-60 40',
    '#8fd6ff',
    22,
  ),
  line(
    'M16 20Q130 6 246 22L240 266Q130 280 20 262zM132 16q-10 130 2 254M18 142q110-12 224 2M60 268v26M190 272v18',
    C.white,
    13,
  ),
  oval(188, 76, 22, 22, C.orange) +
    line('M188 36v8M188 108v8M148 76h8M220 76h8M160 48l6 6M216 104l-6-6M216 48l-6 6M160 104l6-6', C.orange, 7),
);
export const highDoor = mix(
  230,
  400,
  rect(10, 0, 210, 380, C.walnut, 8) +
    rect(26, 16, 178, 364, C.oak) +
    rect(48, 210, 134, 140, dark(0.1), 8) +
    oval(184, 196, 11, 11, C.yellow),
  rect(56, 56, 118, 76, C.paper, 8),
  [word('卧室', { size: 50 }), 115, 94],
  rect(0, 378, 230, 20, C.red, 6),
);
/**
 * The right blade reaches x 310 and so crosses the lamp's rod at 290, which is where the spark
 * sits.
 */
export const fanAndLamp = mix(
  360,
  250,
  line('M140 0V120M290 0V96', C.ink, 10) +
    oval(70, 130, 68, 14, C.wood) +
    oval(226, 130, 84, 14, C.wood) +
    oval(140, 126, 32, 24, C.amber),
  [art(130, 100, path('M0 80Q0 0 65 0T130 80z', C.yellow) + oval(65, 84, 20, 16, C.paper)), 246, 196, 130, 28],
  [e('collision'), 292, 122, 80],
);
/**
 * The three blades run from the hub at 110, 103, a third of a turn apart.
 */
export const outdoorUnit = mix(
  300,
  230,
  line('M50 190v34h200v-34', C.steel, 12) +
    rect(10, 10, 280, 186, C.white, 14) +
    oval(110, 103, 76, 76, C.steel) +
    line('M110 103l0-56M110 103l50 28M110 103l-50 28', C.navy, 26) +
    line(
      many(4, (i) => `M212 ${116 + i * 18}h56`),
      C.silver,
      8,
    ),
  [print('外机', 40, C.red), 224, 76],
);
/**
 * Each of the five steps rises 62 and runs 70, ending at x 350. The brick column starts at 300 and
 * is drawn last, so it blocks the top step. The treads are 78 wide and stick out by 4 on both
 * sides.
 */
export const deadStairs = art(
  380,
  400,
  path(`M0 400${many(5, () => 'v-62h70')}V400z`, C.oak) +
    many(5, (i) => rect(i * 70 - 4, 334 - i * 62, 78, 14, C.walnut, 5)) +
    line('M20 330V250L290 14M150 210v-72M270 140V34', C.walnut, 10) +
    many(10, (i) => rect(300 + (i % 2) * 6, i * 40, 72, 36, i % 3 ? '#cf7f62' : '#bd6d55', 4)),
);
/**
 * The drops end at y 182, just above the socket that starts at 204.
 */
export const wetSocket = mix(
  200,
  400,
  line('M24 390V40Q24 10 70 10T116 50', C.steel, 14) +
    path('M70 84Q116 14 162 84z', C.steel) +
    line(
      many(8, (i) => `M${80 + (i % 4) * 24} ${104 + Math.floor(i / 4) * 50}v28`),
      C.blue,
      7,
    ),
  rect(66, 204, 104, 104, C.white, 12) + line('M118 226v18M96 266l10 16M140 266l-10 16', C.ink, 9),
  [e('high-voltage'), 168, 210, 76],
);
/**
 * The basin ends at x 160 but the water falls at 206, so it misses by 46 and lands in the puddle.
 */
export const shortTap = mix(
  240,
  330,
  [puddle(), 180, 306, 130],
  line('M80 90V30Q80 10 110 10H176Q206 10 206 40', C.steel, 16) + line('M206 56V298', '#59b7f0', 13),
  rect(54, 140, 52, 186, '#eef1f7', 10) +
    path('M0 96H160Q150 170 80 170T0 96', C.white) +
    rect(0, 86, 160, 20, '#dfe6f2', 10),
);

export const wall = mix(
  560,
  620,
  rect(0, 0, 560, 620, '#ece6da') + bricks(20, 480, 3, 3) + bricks(370, 20, 2, 2),
  [cracks('#8b7f86'), 270, 190, 240],
  oval(270, 190, 86, 86, 'none', { stroke: C.red, 'stroke-width': 12 }),
  [word('拆', { font: 'brush', size: 120, color: C.red }), 270, 190],
  [e('musical-notes'), 460, 240, 90],
  [e('bubbles'), 90, 290, 110],
  [word('啦啦啦～', { size: 64, color: C.blue }), 370, 370, 240, -8],
);
/**
 * Used twice in neighbour, as the broken edge and as the clip for the bathroom. The bathroom
 * covers the inner half of the 20 wide stroke, so about 10 units of brick remain visible around
 * the hole.
 */
const HOLE = 'M60 60L190 14L300 50L450 20L540 150L506 290L550 440L520 620H40L14 470L56 330L10 190z';
/**
 * The remainders spread 16 puffs without chance; puff 3 lies at 281, 503. Centres stay far enough
 * inside the canvas for no puff to be cut off.
 */
export const dust = mix(
  700,
  640,
  many(16, (i) => oval(130 + ((i * 197) % 440), 110 + ((i * 131) % 420), 118, 100, i % 3 ? '#e6ddd2' : '#d6cabb')),
);
export const neighbour = mix(
  560,
  620,
  line(HOLE, '#bd6d55', 20),
  clip(
    path(HOLE, '#000'),
    rect(0, 0, 560, 620, '#ffd3dc') +
      line(
        many(8, (i) => `M${i * 80} 0V620M0 ${i * 80}H560`),
        C.white,
        5,
      ) +
      rect(0, 560, 560, 60, '#8fd0dc'),
  ),
  [
    doll('uncle', {
      hat: 'shower',
      wear: 'towel',
      mood: 'terrified',
      arms: ['cheeks', 'raise'],
      holds: { right: 'microphone' },
    }),
    280,
    300,
    350,
  ],
  [bathtub(), 280, 490, 480],
  [e('bubbles'), 100, 250, 110],
);
/**
 * Plaster on top and brick below, in the colours of wall, so the pieces look broken out of it.
 */
export const shard = art(
  170,
  150,
  path('M10 30L100 0L168 60L130 146L24 126z', '#ece6da') + path('M24 126L130 146L150 104L50 84z', '#cf7f62'),
);
export const hammer = art(
  579,
  200,
  rect(100, 84, 479, 34, C.oak, 16) +
    rect(440, 78, 139, 46, C.red, 20) +
    rect(0, 0, 140, 200, '#5d5a70', 20) +
    rect(16, 14, 26, 172, light(0.25), 12),
);

/**
 * The base for the workers below, who change only what differs, such as the mood, the arms or the
 * hat.
 */
const worker = doll('man', { wear: 'worker', hat: 'helmet' });
/**
 * The hammer is turned upright with its head at the top. At 310 wide the head is about 75 long and
 * centred near y 172, which is where the 80 is written.
 */
export const foreman = mix(
  340,
  450,
  [doll('uncle', { wear: 'vest', hat: 'helmet', on: ['stubble'], mood: 'greedy', arms: ['hip', 'hold'] }), 120, 227],
  [hammer, 262, 290, 310, 90],
  [word('80', { font: 'digits', size: 60, color: C.yellow }), 262, 172],
);
/**
 * The helmet is taken off first, as the melon rind is drawn where it would sit.
 */
export const melonHead = mix(
  300,
  450,
  worker.as({ hat: null, mood: 'chew1', arms: ['hip', 'hold'] }).svg,
  path('M56 128Q54 44 150 44T244 128z', '#58b04a') +
    line('M150 50V122M112 56Q92 90 94 122M188 56Q208 90 206 122', '#23702f', 12) +
    line('M60 128H240', C.pink, 10),
  [e('watermelon'), 186, 300, 96],
);
const mate = worker.as({ mood: 'happy', arms: ['hold', 'hold'], holds: { right: 'brick' } });
/**
 * Two legs spread by 30 to each side, with a crossbar at 466 short enough to stay between them.
 */
const trestle = (x: number): string => line(`M${x} 400l-30 112M${x} 400l30 112M${x - 16} 466h32`, C.navy, 14);
/**
 * Both trestles stand left of the cut at about x 190 while the worker is at 330, so his side of
 * the plank has nothing under it.
 */
export const sawyer = mix(
  440,
  520,
  oval(320, 504, 110, 14, dark(0.16)) + many(7, (i) => oval(172 + ((i * 13) % 36), 426 + i * 13, 5, 4, C.paper)),
  trestle(44),
  trestle(130),
  rect(0, 376, 440, 36, '#7a4428', 6) + rect(0, 376, 440, 10, '#a8683c', 5),
  [worker.as({ mood: 'proud', facing: 'left', arms: ['grab', 'hip'] }), 330, 190, 270],
  [e('carpentry-saw'), 200, 340, 170],
  path('M180 376h20l-10 30z', C.paper),
);
/**
 * The oval around his feet has the floor colour of flat, so it reads as the last unpainted spot.
 */
export const painter = mix(
  420,
  440,
  path('M30 300H390L420 436H0z', C.blue) +
    oval(200, 376, 84, 32, '#b3aca8') +
    line('M40 340h50M320 400h60M310 330h50', light(0.5), 8),
  [worker.as({ mood: 'cry', arms: ['head', 'raise'] }), 200, 200, 260],
  [e('paintbrush'), 316, 150, 110],
  [e('bucket'), 62, 296, 100],
);
export const owner = doll('woman', { wear: 'blazer', hair: 'bob', mood: 'terrified', arms: ['head', 'head'] });
/**
 * The lower sack comes first, and the upper one is shifted 12 to the right and 80 up.
 */
export const sacks: Art = mix(
  220,
  170,
  ...[0, 1].flatMap((i): (Part | string)[] => [
    rect(i * 12, 88 - i * 80, 206, 80, i ? '#e5dcc8' : '#d3c8b0', 28),
    [word('水泥', { size: 52, color: C.walnut }), 104 + i * 12, 128 - i * 80],
  ]),
);

export const cover = photo(
  PLASTER,
  bricks(10, 30, 4, 2),
  [cracks('#8b7f86'), 150, 120, 160],
  [owner, 90, 175, 130],
  [mate, 210, 175, 130],
);
