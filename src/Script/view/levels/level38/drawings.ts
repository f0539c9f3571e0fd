/*
 * Draws a park with a stone table, the old man, and the cards to remember. Backs and faces come
 * from one function and share one outline, so a card can be turned by changing its picture. What a
 * card may show is kept in `cards`, under the names listed in data.ts. Park and table are drawn
 * around their middle, so their coordinates run both ways from 0.
 */
import {
  type Art,
  art,
  C,
  centred,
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
  rect,
  tree,
} from '#art/kit/index.ts';
import { BAMBOOS, CHESSMEN } from './data.ts';

export const champion = doll('grandpa', {
  wear: 'vest',
  on: ['wrinkles', 'sunglasses', 'goatee'],
  arms: ['raise', 'hip'],
  holds: { left: 'fan' },
  mood: 'smug',
});

const birdcage = mix(
  120,
  190,
  line('M60 0v50', C.walnut, 4),
  [e('parrot'), 60, 130, 84],
  line(
    `M10 178V110Q10 50 60 50T110 110V178${many(3, (i) => `M60 50Q${35 + i * 25} 60 ${35 + i * 25} 110V178`)}M10 110H110`,
    C.oak,
    4,
  ),
  rect(4, 174, 112, 14, C.walnut, 6),
);
/**
 * A fragment in the park's own coordinates, with its axis at x 56.
 */
const pavilion =
  many(4, (i) => rect(-2 + i * 36, -368, 9, 70, '#c8553d')) +
  rect(-14, -302, 142, 12, C.silver, 4) +
  path('M-36-380q56 4 92-48q36 52 92 48q-14 20-40 20H4q-26 0-40-20z', '#4f7f8c') +
  oval(56, -430, 7, 8, C.amber);
/**
 * The sky ends at -252 and the ground starts at -270, so no gap shows between them. The flagstones
 * are 13 rows of 8, every other row moved by 60: i = 9 is the second stone of the second row, at
 * -570 + 140 + 60 = -370 and -262 + 92 = -170.
 */
export const park = centred(
  750,
  1624,
  rect(-500, -875, 1000, 623, '#cdeefb'),
  oval(-200, -290, 330, 130, '#a9d99a'),
  oval(260, -280, 300, 150, '#8fcb86'),
  rect(-500, -270, 1000, 1145, '#d8c5a5'),
  many(104, (i) =>
    rect(-570 + (i % 8) * 140 + (Math.floor(i / 8) % 2) * 60, -262 + Math.floor(i / 8) * 92, 132, 84, light(0.22), 10),
  ),
  pavilion,
  oval(352, -236, 84, 20, '#8fcb86'),
  path('M375-880V-270q6 22 26 34h-94q20-10 24-34q18-280-12-610z', C.wood),
  many(9, (i) => oval(-480 + i * 122, -810 + (i % 2) * 36, 110, 92, i % 2 ? '#6db544' : '#58a238')),
  oval(372, -480, 96, 56, '#58a238') + oval(310, -506, 70, 44, '#6db544'),
  [birdcage, 290, -440, 120],
  [e('fallen-leaf'), -300, 720, 80],
  [e('maple-leaf'), 280, 750, 64, 30],
);
/**
 * The top leaves 24 of its darker side uncovered at the lower edge, which gives the slab its
 * thickness.
 */
export const stoneTable = centred(
  700,
  760,
  rect(-250, 300, 110, 80, '#7f8794', 12),
  rect(140, 300, 110, 80, '#7f8794', 12),
  rect(-340, -320, 680, 680, '#8d96a3', 44),
  rect(-340, -340, 680, 676, '#c3cad2', 44),
  rect(-310, -310, 620, 620, '#2f7d62', 26),
  rect(-310, -310, 620, 14, dark(0.14), 7),
);
export const flask = mix(
  70,
  120,
  rect(8, 22, 54, 96, '#e6f4ee', 12),
  rect(13, 50, 44, 62, '#e0a84a', 8),
  many(5, (i) => oval(21 + i * 7, 60 + ((i * 17) % 44), 5, 3, C.red)),
  rect(6, 6, 58, 22, C.steel, 6),
);

