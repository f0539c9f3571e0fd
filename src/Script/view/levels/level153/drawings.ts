/*
 * Draws a gym on two floors with its equipment, lockers and members. Common shapes are built once
 * and varied: one treadmill runs empty or carries sushi, one bar takes iron plates or doughnuts,
 * and one strap holds a bag or a kebab. Parts are painted in the order in which they are listed,
 * and many of the jokes rest on that, with the later part hiding the end of the earlier one. The
 * exported standing heights count upwards, whereas the drawings count downwards.
 */
import {
  type Art,
  art,
  C,
  centred,
  cobweb,
  dark,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  stool,
} from '#art/kit/index.ts';

/** Where one stands: on the mezzanine, at the back wall, and in front. */
export const [DECK, BACK, FRONT] = [350, -330, -850];

/**
 * The house colours of the gym: the hall, the machines and the locker doors take them from here.
 */
const [LIME, COAL, GREY] = ['#b5e62e', '#2c3036', '#565d66'];
/**
 * The mezzanine is drawn at -DECK, because DECK counts upwards; both move together when it
 * changes. The floor lines spread towards the front: for i = 4 the line is upright at 0, while for
 * i = 0 it runs from -760 to -1080.
 */
export const hall = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 560, '#dcebc0') +
    many(
      4,
      (i) =>
        rect(-720 + i * 370, -770, 330, 300, '#bfe6f2', 12) +
        path(`M${-680 + i * 370} -470l120-300h60l-120 300z`, light(0.5)),
    ),
  rect(-750, -900, 1500, 116, COAL) + letters('练不练随缘　卡先办十年', 0, -826, 62, LIME),
  rect(-750, -340, 1500, 620, GREY) +
    path('M-200 280L100-300H260L-40 280zM300 280L600-300H660L360 280z', 'rgba(181,230,46,0.25)'),
  rect(-750, -DECK, 1500, 56, COAL) +
    rect(-750, -DECK, 1500, 14, LIME) +
    many(6, (i) => oval(-625 + i * 250, -292, 44, 10, '#fff8c8')),
  rect(-750, 280, 1500, 620, '#7d858c') +
    line(
      `${many(9, (i) => `M${i * 190 - 760} 280L${i * 270 - 1080} 900`)}M-750 430h1500M-750 640h1500`,
      dark(0.14),
      5,
    ) +
    rect(-750, 272, 1500, 14, LIME),
  path('M-330 590H750V900H-420z', 'rgba(181,230,46,0.45)'),
);

/**
 * Returns the doll itself, so callers can go on with as to change mood, arms or build and keep the
 * shirt and headband.
 */
const member = (kind: 'man' | 'woman' | 'uncle' | 'aunt', top: string) =>
  doll(kind, { wear: 'tee', colors: [top, C.navy, C.white], hat: 'headband' });
/**
 * Whatever is passed in comes last and so lies over the belt, whose top edge is at 286.
 */
const treadmill = (...on: (Part | string)[]): Art =>
  mix(
    400,
    340,
    line('M364 300L340 110H250', C.steel, 16) + rect(300, 60, 96, 56, COAL, 10) + rect(312, 72, 72, 30, LIME, 5),
    rect(0, 286, 400, 50, COAL, 25) + many(6, (i) => oval(30 + i * 68, 311, 12, 12, C.steel)),
    ...on,
  );
/**
 * The plain machine, standing as an ordinary thing beside the one with the sushi.
 */
export const idleTreadmill = treadmill();
/**
 * The member is painted before the machine, so the belt and console cover him. Both drawings have
 * a box of 400 by 340, which is why the machine's svg can be laid in without moving it. The plates
 * stand 110 apart, each followed by its own sushi.
 */
export const sushiBelt = mix(
  400,
  340,
  [
    member('uncle', C.orange).as({
      mood: 'hungry',
      posture: 'sit',
      arms: ['hold', 'show'],
      holds: { right: 'chopsticks' },
    }),
    140,
    160,
    250,
  ],
  treadmill(
    ...[56, 166, 276].flatMap((x): (Part | string)[] => [oval(x, 280, 52, 11, C.white), [e('sushi'), x, 246, 84]]),
  ).svg,
);
/**
 * The stool comes before the member, so his feet are painted over it.
 */
