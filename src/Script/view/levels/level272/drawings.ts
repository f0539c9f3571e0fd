/*
 * Draws a barbecue stall at night, its people, and the tricks the owner would rather hide. Many
 * things come in an honest and a dishonest version, made by one function or on one canvas size, so
 * that the prefab can put both in the same place and swap them. Within a drawing later shapes
 * cover earlier ones, so the order of the arguments decides what is hidden behind what.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  land,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  pennant,
  photo,
  print,
  put,
  rect,
  wok,
  word,
} from '#art/kit/index.ts';

// ---- Who pays, and who cooks
export const cook = doll('uncle', {
  hair: 'messy',
  on: ['moustache'],
  wear: 'apron',
  colors: [C.red, C.white, C.navy],
  mood: 'smug',
  arms: ['hip', 'show'],
  holds: { right: 'fan' },
});
/**
 * Both guests sit, but no seat is drawn with them: the prefab puts a stool behind each and the
 * table in front.
 */
export const big = doll('man', {
  hair: 'crew',
  wear: 'tee',
  colors: [C.orange],
  build: 'stout',
  mood: 'surprised',
  posture: 'sit',
  arms: ['hip', 'shrug'],
});
export const slim = doll('woman', {
  hair: 'ponytail',
  wear: 'dress',
  colors: [C.jade],
  mood: 'suspicious',
  posture: 'sit',
  arms: ['point', 'hip'],
});
/**
 * Derived from the cook, so a change to his clothes or arms shows up in the glass as well.
 */
export const devil = cook.as({ hat: 'horns', mood: 'greedy' });

// ---- What he would rather hide
const board = (text: string, color: string, grease = '') =>
  mix(
    420,
    130,
    rect(4, 4, 412, 122, color, 16),
    rect(16, 16, 388, 98, 'none', 10, { stroke: C.yellow, 'stroke-width': 5 }),
    [word(text, { size: 84, color: C.yellow }), 210, 66],
    grease,
  );
/**
 * Nine see-through stains in three rows, under which the lettering can still be read. For i = 5
 * the middle is at 255, 100 and the radii are 37 and 28. The lowest edge is 128, just inside the
 * board's height of 130.
 */
const grease = many(9, (i) =>
  oval(40 + i * 43, 24 + (i % 3) * 38, 30 + (i % 4) * 7, 16 + (i % 3) * 6, 'rgba(96,70,30,0.38)'),
);
/**
 * Has the same 260 by 210 canvas as cleanPot, because the prefab lays one over the other at a
 * single size.
 */
export const dirtyPot = mix(
  260,
  210,
  [wok(), 130, 120, 250],
  path('M40 110Q60 60 120 84Q180 54 210 104Q200 140 120 138Q50 140 40 110', '#5b6b2a'),
  oval(90, 104, 16, 10, '#86a03a'),
  oval(150, 98, 20, 12, '#86a03a'),
  [e('fly'), 70, 50, 50],
  [e('fly'), 190, 40, 44, 20],
  line('M110 60q-12-14 0-28M140 56q12-14 0-28', '#8aa33a', 7),
);
/**
 * What is passed as inside is drawn over the red filling but under the lid and the label, so it
 * can never cover the name.
 */
export const jar = (label: string, inside: string) =>
  art(
    150,
    200,
    rect(16, 40, 118, 154, '#d9eef7', 20) +
      rect(24, 86, 102, 100, C.red, 12) +
      inside +
      rect(24, 12, 102, 34, C.walnut, 8) +
      rect(24, 112, 102, 56, C.white, 6) +
      put(print(label, 46), 75, 140),
  );
/**
 * With drain set, a grating with three slots is laid over the lower right corner. The outline
 * stays the same, so the bottle seen through the glass covers the plain one.
 */