/**
 * The face is 164 high in a tile of 176, so 12 of the side stay visible below it.
 */
const tile = (face: string, side: string, inside = ''): Art =>
  art(176, 176, rect(0, 8, 176, 168, side, 22) + rect(0, 0, 176, 164, face, 22) + inside);
export const back = tile(
  '#d9483b',
  '#9c2c28',
  rect(14, 14, 148, 136, 'none', 14, { stroke: C.butter, 'stroke-width': 4 }) +
    line('M88 40l42 42-42 42-42-42zM88 64l18 18-18 18-18-18z', C.butter, 5),
);
export const brightFace = tile(C.paper, C.amber);
export const plainFace = tile('#5f9a85', '#24614c');

/**
 * The name is taken apart by characters: 红炮 gives the side 红 and the rank 炮. A side other than 红
 * is drawn in ink.
 */
const chessman = ([side, rank = '']: string): Art => {
  const color = side === '红' ? '#d62f1f' : C.ink;
  return mix(
    130,
    130,
    oval(65, 68, 62, 61, C.oak),
    oval(65, 62, 62, 60, C.butter),
    oval(65, 62, 51, 49, 'none', { stroke: color, 'stroke-width': 4 }),
    [print(rank, 68, color), 65, 61],
  );
};
const stick = (x: number, y: number, color: string): string =>
  rect(x - 7, y - 18, 14, 36, color, 5) + many(3, (i) => rect(x - 10, y - 19 + i * 16, 20, 6, color, 3));
/** So many sticks in each row, from two sticks on. */
const ROWS = [[1, 1], [1, 2], [2, 2], [2, 1, 2], [3, 3], [1, 3, 3], [4, 4], [3, 3, 3]]; // biome-ignore format: a table
const bamboo = (rows: readonly number[]): Art =>
  art(
    130,
    130,
    rows
      .map((count, row) =>
        many(count, (i) =>
          stick(
            65 + (i - (count - 1) / 2) * 32,
            65 + (row - (rows.length - 1) / 2) * 44,
            count === 1 && rows.length === 3 ? C.red : C.green,
          ),
        ),
      )
      .join(''),
  );

/**
 * The keys have to match `cardNameArray`. The first bamboo is a bird and has no entry in ROWS,
 * hence i - 1: 五条 has i = 4 and takes ROWS[3], which is [2, 1, 2], and its lone middle stick is
 * red.
 */
export const cards: Record<string, Art> = {
  红桃: e('heart-suit'),
  黑桃: e('spade-suit'),
  方块: e('diamond-suit'),
  梅花: e('club-suit'),
  ...Object.fromEntries(CHESSMEN.map((name) => [name, chessman(name)])),
  ...Object.fromEntries(BAMBOOS.map((name, i) => [name, i ? bamboo(ROWS[i - 1] ?? []) : e('peacock')])),
};

export const cover = photo(
  '#cdeefb',
  [tree(), 240, 110, 150],
  [champion, 124, 160, 180],
  rect(18, 190, 264, 56, '#c3cad2'),
  ...[70, 150, 230].map((x, i): Part => [back, x, 208, 60, i * 9 - 9]),
);

/** A grid with three pictures, face up or turned up again. */
const grid = (others: Art): Art =>
  mix(
    570,
    570,
    ...Array.from({ length: 9 }, (_, i): Part[] => {
      // Steps of 195 leave 19 between cards 176 wide, and put the middle card, i = 4, at 285, 285,
      // the centre of the 570.
      const [x, y] = [90 + (i % 3) * 195, 90 + Math.floor(i / 3) * 195];
      // Both cases give a list of parts, since a card with a picture needs two; flat() then joins
      // the lists.
      return [0, 4, 5].includes(i)
        ? [
            [brightFace, x, y],
            [e('heart-suit'), x, y, 120],
          ]
        : [[others, x, y]];
    }).flat(),
  );
export const solution = mix(
  556,
  400,
  [grid(plainFace), 138, 150, 250],
  [grid(back), 418, 150, 250],
  [print('记住有图案的位置', 30), 138, 330],
  [print('再把它们点出来', 30), 418, 330],
);
