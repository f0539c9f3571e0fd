/*
 * Draws a house cut open, the two people concerned with it, and its fittings. Many pictures come
 * in pairs of exactly the same canvas size, one showing the fitting as it is presented and the
 * other what it turns out to be. Several pairs also share a base, such as the pipe, the gilt
 * frame, the casing or the foot, so the common parts line up when one picture takes the place of
 * the other. Within a picture later layers cover earlier ones, so the order of the arguments
 * matters.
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
  path,
  photo,
  print,
  put,
  rect,
  splash,
  toilet,
  word,
} from '#art/kit/index.ts';

/**
 * For the jets of the watering can and the column of the geyser.
 */
const WATER = '#5ab8f5';
/**
 * Shared by cardboard and the lifted corner of the table, which gives away what the table is made
 * of.
 */
const CARD = '#d9a66b';
/**
 * Ties the crumbs to the whole biscuits.
 */
const BISCUIT = '#f0c878';
/**
 * One colour for the beams between the floors, the dividing wall and the door frame in house.
 */
const BEAM = '#6b4a45';

// ---- Who built it, and who is to live in it
export const seller = doll('uncle', {
  hat: 'helmet',
  on: ['stubble'],
  wear: 'suit',
  colors: [C.orange, C.navy],
  build: 'stout',
  mood: 'cheeky',
  arms: ['show', 'thumb'],
  holds: { left: 'paper' },
});
/**
 * Kept as a doll rather than a finished picture, because cover calls as on it to change her mood.
 */
export const lady = doll('aunt', {
  hair: 'perm',
  wear: 'coat',
  colors: [C.wine],
  mood: 'suspicious',
  arms: ['hip', 'down'],
  holds: { right: 'bag' },
});

// ---- The bathroom
const pipe = line('M40 420V40Q40 16 70 16H130V50', C.silver, 18) + oval(40, 300, 26, 26, C.steel);
/**
 * The pipe is drawn first, so the box hides its outlet at (130, 50). Box, stripe and ribbon share
 * the centre line x 156.
 */
export const shower = mix(
  260,
  430,
  pipe,
  rect(66, 40, 180, 150, C.white, 14),
  rect(144, 40, 24, 150, C.rose),
  [e('ribbon'), 156, 48, 80],
  [print('进口', 48, C.navy), 156, 140],
);
/**
 * Here the pipe comes after the pale panel and stays visible down to its outlet, just above the
 * can at y 56. The panel has the same colour as the bathroom wall in house, so the two should
 * change together.
 */
export const can = mix(
  260,
  430,
  rect(62, 36, 190, 160, '#bfe6e6'),
  pipe,
  line('M96 70Q60 100 96 140M190 130L226 170', C.green, 14),
  rect(92, 56, 110, 110, C.leaf, 20),
  oval(226, 176, 28, 14, C.green),
  [e('tulip'), 146, 112, 70],
  line('M214 196L130 410M226 198L186 414M240 196L244 410', WATER, 10, { 'stroke-dasharray': '22 22' }),
);
export const closet = toilet();
/**
 * The splash is laid over the top of the column to hide its flat end, and the fish rides above it.
 */
export const geyser = mix(
  260,
  380,
  path('M110 376L92 130H168L150 376z', WATER),
  line('M130 370V150', light(0.6), 8),
  [splash(), 130, 136, 250],
  [e('tropical-fish'), 130, 54, 110, -14],
  [e('droplet'), 30, 230, 44],
  [e('droplet'), 232, 260, 44],
);

// ---- The kitchen
export const stove = mix(
  340,
  320,
  [e('fire'), 110, 50, 60],
  path('M40 6H190Q184 52 115 52T40 6', C.night),
  line('M190 12h60', C.walnut, 12),
  rect(6, 90, 328, 226, C.paper, 8),
  rect(0, 70, 340, 28, C.navy, 8),
  rect(24, 112, 292, 190, '#3a2426', 8),
  [e('fire'), 170, 190, 150],
  [e('wood'), 96, 258, 100],
  [e('wood'), 244, 258, 100, 0, true],
);
/**
 * The two leaves span 18 to 322 across and 106 to 306 down, with a gap of 6 between them. Laid
 * over stove, that covers the oven mouth, 24 to 316 by 112 to 302, except for the gap.
 */
export const doors = mix(
  340,
  320,
  rect(18, 106, 149, 200, C.mint, 8),
  rect(173, 106, 149, 200, C.mint, 8),
  line('M148 220v50M192 220v50', C.navy, 10),
  [print('液化气', 56, C.navy), 170, 160],
  line('M170 108q-26-14-6-34', '#8d8698', 12),
);
/**
 * The loose wires start at y 160, the lower edge of the box.
 */
