/*
 * Draws the people, the showroom, the car with its flaws, the signs and the scratch card, which
 * prefab.ts then places. Many drawings come in pairs, one for the fine appearance and one for the
 * truth beneath it, and most pairs share the same box so that one can replace the other in place.
 * Measures here are tied to positions in prefab.ts, above all those of the car's body and of the
 * ticket, so a change on one side needs the same change on the other.
 */
import {
  art,
  C,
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
  rect,
  word,
} from '#art/kit/index.ts';

const PAINT = '#e8283c';
const GLASS = '#bfe8ff';
const MUD = '#6f5a3e';

export const wife = doll('aunt', {
  hair: 'wavy',
  on: ['earrings'],
  wear: 'qipao',
  mood: 'suspicious',
  arms: ['hip', 'hip'],
});
export const clerk = doll('man', {
  hair: 'parted',
  on: ['curled'],
  wear: 'waiter',
  build: 'slim',
  mood: 'greedy',
  arms: ['give', 'heart'],
});

// ---- The showroom: spotlights on a turntable
const post = (x: number, foot: number, high: number) =>
  oval(x, foot, 34, 11, C.amber) + rect(x - 7, foot - high, 14, high, C.yellow) + oval(x, foot - high, 17, 17, C.amber);
/**
 * Each beam widens towards the far side: the left one lands between x 192 and 936, the right one
 * between 564 and 1308, so both light the middle. The bulbs run along the front lip of the
 * turntable only. Their angles go from 0.4 to 0.4 + 12 * 0.195 = 2.74, which is about pi - 0.4, so
 * the row ends equally far from the centre on both sides.
 */
export const showroom = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1000, '#2f3566'),
  many(10, (i) => rect(i * 150 + 20, 0, 110, 1000, light(0.05))),
  ...[130, 1370].map(
    (x) =>
      path(`M${x - 24} 70H${x + 24}L${750 + (x - 750) * 0.9} 900H${750 - (x - 750) * 0.3}z`, 'rgba(255,238,170,0.16)') +
      oval(x, 60, 54, 40, C.steel) +
      oval(x, 76, 38, 24, C.butter),
  ),
  rect(0, 860, 1500, 940, '#dfe3f2'),
  line(
    `${many(11, (i) => `M${i * 150} 860L${(i - 5) * 330 + 750} 1800`)}M0 1080H1500M0 1270H1500M0 1520H1500`,
    dark(0.08),
    5,
  ),
  path('M560 1000H940L1130 1800H370z', '#a99be0'),
  line('M580 1000L400 1800M920 1000L1100 1800', C.amber, 8),
  oval(750, 930, 720, 130, C.navy),
  many(13, (i) => oval(750 + Math.cos(0.4 + i * 0.195) * 700, 912 + Math.sin(0.4 + i * 0.195) * 126, 11, 11, C.yellow)),
  oval(750, 880, 720, 124, '#f4f0fb'),
  oval(750, 850, 620, 44, dark(0.22)),
  ...[-1, 1].flatMap((side) => {
    // The left pair stands at 535 and 460, the right pair at 965 and 1040, mirrored about the
    // middle at 750. The rope is drawn before the posts and ends 10 below the top of each, so the
    // knobs cover its ends.
    const [far, near] = [750 + side * 215, 750 + side * 290];
    return [
      line(`M${far} 1000Q${far + side * 10} 1230 ${near} 1150`, C.wine, 14),
      post(far, 1110, 120),
      post(near, 1300, 160),
    ];
  }),
);
/**
 * The wheel wells at x 270 and 1030 lie 380 to either side of the middle, 650. Shown at its full
 * width of 1300, the body therefore needs its wheels at -380 and 380. The dark opening from 476 to
 * 786 is what the separate door covers.
 */
