/*
 * Draws the show flat of level 254: the people, the room, its fittings, and the things on its
 * walls and floor, along with the cover and two composed pictures for the answer. Many drawings
 * come in pairs, a fitting as it is shown off and the same spot once the truth is out. Such pairs
 * share a canvas size or a common middle, so that one can stand where the other stood without a
 * jump. Resizing or shifting one half means doing the same to its partner.
 */
import {
  airConditioner,
  art,
  bed,
  box,
  C,
  cracks,
  cropped,
  dark,
  doll,
  emoji as e,
  house,
  light,
  line,
  many,
  mix,
  oval,
  palmFan,
  path,
  photo,
  print,
  rect,
  splash,
  television,
  toilet,
  word,
} from '#art/kit/index.ts';

/**
 * One blue for the drips of the fanner, the leaks and the fountain.
 */
const WATER = '#35b6f2';

// ---- Who sells, and who is to buy
export const seller = doll('man', {
  hair: 'slick',
  on: ['square'],
  wear: 'suit',
  colors: [C.jade, C.yellow],
  mood: 'smug',
  arms: ['give', 'thumb'],
});
export const wife = doll('woman', { hair: 'bob', wear: 'coat', mood: 'suspicious', arms: ['cross', 'chin'] });
/**
 * Kept as a doll rather than a finished picture, so that the cover can derive a surprised version
 * of him.
 */
export const hero = doll('uncle', {
  hair: 'crew',
  wear: 'striped',
  build: 'round',
  mood: 'happy',
  arms: ['hip', 'hip'],
});

// ---- The show flat: a tiled corner, a gilded wall, and parquet that runs towards us
export const flat = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1000, '#f8dfb4'),
  many(8, (i) => rect(540 + i * 130, 60, 60, 940, light(0.25))),
  rect(0, 560, 700, 440, '#a9dde6'),
  line(`${many(8, (i) => `M${i * 88 + 84} 560V1000`)}${many(5, (i) => `M0 ${560 + i * 88}H700`)}`, light(0.6), 5),
  rect(0, 1000, 1500, 800, '#96603f'),
  line(
    many(15, (i) => `M${i * 120 - 90} 1000L${(i - 7) * 230 + 750} 1800`),
    dark(0.14),
    5,
  ),
  line('M0 1090H1500M0 1220H1500M0 1390H1500M0 1610H1500', dark(0.07), 5),
  path('M0 1000H700L680 1130H0z', '#dcecf2'),
  rect(700, 976, 800, 28, C.paper),
  path('M1040 1000H1440L1300 1560H640z', light(0.13)),
  oval(776, 130, 190, 130, '#b8743f'),
  oval(776, 130, 172, 114, '#8a4632'),
  rect(0, 0, 1500, 50, '#d8ae74'),
  rect(0, 50, 1500, 14, C.amber),
  // What is left on the wall and the floor where a fitting has gone.
  rect(110, 160, 220, 60, dark(0.1), 12),
  oval(180, 440, 44, 44, dark(0.3)),
  line('M170 440q-30 10-20 44', C.red, 8),
  line('M190 440q30 6 26 44', C.blue, 8),
  ...[
    [82, 850],
    [340, 920],
    [570, 900],
  ].map(([x = 0, y = 0]) => oval(x, y, 20, 20, C.steel) + oval(x, y, 11, 11, C.night)),
);

// ---- Two taps
export const cooler = mix(340, 220, [airConditioner(), 170, 70, 330], [print('人工智能', 44, C.blue), 160, 50]);
/**
 * Has the canvas and casing size of the cooler. The man is cropped to a window 284 wide that ends
 * at y 178, level with the bottom of the dark opening, so he seems to sit inside. The fan is added
 * after the crop and may reach over the edge.
 */
export const fanner = mix(
  340,
  220,
  rect(14, 20, 312, 170, '#eef2f8', 20),
  rect(28, 32, 284, 146, C.navy, 12),
  [cropped(mix(284, 160, [doll('grandpa', { wear: 'vest', mood: 'hot' }), 110, 130, 200])), 170, 98],
  [palmFan(), 250, 110, 100, 24],
  line('M90 200q-14 10 0 18M170 200q-14 10 0 18M250 200q-14 10 0 18', WATER, 7),
);
/**
 * The plate lies at 30, 44 and is 160 square, just as in the charred one, so the two cover each
 * other exactly.
 */
export const socket = mix(
  220,
  220,
  line('M110 4V50', C.steel, 12),
  rect(30, 44, 160, 160, C.white, 20),
  line('M84 90v30M136 90v30M110 150v26', C.navy, 13),
  line('M188 170q30 10 16 40', C.red, 8),
);
/**
 * The soot goes under the plate and the three wires over it, as if they had burst out.
 */