export const fuseBox = mix(
  220,
  190,
  rect(20, 10, 180, 150, C.white, 14),
  [e('high-voltage'), 110, 84, 100],
  line('M80 160q-10 20 10 24', C.red, 9),
  line('M130 160q14 16-4 24', C.blue, 9),
);
/**
 * Each T in a path mirrors the control point before it, so moving the first one bends the whole
 * wire. Both wires pass through (110, 96), where they cross.
 */
export const tangle = mix(
  220,
  190,
  oval(110, 90, 108, 88, dark(0.55)),
  rect(30, 20, 160, 140, C.night, 12),
  line('M10 150Q110 110 60 60T110 96T210 150', C.red, 13),
  line('M210 30Q110 150 160 60T110 96T10 30', C.blue, 13),
);
export const sparks = mix(200, 200, [e('sparkles'), 100, 100, 150], [e('fire'), 150, 50, 80]);
/**
 * The frame for masterpiece and neighbour. Both put their content from (28, 28), inside its inner
 * edge.
 */
const gilt = rect(4, 4, 252, 242, C.amber, 10) + rect(16, 16, 228, 218, '#c98a17', 6);
/**
 * The dark triangle fills the top right corner of the canvas, whose edge is at 28 + 204 = 232, as
 * if the picture were coming loose there.
 */
export const masterpiece = mix(
  260,
  250,
  gilt,
  rect(28, 28, 204, 194, '#f7e3a1'),
  [e('sunflower'), 90, 100, 100, -16],
  [e('sunflower'), 168, 92, 110, 14],
  rect(96, 140, 68, 76, C.blue, 22),
  path('M232 28V78L186 28z', C.night),
);
/**
 * The clip cuts her off at 28 to 232 by 28 to 218, so the waving arm cannot reach over the frame.
 */
export const neighbour = mix(
  260,
  250,
  gilt,
  rect(28, 28, 204, 194, '#c4705c'),
  path('M50 60L110 36L200 48L222 130L204 214H60L36 140z', C.night),
  clip(
    rect(28, 28, 204, 190, '#000'),
    put(doll('granny', { hat: 'curlers', mood: 'surprised', arms: ['wave', 'down'] }), 132, 168, 220),
  ),
);
/**
 * The legs start at y 150, behind the board that ends at 200, so no joint shows.
 */
export const rendering = mix(
  220,
  250,
  line('M60 150L36 244M160 150L184 244', C.walnut, 12),
  rect(6, 4, 208, 196, C.white, 10),
  rect(18, 16, 184, 116, C.sky, 6),
  [e('castle'), 110, 76, 116],
  [print('效果图', 50, C.wine), 110, 165],
);
/**
 * The dark gap lies beneath the canopy. The jade panel repeats the scallops of the yellow one
 * between 70 and 190, so their lower edges coincide; change both paths together.
 */
export const umbrella = mix(
  260,
  190,
  path('M40 130L90 104L180 110L226 140L170 180H80z', C.night),
  line('M130 80V160', C.walnut, 10),
  path('M10 100Q20 10 130 8T250 100Q220 76 190 100Q160 76 130 100Q100 76 70 100Q40 76 10 100', C.yellow),
  path('M70 100Q76 20 130 8Q184 20 190 100Q160 76 130 100Q100 76 70 100', C.jade),
);

// ---- The living room
const casing = rect(4, 4, 352, 152, C.white, 26);
/**
 * Shares casing with iceAndCandle, so the outline stays put between the two.
 */
export const cooler = mix(
  360,
  160,
  casing,
  rect(26, 112, 308, 22, C.silver, 10),
  [print('冷', 58, C.blue), 140, 58],
  [print('暖', 58, C.red), 220, 58],
);
/**
 * Two compartments, 20 to 178 and 182 to 340, leave a divider of 4 in the middle.
 */
export const iceAndCandle = mix(
  360,
  160,
  casing,
  rect(20, 18, 158, 124, C.navy, 14),
  rect(182, 18, 158, 124, C.wine, 14),
  [e('ice'), 100, 80, 116],
  [e('candle'), 236, 80, 110],
  [e('candle'), 292, 86, 96],
);
/**
 * Starts at y 200 and is drawn before the screens, which end at 208 and 212, so the stand seems to
 * come from behind them.
 */
const foot = rect(150, 200, 60, 30, C.night) + rect(100, 222, 160, 14, C.night, 6);
/**
 * The cloth is wider than the screen on both sides. Its hem dips from 176 to 190 at the lowest,
 * halfway to the control points at 204, which leaves a strip of the screen visible down to 208.
 */
