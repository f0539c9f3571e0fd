/*
 * Draws an ant hill cut open, its ants and their furniture as vector art made of path strings and
 * nested pictures. Makers such as hammock, table, wagon and lamp hold what two versions of a thing
 * share and take the differing part as an argument, which gives an ordinary piece and an odd one
 * of matching size. Strings and parts are painted in the order given, so a later piece hides the
 * joints, bodies or tunnel ends beneath it.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  light,
  line,
  type Mood,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
} from '#art/kit/index.ts';

/**
 * HOLLOW paints both the chamber walls and the bites in biscuitTable, so the two change together.
 */
const [SHELL, HOLLOW, GLOW] = ['#8c3524', '#d9a868', '#fff1a8'];
/** The chambers: middle, floor, width and height. */
const CHAMBERS = [
  [300, 690, 500, 300],
  [1090, 680, 700, 300],
  [250, 1050, 410, 280],
  [790, 1090, 560, 340],
  [1290, 1040, 330, 280],
  [370, 1410, 640, 280],
  [1130, 1430, 630, 280],
  [400, 1750, 680, 270],
  [1130, 1755, 620, 260],
] as const;
/**
 * A curve like this rises to three quarters of its control height, hence h * 1.33. The first
 * chamber has floor 690 and h 300: its controls lie at y 291 and its crown near y 391, about 300
 * up. The extra 30 on each side makes the walls bulge.
 */
const vault = (x: number, floor: number, w: number, h: number): string =>
  `M${x - w / 2} ${floor}C${x - w / 2 - 30} ${floor - h * 1.33} ${x + w / 2 + 30} ${floor - h * 1.33} ${x + w / 2} ${floor}Z`;
/**
 * Centre lines for a stroke 84 wide. nest paints them before the chambers, so an end that reaches
 * into a chamber is covered by its vault.
 */
const TUNNELS =
  'M700 170Q620 420 660 640H420M660 640H800M300 690Q200 740 240 820M1200 680Q1330 720 1290 800M420 1010L560 1050M1040 1050L1160 1000M760 1090Q780 1250 660 1370L860 1390M230 1410Q150 1470 240 1540M1300 1430Q1380 1480 1290 1550M700 1710H860';
/** The ant hill, cut open. */
export const nest = art(
  1500,
  1800,
  rect(0, 0, 1500, 320, '#cdeefb') +
    many(38, (i) =>
      path(
        `M${i * 40 - 10} 310q${(i % 3) * 12} -110 ${(i % 5) * 16 - 20} -${150 + ((i * 53) % 110)}q34 110 30 ${150 + ((i * 53) % 110)}Z`,
        i % 2 ? '#8fcf58' : '#6fb548',
      ),
    ) +
    path('M0 300H400Q560 270 640 130Q700 100 760 130Q850 270 1000 300H1500V1800H0Z', '#6d4530') +
    path('M0 760Q400 700 760 780T1500 740V1800H0Z', '#5f3b2a') +
    path('M0 1440Q500 1500 900 1440T1500 1480V1800H0Z', '#513124') +
    many(130, (i) =>
      oval(
        (i * 397) % 1500,
        340 + ((i * 233) % 1450),
        7 + (i % 4) * 4,
        5 + (i % 3) * 3,
        i % 2 ? light(0.09) : dark(0.22),
      ),
    ) +
    line('M90 300q20 70-20 130M96 350l50 30M1400 300q-10 60 40 130M520 300q30 50 0 110', '#c79f78', 9) +
    line(TUNNELS, '#b9854f', 84) +
    CHAMBERS.map(
      ([x, floor, w, h]) =>
        path(vault(x, floor, w, h), HOLLOW, { stroke: '#b9854f', 'stroke-width': 22, 'stroke-linejoin': 'round' }) +
        oval(x, floor - h * 0.55, w * 0.36, h * 0.38, '#e9c083') +
        rect(x - w / 2, floor - 14, w, 26, '#9c6a3e', 12) +
        many(5, (i) => oval(x + (i - 2) * w * 0.12, floor - h + 22 + (i - 2) ** 2 * 6, 9, 9, GLOW)),
    ).join(''),
);
/**
 * The feelers start at y 46, just inside the head oval painted after them, so no gap shows at
 * their roots.
 */
