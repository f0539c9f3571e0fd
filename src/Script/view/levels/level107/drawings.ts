/*
 * Draws a New Year sheet and its figures in the look of a woodblock print. `print` composes a
 * piece, forces its colours into a small palette and lays a dark silhouette behind it; `printed`
 * does the same for a finished piece at a chosen width. Parts drawn straight onto the sheet get
 * their outline from `edged` instead. The window pictures share one 740 by 460 canvas, the size of
 * the painted night, so they can replace each other in place.
 */
import {
  type Art,
  art,
  C,
  cloud,
  doll,
  emoji as e,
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
  repaint,
  silhouette,
  word,
} from '#art/kit/index.ts';

/** Where people stand: in the upper and in the lower half of the courtyard. */
export const [UPPER, LOWER] = [-190, -830];
const [PAPER, RED, GREEN, GOLD, KEY, NIGHT] = ['#f7ead0', '#d9302a', '#1f8a62', '#f2b632', '#33242a', '#21405a'];
/**
 * The only colours `print` lets through. Anything else comes out as its nearest neighbour here, so
 * adding or removing an entry can recolour every printed piece.
 */
const BLOCKS = [PAPER, RED, GREEN, GOLD, KEY, NIGHT, '#fffaf0', '#ffd7c2', '#f08f86', '#ea7a28', '#8fc08a', '#9a5a38'];
/**
 * Reads the form #rrggbb: '#f7ead0' gives 247, 234 and 208. A three-digit colour would leave the
 * last slice empty and yield NaN.
 */
const channels = (color: string): number[] => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
/**
 * Straight-line distance between two colours in red, green and blue; a palette colour has distance
 * 0 to itself and so is kept.
 */
const apart = (a: string, b: string): number => Math.hypot(...channels(a).map((value, i) => value - channels(b)[i]!));
/** As the woodblocks print it: in their few colours, inside a black line. */
const print = (w: number, h: number, ...parts: (Part | string)[]): Art => {
  // Picks the nearest block for each colour. On a tie the earlier entry of BLOCKS stays.
  const inked = repaint(mix(w, h, ...parts), (color) =>
    BLOCKS.reduce((a, b) => (apart(color, b) < apart(color, a) ? b : a)),
  );
  // The outline is the silhouette of the piece, painted four times around it. With the piece at
  // (5, 5) and the copies at 2 and 8, the dark edge shows 3 to each side, and the canvas grows by
  // 10 to hold it.
  const key = silhouette(inked, KEY).svg;
  return art(
    w + 10,
    h + 10,
    move(key, 2, 2) + move(key, 8, 2) + move(key, 2, 8) + move(key, 8, 8) + move(inked.svg, 5, 5),
  );
};
/**
 * Keeps the proportions while scaling to width `w`: a piece of 200 by 300 at w = 300 becomes 450
 * high and is centred at (150, 225).
 */
const printed = (piece: Art, w: number): Art =>
  print(w, (w * piece.h) / piece.w, [piece, w / 2, (w * piece.h) / piece.w / 2, w]);
/**
 * Returns markup already placed, so it can be joined to shapes with a plus sign; x and y are
 * handed to `put` as the place of the word.
 */
const brush = (text: string, x: number, y: number, size: number, color: string, vertical = false): string =>
  put(word(text, { font: 'brush', size, color, weight: 2, vertical }), x, y);
const edged = { stroke: KEY, 'stroke-width': 6 };
/**
 * One green strip across the sheet with 28 scallops, 50 apart. The last starts at 1402 and is 44
 * wide, so it ends at 1446, inside the strip's edge at 1460.
 */
const waves = (y: number): string =>
  rect(40, y, 1420, 44, GREEN, 0, edged) +
  line(
    many(28, (i) => `M${52 + i * 50} ${y + 36}a22 24 0 0 1 44 0m-32 0a10 12 0 0 1 20 0`),
    PAPER,
    4,
  );