export const veiled = mix(
  360,
  240,
  foot,
  rect(6, 4, 348, 204, C.night, 12),
  path(
    'M2 2H358V176Q328 204 298 176Q268 204 239 176Q209 204 180 176Q150 204 121 176Q91 204 62 176Q32 204 2 176z',
    C.rose,
  ),
  [print('巨幕电视', 62, C.white), 180, 90],
);
/**
 * The cables run from y 126 to 232, past the lower edge at 212, so they hang out below the set.
 * The middle one and the last drift 14 and 28 to the right.
 */
export const backwards = mix(
  360,
  240,
  foot,
  rect(0, 0, 360, 212, '#bff3ff', 16),
  rect(8, 8, 344, 196, '#4b4658', 12),
  line(
    many(8, (i) => `M${60 + i * 34} 28v40`),
    C.night,
    10,
  ),
  rect(200, 100, 130, 70, C.white, 6),
  [print('背面', 50), 265, 135],
  many(
    3,
    (i) =>
      line(`M${56 + i * 44} 126q-30 60 ${i * 14} 106`, [C.red, C.yellow, C.white][i] ?? C.red, 9) +
      oval(56 + i * 44, 122, 14, 14, C.silver),
  ),
);
/**
 * The lens is two circles on one centre, (108, 46), drawn over the bear.
 */
export const spy = mix(
  180,
  150,
  [e('teddy-bear'), 90, 76, 150],
  oval(108, 46, 21, 21, C.night),
  oval(108, 46, 11, 11, C.blue),
  line('M140 120q34 0 34 28', C.night, 6),
);
/**
 * A picture of its own, so it can be placed or switched apart from the bear. The halo is
 * see-through and the dot solid.
 */
export const redLight = art(70, 70, oval(35, 35, 34, 34, 'rgba(248,49,47,0.4)') + oval(35, 35, 15, 15, C.red));
/**
 * The shade is drawn over the bulb and ends at y 140, so only the lower part of the bulb, down to
 * 176, looks out.
 */
export const lamp = mix(
  200,
  200,
  line('M100 0V70', C.night, 8),
  oval(100, 146, 30, 30, C.steel),
  path('M20 140Q30 60 100 60T180 140z', C.jade),
);
/**
 * The beam starts 160 wide, as wide as the lower edge of the lamp's shade, and opens to 292. At
 * equal scale, centred on the lamp, it continues the shade without a step.
 */
export const glow = art(
  300,
  300,
  path('M70 140H230L296 296H4z', 'rgba(255,236,140,0.7)') + oval(150, 150, 34, 30, '#fffbe0'),
);
/**
 * The last path is the giveaway: a corner at the right, in the colour of card, bent up from the
 * table top.
 */
export const table = mix(
  320,
  210,
  rect(34, 60, 26, 148, C.walnut, 6),
  rect(260, 60, 26, 148, C.walnut, 6),
  path('M36 4H284L318 60H2z', C.wood),
  rect(2, 56, 316, 26, C.walnut, 6),
  rect(90, 70, 140, 62, C.yellow, 8),
  [print('实木', 48, C.wine), 160, 101],
  path('M318 60L300 30L276 60z', CARD),
);
/**
 * The flaps are drawn first and the labelled strip last, so the print stays readable.
 */
export const cardboard = mix(
  320,
  210,
  path('M4 90L60 60L166 160L130 206z', CARD),
  path('M316 80L256 54L160 170L196 206z', '#c48f55'),
  line('M24 92l18-4 4 20 18-4 4 20 18-4 4 20 18-4 4 20', C.walnut, 5),
  rect(86, 140, 160, 60, CARD, 6),
  [print('快递箱', 46, C.walnut), 166, 170],
);
/**
 * One slab divided into four by two lines, with the cracks near their crossing.
 */
export const tiles = mix(
  460,
  230,
  path('M40 6H420L456 224H4z', '#f4efe8'),
  line('M230 6V224M22 112H438', C.silver, 6),
  [cracks('#8d8698'), 230, 116, 200],
  path('M456 224L440 130L380 224z', C.silver),
);
/**
 * Stays inside the outline of tiles, so the slab hides it when both share a place. The second path
 * repeats the upper rim of the first point for point; move one and the lit back wall comes away
 * from the edge.
 */
export const pit = art(
  460,
  230,
  path('M46 14L170 8L260 22L414 12L448 218L300 210L190 222L12 216z', '#45343f') +
    path('M46 14L170 8L260 22L414 12L404 92L260 100L170 88L56 96z', '#7a6470'),
);
/**
 * Multiplying and taking the remainder scatters the pieces without chance, so the drawing is the
 * same each time. Piece 6 goes to x 14 + 426 % 400 = 40 and y 14 + 582 % 190 = 26.
 */
export const crumbs = art(
  460,
  230,
  many(12, (i) => path(`M${14 + ((i * 71) % 400)} ${14 + ((i * 97) % 190)}l28-8 8 22-24 10z`, BISCUIT)),
);
export const sheets = art(
  460,
  230,
  line('M60 60H400M50 120H410M40 180H420', light(0.85), 40, { 'stroke-dasharray': '70 46' }),
);
/**
 * The nine holes stand at 35, 65 and 95 each way, centred on the 130 square.
 */
