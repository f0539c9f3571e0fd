/*
 * Draws the pictures of level 262 as SVG, with y growing downwards inside each picture's own box.
 * Strings of shapes are joined with plus, and art, mix, photo or cropped turn them into pictures
 * with a size. What comes later covers what came before, so the order of the parts decides what is
 * in front. Fragments such as the peak, the smoke, the ice block and the lumps of coal serve both
 * a plain picture and its odd variant, so that the two match in all but the detail that matters.
 */
import {
  type Art,
  art,
  bubble,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  earthStove,
  faceOf,
  gourd,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  pine,
  put,
  rect,
  steam,
  word,
} from '#art/kit/index.ts';

/** Where the mountains stand, the houses, those in the street, and the stall's boards. */
export const [RIDGE, HOUSES, STREET, STALL] = [590, 250, -70, -800];

const ICE = '#a9dcfa';
/**
 * Hangs triangles side by side from the line at y. Their lengths repeat in threes, 34, 50 and 66,
 * so the row looks uneven. The whole row is count times step wide: 4 of 22 make 88.
 */
const icicles = (x: number, y: number, count: number, step: number) =>
  many(count, (i) => path(`M${x + i * step} ${y}h${step}l${-step / 2} ${34 + (i % 3) * 16}z`, ICE));
const SNOW = '#f4f9ff';
/** The snow at the mountains' feet. */
const DRIFT = '#a9c3e6';
/** From the market on the near bank over the frozen river to the village. */
export const valley = mix(
  1500,
  1800,
  rect(0, 0, 1500, 400, '#7fb0e0') + many(30, (i) => oval(i * 50 + 20, 30 + ((i * i * 53) % 250), 6, 6, C.white)),
  path('M0 300Q400 270 750 300Q1100 284 1500 296V1800H0z', '#dbe9fa') +
    path('M0 300Q400 270 750 300Q1100 284 1500 296V740H0z', DRIFT),
  path('M0 700Q500 660 900 720T1500 700V960Q900 1000 0 960z', '#c9dbf2'),
  path('M0 1030Q400 980 800 1040T1500 1010V1400Q1100 1460 700 1400T0 1440z', SNOW),
  path('M0 1060Q400 1010 800 1070T1500 1040V1380Q1100 1440 700 1380T0 1420z', '#7cc4ee'),
  line(
    'M60 1330q200-70 420-10M700 1120q160 40 330-10M1060 1350q160 30 340-30M560 1200l70 30l40-30l60 40',
    light(0.5),
    7,
  ),
  many(9, (i) => oval(400 + i * 44, 900 + i * 26 + (i % 2) * 18, 11, 6, dark(0.45))),
  ...[
    [1010, 470, 120],
    [1440, 480, 130],
    [470, 450, 110],
  ].map(([x, y, w]): Part => [pine('#3c7a68'), x!, y!, w]),
);

// The mountains and the village
const peak =
  path('M0 290L60 130L96 150L150 14L200 120L232 100L300 290z', '#b5d5f2') +
  path('M150 14L200 120L190 290H100L112 110z', SNOW) +
  path('M0 290V262Q30 250 70 268Q110 240 160 264Q214 238 246 266Q280 250 300 264V290z', DRIFT);
/**
 * Has the same peak and the same box as beauty, so one can take the place of the other without the
 * outline shifting.
 */
export const mountain = art(300, 290, peak);
export const beauty = mix(
  300,
  290,
  peak,
  line('M108 160q14 14 30 0M162 160q14 14 30 0M110 166l-8 8M122 170l-3 10M190 166l8 8M178 170l3 10', C.navy, 5) +
    oval(110, 196, 14, 9, C.blush) +
    oval(190, 196, 14, 9, C.blush),
  [e('kiss-mark'), 150, 216, 46],
  [e('cherry-blossom'), 186, 96, 46],
);
/**
 * Only the wall changes colour. The rows of icicles run from 20 to 108 and from 310 to 398, under
 * the two ends of the roof. The windows start at 52 and 292 and are 76 wide, which leaves 52 on
 * either side and the door free between them.
 */
