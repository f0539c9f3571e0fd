/*
 * Draws the marathon: the town with its winding road, the honest runners and the cheats. Most
 * people start from athlete, a doll in a vest, and get a bib on top; runner adds a stride, and
 * turned mirrors a finished runner for the stretches that lead left. Colours and positions are
 * fixed numbers, so the drawings come out the same each time.
 */
import {
  type Art,
  art,
  banknotes,
  bush,
  bust,
  C,
  car,
  clip,
  cloud,
  type Doll,
  doll,
  emoji as e,
  house,
  type Kind,
  type Look,
  letters,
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
  sign,
  stand,
  table,
} from '#art/kit/index.ts';

const [ASPHALT, LIME, PINK, CYAN] = ['#4f638f', '#c6f23a', '#ff5fb0', '#3ee6e0'];
/**
 * The width belongs to the point, so that it can be blended along the road just like x and y.
 */
type Point = [x: number, y: number, width: number];
/** The road from the start up to the finish, narrower with the distance: each stretch bends towards its middle point. */
const ROAD: [Point, Point, Point][] = [
  [
    [-100, 1650, 320],
    [550, 1640, 320],
    [1130, 1625, 310],
  ],
  [
    [1130, 1625, 310],
    [1430, 1615, 280],
    [1420, 1380, 250],
  ],
  [
    [1420, 1380, 250],
    [1410, 1170, 230],
    [1120, 1160, 220],
  ],
  [
    [1120, 1160, 220],
    [720, 1145, 220],
    [330, 1130, 210],
  ],
  [
    [330, 1130, 210],
    [80, 1115, 195],
    [100, 930, 180],
  ],
  [
    [100, 930, 180],
    [120, 790, 170],
    [360, 760, 160],
  ],
  [
    [360, 760, 160],
    [770, 700, 155],
    [1180, 650, 140],
  ],
  [
    [1180, 650, 140],
    [1400, 625, 130],
    [1380, 520, 120],
  ],
  [
    [1380, 520, 120],
    [1360, 420, 110],
    [1150, 420, 110],
  ],
  [
    [1150, 420, 110],
    [740, 420, 110],
    [330, 420, 110],
  ],
];
/**
 * Lays 40 overlapping discs along each stretch, at t from 0 to 1 on a quadratic curve, because a
 * stroked line could not change its width. Halfway along the first stretch, x is -25 + 275 + 282.5
 * = 532.5 and the width 317.5, so the radius is about 159, or 172 with a kerb of 13. A stretch
 * must start at the very point where the last one ended, or the road breaks.
 */
const paved = (color: string, kerb = 0): string =>
  ROAD.map(([from, by, to]) =>
    many(40, (i) => {
      const t = i / 39;
      const at = (k: 0 | 1 | 2): number => (1 - t) ** 2 * from[k] + 2 * t * (1 - t) * by[k] + t ** 2 * to[k];
      return oval(at(0), at(1), at(2) / 2 + kerb, at(2) / 2 + kerb, color);
    }),
  ).join('');
/**
 * A stroke has one width for its whole length, so it takes the one at the middle point: 320 / 30,
 * about 11, at the start and under 4 at the finish.
 */
const centreLine = ROAD.map(([from, by, to]) =>
  line(`M${from[0]} ${from[1]}Q${by[0]} ${by[1]} ${to[0]} ${to[1]}`, light(0.5), by[2] / 30, {
    'stroke-dasharray': '44 50',
  }),
).join('');
/**
 * Painted from back to front. The towers differ in height but end at 330: for i = 1 the top is 197
 * and the height 133. The whole kerb comes before the asphalt, or its discs would show across the
 * road where stretches meet. The squares of the finish change colour by the parity of column plus
 * row.
 */
export const town = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#8fc7b0') +
    rect(0, 0, 1500, 330, '#bfe2fb') +
    many(15, (i) => rect(i * 104 - 20, 130 + ((i * 67) % 110), 92, 200 - ((i * 67) % 110), '#9dbfe6')),
  ...['#dbe6f5', '#ffe08a', '#b6c8ec', '#ffc9c0', '#dbe6f5'].map((color, i) =>
    stand(house(color, { seed: i }), 620 + i * 190, 345, 130),
  ),
  [cloud(), 160, 70, 200],
  [cloud(), 760, 50, 150],
  paved('#d5dcea', 13) + paved(ASPHALT) + centreLine,
  many(12, (i) =>
    rect(350 + (i % 2) * 18, 366 + Math.floor(i / 2) * 18, 18, 18, (i + Math.floor(i / 2)) % 2 ? C.white : C.night),
  ),
  line('M270 440V200M470 370V200', C.rose, 20) +
    rect(240, 160, 260, 80, C.rose, 12) +
    letters('终点', 370, 200, 60, C.white),
);

