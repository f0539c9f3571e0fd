/*
 * Draws the people, the cutaway house and the things in it, which the prefab then places by name.
 * Small pieces are layered into bigger ones, and later layers cover earlier ones, so the order of
 * arguments matters. Things that change come as two looks drawn to one size, and the tablet and
 * its enlarged page share one screen builder. Numbers inside a drawing are in its own units with y
 * growing downwards; the prefab scales the result to a width.
 */
import {
  art,
  C,
  cropped,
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
  picture,
  priceTag,
  print,
  rect,
  room,
  word,
} from '#art/kit/index.ts';

// ---- The family
export const stepmother = doll('aunt', {
  hair: 'bun',
  hairColor: '#8a2f4a',
  wear: 'padded',
  colors: [C.violet],
  on: ['earrings', 'rouge'],
  mood: 'evil',
  arms: ['cross', 'cross'],
});
export const brother = doll('man', {
  build: 'round',
  hair: 'bowl',
  wear: 'pajamas',
  colors: [C.yellow],
  on: ['stubble'],
  mood: 'sulky',
  arms: ['give', 'hip'],
});
export const father = doll('grandpa', { wear: 'sweater', colors: [C.steel], mood: 'sad', arms: ['hold', 'hold'] });
export const daughter = doll('woman', {
  hair: 'bob',
  wear: 'blazer',
  colors: [C.blue],
  mood: 'angry',
  arms: ['hip', 'hip'],
});

// ---- The house, cut open: their gallery above, his den below the stairs
const STAIR = '#a86a48';
/**
 * Drawn once for two uses, large on the gallery wall and small on the cover. The board is 330 wide
 * inside a canvas of 340, which leaves 5 on each side for half of the 10 wide stroke.
 */
const motto = mix(340, 110, rect(5, 5, 330, 100, C.wine, 8, { stroke: C.amber, 'stroke-width': 10 }), [
  word('百善孝为先', { size: 60, font: 'brush', color: C.yellow }),
  170,
  55,
  296,
]);
/**
 * Nine steps, each 81 down and 72 across, start at 70, 400 and end at 718, 1129, one short of the
 * floor's edge at 1130. Changing the number or the size of the steps means changing that edge and
 * the den's triangle as well. The tread lines use the same 81 and 72 but are 78 long, so each one
 * juts 6 past its step. The triangle is painted twice, first in its colour and then as a shade.
 */
export const house = mix(
  1500,
  1800,
  room({ wall: '#f7d3cf', paper: 'dots', floor: 'slabs', ground: '#e6d3b3', edge: 1130 }).svg,
  rect(0, 0, 1500, 400, '#d9c6f0'),
  many(15, (i) => rect(i * 100, 0, 50, 400, light(0.2))),
  path('M0 430L640 1130H0z', '#77707f'),
  path('M0 430L640 1130H0z', dark(0.15)),
  path(`M0 400H70${many(9, () => 'v81h72')}H610L0 470z`, STAIR),
  line(
    many(9, (i) => `M${70 + i * 72} ${481 + i * 81}h78`),
    '#e0b48a',
    14,
  ),
  rect(0, 390, 1500, 44, STAIR),
  rect(0, 384, 1500, 14, '#e0b48a'),
  rect(150, 434, 1350, 22, dark(0.14)),
  [motto, 990, 580, 340],
  line('M90 590V680', C.ink, 5),
  oval(90, 700, 60, 60, 'rgba(255,233,168,0.25)'),
  oval(90, 698, 18, 24, '#ffe9a8'),
);
/**
 * Four pale stripes repeat the gallery's wallpaper, at 26, 96, 166 and 236, so the last ends at
 * 270, inside the 292 edge. The grey corner and its paper flap come after the stripes, or the
 * stripes would run over the tear.
 */
export const wall = mix(
  300,
  300,
  rect(8, 8, 284, 284, '#bfa6e0', 6),
  many(4, (i) => rect(8, 26 + i * 70, 284, 34, light(0.3))),
  path('M292 8H200L292 110z', '#6d7686'),
  path('M200 8L292 110L214 96z', C.paper),
  line('M8 190L80 170L110 220L180 196L200 292', dark(0.6), 7),
);
/**
 * Both states fill the same 280 by 300 box, so changing from one to the other neither moves nor
 * resizes the cupboard. Open, the two doors shrink to narrow slanted leaves at the sides and leave
 * the dark inside free for the deed.
 */
export const cupboard = (open: boolean) =>
  art(
    280,
    300,
    rect(0, 0, 280, 300, '#f6f0e6', 12) +
      (open
        ? rect(18, 18, 244, 264, C.plum, 6) + path('M18 18L46 40V270L18 282zM262 18L234 40V270L262 282z', '#e6d8c0')
        : rect(18, 18, 118, 264, '#e6d8c0', 6) +
          rect(144, 18, 118, 264, '#e6d8c0', 6) +
          line('M118 126V176M162 126V176', C.amber, 12)),
  );
