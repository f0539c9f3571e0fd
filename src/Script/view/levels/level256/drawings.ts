/*
 * Draws the hillside graveyard, the people in it, the goods on show with what lies behind them,
 * and the papers and screens to be read. Drawings that belong together share one size, so that one
 * can take the other's place without shifting. Small helpers such as plan, stele, scroll and
 * terrace draw the common frame and take the differing parts as arguments. Shapes are painted in
 * the order given, the later over the earlier.
 */
import {
  type Art,
  art,
  C,
  cracks,
  dark,
  doll,
  emoji as e,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  pine,
  print,
  put,
  rect,
  splash,
  throne,
  word,
} from '#art/kit/index.ts';

/**
 * The gilt of roofs, the gate's lettering, the casket and the toad.
 */
const GOLD = '#f2b632';
/**
 * The small headstones on the far slope and the foot of the stele share this grey.
 */
const STONE = '#b6b3c4';

export const seller = doll('uncle', {
  hair: 'combover',
  on: ['square'],
  wear: 'suit',
  colors: [C.night, C.yellow],
  mood: 'greedy',
  arms: ['show', 'hip'],
});
export const wife = doll('aunt', { hair: 'perm', wear: 'flowery', mood: 'suspicious', arms: ['hip', 'point'] });

// ---- A hill in terraces, below its gate
const terrace = (y: number, green: string) =>
  rect(0, y, 1500, 70, '#cfc8d8') +
  line(
    many(11, (i) => `M${60 + i * 140} ${y + 8}v54`),
    dark(0.12),
    6,
  ) +
  rect(0, y - 10, 1500, 20, '#e6e1ec') +
  rect(0, y + 70, 1500, 1000, green) +
  rect(0, y + 70, 1500, 18, dark(0.1));
/**
 * Painted from far to near. The 14 headstones stand in two rows of seven, the second shifted by
 * 30: i = 9 lands at (1180, 366). The gate's posts end at y 850, just where the rail of the first
 * terrace begins. A terrace fills 1000 units of ground below itself, so the one at 1270 has to
 * follow the one at 860 or it would be buried under it.
 */
export const hill = art(
  1500,
  1800,
  rect(0, 0, 1500, 700, '#bfe6ff') +
    put(e('cloud'), 1290, 120, 190) +
    put(e('cloud'), 520, 110, 130) +
    path('M0 330Q240 280 500 340T1040 250T1500 300V900H0z', '#a9dba0') +
    many(14, (i) =>
      rect(1010 + (i % 7) * 70 + Math.floor(i / 7) * 30, 300 + Math.floor(i / 7) * 66, 34, 46, STONE, 14),
    ) +
    oval(250, 384, 210, 40, '#efe6d8') +
    path('M0 600Q750 440 1500 600V1000H0z', '#8fcf83') +
    put(pine(), 70, 470, 170) +
    put(pine(), 1440, 500, 170) +
    path('M700 520H800L900 860H600z', '#efe6d8') +
    rect(452, 360, 56, 490, '#b8342c') +
    rect(992, 360, 56, 490, '#b8342c') +
    path('M360 330Q440 310 470 230H1030Q1060 310 1140 330z', '#565a72') +
    rect(430, 326, 640, 110, '#b8342c', 8) +
    rect(530, 336, 440, 90, C.night, 8) +
    put(word('人生后花园', { size: 76, font: 'brush', color: GOLD }), 750, 381) +
    terrace(860, '#9ad58a') +
    terrace(1270, '#e6dccb') +
    line(`M0 1520H1500M0 1680H1500${many(6, (i) => `M${150 + i * 240} 1360L${i * 300} 1800`)}`, dark(0.07), 6),
);
/**
 * The top board comes last and is 10 units wider than the body on either side.
 */
export const counter = art(
  760,
  230,
  rect(10, 20, 740, 210, C.wood, 10) + rect(34, 44, 692, 162, '#5a3a34', 8) + rect(0, 0, 760, 34, C.oak, 12),
);

// ---- What he shows, and what is behind it
export const washroom = mix(
  260,
  330,
  rect(20, 70, 220, 256, C.paper),
  path('M0 84L130 4L260 84z', GOLD),
  rect(76, 176, 108, 150, C.wood, 12),
  oval(164, 256, 8, 8, GOLD),
  [print('独立卫浴', 50, C.wine), 130, 128],
  line('M20 290l30-14l-8-30M240 200l-24 16l10 26', dark(0.3), 5),
);
/**
 * Same 260 by 330 as the washroom above, whose real face this is.
 */