/** The sheet: a window on the night above, the house door below. */
export const sheet = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, RED) + rect(40, 40, 1420, 1720, PAPER, 0, edged),
  many(90, (i) =>
    line(
      `M${90 + (i % 9) * 160 + (Math.floor(i / 9) % 2) * 50} ${110 + Math.floor(i / 9) * 170}a14 14 0 1 1 14 14h-34`,
      '#ead3a4',
      5,
    ),
  ),
  rect(350, 90, 800, 520, GREEN, 20, edged) + rect(380, 120, 740, 460, NIGHT, 8, edged),
  many(24, (i) => oval(410 + ((i * 263) % 690), 140 + ((i * 97) % 380), 4, 4, GOLD)),
  path('M383 577V550l70-34 70 34h90l60-26 60 26h160l80-40 80 40h64v27z', KEY),
  [70, 1030]
    .map(
      (x) =>
        rect(x, 1346, 400, 20, RED, 4, edged) + line(`M${x + 40} 1368q0 40 40 0M${x + 360} 1368q0 40-40 0`, KEY, 6),
    )
    .join(''),
  path('M43 690Q120 610 200 640T330 690z', GREEN, edged),
  waves(900 - UPPER) + waves(1716),
  path('M470 1230Q540 1220 560 1160H940Q960 1220 1030 1230z', GREEN, edged) +
    line(
      many(12, (i) => `M${574 + i * 32} 1168v54`),
      PAPER,
      4,
    ),
  rect(520, 1230, 460, 486, GOLD, 0, edged) +
    rect(560, 1316, 380, 400, '#8f1f1f', 0, edged) +
    line('M750 1316V1716', KEY, 6),
  rect(590, 1240, 320, 68, RED, 0, edged) + brush('五福临门', 750, 1274, 62, PAPER),
  oval(750, 1516, 98, 98, 'none', { stroke: GOLD, 'stroke-width': 6, 'stroke-dasharray': '16 12' }),
);

/**
 * The square is drawn around the origin so that it turns about its own centre. Half its diagonal
 * is about 83, which just fits the 85 from centre to edge. The character is added outside the turn
 * and stays upright.
 */
export const blessing = print(
  170,
  170,
  move(
    rect(-59, -59, 118, 118, RED, 6) + rect(-50, -50, 100, 100, 'none', 4, { stroke: GOLD, 'stroke-width': 4 }),
    85,
    85,
    1,
    45,
  ),
  brush('福', 85, 85, 86, GOLD),
);
/** Where the four go around the first, seen from the middle of the door. */
export const CORNERS = [
  [-104, 110],
  [104, 110],
  [-104, -110],
  [104, -110],
] as const;
/**
 * At its natural width of 370 this repeats the door's middle blessing and its four neighbours at
 * the same size and spacing, so it can cover them without a jump. CORNERS counts y downwards here
 * and upwards in the prefab; that works because the four places mirror each other.
 */
export const fiveBlessings = mix(
  370,
  380,
  [blessing, 185, 190, 160],
  ...CORNERS.map(([x, y]): Part => [blessing, 185 + x, 190 + y, 160]),
);

/**
 * Widths are fractions of `w` and heights are fixed, so the same leaf serves closed at 370 and
 * folded aside at 70, where its lattice is squeezed as if seen from the side.
 */
const shutter = (w: number): string =>
  rect(0, 0, w, 460, RED, 0, edged) +
  rect(w * 0.08, 26, w * 0.84, 408, '#fbe3a8') +
  line(
    many(4, (i) => `M${w * (0.245 + i * 0.17)} 26V434`) + many(6, (i) => `M${w * 0.08} ${84 + i * 58}h${w * 0.84}`),
    RED,
    7,
  );
/**
 * Two leaves of 370 fill the 740 opening, and the round seal is painted over the seam, with the
 * dark line last to show where it will part.
 */
