/*
 * Draws the people, the yard and the finds of level 236 as constants for its prefab. `mix` takes a
 * width, a height and then layers from back to front, y running downwards; a layer is either
 * markup or an array of a picture, its centre, and mostly a width and a turn. The dolls are
 * defined once and varied with `as`, so the poster and the cover show the same people as the yard.
 * Finds reuse one another too: the reeking stocking is the plain one with fumes added.
 */
import {
  art,
  banknotes,
  C,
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
  rect,
  word,
} from '#art/kit/index.ts';

/**
 * Shared by the loose stocking, the legs and the strainer in the tea, so that all three are seen
 * to be the same stuff.
 */
const NYLON = '#3d3350';

/**
 * His everyday look. The poster and the cover take it and change the mood, the poster his arms as
 * well, so a change of hair or clothes here reaches them too.
 */
export const master = doll('grandpa', {
  hair: 'topknot',
  on: ['long', 'plaster'],
  wear: 'tang',
  colors: [C.white, C.navy, C.night],
  build: 'adult',
  mood: 'angry',
  arms: ['raise', 'give'],
});
/**
 * The cover gives him a bowl to carry and therefore other arms; clothes and build stay as they are
 * here.
 */
export const cook = doll('man', {
  hat: 'chef',
  wear: 'chef',
  build: 'slim',
  mood: 'wronged',
  arms: ['shrug', 'shrug'],
});
/**
 * Her legs in stockings are a separate picture laid over her, so they have to be moved along if
 * her build or size changes.
 */
export const wife = doll('woman', {
  hair: 'wavy',
  on: ['earrings'],
  wear: 'dress',
  colors: [C.orange, C.wine],
  build: 'tall',
  mood: 'sulky',
  arms: ['cross', 'cross'],
});

