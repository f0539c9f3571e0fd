/*
 * Draws the cart of level 137 and the wares on it. Helpers that return a string give bare markup
 * in the coordinates of the picture around them; those that return Art give a sized picture that
 * mix can place and scale. Shared frames such as hung, onStick, cup, popper and tin take the
 * differing part as an argument, so wares of one kind keep one shape. The exported heights tie the
 * painted cart to the prefab: the cart is 1800 high with its middle at 0, so the board painted at
 * 860 lies at 900 - 860 = 40, which is TOP.
 */
import {
  type Art,
  art,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  glow,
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
  put,
  rect,
  sfx,
  word,
} from '#art/kit/index.ts';

/** The rail under the awning, the cart's three boards, and the street. */
export const [RAIL, SHELF, TOP, TRAY, STREET] = [700, 280, 40, -270, -860];

const [CARAMEL, TOFFEE, CREAM] = ['#d9954a', '#8f5426', '#ffe9c4'];
/**
 * Wares stand on the line y. The top face runs from y - 26 to y + 14 and the front edge starts at
 * y + 12, two units over it, so no gap shows. The calls in cart at 620, 860 and 1170 match SHELF,
 * TOP and TRAY, so a board and its constant have to move together.
 */
const board = (x: number, y: number, w: number): string =>
  rect(x, y - 26, w, 40, '#f0bd78', 6) + rect(x, y + 12, w, 26, TOFFEE, 6);
const pedlar = doll('grandpa', {
  wear: 'apron',
  colors: [C.navy, C.ink],
  hat: 'straw',
  mood: 'laughing',
  arms: ['wave', 'show'],
  holds: { right: 'bell' },
});
/**
 * Painted from back to front, so the counter comes before the pedlar. Every second row of bricks
 * is shifted by 105, half a brick. The bare stick belongs to this picture: it runs from 206, 830
 * to 150, 640, in prefab units from -544, 70 to -600, 260, and the script's SKEWER places follow
 * that line.
 */
export const cart = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1500, '#f2cf98') +
    line(
      many(16, (r) => `M0 ${r * 96}h1500${many(8, (i) => `M${i * 210 + (r % 2) * 105} ${r * 96}v96`)}`),
      'rgba(143,84,38,0.13)',
      5,
    ),
  glow(600, 560, 600, '#fff6dc', 0.7) + rect(0, 1500, 1500, 300, '#b58a62') + oval(750, 1620, 720, 60, dark(0.16)),
  [pedlar, 650, 690, 480],
  rect(36, 100, 30, 800, TOFFEE) + rect(1434, 100, 30, 800, TOFFEE) + rect(36, 190, 1428, 16, TOFFEE),
  many(10, (i) => path(`M${i * 150} 0h150V110q-75 80-150 0z`, i % 2 ? CREAM : '#c9542e')),
  board(930, 620, 520) +
    rect(30, 880, 1440, 290, '#a8672f') +
    line('M30 980h1440M30 1070h1440', dark(0.14), 5) +
    board(20, 860, 1460),
  rect(30, 1190, 1440, 250, CARAMEL, 12) + line('M30 1280h1440M30 1360h1440', dark(0.12), 5) + board(10, 1170, 1480),
  oval(620, 1450, 170, 170, 'none', { stroke: '#5e3418', 'stroke-width': 30 }) +
    line('M450 1450h340M620 1280v340M500 1330l240 240M740 1330l-240 240', '#5e3418', 14) +
    oval(620, 1450, 34, 34, C.amber),
  rect(900, 1230, 480, 110, CREAM, 12),
  [word('老王百货', { font: 'brush', size: 92, color: TOFFEE }), 1140, 1286],
  // The skewer on its block.
  line('M206 830L150 640', '#7a9a3a', 11) + rect(150, 816, 120, 44, TOFFEE, 10),
  rect(130, 874, 110, 56, CREAM, 8) + letters('竹签', 185, 902, 44, TOFFEE),
  rect(250, 874, 150, 56, CREAM, 8) + letters('削皮刀', 325, 902, 44, TOFFEE),
);