export const shut = mix(
  740,
  460,
  shutter(370),
  move(shutter(370), 370, 0),
  oval(370, 230, 130, 130, RED, edged),
  brush('春', 370, 230, 190, GOLD),
  line('M370 104V356', KEY, 3),
);
/**
 * The narrow leaves take 70 at each side and leave 600 of the opening free. The tangerine is
 * printed separately because the leaves already have their own outline.
 */
export const opened = mix(740, 460, shutter(70), move(shutter(70), 670, 0), [
  print(300, 300, [e('tangerine'), 150, 150, 300], brush('大吉', 146, 176, 90, PAPER)),
  370,
  170,
  290,
]);
/**
 * Fourteen rays 25.7 degrees apart make a full circle. Each runs from 0.4 to 0.8 of the radius and
 * ends in a dot at the full radius.
 */
const burst = (x: number, y: number, r: number, color: string): string =>
  many(14, (i) => move(line(`M${r * 0.4} 0H${r * 0.8}`, color, 6) + oval(r, 0, 6, 6, color), x, y, 1, i * 25.7));
export const rockets = mix(
  740,
  460,
  line('M120 420Q100 300 130 200M620 420Q640 300 610 220', GOLD, 5, { 'stroke-dasharray': '4 16' }),
);
/**
 * Kept apart from the rising trails so that the level can show the two one after the other.
 */
export const bursts = mix(740, 460, burst(130, 130, 96, '#f08f86'), burst(612, 150, 96, '#8fc08a'));
export const greeting = mix(520, 150, [
  word('新年快乐', { font: 'brush', size: 122, color: GOLD, edge: [RED, 6] }),
  260,
  75,
]);
/**
 * Ten corners 0.628 radians, about 36 degrees, apart, taking turns at radius 104 and 58 around
 * (110, 112). The first is the top tip at (110, 8); the numbers after the single M are read as
 * line ends.
 */
const POINTS = `M${many(10, (i) => `${110 + (i % 2 ? 58 : 104) * Math.sin(i * 0.628)} ${112 - (i % 2 ? 58 : 104) * Math.cos(i * 0.628)} `)}z`;
export const star = print(
  220,
  210,
  path(POINTS, GOLD),
  [e('sunglasses'), 110, 90, 96],
  brush('吉', 110, 140, 60, RED),
  [e('microphone'), 190, 130, 56, -40],
);
/**
 * The glow is translucent and stays outside `print`, which would give it a palette colour and an
 * outline; the star inside is already printed.
 */
export const shining = mix(300, 260, oval(150, 130, 126, 126, light(0.16)), burst(150, 130, 122, GOLD), [
  star,
  150,
  124,
  200,
]);

const child = doll('baby', { wear: 'tang', hair: 'buns', on: ['rouge'], mood: 'laughing', arms: ['cheer', 'cheer'] });
/**
 * The child comes first, so the fish hides the legs and the child seems to ride it.
 */
export const carp = print(
  320,
  330,
  [child, 160, 130, 240],
  path('M250 240l66-66-6 66 6 66z', GREEN) + path('M6 240Q120 130 270 240Q120 370 6 240z', RED),
  line(
    many(9, (i) => `M${104 + (i % 3) * 38} ${208 + Math.floor(i / 3) * 27}q20 12 0 25`),
    GOLD,
    5,
  ),
  oval(56, 232, 14, 14, C.white) + oval(54, 232, 7, 7, KEY),
);
const ingot = path('M-60-10Q0 14 60-10Q50 40 0 40T-60-10z', GOLD) + oval(0, -6, 28, 24, '#ea7a28');
export const horse = print(
  290,
  290,
  [e('horse'), 145, 160, 260],
  move(ingot, 176, 104),
  [e('coin'), 150, 56, 56],
  [e('coin'), 200, 60, 50],
);
/**
 * The tulip is painted before the vase, which starts 100 lower and so covers the stem.
 */
