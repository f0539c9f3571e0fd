/*
 * Draws a film set inside a general's tent: the backdrop, the furniture and the cast, with gaffes
 * among the proper things they resemble. A piece is either SVG text, joined with +, or an Art with
 * a frame of its own, and later pieces paint over earlier ones. One soldier and one envoy are
 * dressed anew through `as` for several scenes, while small builders for banners, armed men and
 * trunks keep related pictures alike. The prefab places the results by BACK, MIDDLE and FRONT.
 */
import {
  type Art,
  art,
  C,
  clip,
  cropped,
  type Doll,
  dark,
  doll,
  emoji as e,
  glow,
  letters,
  light,
  line,
  lying,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  sfx,
  word,
} from '#art/kit/index.ts';

/** Where those stand who are at the tent's back, in its middle and at the front. */
export const [BACK, MIDDLE, FRONT] = [110, -420, -930];

const [CANVAS, FOLD, BRONZE, RIVER] = ['#8a6238', '#6b4828', '#b98a44', '#7d8a84'];
/**
 * Drawn around the middle of its deck, so x and y say where the deck lies: the hull goes 26 below
 * and the sail 90 above. At scale 0.7 the 140 wide hull shrinks to 98 and looks farther off.
 */
const ship = (x: number, y: number, scale: number): string =>
  move(
    path('M-70 0H70L50 26H-50z', '#4a3426') +
      path('M-30-6V-90H26Q44-50 30-6z', '#8f4a34') +
      line('M-30-64h62M-30-36h64', dark(0.4), 3),
    x,
    y,
    scale,
  );
/**
 * Reaches a little past the tent's opening on every side, 300 to 1200 against 310 to 1190 across,
 * so that the clip leaves no gap at the edges.
 */
const river =
  rect(300, 150, 900, 680, '#e0a860') +
  glow(640, 470, 300, '#fff0b8', 0.8) +
  path('M300 300L420 340L470 470L560 560H300z', '#a4553a') +
  rect(300, 550, 900, 280, RIVER) +
  ship(520, 590, 1) +
  ship(680, 570, 0.7) +
  ship(830, 590, 1);
/**
 * The order matters: the clipped river lies on the canvas, the brown frame covers the cut edge,
 * the ground from y 780 covers the river's foot, and the viewfinder goes over everything. The
 * folds all start from one point above the picture. The marks on the ground are spread by
 * remainders: number 4 falls at x 1588 % 1500 = 88 and y 830 + 524 = 1354.
 */
export const tent = mix(
  1500,
  1800,
  rect(0, 0, 1500, 800, CANVAS) +
    line(
      many(13, (i) => `M750 -300L${i * 150 - 150} 800`),
      FOLD,
      12,
    ),
  clip(path('M560 190H940Q1060 520 1190 790H310Q440 520 560 190', '#000'), river),
  line('M560 190Q440 520 310 790M940 190Q1060 520 1190 790', '#5a3020', 30) +
    rect(0, 130, 1500, 50, '#5a3020') +
    many(15, (i) => path(`M${i * 100} 178h100l-50 44z`, BRONZE)),
  rect(0, 780, 1500, 1020, '#7a5c3e') +
    path('M540 780H960L1160 1800H340z', '#8c3a2c') +
    line('M566 780L384 1800M934 780L1116 1800', BRONZE, 8),
  many(30, (i) => oval((i * 397) % 1500, 830 + ((i * 131) % 940), 26, 6, dark(0.12))) +
    glow(750, 900, 700, '#ffd9a0', 0.25),
  // The viewfinder.
  line('M60 200V60H200M1300 60H1440V200M60 1600V1740H200M1300 1740H1440V1600', C.white, 10) +
    oval(120, 104, 20, 20, C.red) +
    letters('REC', 210, 104, 54, C.white),
  rect(1290, 84, 100, 44, 'none', 6, { stroke: C.white, 'stroke-width': 6 }) +
    rect(1300, 94, 50, 24, C.white) +
    letters('第38场　第27条', 750, 90, 48, C.white),
);

/**
 * The extra parts go on top of the pale field, whose middle is at 108, 136. The hanger reaches up
 * to y -50, outside the frame, and the prefab has a tap area of its own for that tip.
 */
const banner = (...on: (Part | string)[]): Art =>
  mix(
    216,
    290,
    line('M50 24L108 -50L166 24M22 24H194', C.ink, 8) +
      path('M30 28H186V280l-78-36l-78 36z', '#a8322a') +
      rect(44, 44, 128, 184, C.butter, 6),
    ...on,
  );
export const standard = banner([word('曹', { font: 'brush', size: 116, color: C.ink }), 108, 136]);
/**
 * Shares its cloth with the true standard, so that only the writing gives it away.
 */