export const charred = mix(
  220,
  220,
  oval(110, 116, 104, 100, dark(0.45)),
  rect(30, 44, 160, 160, '#4a3d46', 20),
  line('M84 100C10 60 20 190 70 190', C.red, 11),
  line('M136 100C220 70 200 200 130 180', C.blue, 11),
  line('M110 150C90 90 140 40 110 10', C.yellow, 11),
);
export const sparks = mix(
  240,
  220,
  [e('high-voltage'), 50, 70, 110, -20],
  [e('collision'), 124, 120, 120],
  [e('high-voltage'), 196, 80, 100, 30],
);
/**
 * The pipe stands at x 50 of 200, which is 50 left of the middle. The leaks start at x 100 of 300,
 * also 50 left of the middle, so with both centred on one point at the same scale the water
 * springs from the pipe.
 */
export const shower = mix(
  200,
  480,
  line('M50 470V60Q50 20 100 20T146 56', C.amber, 18),
  path('M96 100Q146 20 196 100z', C.yellow),
  rect(20, 280, 60, 46, C.yellow, 12),
  line('M84 303h30', C.red, 12),
);
export const gleam = e('sparkles');
/**
 * As high as the shower, 480. The three sprays leave the pipe at 150, 250 and 370 and feed the
 * puddle at the bottom.
 */
export const leaks = mix(
  300,
  480,
  ...[150, 250, 370].map((y) =>
    line(`M100 ${y}q70-70 170 10M100 ${y}q60-20 120 50M100 ${y}q-50-60-90 10`, WATER, 12, {
      'stroke-dasharray': '34 20',
    }),
  ),
  oval(140, 456, 130, 22, WATER),
);
export const closet = toilet();
/**
 * The jet is centred on 130, half the width, and the splash and the paper roll sit on top of it.
 */
export const fountain = mix(
  260,
  420,
  path('M104 410L116 110H144L156 410z', WATER),
  line('M130 120Q60 10 20 200M130 120Q200 10 240 200M130 120Q80 90 66 280M130 120Q180 90 194 280', '#83cbff', 16, {
    'stroke-dasharray': '44 22',
  }),
  [splash(), 130, 96, 170],
  [e('roll-of-paper'), 130, 44, 84, 18],
);
/**
 * The spout ends at y 140 and the bowl spans 6 to 224 under a rim at 208. The weed is drawn to
 * these numbers.
 */
export const basin = mix(
  230,
  400,
  rect(40, 4, 150, 96, C.white, 16),
  [print('直饮水', 44, C.blue), 115, 52],
  line('M115 100V140', C.steel, 22),
  path('M86 260H144L156 398H74z', '#eef2f9'),
  path('M6 220H224Q214 296 115 296T6 220', C.white),
  rect(0, 208, 230, 24, '#dfe7f2', 12),
);
/**
 * An overlay for the basin on the same 230 by 400 canvas. The growth starts at y 150, just below
 * the spout, and the green water runs from 11 to 219, inside the bowl. Strands hang over the rim
 * on both sides.
 */
export const weed = mix(
  230,
  400,
  line('M115 150q-26 24 0 60M104 150q30 30-14 62', '#2e7d32', 22),
  oval(115, 214, 104, 22, '#5f9e2f'),
  line('M36 220q-22 40 0 70t-4 66M86 226q22 34 0 66M190 220q24 40 0 70t6 56', '#2e7d32', 18),
  [e('tropical-fish'), 172, 176, 84, -20],
);

// ---- What hangs on the wall, and what is behind it
export const plaque = mix(
  400,
  150,
  rect(20, 30, 376, 116, C.paper, 4),
  [print('抵押', 44, C.red), 330, 124],
  line('M30 4H370', C.steel, 6),
  rect(4, 6, 392, 112, C.wine, 12),
  rect(14, 16, 372, 92, 'none', 8, { stroke: C.yellow, 'stroke-width': 5 }),
  [word('全新学区房', { size: 66, color: C.yellow }), 200, 62],
);
/**
 * As large as the plaque, which lets a corner of paper with one red word peep out below its board.
 * Here the whole sheet is seen.
 */
export const seal = mix(
  400,
  150,
  rect(4, 6, 392, 140, C.paper, 4),
  [print('二手房', 58), 200, 44],
  [print('已抵押5次', 58, C.red), 200, 108],
  line('M16 20L70 134M384 20L330 134', C.red, 8),
);
/**
 * The burnt edge is drawn first and the sheet over it, so that just its dark points rise above the
 * paper. The scorch has the same dark colour, written out in both places.
 */
