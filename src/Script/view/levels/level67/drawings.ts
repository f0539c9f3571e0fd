/*
 * Draws a metro station in section and the passengers who misread its notices. The station is 1500
 * by 1800 and painted from the top down, while the floor heights and `onStep` count upwards from
 * its middle, so HALL at 440 is y 460 in the drawing. The misled passengers go through `under`,
 * which hangs a notice over a scene; the bystanders are plain dolls. The prefab stands them on the
 * floors and steps, so a change to the escalator's geometry must be made in `onStep` too.
 */
import {
  type Art,
  C,
  dark,
  doll,
  emoji as e,
  fit,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

/** Where the floors lie: the hall with the gates, the foot of the escalators, the platform. */
export const [HALL, FOOT, PLATFORM] = [440, -380, -850];

/**
 * Twenty steps of 41 bring the last tread to 501 + 19 * 41 = 1280, where the band below the
 * escalators begins.
 */
const STEPS = 20;
/** Where somebody stands on a step, counted from the top, of the escalator that falls to the right (1) or left (-1). */
export const onStep = (way: 1 | -1, step: number): [x: number, bottom: number] => [
  way * (step * 70 - 665),
  HALL - 41 * (step + 1),
];
/**
 * Draws the flight that falls to the right and mirrors it for the other way. A step is 70 along
 * and 41 down, the same figures as in `onStep`: step 0 has its tread at y 501, which is 399
 * counted up from the middle, or HALL - 41.
 */
const escalator = (way: 1 | -1, color: string): string => {
  // Glass, handrail and skirt keep the slope of the steps, 878 / 1500 against 41 / 70. The skirt
  // comes after the steps and covers their lower part.
  const flight =
    path('M0 390L1500 1268V1368L0 490Z', 'rgba(190,232,250,0.6)') +
    line('M0 384L1500 1262', C.ink, 14) +
    many(
      STEPS,
      (i) => rect(50 + i * 70, 501 + i * 41, 72, 50, '#5d6a80') + rect(50 + i * 70, 501 + i * 41, 72, 7, C.yellow),
    ) +
    path('M0 500L1500 1378V1448L0 570Z', '#dfe6ee') +
    line('M0 540L1500 1418', color, 18);
  // x becomes 1500 - x, so both flights share one set of numbers.
  return way > 0 ? flight : `<g transform="translate(1500) scale(-1 1)">${flight}</g>`;
};
/**
 * Rows are 60 high and columns 100 wide. The 14 rows from 480 reach 1320 and so run on behind the
 * band at 1280.
 */
const tiles = (y: number, rows: number, color: string): string =>
  rect(0, y, 1500, rows * 60, color) +
  line(many(rows, (i) => `M0 ${y + i * 60}h1500`) + many(15, (i) => `M${i * 100} ${y}v${rows * 60}`), light(0.22), 3);
/**
 * One head to each full 50 of width: 88 gives a single passenger, 220 gives four, the last
 * shoulder ending 204 from the left edge.
 */
const carWindow = (x: number, w: number): string =>
  rect(x, 1400, w, 130, '#ffeab0', 18) +
  many(
    Math.floor(w / 50),
    (i) => oval(x + 30 + i * 50, 1470, 21, 23, '#8b86a3') + rect(x + 6 + i * 50, 1494, 48, 36, '#8b86a3', 14),
  );
/**
 * Painted back to front. The dark band from 1280 covers the ends of both flights, the train covers
 * the band, and the platform from 1660 covers the foot of the train. The train runs from -40 to
 * 1540, which keeps its rounded corners out of the picture.
 */
export const station = mix(
  1500,
  1800,
  tiles(0, 8, '#c5d3e2'),
  rect(0, 0, 1500, 50, '#55627c'),
  many(5, (i) => rect(60 + i * 300, 44, 180, 14, '#fffbe0', 7)),
  rect(0, 290, 1500, 26, C.jade),
  tiles(480, 14, '#8496b0'),
  rect(0, 456, 1500, 40, '#55627c'),
  rect(590, 520, 320, 130, C.navy, 14),
  fit(word('人民广场', { color: C.white }), 750, 566, 250, 60),
  line('M620 622H880', C.rose, 8),
  many(5, (i) => oval(620 + i * 65, 622, 10, 10, C.white)),
  escalator(-1, C.jade),
  escalator(1, C.rose),
  rect(0, 1280, 1500, 520, '#3d4760'),
  rect(0, 1276, 1500, 36, '#55627c'),
  rect(-40, 1345, 1580, 330, '#e9eef5', 40),
  rect(0, 1570, 1500, 34, C.rose),
  many(
    3,
    (i) =>
      rect(130 + i * 520, 1376, 220, 290, '#b9c4d4', 10) +
      carWindow(144 + i * 520, 88) +
      carWindow(248 + i * 520, 88) +
      line(`M${240 + i * 520} 1378v286`, dark(0.4), 5) +
      carWindow(390 + i * 520, 220),
  ),
  rect(0, 1660, 1500, 140, '#aab6c6'),
  rect(0, 1668, 1500, 18, C.yellow),
);

/** The station's notice, and beneath it somebody who obeys. */
const under = (notice: string, color: string, w: number, ...scene: (Part | string)[]): Art => {
  // Each character gets 62 and the margins 36, but the board never outgrows the drawing: 出口 makes
  // 160, while the six characters of 一米线外等候 make 408 and are held to 400.
  const board = Math.min(w, notice.length * 62 + 36);
  // The scene has its own coordinates, which begin 56 below the top. The board is 80 high and
  // painted first, so whatever a scene draws above its own y 24 can land on the notice.
  return mix(
    w,
    500,
    rect((w - board) / 2, 0, board, 80, C.white, 12),
    rect((w - board) / 2 + 5, 5, board - 10, 70, color, 9),
    fit(word(notice, { color: C.white, font: 'text' }), w / 2, 40, board - 30, 56),
    move(mix(w, 450, ...scene).svg, 0, 56),
  );
};
/**
 * Blue carries instructions; bans are in C.red, cautions in C.orange and the exit in C.jade.
 */
const BLUE = '#2468c4';
export const gate = mix(
  150,
  190,
  rect(0, 30, 70, 160, '#eef2f7', 14),
  rect(0, 20, 70, 36, C.navy, 10),
  oval(35, 90, 15, 15, C.leaf),
  path('M70 80H146L70 150Z', C.rose),
);

/**
 * Told to scan his face, he brushes it, as the verb is the same. The foam's x steps by 23 modulo
 * 60, giving 0, 23, 46, 9, 32 and so on, which scatters the blobs yet draws them alike every time.
 */
export const faceBrusher = under(
  '请刷脸',
  BLUE,
  340,
  [doll('man', { wear: 'suit', arms: ['hip', 'fist'], mood: 'happy' }), 140, 225],
  many(7, (i) => oval(150 + ((i * 23) % 60), 150 + i * 12, 17, 15, C.white)),
  move(
    rect(-10, 0, 20, 84, C.oak, 8) +
      rect(-44, -36, 88, 40, C.red, 8) +
      many(7, (i) => rect(-42 + i * 12.4, -72, 10, 38, C.amber, 3)),
    214,
    222,
    1,
    -40,
  ),
  [e('bubbles'), 280, 130, 80],
  stand(e('bucket'), 270, 440, 110),
);
/**
 * The exit sign is taken for the start of an idiom about talking in verse. The columns are read
 * from the right, so the first line has the larger x. The speech tail goes under the scroll, which
 * hides the join.
 */
export const poet = under(
  '出口',
  C.jade,
  400,
  [doll('grandpa', { build: 'adult', on: ['goatee'], arms: ['wave', 'behind'], mood: 'talk2' }), 130, 225],
  path('M146 206L250 110V250Z', C.paper),
  rect(240, 60, 150, 270, C.paper, 8),
  rect(232, 50, 166, 16, C.walnut, 8),
  rect(232, 324, 166, 16, C.walnut, 8),
  [word('春眠不觉晓', { font: 'brush', size: 44, vertical: true }), 350, 196, 42],
  [word('处处闻啼鸟', { font: 'brush', size: 44, vertical: true }), 284, 196, 42],
);
/**
 * The hand is painted last, over the tilted barrel, or nothing would seem to hold it.
 */
export const taster = under(
  '液体请试喝',
  BLUE,
  380,
  [doll('uncle', { wear: 'striped', arms: ['hip', 'raise'], mood: 'dizzy' }), 140, 228],
  move(
    rect(0, -16, 50, 32, BLUE, 6) + rect(36, -62, 180, 124, '#7fcdf5', 34) + line('M96-58V58M156-58V58', light(0.6), 9),
    152,
    206,
    1,
    -24,
  ),
  oval(246, 220, 17, 17, C.skin),
);
/**
 * Told to grip the handrail, she has torn it off. Skin ovals go over the rail at y 256 so that the
 * fists close round it, and the orange strokes mark both broken ends.
 */
export const gripper = under(
  '紧握扶手',
  BLUE,
  400,
  [doll('woman', { wear: 'tracksuit', hair: 'ponytail', arms: ['fist', 'fist'], mood: 'proud' }), 200, 225],
  line('M24 330Q30 256 100 256H300Q370 256 376 190', C.ink, 26),
  line('M24 336l-14 26M26 336l10 28M376 184l-12-26M378 184l14-22', C.orange, 6),
  oval(134, 256, 19, 20, C.skin) + oval(266, 256, 19, 20, C.skin),
);
/**
 * Doll, poles and skis are gathered in one inner drawing so that the tilt of 16 turns them
 * together. The poles come first, behind him, and the skis last, over his feet.
 */
export const skier = under('请勿奔跑', C.red, 360, [
  mix(
    360,
    450,
    line('M96 256L20 400M264 256L214 410', C.ink, 7),
    [
      doll('man', {
        wear: 'padded',
        hat: 'beanie',
        on: ['sunglasses'],
        arms: ['fist', 'fist'],
        mood: 'smug',
        posture: 'sit',
      }),
      180,
      211,
    ],
    line('M50 412H310q26 0 32-22M30 430H290q26 0 32-20', C.orange, 13),
  ),
  190,
  210,
  340,
  16,
]);
/**
 * The handle goes in before the lens, whose rim covers its end. The ant shares the lens's centre
 * and at 68 wide stays within the glass, 92 across.
 */
export const inspector = under(
  '注意脚下',
  C.orange,
  340,
  [doll('man', { wear: 'coat', hair: 'bowl', posture: 'kneel', arms: ['chin', 'give'], mood: 'suspicious' }), 130, 245],
  line('M226 340L250 356', C.walnut, 16),
  oval(276, 384, 56, 56, C.ink),
  oval(276, 384, 46, 46, '#dff4ff'),
  [e('ant'), 276, 384, 68],
);
/**
 * The notice forbids playing sound aloud from a device, so she plays live.
 */
export const drummer = under(
  '禁止外放',
  C.red,
  340,
  [doll('aunt', { wear: 'flowery', arms: ['raise', 'raise'], mood: 'laughing' }), 170, 225],
  line('M66 214L24 130M274 214L316 130', C.oak, 13),
  path('M80 330Q60 390 90 446H250Q280 390 260 330Z', C.red),
  oval(170, 330, 90, 26, C.butter),
  many(6, (i) => oval(96 + i * 30, 372, 6, 6, C.yellow)),
  [e('musical-notes'), 44, 320, 70],
);
/**
 * 下 in the notice means getting off, but it is also the verb for playing chess. The pieces take
 * rows 0, 2, 1 and repeat, while the colours alternate.
 */
export const chessPlayers = under(
  '先下后上',
  BLUE,
  500,
  [doll('grandpa', { posture: 'sit', arms: ['chin', 'give'], facing: 'right', mood: 'thinking' }), 105, 240],
  [doll('uncle', { posture: 'sit', arms: ['point', 'hip'], facing: 'left', mood: 'smug' }), 395, 232],
  line('M190 400v42M310 400v42', C.walnut, 14),
  path('M176 320H324L350 404H150Z', '#f0c67e'),
  line('M168 348H332M160 376H340M212 322L200 402M250 322V402M288 322L300 402', C.walnut, 3),
  many(6, (i) => oval(194 + i * 23, 338 + ((i * 2) % 3) * 24, 14, 11, i % 2 ? C.red : C.ink)),
);
/**
 * 一米线 is the one-metre line, or else a helping of rice noodles. The bowl is painted after the
 * noodle and covers its upper end; the rest trails left along the ground as the line.
 */
export const noodleLine = under(
  '一米线外等候',
  BLUE,
  400,
  [doll('man', { wear: 'shirt', on: ['glasses'], arms: ['hold', 'hold'], facing: 'right', mood: 'hungry' }), 110, 225],
  line('M300 366Q250 300 224 420q-30 30-70 18t-130 4', C.white, 8),
  stand(e('steaming-bowl'), 290, 456, 214),
  [word('米线', { color: C.white, size: 56 }), 290, 402],
);
/**
 * The caution can also be read as skating carefully. The ice is drawn outside the inner drawing,
 * so it stays level while she leans by -14.
 */
export const skater = under('小心地滑', C.orange, 340, line('M20 436q80 20 150-6t150 6', C.white, 6), [
  mix(
    300,
    470,
    [
      doll('woman', {
        wear: 'dress',
        colors: [C.violet],
        hair: 'bun',
        hat: 'helmet',
        arms: ['grab', 'grab'],
        mood: 'nervous',
      }),
      150,
      225,
    ],
    line('M122 436v16M178 436v16M92 456q0 6 12 6h40M158 462h40q12 0 12-8', C.ink, 8),
  ),
  170,
  210,
  290,
  -14,
]);

/** An advertisement in its lit frame. */
export const poster = (of: Art, color: string): Art =>
  mix(
    150,
    190,
    rect(0, 0, 150, 190, C.white, 10),
    rect(8, 8, 134, 174, color, 6),
    [of, 75, 80, 110],
    line('M30 152h90M46 168h58', C.white, 7),
  );
/**
 * He does what his notice asks and serves as a decoy, so a notice overhead does not by itself mark
 * a passenger to find.
 */
export const steady = under('站稳扶好', BLUE, 300, [
  doll('man', { wear: 'hoodie', arms: ['reach', 'down'], mood: 'sleepy' }),
  150,
  225,
]);
export const guard = doll('man', { wear: 'guard', hat: 'police', arms: ['head', 'head'], mood: 'surprised' });
/**
 * Bystanders without a notice. The prefab uses four of them a second time, altered through `as`.
 */
export const commuters = {
  clerk: doll('man', { wear: 'suit', hair: 'balding', holds: { left: 'briefcase' }, mood: 'sleepy' }),
  reader: doll('woman', {
    wear: 'blazer',
    hair: 'bob',
    arms: ['down', 'show'],
    holds: { right: 'phone' },
    mood: 'bored',
  }),
  shopper: doll('granny', { holds: { right: 'basket' }, mood: 'surprised' }),
  pupil: doll('boy', { arms: ['point', 'down'], mood: 'dazzled' }),
  student: doll('woman', { wear: 'sweater', hair: 'plait', arms: ['ear', 'ear'], mood: 'hurt' }),
  tourist: doll('uncle', { wear: 'floral', hat: 'straw', holds: { right: 'camera' }, mood: 'happy' }),
  sleeper: doll('woman', { wear: 'hoodie', hair: 'buns', mood: 'sleepy' }),
  courier: doll('man', { wear: 'courier', hat: 'rider', mood: 'speechless' }),
};

export const cover = photo(
  '#8496b0',
  rect(0, 60, 300, 150, '#e9eef5', 20),
  rect(0, 160, 300, 16, C.rose),
  many(3, (i) => rect(28 + i * 88, 82, 70, 56, '#ffeab0', 10)),
  [commuters.clerk, 100, 160, 120],
  [commuters.reader, 200, 160, 120],
);