export const advert = banner(
  [word('旺铺', { font: 'brush', size: 62, color: C.ink }), 108, 100],
  [word('招租', { font: 'brush', size: 62, color: C.ink }), 108, 172],
);
/**
 * Its poles stand at x 10 and 210 in a frame 220 wide, just as in `screenLegs`; change one and the
 * other no longer lines up.
 */
export const greenScreen = mix(
  220,
  260,
  line('M10 6V256M210 6V256M4 12H216', C.silver, 8) + path('M20 14H200V236Q110 224 20 236z', '#2fdc4a'),
  many(3, (i) => rect(36 + i * 66, 2, 16, 28, C.orange, 4)) +
    letters('此处加', 110, 92, 50, C.white) +
    letters('十万兵', 110, 156, 50, C.white),
);
export const boom = mix(
  330,
  200,
  line('M326 6L110 96V120', C.ink, 11) +
    rect(10, 110, 190, 76, '#77727a', 38) +
    line(
      many(9, (i) => `M${26 + i * 20} 116l-6-14M${26 + i * 20} 180l-6 14`),
      '#77727a',
      8,
    ),
  line('M50 134h110M50 160h110', light(0.25), 6),
);

/**
 * The guards, the slapper, the rider and both men on the ground all come from this doll, so a
 * change of armour here shows in every one of them.
 */
const soldier = doll('man', { wear: 'armour', hat: ['general', BRONZE], colors: ['#8d7a5c'], arms: ['down', 'show'] });
/**
 * The spear is drawn before the man and so passes behind him; whatever is in `more` lies over him,
 * as the clogs must.
 */
const armed = (who: Doll, ...more: (Part | string)[]): Art =>
  mix(
    300,
    450,
    line('M238 440V60', C.walnut, 9) + path('M238 0l18 60h-36z', C.silver) + oval(238, 72, 18, 14, C.red),
    who.svg,
    ...more,
  );
export const guard = armed(soldier);
export const oldGuard = armed(soldier.as({ on: ['moustache'] }));
/**
 * The shoes are centred at 116 and 184, 34 to either side of the man's middle at 150. The five
 * holes in each run from x - 22 to x + 22, in two staggered rows.
 */
export const clogs = armed(
  soldier,
  ...[116, 184].map(
    (x) =>
      rect(x - 38, 396, 76, 50, '#ff7ac0', 24) +
      rect(x - 38, 436, 76, 12, C.white, 6) +
      many(5, (i) => oval(x - 22 + i * 11, 412 + (i % 2) * 12, 4.5, 4.5, C.wine)),
  ),
);
const lord = doll('uncle', {
  wear: 'robe',
  hat: 'emperor',
  colors: [C.ink, C.red],
  on: ['beard'],
  mood: 'shout',
  arms: ['hip', 'point'],
});
/**
 * The frame is 350 high where full figures here get 450. The legs are left out because he sits
 * behind the desk.
 */
export const warlord = cropped(mix(320, 350, [lord, 150, 200]));
export const desk = art(
  560,
  170,
  rect(24, 30, 512, 140, '#4a2420') +
    rect(0, 0, 560, 40, '#6e2f26', 10) +
    line(
      many(5, (i) => `M${70 + i * 90} 130V72h56v40h-30V94`),
      BRONZE,
      7,
    ),
);
export const goblet = art(
  100,
  130,
  line('M36 80L20 126M64 80l16 46M50 84v42', BRONZE, 9) + path('M0 14Q50 34 100 6L76 44V70Q50 100 24 70V44z', BRONZE),
);
/**
 * Stands on the desk among the goblets, where a drink is expected but a labelled bottle is not.
 */
export const soda = mix(
  180,
  190,
  rect(74, 0, 32, 20, C.red, 4) +
    path('M76 20h28q34 30 34 60V178q0 12-12 12H54q-12 0-12-12V80q0-30 34-60', '#7a3a1e') +
    rect(42, 88, 96, 58, C.amber) +
    letters('冰茶', 90, 117, 42) +
    line('M60 76q4-20 18-36', light(0.6), 6),
);
/**
 * Eight slats at a step of 17 leave gaps of 2. The last ends at 138, under the roll that starts at
 * 132.
 */
export const slips = art(
  170,
  90,
  many(8, (i) => rect(4 + i * 17, 10, 15, 80, C.butter, 4)) +
    rect(132, 0, 36, 90, C.oak, 14) +
    line('M4 30h130M4 70h130', C.walnut, 3),
);
/**
 * The card comes after the doll and covers the front of his robe, so he seems to hold it.
 */
