/*
 * Draws a cooking station and the foods, tools and tricks that go with it. The station is one
 * large backdrop with the burning wok and two fists on top. The smaller pictures are built from
 * shared parts, such as the plate and the basket, with later parts painted over earlier ones.
 * Scattered pieces are placed by arithmetic on their index, so the drawing comes out the same each
 * time.
 */
import {
  type Art,
  art,
  C,
  cloud,
  dark,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
} from '#art/kit/index.ts';

const STEEL = '#aab3bf';
/**
 * The blue ring runs 14 inside the rim, so r has to be larger than 14.
 */
const plate = (x: number, y: number, r: number): string =>
  oval(x, y, r, r, C.white) + oval(x, y, r - 14, r - 14, 'none', { stroke: C.sky, 'stroke-width': 5 });
/**
 * The origin is the middle of the fist, and the arm runs 750 down from there. A turn thus swings
 * the arm while the hand keeps its grip, and in the station the sleeve ends below the picture.
 */
const fist = (x: number, y: number, turn: number): string =>
  move(
    rect(-62, 110, 124, 640, C.white, 20) +
      rect(-46, 20, 92, 110, C.skin) +
      rect(-68, 104, 136, 40, C.silver, 10) +
      oval(0, 0, 66, 62, C.skin) +
      many(4, (i) => oval(-45 + i * 30, -46, 17, 28, C.skin)) +
      line('M-30 -60v30M0 -64v32M30 -60v30', C.shade, 5),
    x,
    y,
    1,
    turn,
  );
/**
 * Drawn around (0, 0) so that it can be moved and scaled as a whole, to full size in the station
 * and to 0.23 on the cover. The 18 flames, 20 degrees apart, come first, and the pan's disc of
 * radius 300 hides their roots at 270. The food spreads by the square root of its index, which
 * keeps it even: the last piece, i = 21, lies about 156 from the middle, still inside the sauce.
 */
const wok =
  many(18, (i) =>
    move(
      path('M-50 -270Q-56 -340 14 -384Q8 -330 54 -270Z', i % 2 ? C.orange : '#ff5a2b') +
        path('M-24 -280Q-24 -326 8 -346Q8 -310 28 -280Z', C.yellow),
      0,
      0,
      1,
      i * 20,
    ),
  ) +
  line('M-130 260L-230 500', C.walnut, 56) +
  oval(0, 0, 300, 300, '#2f2c3a') +
  oval(0, 0, 272, 272, '#474456') +
  oval(0, 10, 190, 184, '#a8542c') +
  many(22, (i) =>
    move(
      rect(-22, -16, 44, 32, [C.oak, C.leaf, C.red][i % 3] ?? C.oak, 8),
      Math.cos(i * 2.4) * 34 * Math.sqrt(i),
      10 + Math.sin(i * 2.4) * 34 * Math.sqrt(i),
      1,
      i * 47,
    ),
  ) +
  line('M-230 -90Q-190 -200 -80 -236', light(0.25), 12);
/**
 * The fists come last, over the wok. The left one, at (540, 1450), lies on the handle, which runs
 * from (620, 1250) to (520, 1490) once the wok is moved, so wok and fist must be moved together.
 */
export const station = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, STEEL) +
    many(30, (i) => rect((i * 397) % 1300, 270 + i * 50, 320, 4, light(0.2))) +
    rect(0, 0, 1500, 230, '#e9edf0') +
    line(
      many(12, (i) => `M${i * 130} 0V230m0 -115h130`),
      dark(0.08),
      4,
    ) +
    rect(0, 226, 1500, 26, '#7d8794'),
  rect(250, 50, 1000, 140, C.wine, 16) + letters('纯手工 · 零添加 · 现炒', 750, 120, 84, C.butter),
  rect(390, 620, 720, 740, '#7d8794', 50) + oval(750, 990, 420, 420, 'rgba(255,130,45,0.22)') + move(wok, 750, 990),
  rect(0, 1700, 1500, 100, '#6a7380') +
    many(2, (i) => oval(690 + i * 130, 1740, 36, 36, C.night) + line(`M${690 + i * 130} 1740l16 -22`, C.orange, 8)),
  rect(30, 900, 330, 440, '#d9a566', 30) + rect(330, 400, 740, 120, '#7d8794', 14),
  rect(24, 560, 350, 324, '#3f9fc0', 40) +
    rect(42, 578, 314, 288, '#8fd3e6', 28) +
    line('M20 56H230M1270 56H1480', '#7d8794', 12),
  fist(540, 1450, 22) + fist(1010, 1150, -14),
);

