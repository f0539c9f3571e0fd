/*
 * Draws the prehistoric valley of level 61 and everything placed in it. Most animals are functions
 * that take a colour or extra parts, so a plain animal and its out-of-place twin come from the
 * same code and differ in one detail, such as scarves, a cone or pizza slices. Small string
 * helpers for fronds, legs, eyes and horns are drawn around a fixed point and then moved, and the
 * animals face left. The constants are built at load time, so a helper has to stay above its first
 * use.
 */
import {
  type Art,
  art,
  C,
  dark,
  emoji as e,
  faded,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  smoke,
  steam,
} from '#art/kit/index.ts';

/**
 * `SHELL` is shared by eggs, horns, fossils and the pale half of the soup, so a change to it
 * spreads widely.
 */
const [FERN, DEEP, STONE, SHELL] = ['#3f9a4d', '#236b45', '#a98a80', '#fff3dc'];
/**
 * One leaf growing upwards from the origin, so that callers can turn it about its root. The tip
 * ends 24 to the right, which makes it lean by about 8 degrees.
 */
const frond = (color: string): string =>
  line('M0 0Q0-90 24-170', color, 6) +
  many(8, (i) => {
    // The square makes x follow the bend of the stem, while the leaflets shorten towards the tip.
    // Leaflet 4 sits at 6.72,-104 and reaches 20.8 to either side; the last one reaches 9.4.
    const [x, y, reach] = [i * i * 0.42, -28 - i * 19, 36 - i * 3.8];
    return line(`M${x - reach} ${y - 14}L${x} ${y}L${x + reach} ${y - 8}`, color, 11);
  });
/**
 * Five fronds fan out from one root at turns of -68, -38, -8, 22 and 52. The shift of 8 cancels
 * the lean built into a frond, so the middle one stands upright and the fan is even.
 */
export const fern = (color = FERN): Art =>
  art(
    340,
    190,
    many(5, (i) => move(frond(color), 170, 186, 1, i * 30 - 68)),
  );
/**
 * The bark marks are spaced 34 apart, and rounding down keeps them on the trunk: from 160 to 440
 * there are 280 / 34, so 8 marks, the last ending at 428. The x values are fixed for a picture 340
 * wide.
 */
const trunk = (top: number, foot: number): string =>
  rect(156, top, 28, foot - top, C.walnut, 10) +
  line(
    many(Math.floor((foot - top) / 34), (i) => `M158 ${top + 20 + i * 34}l12 10l12-10`),
    C.wood,
    5,
  );
/**
 * The turns run from -118 to 106, so the outermost fronds pass the horizontal and droop. They come
 * after the trunk and cover its top.
 */
export const treeFern = art(
  340,
  440,
  trunk(160, 440) + many(8, (i) => move(frond(i % 2 ? DEEP : FERN), 170, 170, 0.92, i * 32 - 118)),
);
export const rock = art(
  240,
  150,
  path('M0 150L22 52L84 4L180 14L226 70L240 150Z', STONE) + path('M180 14L226 70L240 150H176L190 76Z', dark(0.14)),
);

/**
 * The backdrop is painted from far to near: sky, volcano, ferns, meadows, river and the nest in
 * front. Each sky band is 400 high but starts only 140 below the last, so the next one covers the
 * rest and no gap can show. Grass tufts with an even index fall at x 0 to 559 and odd ones from
 * 1000 upwards, which leaves the middle to the river.
 */