export const pullUp = mix(
  300,
  440,
  line('M14 436V84H286V436', COAL, 16),
  [stool(C.red), 150, 384, 120],
  [member('man', C.blue).as({ mood: 'proud', arms: ['high', 'high'] }), 150, 178, 226],
);
/**
 * The strings are drawn first: the balloons hide their upper ends, and the plate of the scales,
 * painted last, hides their lower ends at 280.
 */
export const floating = mix(
  300,
  440,
  line('M110 280L40 100M190 280L264 100M190 280L236 50M110 280L76 50', C.ink, 3),
  oval(40, 96, 38, 46, C.rose) +
    oval(80, 48, 38, 46, C.yellow) +
    oval(262, 98, 38, 46, C.blue) +
    oval(226, 48, 38, 46, C.orange),
  [member('aunt', C.violet).as({ mood: 'happy', arms: ['thumb', 'thumb'] }), 150, 200, 210],
  rect(82, 270, 136, 46, C.white, 14) + letters('3公斤', 150, 293, 36, C.red),
);

/**
 * Plain svg text with its corner at 0, 0, shared by the ordinary door and the one with the card
 * reader, so frame and number fall on the same spot in both.
 */
const lockerDoor = (number: string): string =>
  rect(0, 0, 210, 270, LIME, 10, { stroke: COAL, 'stroke-width': 10 }) +
  line('M50 36H160M50 58H160', dark(0.3), 8) +
  letters(number, 105, 222, 50, COAL);
/**
 * The size of 210 by 270 is also the spacing of the lockers in the level, where neighbours are 210
 * or 270 apart and meet without a gap.
 */
export const locker = (number: string): Art => art(210, 270, lockerDoor(number) + rect(166, 116, 16, 56, COAL, 8));
/**
 * Differs from its neighbours by having a reader and a red light in place of the handle.
 */
export const cardLocker = art(
  210,
  270,
  lockerDoor('04') +
    rect(44, 92, 122, 84, COAL, 12) +
    letters('刷卡', 105, 134, 46, C.white) +
    oval(184, 108, 9, 9, C.red),
);
/**
 * The open leaf reaches to 256 and 290, beyond the box. The box keeps the size of the closed door
 * all the same, so that one can replace the other without a jump.
 */
export const openLocker = art(210, 270, rect(0, 0, 210, 270, '#171a1e', 10) + path('M210 0L256 24V290L210 270z', LIME));
/**
 * The backpack is painted last and covers the lower parts of the food, which seems to stick out of
 * it.
 */
export const snackBag = mix(
  200,
  240,
  [e('poultry-leg'), 50, 60, 96, -10, true],
  [e('french-fries'), 108, 50, 100],
  [e('cup-with-straw'), 164, 62, 96, 12],
  [e('backpack'), 100, 156, 180],
);
/**
 * The cobweb is mirrored to sit in the right corner, clear of the lettering.
 */
export const card = mix(
  220,
  150,
  rect(0, 0, 220, 146, C.yellow, 16) +
    letters('十年卡', 96, 44, 52, COAL) +
    rect(0, 80, 220, 56, C.paper) +
    letters('已用1次', 110, 108, 44, C.red),
  [cobweb(), 184, 36, 76, 0, true],
);
/**
 * Belongs to the card as a hidden child, which the script shows while the card is held.
 */
export const signal = art(120, 70, line('M10 34Q60-10 110 34M30 50Q60 22 90 50M52 64q8-6 16 0', C.sky, 10));

/** The mirror leans, and flatters. */
export const flattered = mix(
  430,
  500,
  `<g transform="rotate(6 270 250)">${rect(130, 10, 290, 470, COAL, 16) + rect(144, 24, 262, 442, '#cfeaf2', 8) + path('M160 300L330 24h50L160 390z', light(0.6))}</g>`,
  [
    doll('man', { wear: 'trunks', build: 'tall', hat: 'headband', mood: 'smug', arms: ['behind', 'behind'] }),
    276,
    244,
    250,
  ],
  [e('flexed-biceps', { '#ffc83d': C.skin }), 200, 268, 104],
  [e('flexed-biceps', { '#ffc83d': C.skin }), 352, 268, 104, 0, true],
  line('M276 290v56M256 308h40M256 326h40', '#c98f70', 5),
  [member('man', C.rose).as({ build: 'round', mood: 'love', arms: ['hip', 'show'] }), 90, 330, 230],
);
/**
 * The strap forks and ends at 96. A body should begin at about 90 and is painted afterwards, so
 * that it covers the ends.
 */