/**
 * The specks spiral outward by 4.6 a step; the last is 36.8 from the middle, inside the spice's
 * radius of 50.
 */
export const spice = (color: string): Art =>
  art(
    130,
    130,
    oval(65, 65, 63, 63, C.white) +
      oval(65, 65, 50, 50, color) +
      many(9, (i) => oval(65 + Math.cos(i * 2.4) * i * 4.6, 65 + Math.sin(i * 2.4) * i * 4.6, 4, 4, dark(0.25))),
  );
/**
 * The food is 130 wide and leaves the plate's blue ring, 168 across, in view.
 */
export const served = (food: Art): Art => mix(200, 200, plate(100, 100, 98), [food, 100, 100, 130]);
/** A steel pan, heaped with one ingredient. */
export const pan = (food: Art): Art =>
  mix(
    170,
    130,
    rect(0, 0, 170, 130, '#e9edf0', 18) + rect(10, 10, 150, 110, '#7d8794', 12),
    ...[0, 1, 2, 3, 4].map((i): Part => [food, 44 + i * 20.5, i % 2 ? 44 : 82, 62, i * 25 - 50]),
  );
/**
 * The liquid starts 16 lower in each tube and is 16 shorter, so all three end at the same bottom,
 * 196.
 */
export const tubes = mix(
  190,
  210,
  many(
    3,
    (i) =>
      rect(22 + i * 54, 6, 40, 196, '#eef8ff', 20) +
      rect(27 + i * 54, 60 + i * 16, 30, 136 - i * 16, [C.leaf, C.violet, C.rose][i] ?? C.rose, 15),
  ) +
    rect(2, 118, 186, 60, C.oak, 8) +
    letters('祖传秘方', 95, 148, 43, C.white),
);
export const powder = mix(
  180,
  220,
  rect(20, 20, 140, 196, C.yellow, 18) + rect(14, 4, 152, 40, C.green, 10) + letters('鸡精', 90, 180, 58, C.wine),
  [e('chicken'), 90, 98, 96],
);
export const cloth = art(
  200,
  150,
  path('M6 20Q100 -8 190 14L196 120Q100 156 10 136Z', '#7fb2e0') +
    line('M50 12V142M100 6V142M150 8V134M8 56H192M8 100H194', light(0.5), 7),
);
/**
 * The cloth goes over the powder and hides most of the chicken, but ends above the name 鸡精, which
 * stays readable.
 */
export const coveredPowder = mix(220, 230, [powder, 110, 120, 170, 12], [cloth, 116, 66, 200, 14]);
/**
 * The packet is drawn around its own middle, so its stripes and letters tilt with it; the sauce
 * comes first and seems to run out from under it.
 */
export const pouch = mix(
  280,
  300,
  path('M70 200Q20 230 30 296H100Q80 250 120 220Z', '#a8542c'),
  move(
    rect(-90, -110, 180, 220, '#e6e9ef', 10) +
      rect(-90, -110, 180, 22, C.steel) +
      rect(-90, -66, 180, 130, C.red) +
      letters('保质', 0, -32, 62, C.butter) +
      letters('三年', 0, 30, 62, C.butter),
    160,
    130,
    1,
    24,
  ),
);
/**
 * Odd indexes are the right-hand column, so the right half of the meat already has the red of the
 * paint tin and the left half is still pale.
 */
export const painted = mix(
  290,
  260,
  plate(120, 140, 116),
  many(4, (i) => rect(52 + (i % 2) * 72, 76 + Math.floor(i / 2) * 68, 62, 58, i % 2 ? '#b32d1e' : '#f3e3dc', 10)),
  oval(236, 56, 52, 52, C.silver) + oval(236, 56, 42, 42, '#b32d1e') + letters('漆', 236, 56, 50, C.white),
  [e('paintbrush'), 206, 170, 140],
);
/**
 * The glue tube's tip is its lowest point before the turn, and the tilt of 34 degrees aims it down
 * and left at the meat.
 */