export const valley = mix(
  1500,
  1800,
  many(5, (i) => rect(0, i * 140, 1500, 400, ['#f2703c', '#fb8d48', '#ffaa5a', '#ffc474', '#ffdc98'][i] as string)),
  oval(300, 440, 130, 130, '#fff0bd'),
  [faded(smoke('#b8553f'), 0.5), 1290, 130, 260],
  path('M0 700V540L130 440L290 590L450 480L680 700Z', '#d9764f'),
  path('M640 720Q900 540 950 330H1190Q1250 560 1500 660V720Z', '#84443c'),
  path(
    'M950 330H1190L1222 430Q1190 470 1170 410Q1160 600 1122 560Q1110 420 1080 430Q1050 520 1020 430Q990 400 960 500Q900 540 926 410Z',
    '#ff6a26',
  ),
  many(15, (i) => put(fern('#6f9150'), i * 108, 655 + (i % 2) * 14, 210)),
  path('M0 700Q400 650 760 700T1500 690V1800H0Z', '#b4c262'),
  path('M0 990Q380 900 800 990T1500 960V1800H0Z', '#8db651'),
  path(
    'M790 700Q640 800 800 900Q960 1010 700 1130Q520 1230 600 1500H1020Q860 1270 1000 1150Q1140 1000 900 880Q760 800 840 700Z',
    '#62c3c0',
  ),
  line('M780 830h50M880 990h80M790 1130h90M690 1290h70M790 1370h90', light(0.5), 8),
  line(
    many(50, (i) => `M${((i * 211) % 560) + (i % 2) * 1000} ${760 + ((i * 97) % 640)}l8 20l8-26l8 26l10-18`),
    dark(0.12),
    5,
  ),
  many(9, (i) => put(fern(DEEP), i * 190, 1430 - Math.abs(i - 4) * 14, 330)),
  oval(750, 1740, 900, 290, '#8a5630'),
  oval(750, 1760, 780, 220, '#5c3823'),
  many(110, (i) => {
    // Dividing by 109, not 110, makes the last twig land exactly on the far end. The angle runs
    // from pi to 2 pi, where the sine is zero or negative, so the twigs follow the upper rim.
    const a = Math.PI * (1 + i / 109);
    // The remainder varies the rim height by up to 69 without real randomness. Twig 55 lands near
    // x 762 and y 1750 - 280 = 1470.
    const [x, y] = [750 + Math.cos(a) * 830, 1750 + Math.sin(a) * (225 + ((i * 29) % 70))];
    // The first term tilts the twigs along the curve, upwards on the left and downwards on the
    // right. The second adds a scatter of -18 to 17 degrees.
    return move(
      line('M-80 0Q0-14 80 0', [C.oak, '#b4763c', '#e3ad62'][i % 3] as string, 11),
      x,
      y,
      1,
      (i - 55) * 0.5 + ((i * 17) % 36) - 18,
    );
  }),
);

/**
 * The pupil is 2 units left of centre, so the animals look the way they are heading.
 */
const eye = (x: number, y: number): string => oval(x, y, 12, 13, C.white) + oval(x - 2, y, 6, 8, C.ink);
/**
 * Each x is the left edge of a leg 44 wide and 90 high. Callers choose y so that the feet stop at
 * or just above the bottom of the picture, as with 180 + 90 = 270 for the horned animal.
 */
const legs = (color: string, y: number, ...xs: number[]): string =>
  xs.map((x) => rect(x, y, 44, 90, color, 18)).join('');

/**
 * The load is drawn first, so the feet and body lie over it. Without a load the picture is 150
 * high; any load raises it to 270 to make room underneath.
 */
export const pterosaur = (...load: (Part | string)[]): Art =>
  mix(
    300,
    load.length ? 270 : 150,
    ...load,
    path('M150 90Q90 10 0 30Q60 60 70 110Q110 90 150 116Q200 90 236 110Q246 60 300 24Q210 10 150 90Z', '#8b4a78'),
    oval(150, 102, 24, 34, C.plum) + line('M140 126v22M160 126v22', C.plum, 7),
    path('M80 78L136 46L196 24L166 66Q150 88 80 78Z', C.plum) + eye(144, 60),
  );
export const porter = pterosaur([e('luggage'), 150, 200, 140]);
/**
 * The chopsticks come before the pot, so their lower ends vanish behind the rim. The pale path
 * covers the left half of the red soup, and its return curve forms the wavy divide.
 */