export const oil = (label: string, color: string, drain = false) =>
  mix(
    170,
    220,
    rect(20, 50, 130, 164, color, 20),
    rect(58, 14, 54, 44, C.walnut, 8),
    rect(30, 100, 110, 70, C.white, 8),
    [word(label, { size: 51, color: C.wine }), 85, 136],
    drain ? oval(120, 190, 40, 24, C.steel) + line('M92 182H148M88 190H152M92 198H148', C.night, 5) : '',
  );
/**
 * The pipe climbs out of the mug, bends over at y 30 and ends at 196, 60, right above the second
 * droplet.
 */
export const beer = mix(
  230,
  240,
  [e('beer-mug'), 90, 140, 170],
  line('M150 110Q150 30 196 30V60', C.steel, 16),
  rect(176, 12, 44, 20, C.blue, 6),
  [e('droplet'), 152, 88, 36],
  [e('droplet'), 196, 84, 36],
);
/**
 * The seven sticks start 12 apart at the bottom and end 20 apart at the top, which fans them out.
 * They reach down to y 120, and the cup, drawn afterwards from y 96, hides their lower ends.
 */
export const sticks = mix(
  190,
  230,
  line(
    many(7, (i) => `M${60 + i * 12} 120L${34 + i * 20} 16`),
    C.oak,
    8,
  ),
  rect(30, 96, 130, 128, C.steel, 12),
  rect(34, 126, 122, 68, C.white, 8),
  [print('三手', 58), 95, 160],
);
/**
 * The pennant fills the whole canvas, so its svg goes in without a position. The words are added
 * separately because they need two sizes.
 */
export const banner = mix(
  200,
  300,
  pennant('', C.red, { w: 200, h: 300 }).svg,
  [word('良心\n商家', { size: 74, color: C.yellow }), 100, 113],
  [word('妈妈赠', { size: 50, color: C.yellow }), 100, 219],
);
/**
 * The second argument of the note swaps its near-black for yellow.
 */
export const speaker = mix(
  190,
  260,
  rect(6, 6, 178, 248, C.rose, 16),
  oval(95, 62, 40, 40, C.night),
  oval(95, 62, 16, 16, C.silver),
  oval(95, 180, 62, 62, C.night),
  oval(95, 180, 28, 28, C.silver),
  [e('musical-note', { '#212121': C.yellow }), 168, 20, 56],
);
/**
 * A T in the path mirrors the last control point, which keeps the hem smooth: after 60, 10 and the
 * point 100, 26 the next one is 140, 42.
 */
export const cloth = art(
  190,
  140,
  path('M20 30Q60 10 100 26T176 24Q160 70 178 116Q120 130 80 114T14 120Q30 70 20 30', C.mint) +
    line('M40 50Q90 40 150 50M40 86Q90 76 150 88', light(0.7), 8),
);
/**
 * Grease is handed to board as its last layer and so lies over the letters. The text differs from
 * the wiped board too: wiping reveals another name, not just a cleaner one.
 */
export const greasy = board('良心烧烤', '#b5372c', grease);
export const wiped = board('坑人烧烤', C.red);
export const cleanPot = mix(
  260,
  210,
  [wok(), 130, 150, 250],
  oval(106, 112, 96, 26, C.silver),
  oval(106, 84, 16, 12, C.walnut),
  [word('天天刷', { size: 50, color: C.white }), 106, 164],
);
/**
 * Needle and reading stand outside the choice, so the scale shows 2斤 with the meat on it and also
 * without, when the magnet can be seen under the tray.
 */
export const scale = (trick: boolean) =>
  mix(
    230,
    250,
    rect(40, 120, 150, 126, C.blue, 14),
    rect(106, 70, 18, 56, C.steel),
    rect(10, 60, 210, 18, C.silver, 8),
    trick ? [e('magnet'), 186, 112, 84, 180] : [e('cut-of-meat'), 115, 34, 76],
    oval(115, 183, 60, 60, C.white),
    line('M115 164L146 144', C.red, 7),
    [print('2斤', 54), 115, 197],
  );