// ---- The yard behind the noodle shop, at sunset
export const yard = mix(
  1500,
  1800,
  ...['#8f78c4', '#d98fb4', '#ffb48a', '#ffd699'].map((color, i) => rect(0, i * 90, 1500, 400, color)),
  oval(640, 330, 130, 130, '#fff1c4'),
  path('M0 380V250H90V190H200V280H300V220H380V380zM860 380V260H960V200H1040V380z', '#9a6f9e'),
  rect(0, 380, 1500, 720, '#a9a6b8'),
  line(
    many(11, (r) => `M0 ${440 + r * 62}H1500${many(11, (i) => `M${i * 150 + (r % 2) * 75} ${440 + r * 62}v62`)}`),
    light(0.25),
    5,
  ),
  rect(0, 396, 1500, 40, dark(0.22)),
  rect(0, 340, 1500, 50, '#4f4a6b'),
  many(25, (i) => oval(30 + i * 60, 392, 28, 22, '#5f5a80')),
  rect(0, 1100, 1500, 700, '#dcbf9c'),
  line(
    `${many(9, (i) => `M${i * 190} 1100L${(i - 4) * 320 + 760} 1800`)}M0 1210H1500M0 1370H1500M0 1580H1500`,
    dark(0.1),
    6,
  ),
  rect(0, 1100, 1500, 30, dark(0.14)),
  path('M1500 1120H1430Q1450 600 1420 260Q1250 180 960 170V130Q1260 110 1430 170V0H1500z', C.walnut),
  ...[
    [1400, 40, 190],
    [1180, 20, 150],
    [980, 60, 110],
  ].map(
    ([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 0.6, '#4f9a52') + oval(x - 30, y - 20, r * 0.6, r * 0.3, light(0.14)),
  ),
  oval(1130, 1190, 150, 26, dark(0.2)),
  line('M1164 150V200', C.steel, 12),
  oval(1176, 226, 40, 40, C.steel),
  oval(1176, 226, 13, 13, C.night),
);
/**
 * Twelve strands hang from the rail, from x 300 to 454, with lengths of 300, 324 and 348 in turn
 * so that their ends are uneven. The left part of the rack stays empty: that is where the prefab
 * puts the two stockings.
 */
export const noodles = mix(
  520,
  560,
  line('M20 20H500M40 20V550M480 20V550', '#c9a24a', 16),
  line(
    many(12, (i) => `M${300 + i * 14} 20v${300 + (i % 3) * 24}`),
    '#fff4d6',
    9,
  ),
);
/**
 * The cracks are made for the same 220 square and drawn first, so the plaster covers their middle
 * and they stick out around it. The writing on top is what the level's hint refers to.
 */
export const patch = mix(
  220,
  220,
  cracks('#4a4660', 220).svg,
  path('M44 56Q110 14 180 56Q204 120 170 178Q100 206 46 168Q16 110 44 56', '#d9cfc0'),
  [word('没钱', { size: 60, font: 'brush', color: C.wine }), 110, 112],
);
/**
 * Later layers lie on top: the bowl covers the lower part of both bundles of notes, and the coin
 * lies over the bowl's edge.
 */
export const savings = mix(
  220,
  190,
  [banknotes(), 80, 66, 130, -20],
  [banknotes(), 140, 60, 130, 16],
  [e('steaming-bowl'), 110, 120, 140],
  [e('coin'), 180, 156, 60],
);

// ---- Stockings
export const stocking = art(
  110,
  230,
  path('M20 4H76V140Q80 160 100 180Q104 214 70 222Q34 226 30 190Q22 150 20 120z', NYLON) +
    rect(18, 4, 60, 24, C.rose, 6) +
    many(5, (i) => oval(40 + (i % 2) * 18, 52 + i * 28, 6, 6, light(0.6))),
);
/**
 * The colour of the dots is the one thing that tells the first pair from the second. The legs are
 * 34 wide and start at 42 and 84, which leaves a gap of 8 between them.
 */
export const onLegs = (dots: string) =>
  mix(
    160,
    150,
    ...[42, 84].map(
      (x) => rect(x, 62, 34, 62, NYLON, 12) + oval(x + 11, 78, 5, 5, dots) + oval(x + 22, 100, 5, 5, dots),
    ),
    [e('sparkles'), 136, 70, 48],
    [e('sparkles'), 22, 100, 40],
  );
/**
 * The stocking is 110 wide and centred at 80, so it ends at 135 and the fumes at 140 and 170 rise
 * beside it.
 */
export const reeking = mix(
  190,
  230,
  [stocking, 80, 115],
  line('M140 150q20-20 0-40t0-40M170 180q20-20 0-40t0-40', '#7d9b2f', 9),
);
/**
 * The label spans the bottle's full width, from 22 to 108, and the cap is painted over the neck.
 */
export const milk = mix(
  130,
  200,
  path('M44 30H86L108 76V184Q108 196 96 196H34Q22 196 22 184V76z', C.white),
  rect(40, 8, 50, 26, C.red, 8),
  rect(22, 92, 86, 76, C.jade),
  [print('AD\n钙', 32, C.white), 65, 130],
);
/**
 * The stocking is painted after the tea, so its tip at 150 is seen inside the cup, whose rim is at
 * 100. The rose band matches the one on the loose stocking.
 */
export const tea = mix(
  190,
  230,
  path('M30 100H160L146 224H44z', '#d9a066'),
  path('M30 100H160L157 124H33z', C.paper),
  path('M50 30H140Q130 110 96 150Q60 110 50 30', NYLON),
  oval(95, 30, 48, 14, C.rose),
  line('M140 28L186 12', C.steel, 9),
);

// ---- What he would rather hide
export const poster = mix(
  230,
  300,
  rect(4, 4, 222, 292, C.yellow, 6),
  [master.as({ on: ['long'], mood: 'proud', arms: ['fist', 'fist'] }), 115, 104, 130],
  rect(4, 186, 222, 110, C.red),
  [word('刀枪不入\n火热招生', { size: 48, color: C.white }), 115, 240],
);
/** On this he hangs. */
export const wire = art(294, 450, line('M6 416V6L288 364', C.night, 7));
/** What hauls him up. */
export const winch = mix(
  190,
  250,
  rect(40, 8, 146, 150, C.oak, 14),
  oval(116, 80, 62, 62, C.silver),
  oval(116, 80, 42, 42, 'none', { stroke: C.night, 'stroke-width': 16, 'stroke-dasharray': '10 4' }),
  line('M116 80L52 34H14', C.red, 16),
  oval(116, 80, 15, 15, C.night),
  rect(30, 160, 156, 84, C.paper, 8),
  [word('轻功', { size: 64, font: 'brush' }), 108, 202],
);
/**
 * `art` takes its markup as one string, hence the plus signs; the stalk comes last and covers the
 * point where the strips meet.
 */
export const peel = art(
  220,
  150,
  path('M110 20Q90 90 6 110Q60 140 104 104Q96 136 130 146Q150 120 134 98Q170 130 216 100Q140 84 128 20z', C.yellow) +
    path('M110 20L104 104L134 98L128 20z', '#ffe9a8') +
    rect(108, 4, 22, 22, C.walnut, 5),
);
/**
 * The lower biscuit is drawn first, then the one above it, and each has its cream 18 and 35 below
 * its top edge: at 148 and 165 for the lower. The bitten one on top is a path of its own.
 */
export const wafers = mix(
  230,
  190,
  ...[130, 74].map((y) => rect(6, y, 218, 52, '#d2694e', 6) + line(`M12 ${y + 18}H218M12 ${y + 35}H218`, C.butter, 7)),
  path('M6 18H150q-6 22 16 24q0 22 24 28H6z', '#d2694e'),
  [print('威化', 48, C.white), 76, 44],
);
/**
 * The flap's curve dips to y 55 in the middle (half of 90 plus a quarter of 20 from each end), so
 * the writing, centred at 126, is kept low.
 */
export const wages = mix(200, 220, rect(6, 6, 188, 208, C.red, 14), path('M6 20Q100 90 194 20V6H6z', C.wine), [
  print('徒弟\n飞一次\n50元', 48, C.butter),
  100,
  126,
]);
/**
 * The tally is kept in 正, a character of five strokes that stands for five: eight of them make
 * forty.
 */
export const slate = mix(
  240,
  230,
  line('M40 40L120 4L200 40', C.walnut, 6),
  rect(4, 36, 232, 190, C.oak, 10),
  rect(16, 48, 208, 166, '#2f4a44', 6),
  [print('大师欠面', 48, C.white), 120, 88],
  [print('正正正正\n正正正正', 42, C.butter), 120, 164],
);
/**
 * The three rings sit at heights 180, 128 and 76, and their x values are listed by hand because
 * the back of the blade is curved. The word on the blade says rubber, which is what gives the
 * sabre away.
 */
export const sabre = mix(
  210,
  360,
  line('M64 256V326', C.wine, 24),
  oval(64, 340, 16, 16, 'none', { stroke: C.amber, 'stroke-width': 8 }),
  path('M40 246Q4 190 40 140T50 50Q100 30 200 6Q196 90 150 120T116 190Q110 220 92 246z', '#e9eef7'),
  line('M40 246Q4 190 40 140T50 50', C.steel, 10),
  many(3, (i) => oval([26, 52, 56][i] ?? 0, 180 - i * 52, 13, 13, 'none', { stroke: C.amber, 'stroke-width': 6 })),
  rect(12, 238, 104, 22, C.amber, 10),
  [word('橡皮', { size: 48, font: 'text', color: C.rose, vertical: true }), 108, 104, 48, 20],
);
/**
 * The pin is put together as a picture of its own first, so that handles and roller tilt by the
 * same 6 degrees as one piece.
 */
export const pin = mix(
  260,
  150,
  [art(260, 56, rect(0, 18, 260, 20, C.walnut, 10) + rect(40, 2, 180, 52, C.oak, 18)), 130, 80, 250, -6],
  [e('anger-symbol'), 200, 40, 64],
);

/**
 * A small scene of its own, not a cut from the yard, though in the yard's colours. The ground
 * starts at 206 and the wall ends at 210, so no gap opens between them.
 */
export const cover = photo(
  '#ffb48a',
  rect(0, 100, 300, 110, '#a9a6b8'),
  rect(0, 90, 300, 18, '#4f4a6b'),
  rect(0, 206, 300, 60, '#dcbf9c'),
  [master.as({ mood: 'dizzy' }), 200, 150, 124, 24],
  [cook.as({ mood: 'surprised', arms: ['down', 'carry'], holds: { right: 'bowl' } }), 80, 160, 112],
);
