/*
 * Draws the people, furniture and finds of level 248 as constants that the prefab places. In `mix`
 * and `art` the first two numbers are the canvas, and layers are painted in argument order, so
 * later ones cover earlier ones. A tuple such as `[drawing, x, y, width, turn]` places a finished
 * drawing by its centre, while plain SVG text keeps the canvas coordinates. What can be smashed
 * comes as a pair, whole first and wrecked second.
 */
import {
  type Art,
  art,
  banknotes,
  C,
  dark,
  doll,
  drawer,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  plant,
  priceTag,
  print,
  rect,
  room,
  sofa,
  word,
} from '#art/kit/index.ts';

const CARDBOARD = '#d2a56d';
/**
 * The pale strip is 72 wide and starts at `w / 2 - 36`, so it stays centred on a sheet of any
 * width: at w = 230 it runs from 79 to 151. The words sit 6 below the middle to leave it room.
 */
const board = (words: string, w: number, h: number, size: number) =>
  mix(w, h, path(`M0 8L${w} 0L${w - 8} ${h}L6 ${h - 6}z`, CARDBOARD), rect(w / 2 - 36, -2, 72, 22, light(0.6)), [
    word(words, { font: 'brush', size }),
    w / 2,
    h / 2 + 6,
  ]);

// ---- Who comes, and who was warned in time
export const mother = doll('woman', {
  hair: 'ponytail',
  wear: 'coat',
  colors: [C.jade],
  mood: 'angry',
  arms: ['hip', 'give'],
});
export const daughter = doll('girl', { hair: 'pigtails', wear: 'pinafore', mood: 'suspicious' });
export const father = doll('man', { hair: 'slick', wear: 'rags', mood: 'smug', arms: ['give', 'hip'] });
export const mistress = doll('woman', {
  hair: 'wavy',
  hairColor: '#e0a040',
  wear: 'evening',
  on: ['earrings'],
  mood: 'bored',
  arms: ['cross', 'cross'],
});

// ---- The penthouse
const towers = many(9, (i) => {
  // The tops vary without chance, so the skyline is the same on each load: i = 1 gives 317, i = 2
  // gives 384, i = 3 gives 301. The height is `560 - top`, which keeps every foot on the window
  // sill at 560. The shortest tower is 176 high, and the lowest lit window ends 130 below the top,
  // so it still fits.
  const [x, top] = [700 + i * 88, 250 + ((i * 67) % 150)];
  return (
    rect(x, top, 76, 560 - top, i % 2 ? '#a06bb0' : '#7f5aa3') +
    many(6, (k) => rect(x + 14 + (k % 2) * 30, top + 20 + (k >> 1) * 44, 18, 22, '#ffe9a8'))
  );
});
/**
 * The amber frame comes after the sky and towers because it has to cover their edges. The last
 * path is nearly transparent and tints the floor beneath it, so it too must stay behind the room
 * in the argument order.
 */
export const penthouse = mix(
  1500,
  1800,
  room({ wall: '#f0dcc0', paper: 'stripes', floor: 'tiles', ground: '#cfd6e4', panels: '#d9b98a' }).svg,
  rect(690, 60, 810, 500, '#ffb48a'),
  rect(690, 60, 810, 130, '#ff9d94'),
  oval(1180, 270, 90, 90, '#ffe9a8'),
  towers,
  line('M690 60H1500M690 560H1500M690 60V560M960 60V560M1230 60V560', C.amber, 18),
  [board('危房', 230, 150, 84), 1340, 210, 230, 8],
  oval(160, 40, 11, 11, C.amber),
  path('M690 1000H1500V1330L420 1330z', 'rgba(255,190,130,0.2)'),
);
export const couch = mix(640, 320, sofa('#8b3a62').svg, [board('捡的', 130, 80, 46), 566, 44, 130, 8]);
/**
 * The cracks run in from the right edge, and the board is set left of the middle (130 of 300) to
 * leave them in view.
 */
