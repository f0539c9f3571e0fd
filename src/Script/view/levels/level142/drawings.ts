/*
 * Paints a house of shops from the table of signs, with the street around it and the painter.
 * lettersOf turns a sign into characters with their places, and signboard sets them on a board;
 * the prefab calls lettersOf again for the hotspots and corrections, so one formula places a
 * character in both. painted draws the wrong characters here and the right ones there, in the same
 * size and colours, which lets a correction cover the mistake exactly. The signs come last in the
 * building, on top of the shops.
 */
import {
  type Art,
  airConditioner,
  art,
  C,
  dark,
  doll,
  emoji as e,
  house,
  land,
  line,
  many,
  mix,
  nerd,
  type Part,
  photo,
  plant,
  print,
  rect,
  sofa,
  stand,
} from '#art/kit/index.ts';
import { charactersOf } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { HOUSE, type Sign, signs } from './data.ts';

export const painter = doll('uncle', {
  hat: ['cap', C.orange],
  wear: 'overalls',
  on: ['stubble'],
  mood: 'proud',
  arms: ['down', 'raise'],
  holds: { right: [e('paintbrush'), 110, 0, 0.3, 0.7] },
});

/** The characters of a sign, each with its place. */
export const lettersOf = ([marked, x, y, size, board, paint]: Sign) =>
  charactersOf(marked).map((letter, i, { length }) => ({
    ...letter,
    x: x + (i - (length - 1) / 2) * size * 1.12,
    y,
    size,
    board,
    paint,
  }));

/** One character on its piece of the board. */
export const painted = (character: string, size: number, board: string, paint: string): Art =>
  mix(size * 1.1, size * 1.1, rect(0, 0, size * 1.1, size * 1.1, board), [
    print(character, size, paint),
    size * 0.55,
    size * 0.53,
  ]);

/**
 * The row is centred on the sign's x with a step of 1.12 sizes. Four characters of size 84 around
 * x 260 stand 94.08 apart, at 118.88, 212.96, 307.04 and 401.12. A painted tile is 1.1 sizes wide,
 * 92.4 here, so it does not reach into its neighbour.
 */
function signboard(sign: Sign): (Part | string)[] {
  const [, x, y, size, board] = sign;
  const letters = lettersOf(sign);
  // The board is half a character wider than the row: four at size 84 give 376.32 + 42 = 418.32,
  // which still fits the 444 of a shop front.
  const [w, h] = [letters.length * size * 1.12 + size * 0.5, size * 1.4];
  // The first rectangle is a shadow, 8 lower than the board that covers the rest of it. The
  // characters painted are those `shown`, mistakes included.
  return [
    rect(x - w / 2, y - h / 2 + 8, w, h, dark(0.25), 10) + rect(x - w / 2, y - h / 2, w, h, board, 10),
    ...letters.map(({ shown, x, paint }): Part => [painted(shown, size, board, paint), x, y]),
  ];
}
/**
 * A shop front centred on x, with a white frame 10 wide. The inside starts 10 lower and is 10
 * shorter, so it ends level with the frame's foot and there is no sill.
 */
const shop = (x: number, y: number, h: number, inside: string): string =>
  rect(x - 222, y, 444, h, C.white, 10) + rect(x - 212, y + 10, 424, h - 10, inside, 4);

/** Three floors of shops. */
export const building = mix(
  HOUSE.w,
  HOUSE.h,
  rect(0, 0, 1000, 1200, '#f0d3ae'),
  shop(260, 130, 220, '#d6f0ff') +
    shop(740, 130, 220, '#ffe9c9') +
    shop(260, 490, 210, '#e6dcf5') +
    shop(740, 490, 210, '#d5efe0'),
  shop(260, 920, 260, '#6d6680') + shop(740, 920, 260, '#ffdca8'),
  [airConditioner(true), 300, 206, 180],
  stand(doll('man', { wear: 'worker', mood: 'cold' }), 100, 356, 130),
  stand(sofa(C.rose), 680, 354, 230),
  stand(plant(), 880, 352, 70),
  stand(doll('uncle', { hair: 'bald', mood: 'happy', arms: ['hip', 'thumb'] }), 116, 704, 140),
  [e('barber-pole'), 430, 660, 76],
  [e('scissors'), 300, 660, 60],
  stand(nerd.as({ mood: 'proud', arms: ['point', 'down'] }), 886, 704, 140),
  [e('books'), 600, 664, 70],
  [e('hundred-points'), 720, 660, 64],
  [e('wheel'), 110, 1130, 100],
  [e('wheel'), 110, 1040, 90],
  [e('automobile'), 330, 1100, 200],
  rect(540, 1116, 400, 64, C.oak, 8),
  ...(['watermelon', 'pineapple', 'grapes', 'tangerine', 'red-apple'] as const).map(
    (fruit, i): Part => [e(fruit), 584 + i * 78, 1086, 80],
  ),
  rect(0, 350, 1000, 20, '#d9ae7e') + rect(0, 700, 1000, 14, '#d9ae7e') + rect(0, 1178, 1000, 22, '#b9b2c2'),
  line('M0 730H1000', C.walnut, 4),
  [e('red-paper-lantern'), 110, 764, 84],
  [e('red-paper-lantern'), 890, 764, 84],
  ...signs.flatMap(signboard),
);

/** The sky above it and the road before it. */
export const street = mix(
  1100,
  1700,
  [land({ w: 1100, h: 1700, edge: 640, far: 'city' }), 550, 850],
  rect(0, 618, 1100, 922, '#f0d3ae') +
    rect(0, 880, 1100, 15, '#d9ae7e') +
    rect(0, 1142, 1100, 10, '#d9ae7e') +
    rect(0, 1496, 1100, 44, '#b9b2c2') +
    rect(0, 1540, 1100, 200, '#6d6680'),
  line('M0 1164H1100', C.walnut, 3) + line('M0 1620H1100', C.white, 10, { 'stroke-dasharray': '80 70' }),
  [e('bucket'), 760, 556, 90],
  [e('artist-palette'), 850, 566, 70],
);
/**
 * As wide as the street, with 28 joints 40 apart, from 0 to 1080.
 */
export const eaves = art(
  1100,
  22,
  rect(0, 0, 1100, 22, '#b9573f') +
    line(
      many(28, (i) => `M${i * 40} 4v14`),
      dark(0.15),
      4,
    ),
);

export const cover = photo(C.sky, stand(house('#ffe08a', { shop: '招牌', floors: 1 }), 196, 246, 150), [
  painter,
  84,
  190,
  170,
]);