const athlete = (color: string, look: Partial<Look> = {}): Doll =>
  doll('man', { wear: 'vest', colors: [color, C.navy], hat: ['headband', color], ...look });
/**
 * The defaults put it on the chest of a figure drawn on 300 by 450; other shapes pass their own
 * middle.
 */
const bib = (number: number, x = 150, y = 316): string =>
  rect(x - 32, y - 22, 64, 44, C.white, 5) + letters(`${number}`, x, y, 36);
/** In full stride, to the right. */
export const runner = (color: string, number: number, look: Partial<Look> = {}): Art =>
  mix(
    300,
    450,
    line('M130 362L104 404L62 384M168 362L206 384L200 426', C.skin, 27) +
      line('M54 376l-8 28M196 434h32', C.white, 24) +
      line('M20 290h44M6 326h50', light(0.6), 7),
    clip(
      rect(0, 0, 300, 376, '#000'),
      athlete(color, { arms: ['hip', 'fist'], mood: 'hot', facing: 'right', ...look }).svg,
    ),
    bib(number),
  );
/** The same, to the left, with a number that one can still read. */
const turned = (who: Art, number: number): Art => mix(300, 450, [who, 150, 225, 300, 0, true], bib(number));
/**
 * The number is needed twice: the mirrored runner carries it back to front, and turned covers it
 * with a fresh bib. Both sit at x 150, the middle of 300, so the old one is fully hidden.
 */
export const returning = (color: string, number: number): Art => turned(runner(color, number), number);
export const vests = { LIME, PINK, CYAN };
/** They cheer behind a barrier with these words on it. */
export const crowd = (words: string, color: string, ...fans: Kind[]): Art => {
  // Each fan takes 110, plus 30 for the ends: three fans make 360 and stand at 70, 180 and 290.
  // The barrier is drawn after them and hides their legs.
  const width = fans.length * 110 + 30;
  return mix(
    width,
    220,
    ...fans.map((kind, i) =>
      stand(doll(kind, { arms: [i % 2 ? 'wave' : 'cheer', 'cheer'], mood: 'happy' }), 70 + i * 110, 214, 146),
    ),
    line(`M14 170V216M${width - 14} 170V216`, C.steel, 9) +
      rect(4, 146, width - 8, 66, color, 6) +
      letters(words, width / 2, 179, 56, C.white),
  );
};
export const medic = doll('woman', { wear: 'doctor', arms: ['hip', 'wave'] });
export const marker = (text: string): Art => sign(text, C.blue);

/**
 * The doll is cut off at 376 and gets bent legs that start at 362, so the join is covered. It
 * moves right by 60, which brings its middle from 150 to 210, between the two thighs.
 */
export const flier = mix(
  420,
  490,
  line('M190 362L130 400L104 466M230 362L290 400L306 466', C.skin, 30) + line('M102 476H70M306 476h34', C.white, 26),
  move(clip(rect(0, 0, 300, 376, '#000'), athlete(PINK, { arms: ['hip', 'hip'], mood: 'smug' }).svg) + bib(1), 60, 0),
);
/**
 * Only one pad; the prefab places it twice, once for each knee of the flier.
 */
export const kneePad = mix(
  180,
  180,
  many(2, (i) =>
    move(
      path('M62 -24Q24 -32 0 4Q28 32 62 24Z', C.orange) +
        path('M62 -13Q38 -16 24 2Q40 16 62 13Z', C.yellow) +
        rect(56, -22, 50, 44, C.silver, 8),
      0,
      62 + i * 56,
    ),
  ) +
    rect(90, 24, 86, 132, C.night, 34) +
    oval(134, 90, 27, 38, LIME) +
    line('M100 44h66M100 136h66', light(0.3), 5),
);
export const taxi = mix(
  620,
  400,
  [car(C.yellow, { sign: '出租' }), 310, 250],
  [bust(athlete(CYAN, { mood: 'cheeky', arms: ['wave', 'wave'] })), 436, 152, 176],
  bib(8, 426, 284),
);
/**
 * The patch of vest runs from 130 to 214, so the bib's middle at 172 centres it there.
 */
