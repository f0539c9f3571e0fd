/*
 * Draws a buffet level: guest and cook, the dishes with their name cards, the cook's tools, the
 * restaurant and the cover. Plain dishes come from one helper and golden ones from another, and
 * both put the food between the plate and the card in a box of 260 by 220. Foods that belong to
 * one family share a shape helper and differ in colour or count. The table's rows and columns are
 * exported and also place the mats, so dishes positioned by them can stand on the mats.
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
  dish as plate,
  print,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

/**
 * Table edge, restaurant and cover all use this colour; the edge has to match the restaurant's
 * tabletop, or a seam would show.
 */
const CLOTH = '#9c2f45';
const CURRY = '#d98a1c';
const PLUM = '#5b2a6e';

// ---- Who eats, and who has to watch
export const diner = doll('man', {
  hair: 'bowl',
  wear: 'striped',
  colors: [C.jade, C.white],
  build: 'stout',
  mood: 'hungry',
  arms: ['show', 'show'],
  holds: { left: 'fork', right: 'chopsticks' },
});
/**
 * The cover takes this figure too, with another mood.
 */
export const chef = doll('uncle', {
  hat: 'chef',
  on: ['goatee'],
  wear: 'chef',
  build: 'slim',
  mood: 'smug',
  arms: ['hip', 'show'],
  holds: { right: 'ladle' },
});

// ---- Dishes: a plate, what is on it, and its card
const card = (name: string, color: string): (Part | string)[] => {
  // Long names are squeezed to 232. The card is 24 wider than the text and starts at 118 - width /
  // 2, which keeps it centred on 130; at the limit it spans 2 to 258 and still fits the box of
  // 260.
  const words = print(name, 44);
  const width = Math.min(words.w, 232);
  return [rect(118 - width / 2, 160, width + 24, 56, color, 12), [words, 130, 188, width]];
};
/**
 * The card comes last, so it lies over the plate and over food that hangs down.
 */
const dish = (name: string, ...food: (Part | string)[]): Art =>
  mix(260, 220, plate({ h: 186, deep: 144 }).svg, ...food, ...card(name, C.paper));
/** What a recipe has made lies on gold. */
const delicacy = (name: string, ...food: (Part | string)[]): Art =>
  mix(
    260,
    220,
    oval(130, 112, 128, 76, C.amber),
    oval(130, 110, 100, 54, '#ffe9a8'),
    ...food,
    [e('sparkles'), 226, 36, 60],
    ...card(name, C.yellow),
  );
/**
 * The specks look scattered but are fixed by multiplying and taking remainders, so each drawing is
 * the same. For i = 3, 111 % 110 = 1 and 69 % 58 = 11 give the place 77, 81.
 */
const heap = (color: string) =>
  path('M50 124Q60 36 130 36T210 124Q130 160 50 124', color) +
  many(14, (i) =>
    oval(76 + ((i * 37) % 110), 70 + ((i * 23) % 58), 7, 5, [C.leaf, C.orange, C.white][i % 3] ?? C.white),
  );
/**
 * Rings stand three to a row. Fewer than nine are moved down by 26 so that they sit in the middle
 * of the plate: five take the heights 88 and 120, nine take 62, 94 and 126.
 */
const rings = (color: string, count: number) =>
  many(count, (i) => {
    const [x, y] = [84 + (i % 3) * 46, 62 + Math.floor(i / 3) * 32 + (count < 9 ? 26 : 0)];
    // The side wall comes first, then the top, its shine and the hole, which builds up a short
    // tube seen from above.
    return (
      rect(x - 22, y - 6, 44, 28, color, 10) +
      oval(x, y - 6, 22, 14, color) +
      oval(x, y - 6, 22, 14, light(0.25)) +
      oval(x, y - 6, 9, 5, dark(0.5))
    );
  });
/**
 * The straw is drawn before the glass, which hides its lower end, and the drink is a little
 * smaller than the glass so that a rim stays visible.
 */
const tumbler = (color: string) =>
  line('M146 60L166 6', C.red, 8) +
  path('M82 30H178L166 150H94z', '#d9eef7') +
  path('M88 52H172L163 144H97z', color) +
  put(e('lemon'), 88, 40, 56);

export const steak = dish('澳洲牛扒', [e('cut-of-meat'), 130, 88, 150]);
export const crayfish = dish(
  '小龙虾',
  [e('lobster'), 84, 104, 70, -40],
  [e('lobster'), 134, 90, 70],
  [e('lobster'), 180, 108, 70, 40],
  [e('hot-pepper'), 130, 134, 44],
);
export const lobster = delicacy('澳龙', [e('lobster'), 130, 88, 180, 70]);
/**
 * Each slice is turned by 16 degrees about a point near its own middle, so the row stays level.
 * Slices are 38 wide and 36 apart, so neighbours overlap slightly.
 */
