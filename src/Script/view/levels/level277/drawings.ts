/*
 * Draws the people, the block of flats at dusk and the things that come to light around it. Large
 * scenes use centred, whose origin is the middle of the canvas, while smaller items count from
 * their top left corner. The agent's bust goes into both framed pictures, and the black one of
 * those into both newspapers, so a change to her carries through them. Layers are painted in the
 * order given, which is how things come to stand in, on or behind others.
 */
import {
  bush,
  bust,
  C,
  centred,
  dark,
  doll,
  emoji as e,
  grave,
  light,
  line,
  lit,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  SKINS,
  securityCamera,
  sign,
  spiritTablet,
  tag,
  wisp,
  word,
} from '#art/kit/index.ts';

// ---- Who is about
export const agent = doll('woman', {
  hair: 'bob',
  wear: 'blazer',
  colors: [C.wine],
  mood: 'happy',
  arms: ['hip', 'show'],
  holds: { right: 'paper' },
});
/**
 * Options, not a drawing: skin and mood alone, so a doll that is given them keeps its hair and
 * clothes.
 */
export const dead = { skin: SKINS.ghost, mood: 'haunting' } as const;
export const tenant = doll('man', { hair: 'messy', wear: 'pajamas', mood: 'scared', arms: ['shrug', 'shrug'] });
export const doctor = doll('grandpa', { wear: 'doctor', on: ['glasses'], mood: 'sleepy', arms: ['behind', 'behind'] });
/**
 * The two black bands cross the upper corners and come last, so that they lie over frame and
 * photograph alike.
 */
export const portrait = mix(
  200,
  240,
  rect(0, 0, 200, 240, C.night, 6),
  rect(14, 14, 172, 212, C.silver),
  [lit(bust(agent), 'mourning'), 100, 130, 170],
  line('M10 60L60 10M190 60L140 10', C.night, 18),
);
/**
 * Same canvas, frame and inset as the portrait, with the same bust in it, so the two match in
 * outline.
 */
export const starOfMonth = mix(
  200,
  240,
  rect(0, 0, 200, 240, C.amber, 6),
  rect(14, 14, 172, 212, C.blush),
  [bust(agent), 100, 110, 160],
  [tag('销冠', C.red), 100, 204, 110],
);

// ---- The block at dusk
const pane = (x: number, y: number, curtain: string) =>
  rect(x - 120, y - 105, 240, 210, C.paper, 8) +
  rect(x - 106, y - 91, 212, 182, '#3a3566') +
  path(`M${x - 106} ${y - 91}h100q-10 120-70 182h-30zM${x + 106} ${y - 91}h-100q10 120 70 182h30z`, curtain) +
  rect(x - 134, y + 100, 268, 18, '#8a7f9e', 6);
/**
 * The six windows stand in three columns at -330, 0 and 330 and two rows at -600 and -320. Window
 * 5 gets 330, -320 and, with four colours to share, the second one again. The glint and the
 * sparkles are placed by hand on that window and have to move with it. The fallback colour is
 * there for the type checker, as the remainder stays within the list.
 */
const buildings = centred(
  1500,
  2100,
  rect(-900, -420, 350, 620, '#3d3468'),
  rect(560, -520, 340, 720, '#3d3468'),
  rect(-520, -760, 1040, 960, '#c9bfd4'),
  rect(440, -760, 80, 960, dark(0.12)),
  rect(-550, -790, 1100, 44, '#6d6288', 8),
  [word('长眠公馆', { size: 110, color: C.yellow, edge: [C.wine, 8] }), 130, -860],
  line('M-440 -800v-30M-300 -800v-30', C.steel, 14),
  rect(-470, -990, 200, 170, C.silver, 30),
  [word('直饮水', { size: 54, color: C.blue }), -370, -905],
  many(6, (i) =>
    pane(
      ((i % 3) - 1) * 330,
      -600 + Math.floor(i / 3) * 280,
      [C.wine, '#5f8f86', '#8a6bb0', '#b98a4a'][i % 4] ?? C.wine,
    ),
  ),
  line('M270 -430L330 -290M310 -410L344 -330', light(0.7), 12),
  [e('sparkles'), 400, -380, 80],
  rect(-150, -130, 300, 330, '#6d6288', 10),
  rect(-124, -60, 248, 260, C.silver),
  line('M0 -60V200', C.steel, 6),
  [word('电梯', { size: 52, color: C.butter }), 0, -96],
  line('M-640 220V-300', C.night, 18),
  oval(-640, -350, 62, 70, '#c9f3ff'),
  path('M-712 -400H-568L-640 -460z', C.night),
  rect(470, -30, 250, 380, C.mist, 8),
  rect(500, 10, 190, 170, '#3a3566', 8),
  rect(450, -70, 290, 50, C.navy, 10),
  [word('保安亭', { size: 56, color: C.navy }), 595, 260],
);
/**
 * The building is scaled by 1290 / 1500 = 0.86. Its foot at 200 thus comes to 172, and the shift
 * of 28 sets it on the ground line at 200; a new width needs a new shift. The sky bands are 700
 * high but start 260 apart, so each covers most of the one before.
 */