export const hotSpring = mix(
  300,
  250,
  [steam(), 110, 64, 90],
  line('M170 130L270 10M190 134L292 26', C.butter, 10),
  line('M30 170H6v30h30M270 170h24v30h-30', C.amber, 10),
  path('M26 150H274Q274 246 200 246H100Q26 246 26 150Z', '#c47a3a'),
  oval(150, 150, 126, 40, C.amber) + oval(150, 150, 112, 30, C.red),
  path('M150 120A112 30 0 0 0 150 180Q190 164 150 150T150 120Z', SHELL),
  [e('hot-pepper'), 212, 144, 48],
  [e('brown-mushroom'), 92, 142, 44],
);

/**
 * Extras in `on` are placed last, which is what lets scarves wrap over the neck instead of
 * vanishing behind it.
 */
export const longNeck = (color: string, ...on: (Part | string)[]): Art =>
  mix(
    400,
    480,
    legs(color, 388, 130, 190, 262),
    path('M280 310Q350 380 400 350Q370 420 270 410Z', color) + oval(210, 356, 112, 70, color),
    line('M140 340Q84 270 92 60', color, 56) +
      oval(68, 44, 58, 34, color) +
      eye(74, 34) +
      line('M20 54q20 10 40 4', dark(0.4), 4),
    many(4, (i) => oval(180 + i * 32, 318 + (i % 2) * 20, 13, 9, light(0.25))),
    ...on,
  );
/**
 * The origin is the middle of the band, so x,y is the point on the neck to wrap. The band is drawn
 * after the hanging end and covers its top.
 */
const scarf = (x: number, y: number, color: string): string =>
  move(
    path('M10 0L74 26L60 58L2 22Z', color) +
      line('M50 20L38 42', C.white, 7) +
      line('M74 30l14 6M69 42l14 6M64 54l14 6', color, 5) +
      rect(-42, -18, 84, 36, color, 16) +
      line('M-20-14V14M6-14V14', C.white, 7),
    x,
    y,
  );
/**
 * The neck bends, so the x values shift from 108 to 96 to 92 as the scarves go up.
 */
export const muffled = longNeck('#4aa5a0', scarf(108, 246, C.blue), scarf(96, 180, C.amber), scarf(92, 114, C.red));

/**
 * The origin is the middle of the base, so turning a horn leaves its root in place.
 */
const horn = (x: number, y: number, turn: number): string => move(path('M-14 0L0-76L14 0Z', SHELL), x, y, 1, turn);
/**
 * The nose is a parameter so that something else can replace the horn; passing an empty string
 * would leave the nose bare. The seven studs sit on the edge of the frill and are drawn before it,
 * so only their outer parts show. Stud 4 has angle 4 * 0.55 - 2.4 = -0.2 and lands near 205,111.
 */
export const triceratops = (color: string, nose: string = horn(44, 156, -20)): Art =>
  mix(
    380,
    270,
    legs(color, 180, 140, 196, 264),
    path('M290 130Q340 190 380 186Q340 226 280 210Z', color) + oval(226, 160, 100, 66, color),
    many(7, (i) => oval(140 + Math.cos(i * 0.55 - 2.4) * 66, 126 + Math.sin(i * 0.55 - 2.4) * 76, 13, 13, SHELL)),
    oval(140, 126, 64, 76, color) + oval(140, 126, 64, 76, dark(0.18)),
    horn(110, 130, -14) +
      horn(138, 132, 4) +
      oval(94, 172, 76, 48, color) +
      eye(106, 160) +
      line('M28 190q30 14 60 4', dark(0.4), 4),
    nose,
  );
/**
 * The cone replaces the nose horn and is likewise drawn from the middle of its base. Its foot at
 * 52,146 is close to the usual horn's 44,156.
 */
export const coned = triceratops(
  '#c98450',
  move(
    path('M-32 0L-8-116H8L32 0Z', '#ff5a1f') +
      path('M-25-32L-20-58H20L25-32ZM-16-76L-12-94H12L16-76Z', C.white) +
      rect(-44, -6, 88, 14, '#d8400f', 4),
    52,
    146,
    1,
    -14,
  ),
);