const biscuit = art(
  130,
  130,
  rect(4, 4, 122, 122, BISCUIT, 14, { stroke: '#d9a24a', 'stroke-width': 8, 'stroke-dasharray': '10 8' }) +
    many(9, (i) => oval(35 + (i % 3) * 30, 35 + Math.floor(i / 3) * 30, 5, 5, C.wood)),
);
export const biscuits = mix(200, 190, [biscuit, 76, 80, 130, -14], [biscuit, 124, 116, 130, 10]);
/**
 * Has the canvas and the two-piece layout of biscuits, so either fills the same spot.
 */
export const rolls = mix(200, 190, [e('roll-of-paper'), 70, 76, 130], [e('roll-of-paper'), 130, 120, 130]);

// ---- The house, cut open
export const house = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 400, '#a5dcff'),
  oval(-640, -850, 110, 40, C.white),
  oval(620, -840, 130, 44, C.white),
  rect(-540, -890, 90, 120, '#c4705c'),
  path('M-560-850H560L790-680H-790z', '#d9584a'),
  many(48, (i) =>
    line(
      `M${-640 + (i % 16) * 80 + (Math.floor(i / 16) % 2) * 30} ${-800 + Math.floor(i / 16) * 44}q26 24 52 0`,
      dark(0.16),
      6,
    ),
  ),
  rect(-750, -690, 620, 570, '#bfe6e6'),
  line(many(7, (i) => `M${-720 + i * 90} -690V-130`) + many(6, (i) => `M-750 ${-630 + i * 90}H-130`), light(0.55), 5),
  rect(-130, -690, 880, 570, '#ffe6b0'),
  many(40, (i) =>
    rect(
      -110 + (i % 10) * 48,
      -420 + Math.floor(i / 10) * 48,
      44,
      44,
      (i + Math.floor(i / 10)) % 2 ? C.white : C.blush,
      4,
    ),
  ),
  rect(-750, -170, 1500, 44, dark(0.12)),
  oval(-580, -146, 120, 16, C.white),
  oval(-290, -570, 76, 88, C.white),
  oval(-290, -570, 62, 74, '#a5dcff'),
  line('M-320-560l44-50M-300-534l44-50', light(0.8), 8),
  rect(-750, -100, 1500, 590, '#e4d9f2'),
  many(13, (i) => rect(-740 + i * 120, -100, 56, 560, light(0.3))),
  rect(0, 10, 400, 270, C.white, 12),
  rect(18, 28, 364, 234, '#a5dcff', 6),
  [e('deciduous-tree'), 110, 190, 150],
  [e('building-construction'), 290, 170, 170],
  rect(194, 20, 12, 250, C.white),
  rect(-30, -20, 460, 16, C.walnut, 8),
  path('M-20-8H60Q50 170-20 310zM420-8H340Q350 170 420 310z', C.amber),
  rect(470, -30, 260, 490, BEAM, 8),
  rect(488, -12, 224, 470, '#c4705c', 4),
  rect(514, 20, 172, 170, dark(0.12), 6),
  [word('福', { size: 110, color: C.yellow, font: 'brush' }), 600, 104],
  oval(516, 250, 13, 13, C.amber),
  rect(-750, 460, 1500, 440, '#d9c3a8'),
  rect(-750, 444, 1500, 22, C.white),
  line(`${many(9, (i) => `M${-720 + i * 180} 466L${-1080 + i * 270} 900`)}M-750 580H750M-750 740H750`, dark(0.09), 5),
  rect(-690, 396, 440, 100, C.wood, 10),
  rect(-674, 412, 196, 68, C.oak, 6),
  rect(-462, 412, 196, 68, C.oak, 6),
  rect(-750, -700, 1500, 30, BEAM),
  rect(-750, -132, 1500, 40, BEAM),
  rect(-146, -690, 30, 570, BEAM),
  rect(-750, -92, 1500, 20, dark(0.12)),
  rect(-50, 310, 440, 80, C.red, 8),
  [word('完美竣工', { size: 66, color: C.yellow }), 170, 350],
);
/**
 * Reuses both dolls on a small house of the same colours. They come last, in front of the wall and
 * its crack.
 */
export const cover = photo(
  '#a5dcff',
  rect(60, 110, 190, 140, '#ffe6b0'),
  path('M40 120L150 34L272 104z', '#d9584a'),
  line('M290 240L246 130', C.oak, 9),
  [cracks(), 160, 160, 90],
  [seller, 214, 190, 100],
  [lady.as({ mood: 'furious' }), 72, 192, 100],
);