export const cottage = (wall: string): Art =>
  mix(
    420,
    290,
    rect(90, 0, 50, 70, '#a8553f') + rect(24, 110, 372, 180, wall),
    path('M0 130L60 44H360L420 130z', SNOW) + icicles(20, 128, 4, 22) + icicles(310, 128, 4, 22),
    rect(170, 160, 80, 130, C.walnut, 4) + rect(148, 160, 16, 110, C.red) + rect(256, 160, 16, 110, C.red),
    many(
      2,
      (i) => rect(52 + i * 240, 186, 76, 66, C.butter, 4) + line(`M${90 + i * 240} 186v66m-38-33h76`, C.walnut, 5),
    ),
  );
/**
 * Four puffs that widen as they climb: their middles go from y 190 up to 58 in steps of 44, while
 * the half width grows from 22 to 43. The odd ones are shifted 10 to the right, which makes the
 * smoke waver.
 */
const plume = many(4, (i) => oval(70 + i * 16 + (i % 2) * 10, 190 - i * 44, 22 + i * 7, 22 + i * 4, '#5f6785'));
export const fumes = art(190, 220, plume);
/**
 * The same smoke with a pane of ice over it. The pane must come after the smoke and stay
 * see-through, or it would hide it.
 */
export const frozenFumes = art(
  190,
  220,
  plume +
    rect(30, 14, 146, 190, 'rgba(169,220,250,0.4)', 12) +
    path('M44 180L110 30h22L66 180z', light(0.5)) +
    line('M30 14h146v190H30z', C.white, 5),
);

// The coal
const lump = (x: number, y: number, r: number, eyes: boolean): string =>
  oval(x, y, r, r, C.ink) +
  oval(x - r * 0.4, y - r * 0.55, r * 0.2, r * 0.12, light(0.3)) +
  (eyes
    ? many(
        2,
        (i) =>
          oval(x + (i - 0.5) * r * 0.7, y - r * 0.1, r * 0.22, r * 0.25, C.white) +
          oval(x + (i - 0.6) * r * 0.7, y - r * 0.1, r * 0.1, r * 0.12, C.ink),
      ) + many(3, (i) => oval(x + (i - 1) * r * 0.4, y + r * 0.5, r * 0.11, r * 0.11, C.orange))
    : line(`M${x} ${y - r}l6-16`, C.walnut, 6));
export const sledge = mix(
  220,
  190,
  [e('sled'), 110, 120, 190],
  lump(110, 70, 54, true) + line('M66 108q44 24 88 0l40-16', C.red, 14),
);
/**
 * The legs come before the lump: they start at y 100 and the lump reaches down to 110, so it hides
 * where they join.
 */
export const roofer = art(180, 130, line('M70 100l-10 24M110 100l10 24', C.ink, 10) + lump(90, 60, 50, true));
/**
 * The goods are drawn first and the board covers them from y 150 down, so they seem to stand in
 * the box. Whatever should be seen has to lie above that. The name sits in the middle of the
 * board, at 105, 190.
 */
const tray = (name: string, goods: string): Art =>
  mix(210, 230, goods, rect(4, 150, 202, 80, C.oak, 8), [word(name, { size: 54, color: C.paper }), 105, 190]);
/**
 * Only the lump on top can get eyes. The three below, at x 42, 105 and 168, always get a stalk and
 * pass for pears. Thus pears and stowaway share a label and differ in that one lump.
 */
const heap = (stowaway: boolean): string =>
  lump(105, 78, 38, stowaway) + many(3, (i) => lump(42 + i * 63, 132, 34, false));
export const pears = tray('冻梨', heap(false));
export const stowaway = tray('冻梨', heap(true));