export const wetPaint = mix(
  280,
  280,
  path('M40 50L56 0L90 36L140 2L176 36L226 4L244 50z', '#3c3038'),
  path('M20 30Q140 0 260 30V200q-14 60-28 0q-20 20-40 0q-14 90-30 0H90q-14 70-28 0H20z', '#fffdf6'),
  line('M44 160H236M44 184H200', dark(0.06), 10),
  [print('新刷的墙\n请勿擦拭', 48, C.blue), 140, 104],
);
export const scorch = art(
  300,
  300,
  path('M20 280Q0 150 50 80L70 130L110 10L150 90L200 20L226 110L260 60Q310 170 280 280z', '#3c3038'),
);
export const stuffing = mix(
  220,
  190,
  rect(6, 6, 208, 178, '#7a5a3c', 24),
  [e('newspaper'), 70, 70, 120, -14],
  [e('rolled-up-newspaper'), 150, 80, 110, 20],
  [e('fire'), 176, 40, 64],
  rect(30, 124, 160, 54, C.paper, 6),
  [print('隔热层', 46, C.red), 110, 151],
);
/**
 * Measures 300 by 290, the same as the pane of the sash, and has the same sky, so it fills the
 * window without a seam.
 */
export const school = mix(
  300,
  290,
  rect(0, 0, 300, 290, '#8fd6ff', 6),
  rect(0, 240, 300, 50, C.leaf),
  rect(20, 70, 260, 186, C.pink, 8),
  path('M4 76L150 10L296 76z', C.red),
  rect(34, 82, 232, 112, C.white, 10),
  [print('清北', 58, C.violet), 150, 112],
  [print('幼儿园', 48, C.red), 150, 166],
  [e('playground-slide'), 70, 240, 96],
  [e('carousel-horse'), 230, 240, 90],
);
/**
 * The pane is centred at 220, 205 and so covers 70 to 370 across and 60 to 350 down. That leaves a
 * frame of 30 on all four sides.
 */
export const sash = mix(440, 400, rect(40, 30, 360, 350, C.white, 10), [
  cropped(mix(300, 290, rect(0, 0, 300, 290, '#8fd6ff'))),
  220,
  205,
]);
/**
 * Two panels hang from the ends of the rail, at 10 and at 430 less the width. With 210 they meet
 * at 220 and the curtains are closed; with 60 they leave 70 to 370 free, which is exactly the pane
 * of the sash. Above 200 the banner is added across the middle. Pleats come every 44 units, so 210
 * gets four per panel and a width under 44 gets none.
 */
export const curtains = (width: number) =>
  mix(
    440,
    400,
    ...[10, 430 - width].map(
      (x) =>
        rect(x, 16, width, 380, C.violet, 12) +
        line(
          many(Math.floor(width / 44), (i) => `M${x + 30 + i * 44} 24V388`),
          dark(0.16),
          8,
        ),
    ),
    width > 200 ? rect(90, 150, 260, 80, C.yellow, 10) : '',
    width > 200 ? [print('窗外即名校', 48, C.wine), 220, 190] : '',
    line('M8 14H432', C.amber, 16),
  );

// ---- To be read close up
const anchor = seller.as({ on: ['square', 'curled'], arms: ['down', 'raise'], mood: 'shout' });
/**
 * The newsreader is made from the seller, so the same man praises the house twice. The red strip
 * is drawn after him and cuts him off at the desk.
 */
export const broadcast = cropped(
  mix(
    400,
    240,
    rect(0, 0, 400, 240, '#2f6fd0'),
    [e('chart-increasing'), 290, 90, 140],
    [anchor, 110, 130, 170],
    rect(0, 176, 400, 64, C.red),
    [print('本楼明天涨十倍！', 44, C.white), 200, 208],
  ),
);
/**
 * The set in its small form: a title and a play sign are laid over the empty screen. The news is
 * the large form with the broadcast in it.
 */
export const telly = mix(
  340,
  244,
  television(null, 340).svg,
  rect(14, 14, 312, 176, C.navy, 6),
  [print('楼市快讯', 60, C.white), 170, 70],
  [e('play-button'), 170, 146, 66],
);
export const news = television(broadcast, 620);
/**
 * The small version of the fees. Its five dashed lines stand for the five entries that can be read
 * there.
 */
export const leaflet = mix(
  180,
  210,
  rect(4, 4, 172, 202, C.paper, 8),
  [print('物业费', 50, C.red), 90, 46],
  line(
    many(5, (i) => `M24 ${96 + i * 22}H156`),
    C.steel,
    6,
    { 'stroke-dasharray': '10 10' },
  ),
);
/**
 * Each row is drawn on a canvas of the full sheet, so its numbers are places on the sheet, and its
 * svg is then stacked with the rest. Rows start at 200 and are 100 apart, each with a rule 48
 * below: the fifth is at 600 with its rule at 648. A sixth would have its rule at 748, past the
 * sheet's 720. The const assertion keeps each pair a tuple, so the name stays text and the sum a
 * number.
 */
