/*
 * Draws the filling station, its people and everything that is wrong with it. Many things exist
 * twice, as the customer first sees them and as they are, and such a pair shares its canvas or its
 * builder so that one can take the place of the other. The layers under the broken floor also
 * share one canvas and stack on a common centre. The car, the wheel and the pump are drawn once
 * and used again at other sizes, in the prize, the raffle stand and the cover, so a change to one
 * shows up everywhere.
 */
import {
  art,
  C,
  centred,
  clip,
  cracks,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  print,
  put,
  rect,
  car as saloon,
  word,
} from '#art/kit/index.ts';

const TEAL = '#12889a';
/**
 * Used for the blots on the water tank and on the price board, the two things that the cloth
 * wipes.
 */
const MUD = '#b98a55';
/**
 * Ties the stains on the floor slab to the puddle in the pit and the bucket of swill below it.
 */
const SLUDGE = '#77702a';

// ---- Who is there
export const seller = doll('man', {
  hair: 'slick',
  hat: 'cap',
  on: ['curled'],
  wear: 'overalls',
  colors: [TEAL, C.yellow],
  mood: 'greedy',
  arms: ['show', 'hip'],
  holds: { left: 'money' },
});
export const girl = doll('woman', {
  hair: 'long',
  hairColor: '#a8552e',
  on: ['earrings'],
  wear: 'dress',
  colors: [C.pink, C.white],
  mood: 'wink',
  arms: ['wave', 'give'],
});
export const driver = doll('woman', {
  hair: 'wavy',
  hat: 'straw',
  wear: 'jacket',
  colors: [C.violet, C.white],
  mood: 'angry',
  arms: ['hip', 'point'],
});

// ---- Signs, before and after
const board = (color: string) =>
  rect(4, 4, 552, 152, color, 22) + rect(16, 16, 528, 128, 'none', 14, { stroke: C.white, 'stroke-width': 5 });
/**
 * Five stars 60 apart from 160 to 400 have their middle at 280, half the width of the board.
 */
export const fiveStars = mix(
  560,
  160,
  board(C.red),
  many(5, (i) => put(e('star'), 160 + i * 60, 44, 46)),
  [word('五星加油站', { size: 76, color: C.white }), 280, 104],
  line('M20 10l46 40M540 10l-46 40', C.butter, 22),
);
/**
 * Has the same canvas as the five-star board, because it turns up in that board's place once the
 * hammer has struck.
 */
export const worst = mix(
  560,
  160,
  board(C.night),
  [e('thumbs-down'), 80, 80, 90],
  [word('最差加油站', { size: 76, color: C.yellow }), 330, 80],
);
/**
 * One builder for both tanks, so that the muddy and the clean one match line for line and differ
 * just in the name. The name also picks the colour: 加水站 is written in blue, any other name in wine
 * red.
 */
const tank = (name: string) =>
  mix(
    300,
    220,
    path('M14 50L150 4L286 50z', C.wine),
    rect(20, 46, 260, 168, '#dfe7f2', 18),
    rect(20, 66, 260, 10, C.steel),
    rect(20, 186, 260, 10, C.steel),
    [print(name, 74, name === '加水站' ? C.blue : C.wine), 150, 130],
  );
/**
 * One big blot with drips around the point x, y. Its main oval reaches 46 to either side and 50 up
 * and down.
 */
const mud = (x: number, y: number) =>
  oval(x, y, 46, 50, MUD) +
  oval(x - 26, y + 44, 14, 26, MUD) +
  oval(x + 24, y - 44, 20, 16, MUD) +
  oval(x + 20, y + 52, 9, 18, MUD);
/**
 * The two names differ in their middle character alone, and the blot at 150, 126 lies on it: it
 * covers x from 104 to 196, around the label's middle at 150. Shift the label or the blot, and the
 * joke is given away.
 */
