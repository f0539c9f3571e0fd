/*
 * Draws the barn of level 86 and everything that stands or hangs in it. Most birds come from one
 * function, fowl, which paints the extra pieces it is given over the finished bird; sits then puts
 * a bird behind a bale with a sheet and a pencil. Inside a drawing y grows downwards from the top
 * edge, whereas the exported floor heights count upwards from the middle of the scene. Pieces
 * listed later cover earlier ones, and many drawings use this to replace an eye or hide feet.
 */
import {
  type Art,
  art,
  C,
  dark,
  dice,
  emoji as e,
  glow,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  paper,
  path,
  photo,
  rect,
  silhouette,
  word,
} from '#art/kit/index.ts';

/** The lofts from the highest down, and the floor. */
export const [TOP, UPPER, LOWER, FLOOR] = [380, -75, -480, -870];
const [STRAW, BEAM, BROWN] = ['#f2c94c', '#96602f', '#c9793a'];
/**
 * The lofts and the straw on the floor all draw from this one sequence, so an additional call in
 * between would shift the stalks that come after it.
 */
const roll = dice(86);
/** All that stands upright leans towards a point high above the roof: where it is at that height. */
const lean = (x: number, y: number): number => 750 + ((x - 750) * (y + 900)) / 2700;
/**
 * The foot stands at y 1800, where lean changes nothing, and only the top is moved. The left post,
 * 6 to 74 at the foot, runs from about 474 to 500 at y 100, so it also gets thinner.
 */
const upright = (x: number, w: number, top: number, color: string): string =>
  path(`M${x - w} 1800H${x + w}L${lean(x + w, top)} ${top}H${lean(x - w, top)}z`, color);
/** A loft from below: its edge, the joists under it, and the straw that hangs over. */
const loft = (floor: number, deep: number): string => {
  // Turns a height counted up from the middle of an 1800 high picture into y from its top: 380
  // becomes 520. The joists below run towards the centre, the first from x 0 to 90, and the calls
  // give higher lofts more depth because more of their underside is seen.
  const y = 900 - floor;
  return (
    rect(0, y, 1500, deep + 40, dark(0.1)) +
    rect(0, y, 1500, deep, '#7a4a26') +
    line(
      many(13, (i) => `M${i * 125} ${y + 20}L${750 + (i * 125 - 750) * 0.88} ${y + deep - 6}`),
      '#5c361b',
      14,
    ) +
    rect(0, y - 4, 1500, 30, '#b87a3c') +
    line(
      many(110, () => `M${roll() * 1500} ${y - 4}l${roll() * 30 - 15} ${8 + roll() * 26}`),
      STRAW,
      5,
    )
  );
};
/** The barn, from its floor up into the roof. */
export const barn = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#e9bf6a') + many(31, (i) => upright(-1500 + i * 150, 3, 0, dark(0.12))),
  upright(40, 34, 100, BEAM) + upright(1460, 34, 100, BEAM),
  path('M0 0H1500V400L750 10L0 400z', '#8a5429') +
    line(
      many(
        7,
        (i) =>
          `M${i * 110} ${400 - i * 57}L${i * 110 - 260} -20M${1500 - i * 110} ${400 - i * 57}L${1760 - i * 110} -20`,
      ),
      '#6b3f1e',
      22,
    ) +
    line('M0 400L750 10L1500 400', '#b87a3c', 30),
  oval(750, 170, 112, 104, BEAM) +
    oval(750, 170, 94, 86, C.sky) +
    line('M750 84V256M656 170H844', BEAM, 10) +
    glow(750, 200, 520, '#fff6c8', 0.5),
  path('M680 220H820L900 1800H240z', light(0.12)),
  loft(TOP, 120) + loft(UPPER, 84) + loft(LOWER, 46),
  rect(0, 1740, 1500, 60, STRAW) +
    line(
      many(90, () => `M${roll() * 1500} ${1734 + roll() * 50}l${roll() * 40 - 20} -16`),
      '#d9a62e',
      4,
    ),
  upright(1130, 12, 470, C.walnut) + upright(1330, 12, 470, C.walnut),
  many(14, (i) => {
    // The square term widens the gaps downwards, as if the ladder came nearer: about 64 between
    // the first two rungs, 122 between the last two.
    const y = 510 + i * 62 + i * i * 2.4;
    // Leaning the same x values as the two rails, 1130 and 1330, keeps the ends of each rung on
    // them at any height.
    return line(`M${lean(1130, y)} ${y}H${lean(1330, y)}`, C.wood, 10 + i);
  }),
  rect(330, 556, 580, 76, C.red, 6),
  [word('家禽统一招生考试', { size: 60, color: C.white }), 620, 594],
);