const hung = (...body: (Part | string)[]): Art =>
  mix(190, 440, line('M95 0V50L50 96M95 50L140 96', C.silver, 7), ...body);
/**
 * The honest counterpart of the kebab. It has the same box, so the two hang alike at the same
 * width.
 */
export const punchBag = hung(
  rect(30, 90, 130, 320, '#b5532f', 40) + rect(30, 150, 130, 22, COAL) + rect(30, 330, 130, 22, COAL),
);
/**
 * The eight cuts follow the taper of the meat: the first runs from x 30 to 160, the last from 51
 * to 139, as each starts 3 further in and is 6 shorter.
 */
export const kebab = hung(
  path('M20 110Q95 70 170 110L140 390Q95 412 50 390z', '#b5632f') +
    line(
      many(8, (i) => `M${30 + i * 3} ${136 + i * 32}q32 18 ${65 - i * 3} 6t${65 - i * 3} -2`),
      '#74361a',
      8,
    ),
  [e('kitchen-knife'), 150, 250, 110, 30],
  oval(95, 426, 88, 14, C.white),
  [e('fire'), 95, 396, 70],
);
/**
 * What goes inside is painted first, and the trousers with their waistband cover all that lies
 * below the waist.
 */
const leggings = (...inside: Part[]): Art =>
  mix(
    180,
    300,
    ...inside,
    path('M36 90H144L160 296H112L90 170L68 296H20z', C.violet) + rect(32, 84, 116, 24, C.plum, 8),
  );
/**
 * Drawn here by hand, with the leaves at the top, the end that shows above the waistband.
 */
const leek = art(40, 170, line('M20 166V70', C.white, 18) + line('M20 80L6 6M20 80L34 10', C.leaf, 14));
/**
 * The vegetables are centred above the waistband's top edge at 84, so their upper halves stay in
 * view.
 */
export const shoppingLeggings = leggings(
  [leek, 60, 76, 40, -14],
  [e('carrot'), 124, 66, 90, -30],
  [e('leafy-green'), 86, 64, 86, -40],
);
/**
 * The cloth begins at the middle of the hook and is painted over it, so it seems to hang from it.
 */
export const towel = (color: string): Art =>
  art(
    90,
    190,
    oval(45, 12, 11, 11, C.silver) +
      path('M38 12H52L88 160L60 186L40 170L4 180z', color) +
      line('M44 40L36 150M52 50L64 160', dark(0.15), 5),
  );
/**
 * The sole is painted over the lower edge of the upper. The same shoe serves as an ordinary thing
 * and as the flower pot.
 */
export const trainer = art(
  190,
  100,
  path('M8 8Q40 30 78 2Q110 44 164 50Q188 58 186 80H6z', C.rose) +
    rect(2, 74, 188, 24, C.white, 12) +
    line('M84 34l14-12M102 46l14-12M122 54l10-12', C.white, 6),
);
/**
 * The shoe comes last and hides the stem. This drawing is placed twice in the level under one
 * name, as a pair.
 */
export const shoePot = mix(190, 210, [e('tulip'), 56, 66, 130], oval(44, 124, 36, 16, C.walnut), [trainer, 95, 160]);

/**
 * The plates at 76 and 344 are even about 210, the middle of the bar. Any drawing can serve as a
 * plate, as it is scaled to 150.
 */
const barbell = (plate: Art): Art =>
  mix(420, 150, line('M6 75H414', C.silver, 14), [plate, 76, 75, 150], [plate, 344, 75, 150]);
/**
 * Lies about the level as the ordinary bar to compare with the doughnuts.
 */
export const ironBarbell = barbell(
  art(150, 150, oval(75, 75, 66, 66, COAL) + oval(75, 75, 42, 42, GREY) + oval(75, 75, 12, 12, C.silver)),
);
/**
 * The bar is placed after the member, across the full width of 420, and passes in front of his
 * raised hands.
 */
export const doughnutLifter = mix(
  420,
  430,
  [member('man', C.jade).as({ build: 'stout', mood: 'hungry', arms: ['high', 'high'] }), 210, 226, 280],
  [barbell(e('doughnut')), 210, 96, 420],
);
/**
 * The drops leave the nozzle in three columns, 18 apart, and spread as they go: at x 222 they lie
 * at y 144, 154 and 164, at x 186 already at 120, 154 and 188.
 */