export const dresser = art(
  320,
  300,
  rect(24, 180, 22, 120, C.wood, 6) +
    rect(274, 180, 22, 120, C.wood, 6) +
    rect(6, 12, 308, 190, C.pink, 12) +
    rect(0, 0, 320, 24, C.rose, 10),
);
/**
 * Shared by both looks, so that the front keeps its size when the drawer opens.
 */
const DRAWER = { w: 280, h: 160, lip: 36, color: C.blush };
/**
 * The keys 关 and 开 are the names of the looks, the same pair the prefab gives to the cupboard.
 */
export const drawerLooks = { 关: drawer(false, DRAWER), 开: drawer(true, DRAWER) };
/**
 * The pickles are a full oval from y 22 to 66, and the bowl, painted after them from y 44 down,
 * hides the lower half. In the other order they would lie on the front of the bowl.
 */
export const pickles = mix(
  140,
  100,
  oval(70, 44, 46, 22, '#6b7a2e'),
  path('M4 44H136Q126 98 70 98T4 44', C.white),
  path('M100 44l8 18 10-18z', dark(0.4)),
);
/**
 * Both strings start at the ring, at 30, 10, and spread to 14 and 46, the width between which the
 * phone hangs.
 */
export const hook = art(60, 90, oval(30, 10, 9, 9, C.steel) + line('M30 10L14 88M30 10L46 88', C.red, 6));

// ---- What they would rather hide
const mum = doll('woman', { hair: 'plait', wear: 'floral', mood: 'happy' });
/**
 * The slip of paper is painted first, so the photograph covers most of it. It is 56 wide around x
 * 212 and reaches to about 240, while the picture ends at 224, so just a corner peeps out as a
 * hint that something is behind.
 */
export const photograph = mix(
  240,
  200,
  [paper('', 70, 70), 212, 166, 56, 20],
  [
    picture(
      cropped(
        mix(
          200,
          150,
          rect(0, 0, 200, 150, '#f0dcb4'),
          [mum, 66, 92, 130],
          [doll('girl', { hair: 'bob', mood: 'laughing' }), 146, 118, 100],
        ),
      ),
      224,
      180,
    ),
    112,
    90,
  ],
);
/**
 * The title is centred on the white label, not on the cover: the label starts at 66 and is 76
 * wide, which makes 104 its middle.
 */
export const ledger = mix(
  170,
  190,
  rect(4, 2, 162, 186, C.blue, 8),
  line('M26 2V188', C.white, 5),
  rect(66, 18, 76, 150, C.paper),
  [word('账本', { size: 62, font: 'brush', vertical: true }), 104, 94],
);
/**
 * Rules are drawn at 160 and then every 104, and the text rows at 212 and then every 104, so each
 * row sits halfway between two rules: 212 is the middle of 160 and 264. Four rows need five rules;
 * a fifth row needs a sixth rule and a taller page.
 */
export const ledgerPage = mix(
  600,
  640,
  rect(0, 0, 600, 640, C.blue, 20),
  rect(18, 18, 564, 604, C.paper, 10),
  [word('老头的养老钱', { size: 66, font: 'brush', color: C.wine }), 300, 90],
  line(
    many(5, (i) => `M50 ${160 + i * 104}H550`),
    C.blush,
    4,
  ),
  ...[
    ['我的麻将', '12000'],
    ['儿子的零食', '9000'],
    ['我的美甲', '6998'],
    ['老头的咸菜', '2'],
  ].flatMap(([what = '', sum = ''], i) => {
    // Both texts are made before they are placed, because their widths decide where they go. The
    // empty defaults keep the types plain strings.
    const [a, b] = [print(what, 52), word(sum, { size: 56, font: 'digits', color: C.red })];
    // A layer is placed by its middle, so half the width is added to begin every label at 60 and
    // taken away to end every sum at 540. A sum 100 wide gets its middle at 490.
    return mix(600, 640, [a, 60 + a.w / 2, 212 + i * 104], [b, 540 - b.w / 2, 212 + i * 104]).svg;
  }),
);
export const deed = mix(
  170,
  220,
  rect(0, 0, 170, 220, C.wine, 10),
  [e('house'), 85, 72, 96],
  [print('房产证', 46, C.yellow), 85, 168],
);
/**
 * The band is a stroke of 28 on an unfilled oval, so 14 of it lies outside the radius. Across,
 * that makes 68 + 14 = 82 on either side of 85, from 3 to 167 in a canvas of 170; a thicker band
 * would be cut off.
 */