export const wall = mix(
  300,
  300,
  path('M10 14L150 4L292 12L296 160L288 292L140 296L8 288L4 140z', '#d8d2cc'),
  [board('家徒\n四壁', 190, 190, 68), 130, 130, 190, -4],
  line('M292 120L246 176L268 214L222 250L232 294M246 176L228 168M222 250L150 266', dark(0.6), 7),
);
const pot = plant(undefined, C.blue);
/**
 * Both states share a canvas of 200 by 300, so the shards can take the pot's place without a
 * shift. In the whole one the slip of paper is painted before the pot, which hides the part of it
 * that they share.
 */
export const flowerPot = [
  mix(200, 300, [paper('', 60, 70), 142, 186, 56, 24], pot.svg, line('M104 216L88 246L108 266L98 294', dark(0.6), 5)),
  mix(
    200,
    300,
    oval(100, 276, 84, 22, C.walnut),
    [e('herb'), 100, 226, 110, 50],
    path('M0 296L20 236L64 298zM130 298L186 240L200 296z', C.blue),
  ),
] as const;
/**
 * No drawers are drawn here: the level lays them over the chest as pieces of their own, so that
 * each can show shut or open. The feet start at 326, inside the body that ends at 332, and leave
 * no gap.
 */
export const chest = art(
  330,
  350,
  rect(20, 326, 26, 24, C.walnut) +
    rect(284, 326, 26, 24, C.walnut) +
    rect(6, 10, 318, 322, '#f6f0e6', 12) +
    rect(0, 0, 330, 26, C.amber, 10),
);
/**
 * Shared by the shut and the open state, so that a drawer keeps its size and colours when one
 * replaces the other.
 */
const DRAWER = { w: 290, h: 140, lip: 44, color: '#e6d8c0', pulled: '#fffaf0' };
export const shutDrawer = drawer(false, DRAWER);
export const openDrawer = (inside = ''): Art => drawer(true, { ...DRAWER, inside });
/**
 * Kept as SVG text because `openDrawer` takes a string for its inside. The canvas equals DRAWER's
 * w and h, so the butterfly needs no scaling.
 */
export const moth = mix(290, 140, [e('butterfly'), 145, 56, 80]).svg;

// ---- What he would rather hide
const fans = (y: number) =>
  many(
    3,
    (i) =>
      oval(52 + i * 68, y, 30, 30, ['#4dffb0', '#ff6fd0', '#59c8ff'][i] as string) +
      line(`M${34 + i * 68} ${y}h36M${52 + i * 68} ${y - 18}v36`, C.night, 8),
  );
/**
 * The three fans have their centres at 52, 120 and 188 with a radius of 30. They span 22 to 218 on
 * a card 240 wide and end at y = 84, above the lettering.
 */
export const graphicsCard = mix(
  240,
  170,
  rect(30, 150, 130, 18, C.yellow),
  rect(2, 4, 236, 150, C.night, 14),
  fans(54),
  [word('9090TI', { size: 50, font: 'digits', color: C.white }), 120, 120],
);
export const computer = [
  mix(
    230,
    290,
    rect(70, 170, 90, 30, '#aaa38c') + rect(14, 0, 202, 178, '#d9d2bc', 16) + rect(30, 16, 170, 140, C.navy, 10),
    rect(0, 194, 230, 96, '#d9d2bc', 10) + rect(124, 210, 90, 18, '#aaa38c', 4),
    line('M18 220H104', '#4dffb0', 9),
    line('M18 244H104', '#ff6fd0', 9),
    line('M18 268H104', '#59c8ff', 9),
    oval(196, 260, 11, 11, C.leaf),
    [board('报废', 160, 104, 58), 115, 88, 160, -5],
  ),
  mix(230, 290, path('M10 290V40L60 90L96 20L140 84L220 30V290z', '#d9d2bc'), rect(28, 100, 174, 170, C.ink, 8)),
] as const;
/** What is left on the table without its case: still worth a blow. */
export const chassis = art(
  180,
  160,
  rect(0, 0, 180, 160, C.night, 10) +
    line('M26 80H154', '#4dffb0', 9) +
    line('M26 104H154', '#ff6fd0', 9) +
    line('M26 128H154', '#59c8ff', 9) +
    line('M100 4L78 30L104 44L88 66', C.silver, 6),
);
/**
 * The lowest bundle goes in first, so each higher one overlaps it. The turns come out as -6, 0 and
 * 6 degrees, which makes the pile look untidy.
 */