export const potty = mix(
  260,
  330,
  line('M30 324V120M230 324V120', C.oak, 14),
  path('M76 200Q30 280 90 322H170Q230 280 184 200z', C.paper),
  oval(130, 196, 84, 24, C.red),
  oval(130, 196, 62, 14, C.wine),
  [word('囍', { size: 70, color: C.red }), 130, 268],
  [e('fly'), 170, 110, 76],
  line('M90 150q-20-20 0-40t0-40', '#7d9b2f', 8),
);
/**
 * A board on two legs. Whatever is passed in lands on top of the white sheet, in the board's own
 * units.
 */
const plan = (...on: string[]): Art =>
  mix(
    280,
    320,
    line('M50 260V316M230 260V316', C.walnut, 16),
    rect(2, 2, 276, 264, C.navy, 12),
    rect(16, 16, 248, 236, C.white, 6),
    ...on,
  );
/**
 * Dirt centred on (x, y): a thick zigzag that folds back on itself, with a cobweb at the upper
 * right. With its stroke it reaches from about y - 69 to y + 61.
 */
const grime = (x: number, y: number) =>
  line(`M${x - 70} ${y - 34}l130-12l-136 48l146-14l-136 50l124-8`, '#8b7a66', 46, { opacity: 0.92 }) +
  put(e('spider-web'), x + 44, y - 30, 90);
/**
 * The dirt around y 170 covers roughly 101 to 231 and leaves the heading at 60 readable.
 */
export const dirtyPlan = plan(put(print('超大户型', 56, C.wine), 140, 60), grime(140, 170));
/**
 * What the dirt hid. The buyer's green corner is 48 by 48 on a floor of 228 by 216, less than 5 %
 * of it, which is even meaner than the 90 % in the lettering.
 */
export const truePlan = plan(
  rect(26, 26, 228, 216, C.blush),
  rect(206, 194, 48, 48, C.jade),
  put(print('公摊\n90%', 72, C.wine), 124, 122),
  put(print('你', 38, C.white), 230, 218),
);
/**
 * The first slab has round corners of 70; the second squares off its lower half, and the foot
 * overlaps both.
 */
const stele = (...on: string[]): Art =>
  mix(
    230,
    330,
    rect(22, 4, 186, 300, '#8f8aa5', 70),
    rect(22, 150, 186, 150, '#8f8aa5'),
    rect(2, 286, 226, 42, STONE, 8),
    ...on,
  );
export const dirtyStele = stele(put(print('样板碑', 52, C.white), 115, 76), grime(115, 196));
/**
 * The fixed x of 115 is the middle of the stele's 230 units, so a bill fits that frame and no
 * wider one.
 */
const bill = (text: string, color: string, y: number, turn: number) =>
  put(mix(200, 72, rect(0, 0, 200, 72, color, 4), [print(text, 48), 100, 36]), 115, y, 200, turn);
/**
 * The bills are 72 high and sit 82 and 84 apart, so they cover the stone almost without
 * overlapping, in spite of their tilt.
 */
export const plastered = stele(
  bill('开锁', C.white, 74, -8),
  bill('通下水道', C.yellow, 156, 5),
  bill('高价回收', C.blush, 240, -4),
);
export const casket = mix(
  220,
  200,
  rect(20, 60, 180, 134, C.oak, 8),
  path('M2 70L40 20H180L218 70z', GOLD),
  [print('金丝楠', 50, C.white), 110, 128],
  line('M150 72l-14 22l18 10M40 194l14-28', C.night, 5),
);
/**
 * Same 220 by 200 as the casket, with a lid leaning open at the back. The leg is drawn before the
 * box, which hides its lower part.
 */