const head = (mood: Mood): Art =>
  mix(
    120,
    130,
    line('M44 46Q40 14 20 10M76 46Q80 14 100 10', SHELL, 6) +
      oval(20, 10, 8, 8, SHELL) +
      oval(100, 10, 8, 8, SHELL) +
      oval(60, 82, 52, 45, '#e5784e'),
    [faceOf(mood), 60, 84, 86],
  );
/** An ant on its hind legs; one that carries something holds it over its head. */
export const ant = (mood: Mood = 'idle', load?: Art): Art =>
  mix(
    160,
    260,
    line(
      `M70 200L56 228L60 254H44M90 200L104 228L100 254H116M70 176L40 190M90 176L120 190${load ? 'M68 160L18 140L30 56M92 160L142 140L130 56' : 'M68 160L30 146M92 160L130 146'}`,
      SHELL,
      8,
    ) +
      oval(110, 208, 44, 31, SHELL) +
      line('M112 184q10 22 0 48M132 190q8 16 0 36', '#c45a38', 5) +
      oval(80, 174, 22, 30, '#c45a38'),
    [head(mood), 80, 90],
    load ? [load, 80, 10, 120] : '',
  );
/**
 * Serves as load, lamp foliage and hammock sheet, so a change of shape shows in all three.
 */
const leaf = art(
  200,
  90,
  path('M4 44Q90-34 196 44Q90 124 4 44Z', '#6fb548') +
    line('M4 44H180M60 44l30-24M60 44l30 24M110 44l26-18M110 44l26 18', C.green, 4),
);
/**
 * Given a load, ant raises its arms to y 56, under the leaf at y 10; without one they stop at y
 * 146.
 */
export const porter = ant('hot', leaf);
export const eggs = art(
  240,
  150,
  many(9, (i) => {
    // The rows hold 4, 3 and 2 eggs, so they begin at indices 0, 4 and 7.
    const row = i < 4 ? 0 : i < 7 ? 1 : 2;
    // Each row moves in by half the spacing, so an egg rests between two below. Egg 5 is second in
    // row 1: 42 + 26 + 52 = 120, midway between 94 and 146.
    const x = 42 + row * 26 + (i - [0, 4, 7][row]!) * 52;
    // The pale oval is smaller and shifted up and left, which leaves a shaded rim that is widest
    // at the lower right.
    return oval(x, 118 - row * 42, 26, 32, '#e8d8bd') + oval(x - 2, 115 - row * 42, 22, 28, C.paper);
  }),
);
export const store = mix(
  220,
  170,
  [e('chestnut'), 56, 124, 100, -10],
  [e('chestnut'), 160, 124, 100, 14],
  [e('chestnut'), 108, 56, 96],
);
/**
 * The glow is centred on 90, 70, so a caller's stem must lead up there and its top must be placed
 * there. The base follows the stem and covers its foot.
 */
const lamp = (stem: string, top: Part): Art =>
  mix(180, 260, oval(90, 70, 76, 70, 'rgba(255,241,168,0.55)') + stem + oval(90, 254, 30, 8, C.walnut), top);
export const flowerLamp = lamp(line('M90 254Q70 170 90 90', C.green, 10) + put(leaf, 120, 186, 76, -30), [
  e('blossom'),
  90,
  70,
  120,
]);
/**
 * The swirl is a chain of half circles with radii 7, 15, 23 and 31, then a last open arc. Each
 * step adds 8, so neighbouring turns lie 16 apart and the stroke of 8 leaves an equal gap.
 */