export const fees = mix(
  600,
  720,
  rect(4, 4, 592, 712, C.paper, 16),
  [word('物业费（每月）', { size: 66, color: C.wine }), 300, 84],
  ...(
    [
      ['电梯按钮费', 600],
      ['保安敬礼费', 800],
      ['楼道呼吸费', 900],
      ['月亮照明费', 1200],
      ['收费手续费', 5000],
    ] as const
  ).flatMap(([what, yuan], i) => [
    mix(
      600,
      720,
      [print(what, 48), 170, 200 + i * 100],
      [print(`${yuan}元`, 48, C.red), 470, 200 + i * 100],
      line(`M44 ${248 + i * 100}H556`, C.silver, 4),
    ).svg,
  ]),
);

// ---- The floor and what stands on it
export const looseBoards = mix(
  340,
  200,
  path('M30 20H310L336 186H4z', dark(0.2)),
  path('M34 6L306 20L330 170L10 180z', '#dba56e'),
  [cracks('#6b4433'), 170, 96, 190],
  [e('seedling'), 290, 40, 76],
);
/**
 * A jagged hole, 400 by 240, larger than the soil and the lawn.
 */
export const pit = art(
  400,
  240,
  path(
    'M10 110L60 70L40 20L140 40L200 4L260 40L370 16L346 80L396 130L340 160L360 226L250 200L190 236L130 200L24 220L56 156z',
    '#5a3a2a',
  ),
);
export const soil = art(340, 180, oval(170, 90, 160, 80, C.green));
/**
 * Seven tufts stand 36 apart, and each second one is 20 higher so that they don't form a row.
 */
export const lawn = mix(
  300,
  190,
  oval(150, 110, 146, 72, C.leaf),
  line(
    many(7, (i) => `M${40 + i * 36} ${150 - (i % 2) * 20}l-8-30m8 30l10-26`),
    C.green,
    7,
  ),
  [e('ewe'), 130, 76, 140],
  [e('tulip'), 240, 90, 70],
);
/**
 * Kept as a value because the wreck takes its canvas from the width and height of this bed.
 */
export const cot = bed(C.rose, { w: 620 });
/**
 * Heights are reckoned from the bottom of the bed and follow it if it changes. The places across
 * are written out for a width of 620, with the break at 310, its middle, so another width needs
 * new numbers here.
 */
export const wreck = mix(
  cot.w,
  cot.h,
  [box(), 110, cot.h - 70, 170, -10],
  [box(), 520, cot.h - 70, 170, 12],
  path(`M60 ${cot.h - 170}L310 ${cot.h - 70}L570 ${cot.h - 180}l16 60L310 ${cot.h - 4}L44 ${cot.h - 110}z`, C.rose),
  line(`M310 ${cot.h - 70}l-24-16l44-16l-44-18l44-16l-24-14`, C.steel, 9),
);
export const cloth = art(
  190,
  150,
  path('M14 30Q90 0 176 26L184 126Q100 156 6 130z', C.yellow) +
    line('M60 20V138M126 18V138M12 62H178M10 102H180', C.orange, 9),
);
export const mushrooms = mix(
  220,
  170,
  oval(110, 146, 104, 22, '#6d8a3a'),
  [e('brown-mushroom'), 64, 100, 110, -10],
  [e('mushroom'), 146, 88, 136, 8],
);
/**
 * Two nested rectangles make the frame: the amber one shows 12 units wide around the dark one.
 */
export const honour = mix(190, 200, rect(4, 4, 182, 192, C.amber, 10), rect(16, 16, 158, 168, C.navy, 6), [
  word('状元\n故居', { size: 66, font: 'brush', color: C.yellow }),
  95,
  100,
]);

export const cover = photo(
  '#aeddff',
  rect(0, 206, 300, 60, C.leaf),
  [house(), 150, 116, 170],
  [hero.as({ mood: 'surprised' }), 62, 176, 96],
  [seller.as({ arms: ['raise', 'hip'], holds: { left: 'key' } }), 232, 170, 104],
);
// ---- For the answer picture
export const plumbing = mix(
  560,
  240,
  [socket, 70, 120, 130],
  [closet, 210, 120, 140],
  [shower, 340, 120, 96],
  [cooler, 470, 140, 170],
);
/**
 * The two things to be read close up, side by side in one picture.
 */
export const readings = mix(520, 240, [telly, 160, 120, 310], [leaflet, 430, 120, 170]);
