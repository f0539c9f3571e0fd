/*
 * Draws the night train of level 253: the compartment as a backdrop, then the luggage, passengers,
 * food and floor things that the prefab sets into it, and the cover. Within a picture, later
 * layers cover earlier ones, and many of the jokes depend on it, such as a tub in front of its
 * bather. The exported heights are shared with the prefab and count upwards from the middle of the
 * scene, while the drawings count downwards from the top. Helpers that return plain strings can be
 * joined to other shapes; those that return Art are placed by position and width.
 */
import {
  type Art,
  art,
  C,
  chandelier,
  clip,
  cropped,
  dark,
  doll,
  emoji as e,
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
  rect,
  stand,
  steam,
  tag,
  word,
} from '#art/kit/index.ts';

/** Where things lie: the luggage rack, the three berths, the table and the floor. */
export const [RACK, UPPER, MIDDLE, LOWER, TABLE, FLOOR] = [630, 270, -90, -450, -350, -690];

/**
 * Shared by the snorer and the sleeper with the feet, so that the bedding matches.
 */
const BLANKET = '#6f9fd8';
/**
 * Turns a height of the scene into one of the 1800 high canvas by 900 - y. For UPPER, 270, that
 * gives 630: the back panel runs from 320 to 630 and the board below from 650 to 678. The berths
 * are 360 apart, so the panel of the middle one starts at 680, right under that board. RACK, 630,
 * gives 270 in the same way, where the luggage shelf is drawn. Change a height and both the
 * backdrop and the things lying there move.
 */
const berth = (x: number, y: number): string =>
  rect(x, 900 - y - 310, 500, 310, '#d3e0cb') +
  rect(x, 900 - y - 310, 500, 40, dark(0.12)) +
  oval(x + 250, 900 - y - 290, 40, 12, C.butter) +
  rect(x, 900 - y - 6, 500, 30, C.white, 10) +
  rect(x, 900 - y + 20, 500, 28, '#3f6f9f', 6);
/** A sleeper's compartment from the aisle: three berths on either side of the window. */
export const compartment = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#f0e6c8') + path('M0 0H1500V90Q750-10 0 90z', '#2f6b55'),
  rect(0, 1390, 1500, 410, '#4b4468') +
    path('M0 1590H480L540 1400H960L1020 1590H1500V1800H0z', '#8d7b74') +
    path('M640 1400H860L1010 1800H490z', '#b5473f'),
  ...[UPPER, MIDDLE, LOWER].map((y) => berth(0, y) + berth(1000, y)),
  rect(0, 268, 1500, 18, C.steel) +
    line(
      many(16, (i) => `M${i * 100} 286l30 30`),
      C.steel,
      7,
    ),
  rect(524, 560, 452, 440, C.silver, 50) + rect(542, 578, 416, 404, '#27306b', 36),
  clip(
    rect(542, 578, 416, 404, '#000', 36),
    path('M540 860L640 760L740 850L850 770L960 860V990H540z', '#3c4a8f') +
      rect(540, 930, 420, 60, '#1d2350') +
      oval(890, 640, 34, 34, C.butter) +
      line('M560 700h70M550 790h50M570 900h60', light(0.5), 6),
  ),
  rect(735, 1260, 30, 140, C.steel) +
    rect(510, 1246, 480, 30, C.paper, 10) +
    path('M560 1270H940L900 1320H600z', C.white),
  ...[490, 1010].map(
    (x) =>
      line(`M${x} 290V1590`, C.steel, 18) +
      line(
        many(6, (i) => `M${x - 22} ${480 + i * 180}h44`),
        C.silver,
        14,
      ),
  ),
  [tag('硬卧 8 车', '#2f6b55'), 612, 1046, 166],
  line('M530 300v50M970 300v50', C.steel, 6),
  [e('billed-cap'), 546, 366, 84],
  [e('handbag'), 956, 384, 90],
  rect(700, 300, 100, 14, C.steel, 6) + line('M750 310V350', C.amber, 8),
);

// The rack
export const suitcase = (color: string): Art =>
  art(
    260,
    180,
    line('M100 30V10h60v20', C.ink, 10) +
      rect(0, 26, 260, 154, color, 22) +
      line('M60 30v146M200 30v146', dark(0.2), 14),
  );
/**
 * The body of a chequered bag without its handles, which each user draws to fit. Stripes come
 * every 50 units, blue first: a width of 260 gets five, the last ending at 236, and 160 gets
 * three, ending at 136. The three cross bands take the full width.
 */
const checked = (w: number): string =>
  rect(0, 30, w, 150, C.paper, 26) +
  many(Math.floor(w / 50), (i) => rect(18 + i * 50, 30, 18, 150, i % 2 ? C.red : C.blue, 0, { opacity: 0.7 })) +
  many(3, (i) => rect(0, 54 + i * 44, w, 14, C.blue, 0, { opacity: 0.5 }));
/**
 * The handle is centred on 130, half of the width given to checked.
 */
