/*
 * Draws the banquet, its twenty dishes and the cover, and works out where the dishes stand. Each
 * dish is built by plate() on a sheet of 260 by 260, so food is placed around the middle at 130,
 * 130, and what comes later in the list lies over what came before. prefab.ts pairs the dishes
 * with places from outer, inner and middle. SUNK shifts both the painted table and those places,
 * which keeps the two together.
 */
import {
  type Art,
  bowl,
  bubble,
  C,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  faceOf,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  plaque,
  put,
  rect,
  silhouette,
  word,
} from '#art/kit/index.ts';

/** The table's middle lies so far below that of the picture. */
const SUNK = 140;
/**
 * Seat 0 is at the top and the others follow clockwise, measured from the middle of the picture
 * with y pointing up. For ring(13, 560), seat 0 gives 0, 420 and seat 1, about 27.7 degrees on,
 * gives 260, 356. A seat equal to the count lands on seat 0 again.
 */
const ring =
  (count: number, radius: number) =>
  (seat: number): [x: number, y: number] => {
    const turn = (2 * Math.PI * seat) / count;
    return [Math.round(radius * Math.sin(turn)), Math.round(radius * Math.cos(turn)) - SUNK];
  };
/** The places of the dishes, clockwise from the top: on the cloth, on the turning glass, and in its middle. */
export const [outer, inner, middle] = [ring(13, 560), ring(6, 280), ring(1, 0)];

const cook = doll('man', { wear: 'chef', hat: 'chef', arms: ['hip', 'thumb'], mood: 'proud' });
const guest = doll('uncle', { wear: 'suit', on: ['moustache'], arms: ['head', 'head'], mood: 'cry' });
/**
 * Chair and guest are drawn around 0, 0 and then moved and turned as one, so a guest stays in the
 * chair at any angle. Seats facing each other across the table take opposite turns, such as -46
 * and 46.
 */
const seat = (x: number, y: number, turn: number, who: Art): string =>
  move(rect(-110, -60, 220, 240, C.wine, 50) + put(who, 0, 20, 320), x, y, 1, turn);
/** The round table from above, with the guests and the cook around it. */
export const banquet = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#8a5a44') + many(15, (i) => rect(0, i * 120, 1500, 5, dark(0.2))),
  [cook, 750, 246, 310],
  seat(380, 290, -24, guest),
  seat(1120, 290, 24, doll('granny', { arms: ['cheeks', 'cheeks'], mood: 'surprised' })),
  seat(
    130,
    500,
    -46,
    doll('woman', { hair: 'bob', arms: ['hip', 'show'], holds: { right: 'phone' }, mood: 'speechless' }),
  ),
  seat(1370, 500, 46, doll('boy', { arms: ['cheer', 'cheer'], mood: 'dazzled' })),
  seat(150, 1620, -134, doll('grandpa', { arms: ['shrug', 'shrug'], mood: 'suspicious' })),
  seat(1350, 1620, 134, doll('aunt', { arms: ['hip', 'fist'], mood: 'angry' })),
  oval(750, 914 + SUNK, 712, 712, dark(0.3)) + oval(750, 900 + SUNK, 706, 706, '#3f9c8c'),
  oval(750, 900 + SUNK, 690, 690, 'none', { stroke: C.amber, 'stroke-width': 8 }),
  oval(750, 900 + SUNK, 420, 420, light(0.25), { stroke: light(0.6), 'stroke-width': 8 }),
);
export const motto = mix(
  380,
  170,
  [bubble('left', 360, 100), 190, 80],
  [word('一个字都没改！', { size: 50 }), 190, 58],
);

/** A plate from above, 260 wide. */
const plate = (sauce: string, ...food: (Part | string)[]): Art =>
  mix(
    260,
    260,
    oval(130, 130, 128, 128, C.white) +
      oval(130, 130, 118, 118, 'none', { stroke: '#6fa8dc', 'stroke-width': 5 }) +
      oval(130, 130, 100, 100, sauce),
    ...food,
  );
/** So many pieces around the middle of a plate. */
const around = (count: number, radius: number, piece: (x: number, y: number, i: number) => string): string =>
  many(count, (i) =>
    piece(
      130 + radius * Math.sin((i * 2 * Math.PI) / count + 0.6),
      130 - radius * Math.cos((i * 2 * Math.PI) / count + 0.6),
      i,
    ),
  );