export const prompter = mix(
  300,
  450,
  doll('man', {
    wear: 'robe',
    hat: 'scholar',
    colors: ['#cbb68c', C.walnut],
    on: ['goatee'],
    mood: 'thinking',
    arms: ['shrug', 'shrug'],
  }).svg,
  rect(46, 274, 208, 124, C.white, 6) + letters('台词：', 124, 308, 42, C.red) + letters('123456', 150, 362, 50),
);
export const adviser = doll('grandpa', {
  wear: 'robe',
  hat: 'scholar',
  colors: ['#7d8a84', C.walnut],
  on: ['long'],
  arms: ['down', 'show'],
  holds: { right: 'scroll' },
});
/**
 * Kept apart from `punishment` because `blow` needs the same man with another face.
 */
const envoy = doll('man', {
  hair: 'topknot',
  wear: 'robe',
  colors: [C.jade, C.amber],
  mood: 'nervous',
  arms: ['behind', 'behind'],
});
/**
 * The envoy's white mouth and its sparkle hint at the braces that the third slap brings out.
 */
export const punishment = mix(
  480,
  450,
  [soldier.as({ build: 'stout', on: ['beard'], mood: 'angry', arms: ['hip', 'wave'] }), 120, 225],
  [envoy, 370, 225],
  rect(342, 200, 56, 26, C.white, 10),
  [e('sparkles'), 414, 206, 46],
  [e('raised-hand-light'), 236, 200, 110, 14],
);
/**
 * Has the same frame as `punishment` and the envoy at the same spot, 370, 225. Shown over it at
 * equal width, the beaten face falls exactly on the calm one; move him in both or in neither.
 */
export const blow = mix(
  480,
  450,
  [envoy.as({ mood: 'beaten' }), 370, 225],
  [e('collision'), 306, 196, 130],
  [sfx('啪！'), 270, 50, 190],
);
/**
 * Twelve teeth in two rows: `i % 6` gives the column and `i < 6` the upper row. Number 7 is
 * therefore second from the left below, at x 47. The wires at y 52 and 98 run through the
 * brackets.
 */
export const braces = art(
  200,
  150,
  rect(4, 8, 192, 134, C.pink, 60) +
    many(
      12,
      (i) =>
        rect(20 + (i % 6) * 27, i < 6 ? 32 : 78, 25, 42, C.white, 8) +
        rect(26 + (i % 6) * 27, i < 6 ? 46 : 92, 13, 13, '#66707c', 3),
    ) +
    line('M16 52H184M16 98H184', '#66707c', 4),
);
export const warDrum = art(
  220,
  420,
  line('M50 150L24 414M170 150l26 264M36 320h148', '#4a2420', 18) +
    rect(4, 10, 212, 160, '#a8322a', 50) +
    oval(110, 22, 92, 22, C.butter) +
    many(7, (i) => oval(32 + i * 26, 62, 5, 5, C.amber) + oval(32 + i * 26, 146, 5, 5, C.amber)),
);
/**
 * The soldier is painted before the horse's body, which hides his far side and lets him sit in the
 * saddle. The coin box comes last, to stay readable.
 */
export const rider = mix(
  400,
  480,
  line('M30 424Q200 520 370 424', C.yellow, 20) + line('M130 360L96 450M270 360l34 90', '#c2452e', 26),
  [soldier.as({ posture: 'sit', mood: 'furious', arms: ['swing', 'give'], holds: { left: 'sword' } }), 180, 170, 280],
  line('M84 320q-50 0-50 60', C.ink, 18) +
    rect(76, 290, 240, 90, '#c2452e', 45) +
    line('M296 320L322 230', '#c2452e', 56) +
    line('M286 270l14-76', C.ink, 16),
  rect(300, 190, 98, 58, '#c2452e', 28) +
    path('M308 196l8-34l20 30z', '#c2452e') +
    oval(340, 212, 12, 12, C.white) +
    oval(343, 212, 6, 6, C.ink),
  rect(140, 286, 100, 60, C.yellow, 18) + letters('投币', 190, 318, 38),
);
/**
 * Here x and y are the point where the arrow sticks; the shaft leans 20 to the right and rises
 * 110.
 */
const arrow = (x: number, y: number): string =>
  line(`M${x} ${y}l20-110`, C.butter, 9) + path(`M${x + 13} ${y - 72}l-16-46l24 10l26-2z`, C.paper);
/**
 * The honest counterpart of `diner`: same frame, same man in the same place, so the two must be
 * told apart by the face and the meal.
 */