/**
 * Sticks stand at x 44, 90, 136 and 182, and each piece is 32 wide and begins 16 to the left of
 * its stick, which centres it. The label comes last and covers the stick ends, which reach to 170
 * while it begins at 156.
 */
export const skewers = (label: string, duck = false) =>
  mix(
    230,
    230,
    many(
      4,
      (i) =>
        line(`M${44 + i * 46} 6V170`, C.oak, 7) +
        many(4, (k) => rect(28 + i * 46, 22 + k * 28, 32, 24, k % 2 ? '#c0653a' : '#8f3f22', 7)),
    ),
    duck ? [e('duck'), 116, 84, 160] : '',
    rect(14, 156, 202, 70, C.yellow, 10),
    [word(label, { size: 54, color: C.wine }), 115, 191],
  );
/**
 * Date and colour are all that tells fresh wings from old ones, so both versions line up when the
 * glass passes over them.
 */
export const wings = (date: string, color: string) =>
  mix(
    240,
    180,
    [e('poultry-leg'), 76, 60, 110],
    [e('poultry-leg'), 164, 60, 110, 0, true],
    rect(8, 90, 224, 86, '#dfe7f2', 14),
    rect(24, 102, 192, 62, color, 8),
    [print(date, 48, C.white), 120, 133],
  );
/**
 * The jar is 200 high and centred at y 130, so it starts at 30 and its lid lies between 42 and 76.
 * The cockroach at y 64 therefore sits on the lid.
 */
export const taster = mix(150, 230, [jar('辣椒', ''), 75, 130, 150], [e('cockroach'), 80, 64, 120, 30]);
export const foot = mix(
  260,
  190,
  [e('foot-light'), 150, 110, 160],
  [e('pinching-hand-light'), 70, 70, 110, 60],
  line('M196 40q-10-16 4-30M224 54q6-18 22-20', '#8aa33a', 7),
);
/**
 * The sheet is 150 high around y 76 and ends at 151, so the wooden foot from 146 overlaps it and
 * leaves no gap.
 */
export const menu = mix(
  240,
  170,
  [paper('肉串10元\n竹签800元', 240, 150, { size: 44 }), 120, 76],
  rect(50, 146, 140, 22, C.walnut, 8),
);
/**
 * The tissue reaches down to 64 and the box starts at 56, so it seems to stick out of the box. The
 * printed 600 repeats the clue's number in the data and has to be changed with it.
 */
export const tissues = mix(
  200,
  160,
  path('M60 64Q70 10 110 14Q150 4 144 64z', C.white),
  rect(0, 56, 200, 100, C.sky, 14),
  [print('碰就+600', 43, C.wine), 100, 108],
);
/**
 * The bowl is drawn over the nuts so that they lie in it. The 800 on its label is the clue's
 * number from the data.
 */
export const nuts = mix(
  200,
  150,
  [e('peanuts'), 76, 44, 80],
  [e('peanuts'), 128, 48, 70, 40],
  path('M6 64H194Q184 146 100 146T6 64', C.paper),
  rect(0, 74, 200, 52, C.white, 8),
  [print('动就+800', 43, C.wine), 100, 100],
);