export const leopard = mix(
  300,
  240,
  [e('leopard'), 150, 100, 280],
  rect(130, 110, 84, 66, LIME, 8),
  bib(66, 172, 144),
  line('M262 90h34M270 200h26', light(0.6), 7),
);
export const ownFinish = mix(
  360,
  500,
  [turned(runner(LIME, 9, { mood: 'laughing', arms: ['high', 'high'] }), 9), 180, 275],
  line('M84 150V20M276 150V20', C.rose, 14) + rect(56, 0, 248, 84, C.rose, 12) + letters('终点', 180, 42, 64, C.white),
);
/**
 * The mound comes last, so that its earth hides the cut edge of the bust and the runner seems to
 * stick out of the hole.
 */
export const tunneller = mix(
  280,
  250,
  oval(140, 210, 130, 38, '#8f6242') + oval(140, 206, 96, 24, C.night),
  [bust(athlete(PINK, { hat: 'helmet', on: ['soot'], mood: 'wink' })), 130, 104, 190],
  line('M236 200L250 80', C.oak, 12) +
    path('M226 90l6 -50l24 -22l20 26l-6 52Z', C.steel) +
    path('M14 216Q140 196 266 216Q140 276 14 216', '#8f6242'),
);
export const airlifted = mix(
  320,
  520,
  line('M160 40L110 150M160 40L210 150', C.ink, 4),
  [runner(CYAN, 5, { mood: 'asleep', arms: ['flop', 'flop'] }), 160, 290],
  line('M60 16V44H260V16', C.night, 12) +
    rect(120, 26, 80, 40, C.night, 14) +
    oval(60, 12, 58, 9, C.steel) +
    oval(260, 12, 58, 9, C.steel),
);
/**
 * The legs are drawn before the bush, which hides where they begin.
 */
export const shortcut = mix(
  320,
  250,
  line('M130 150L100 200L62 190M190 150L220 186L214 226', C.skin, 24) + line('M56 182l-8 28M212 236h30', C.white, 22),
  [bush(C.green), 160, 90],
  [e('eyes'), 190, 84, 60],
  bib(4, 110, 120),
);
const referee = doll('uncle', {
  wear: 'striped',
  colors: [C.white, C.night],
  hat: 'cap',
  mood: 'greedy',
  arms: ['give', 'eyes'],
});
export const bribe = mix(
  470,
  450,
  [referee, 350, 226],
  [athlete(PINK, { mood: 'wink', arms: ['hip', 'give'] }), 110, 225],
  bib(88, 110),
  [banknotes(), 232, 286, 130, -10],
);
/**
 * The pins are measured from the right edge: 150 becomes x = 290. The first hangs at 340, below
 * the hand, while the others lie lower, and each is turned 14 degrees further than the last. Every
 * pair is complete, so the zeros are never used.
 */
export const tacks = mix(
  440,
  470,
  [turned(runner(CYAN, 7, { mood: 'evil', arms: ['give', 'fist'] }), 7), 150, 225],
  ...[
    [150, 340],
    [110, 386],
    [40, 440],
    [104, 446],
    [166, 440],
  ].map(([x = 0, y = 0], i): Part => [e('pushpin'), 440 - x, y, 70, 130 + i * 14]),
);
/**
 * This doll keeps its own legs, unlike runner, because its feet have to stand on the board.
 */
export const skater = mix(
  300,
  490,
  [athlete(LIME, { arms: ['hip', 'fist'], mood: 'kiss', facing: 'right' }), 150, 225],
  bib(23),
  line('M50 434q8 14 30 14H220q22 0 30 -14', C.orange, 14) +
    oval(96, 470, 16, 16, C.white) +
    oval(206, 470, 16, 16, C.white),
);
export const waterTable = mix(
  240,
  170,
  [table(C.white), 120, 124, 240],
  many(5, (i) => path(`M${26 + i * 40} 40h30l-5 42h-20Z`, C.sky)),
);
export const cone = art(
  70,
  90,
  path('M28 0H42L60 78H10Z', C.orange) + path('M21 30H49L53 50H17Z', C.white) + rect(0, 76, 70, 14, C.orange, 4),
);

export const cover = photo(
  '#bfe2fb',
  rect(18, 170, 264, 74, ASPHALT),
  [runner(PINK, 2), 96, 146, 120],
  [runner(LIME, 3), 204, 140, 130],
);