export const sashimi = dish(
  '三文鱼',
  many(
    4,
    (i) =>
      `<g transform="rotate(16 ${76 + i * 36} 100)">${rect(58 + i * 36, 56, 38, 86, '#ff8a5c', 10) + line(`M${62 + i * 36} 80l30-8M${62 + i * 36} 102l30-8M${62 + i * 36} 124l30-8`, light(0.75), 4)}</g>`,
  ),
);
/**
 * The pearls rise above the tin by up to 40 times a sine that is about 0.24 at the left, 1 near
 * the middle and 0.3 at the right, which rounds the heap. One in four is plum-coloured.
 */
export const caviar = delicacy(
  '鱼子酱',
  rect(62, 84, 136, 62, C.navy, 18),
  many(34, (i) =>
    oval(
      76 + ((i * 29) % 110),
      88 - ((i * 13) % 40) * Math.sin((((i * 29) % 110) + 10) / 42),
      11,
      11,
      i % 4 ? C.night : C.plum,
    ),
  ),
  [e('fish'), 130, 122, 44],
);
/**
 * Shares its heap with the golden dish after it; the colour, the herb and the gold tell them
 * apart.
 */
export const rice = dish('蛋炒饭', heap('#ffd75e'));
export const curry = delicacy('干净又卫生', heap(CURRY), [e('herb'), 130, 34, 56]);
/**
 * The golden version uses the same rings, nine instead of five and darker.
 */
export const sausage = dish('肥肠', rings('#e3ab8c', 5));
export const nineTurns = delicacy('九转大肠', rings('#a63f22', 9));
export const tea = dish('柠檬茶', tumbler('#f2c04e'));
export const duck = mix(
  180,
  170,
  oval(96, 116, 72, 48, C.yellow),
  path('M150 100L176 70L168 126z', C.yellow),
  oval(66, 56, 44, 44, C.yellow),
  oval(22, 66, 22, 11, C.orange),
  oval(54, 46, 7, 7, C.ink),
  oval(108, 116, 36, 22, C.amber),
);
export const duckTea = delicacy('鸭屎香', tumbler('#8fbf4a'), [duck, 136, 40, 80]);
export const stew = dish(
  '佛跳墙',
  oval(130, 96, 66, 56, '#8a4b2c'),
  oval(130, 52, 46, 16, '#5e301c'),
  oval(130, 34, 13, 11, C.amber),
  [word('佛', { size: 58, color: C.yellow, font: 'brush' }), 130, 106],
);
export const oysters = dish('生蚝', [e('oyster'), 90, 96, 100], [e('oyster'), 170, 96, 100, 0, true]);
export const liver = dish(
  '鹅肝',
  oval(108, 106, 52, 32, '#a5663c'),
  oval(150, 88, 52, 32, '#c98650'),
  line('M126 78l16 22M150 72l16 22', C.walnut, 6),
  [e('goose'), 56, 56, 76],
);
/**
 * The upper bun is last in the list and so lies over the two below. The zeros are defaults for a
 * missing number, and each pair here has both.
 */
export const buns = dish(
  '馒头',
  ...[
    [92, 112],
    [168, 112],
    [130, 76],
  ].map(([x = 0, y = 0]) =>
    path(`M${x - 46} ${y + 22}q-4-66 46-66t46 66q-46 16-92 0`, '#fff3dc', { stroke: '#e6cfa8', 'stroke-width': 4 }),
  ),
);
export const melon = dish('西瓜', [e('watermelon'), 96, 88, 110], [e('watermelon'), 164, 96, 110]);
export const soda = dish('汽水', [e('cup-with-straw'), 130, 78, 150]);
/**
 * Has a card but no plate, in the same box as the dishes, so it can be placed like them.
 */
export const crab = mix(260, 220, [e('crab'), 130, 84, 170], ...card('雪蟹', C.paper));
export const iceCream = mix(260, 220, [e('ice-cream'), 130, 84, 160], ...card('冰淇淋', C.paper));

// ---- What he cooks with
const bottle = (name: string, color: string) =>
  mix(
    150,
    270,
    path('M66 4H84L96 56H54z', C.paper),
    rect(40, 48, 70, 24, C.paper, 6),
    rect(20, 68, 110, 198, color, 26),
    rect(42, 88, 66, 162, C.paper, 10),
    [word(name, { size: 46, font: 'text', vertical: true, color }), 75, 169, 44],
  );
export const plumSauce = bottle('梅子酱', PLUM);
export const masala = bottle('玛莎拉', CURRY);
/**
 * A streak and the puddle it ends in; the puddle spans 6 to 74 of the 80 wide box.
 */