export const muddyTank = mix(300, 220, tank('加油站').svg, mud(150, 126));
export const waterTank = mix(300, 220, tank('加水站').svg, [e('droplet'), 268, 190, 56]);
/**
 * Takes the price as text, so that the decimal point can be left out or put in.
 */
const prices = (price: string) =>
  mix(
    290,
    220,
    rect(4, 4, 282, 212, C.navy, 18),
    [print('今日油价', 56, C.white), 145, 50],
    rect(20, 92, 250, 108, C.night, 10),
    [word(price, { size: 92, color: C.yellow, font: 'digits' }), 145, 146],
  );
/**
 * The figure is written as 780, without any point. The blot at 110, 192 lies at the foot of the
 * digits, where a point would stand, so the mud seems to have been hiding it when the wiped board
 * reads 7.80.
 */
export const muddyPrices = mix(
  290,
  220,
  prices('780').svg,
  oval(110, 192, 40, 14, MUD),
  oval(52, 160, 22, 34, MUD),
  oval(250, 96, 26, 18, MUD),
  oval(36, 100, 22, 16, MUD),
);
export const truePrices = prices('7.80');
/**
 * A pale shape lies below and a white one above, with slightly different edges, which gives the
 * cloth a second fold.
 */
export const cloth = art(
  190,
  140,
  path('M22 34Q70 8 120 20T176 26Q160 70 170 100L30 96z', '#e8e2f0') +
    path('M22 34Q66 12 140 24Q132 76 150 122Q110 138 76 122T10 124Q32 84 22 34', C.white) +
    line('M20 104Q50 96 78 104T142 104', C.blue, 9) +
    line('M62 34Q66 60 58 84M104 36Q104 60 110 84', C.silver, 5),
);
/**
 * The rim is painted after the body and the handle after both, so the handle hangs across the
 * front.
 */
export const pail = art(
  150,
  150,
  path('M6 24H144L126 148H24z', C.blue) + oval(75, 24, 70, 18, C.sky) + line('M12 40Q75 170 138 40', C.navy, 7),
);

// ---- The pump
export const pump = mix(
  270,
  380,
  line('M214 130Q266 140 256 250T214 320', C.night, 14),
  rect(14, 0, 206, 360, C.red, 22),
  rect(34, 24, 166, 104, C.night, 10),
  [word('300L', { size: 58, color: C.leaf, font: 'digits' }), 117, 76],
  rect(14, 160, 206, 80, C.white),
  line('M66 200H166M136 176l32 24-32 24', TEAL, 16),
  rect(4, 330, 226, 24, C.steel, 8),
  oval(52, 360, 20, 20, C.night),
  oval(182, 360, 20, 20, C.night),
);
/**
 * The stub is painted first and reaches 10 up behind the plate, from 100 to the plate's lower edge
 * at 110, so no gap shows between them.
 */
export const grade = mix(
  230,
  130,
  rect(100, 100, 30, 30, C.steel),
  rect(4, 4, 222, 106, C.white, 30),
  [word('9.8', { size: 92, color: C.red, font: 'digits' }), 84, 56],
  [print('号', 58, C.red), 184, 60],
);
/**
 * The tub and its foam come after the raccoon and hide its lower half, so it seems to sit inside.
 * The bubbles alternate between y 194 and 184, which keeps the foam from looking like a string of
 * beads.
 */
export const washer = mix(
  200,
  270,
  oval(100, 170, 58, 66, C.steel),
  [e('raccoon'), 100, 84, 140],
  [e('toothbrush'), 160, 140, 90],
  line('M10 150Q60 130 90 190T180 180', C.night, 13),
  path('M4 196H196L176 266H24z', C.blue),
  many(6, (i) => oval(24 + i * 31, 194 - (i % 2) * 10, 19, 17, C.white)),
  [print('洗油路', 44, C.white), 100, 238],
);
export const airPump = mix(
  180,
  300,
  line('M80 260Q150 280 150 200T176 130', C.night, 10),
  line('M24 16H116M70 16V90', C.night, 16),
  rect(44, 80, 52, 200, C.blue, 12),
  rect(14, 274, 112, 20, C.night, 8),
  [print('气', 42, C.white), 70, 170],
  [e('dashing-away'), 140, 84, 76],
);
/**
 * The hose ends at 130, 96, behind the cap that is painted after it and spans y 80 to 104. It
 * therefore seems to run into the can.
 */