export const block = centred(
  1500,
  2100,
  ...['#352c66', '#4d3a7c', '#7a4a88', '#b2608a'].map((color, i) => rect(-750, -1050 + i * 260, 1500, 700, color)),
  oval(590, -900, 84, 84, '#ffd9a8'),
  [e('bat'), 520, -860, 100],
  rect(-750, 200, 1500, 850, '#6f6890'),
  rect(-750, 190, 1500, 24, '#958db3'),
  path('M-150 214H150L330 1050H-330z', '#8b84aa'),
  line(
    many(6, (i) => `M${-160 - i * 28} ${270 + i * 140}H${160 + i * 28}`),
    dark(0.12),
    6,
  ),
  many(12, (i) => {
    // Multiplying and taking the remainder scatters the pieces yet gives the same places on every
    // run. Piece 4 gets 1676 % 1300 - 650 = -274 and 270 + 212 % 150 = 332, so they stay within
    // -650 to 649 across and 270 to 419 down.
    const [x, y] = [((i * 419) % 1300) - 650, 270 + ((i * 53) % 150)];
    // The square hole is painted in the colour of the ground, so it must follow if that colour
    // changes.
    return oval(x, y, 26, 13, '#e6dcb4') + rect(x - 7, y - 4, 14, 8, '#6f6890');
  }),
  many(4, (i) => oval(i * 400 - 600, 300 + (i % 2) * 70, 260, 34, light(0.1))),
  [buildings, 0, 28, 1290],
);
export const shrub = bush('#4f9a62', C.white);
export const letterbox = mix(180, 200, rect(0, 20, 180, 180, C.jade, 14), rect(30, 50, 120, 16, C.night, 6), [
  word('意见箱', { size: 52, color: C.white }),
  90,
  130,
]);
/**
 * The newspaper is the bottom layer and reaches down to about 116, while the rim starts at 68, so
 * only its upper part shows above the bin.
 */
export const bin = mix(
  190,
  230,
  [e('rolled-up-newspaper'), 100, 56, 120],
  path('M20 80H170L150 228H40z', '#4f7f78'),
  rect(8, 68, 174, 26, '#3c6660', 8),
  [e('recycling-symbol'), 95, 160, 80],
);

// ---- What lies open
export const pool = mix(
  260,
  250,
  [sign('业主泳池', C.blue), 130, 100, 220],
  path('M20 170H240L206 246H54z', C.pink),
  oval(130, 172, 114, 24, C.white),
  oval(130, 174, 98, 16, C.sky),
  [e('duck'), 180, 150, 64],
);
/**
 * Built upwards: the camera carries the nest, and the bird sits over both.
 */
export const nest = mix(
  210,
  190,
  [securityCamera(), 105, 130, 190],
  [e('nest-with-eggs'), 110, 66, 110],
  [e('bird'), 150, 36, 76],
);
export const parking = mix(260, 150, path('M40 6H220L254 144H6z', '#5a547c', { stroke: C.yellow, 'stroke-width': 8 }), [
  word('车位\n看也收费', { size: 50, color: C.yellow }),
  130,
  76,
]);

// ---- What the glass shows
export const neighbours = mix(
  230,
  200,
  [spiritTablet('老张'), 60, 104, 90],
  [spiritTablet('老李'), 170, 104, 90],
  [e('mahjong-red-dragon'), 115, 160, 70],
);
/**
 * The granny is made on the spot, since no other drawing here needs her.
 */