export const glued = mix(
  280,
  250,
  [e('cut-of-meat'), 120, 140, 220],
  line('M70 80l30 44l-16 30l44 50M100 124l90 -10', C.white, 10),
  move(
    rect(-30, -70, 60, 120, C.white, 10) +
      path('M-14 50H14L0 96Z', C.orange) +
      rect(-30, -46, 60, 70, C.blue) +
      letters('胶', 0, -10, 48, C.white),
    226,
    76,
    1,
    34,
  ),
);
export const spray = mix(
  260,
  300,
  [cloud(), 74, 60, 150],
  rect(130, 80, 124, 216, C.orange, 18) +
    path('M138 84Q192 30 246 84Z', C.silver) +
    rect(174, 30, 34, 30, C.white, 6) +
    letters('锅气', 192, 246, 54, C.white),
  [e('fire'), 192, 156, 84],
);
/**
 * The hose starts at the white valve on the leaf and ends at the pump, so its two ends must follow
 * if either is moved.
 */
export const inflatable = mix(
  260,
  220,
  [e('leafy-green'), 100, 100, 190],
  oval(76, 130, 15, 15, C.white) +
    line('M76 130Q110 230 190 190', C.night, 8) +
    rect(186, 90, 40, 116, C.blue, 8) +
    line('M206 90V40M176 38h60M176 210h60', C.night, 11),
);
export const takeaway = mix(
  250,
  290,
  line('M80 80Q80 6 125 6T170 80', C.amber, 14) +
    path('M24 66H226L240 284H10Z', C.yellow) +
    rect(24, 144, 202, 130, C.white) +
    letters('隔壁\n饭店', 125, 209, 58),
  [e('motor-scooter'), 125, 104, 74],
);
export const sizzle = mix(
  270,
  220,
  [e('radio'), 120, 130, 190],
  move(letters('滋啦～', 0, 0, 58, C.wine), 176, 34, 1, 10),
);
/**
 * Steps of 2.1 radians, about a third of a circle, spread the three eggs evenly; whatever is
 * passed in lies on top of them.
 */
const basket = (...more: (Part | string)[]): Art =>
  mix(
    220,
    220,
    oval(110, 110, 108, 108, C.oak) +
      oval(110, 110, 90, 90, C.wood) +
      many(3, (i) => oval(110 + Math.cos(i * 2.1 + 2) * 46, 110 + Math.sin(i * 2.1 + 2) * 46, 35, 42, C.paper)),
    ...more,
  );
export const eggs = basket();
/**
 * The red bat covers most of the eggs, and three balls take their place.
 */
export const balls = basket(
  line('M150 150L206 206', '#f0c98a', 26) + oval(112, 112, 80, 80, C.red),
  many(3, (i) => {
    // The same angles as the eggs, around (92, 90) and not (110, 110); the first ball lands near
    // (73, 132).
    const [x, y] = [92 + Math.cos(i * 2.1 + 2) * 46, 90 + Math.sin(i * 2.1 + 2) * 46];
    // A dark disc, 2 lower and to the right, gives the shadow; only ball 0 is amber.
    return (
      oval(x, y, 33, 33, dark(0.25)) +
      oval(x - 2, y - 2, 31, 31, i ? C.white : C.amber) +
      letters('★', x, y, 30, C.wine)
    );
  }),
);
/**
 * The remainders scatter the rings without chance and keep them on the canvas: i = 3 gives x = 20
 * + 21 = 41 and y = 16 + 21 = 37.
 */
export const rings = art(
  160,
  110,
  many(9, (i) =>
    oval(20 + ((i * 47) % 120), 16 + ((i * i * 29) % 80), 12, 10, 'none', { stroke: C.green, 'stroke-width': 7 }),
  ),
);

/**
 * At scale 0.23 the flames reach about 88 from the wok's middle.
 */
export const cover = photo(
  STEEL,
  move(wok, 150, 112, 0.23),
  [e('garlic'), 50, 210, 46],
  [e('hot-pepper'), 250, 206, 54],
);