/**
 * Each piece is turned by the same step by which around() moves it on: five pieces stand 72
 * degrees apart and are turned by 0, 72, 144, 216 and 288.
 */
const served = (food: EmojiName, count: number, sauce: string = C.mist): Art =>
  plate(
    sauce,
    around(count, 58, (x, y, i) => put(e(food), x, y, 84, (i * 360) / count)),
  );
const [GRAVY, CHILLI] = ['#e0a566', '#f08a5d'];
/**
 * The strands get shorter towards the top and bottom to stay within the round sauce: the first
 * runs from 72 to 186, the third from 56 to 194.
 */
const noodles = line(
  many(6, (i) => `M${52 + Math.abs(i - 2.5) * 8} ${70 + i * 24}q18-20 36 0t36 0t36 0t${36 - Math.abs(i - 2.5) * 12} 0`),
  '#fff3d7',
  11,
);
/**
 * At 86 from the middle they keep just inside the sauce, whose radius is 100.
 */
const scallions = around(7, 86, (x, y) => oval(x, y, 7, 5, C.green));

export const dumplings = served('dumpling', 5, '#dcefdc');
export const prawns = served('fried-shrimp', 5);
export const greens = served('leafy-green', 4);
export const mushrooms = served('brown-mushroom', 5, C.butter);
export const crab = plate(C.butter, [e('crab'), 130, 126, 170]);
export const soup = plate(GRAVY, noodles, scallions, [e('egg'), 160, 110, 60, 40]);
export const drumsticks = served('poultry-leg', 4, '#dcefdc');
export const melon = served('watermelon', 4);

/**
 * Returns a finished part for plate(), 104 wide and at half height, so the caller chooses only the
 * place across, the tilt and the name on the film.
 */
const film = (x: number, turn: number, whose: string): Part => [
  mix(
    110,
    160,
    rect(0, 0, 110, 160, '#22304f', 8),
    [silhouette(e('lungs'), '#bcd8f5'), 55, 56, 96],
    [word(whose, { size: 54, color: C.white }), 55, 130],
  ),
  x,
  130,
  104,
  turn,
];
export const couple = plate(CHILLI, film(80, -8, '夫'), film(180, 8, '妻'), scallions);
/**
 * The broccoli stands for the tree and comes first, so that the ants lie on it. Rows of a plain
 * array may be undefined to the type checker, hence the marks after x and y; every row does hold
 * three numbers.
 */
export const ants = plate(
  GRAVY,
  [e('broccoli'), 130, 126, 190],
  ...[
    [126, 186, 80],
    [104, 130, 60],
    [160, 100, 110],
    [104, 70, 30],
  ].map(([x, y, turn]): Part => [silhouette(e('ant'), C.ink), x!, y!, 50, turn]),
);
/**
 * The five posts follow the arch: their feet are at a height of about 134 at both ends and 112 in
 * the middle, and each is 32 tall. The last strand is painted over the railing.
 */
export const bridge = plate(
  GRAVY,
  noodles,
  path('M14 170Q130 50 246 170H196Q130 100 64 170z', '#9b9b9b') +
    line(
      `M20 134Q130 20 240 134${many(5, (i) => `M${42 + i * 44} ${144 - Math.sin((i + 0.5) * 0.63) * 32}v-32`)}`,
      C.wine,
      9,
    ),
  line('M70 196Q130-20 190 196', '#fff3d7', 11),
);
/**
 * The patch has to follow the rooster and the coin the bowl, or they would be covered.
 */
export const beggar = plate(
  '#cfe3a8',
  line('M214 70L204 206', C.walnut, 9),
  [e('rooster'), 136, 112, 160],
  rect(128, 116, 34, 30, C.sky, 4) + line('M126 122h38M126 138h38', C.navy, 3),
  [bowl(C.amber, C.steel), 76, 184, 96],
  [e('coin'), 76, 154, 40],
);
/**
 * Drawn hanging from its stem at 0, 0 and moved only at the end, so stripes are given in the
 * pepper's own coordinates and travel with it.
 */
const pepper = (x: number, color: string, stripes = ''): string =>
  move(path('M-24 0Q0-16 24 0Q34 90-8 160Q-34 90-24 0', color) + line('M0-6q0-14 10-20', C.green, 10) + stripes, x, 56);
/**
 * Just the middle pepper has stripes and a tiger's face, and it comes last to lie over its
 * neighbours.
 */
