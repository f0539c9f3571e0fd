/*
 * Draws level 229, an old hall with a family at table, as pieces to be placed in a scene. Many
 * come in pairs, one for the eye and one for the camera: a small builder takes the colours or
 * details that differ, so both keep one canvas and one outline and can change places. FLOOR is
 * counted upwards from the middle of the hall, the art downwards from its top; at a height of 1800
 * the 60 therefore becomes an edge at 900 - 60 = 840.
 */
import {
  type Art,
  art,
  bowl,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faceOf,
  faded,
  fit,
  HAIR,
  land,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  paperWindow,
  path,
  photo,
  dish as plate,
  put,
  rect,
  room,
  seated,
  silhouette,
  stand,
  tree,
  whiteLantern,
  word,
} from '#art/kit/index.ts';

/** Where the back wall meets the floor, and the table's far edge. */
export const [FLOOR, TABLE] = [60, -270];

/** The hall of an old house, as a guest at the table sees it. */
export const hall = art(
  1500,
  1800,
  room({ edge: 900 - FLOOR, wall: '#ecc98f', paper: 'boards', floor: 'slabs', ground: '#b98a68', skirt: C.walnut })
    .svg +
    rect(0, 0, 1500, 70, C.walnut) +
    rect(0, 70, 1500, 12, dark(0.2)) +
    rect(436, 70, 44, 780, '#9c3b34'),
);
/**
 * The outer two lines stand 300 from the middle at the back and 420 in front, and the sides slant
 * with them, so the top seems to recede. The darker shape beneath shows as a rim.
 */
export const table = art(
  1500,
  640,
  path('M130 0H1370L1500 200V640H0V200z', '#a8553f') +
    path('M160 20H1340L1500 270V640H0V270z', '#c4714f') +
    line('M450 22L330 640M750 22V640M1050 22L1170 640', dark(0.08), 5),
);
/**
 * The view is clipped to the opening, and frame and sill are painted over its edges, so a view may
 * run beyond 390 by 640 without showing there.
 */
const doorway = (outside: string): Art =>
  art(
    390,
    640,
    clip(rect(0, 0, 390, 640, '#000'), outside) +
      line('M12 640V12H378V640', C.walnut, 26) +
      rect(0, 610, 390, 30, C.wood),
  );
export const orangeTree = tree(C.leaf, C.orange);
export const yard = doorway(
  land({ w: 390, h: 640, edge: 470, far: 'hills', floor: 'earth', ground: '#d9bd8a', clouds: 1 }).svg +
    put(orangeTree, 195, 330, 320),
);
/**
 * Sky and ground meet at 470 as they do in yard, so the horizon stays when one takes the place of
 * the other.
 */
export const yardByNight = doorway(
  rect(0, 0, 390, 640, '#6b6f9e') + rect(0, 470, 390, 170, '#7d7490') + oval(300, 90, 40, 40, C.paper),
);
/** One of its oranges, that glows in the dark. */
export const treeLantern = art(
  90,
  90,
  oval(45, 45, 44, 44, '#ffd27a', { opacity: 0.5 }) + oval(45, 45, 26, 26, C.orange),
);

/**
 * Wrist and sleeve come before the phone and the fingers after it; this order makes the hand hold
 * it.
 */
export const phone = mix(
  200,
  380,
  line('M124 320L104 210', C.skin, 96) + path('M62 290H182L196 380H70z', C.blue),
  rect(36, 6, 128, 220, C.navy, 20) + rect(46, 20, 108, 190, '#dff1fb', 10),
  [e('camera'), 100, 84, 80],
  fit(word('拍照', { color: C.navy }), 100, 160, 96, 52),
  line('M26 130h12M24 162h14M28 194h12', C.skin, 26) + line('M164 220L166 150', C.skin, 28),
);

// The family
const AT_TABLE = { w: 240, h: 304, up: 42 };
/**
 * The common base of granny and whiteHaired. They differ in hair, arms and mood but keep the
 * wrinkles, the earrings and the dress, and so can be known as one person.
 */
const hostess = doll('granny', {
  hair: 'perm',
  hairColor: HAIR.black,
  lashes: true,
  on: ['wrinkles', 'earrings'],
  wear: 'tang',
  colors: [C.red],
  arms: ['hold', 'wave'],
  mood: 'happy',
});
export const granny = seated(hostess, AT_TABLE);
export const whiteHaired = seated(
  hostess.as({ hair: 'long', hairColor: HAIR.white, arms: ['hold', 'hold'], mood: 'gloomy' }),
  AT_TABLE,
);
export const uncle = seated(
  doll('uncle', {
    wear: 'sweater',
    colors: [C.jade],
    arms: ['hold', 'show'],
    holds: { right: 'wine' },
    mood: 'laughing',
  }),
  AT_TABLE,
);
/**
 * Faded after she is seated, so that the whole picture is equally see-through.
 */