export const bag = art(260, 180, line('M80 34q50-54 100 0', C.red, 8) + checked(260));
/**
 * The man goes in first and the bag is laid over his middle, from 204 to 364 of the 400 units, so
 * that his two ends stick out. The handle has the same shape as on the plain bag but is centred on
 * 80, for a body 160 wide.
 */
export const stowaway = mix(
  400,
  190,
  [lying(doll('man', { mood: 'silent', hair: 'messy' })), 196, 110, 410],
  move(line('M30 34q50-54 100 0', C.red, 8) + checked(160), 204, 6),
);
export const lamp = chandelier();

// The berths
const asleep = (who: Art, blanket: string): Art =>
  mix(450, 230, rect(10, 170, 170, 60, C.white, 26), [who, 210, 128, 420], blanket);
/**
 * This sleeper's blanket is a path of its own, drawn after the lines of breath, so that it floats
 * in front of them instead of lying flat on him.
 */
export const snorer = mix(
  450,
  330,
  [asleep(lying(doll('uncle', { mood: 'asleep', build: 'stout' })), ''), 225, 235],
  line('M170 190q10-50 60-80M200 200q30-50 100-80M140 170q0-40 30-70', C.white, 9),
  path('M150 70Q220-20 310 20T450 30L430 100Q370 120 300 84T170 110z', BLANKET),
  [word('呼——', { size: 64, color: C.navy }), 130, 62, 120, -14],
);
/**
 * The soil and the fence come last and hide where the cropped figure and the greens end. Nine
 * posts stand 50 apart, from 25 to 425.
 */
export const garden = mix(
  450,
  300,
  [cropped(mix(300, 340, doll('granny', { hat: 'straw', arms: ['hip', 'give'], mood: 'happy' }).svg)), 100, 140, 230],
  ...[220, 300, 380].map((x): Part => [e('leafy-green'), x, 196, 120, -40]),
  [e('shower'), 250, 100, 90],
  path('M0 300V250Q220 210 450 250V300z', '#7a4b33') +
    line(`${many(9, (i) => `M${25 + i * 50} 296v-44`)}M10 274h430`, C.butter, 9),
);
/**
 * The order makes the bath: the bather, then the suds and the duck, then the tub in front of them
 * all. The suds run from 40 to 400, and each second one sits 12 higher so that the foam looks
 * uneven.
 */
export const bath = mix(
  440,
  300,
  [
    cropped(
      mix(300, 330, doll('grandpa', { wear: 'towel', hat: 'shower', arms: ['wave', 'head'], mood: 'happy' }).svg),
    ),
    150,
    110,
    230,
  ],
  many(9, (i) => oval(40 + i * 45, 180 - (i % 2) * 12, 32, 28, C.white)),
  [e('duck'), 330, 126, 90],
  path('M10 190H430Q420 290 330 290H110Q20 290 10 190', C.pink) +
    rect(0, 180, 440, 24, C.blush, 12) +
    line('M100 286v12M340 286v12', C.amber, 16),
);
/**
 * Three wavy lines in one path, laid over the sleeper and under the foot and the skull.
 */
const fumes = line('M300 190q-40-40 0-80t-20-90M350 170q-30-40 10-70t0-80M400 180q-30-40 10-70t0-70', '#9bc53d', 16);
export const feet = mix(
  450,
  300,
  [
    asleep(
      lying(doll('man', { mood: 'blink' })),
      path('M200 230V80Q280 50 350 90V230z', BLANKET) + rect(192, 72, 40, 158, C.white, 16),
    ),
    225,
    185,
  ],
  fumes,
  [e('foot'), 350, 210, 140, 0, true],
  [e('skull'), 340, 50, 70, 12],
);
/**
 * Sits on the lower berth as a decoy, like the reader, and so is not one of the ten finds.
 */
export const eater = doll('aunt', { posture: 'sit', arms: ['hold', 'mouth'], mood: 'sick' });
export const reader = doll('man', {
  posture: 'sit',
  wear: 'checked',
  on: ['glasses'],
  arms: ['hold', 'hold'],
  holds: { right: 'book' },
  mood: 'speechless',
});
/**
 * The grill is drawn over the seated man and the skewers, so it seems to stand before him. Six
 * coals lie 36 apart, from 24 to 204, within its width of 230.
 */
export const griller = mix(
  440,
  370,
  stand(
    doll('man', {
      wear: 'vest',
      hair: 'crew',
      on: ['moustache'],
      posture: 'sit',
      arms: ['give', 'wave'],
      holds: { right: 'fan' },
      mood: 'happy',
    }),
    300,
    380,
    250,
  ),
  [steam('#8b8499'), 100, 120, 130],
  ...[50, 110, 170].map((x): Part => [e('oden'), x, 236, 90]),
  rect(0, 266, 230, 54, C.ink, 8) +
    many(6, (i) => oval(24 + i * 36, 290, 11, 9, C.orange)) +
    line('M24 320l-12 46M206 320l12 46', C.ink, 10),
);