export const lollipopLamp = lamp(line('M90 254V90', C.paper, 10), [
  art(
    100,
    100,
    oval(50, 50, 48, 48, C.orange) +
      line('M50 50a7 7 0 0 1 14 0a15 15 0 0 1-30 0a23 23 0 0 1 46 0a31 31 0 0 1-62 0a36 38 0 0 1 50-36', C.paper, 8),
  ),
  90,
  70,
  108,
]);
/**
 * The sheet comes last and covers the sleeper's body, leaving the head in view. It is a plain
 * string, so the caller must already have placed it between the posts at x 14 and 246.
 */
const hammock = (cord: string, sheet: string): Art =>
  mix(
    260,
    230,
    line('M14 226V60M246 226V60', C.walnut, 12),
    oval(160, 116, 44, 24, SHELL) + line('M130 110l14-36l20 8', SHELL, 7),
    [head('asleep'), 88, 84, 90, -20],
    line('M14 80L54 108M14 80Q20 150 56 166M246 80L206 108M246 80Q240 150 204 166', cord, 5) + sheet,
  );
export const leafHammock = hammock(C.green, put(leaf, 130, 142, 200));
/**
 * The sheet's corners, at y 106 and 168, meet the cord ends at 108 and 166.
 */
export const maskHammock = hammock(
  C.white,
  path('M52 106Q130 130 208 106V168Q130 200 52 168Z', '#8fd3e8', { stroke: C.white, 'stroke-width': 6 }) +
    line('M60 128Q130 150 200 128M60 148Q130 172 200 148', '#5fb0cc', 4),
);
/**
 * No body is drawn; the cheese goes on after the head and covers the place where one would be.
 */
export const toastBed = mix(
  300,
  210,
  path('M20 206V150Q-6 110 40 96H260Q306 110 280 150V206Z', C.oak) +
    path('M34 184V146Q12 116 48 108H252Q288 116 266 146V184Z', '#ffe9c2'),
  [head('asleep'), 80, 90, 100, -30],
  path('M120 92L262 100L276 168L190 196L112 166Z', C.yellow) +
    oval(160, 124, 14, 10, C.orange) +
    oval(226, 140, 18, 12, C.orange) +
    oval(180, 166, 10, 8, C.orange),
);
/**
 * The head follows the tea so that it overlaps the surface, while the tea bag's string and tag
 * come last and hang over the cup.
 */
export const spa = mix(
  280,
  260,
  line('M50 80q-16-26 0-44t0-30M200 80q-16-26 0-44t0-30', light(0.8), 9) +
    oval(130, 246, 120, 14, C.silver) +
    line('M224 140q60 0 40 44q-14 24-56 24', C.white, 16) +
    path('M24 118H236Q232 246 130 246T24 118Z', C.white) +
    oval(130, 118, 106, 22, C.mist) +
    oval(130, 120, 94, 15, '#b5651d'),
  [head('proud'), 126, 72, 104],
  line('M36 168Q130 200 224 168', C.blue, 9) + line('M70 130V196', C.steel, 3) + rect(52, 192, 36, 34, C.red, 4),
);
/**
 * The red line covers 96 of the white line's 226 units, so playback looks a little under half
 * done.
 */
export const cinema = mix(
  330,
  200,
  line('M70 160l-16 38M260 160l16 38', C.walnut, 12) +
    rect(0, 0, 330, 168, C.night, 26) +
    rect(18, 12, 294, 144, C.sky, 14) +
    rect(24, 60, 12, 48, C.night, 6),
  [e('honeybee'), 120, 78, 90, 0, true],
  [e('sunflower'), 226, 90, 100],
  line('M54 142H280', C.white, 6) + line('M54 142H150', C.red, 6),
);
/**
 * The large abdomen is painted before the ant, which hides the join. A fill of 'none' keeps the
 * crown an open ring.
 */