/** What hangs from the rail. */
export const hung = (thing: Art): Art => mix(160, 200, line('M80 0V70', TOFFEE, 5), [thing, 80, 120, 150]);
/**
 * The stroke of 34 lies half on either side of radius 56, so the ring reaches from 39 to 73 and
 * keeps 7 clear of the edge.
 */
const hoop = (color: string): Art =>
  art(
    160,
    160,
    oval(80, 80, 56, 56, 'none', { stroke: color, 'stroke-width': 34 }) + line('M36 60q12-26 40-32', light(0.6), 7),
  );
export const ring = (color: string): Art => hung(hoop(color));
/**
 * The hoop goes in as bare markup because both boxes are 160 square. Sprinkles sit 36 degrees
 * apart, the odd ones 9 further on, which breaks the pattern. The bite is an oval in the colour of
 * the cart's wall, so a new wall colour has to be set here as well.
 */
export const doughnut = hung(
  mix(
    160,
    160,
    hoop(CARAMEL).svg,
    oval(80, 78, 52, 52, 'none', { stroke: C.pink, 'stroke-width': 28 }),
    many(10, (i) =>
      move(rect(-3, -60, 7, 16, [C.white, C.yellow, C.blue][i % 3]!, 3), 80, 78, 1, i * 36 + (i % 2) * 9),
    ),
    oval(140, 116, 22, 22, '#f2cf98'),
  ),
);
/**
 * The head is painted after the stick and hides its upper end; heads are drawn around 85, 86.
 */
const onStick = (head: string): Art =>
  art(170, 260, line('M85 120V230', C.paper, 10) + head + rect(50, 214, 70, 46, TOFFEE, 10));
/**
 * Four vanes a quarter turn apart, all tilted by 20 degrees; the second and fourth take the given
 * colour, the others are yellow.
 */
export const pinwheel = (color: string): Art =>
  onStick(
    many(4, (i) => move(path('M0 0V-80Q60-60 0 0', i % 2 ? color : C.yellow), 85, 86, 1, i * 90 + 20)) +
      oval(85, 86, 9, 9, C.ink),
  );
export const rattle = onStick(
  line('M30 90L12 130M140 90l18 40', C.ink, 4) +
    oval(12, 134, 10, 10, C.red) +
    oval(158, 134, 10, 10, C.red) +
    oval(85, 86, 58, 58, C.red) +
    oval(85, 86, 44, 44, CREAM),
);
/**
 * Seven puffs 0.9 radians apart go round once: the last is at 5.4, and the 0.88 left to the full
 * circle closes the ring almost evenly.
 */
export const candyFloss = onStick(
  many(7, (i) => oval(85 + 44 * Math.cos(i * 0.9), 86 + 46 * Math.sin(i * 0.9), 38, 38, '#ffc4dc')) +
    oval(85, 86, 50, 50, '#ffc4dc') +
    line('M44 76q40-26 80 0M50 112q36-22 72 0', C.white, 7),
);
/**
 * The sticks come before the cup, which hides whatever is below 104; front is painted over the
 * cup.
 */
const cup = (sticks: string, front = ''): Art => art(170, 200, sticks + rect(34, 104, 102, 96, C.jade, 10) + front);
/**
 * Each pencil turns about a point at y 140, inside the cup, by -14, -5, 4 and 13 degrees, so they
 * fan out while their lower ends stay hidden.
 */
export const pencils = cup(
  many(4, (i) =>
    move(rect(-9, -110, 18, 120, C.red) + path('M-9-110l9-26l9 26z', C.butter), 55 + i * 20, 140, 1, i * 9 - 14),
  ),
);
export const spicyStrips = cup(
  line(
    many(4, (i) => `M${55 + i * 20} 120q${i * 8 - 24}-30 ${i * 6 - 9}-54t${i * 8 - 12}-50`),
    '#d63a14',
    18,
  ) + many(12, (i) => oval(44 + (i % 4) * 27, 34 + Math.floor(i / 4) * 26, 3, 4, C.butter)),
  put(e('hot-pepper'), 85, 152, 66),
);

/**
 * The tool is drawn upright around 0, 0, then tilted by 10 degrees and set down at 212, 116 in one
 * move; the curl of peel stays outside that move. The left half is left empty on purpose: the
 * prefab lays this picture over the cart's painted stick, which shows there, while the tool stands
 * 212 - 140 = 72 right of the middle.
 */