export const bangle = art(
  170,
  130,
  oval(85, 65, 68, 46, 'none', { stroke: '#3fd69a', 'stroke-width': 28 }) + line('M36 38Q66 14 104 20', light(0.7), 8),
);
export const patent = mix(
  230,
  140,
  rect(0, 0, 230, 140, C.paper, 6, { stroke: C.amber, 'stroke-width': 10 }),
  [e('light-bulb'), 54, 70, 92],
  [print('发明\n专利', 50, C.wine), 156, 70],
);
const gameFather = doll('grandpa', { wear: 'emperor', hat: 'crown', mood: 'laughing', arms: ['cheer', 'cheer'] });
/**
 * Takes further layers of whatever kind mix accepts and paints them last, over the frame, the
 * father and the gem. The father is cropped to a 300 by 360 portrait first, so that his raised
 * arms stay on the screen.
 */
const screen = (...more: Parameters<typeof mix>[2][]) =>
  mix(
    600,
    440,
    rect(0, 0, 600, 440, C.ink, 36),
    rect(24, 24, 552, 392, '#c4e8ff', 16),
    [cropped(mix(300, 360, [gameFather, 150, 210])), 180, 236],
    [e('gem-stone'), 440, 150, 190],
    ...more,
  );
/**
 * The look of the tablet on the table, with a short title that stays readable when it is small.
 */
export const tablet = screen([word('养爹', { size: 120, color: C.wine }), 430, 330]);
/**
 * The same screen enlarged for the page, where there is room for the sum that was spent.
 */
export const game = screen([print('电子老爸\n已充值10000', 42, C.wine), 432, 330]);
export const crab = mix(
  280,
  190,
  oval(140, 160, 136, 28, C.white),
  [e('crab'), 140, 92, 210],
  [e('crown'), 140, 30, 76],
);
export const pensionCard = mix(
  220,
  140,
  rect(0, 0, 220, 140, C.jade, 14),
  [e('old-man'), 52, 70, 86],
  [print('退休\n金卡', 48, C.white), 152, 70],
);
/**
 * The filling is inset by 8 on both sides of the glass: 26 against 18, and 98 wide against 114.
 * That rim is what makes the bottle look transparent.
 */
export const bottle = mix(
  150,
  250,
  oval(75, 26, 16, 24, C.amber),
  rect(28, 44, 94, 34, C.blue, 12),
  rect(18, 74, 114, 174, '#e8f4ff', 26),
  rect(26, 116, 98, 124, '#8e1437', 20),
  [print('82年', 40, C.butter), 75, 178],
);
/**
 * The collar hangs in a V because the drop grows up to the fifth tuft and then shrinks: y goes 36,
 * 49, 62, 75, 88 and back up to 36, with the lowest tuft at x 100, the middle of the coat. A
 * second row of tufts trims the hem.
 */
export const mink = mix(
  200,
  230,
  line('M100 34V6', C.steel, 7),
  path('M60 30H140L198 150L168 164L152 126L164 226H36L48 126L32 164L2 150z', '#8a5a3c'),
  many(9, (i) => oval(60 + i * 10, 36 + Math.min(i, 8 - i) * 13, 17, 17, C.paper)),
  many(8, (i) => oval(44 + i * 16, 216, 13, 13, C.paper)),
  [priceTag('抹布', C.ink), 100, 152, 116, -6],
);
export const nest = mix(
  190,
  190,
  rect(6, 20, 178, 168, C.amber, 14),
  [e('nest-with-eggs'), 95, 74, 120],
  [word('燕窝', { size: 56, font: 'brush', color: C.wine }), 95, 152],
);
/**
 * Nine keys in three columns: the remainder gives the column and the whole part of the division
 * gives the row. Key 5 falls in column 2 and row 1, at 90, 160.
 */
export const oldPhone = mix(
  130,
  220,
  rect(90, 0, 14, 50, C.ink, 6),
  rect(14, 36, 102, 182, C.silver, 24),
  rect(28, 56, 74, 54, '#a9c98a', 6),
  many(9, (i) => oval(40 + (i % 3) * 25, 134 + Math.floor(i / 3) * 26, 9, 8, C.ink)),
  [print('智能', 32), 65, 83],
);
/**
 * Six dots start at 36 and end at 266, which leaves about the same margin at both ends. The label
 * is painted last and lies over the cover, clear of the dots.
 */
export const mattress = mix(
  300,
  130,
  rect(0, 40, 300, 86, '#8fb8a8', 26),
  many(6, (i) => oval(36 + i * 46, 100, 13, 13, C.night)),
  [priceTag('包治百病'), 150, 42, 230, -3],
);

/**
 * Six steps of 22 by 31 lead from 18, 60 to 150, 246 and so follow the slanting side of the den's
 * triangle, which ends at 150, 244. People come last and stand in front of the stairs.
 */
export const cover = photo(
  '#f7d3cf',
  path('M18 60L150 244H18z', '#77707f'),
  line(`M18 60${many(6, () => 'h22v31')}`, STAIR, 9),
  [motto, 196, 44, 130],
  [father, 66, 190, 90],
  [stepmother, 150, 150, 120],
  [brother, 232, 160, 120],
);