/**
 * `pizzas` lists which of the five back plates, counted from 0 at the head end, become pizza
 * slices. Other indices have no effect, and the default empty list gives the plain animal.
 */
export const stegosaur = (color: string, pizzas: readonly number[] = []): Art =>
  mix(
    420,
    280,
    many(5, (i) => {
      const plate = pizzas.includes(i)
        ? path('M-38 0L0-96L38 0Z', '#ffd45e') +
          line('M-36-10H36', C.oak, 16) +
          oval(-10, -34, 10, 10, C.red) +
          oval(13, -30, 8, 8, C.red) +
          oval(2, -60, 8, 8, C.red) +
          oval(-4, -46, 4, 3, C.green)
        : path('M-26 0L-36-40L0-88L36-40L26 0Z', '#f7a63e');
      // The square lowers the outer plates along the curve of the back: plates 0 to 4 sit at y
      // 152, 113, 100, 113 and 152, turned from -44 to 44 degrees. The body is drawn later and
      // covers their bases.
      return move(plate, 96 + i * 60, 100 + (i - 2) ** 2 * 13, 1, (i - 2) * 22);
    }),
    legs(color, 190, 130, 184, 256),
    path('M40 200Q110 100 216 100Q320 100 420 210Q340 200 290 236H140Q100 220 50 236Z', color) +
      oval(48, 214, 46, 26, color) +
      eye(46, 206),
  );

/**
 * The dark mouth comes before the jaws, and the teeth after them, pointing down from y 120 and up
 * from y 172. The small arm is drawn late so that it reaches over the body to the brush handle at
 * 180,270. Foam goes on last, over the teeth and the brush.
 */
export const rex = mix(
  440,
  460,
  line('M180 270L40 150', C.blue, 16),
  move(rect(-16, -60, 26, 76, C.blue, 12) + many(5, (i) => rect(8, -56 + i * 14, 34, 10, C.white, 4)), 40, 146, 1, -20),
  legs('#5c8f34', 366, 206) +
    path('M300 260Q360 360 440 340Q400 420 270 390Z', '#6fa83c') +
    oval(260, 290, 80, 110, '#6fa83c') +
    oval(226, 306, 42, 76, '#d8e59a'),
  oval(290, 364, 46, 50, '#5c8f34') + rect(250, 400, 74, 56, '#5c8f34', 20),
  path('M230 110L90 110L110 190H240Z', C.wine),
  rect(70, 30, 220, 92, '#6fa83c', 40) + rect(210, 60, 84, 170, '#6fa83c', 40) + rect(100, 170, 160, 42, '#6fa83c', 20),
  many(5, (i) => path(`M${88 + i * 24} 120l11 24l11-24ZM${108 + i * 20} 172l9-18l9 18Z`, C.white)),
  eye(222, 68) + oval(98, 60, 6, 5, C.ink) + line('M236 250L180 266', '#5c8f34', 22),
  oval(78, 108, 18, 16, C.white) +
    oval(92, 156, 14, 14, C.white) +
    oval(52, 58, 11, 11, C.white) +
    oval(104, 196, 11, 14, C.white),
);

/**
 * The canopy has four scallops, each 75 wide. The darker shapes repaint the second and fourth
 * along the same edge points, so a change to the first outline must be repeated in them.
 */
export const umbrellaTree = mix(
  340,
  440,
  line('M170 30V390q0 40-30 40t-30-34', C.walnut, 16),
  path('M20 180Q30 50 170 44Q310 50 320 180Q282 150 245 180Q207 150 170 180Q132 150 95 180Q58 150 20 180Z', FERN),
  path('M170 44Q100 80 95 180Q132 150 170 180ZM170 44Q310 50 320 180Q282 150 245 180Q240 80 170 44Z', DEEP),
);
/**
 * The ferns come last and overgrow the wheels, as if the bicycle had been standing there for ages.
 */