export const fallen = mix(
  450,
  260,
  [lying(soldier.as({ mood: 'dead', arms: ['down', 'down'] })), 225, 170],
  arrow(310, 160),
);
export const diner = mix(
  450,
  260,
  [lying(soldier.as({ mood: 'hungry', arms: ['down', 'down'] })), 225, 170],
  arrow(380, 170) +
    rect(216, 84, 136, 56, C.white, 8) +
    oval(254, 86, 32, 16, C.paper) +
    line('M250 80L196 150M264 84L206 156', C.butter, 6),
  [e('poultry-leg'), 316, 66, 80],
  letters('盒饭', 284, 116, 36, C.red),
);
/**
 * The front of the chest is drawn after `top` and hides whatever reaches below y 170. Both trunks
 * have one size, so the open one can take the place of the shut one.
 */
const trunk = (top: Part | string): Art =>
  mix(
    280,
    300,
    top,
    rect(10, 170, 260, 130, '#6e2f26', 10) +
      rect(50, 170, 20, 130, BRONZE) +
      rect(210, 170, 20, 130, BRONZE) +
      letters('军粮', 140, 240, 54, C.butter),
  );
/**
 * A dark gap stays visible between the lid, which ends at 144, and the front at 170. The eyes at
 * 156 look out of it.
 */
export const shutTrunk = trunk(
  rect(20, 140, 240, 40, C.night) +
    many(2, (i) => oval(116 + i * 48, 156, 15, 10, C.white) + oval(120 + i * 48, 156, 6, 7, C.ink)) +
    rect(4, 96, 272, 48, '#823a2e', 20),
);
/**
 * The clip ends at y 200, below the chest's upper edge at 170 and well above its bottom at 300.
 * The man is cut off out of sight and cannot stick out underneath.
 */
export const director = trunk(
  clip(
    rect(0, 0, 280, 200, '#000'),
    put(doll('man', { hat: 'cap', on: ['sunglasses', 'stubble'], mood: 'shout' }), 120, 150, 240),
  ) + put(e('clapper-board'), 226, 124, 104, 12),
);
/**
 * The bowl is painted over the foot of the fire, so the flames rise from inside it.
 */
export const brazier = mix(
  160,
  240,
  [e('fire'), 80, 66, 124],
  line('M50 160L30 236M110 160l20 76', '#4a3426', 12) + path('M4 112H156Q146 176 80 176T4 112', BRONZE),
);
export const shield = art(
  140,
  170,
  path('M70 0L136 24V100Q130 146 70 170Q10 146 4 100V24z', '#6e2f26') + oval(70, 80, 30, 30, BRONZE),
);
/**
 * The shields go last, to hang in front of both the spears and the bars.
 */
export const weaponRack = mix(
  260,
  330,
  many(
    4,
    (i) =>
      line(`M${46 + i * 56} 320V50`, C.oak, 8) +
      path(`M${46 + i * 56} 0l15 54h-30z`, C.silver) +
      oval(46 + i * 56, 62, 13, 10, C.red),
  ),
  line('M12 110V324M248 110V324M12 130H248M12 300H248', '#4a2420', 16),
  [shield, 76, 220, 104],
  [shield, 184, 220, 104],
);
export const sacks = art(
  220,
  150,
  many(3, (i) => {
    // The first two lie side by side at x 58 and 162, and the third rests on them, halfway between
    // at 110.
    const [x, y] = i < 2 ? [58 + i * 104, 112] : [110, 50];
    return oval(x, y, 56, 37, '#cbb68c') + letters('米', x, y, 42, C.walnut);
  }),
);
/**
 * The arrows fan out at -14, 0 and 14 degrees. Their lower ends, at y 88, vanish in the case,
 * which starts at 76 and is drawn after them.
 */
export const quiver = art(
  80,
  190,
  many(3, (i) =>
    move(
      line('M0 0V-74', C.butter, 5) + path('M0-34L-11-46V-78L0-68L11-78V-46z', C.red) + line('M0-34V-70', C.paper, 3),
      24 + i * 16,
      88,
      1,
      (i - 1) * 14,
    ),
  ) +
    rect(12, 76, 56, 114, '#6e2f26', 12) +
    rect(12, 100, 56, 12, BRONZE),
);
/**
 * A separate picture because the prefab sets the green cloth above it as the thing to find. At
 * width 230 the legs reach about 15 past the cloth's lower edge, so no gap opens between them.
 */
export const screenLegs = art(220, 220, line('M10 0V216M210 0V216', C.silver, 8));

export const cover = photo(
  CANVAS,
  [standard, 240, 140, 80],
  [lord, 130, 170, 170],
  line('M34 70V34H70M230 34h36V70M34 192v36H70M230 228h36V192', C.white, 5) + oval(56, 56, 8, 8, C.red),
);