// The street
export const grandma = doll('granny', {
  wear: 'flowery',
  hat: 'scarf',
  arms: ['carry', 'salute'],
  holds: { left: 'bucket' },
  mood: 'cold',
});
export const question = mix(300, 170, [bubble('left', 280, 110), 150, 80], [word('煤球呢？', { size: 60 }), 150, 58]);
/**
 * The box comes after the doll, so he holds it before him, and the last oval puts snow on his hat.
 */
export const courier = mix(
  340,
  450,
  [doll('man', { wear: 'courier', hat: 'rider', arms: ['give', 'thumb'], mood: 'happy' }), 190, 225],
  rect(10, 200, 130, 116, C.ink, 10) + rect(4, 190, 142, 26, SNOW, 13),
  [word('炭', { size: 76, color: C.amber }), 75, 266],
  oval(190, 72, 66, 20, SNOW),
);
export const snowman = mix(240, 260, [e('snowman-without-snow'), 120, 136, 250]);
/**
 * Builds on the drawing of snowman, which is read while the module loads and so has to be declared
 * above.
 */
export const creamed = mix(
  240,
  260,
  snowman.svg,
  oval(90, 92, 17, 11, C.pink) + oval(150, 92, 17, 11, C.pink) + oval(120, 58, 16, 9, C.pink),
  rect(130, 170, 106, 76, C.rose, 12) + rect(124, 156, 118, 24, C.white, 8),
  [word('面霜', { size: 48, color: C.white }), 183, 212],
);
/**
 * The goose comes before the pot, whose body and rim hide its lower part. The carrot, the greens
 * and the spoon come after the rim and stick out over it.
 */
export const stew = mix(
  360,
  380,
  [earthStove(), 180, 280, 350],
  [e('goose'), 170, 110, 190],
  [steam(), 280, 90, 60],
  path('M60 176H300Q290 250 180 250T60 176', C.ink) + rect(50, 164, 260, 22, C.navy, 11),
  [e('carrot'), 90, 156, 60, 20],
  [e('leafy-green'), 262, 152, 66],
  [e('spoon'), 250, 96, 80, 20],
);

// On the ice
const block =
  rect(14, 20, 222, 236, 'rgba(200,235,255,0.5)', 22) +
  rect(14, 20, 222, 20, light(0.7), 10) +
  path('M34 230L120 50h34L68 230z', light(0.35));
export const ice = art(250, 260, block);
/**
 * The block lies over the dog at half strength, so the dog shows through the ice.
 */
export const frozenDog = mix(250, 260, [e('dog'), 125, 152, 190], block);
export const skater = doll('girl', { wear: 'padded', hat: 'beanie', arms: ['reach', 'wave'], mood: 'happy' });
export const windy = mix(
  400,
  450,
  line('M10 110q70-30 110 20T220 220M20 170q60-10 90 30t90 36M50 60q80-10 110 50', C.white, 12),
  [
    doll('man', { wear: 'coat', hat: 'beanie', mood: 'hungry', arms: ['show', 'hip'], holds: { left: 'bowl' } }),
    270,
    225,
  ],
  [word('西北', { size: 56, color: C.navy }), 70, 270],
);

// The market
export const licker = mix(
  330,
  440,
  rect(30, 10, 30, 426, C.steel, 10) + oval(45, 14, 26, 14, SNOW),
  [
    doll('boy', { wear: 'padded', colors: [C.blue], hat: 'beanie', arms: ['flop', 'wave'], mood: 'cry' }),
    190,
    240,
    300,
    6,
  ],
  line('M190 264Q120 276 58 262', C.rose, 20),
);
/**
 * The doll's own drawing is put in unscaled from the top left corner, and what falls outside the
 * box of 300 by 340 is cut off.
 */