/**
 * How one bird differs from the white hen that fowl draws by default. The beak colour also paints
 * the legs, and the comb colour also the wattle; a duck has neither comb nor wattle, so comb does
 * nothing there. Legs is a path, not a colour.
 */
interface Fowl {
  coat?: string;
  comb?: string;
  beak?: string;
  legs?: string;
  duck?: boolean;
}
/**
 * Both feet end at y 214 and point left, as the bird looks; other poses pass their own path.
 */
const LEGS = 'M88 180v34h-16M118 180v34h-16';
/** A hen or a duck, 200 by 220, that looks to the left. */
const fowl = (
  { coat = C.paper, comb = C.red, beak = C.orange, legs = LEGS, duck = false }: Fowl = {},
  ...more: (Part | string)[]
): Art =>
  mix(
    200,
    220,
    line(legs, beak, 8),
    duck ? '' : oval(52, 26, 12, 16, comb) + oval(70, 18, 13, 17, comb) + oval(88, 26, 12, 15, comb),
    path(
      'M130 110Q160 100 168 60Q186 70 182 88Q200 92 190 120Q190 186 104 188Q32 186 30 110V70a40 40 0 0 1 80 0Q110 104 130 110z',
      coat,
    ),
    path('M84 128Q120 116 158 128Q146 168 110 166Q88 160 84 128z', dark(0.13)),
    duck ? rect(0, 70, 52, 20, beak, 10) : oval(36, 96, 8, 13, comb) + path('M36 62L8 76L36 86z', beak),
    oval(58, 62, 7, 8, C.ink) + oval(56, 59, 2.5, 2.5, C.white),
    ...more,
  );
/**
 * Steps of 53 within 150 scatter the straws without using the shared roll: the fourth starts at 12
 * + 159 % 150 = 21.
 */
export const bale = mix(
  200,
  100,
  rect(0, 4, 200, 96, STRAW, 16),
  line(
    many(14, (i) => `M${12 + ((i * 53) % 150)} ${16 + i * 5.6}h28`),
    '#d9a62e',
    4,
  ),
  line('M54 6V98M146 6V98', BEAM, 6),
);
/** A candidate at a bale of straw. */
const sits = (who: Art, sheet: Art = paper()): Art =>
  mix(240, 230, [who, 138, 118], [bale, 66, 198, 128], [sheet, 46, 150, 62, -14], [e('pencil'), 92, 156, 54]);
/**
 * The order matters: the prefab takes these apart by position, and the cover picks the first and
 * the third.
 */
export const candidates = [
  sits(fowl()),
  sits(fowl({ coat: BROWN })),
  sits(fowl({ duck: true })),
  sits(fowl({ coat: '#6b5560' })),
] as const;
export const chick = e('baby-chick');
export const sack = mix(
  130,
  160,
  path('M30 30L20 6H110L100 30Q134 90 122 156H8Q-4 90 30 30z', '#dcc09a'),
  line('M32 32H98', BEAM, 7),
  letters('米', 65, 100, 60, BEAM),
);
export const nest = e('nest-with-eggs');
export const bell = mix(100, 200, line('M50 0V120', C.walnut, 5), [e('bell'), 50, 150, 96]);

/**
 * The larger white eye covers the usual one, and the board from y 204 down covers the feet, so the
 * bird seems fixed to a stand.
 */
export const wooden = sits(
  fowl(
    { coat: '#c98f52', comb: '#a56953', beak: '#a56953' },
    line('M44 110q4 50 44 66M62 104q0 30 16 50M84 44q16 20 12 56M120 180q50-6 60-60', '#8a5429', 4) +
      oval(126, 142, 20, 11, 'none', { stroke: '#8a5429', 'stroke-width': 4 }),
    oval(60, 62, 15, 15, C.white) + oval(60, 62, 3, 3, C.ink) + line('M150 110l4-44', C.walnut, 9),
    [e('seedling'), 150, 54, 50],
    rect(56, 204, 96, 16, '#a56953', 4),
  ),
);
/**
 * One leg goes straight down to y 216; the other is folded and ends at 202, off the ground.
 */