export const body = mix(
  1300,
  500,
  path(
    'M10 400Q0 270 110 250L330 220L450 50Q470 24 520 24H960Q1010 24 1040 70L1130 220L1250 240Q1296 250 1294 400Q1294 450 1250 450H50Q10 450 10 400',
    PAINT,
  ),
  path('M14 380H1294Q1296 450 1250 450H50Q10 450 14 380', dark(0.2)),
  path('M376 220L470 84V220z', GLASS),
  path('M820 60H960Q990 60 1004 86L1084 220H820z', GLASS),
  rect(476, 60, 310, 330, '#3a2c3f', 18),
  rect(660, 130, 90, 230, C.oak, 30),
  line('M820 270H1240', light(0.4), 10),
  oval(270, 440, 134, 134, '#2b2030'),
  oval(1030, 440, 134, 134, '#2b2030'),
  oval(44, 310, 30, 40, C.butter),
  rect(1262, 280, 32, 64, C.amber, 10),
);
export const door = mix(
  320,
  340,
  rect(2, 2, 316, 336, PAINT, 20, { stroke: '#a3122a', 'stroke-width': 5 }),
  rect(22, 16, 276, 150, GLASS, 14),
  line('M70 140L150 40M120 144L170 80', light(0.8), 12),
  rect(230, 196, 64, 18, C.yellow, 9),
  ...[206, 286].map((y) => path(`M2 ${y - 24}l90 30l-10 30l-80-26zM2 ${y + 14}l82-40l12 28l-94 44z`, '#e9d9a8')),
);
export const mud = mix(
  280,
  260,
  path('M4 90Q60 40 130 80T276 70V240q-20 30-36 0H90q-20 34-40 0H4z', MUD),
  line('M30 100q-24-40 0-90M56 84q24-30 4-66', C.jade, 13),
  [e('crab'), 150, 76, 140],
  [e('spiral-shell'), 50, 180, 76],
  [e('fish'), 170, 180, 110, -20],
);
export const freshPaint = mix(
  290,
  140,
  path('M10 40Q140 0 280 14V90q-12 50-26 0H190q-14 70-30 0H80q-12 56-26 0H10z', '#ff6b74'),
  [print('油漆未干', 52, C.white), 146, 56],
);
/**
 * Its box equals that of `freshPaint`, which it replaces once the paint is wiped off. The
 * remainders scatter the spots by fixed arithmetic, so the picture comes out the same every time.
 */
export const rust = mix(
  290,
  140,
  path('M10 50Q60 10 140 24T280 20V110Q200 140 140 116T10 124z', '#a8622a'),
  many(9, (i) =>
    oval(34 + i * 28, 56 + ((i * 37) % 50), 10 + (i % 3) * 5, 9 + (i % 2) * 6, i % 2 ? '#5a3018' : '#d9914a'),
  ),
);
const cell = mix(
  200,
  64,
  rect(2, 4, 180, 56, C.night, 10),
  rect(126, 4, 56, 56, C.amber, 10),
  rect(180, 20, 16, 24, C.silver, 4),
  [print('5号', 44, C.white), 66, 32],
);
/**
 * At 210 wide a cell is about 67 high, so centres 76 apart leave a small gap between the two.
 */
export const engine = mix(
  270,
  190,
  rect(4, 10, 262, 176, '#4a4658', 18),
  [cell, 135, 60, 210],
  [cell, 135, 136, 210],
  line('M28 60Q4 100 28 136', C.yellow, 8),
);
export const tyre = mix(
  230,
  230,
  oval(115, 115, 112, 112, '#453c4f'),
  oval(115, 115, 66, 66, C.silver),
  line('M115 56V174M58 98L172 134M58 134L172 98', C.steel, 12),
  oval(115, 115, 18, 18, C.yellow),
);
/**
 * The rim sits 41 lower than in `tyre`, but both drawings touch the ground at about 226, so the
 * car does not seem to float when one replaces the other.
 */
export const flatTyre = mix(
  230,
  230,
  path('M4 226Q0 190 30 170Q20 70 90 56L110 90L130 50Q210 70 200 170Q232 190 226 226z', '#453c4f'),
  oval(115, 156, 58, 56, C.silver),
  oval(115, 156, 16, 16, C.yellow),
);
/**
 * `high` is the upright radius, while the width stays 104 to each side. The centre is at 222 -
 * high, so the rim's lowest point stays at 222: 104 gives a round wheel around y 118, and 62 gives
 * a squashed one around y 160. Eight lines through the centre, about an eighth of pi apart, make
 * sixteen spokes.
 */
export const cycleWheel = (high: number) =>
  mix(
    230,
    230,
    line(
      many(
        8,
        (i) =>
          `M${115 + Math.cos(i * 0.393) * 104} ${222 - high + Math.sin(i * 0.393) * high}L${115 - Math.cos(i * 0.393) * 104} ${222 - high - Math.sin(i * 0.393) * high}`,
      ),
      C.silver,
      4,
    ),
    oval(115, 222 - high, 104, high, 'none', { stroke: C.yellow, 'stroke-width': 15 }),
    oval(115, 222 - high, 14, 14, C.steel),
  );
export const roofSign = mix(
  300,
  130,
  line('M60 100V128M240 100V128', C.steel, 10),
  rect(4, 4, 292, 104, C.yellow, 12),
  [print('车顶承重一吨\n欢迎上来踩', 42, C.wine), 150, 56],
);
export const brolly = mix(220, 210, path('M40 206l24-22l30 12l24-16l34 14l30-8l10 20z', '#2b2030'), [
  e('umbrella'),
  110,
  100,
  200,
  8,
]);
export const airbags = mix(
  190,
  170,
  [e('balloon', { '#f92f60': C.white }), 56, 76, 130, -14],
  [e('balloon'), 136, 76, 130, 12],
  rect(36, 112, 120, 54, C.white, 8),
  [print('气囊', 46, C.red), 96, 139],
);
export const radar = mix(
  190,
  240,
  [e('parrot'), 84, 160, 160],
  rect(60, 4, 126, 66, C.white, 24),
  path('M90 66l-6 24l30-24z', C.white),
  [print('倒倒', 48, C.red), 123, 37],
);