export const soup = mix(
  220,
  210,
  [bust(doll('granny', { skin: SKINS.ghost, mood: 'evil' })), 80, 76, 130],
  [e('pot-of-food'), 160, 110, 100],
  [tag('孟婆汤', C.plum), 110, 178, 160],
);
export const watchman = bust(doll('jiangshi', { wear: 'guard' }));
export const lowest = mix(
  200,
  210,
  rect(0, 0, 200, 210, C.night, 16),
  [word('-18', { size: 96, color: C.red, font: 'digits' }), 100, 60],
  path('M50 116H150L100 176z', C.red),
  [e('fire'), 34, 176, 60],
  [e('fire'), 166, 176, 60],
);
/**
 * The bust goes in as plain markup, at its own size and corner, instead of being centred and
 * scaled. The line below is fitted to that size.
 */
export const cleaner = mix(
  220,
  250,
  bust(doll('ghost', { hat: 'scarf' })).svg,
  line('M110 180Q104 236 150 228T196 170', C.rose, 24),
  [e('bubbles'), 190, 130, 60],
);
export const mound = mix(220, 210, [grave('业主'), 110, 110, 210], [e('herb'), 176, 70, 80]);
export const lamp = wisp();
/**
 * The letter lies over the flame, and the bowl covers the foot of both, so it seems to burn
 * inside.
 */
export const brazier = mix(
  200,
  210,
  [e('fire'), 100, 86, 150],
  [e('envelope'), 100, 90, 80, -20],
  path('M10 140H190L160 206H40z', C.steel),
);
/**
 * The small paper to be spotted: grey strokes stand for the text, and the portrait is the one on
 * the full page below.
 */
export const newspaper = mix(
  210,
  190,
  rect(0, 0, 210, 190, C.paper, 6),
  [word('晚报', { size: 54, color: C.red }), 105, 38],
  [portrait, 56, 126, 84],
  line('M116 90H194M116 120H194M116 150H176', C.steel, 9),
);
/**
 * The page to be read: it says the estate was built on a burial ground and its best seller died
 * while chasing payments, yet clocked in the next day.
 */
export const news = mix(
  500,
  560,
  rect(0, 0, 500, 560, C.paper, 6),
  [word('城南晚报', { size: 54, color: C.red, font: 'brush' }), 190, 50],
  [print('三年前', 28), 420, 58],
  line('M24 94H476', C.ink, 4),
  [word('楼盘建在乱葬岗\n销冠催费时猝死', { size: 56, gap: 0.25 }), 250, 180],
  [portrait, 130, 404, 200],
  [print('同事称：\n她第二天\n照常打了卡。', 34, C.ink, { gap: 0.5 }), 366, 400],
);
/**
 * With three columns, odd and even numbers alternate along rows and down columns, so skulls and
 * ghosts form a chequered pattern. Here put returns markup that can be joined to its tile with a
 * plus sign, which a layer in brackets cannot. The tenant is redrawn with another mood and other
 * arms.
 */
export const ending = mix(
  540,
  520,
  rect(0, 0, 540, 520, '#1d1830', 30),
  many(
    6,
    (i) =>
      rect(40 + (i % 3) * 160, 40 + Math.floor(i / 3) * 150, 140, 130, '#27524a', 8) +
      put(e(i % 2 ? 'ghost' : 'skull'), 110 + (i % 3) * 160, 110 + Math.floor(i / 3) * 150, 96),
  ),
  [tenant.as({ mood: 'terrified', arms: ['cheeks', 'cheeks'] }), 270, 380, 170],
  [e('ballot-box-with-ballot'), 430, 440, 120],
);
/**
 * Window 4 falls in the middle of the lower row, at 130, 96, and is the only one lit. The two
 * people come last, in front of the house.
 */
export const cover = photo(
  '#4d3a7c',
  rect(60, 30, 180, 220, '#c9bfd4'),
  many(6, (i) => rect(76 + (i % 3) * 54, 46 + Math.floor(i / 3) * 50, 40, 36, i === 4 ? C.yellow : '#3a3566')),
  [agent, 76, 176, 104],
  [tenant, 226, 176, 104],
);