export const savings = mix(
  200,
  190,
  ...[130, 95, 60].map((y, i) => mix(200, 190, [banknotes(), 100, y, 180, i * 6 - 6]).svg),
);
export const goldLayer = mix(250, 130, path('M16 10H200L244 100H4z', C.yellow), rect(190, 2, 50, 104, C.amber, 24), [
  word('防水', { size: 56, color: '#a86a00' }),
  104,
  58,
]);
/**
 * The rim reaches from 100 - 96 = 4 to 196, exactly the upper edge of the bowl's path. Change one
 * and the other has to follow.
 */
export const goldBowl = mix(
  200,
  150,
  rect(66, 128, 68, 20, C.amber, 6),
  path('M4 30H196Q190 136 100 136T4 30', C.yellow),
  oval(100, 30, 96, 20, C.amber),
  [word('足金', { size: 50, color: '#a86a00' }), 100, 88],
  [e('sparkles'), 176, 24, 54],
);
export const patch = mix(
  190,
  150,
  rect(24, 4, 140, 104, C.walnut, 8, { stroke: C.yellow, 'stroke-width': 6, 'stroke-dasharray': '14 9' }),
  [e('crown'), 94, 46, 76],
  [priceTag('限量款'), 98, 118, 160, 6],
);
export const noodles = mix(
  220,
  240,
  [e('lobster'), 116, 84, 180, 14],
  path('M24 116H196L174 238H46z', C.orange),
  rect(14, 106, 192, 22, C.white, 10),
  [word('泡面', { size: 56, color: C.white }), 110, 182],
);
/**
 * The ring is filled with 'none' so that what lies behind shows through it. It ends just below the
 * body's upper edge at 50, so the two join.
 */
export const carKey = mix(
  170,
  230,
  oval(85, 30, 22, 22, 'none', { stroke: C.steel, 'stroke-width': 9 }),
  rect(14, 50, 142, 176, C.night, 44),
  oval(85, 116, 58, 48, C.yellow),
  [e('racing-car'), 85, 94, 112],
  oval(60, 190, 14, 14, C.silver),
  oval(110, 190, 14, 14, C.red),
);
export const poodle = mix(
  240,
  280,
  oval(120, 246, 116, 30, C.wine),
  [e('poodle'), 120, 150, 210],
  [e('graduation-cap'), 62, 44, 96, -12],
  [priceTag('外教班'), 136, 244, 160],
);
export const tickets = mix(
  240,
  160,
  rect(14, 4, 216, 110, C.sky, 12),
  rect(2, 36, 230, 120, C.white, 12),
  rect(2, 36, 230, 44, C.blue, 12),
  [e('airplane'), 190, 46, 84],
  [e('desert-island'), 44, 44, 70],
  [print('头等舱', 56, C.wine), 116, 118],
);
export const golfMop = mix(
  190,
  420,
  line('M130 10L86 350', C.navy, 13),
  line('M130 10L120 90', C.night, 22),
  path('M96 336Q20 320 8 366Q20 402 100 384z', C.yellow),
  line('M88 340L96 412M90 340L122 406M92 338L144 396', C.white, 13),
  oval(160, 396, 22, 22, '#f3eef8'),
  [board('拖把', 120, 76, 44), 106, 190, 130, 7],
);
export const oldDebt = paper('夫妻\n欠条', 160, 190, { size: 56, color: C.wine });

/**
 * The same offset is added to the top of a tower and taken from its height, so every tower ends at
 * 56 + 67 = 123, the inner edge of the window frame.
 */
export const cover = photo(
  '#f0dcc0',
  rect(0, 200, 300, 60, '#cfd6e4'),
  rect(130, 26, 148, 100, '#ffb48a', 0, { stroke: C.amber, 'stroke-width': 6 }),
  many(5, (i) => rect(136 + i * 28, 56 + ((i * 23) % 40), 24, 67 - ((i * 23) % 40), '#8f62aa')),
  [board('没钱', 130, 80, 50), 74, 48, 78, -8],
  [father, 212, 150, 130],
  [mother, 84, 146, 124],
  [daughter, 140, 186, 84],
);