export const siphon = mix(
  230,
  230,
  line('M10 20Q120-6 130 96', C.leaf, 16),
  rect(108, 80, 46, 24, C.night, 6),
  rect(50, 98, 170, 126, C.green, 16),
  [print('回收', 58, C.white), 135, 162],
);
/**
 * The bottles reach down to 128, but the box is painted over them from 90 on, so they stand in it.
 */
export const additive = mix(
  190,
  200,
  many(2, (i) => rect(48 + i * 62, 4, 32, 26, C.night, 5) + rect(38 + i * 62, 28, 52, 100, C.amber, 16)),
  rect(4, 90, 182, 106, C.wine, 10),
  [print('燃油宝\n+200', 42, C.white), 95, 143],
);
export const cone = mix(180, 220, [e('soft-ice-cream'), 90, 80, 160], rect(14, 150, 152, 62, C.white, 12), [
  print('200元', 46, C.wine),
  90,
  181,
]);

// ---- Under the floor
export const slab = mix(
  380,
  180,
  path('M40 10H340L374 170H6z', '#b7a7ae'),
  [cracks('#6d5a68'), 190, 90, 170],
  oval(300, 140, 34, 12, SLUDGE),
  oval(80, 40, 22, 8, SLUDGE),
);
/**
 * Its inner shape repeats the upper edge of the hole and fills the strip below it with a lighter
 * colour. This is the far wall, and it gives the pit its depth.
 */
export const pit = art(
  380,
  180,
  path('M44 16L150 8L230 20L336 12L366 164L240 172L130 160L14 168z', C.night) +
    path('M44 16L150 8L230 20L336 12L328 78L230 84L150 74L52 82z', '#6d5a68'),
);
/**
 * Keeps to the lower part of the canvas, from y 72 to 160, so that the far wall of the pit stays
 * visible above it.
 */
export const sludge = art(
  380,
  180,
  oval(190, 116, 156, 44, SLUDGE) + many(4, (i) => oval(90 + i * 66, 108 + (i % 2) * 20, 16, 8, '#a5a04a')),
);
/**
 * The pieces look scattered but are the same on every run, because the height comes from a
 * remainder and not from chance. Piece 3 starts at x 10 + 117 = 127 and at y 20 + 159 % 120 = 59.
 */
export const rubble = art(
  380,
  180,
  many(9, (i) => path(`M${10 + i * 39} ${20 + ((i * 53) % 120)}l34-12 14 30-30 14z`, '#b7a7ae')),
);
export const swill = mix(
  220,
  200,
  [e('fish'), 66, 46, 84, -40],
  [e('bone'), 156, 44, 80],
  path('M20 64H200L184 194H36z', C.blue),
  oval(110, 66, 92, 18, SLUDGE),
  [print('地沟油', 48, C.white), 110, 138],
);

// ---- The shop
const set = rect(4, 4, 292, 202, C.night, 18);
/**
 * Switched off, with the same frame and screen as the news below, so that turning it on changes
 * the picture alone.
 */
export const telly = mix(
  300,
  210,
  set,
  rect(20, 20, 260, 170, '#56607e', 8),
  path('M70 190L160 20h40L110 190z', light(0.12)),
  oval(150, 105, 36, 36, 'none', { stroke: C.white, 'stroke-width': 8 }),
  line('M150 60v42', C.white, 9),
);
/**
 * The newsreader is 130 wide around x 76 and would begin at 11, over the frame of the set. The
 * clip cuts her off at the screen's edge, which begins at 20. The red strip is painted afterwards
 * and covers her lower part.
 */