export const lunchbox = mix(
  220,
  200,
  path('M16 90L40 10H200L204 90z', '#e4eaf4'),
  oval(100, 98, 76, 30, C.white),
  [e('poultry-leg'), 146, 76, 84],
  path('M6 100H214L194 196H26z', C.white),
  rect(2, 96, 216, 16, C.silver, 8),
  [print('盒饭', 56, C.red), 110, 154],
);
export const dust = e('collision');
export const pipe = mix(
  230,
  330,
  line('M115 320V210H170', '#a8553f', 34),
  oval(115, 316, 100, 14, C.blue),
  rect(88, 240, 54, 24, C.silver, 4),
);
/**
 * Shares its 230 by 330 with the pipe, and its basin stands where the pipe has its pool.
 */
export const fountain = mix(230, 330, [e('fountain'), 115, 200, 230], rect(14, 262, 202, 66, C.jade, 10), [
  print('智能洒水', 46, C.white),
  115,
  295,
]);
export const leak = mix(300, 240, [splash(), 150, 120, 290]);
export const seat = mix(280, 330, [throne(), 140, 175, 280], rect(50, 262, 180, 62, C.wine, 10), [
  print('请试坐', 48, C.white),
  140,
  293,
]);
/**
 * Shares its 280 by 330 with the throne: loose boards with a fragile mark and an arrow pointing
 * up.
 */
export const heap = mix(
  280,
  330,
  path('M10 326L40 200L150 230L130 326z', '#d9a066'),
  path('M110 326L170 170L270 220L262 326z', '#c68a4e'),
  path('M60 210L110 130L160 180z', GOLD),
  [print('易碎', 56, C.wine), 196, 268, 112, 14],
  line('M60 300v-50l-14 16m14-16l14 16', C.walnut, 7),
);
/**
 * This hole, the ring of grass, the ground and the clods share one frame of 330 by 220, so they
 * can lie on the same spot.
 */
export const pit = mix(330, 220, oval(165, 120, 160, 92, '#69392b'));
/**
 * A ring without a filling, a little wider than the hole, so that what lies inside stays visible.
 */
export const lawn = mix(330, 220, oval(165, 120, 162, 94, 'none', { stroke: C.green, 'stroke-width': 10 }));
/**
 * The same oval as the hole, 160 by 92 around (165, 120), so it covers the hole completely until
 * it is taken away.
 */
export const ground = mix(
  330,
  220,
  oval(165, 120, 160, 92, '#7cc96a'),
  [cracks('#4f6b35', 200), 165, 120, 180],
  oval(240, 150, 34, 14, '#dfb184'),
  oval(86, 100, 22, 10, '#dfb184'),
);
/**
 * Strewn by a remainder, not by chance: i = 3 lands at (144, 99). Grass and earth take turns.
 */
export const clods = mix(
  330,
  220,
  many(7, (i) => rect(30 + i * 38, 50 + ((i * 53) % 110), 56, 40, i % 2 ? '#7cc96a' : C.wood, 10)),
);
/**
 * Puddle and pearls come first, and the straw and the sign stand in them.
 */
export const tea = mix(
  300,
  260,
  oval(150, 180, 140, 74, '#dfb184'),
  many(7, (i) => oval(56 + i * 31, 170 + ((i * 29) % 50), 13, 11, C.ink)),
  line('M220 170L250 20', C.rose, 22),
  line('M90 130V60', C.oak, 12),
  rect(4, 10, 206, 70, C.paper, 10),
  [print('奶茶畅饮', 48, C.wine), 107, 45],
);
const husky = e('wolf');
/**
 * The hole lies under the dog and the bone over its muzzle, with three clods flying at the sides.
 */
export const digger = mix(
  230,
  210,
  oval(115, 176, 112, 32, '#69392b'),
  [husky, 115, 100, 170],
  [e('bone'), 115, 156, 110, 45],
  oval(26, 110, 16, 13, C.wood),
  oval(206, 80, 14, 12, C.wood),
  oval(214, 130, 10, 9, C.wood),
);
/**
 * Two copies, each 180 wide, overlap by 60 in the middle.
 */
export const diggers = mix(300, 220, [digger, 90, 110, 180], [digger, 210, 120, 180, 0, true]);
/**
 * The rods are drawn after the paper and cover its two ends.
 */
const scroll = (name: string, beast: Art): Art =>
  mix(
    190,
    300,
    rect(12, 10, 166, 280, C.paper),
    rect(0, 0, 190, 20, C.walnut, 10),
    rect(0, 280, 190, 20, C.walnut, 10),
    [word(name, { size: 66, font: 'brush' }), 95, 68],
    [beast, 95, 190, 150],
  );