const VASE = 'M40 0H100L88 40Q140 80 124 140L106 190H34L16 140Q0 80 52 40z';
export const vase = print(
  140,
  290,
  [e('tulip'), 70, 56, 110],
  move(path(VASE, GREEN) + brush('春', 70, 116, 64, PAPER), 0, 100),
);
/**
 * Both shards use the same zigzag, from (14, 108) over (50, 88), (74, 116) and (96, 90) to (126,
 * 110), so they read as one broken vase. Change the points in both paths.
 */
export const shards = print(
  230,
  190,
  move(
    path('M40 0H100L88 40Q130 70 126 110L96 90L74 116L50 88L14 108Q10 70 52 40z', GREEN) +
      brush('平', 70, 64, 48, PAPER),
    -14,
    36,
    1,
    -22,
  ),
  move(path('M14 108L50 88L74 116L96 90L126 110L106 190H34z', GREEN) + brush('安', 70, 150, 54, PAPER), 96, 0),
  path('M20 186l20-30 22 30zM72 186l8-22 26 22z', GREEN),
);
/**
 * Drawn last in both fruit pictures so that its rim covers the bottom of the fruit.
 */
const dish = path('M6 130H194Q170 170 130 170l10 20H60l10-20Q30 170 6 130z', GREEN);
const peach = (x: number, y: number): string =>
  move(
    path('M-4 40l-44 2 30-22zM4 40l44 2-30-22z', GREEN) +
      path('M4-52Q-4-32-30-24Q-56 34 0 38Q56 34 30-24Q12-32 4-52z', '#ffd7c2', edged) +
      path('M4-50Q-4-30-26-20Q-10 2 0 4Q10 2 26-20Q12-30 4-50z', '#f08f86'),
    x,
    y,
  );
export const peaches = print(200, 190, peach(100, 56), peach(56, 100), peach(144, 100), dish);
export const persimmon = print(
  200,
  190,
  oval(70, 88, 62, 50, '#ea7a28'),
  path('M70 30l16 8 26 2-20 14 2 16-24-12-24 12 2-16-20-14 26-2z', GREEN),
  brush('好', 68, 100, 50, PAPER),
  [e('peanuts'), 152, 84, 104],
  dish,
);
/** White wool, and one colour for all the rest. */
const ram = repaint(e('ram'), (color) => (['#b4acbc', '#cdc4d6'].includes(color) ? '#fffaf0' : '#9a5a38'));
export const goats = print(290, 320, [ram, 150, 236, 180], [ram, 160, 140, 140, 0, true], [ram, 156, 60, 112]);
/**
 * A basket is 46 high, so the pair at 156 and 202 stacks without a gap.
 */
const basket = (y: number): string =>
  rect(20, y, 160, 46, GOLD, 10) +
  line(`M24 ${y + 42}H176${many(7, (i) => `M${40 + i * 20} ${y + 10}v20`)}`, '#9a5a38', 5);
const puffs = line('M14 130q-14-24 4-44t0-44M186 130q14-24-4-44t0-44', '#fffaf0', 9);
export const buns = print(
  200,
  250,
  puffs,
  [e('dumpling'), 68, 136, 84],
  [e('dumpling'), 132, 136, 84],
  basket(156),
  basket(202),
);
/**
 * Same steam and baskets as `buns`, with a sun in place of the dumplings; ten rays of 36 degrees
 * surround it, and the top basket covers the lowest tips.
 */
export const sunrise = print(
  200,
  250,
  puffs,
  many(10, (i) => move(path('M-10-52L0-76L10-52z', GOLD), 100, 84, 1, i * 36)),
  oval(100, 84, 50, 50, RED),
  basket(156),
  basket(202),
);
const granny = doll('granny', { hairColor: C.white, mood: 'happy', arms: ['bow', 'bow'] });
/**
 * The canvas takes its height from the doll, which is placed without a width. The two characters
 * stand 34 to either side of the centre line at 150, over the brows.
 */