export const news = mix(
  300,
  210,
  set,
  rect(20, 20, 260, 170, C.sky, 8),
  clip(
    rect(20, 20, 260, 170, '#000'),
    put(doll('woman', { hair: 'bob', wear: 'blazer', colors: [C.wine], mood: 'happy' }), 76, 112, 130),
  ),
  [e('fuel-pump'), 170, 80, 76],
  line('M236 44V112M214 90l22 26 22-26', C.green, 13),
  rect(20, 140, 260, 50, C.red),
  [print('油价十连降', 40, C.white), 150, 165],
);
export const notice = mix(
  200,
  230,
  [paper('整改\n通知', 190, 220, { size: 62, color: C.wine }), 100, 115, 186, 4],
  [e('potted-plant'), 150, 176, 100],
);
/**
 * The full text behind the small notice; it is read on its own page, so it has a canvas of its
 * own.
 */
export const order = mix(
  500,
  620,
  rect(0, 0, 500, 620, C.paper, 12),
  [print('整改通知', 76, C.red), 250, 76],
  rect(40, 134, 420, 6, C.red),
  [print('经查，该站油里有水，\n水里有沙，沙里有鱼。\n责令立即停业！', 42), 250, 270],
  [print('（第十八次通知）', 34, C.steel), 250, 410],
  oval(360, 520, 72, 72, 'none', { stroke: C.red, 'stroke-width': 8 }),
  [print('停业', 52, C.red), 360, 520],
);

// ---- The raffle, and its prize
const slice = (i: number) =>
  `<g transform="rotate(${i * 60 + 40} 280 280)">${path('M280 280L155 63A250 250 0 0 1 405 63z', [C.rose, C.butter][i % 2] ?? C.rose) + put(word('特等奖', { size: 46, font: 'text', vertical: true, color: i % 2 ? C.wine : C.white }), 280, 128)}</g>`;
/**
 * Each slice is 60 degrees wide: its corners lie 125 to either side of the middle at a radius of
 * 250. Six of them close the circle, and all bear the same prize, so every spin wins it. They are
 * turned by 40 degrees more than their share, which puts the seams at 10, 70 and so on and leaves
 * the top, where the pointer is, inside a slice.
 */
export const wheel = art(
  560,
  560,
  oval(280, 280, 276, 276, C.amber) + many(6, slice) + oval(280, 280, 50, 50, C.white),
);
/**
 * Points downwards, with its tip at 40, 96, because it stands above the wheel.
 */
export const pointer = art(80, 100, path('M4 4H76L40 96z', C.red));
/**
 * The legs are painted before the wheel, so that they meet behind it. The big wheel is used again
 * here, shrunk from 560 to 230.
 */
export const raffle = mix(
  240,
  330,
  line('M120 130L60 320M120 130L180 320', C.walnut, 16),
  [wheel, 120, 126, 230],
  [pointer, 120, 20, 34],
  rect(16, 244, 208, 66, C.red, 12),
  [print('免费抽', 54, C.white), 120, 277],
);
export const invitation = word('点一下', { size: 56, color: C.white });
/**
 * Draws a row of leeks with their roots at the height y. Each has three leaves, is 76 high and
 * stands 34 from the next, and the two greens take turns. Fifteen of them reach from x 60 to 536.
 */
const leeks = (count: number, y: number) =>
  many(count, (i) =>
    line(
      `M${60 + i * 34} ${y}q-4-40-14-62M${60 + i * 34} ${y}v-76M${60 + i * 34} ${y}q4-40 14-62`,
      i % 2 ? C.green : C.leaf,
      8,
    ),
  );
/**
 * Kept as one finished drawing, because its width and height also set the canvas of the wrap.
 */
export const car = saloon(C.paper);
/**
 * Has the car's own canvas, so it lies exactly on the bodywork whenever both get the same centre
 * and the same width: 520 on the prize card, 680 on the forecourt. Give one of them another width
 * and the leeks slide off the car.
 */