export const bike = mix(
  300,
  220,
  many(2, (i) => oval(66 + i * 168, 146, 56, 56, 'none', { stroke: C.ink, 'stroke-width': 11 })),
  line('M66 146L110 70L144 146H66M144 146L214 70M234 146L206 36', C.yellow, 14) +
    line('M88 58h44M186 34h40', C.ink, 13) +
    rect(224, 46, 52, 36, C.steel, 6),
  [fern(), 130, 180, 150],
  [fern(DEEP), 250, 190, 110],
);
export const dragonfly = art(
  140,
  110,
  many(4, (i) => oval(i % 2 ? 104 : 36, 34 + Math.floor(i / 2) * 20, 34, 9, light(0.85))) +
    line('M70 30V104', '#2f6f9f', 10) +
    oval(70, 20, 13, 12, '#2f6f9f'),
);
/**
 * Lies on the same rock as the phone fossil, which makes it the ordinary counterpart.
 */
export const ammonite = mix(
  240,
  150,
  [rock, 120, 75],
  line('M112 84q12-12 16 4q0 22-26 16q-26-14-6-42q34-22 54 14q8 36-24 50', SHELL, 8),
);
/**
 * The phone is drawn around its own centre so that it can be tilted by 24 degrees as one piece.
 * The six icons form two columns and three rows.
 */
export const fossilPhone = mix(
  240,
  150,
  [rock, 120, 75],
  move(
    rect(-32, -54, 64, 108, SHELL, 12) +
      rect(-25, -44, 50, 78, '#6d5650', 4) +
      many(6, (i) => rect(-19 + (i % 2) * 22, -38 + Math.floor(i / 2) * 23, 16, 16, SHELL, 4)) +
      oval(0, 44, 6, 6, '#6d5650'),
    112,
    82,
    1,
    24,
  ),
);

/**
 * The remainder spreads the speckles sideways while they move down 25 at a time; speckle 6 sits at
 * x 44 + 318 % 120 = 122 and y 210.
 */
export const egg = art(
  200,
  250,
  path('M100 0C170 0 200 110 200 160Q196 250 100 250T0 160C0 110 30 0 100 0Z', SHELL) +
    many(7, (i) => oval(44 + ((i * 53) % 120), 60 + i * 25, 13, 9, '#d9c39a')),
);
/**
 * Two light tones of the ball are swapped for the egg colour, so it blends in among the real eggs.
 */
export const ballEgg = e('volleyball', { '#f3eef8': SHELL, '#f4f4f4': SHELL });
/**
 * The cracked shell is drawn over the neck, so the young animal seems to sit inside. Whatever is
 * in `has` goes on top of both.
 */
export const hatchling = (...has: Part[]): Art =>
  mix(
    260,
    340,
    line('M150 230V110', C.leaf, 64) +
      oval(124, 80, 76, 54, C.leaf) +
      eye(112, 62) +
      eye(156, 64) +
      oval(164, 98, 14, 9, C.pink) +
      line('M66 98q24 16 54 8', dark(0.4), 5),
    path('M48 200L84 230L112 190L148 230L184 190L212 226L248 196Q262 340 148 340T48 200Z', SHELL) +
      oval(110, 280, 14, 9, '#d9c39a') +
      oval(190, 296, 14, 9, '#d9c39a'),
    ...has,
  );
export const bottleFed = hatchling([e('baby-bottle'), 66, 150, 130, 70]);
/**
 * The straw lines use the lightest twig colour of the nest, which ties the hanger to the rim.
 */
export const hanger = art(
  230,
  130,
  line('M115 56V40q24-6 18-24t-34 0M115 56L10 116H220Z', '#7fc4e8', 10) +
    line('M20 84Q70 100 120 126M150 124L220 84', '#e3ad62', 11),
);

/**
 * Reuses the long-necked animal, a fern and an egg, so changes to them reach the cover too.
 */
export const cover = photo(
  '#ffaa5a',
  path('M110 244L190 70H230L300 244Z', '#84443c'),
  oval(150, 260, 200, 60, '#8db651'),
  [longNeck('#4aa5a0'), 130, 140, 160],
  [fern(DEEP), 236, 216, 130],
  [egg, 50, 220, 44],
);