// ---- The stall at night
export const stall = mix(
  1500,
  1800,
  land({ edge: 1010, far: 'city', sky: '#4a3f86', ground: '#8e86a8', floor: 'slabs', clouds: 0 }).svg,
  rect(0, 0, 1500, 1010, 'rgba(50,27,65,0.45)'),
  rect(24, 100, 800, 910, '#e9b872'),
  line(
    many(8, (i) => `M${24 + i * 100} 100V1010`),
    dark(0.1),
    5,
  ),
  rect(810, 100, 28, 940, C.walnut),
  rect(1466, 100, 28, 940, C.walnut),
  many(
    10,
    (i) => rect(i * 150, 0, 150, 90, i % 2 ? C.paper : C.red) + oval(i * 150 + 75, 90, 75, 44, i % 2 ? C.paper : C.red),
  ),
  line('M838 150Q1150 300 1470 150', C.night, 6),
  many(7, (i) =>
    oval(910 + i * 81, 200 + 46 * Math.sin((i * Math.PI) / 6), 16, 20, [C.yellow, C.rose, C.sky][i % 3] ?? C.yellow),
  ),
  rect(24, 590, 790, 24, C.wood, 8),
  rect(24, 900, 790, 250, '#7d5a4a'),
  rect(330, 930, 460, 200, '#4a3238', 8),
  rect(10, 870, 820, 40, C.silver, 10),
  [word('童叟\n无欺', { size: 84, color: C.butter, font: 'brush' }), 176, 1030],
);
/**
 * Coals and skewers end before x 352, which leaves the right end of the 560 wide grill bare.
 */
export const grill = mix(
  560,
  250,
  line('M50 130L30 244M510 130L530 244', C.steel, 14),
  rect(10, 60, 540, 90, '#4b4658', 12),
  rect(22, 58, 330, 22, C.orange, 8),
  many(7, (i) => oval(46 + i * 46, 70, 16, 8, i % 2 ? C.yellow : C.red)),
  many(
    5,
    (i) =>
      line(`M${62 + i * 62} 14V96`, C.oak, 7) +
      many(3, (k) => rect(47 + i * 62, 20 + k * 20, 30, 17, k % 2 ? '#c0653a' : '#8f3f22', 6)),
  ),
);
export const dish = mix(
  260,
  170,
  [e('fried-shrimp'), 96, 70, 90],
  [e('meat-on-bone'), 164, 70, 100],
  path('M20 96H240Q220 168 130 168T20 96', C.paper),
);
/**
 * The remainders scatter 34 flakes without chance, so the picture is the same each time. For i = 5
 * the flake lies at 125, 25 with radii 11 and 8. Built on dish.svg and its canvas, it covers the
 * plain dish exactly.
 */
export const snowed = mix(
  260,
  170,
  dish.svg,
  many(34, (i) => oval(40 + ((i * 53) % 180), 22 + ((i * 31) % 76), 7 + (i % 3) * 2, 6 + (i % 2) * 2, C.white)),
);
export const flake = art(20, 20, oval(10, 10, 9, 9, C.white));
/**
 * The legs start at y 250, behind the front edge that is drawn over them from 240 to 274.
 */
export const table = art(
  860,
  360,
  line('M170 250L130 360M690 250L730 360', C.steel, 22) +
    path('M70 0H790L856 250H4z', '#3f9bd8') +
    rect(2, 240, 856, 34, '#2c7ab3', 12),
);
/**
 * The slots begin at 18 and the last one ends at 172, which leaves 18 on the right as well.
 */
export const crate = art(
  190,
  110,
  rect(0, 0, 190, 110, C.jade, 8) + many(4, (i) => rect(18 + i * 42, 24, 28, 62, dark(0.25), 6)),
);
/**
 * A small plain tile is enough, since the prefab stretches it over the whole stall.
 */
export const tint = art(20, 20, rect(0, 0, 20, 20, '#e8f6ff'));
/**
 * The 8888 on the sheet is plain text and does not follow owes in the data.
 */
export const cover = photo(
  '#4a3f86',
  many(
    6,
    (i) => rect(i * 50, 0, 50, 44, i % 2 ? C.paper : C.red) + oval(i * 50 + 25, 44, 25, 14, i % 2 ? C.paper : C.red),
  ),
  [cook, 200, 156, 130],
  [grill, 200, 226, 160],
  [
    big.as({
      mood: 'terrified',
      arms: ['cheeks', 'raise'],
      holds: { right: [paper('8888', 150, 200, { size: 52, color: C.red }), 100, 0, 0.5, 0.95] },
    }),
    70,
    186,
    116,
  ],
);