export const golden = fowl(
  { coat: '#ffc400', beak: '#c2410c', legs: 'M104 180v36h-18M116 182l34 12l-20 8' },
  line('M50 120q4 30 24 44', light(0.8), 7),
  [e('sparkles'), 146, 40, 60],
  [e('sparkles'), 22, 170, 40],
);
/**
 * Drawn in the 200 by 220 space of fowl, so it can be handed over as an extra piece.
 */
const wings = path('M96 120Q100 40 160 20Q164 50 150 58Q168 66 146 84Q156 100 126 124z', '#f0dfc4');
export const flown = mix(
  240,
  330,
  [fowl({ coat: BROWN, legs: 'M96 180l14 26M124 180l22 20' }, wings), 120, 104, 180, 16],
  line('M104 214v30M136 210v40', C.white, 6),
  oval(120, 314, 76, 14, C.white) +
    oval(120, 308, 26, 16, C.orange) +
    path('M30 290l14 8 8-14 10 14 12-8q0 34-24 34t-20-34zM170 286l14 10 10-14 8 16 14-4q-4 32-28 30t-18-38z', C.paper),
);
/**
 * The hens come last to stand in front of the long legs. At width 120 a hen is 132 high, so its
 * centre at 274 puts its feet on the lower edge, 274 + 66 = 340.
 */
export const crane = mix(
  320,
  340,
  line('M160 190V334M184 190V334', C.ink, 6) + path('M206 140l60 56-70-4z', C.ink) + oval(176, 162, 58, 36, C.white),
  line('M136 150Q108 110 134 80T128 34', C.ink, 15) +
    oval(124, 30, 19, 16, C.white) +
    oval(126, 16, 12, 7, C.red) +
    path('M108 24L56 38L110 38z', C.steel) +
    oval(118, 29, 4, 4, C.ink),
  [fowl({ coat: BROWN }), 62, 274, 120, 0, true],
  [fowl(), 258, 274, 120],
  [fowl({ coat: '#6b5560' }), 164, 290, 92],
);
/**
 * The sheet stays blank because the board with the mark is laid over it in the next drawing.
 */
const nought = sits(fowl({ duck: true }, oval(62, 84, 6, 11, C.blue)), paper(' '));
export const zero = mix(
  260,
  230,
  [nought, 140, 115],
  move(
    rect(-54, -70, 108, 140, C.white, 6) +
      letters('得分', 0, -48, 30) +
      oval(0, 10, 30, 38, '#a8dcd6') +
      oval(-10, -4, 7, 11, light(0.7)) +
      line('M-38 56h76M-30 64h60', C.red, 4),
    58,
    150,
    1,
    -8,
  ),
);
/**
 * The tilt of 24 lifts the beak to the spout, which ends at y 164. The wide oval swells the belly
 * and covers the folded wing.
 */
export const stuffed = mix(
  280,
  330,
  [
    fowl(
      { duck: true },
      oval(58, 62, 12, 12, C.white) + line('M51 55l14 14m0-14l-14 14', C.ink, 4),
      oval(100, 148, 76, 46, C.paper),
    ),
    160,
    226,
    200,
    24,
  ],
  path('M20 84H170L106 140V164H86V140z', C.steel) + rect(14, 76, 162, 14, C.silver, 7),
  [e('blue-book'), 56, 50, 66, -24],
  [e('closed-book'), 130, 44, 70, 20],
  [e('green-book'), 94, 40, 58],
);
/**
 * Gives bare markup without a size, for a mix to place. The arm must end where the caller puts the
 * tool: in the next drawing it reaches 190, 140, moved down by 100, and the stick starts at 186,
 * 244.
 */
const pig = (arm: string, coat: string): string =>
  line('M76 250v40M124 250v40', C.pink, 26) +
  rect(44, 136, 112, 128, coat, 44) +
  line(arm, C.pink, 22) +
  move(e('pig-face').svg, 24, 10, 4.75);
export const driven = mix(
  330,
  400,
  move(pig('M140 170l50-30', C.navy), 0, 100),
  line('M186 244L262 170', C.walnut, 8),
  [fowl({ duck: true }, wings, oval(84, 44, 6, 10, C.blue)), 244, 92, 160, -20, true],
);
/**
 * The slightly larger silhouette gives the bone a dark rim, and the chopsticks come last so that
 * their tips close over it.
 */