export const girl = faded(
  seated(
    doll('girl', { wear: 'frock', arms: ['down', 'wave'], colors: [C.sky, C.white], mood: 'smug', build: 'teen' }),
    AT_TABLE,
  ),
  0.55,
);
export const drummer = mix(
  240,
  320,
  [seated(doll('boy', { arms: ['fist', 'fist'], build: 'teen', mood: 'hungry' }), AT_TABLE), 120, 118],
  [bowl(C.silver), 120, 276, 120],
  line('M62 196L96 256M178 196L146 256', C.walnut, 8) +
    line('M48 262l-20-8M50 286l-22 4M192 262l20-8M190 286l22 4', C.yellow, 7),
);
/**
 * The fur is a star of 22 points about 122, 98: even ones lie on the radii 78 and 64, odd ones on
 * 52 and 38. The first is 200, 98 and the second 172, 109. As 22 steps of 0.286 make about one
 * full turn, another number of points needs another step.
 */
export const cat = mix(
  220,
  190,
  path(
    `${many(22, (i) => `${i ? 'L' : 'M'}${(122 + Math.cos(i * 0.286) * (i % 2 ? 52 : 78)).toFixed(0)} ${(98 + Math.sin(i * 0.286) * (i % 2 ? 38 : 64)).toFixed(0)}`)}z`,
    C.night,
  ),
  line('M80 120L72 184M104 130V184M146 130V184M166 120L176 184M182 90Q214 60 196 14', C.night, 15),
  path('M22 70L20 30L46 52L72 32L80 72z', C.night) +
    oval(50, 84, 36, 30, C.night) +
    oval(36, 80, 8, 9, C.yellow) +
    oval(62, 80, 8, 9, C.yellow) +
    oval(49, 102, 9, 7, C.rose),
);

// What the eye sees, and what the camera sees in its place
const banner = (text: string, paper: string, ink: string): Art =>
  mix(
    220,
    300,
    line('M40 30L110 4L180 30', C.walnut, 4),
    rect(14, 34, 192, 250, paper),
    rect(4, 26, 212, 14, C.walnut, 6),
    rect(4, 280, 212, 14, C.walnut, 6),
    fit(word(text, { font: 'brush', color: ink }), 110, 160, 160, 160),
  );
/**
 * This one and mourning hang alike; sign, paper and ink are what sets them apart.
 */
export const longLife = banner('寿', C.red, C.amber);
export const mourning = banner('祭', '#f3eee0', C.ink);
const strips = (colors: readonly string[], hole: string): Art =>
  art(
    200,
    260,
    line('M100 0V30M14 34H186', C.oak, 10) +
      many(
        6,
        (i) =>
          path(`M${18 + i * 28} 38h24v${170 + (i % 3) * 22}l-12-16-12 16z`, colors[i % colors.length] as string) +
          many(4, (k) => rect(25 + i * 28, 60 + k * 36, 10, 10, hole, 2)),
      ),
  );
/**
 * The lengths go 170, 192, 214 and start again, so the lower ends are uneven, and the longest
 * reaches 252 of the 260. The fill 'none' leaves the small squares unseen here, while
 * graveStreamers gives them a colour.
 */
export const ribbons = strips([C.red, C.amber], 'none');
export const graveStreamers = strips(['#f6f1e4', '#dcd6e6'], '#8f89a0');
const lamp = (color: string, more: string): Art =>
  art(
    180,
    260,
    line('M90 0V50M90 210V252', C.walnut, 7) +
      oval(90, 130, 80, 78, color) +
      oval(90, 130, 44, 78, light(0.16)) +
      rect(56, 44, 68, 16, C.amber, 5) +
      rect(56, 200, 68, 16, C.amber, 5) +
      more,
  );
export const lantern = lamp(C.red, '');
export const paperLamp = mix(180, 260, [whiteLantern(''), 90, 130, 172], [faceOf('undead'), 90, 122, 116]);
export const lattice = paperWindow(C.walnut, null, 240, 260);
const figure = faded(silhouette(doll('woman', { hair: 'long', wear: 'sheet', arms: ['wave', 'wave'] })), 0.55);
/**
 * The figure is put in 230 wide and the canvas has 210, so the clip cuts off what sticks out at
 * the sides.
 */
export const shadow = art(210, 230, clip(rect(0, 0, 210, 230, '#000'), put(figure, 105, 126, 230)));
export const present = art(
  190,
  150,
  rect(16, 50, 158, 100, C.rose, 6) +
    rect(8, 34, 174, 30, C.wine, 6) +
    rect(84, 34, 22, 116, C.amber) +
    line('M95 34q-50-40-44-8q6 10 44 8q50-40 44-8q-6 10-44 8', C.amber, 8),
);
/**
 * Has the canvas of present, 190 by 150, and stands on the same lower edge, so the two can change
 * places without a jump.
 */