const squirt = (color: string) => art(80, 110, line('M40 6q-26 20 0 40t0 40', color, 16) + oval(40, 94, 34, 13, color));
/**
 * Takes the same colours as the two bottles, so sauce and label stay alike when a colour is
 * changed.
 */
export const [plumSquirt, masalaSquirt] = [squirt(PLUM), squirt(CURRY)];
export const juicer = mix(
  240,
  400,
  line('M186 70Q246 90 176 190', '#bcd9e6', 18),
  path('M30 36H196L170 256H58z', '#d9eef7'),
  rect(22, 14, 182, 32, C.navy, 12),
  line('M70 96q44 30 88 0M78 146q36 26 72 0M88 194q26 20 52 0', C.blue, 8),
  path('M46 254H182L206 392H22z', C.orange),
  [print('九转', 62, C.white), 114, 326],
);
/**
 * The fill is 30 percent opaque, so whatever lies behind the lid shows through.
 */
export const lid = art(
  500,
  260,
  rect(6, 6, 488, 248, 'rgba(200,236,255,0.3)', 18, { stroke: C.white, 'stroke-width': 10 }) +
    line('M40 100L110 30M60 130L160 30M420 110L470 60', light(0.7), 9),
);

// ---- The table, and the restaurant behind it
/** Where dishes stand: so far from the middle, and so far below it. */
export const COLUMNS = [-570, -285, 0, 285, 570] as const;
/**
 * These heights count upwards, while drawings count downwards, so a row's mat is drawn at -y + 4.
 * The first row gives -6, which is where the edge's mats at 164 come to lie if its top meets the
 * tabletop at -170.
 */
export const ROWS = [10, -230, -470] as const;
const mat = (x: number, y: number): string =>
  oval(x, y, 112, 62, dark(0.2), { stroke: light(0.3), 'stroke-width': 5, 'stroke-dasharray': '6 12' });
/** The far part of the table, which the two stand behind. */
export const edge = art(
  1500,
  250,
  rect(0, 0, 1500, 250, CLOTH) + rect(0, 0, 1500, 16, C.amber) + COLUMNS.map((x) => mat(750 + x, 164)).join(''),
);
/**
 * The origin is the middle of the picture, so the coordinates are those of COLUMNS and the turned
 * ROWS. The first row's mats belong to the edge and are left out here. The second row has five
 * mats at 234, and the third has three at 474, as its columns 285 and 570 are skipped.
 */
export const restaurant = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 800, '#1f5560'),
  many(10, (i) => rect(-730 + i * 150, -900, 110, 800, light(0.05))),
  rect(-750, -330, 1500, 220, '#6b4a45'),
  rect(-750, -340, 1500, 18, C.amber),
  ...[-620, 620].map(
    (x) =>
      line(`M${x} -900V-790`, C.night, 7) +
      path(`M${x - 60} -730L${x - 150} -340H${x + 150}L${x + 60} -730z`, 'rgba(255,226,150,0.16)') +
      oval(x, -730, 26, 22, '#fff3c4') +
      path(`M${x - 70} -730q8-70 70-70t70 70z`, C.amber),
  ),
  rect(-420, -810, 840, 130, C.night, 60),
  rect(-406, -796, 812, 102, 'none', 50, { stroke: C.pink, 'stroke-width': 6 }),
  [word('扶墙进  扶墙出', { size: 80, color: C.butter }), 0, -745],
  rect(-200, -630, 280, 240, C.paper, 14),
  [print('每位', 52), -60, -584],
  [word('1188', { size: 92, color: C.red, font: 'digits' }), -60, -510],
  [print('馒头管够', 48, C.walnut), -60, -432],
  rect(-750, -170, 1500, 1070, CLOTH),
  line('M-750 112H750M-750 352H750M-750 592H440', dark(0.14), 5),
  ROWS.slice(1)
    .flatMap((y) => COLUMNS.filter((x) => y > -400 || x < 200).map((x) => mat(x, -y + 4)))
    .join(''),
  mat(286, 692),
  rect(-720, 600, 520, 280, '#8fc9e8', 24),
  rect(-700, 620, 480, 240, '#dff4ff', 14),
  many(9, (i) => put(e('snowflake'), -670 + i * 52, 644 + ((i * 83) % 190), 34)),
);
/**
 * The cloth comes after the two figures and hides their lower parts. The nine plates are stacked
 * from 222 up to 134 in steps of 11, with silver and white taking turns.
 */
export const cover = photo(
  '#1f5560',
  [chef.as({ mood: 'terrified' }), 64, 130, 104],
  [diner.as({ build: 'round' }), 190, 130, 140],
  rect(0, 186, 300, 70, CLOTH),
  many(9, (i) => oval(252, 222 - i * 11, 34, 8, i % 2 ? C.white : C.silver)),
  [e('poultry-leg'), 150, 208, 56],
  [e('dumpling'), 76, 212, 52],
);