export const picky = mix(
  340,
  304,
  pig('M140 176l44-40', C.wine),
  [e('glasses'), 100, 84, 100],
  oval(268, 296, 60, 10, BEAM) + oval(268, 206, 62, 20, '#fffdf4') + oval(268, 200, 36, 24, '#ffa514'),
  path('M200 200l22 22 22-16 22 20 24-20 22 16 24-22q6 100-68 100t-68-100z', '#f0b98a') +
    oval(234, 252, 9, 16, light(0.5)),
  [silhouette(e('bone'), BEAM), 272, 116, 124, 10],
  [e('bone'), 272, 116, 112, 10],
  line('M176 140L280 128M176 130L276 104', C.red, 7),
);
export const swot = sits(
  fowl(
    { coat: BROWN },
    oval(58, 62, 18, 18, light(0.4), { stroke: C.ink, 'stroke-width': 5 }) + line('M76 60h30', C.ink, 5),
    [e('graduation-cap'), 72, 20, 90],
  ),
  paper('100', 160, 210, { color: C.red }),
);

/**
 * Both states of the hen with the book are built on this, so she stays the same bird when the
 * script switches them. The pupil sits left of the middle for a sidelong look.
 */
const cheat = (...more: (Part | string)[]): Art =>
  fowl(
    { coat: '#6b5560' },
    oval(58, 62, 14, 11, C.white) + oval(50, 63, 6, 7, C.ink) + line('M42 48l32 6', C.ink, 5),
    ...more,
  );
export const reading = cheat(
  oval(98, 52, 7, 12, C.sky),
  move(
    rect(-52, -38, 104, 76, C.blue, 6) + rect(-48, -44, 96, 10, C.white, 4) + letters('不会', 0, 2, 40, C.white),
    58,
    138,
    1,
    -10,
  ),
);
export const flapping = cheat(wings, [e('open-book'), 50, 176, 86, -24]);

/**
 * Body and feet only: the neck is a separate picture because the level stretches it by its height.
 */
export const goose = mix(
  220,
  300,
  line('M100 260v34h-18M130 260v34h-18', C.orange, 8),
  path('M40 200Q50 160 110 176Q170 180 212 150Q214 270 116 270Q36 268 40 200z', C.white),
  path('M96 204Q140 194 180 200Q164 250 122 244Q100 236 96 204z', dark(0.1)),
);
/** It stretches between its head and its lower end. */
export const neck: Art = {
  ...art(
    120,
    130,
    rect(40, 40, 40, 90, C.white) +
      oval(62, 38, 32, 30, C.white) +
      move(path('M0 -12L-40 0L0 12z', C.orange) + oval(0, -12, 9, 9, C.orange), 40, 32, 1, 28) +
      oval(58, 28, 6, 7, C.ink),
  ),
  borders: [0, 76, 0, 10],
};
/**
 * The goose at full stretch as a single drawing, for the small picture of this find. The white
 * column ends at y 310, just inside the body, whose outline starts at 200 + 100 = 300, so no seam
 * shows.
 */
export const longGoose = mix(220, 400, [goose, 110, 250], rect(44, 80, 40, 230, C.white), [neck, 64, 65]);
export const answers = mix(130, 150, line('M65 0V30', C.walnut, 4), [
  paper('答案', 130, 110, { color: C.red }),
  65,
  84,
  120,
  -6,
]);
/** The harvest, hung up to dry. */
export const strung = (crop: 'ear-of-corn' | 'hot-pepper' | 'garlic'): Art =>
  mix(
    100,
    190,
    line('M50 0V150', C.walnut, 5),
    ...[0, 1, 2].map((i): Part => [e(crop), i % 2 ? 62 : 38, 56 + i * 46, 72, 0, i % 2 > 0]),
  );
export const clock = e('mantelpiece-clock');
export const basket = e('basket');

export const cover = photo(
  '#e9bf6a',
  rect(18, 214, 264, 30, STRAW),
  rect(60, 34, 180, 46, C.red, 4),
  [word('肃静', { size: 36, color: C.white }), 150, 57],
  [candidates[0], 88, 164, 128],
  [candidates[2], 214, 164, 128],
);