export const peeler = mix(
  280,
  240,
  move(
    rect(-17, 6, 34, 112, C.blue, 16) +
      oval(0, 102, 5, 5, C.navy) +
      line('M-6 22V84', light(0.45), 6) +
      path('M-17 12Q-26-60-13-98Q0-122 13-98Q26-60 17 12z', C.silver, { stroke: C.steel, 'stroke-width': 4 }) +
      rect(-5, -80, 10, 74, C.ink, 5),
    212,
    116,
    1,
    10,
  ),
  line('M232 62q30-8 34 14t-20 26t-6 30', '#b9854a', 15) + line('M236 62q24-4 26 14t-20 26t-6 28', CREAM, 6),
);
/**
 * One slice, drawn around 0, 0 and then turned and placed. The shavings and the finished crisps
 * both use it, so they look like the same potato.
 */
const crisp = (x: number, y: number, turn: number): string =>
  move(
    oval(0, 0, 36, 27, '#ffd45e', { stroke: '#e0a83c', 'stroke-width': 5 }) +
      oval(-12, -6, 4, 3, C.oak) +
      oval(10, 7, 3, 3, C.oak),
    x,
    y,
    1,
    turn,
  );
export const shavings = art(
  240,
  240,
  many(4, (i) => crisp(60 + i * 52, 20 + ((i * 47) % 70), i * 50)),
);
/**
 * The first four slices lie at 88 and the last three at 50, shifted by 20 into the gaps. The red
 * bowl follows and covers what hangs below its rim at 100.
 */
export const crisps = art(
  220,
  170,
  many(7, (i) => crisp(48 + (i % 4) * 42 + (i > 3 ? 20 : 0), i > 3 ? 50 : 88, i * 40)) +
    path('M6 100H214Q200 170 110 170T6 100', C.red) +
    letters('薯片', 110, 132, 42, C.white),
);
/**
 * The same berry makes the heap, the loose pieces and the candied stick, so a hawthorn looks alike
 * wherever it goes.
 */
const berry = (x: number, y: number): string =>
  oval(x, y, 34, 32, '#ff8a7c') +
  oval(x + 4, y + 4, 30, 28, '#d9222e') +
  oval(x - 12, y - 12, 8, 6, light(0.6)) +
  oval(x + 8, y + 12, 6, 5, C.walnut) +
  oval(x + 16, y - 6, 2, 2, C.butter);
/** One berry, which a finger takes hold of within that height. */
export const haw = (height: number): Art => art(104, height, berry(52, height / 2));
/**
 * Fills y 120 to 190 at the given width and narrows by 26 on either side. It has to be painted
 * after the heap to hide its lower edge.
 */
const basket = (w: number): string =>
  path(`M0 120H${w}L${w - 26} 190H26z`, '#e8b866') + line(`M14 144H${w - 14}M24 168H${w - 24}`, TOFFEE, 4);
export const haws = art(
  320,
  190,
  many(3, (i) => berry(96 + i * 64, 72)) +
    many(4, (i) => berry(64 + i * 64, 112)) +
    basket(320) +
    rect(108, 129, 104, 54, CREAM, 8) +
    letters('山楂', 160, 156, 44, TOFFEE),
);
/**
 * The berries follow the stick, each 14 right of and 56 below the last. The amber oval under each
 * one stands out by 10 at the sides and 6 above and below, which makes the sugar coat.
 */
export const candiedHaws = art(
  190,
  300,
  line('M130 294L62 10', '#7a9a3a', 10) +
    many(4, (i) => oval(72 + i * 14, 50 + i * 56, 44, 38, '#ffb43c') + berry(72 + i * 14, 50 + i * 56)),
);
export const potatoes = mix(
  240,
  190,
  [e('potato'), 74, 96, 120],
  [e('potato'), 166, 96, 120, 70],
  [e('potato'), 120, 60, 110, 30],
  basket(240) + rect(68, 129, 104, 54, CREAM, 8) + letters('土豆', 120, 156, 44, TOFFEE),
);
export const lollipops = mix(
  190,
  220,
  [e('lollipop'), 60, 70, 124, 20],
  [e('lollipop'), 132, 70, 124, -20, true],
  rect(44, 122, 102, 98, C.sky, 14) + letters('糖', 95, 172, 56),
);
/**
 * The 24 grains make three rows of eight, 16 apart across and 15 down; the leaf comes last and
 * wraps the end of the cob.
 */