export const peppers = plate(
  GRAVY,
  pepper(72, '#6fb53a') +
    pepper(188, '#6fb53a') +
    pepper(130, '#6fb53a', line('M-24 62h24M24 82H2M-20 102h20M12 122H-2', C.ink, 9) + put(e('tiger-face'), 0, 22, 66)),
);
/**
 * Tail and ears are painted before the fish, which hides where they begin.
 */
export const squirrel = plate(
  CHILLI,
  path('M150 160Q230 150 214 84Q200 30 150 50Q128 70 150 88Q172 76 178 96Q176 120 140 124z', C.wood) +
    line('M186 132Q210 96 186 68', C.butter, 9) +
    path('M62 112l2-44l28 30zM92 100l22-36l10 46z', C.wood),
  [e('fish', { '#00a6ed': C.amber, '#0074ba': C.oak }), 106, 142, 140],
  [e('chestnut'), 54, 182, 44],
);
export const cucumber = plate(
  '#dcefdc',
  [e('cucumber'), 160, 116, 150, -20],
  [e('sunglasses'), 172, 88, 66, 14],
  [e('camera-with-flash'), 84, 164, 116, -10],
);
const roll = (x: number, y: number): string =>
  rect(x - 32, y - 22, 64, 44, C.amber, 18) + line(`M${x} ${y}a5 5 0 1 1 8 0a11 11 0 1 1-20-4`, C.walnut, 5);
/**
 * The donkey is turned by 170 degrees, almost onto its back, and lies over the rolls.
 */
export const donkey = plate(
  C.butter,
  roll(84, 190) + roll(160, 200),
  [e('donkey'), 130, 104, 160, 170],
  line('M40 110Q40 60 76 44M220 110q0 30-14 46', C.oak, 7),
);
const cake = (x: number, y: number): string => oval(x, y, 50, 50, C.oak) + oval(x, y, 42, 42, C.amber);
/**
 * Cake 0 gets the furious face and three curlers, the middle one 8 higher; the other two get plain
 * strokes.
 */
export const wife = plate(
  C.mist,
  around(
    3,
    58,
    (x, y, i) =>
      cake(x, y) +
      (i
        ? line(`M${x - 18} ${y - 10}h36m-36 20h36`, C.oak, 6)
        : put(faceOf('furious'), x, y + 6, 76) +
          many(3, (k) => rect(x - 38 + k * 27, y - 58 + (k === 1 ? 0 : 8), 22, 26, [C.rose, C.sky, C.jade][k]!, 8))),
  ),
);
/**
 * One of the four balls, number 1, is the lion's head. It ends up at the lower right, near 176,
 * 162.
 */
export const lion = plate(
  GRAVY,
  scallions,
  around(4, 56, (x, y, i) =>
    i === 1 ? put(e('lion'), x, y, 100) : oval(x, y, 42, 42, C.walnut) + oval(x - 12, y - 14, 12, 8, light(0.25)),
  ),
);
/**
 * The white face is 8 shorter than the jade body, which leaves a strip below that reads as the
 * tile's thickness.
 */
const tile = (x: number, y: number, face: string, color: string, turn: number): Part => [
  mix(60, 80, rect(0, 0, 60, 80, C.jade, 8) + rect(0, 0, 60, 72, C.white, 8), [
    word(face, { size: 48, color }),
    30,
    36,
  ]),
  x,
  y,
  58,
  turn,
];
export const mahjong = plate(
  GRAVY,
  noodles,
  scallions,
  tile(100, 120, '中', C.red, -16),
  tile(162, 144, '发', C.green, 14),
);
export const grabbed = plate(
  '#dcefdc',
  oval(120, 136, 80, 80, C.amber) + line('M120 136a10 10 0 1 1 18 4a28 28 0 1 1-48-14a46 46 0 1 1 74 44', C.oak, 7),
  [e('palm-down-hand-light'), 176, 96, 140, -20],
);

/**
 * The cook from the banquet again, with one arm changed, next to a covered dish.
 */
export const cover = photo(
  '#ffd9a6',
  [plaque('老实饭店'), 210, 70, 124],
  [cook.as({ arms: ['hip', 'give'] }), 96, 176, 170],
  oval(196, 206, 56, 9, C.white) + path('M150 202Q152 150 196 150T242 202z', C.silver) + oval(196, 146, 9, 8, C.steel),
);