// The window and the table
export const courier = mix(
  340,
  330,
  [
    doll('man', { wear: 'courier', hat: 'rider', arms: ['give', 'wave'], holds: { left: 'milkTea' }, mood: 'hot' }),
    180,
    150,
    220,
    8,
  ],
  [e('motor-scooter'), 170, 240, 210, 0, true],
  line('M4 230h50M14 270h40', C.white, 7),
);
/**
 * A tapering tub on a field of 220 by 150, with its white rim over the upper edge. It is a string,
 * so noodles can layer it and feast can shift it.
 */
const pot = (color: string): string => path('M8 14H212L184 150H36z', color) + rect(0, 4, 220, 18, C.white, 8);
export const noodles = (color: string): Art =>
  mix(220, 150, pot(color), [word('泡面', { size: 60, color: C.white }), 110, 84]);
/**
 * The silver lid is drawn first and the tub over it. The tub is 150 high and centred at 95, so it
 * starts at y 20, and the upper half of the lid, centred at 22, shows above the rim.
 */
export const closed = mix(220, 170, oval(110, 22, 110, 16, C.silver), [noodles(C.red), 110, 95]);
/** It takes the touches for the whole pot. */
export const lid = mix(
  240,
  250,
  line('M150 80Q200 10 236 20M160 84q40-40 76-24', C.red, 6),
  oval(120, 92, 100, 14, C.yellow) +
    path('M8 96Q90 20 226 62L224 78L10 108z', C.wine) +
    line('M90 30l20 40M76 22l8 16m14-22l4 18', C.white, 8),
  [e('sparkles'), 40, 44, 64],
);
/**
 * Takes the place of the amber noodles in the scene. The tub is shifted down by 180, so its 150
 * units end at the canvas bottom, 330. Shown 240 wide, this 260 wide picture has a tub of about
 * 203, enough to cover the 200 wide one behind it. Changing either width in the prefab would let
 * the old tub show.
 */
export const feast = mix(
  260,
  330,
  rect(150, 120, 100, 80, '#c9705a') + line('M150 146h100M150 172h100M200 120v26M176 146v26M226 146v26', C.butter, 4),
  [doll('man', { hair: 'bald', wear: 'monk', arms: ['cheer', 'cheer'], mood: 'laughing' }), 170, 76, 110, 24],
  [e('lobster'), 56, 140, 130, -24],
  oval(130, 190, 108, 22, C.yellow),
  [e('oyster'), 124, 172, 70],
  move(pot(C.amber), 20, 180),
  [word('佛跳墙', { size: 50, color: C.wine }), 130, 260],
);

// The floor
export const shoes = (color: string): Art =>
  art(
    170,
    70,
    many(2, (i) => path(`M${i * 84} 70V14h34q6 26 46 32v24z`, color) + rect(i * 84, 60, 80, 10, C.white)),
  );
/**
 * The basket goes over the lower half of the four eggs, which are centred at 140 while its edge is
 * at 146.
 */
export const hen = mix(
  260,
  220,
  oval(140, 112, 84, 56, C.white) + path('M190 90L250 40L226 130z', C.white),
  [e('chicken'), 80, 60, 116],
  many(4, (i) => oval(70 + i * 44, 140, 22, 27, '#a9703f') + line(`M${60 + i * 44} 128l12 8l8-10`, C.walnut, 3)),
  path('M10 146H250L226 220H34z', C.oak),
  [word('茶叶蛋', { size: 52, color: C.paper }), 130, 182],
);
export const attendant = doll('woman', {
  wear: 'blazer',
  colors: [C.navy],
  hair: 'bun',
  hat: ['cap', C.navy],
  arms: ['head', 'head'],
  mood: 'terrified',
});
/**
 * The goods are 96 wide and 84 apart, so neighbours overlap a little. They reach down to about 98
 * and the cart begins at 90, which hides their lower edges. The const assertion keeps the names as
 * literal types for the emoji helper.
 */
export const trolley = mix(
  380,
  270,
  ...(['beer-mug', 'beverage-box', 'peanuts', 'cup-with-straw'] as const).map(
    (name, i): Part => [e(name), 60 + i * 84, 50, 96],
  ),
  rect(10, 90, 350, 150, C.silver, 14) + oval(70, 246, 22, 22, C.ink) + oval(300, 246, 22, 22, C.ink),
  [word('腿收一下', { size: 64, color: '#2f6b55' }), 185, 164],
);

/**
 * Windows and wheels have steps of their own, 50 and 52, and both rows end before the carriage
 * does at 280.
 */
export const cover = photo(
  '#27306b',
  oval(230, 66, 26, 26, C.butter) + path('M0 190L80 110L150 170L220 120L300 190V260H0z', '#3c4a8f'),
  rect(0, 150, 280, 70, '#2f6b55', 16) +
    rect(0, 196, 280, 7, C.yellow) +
    many(5, (i) => rect(24 + i * 50, 162, 34, 26, C.butter, 5) + oval(40 + i * 52, 224, 11, 11, C.ink)),
);