export const sprayed = mix(
  330,
  430,
  [
    member('woman', C.pink).as({ hair: 'ponytail', mood: 'wink', arms: ['raise', 'reach'], holds: { left: 'phone' } }),
    140,
    216,
    280,
  ],
  rect(238, 196, 60, 100, C.sky, 18) +
    rect(256, 166, 24, 34, C.white) +
    path('M232 142H300V170H232z', C.red) +
    letters('汗', 268, 246, 44, C.navy),
  many(9, (i) => oval(222 - (i % 3) * 18, 154 + (Math.floor(i / 3) - 1) * (10 + (i % 3) * 12), 5, 7, C.blue)),
);
/**
 * The end disc is exactly as high as the roll, 50 to either side of the middle.
 */
export const matRoll = (color: string): Art =>
  art(
    300,
    100,
    rect(0, 0, 300, 100, color, 46) +
      oval(254, 50, 44, 50, dark(0.15)) +
      line('M254 50q14-6 12 10t-30 4t10-40t40 30', dark(0.35), 6),
  );
/**
 * Kept as one doll, so that the head and the eyes taken from it belong together.
 */
const napper = doll('man', { mood: 'asleep' });
/**
 * Head and eyes need the very same position, width and turn, or the eyes would slip off the face.
 * The mat is painted over the neck and the start of the legs, which hides that there is no body.
 */
export const rolledUp = mix(
  360,
  160,
  [napper.part('head'), 110, 86, 190, -90],
  [napper.part('eyes'), 110, 86, 190, -90],
  line('M300 76h36v-24M300 120h40v-24', C.skin, 24),
  rect(120, 30, 196, 126, C.blue, 30) + line('M160 34V152M280 34V152', dark(0.2), 6),
);
/**
 * The ring has no filling, so the background shows through the handle; the body covers its lower
 * part.
 */
export const kettlebell = art(
  100,
  120,
  oval(50, 34, 28, 28, 'none', { stroke: COAL, 'stroke-width': 14 }) +
    oval(50, 80, 46, 40, COAL) +
    oval(36, 70, 10, 8, light(0.3)),
);
/**
 * The weights are painted over the ends of the bar.
 */
export const dumbbell = art(
  140,
  60,
  line('M20 30H120', C.silver, 12) + rect(0, 0, 38, 60, COAL, 10) + rect(102, 0, 38, 60, COAL, 10),
);
/**
 * The label has the full width of the bottle and needs no rounding.
 */
export const bottle = art(
  50,
  120,
  rect(14, 0, 22, 22, C.white, 4) + rect(2, 20, 46, 100, C.sky, 14) + rect(2, 56, 46, 28, C.blue),
);
/**
 * The seat is painted over the tops of the legs.
 */
export const bench = art(400, 110, line('M44 20V104M356 20V104', C.silver, 16) + rect(0, 0, 400, 36, COAL, 16));
/** Two shelves, 210 apart. */
export const rack = art(
  400,
  240,
  line('M10 8V236M390 8V236', COAL, 16) + rect(0, 0, 400, 18, COAL, 6) + rect(0, 210, 400, 18, COAL, 6),
);
/**
 * As wide as the leggings need: the level hangs a pair of 170 on it.
 */
export const rail = art(180, 300, line('M10 296V84H170V296', C.silver, 10) + line('M0 296H24M156 296H180', COAL, 10));
/**
 * Narrower at the back than at the front, 312 against 360, so it appears to lie on the floor.
 */
export const mat = (color: string): Art => art(360, 70, path('M24 0H336L360 70H0z', color));
/**
 * The tank is painted first and seems to sit in the housing, which begins at 92 while the tank
 * reaches 96.
 */
export const cooler = mix(
  90,
  260,
  rect(10, 0, 70, 96, C.sky, 22) + rect(0, 92, 90, 168, C.white, 8) + rect(14, 120, 62, 54, C.silver, 6),
  oval(32, 134, 7, 7, C.red) + oval(58, 134, 7, 7, C.blue),
);

/**
 * Made from drawings of the level, set smaller before a plain wall.
 */
export const cover = photo(
  GREY,
  rect(18, 196, 264, 50, LIME),
  [doll('man', { wear: 'vest', build: 'huge', mood: 'speechless', arms: ['hip', 'hip'] }), 110, 130, 140],
  [punchBag, 232, 90, 64],
  [kettlebell, 196, 210, 44],
  [dumbbell, 248, 220, 54],
);