export const casket = mix(
  190,
  150,
  rect(12, 46, 166, 104, '#6b3a30', 6) + path('M2 52L24 20H166L188 52z', '#8a4d3d'),
  rect(66, 68, 58, 66, C.paper, 4),
  [faceOf('blink'), 95, 98, 50],
);
const burner = (flame: string, heart: string): Art =>
  art(
    170,
    190,
    path('M85 6Q122 56 85 84Q48 56 85 6', flame) +
      oval(85, 62, 10, 16, heart) +
      path('M30 86H140Q130 124 85 124T30 86', C.amber) +
      rect(76, 120, 18, 56, C.oak) +
      rect(46, 172, 78, 18, C.amber, 8),
  );
/**
 * Stand and foot come from burner for this one and for everLamp; the flame and its heart make the
 * difference.
 */
export const oilLamp = burner(C.orange, C.yellow);
export const everLamp = burner('#3f9fff', C.white);
const cottage = (wall: string, roof: string, more: string): Art =>
  art(
    250,
    240,
    oval(125, 218, 122, 20, C.white) +
      rect(40, 100, 170, 118, wall) +
      path('M10 108Q56 84 66 30H184Q194 84 240 108z', roof) +
      rect(102, 146, 46, 72, C.violet, 4) +
      rect(52, 128, 36, 36, C.sky, 4) +
      rect(162, 128, 36, 36, C.sky, 4) +
      more,
  );
/**
 * The extras are painted last, over roof and walls: seven dabs of cream from x 26 to 224 hide the
 * seam under the roof, and three strawberries stand at 85, 125 and 165.
 */
export const cake = cottage(
  C.butter,
  C.wood,
  many(7, (i) => oval(26 + i * 33, 106, 18, 12, C.white)) + many(3, (i) => put(e('strawberry'), 85 + i * 40, 24, 44)),
);
export const paperHouse = cottage(
  '#f6f1e4',
  '#d98fb0',
  line('M40 108V218M210 108V218M66 30H184', C.oak, 5) +
    fit(word('冥府', { font: 'brush', color: C.ink }), 125, 68, 104, 54),
);
export const envelopes = mix(
  240,
  160,
  [e('red-envelope'), 70, 84, 130, -20],
  [e('red-envelope'), 126, 76, 130],
  [e('red-envelope'), 180, 86, 130, 18],
);
/**
 * The hole is not cut out but painted in the darker colour of the table. On another ground it
 * would need another colour.
 */
const coin = (x: number, y: number): string =>
  oval(x, y, 46, 38, '#f3ead0', { stroke: '#c9b98a', 'stroke-width': 4 }) + rect(x - 12, y - 11, 24, 22, '#a8553f');
export const paperMoney = art(240, 160, coin(60, 52) + coin(136, 42) + coin(188, 84) + coin(50, 112) + coin(122, 114));
/**
 * The colours given with the emoji replace its own with brownish ones. The dark jagged line has to
 * come last to lie on the glass.
 */
export const watch = mix(
  170,
  170,
  line('M85 0V20', C.steel, 5),
  [e('watch', { '#3f5fff': '#8b7a63', '#a4aeeb': '#d8cdb0', '#5235a6': '#5f5142', '#fcd53f': '#f3ead0' }), 85, 92, 150],
  line('M64 70l20 16-8 14 20 20', C.ink, 4),
);

// On the table
const riceBowl: Part = [bowl(), 90, 160, 160];
export const rice = mix(180, 220, riceBowl, line('M20 128L170 100M22 140L172 116', C.walnut, 6));
/**
 * The bowl sits where it does in rice but is laid last, because the sticks stand in it and their
 * lower ends must be hidden; there the chopsticks lie on top.
 */
export const offering = mix(
  180,
  220,
  line('M68 130L60 30M90 126V20M112 130L120 30', C.yellow, 7),
  oval(60, 28, 5, 6, C.red) + oval(90, 18, 5, 6, C.red) + oval(120, 28, 5, 6, C.red),
  riceBowl,
);
/**
 * Spreads the food about the middle, 62 apart: two pieces stand at 99 and 161, three at 68, 130
 * and 192, each 96 wide. A single one stands at 130 and gets 150. Without food the plate stays
 * empty.
 */
export const dish = (...food: Art[]): Art =>
  mix(
    260,
    170,
    plate({ h: 170, deep: 100 }).svg,
    ...food.map((one, i) => stand(one, 130 + (i - (food.length - 1) / 2) * 62, 146, food.length > 1 ? 96 : 150)),
  );

/**
 * The table's rect comes after granny and hides her lower part; dish and phone follow it and so
 * lie on top.
 */
export const cover = photo(
  '#ecc98f',
  [lantern, 56, 62, 60],
  [lantern, 244, 62, 60],
  [granny, 150, 116, 140],
  rect(0, 192, 300, 70, '#c4714f'),
  [dish(e('peach'), e('peach')), 96, 208, 96],
  [phone, 232, 196, 76],
);