const cob = art(
  190,
  66,
  path('M60 4Q6-6 2 33Q6 72 60 62z', C.green) +
    rect(26, 4, 160, 58, '#ffc22e', 29) +
    many(24, (i) => oval(52 + (i % 8) * 16, 18 + Math.floor(i / 8) * 15, 7, 6, '#ffe27a')) +
    path('M56 14Q20 18 4 33Q22 50 56 52Q40 34 56 14z', C.leaf),
);
export const corn = mix(
  250,
  180,
  oval(125, 150, 124, 28, C.white) + oval(125, 146, 96, 18, C.sky),
  [cob, 126, 74, 170, -6],
  [cob, 118, 112, 184, 4],
);

/**
 * Body, gauge and name of the machine, with the extras painted on top. The gauge has its middle at
 * 320, 56, and both needles start there: the cold one points down to the left, the hot one up to
 * the right. One frame for both keeps the machine still when the two are swapped.
 */
const popper = (...more: (Part | string)[]): Art =>
  mix(
    400,
    280,
    line('M70 130L50 274M330 130l20 144M20 120H380', C.ink, 14) + rect(130, 214, 140, 62, '#8a4a3a', 10),
    path('M80 96Q130 40 210 46Q300 54 316 100V140Q300 186 210 194Q130 200 80 144z', '#3c3640') +
      line('M130 86q60-34 130-6', light(0.3), 9),
    oval(356, 120, 18, 56, 'none', { stroke: C.steel, 'stroke-width': 10 }) +
      oval(320, 56, 30, 30, C.white) +
      letters('爆米花机', 200, 126, 44, CREAM),
    ...more,
  );
export const coldPopper = popper(line('M320 56l-16 12', C.ink, 5));
export const hotPopper = popper(
  line('M320 56l18-12', C.red, 6),
  [e('fire'), 200, 206, 110],
  rect(70, 0, 190, 56, C.white, 24) + letters('点我开炉', 165, 28, 40, C.red),
);
export const bang = mix(400, 280, [cloud(C.white), 110, 110, 340], [sfx('嘭！'), 110, 100, 220]);
/**
 * The closed and the open tin share this body, label and size, so one can take the other's place
 * without a jump.
 */
const tin = (top: string): Art =>
  art(220, 180, rect(8, 96, 204, 84, '#2f5fb0', 16) + letters('针线', 110, 142, 46, C.butter) + top);
export const sewingTin = tin(
  oval(110, 90, 106, 30, '#4a7fd6') + many(5, (i) => oval(60 + i * 22, 118 + (i % 2) * 4, 5, 4, C.oak)),
);
export const biscuits = tin(
  oval(110, 90, 102, 26, C.silver) +
    put(e('cookie'), 60, 66, 90) +
    put(e('cookie'), 160, 66, 90) +
    put(e('cookie'), 110, 52, 100),
);
export const chewer = doll('girl', { wear: 'overalls', mood: 'kiss', arms: ['behind', 'behind'] });
export const bubble = art(120, 120, oval(60, 60, 58, 58, '#ff9cc4') + line('M28 50q6-22 28-26', light(0.8), 8));
/**
 * The front of the crate is painted last and covers the lower part of the toys.
 */
export const toyCrate = mix(
  260,
  200,
  [e('soccer-ball'), 64, 76, 110],
  [e('badminton'), 200, 60, 120],
  [e('basketball'), 140, 86, 100],
  rect(4, 100, 252, 100, '#e8b866', 8) + letters('两元一件', 130, 150, 50, TOFFEE),
);

export const cover = photo(
  '#f2cf98',
  [pedlar, 150, 150, 150],
  many(6, (i) => path(`M${i * 50} 0h50V40q-25 26-50 0z`, i % 2 ? CREAM : '#c9542e')),
  rect(0, 204, 300, 50, CARAMEL),
  [pinwheel(C.blue), 56, 156, 66],
  [rattle, 244, 156, 66],
);