export const queen = mix(
  330,
  320,
  oval(226, 250, 100, 64, SHELL) + line('M210 194q22 56 0 114M254 196q20 50 0 108M292 212q12 36 0 74', '#c45a38', 9),
  [ant('smug'), 120, 180, 176],
  oval(120, 78, 34, 30, 'none', { stroke: C.yellow, 'stroke-width': 13 }),
  [e('gem-stone'), 120, 28, 66],
);
export const slide = mix(
  280,
  250,
  line('M30 246V70M70 246V80M30 120h40M30 160h40M30 200h40', C.walnut, 8) +
    path('M30 56Q90 190 262 196L272 222Q60 280 22 70Z', C.yellow) +
    line('M34 84Q90 226 256 212', C.oak, 4) +
    line('M28 64L18 36', C.green, 16) +
    oval(268, 210, 9, 13, C.walnut),
  [ant('laughing'), 150, 104, 104, -24],
);
/**
 * The leg starts at y 90 and is painted first, so a top must reach below that to hide its upper
 * end.
 */
const table = (top: string): Art => mix(200, 170, rect(78, 90, 44, 80, C.walnut, 8) + top);
export const logTable = table(
  oval(100, 76, 96, 50, C.walnut) +
    oval(100, 66, 92, 46, '#eec58a') +
    many(3, (i) => oval(100, 66, 22 + i * 24, 10 + i * 12, 'none', { stroke: C.oak, 'stroke-width': 4 })),
);
/**
 * The crumbs follow a spiral, turning 2.4 radians each time while the reach grows from 16 to 68
 * across and 10 to 34 down, inside the 92 by 46 surface. The two bites are ovals in the wall
 * colour, not holes, so they would show as patches on another background.
 */
export const biscuitTable = table(
  oval(100, 76, 96, 50, C.oak) +
    oval(100, 66, 92, 46, '#e39a45') +
    many(9, (i) =>
      rect(92 + Math.cos(i * 2.4) * (16 + i * 6.5), 60 + Math.sin(i * 2.4) * (10 + i * 3), 19, 14, C.walnut, 5),
    ) +
    oval(186, 50, 24, 22, HOLLOW) +
    oval(160, 32, 22, 18, HOLLOW) +
    many(4, (i) => oval(140 + i * 15, 164 - (i % 2) * 8, 6, 5, C.oak)),
);
/**
 * The cuff and sock are painted over the lower part of the turned head, so the sleeper seems
 * tucked in.
 */
export const sock = mix(
  290,
  170,
  [head('asleep'), 56, 92, 100, -60],
  path('M84 78H204V34Q206 2 246 4T284 44V120Q282 166 230 166H84Z', C.white) +
    rect(80, 74, 30, 96, C.red, 8) +
    line('M136 82v80M168 82v80', C.blue, 12) +
    path('M204 44Q204 2 246 4T284 44Z', C.red) +
    path('M284 110Q286 166 224 166Q226 112 284 110Z', C.red),
);
/**
 * wheel is a function of x because it is drawn twice, at 62 and 180. The load goes first, so the
 * boards cover its lower edge.
 */
const wagon = (wheel: (x: number) => string): Art =>
  mix(240, 200, [store, 120, 60, 140], line('M20 104H236M26 124H214', C.walnut, 18) + wheel(62) + wheel(180));
export const logWagon = wagon(
  (x) =>
    oval(x, 156, 42, 42, C.walnut) +
    oval(x, 156, 33, 33, '#eec58a') +
    oval(x, 156, 16, 16, 'none', { stroke: C.oak, 'stroke-width': 4 }),
);
/**
 * The low bit of i picks the column and i >> 1 the row: hole 3 lies at x + 10, 166.
 */
export const buttonWagon = wagon(
  (x) =>
    oval(x, 156, 42, 42, C.wine) +
    oval(x, 156, 32, 32, C.pink) +
    many(4, (i) => oval(x - 10 + (i % 2) * 20, 146 + (i >> 1) * 20, 6, 6, C.night)),
);
/** Whose picnic it was. */
export const owner = cropped(
  mix(360, 250, [doll('uncle', { mood: 'suspicious', arms: ['down', 'peer'] }), 180, 280, 440]),
);
export const cover = photo(
  '#cdeefb',
  path('M0 250Q100 220 130 110Q150 96 170 110Q210 220 300 250Z', '#6d4530'),
  [porter, 80, 170, 80],
  [ant('happy'), 150, 74, 66],
  [porter, 224, 176, 80],
);