export const brows = print(
  300,
  granny.h,
  [granny, 150, granny.h / 2],
  ...[116, 184].map((x): Part => [word('喜', { font: 'text', size: 52, color: RED, weight: 2 }), x, 132]),
);
export const grandpa = printed(
  doll('grandpa', { mood: 'happy', colors: [GREEN], arms: ['bow', 'bow'], on: ['wrinkles', 'long'] }),
  300,
);
export const girl = printed(
  doll('girl', { wear: 'flowery', hair: 'buns', arms: ['down', 'raise'], holds: { right: 'lantern' }, mood: 'happy' }),
  300,
);
export const cakes = print(
  260,
  370,
  many(6, (i) => {
    // Column and level of each cake: one, two and three high from left to right. A level is 54
    // high, so the top cake's upper edge is at 316 - 108 = 208.
    const [x, y] = [
      [0, 0],
      [1, 0],
      [2, 0],
      [1, 1],
      [2, 1],
      [2, 2],
    ][i]!;
    return (
      rect(4 + x! * 85, 316 - y! * 54, 82, 52, '#fffaf0', 12) +
      rect(4 + x! * 85, 342 - y! * 54, 82, 10, '#f08f86') +
      oval(45 + x! * 85, 326 - y! * 54, 12, 8, RED)
    );
  }),
  brush('糕', 215, 342, 44, KEY),
  [doll('boy', { wear: 'tang', arms: ['cheer', 'cheer'], mood: 'proud' }), 128, 152, 176, 6],
);
export const lantern = print(
  130,
  220,
  line('M65 0V30M65 150V216', GOLD, 8),
  oval(65, 90, 62, 56, RED),
  oval(65, 90, 30, 56, 'none', { stroke: GOLD, 'stroke-width': 4 }),
  rect(38, 26, 54, 14, GOLD) + rect(38, 140, 54, 14, GOLD),
);
/**
 * Each cracker starts at the cord and points 30 or 150 degrees, so they fall to the right and left
 * in turn. Numbers 0, 5 and 10 are green.
 */
export const crackers = print(
  100,
  330,
  line('M50 0V320', GOLD, 5),
  many(12, (i) => move(rect(0, -10, 44, 20, i % 5 ? RED : GREEN, 4), 50, 40 + i * 22, 1, i % 2 ? 30 : 150)),
);
/**
 * The blossoms' clusters hide the branch ends, and the small dots are spread by remainders, which
 * keeps them in the same places on every build.
 */
export const plum = print(
  240,
  300,
  line('M122 296V196L60 130M122 200L186 120', '#9a5a38', 17),
  [
    [50, 110, 46],
    [104, 74, 52],
    [188, 70, 52],
    [118, 140, 54],
  ]
    .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 0.86, '#ffd7c2'))
    .join(''),
  many(9, (i) => oval(44 + ((i * 67) % 160), 62 + ((i * 41) % 88), 7, 7, i % 2 ? RED : '#f08f86')),
);
export const luckyCloud = printed(cloud('#8fc08a'), 160);
export const lotus = print(130, 130, [e('lotus'), 65, 50, 110], path('M4 82H126Q116 130 65 130T4 82z', GOLD));
export const magpie = printed(e('blackbird'), 100);
/** A cut-paper hanging for the window sill. */
export const hanging = (nth: number): Art =>
  print(
    76,
    120,
    path('M0 0H76V120L57 100L38 120L19 100L0 120z', [RED, GREEN, GOLD][nth % 3]!),
    many(6, (i) => move(rect(-8, -8, 16, 16, PAPER), 22 + (i % 2) * 32, 24 + (i >> 1) * 27, 1, 45)),
  );
export const teapot = printed(e('teapot'), 90);

export const cover = photo(
  PAPER,
  rect(18, 220, 264, 24, GREEN),
  [lantern, 56, 76, 66],
  [crackers, 254, 100, 46],
  [grandpa, 110, 146, 112],
  [girl, 194, 156, 108],
);