// ---- Signs
const hung = (color: string, words: string, ink: string) =>
  mix(600, 160, rect(4, 14, 592, 132, color, 16), [word(words, { size: 90, color: ink }), 300, 80]);
/**
 * The oak board is drawn first, so the tilted amber one hides part of it.
 */
export const grandSign = mix(
  600,
  160,
  rect(20, 40, 576, 118, C.oak, 8),
  [print('二手', 44, C.night), 520, 134],
  [hung(C.amber, '皇家名车馆', C.wine), 296, 62, 590, -2],
);
export const trueSign = hung(C.oak, '老王二手市场', C.night);
/**
 * The digits stand in two groups with a gap for the red decimal point. The mud covers exactly that
 * point, so 8800.00 reads as 880000 until the tag is wiped.
 */
export const tag = (smeared: boolean) =>
  mix(
    280,
    420,
    line('M140 160V400M80 408H200', C.steel, 16),
    rect(4, 4, 272, 160, C.butter, 14),
    rect(4, 4, 272, 58, C.rose, 14),
    [print('售价', 44, C.white), 140, 33],
    [word('8800', { size: 62, font: 'digits' }), 88, 112],
    [word('00', { size: 62, font: 'digits' }), 232, 112],
    smeared ? path('M156 112q20-26 36 0q22 20 0 36q-2 40-14 4q-36 6-22-40', MUD) : oval(179, 132, 12, 12, C.red),
  );

// ---- In front
export const heels = mix(220, 170, [e('high-heeled-shoe'), 76, 80, 150], [e('high-heeled-shoe'), 146, 96, 150]);
export const cloth = art(
  170,
  170,
  path('M14 14Q90-6 156 14L164 140L120 164L80 146L8 160z', C.yellow) + line('M14 50H158M12 116H160', C.orange, 10),
);
/**
 * Each folder is 46 high and lies 46 above the last, from y 212 up to 28, so they touch without
 * overlapping.
 */
export const files = mix(
  280,
  260,
  ...[C.blue, C.paper, C.jade, C.paper, C.violet].map((color, i) =>
    rect(8 + (i % 2) * 14, 212 - i * 46, 250, 46, color, 6),
  ),
  rect(60, 90, 160, 70, C.white, 6),
  [print('资料', 54), 140, 125],
  path('M230 236l48-14v36h-48z', C.red),
);
export const card = mix(
  200,
  150,
  rect(4, 4, 192, 142, C.red, 12),
  [word('刮刮乐', { size: 54, color: C.yellow }), 100, 44],
  rect(22, 84, 156, 46, C.silver, 8),
);
export const contract = paper('零利息\n分期', 180, 200, { size: 50 });
export const coupon = mix(
  480,
  240,
  rect(0, 0, 480, 240, C.butter, 14),
  [word('优惠券', { size: 64, color: C.wine }), 240, 62],
  [word('立减十万', { size: 104, color: C.red }), 240, 160],
);
/**
 * The coupon's centre is at y 310, which is 60 below the middle of the ticket. `ticketNode` in
 * prefab.ts uses the same offset, and `foil` has the same 480 by 240 box, so the foil covers the
 * coupon and nothing else.
 */
export const ticket = mix(
  600,
  500,
  rect(4, 4, 592, 492, C.red, 30),
  rect(20, 20, 560, 460, 'none', 20, { stroke: C.yellow, 'stroke-width': 6 }),
  [word('购车刮刮乐', { size: 84, color: C.yellow }), 300, 100],
  [coupon, 300, 310],
);
export const foil = mix(
  480,
  240,
  rect(0, 0, 480, 240, '#b9bcc8', 14),
  line(
    many(7, (i) => `M${20 + i * 60} 226l70-212`),
    light(0.25),
    14,
  ),
  [print('用手指刮开', 62, '#6d7080'), 240, 120],
);

export const cover = photo(
  '#2f3566',
  oval(150, 216, 170, 50, '#f4f0fb'),
  oval(116, 190, 20, 20, C.night),
  oval(184, 190, 20, 20, C.night),
  path('M20 190Q30 130 80 124Q110 70 170 76T240 130Q284 140 282 190z', C.violet),
  [e('ribbon'), 160, 84, 70],
  [wife, 60, 176, 96],
  [clerk, 240, 172, 100],
);