/**
 * The colour map repaints one fill of the beetle in jade; the tiger below is a cat in its own
 * colours.
 */
export const dragon = scroll('青龙', e('bug', { '#8d65c5': C.jade }));
export const tiger = scroll('白虎', e('cat'));
/**
 * The middles at 95 and 285 set two scrolls of 190 edge to edge in 380.
 */
export const guardians = mix(380, 300, [dragon, 95, 150], [tiger, 285, 150]);
const dancer = doll('aunt', { wear: 'tracksuit', mood: 'happy', arms: ['cheer', 'cheer'] });
export const dancers = mix(
  300,
  210,
  [dancer, 70, 110, 130],
  [dancer.as({ colors: [C.violet] }), 170, 110, 130, 6],
  [e('speaker-high-volume'), 256, 160, 86],
);
/**
 * Both greens of the frog are mapped to GOLD; leaving one out would keep patches of it green.
 */
export const toad = mix(
  180,
  190,
  [e('frog', { '#00d26a': GOLD, '#86d72f': GOLD }), 90, 76, 150],
  rect(4, 128, 172, 60, C.red, 10),
  [print('摸即请', 48, C.white), 90, 158],
);
export const cloth = mix(
  190,
  130,
  path('M14 34Q70 6 130 10L184 84Q130 90 70 126z', C.yellow),
  path('M130 10L184 84L116 66z', C.amber),
  line('M44 30L94 108M80 20L124 92M34 62L112 38M52 92L116 66', C.orange, 7),
);

// ---- What is to be read
export const telly = mix(
  240,
  210,
  rect(0, 0, 240, 180, C.night, 16),
  rect(14, 14, 212, 152, C.navy, 8),
  [print('新闻', 60, C.sky), 120, 90],
  rect(70, 180, 100, 28, C.night, 8),
);
/**
 * Exactly the 212 by 152 of the set's inner screen, so centred at (120, 90) of the television it
 * fills the glass and leaves the frame.
 */
export const screen = mix(212, 152, rect(0, 0, 212, 152, C.sky, 8), [e('metro'), 106, 76, 130]);
/**
 * The red band starts at y 350 and covers the last 10 units of the grass; its two lines are
 * centred on it at 413.
 */
export const news = mix(
  640,
  500,
  rect(0, 0, 640, 500, C.night, 26),
  rect(24, 24, 592, 452, C.sky, 12),
  rect(24, 280, 592, 80, '#8fcf83'),
  [e('metro'), 200, 190, 240],
  [e('headstone'), 440, 200, 140, 24],
  [e('collision'), 350, 200, 130],
  [e('ghost'), 540, 110, 110, 14],
  rect(24, 350, 592, 126, C.red),
  [print('地铁18号线下月开工\n将从本墓园正中穿过', 46, C.white), 320, 413],
);
/**
 * The contract in small, with strokes for text; the next drawing is the page to be read.
 */
export const deed = mix(
  190,
  220,
  rect(4, 4, 182, 212, C.white, 8),
  [print('合同', 62), 95, 58],
  line('M30 120H160M30 150H160M30 180H100', C.silver, 8),
  oval(140, 176, 30, 30, 'none', { stroke: C.red, 'stroke-width': 7 }),
);
/**
 * Ten lines' worth of joke need room, hence 1000 by 1200. The hand is recoloured red to pass for a
 * palm print beside the signature.
 */
export const contract = mix(
  1000,
  1200,
  rect(0, 0, 1000, 1200, C.paper, 24),
  [word('二手墓地转让合同', { size: 104, color: C.wine }), 500, 160],
  [print('成色：九成新\n原住户：王大爷\n入住时间：七天\n转让原因：太吵，气活了', 72, C.ink, { gap: 0.6 }), 500, 580],
  [e('raised-hand', { '#ffc83d': C.red }), 760, 1020, 200, 14],
  [word('王大爷', { size: 100, font: 'brush' }), 440, 1030],
);

/**
 * Uses the same two dolls as the level, set on either side of the stone.
 */
export const cover = photo(
  '#bfe6ff',
  path('M0 150Q150 100 300 150V260H0z', '#8fcf83'),
  [e('headstone'), 150, 180, 90],
  [wife, 66, 160, 104],
  [seller, 236, 160, 104],
);