export const seller = cropped(
  mix(300, 340, doll('aunt', { wear: 'padded', hat: 'scarf', arms: ['hip', 'wave'], mood: 'happy' }).svg),
);
export const joker = cropped(
  mix(300, 340, doll('uncle', { wear: 'coat', hat: 'beanie', arms: ['hip', 'hip'], mood: 'laughing' }).svg),
);
/**
 * Seven icicles of 22 run from x 120 to 274 along the foot of the bubble. The longest end at 138 +
 * 66 = 204, well inside the height of 250.
 */
export const joke = mix(
  300,
  250,
  [bubble('left', 280, 140, '#d9f1ff'), 150, 92, 290],
  icicles(120, 138, 7, 22),
  [word('哈哈哈', { size: 76, color: C.blue }), 150, 72],
  [e('snowflake'), 262, 26, 50],
);
/**
 * Takes the middle of the melon as x. The corner radius of 44 is half the width of 88, which makes
 * both ends round.
 */
const gourdShape = (x: number): string =>
  rect(x - 44, 30, 88, 150, '#4f9d4a', 44) + line(`M${x - 18} 60v90M${x + 18} 60v90`, light(0.25), 6);
/**
 * The melons, at 56 and 154, leave a gap of 10 between them. Hat, face and scarf are all centred
 * on 154, so they dress the right one only and have to move with it.
 */
export const melons = tray(
  '冬瓜',
  gourdShape(56) +
    gourdShape(154) +
    path('M108 70Q110 14 154 14T200 70z', C.violet) +
    rect(104, 58, 100, 22, '#b79ae0', 10) +
    oval(154, 12, 12, 12, C.white) +
    rect(108, 120, 92, 22, C.red, 10) +
    put(faceOf('cold'), 154, 100, 60),
);
export const cabbages = tray(
  '白菜',
  many(3, (i) => put(e('leafy-green'), 50 + i * 55, 110, 120, -40)),
);
/**
 * Three sticks fan out from x 78, 95 and 112 at the bottom to 35, 95 and 155 at the top. The fruit
 * is drawn after its stick and is told the side as -1, 0 or 1, so one formula serves all three.
 */
const skewers = (fruit: (side: number) => string): Art =>
  art(
    190,
    330,
    rect(88, 200, 14, 130, C.walnut) +
      rect(60, 170, 70, 80, C.amber, 16) +
      many(3, (i) => line(`M${78 + i * 17} 190L${35 + i * 60} 14`, C.oak, 5) + fruit(i - 1)),
  );
/**
 * The fruit draws in towards the middle as it goes down, to stay on the slanting stick: on the
 * left the first is at x 39 and the fourth at 63.
 */
export const haws = skewers((side) => many(4, (i) => oval(95 + side * (56 - i * 8), 36 + i * 34, 21, 19, C.red)));
/**
 * Each gourd leans with its stick, by 12 to either side and not at all in the middle.
 */
export const gourds = skewers((side) =>
  many(2, (i) => put(gourd(), 95 + side * (58 - i * 14), 44 + i * 78, 54, side * 12)),
);
/**
 * Eleven blossoms from x 50 to 1050 leave the same margin of 50 at both ends.
 */
export const boards = art(
  1100,
  90,
  rect(0, 0, 1100, 24, C.wood, 6) +
    rect(10, 24, 1080, 66, C.red) +
    many(11, (i) => put(e('cherry-blossom'), 50 + i * 100, 56, 44)),
);

/**
 * The snowflakes are scattered by remainders and not by chance, so the cover looks the same each
 * time. They stay between 30 and 279 across and 30 and 139 down: the one for i = 4 is at 112, 108.
 */
export const cover = photo(
  '#7fb0e0',
  rect(0, 170, 300, 80, '#dbe9fa'),
  [cottage('#c9805f'), 190, 124, 190],
  [grandma, 76, 170, 140],
  many(12, (i) => oval(30 + ((i * 83) % 250), 30 + ((i * 47) % 110), 4, 4, C.white)),
);