export const wrap = art(car.w, car.h, leeks(15, 218));
export const decal = mix(
  280,
  130,
  rect(4, 4, 272, 122, C.green, 30),
  rect(14, 14, 252, 102, 'none', 22, { stroke: C.white, 'stroke-width': 5 }),
  [print('我是韭菜', 58, C.white), 140, 65],
);
/**
 * Shows the dressed car before the player has it: the car, then the leeks, then the sticker, in
 * the order in which they cover one another.
 */
export const prize = mix(
  600,
  420,
  rect(0, 0, 600, 420, C.butter, 30),
  [word('特等奖：个性车衣', { size: 60, color: C.red }), 300, 62],
  [car, 300, 260, 520],
  [wrap, 300, 260, 520],
  [decal, 300, 270, 170],
);

// ---- The station at sunset
export const station = centred(
  1500,
  1800,
  many(5, (i) =>
    rect(-750, -900 + i * 150, 1500, 700, ['#b76aa8', '#e57c9a', '#ff9a84', '#ffb878', '#ffd68a'][i] ?? C.orange),
  ),
  oval(-20, -270, 130, 130, '#fff3c4'),
  path('M-750-230Q-520-350-260-240T260-260T750-250V100H-750z', '#e09a5a'),
  path('M-750-130Q-400-230-60-160T750-170V100H-750z', '#efb56c'),
  [e('camel'), -10, -200, 120],
  [e('cactus'), -690, -220, 130],
  rect(-750, -30, 1500, 930, '#cdbcbc'),
  rect(-750, -30, 1500, 20, '#e9dcd2'),
  line('M-750 200H750M-750 540H750M-300-10L-560 900M250-10L420 900', dark(0.08), 6),
  line('M-570-400V-40M-330-390L-350-40M-130-390L-110-40M-335-330L-120-200M-125-330L-342-200', C.walnut, 14),
  rect(90, -640, 660, 630, '#fbe8cf'),
  rect(90, -640, 26, 630, dark(0.08)),
  rect(130, -310, 360, 230, '#8fc9dd', 12),
  line('M130-200H490', C.white, 10),
  many(12, (i) =>
    rect(
      150 + (i % 6) * 55,
      -270 + Math.floor(i / 6) * 116,
      36,
      66,
      [C.red, C.yellow, C.jade, C.white][i % 4] ?? C.red,
      8,
    ),
  ),
  rect(530, -310, 190, 300, TEAL, 10),
  rect(554, -286, 142, 150, '#8fc9dd', 8),
  many(
    7,
    (i) =>
      rect(90 + i * 95, -366, 95, 40, i % 2 ? C.white : C.red) +
      oval(137 + i * 95, -326, 47, 20, i % 2 ? C.white : C.red),
  ),
  rect(-750, -800, 1500, 150, TEAL),
  rect(-750, -680, 1500, 30, C.yellow),
  rect(-750, -650, 1500, 18, dark(0.18)),
  [print('前方800公里', 50, C.white), -510, -738],
  [print('仅此一家', 50, C.white), 510, -738],
  rect(-720, 130, 720, 40, '#e9dcd2', 16),
  many(9, (i) => rect(-704 + i * 78, 146, 40, 24, C.yellow)),
  oval(-290, 500, 350, 30, dark(0.14)),
);
/**
 * The car follows the pump in the list and overlaps it, so it stands in front: it reaches to x
 * 170, while the pump begins at 118.
 */
export const cover = photo(
  '#ffb878',
  oval(150, 130, 54, 54, '#fff3c4'),
  path('M0 170Q90 120 170 160T300 150V260H0z', '#e09a5a'),
  [e('cactus'), 44, 120, 60],
  [pump, 160, 150, 84],
  [car, 90, 214, 160],
  [seller, 238, 176, 100],
);
