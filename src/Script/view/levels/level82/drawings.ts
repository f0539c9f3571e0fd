/*
 * Draws a person in bed as a factory cut open on five decks, and the pictures that populate it.
 * The floor heights are exported and used twice, here to paint the decks and in the prefab to
 * place the organs, so one constant moves both. Small builders supply what recurs, such as legs,
 * placards and blood cells that take a mood or a load. Lung, kidney and gut each have one shape
 * that serves both an ordinary and a troubled version.
 */
import {
  type Art,
  art,
  C,
  clip,
  doll,
  type EmojiName,
  emoji as e,
  faceOf,
  fit,
  type Look,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  sign,
  tag,
  word,
} from '#art/kit/index.ts';

/** Where the decks lie, from the top one down. */
export const [BRAIN, FACE, CHEST, BELLY, GUT] = [500, 215, -170, -510, -850];

const [FLESH, WALL, DECK] = ['#ffc9b0', '#ffa9a0', '#c9506a'];
/**
 * Floors count upward from the middle of the 1800-high picture while drawing counts down from its
 * top, so a floor lies at 900 - floor. The plate starts six units above that: BRAIN at 500 gives
 * 394, GUT at -850 gives 1744.
 */
const deck = (floor: number): string => rect(0, 894 - floor, 1500, 26, DECK);
/**
 * The same path is stroked twice, the narrow pale stroke on top giving the pipe its shine.
 */
const pipe = (d: string, color: string): string => line(d, color, 26) + line(d, light(0.25), 8);
/**
 * Skull and trunk serve both as outline and as clipping shape. Their 56-wide flesh stroke
 * straddles the path, and the clipped interior then covers the inner half, leaving a rim of 28.
 * The skull reaches down to 712 and the neck starts at 700; without that overlap a strip of flesh
 * would close the passage between them.
 */
const SKULL = 'M330 400Q330 150 750 150T1170 400V560Q1170 712 960 712H540Q330 712 330 560Z';
const TRUNK = 'M60 1800V960Q60 780 300 780H640V700H860V780H1200Q1440 780 1440 960V1800Z';
/**
 * Painted as a plain rectangle, since the clip in body trims it to the figure. The decks come last
 * and hide the seams of the coloured bands: the edges at 400, 1080, 1410 and 1420 lie behind the
 * BRAIN, CHEST and BELLY plates. Moving one of those floors means moving its band edge as well.
 */
const works =
  rect(0, 0, 1500, 1800, WALL) +
  rect(0, 0, 1500, 400, '#ffdcd0') +
  rect(0, 1080, 1500, 330, '#ffbfae') +
  rect(0, 1420, 1500, 380, '#f7968f') +
  many(3, (i) =>
    line(
      `M700 ${830 + i * 66}Q400 ${790 + i * 66} 70 ${900 + i * 60}M800 ${830 + i * 66}Q1100 ${790 + i * 66} 1430 ${900 + i * 60}`,
      light(0.3),
      26,
    ),
  ) +
  pipe('M660 700V1130H110V1460H660', '#e8566a') +
  pipe('M840 700V1130H1390V1460H840', '#8fa4e6') +
  [BRAIN, FACE, CHEST, BELLY, GUT].map(deck).join('');
/** Somebody in bed at three in the morning, cut open like a factory. */
export const body = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#5b3566') + rect(170, 70, 1160, 690, '#8f6aa6', 130),
  oval(296, 490, 56, 84, FLESH) + oval(1204, 490, 56, 84, FLESH),
  line('M1420 1010Q1470 720 1370 540', FLESH, 110) + oval(1366, 510, 74, 56, FLESH),
  line(TRUNK, FLESH, 56) + line(SKULL, FLESH, 56),
  clip(path(SKULL, '#000') + path(TRUNK, '#000'), works),
  oval(1360, 370, 140, 190, light(0.2)) + rect(1280, 230, 160, 280, C.ink, 22) + rect(1292, 246, 136, 244, C.sky, 12),
  fit(word('再刷\n五分钟', { color: C.navy }), 1360, 350, 120, 120),
  many(4, (i) => rect(1250, 330 + i * 42, 44, 36, FLESH, 18)) + line('M1446 510L1438 450', FLESH, 36),
  rect(50, 520, 180, 96, C.night, 16),
  fit(word('03:27', { color: C.pink }), 140, 568, 150, 64),
  [e('crescent-moon'), 110, 120, 120],
);
export const notice = (text: string): Art => tag(text, DECK);
/**
 * Here x is the middle between the legs and y the ground under the feet. Callers put y 8 or 10
 * above the bottom of their picture, which leaves room for the 11-wide stroke.
 */
const legs = (x: number, y: number, color: string = C.wine): string =>
  line(`M${x - 22} ${y - 50}v50h-14M${x + 22} ${y - 50}v50h14`, color, 11);
const placard = (text: string): Art => sign(text, C.paper, { color: C.wine });

// The head
const strand = (x: number): string => line(`M${x} 130Q${x - 14} 60 ${x + 20} 20`, C.night, 24);
/**
 * The roots stand at 26, 68, 110 and 152 and the tips lean 20 to the right, so the last one ends
 * at 172 of 190.
 */
export const hairs = art(
  190,
  140,
  many(4, (i) => strand(26 + i * 42)),
);
/**
 * For either hair the callback returns two strings and a placed suitcase, flattened into one list
 * in painting order. The second suitcase is centred at 224 and 70 wide, so it ends at 259 of 260;
 * a larger step would push it out of the picture.
 */
export const leavers = mix(
  260,
  150,
  ...[50, 170].flatMap((x): (Part | string)[] => [
    line(`M${x} 110l-18 32M${x} 110l18 32M${x} 84l40 10`, C.night, 8) +
      line(`M${x} 106Q${x - 12} 50 ${x + 16} 16`, C.night, 28),
    oval(x - 6, 56, 9, 10, C.white) +
      oval(x + 13, 58, 9, 10, C.white) +
      oval(x - 3, 57, 4, 5, C.ink) +
      oval(x + 16, 59, 4, 5, C.ink),
    [e('luggage'), x + 54, 112, 70],
  ]),
);
/**
 * The water is translucent and painted over brain and face, so they look submerged, while fish and
 * bubbles come later and stay bright. Four half waves of 75 carry its surface from 10 to 310.
 */
export const brain = mix(
  320,
  220,
  rect(6, 20, 308, 198, light(0.6), 18),
  [e('brain'), 160, 92, 190],
  [faceOf('dizzy'), 150, 86, 100],
  path('M10 140q37-24 75 0t75 0t75 0t75 0V214H10Z', '#4db8f0', { opacity: 0.8 }),
  [e('tropical-fish'), 250, 178, 64],
  [e('bubbles'), 56, 176, 50],
);
const eyeball = oval(110, 80, 96, 60, C.white) + oval(110, 80, 36, 36, C.walnut) + oval(110, 80, 17, 17, C.ink);
/**
 * The lid's flat edge at y 78 lies just above the pupil's centre at 80, so about half of the
 * eyeball is covered.
 */
export const eye = art(
  220,
  160,
  oval(110, 104, 98, 54, '#a8749a') + eyeball + path('M12 78Q20 14 110 14T208 78Z', FLESH),
);
const LID = '#ffe2cc';
/**
 * The lids leave a gap from about 79 to 119 in the middle, while the iris spans 68 to 128. They
 * therefore cut it above and below, and must be painted after the eyeball.
 */
export const lids = mix(
  300,
  190,
  oval(150, 98, 104, 50, C.white) + oval(150, 98, 30, 30, C.walnut) + oval(150, 98, 14, 14, C.ink),
  path('M42 88Q50 4 150 4T258 88Q150 70 42 88Z', LID) + path('M42 110Q50 188 150 188T258 110Q150 128 42 110Z', LID),
  line('M42 88Q150 70 258 88M42 110Q150 128 258 110M84 82l-8 14M112 80l-4 14M188 80l4 14M216 82l8 14', C.ink, 6),
  [faceOf('furious'), 150, 42, 84],
  [faceOf('angry'), 150, 154, 78],
  line('M70 44Q20 40 26 90M230 152Q280 156 274 106', C.wine, 10),
  [e('boxing-glove'), 36, 116, 76, 160],
  [e('boxing-glove'), 264, 78, 76, -20],
  [e('collision'), 226, 42, 56],
  [e('collision'), 74, 152, 50],
);
export const tooth = mix(110, 110, [e('tooth'), 55, 55, 116], [faceOf('asleep'), 55, 44, 56]);
export const cavity = mix(
  190,
  130,
  [e('tooth'), 55, 75, 116],
  [faceOf('cry'), 50, 68, 56],
  oval(84, 38, 20, 17, C.ink),
  [e('microbe'), 150, 92, 78],
  [e('pick'), 118, 42, 76, 0, true],
);

// The shifts of blood cells
/** A red one at work, with what it carries. */
export const carrier = (load: EmojiName, mood: Look['mood'] = 'happy'): Art =>
  mix(
    150,
    170,
    legs(66, 162),
    oval(66, 90, 54, 48, '#e8384f') + oval(66, 94, 38, 32, '#ff7f88'),
    [faceOf(mood), 66, 92, 70],
    path('M22 58Q26 18 66 18T110 58Z', C.yellow) + rect(12, 52, 108, 11, C.amber, 5),
    [e(load), 120, 116, 58],
  );
/**
 * Nine puffs at steps of 0.7 radians come to 6.3, just about a full turn, so the fluffy rim
 * closes. The large oval then fills the hollow in the middle.
 */
const whiteCell = (mood: Look['mood']): Art =>
  mix(
    150,
    170,
    legs(75, 162, C.navy),
    many(9, (i) => oval(75 + Math.cos(i * 0.7) * 42, 90 + Math.sin(i * 0.7) * 38, 20, 20, C.white)) +
      oval(75, 90, 48, 44, C.white),
    [faceOf(mood), 75, 94, 80],
    [e('billed-cap'), 72, 40, 84],
  );
export const sentry = mix(180, 170, [whiteCell('angry'), 75, 85], [e('shield'), 140, 118, 74]);
/**
 * The upright cell is turned by -76 to lie on the bed. The sunglasses follow the microbe at the
 * same x so that they sit on its face.
 */
export const sleeper = mix(
  230,
  170,
  rect(4, 130, 90, 38, C.sky, 16),
  [whiteCell('asleep'), 96, 108, 150, -76],
  [e('zzz'), 70, 26, 50],
  [e('microbe'), 176, 60, 80],
  [e('sunglasses'), 176, 56, 52],
);

// The chest
const lobe = (color: string): string =>
  path('M150 30Q60 20 24 150Q10 226 80 216L160 190Q178 100 150 30Z', color) +
  line('M190 8Q190 50 150 70', C.paper, 18) +
  legs(100, 250);
export const lung = mix(210, 260, lobe('#f2708a'), [faceOf('happy'), 98, 130, 110]);
/**
 * The face is added after the lobe has been mirrored, so it keeps its own direction. Its place is
 * the lung's, mirrored: 98 becomes 210 - 98 = 112, and with the lobe's left edge at 25 that lands
 * near 138.
 */
export const burstLung = mix(
  280,
  280,
  [e('collision'), 170, 100, 210],
  [art(210, 260, lobe('#f04a5e')), 130, 150, 210, 0, true],
  [faceOf('furious'), 138, 150, 116],
  [e('cigarette'), 232, 236, 84],
);
export const heart = mix(
  280,
  270,
  legs(110, 262),
  [e('red-heart'), 112, 130, 210],
  [faceOf('nervous'), 112, 116, 116],
  [e('drum'), 204, 200, 146],
  line('M60 160Q90 200 160 168M196 110q40 0 50 34', C.wine, 11),
);
/**
 * One vertebra is 46 high, its cushion starts at 48 and ends at 64, and the next begins at 66.
 */
const bone = (i: number): string =>
  rect(24, i * 66, 72, 46, C.paper, 16) +
  rect(4, i * 66 + 14, 112, 18, C.paper, 9) +
  rect(30, i * 66 + 48, 60, 16, C.sky, 8);
/**
 * The height is 16 bones of 66 each, so the count and the 1056 must change together.
 */
export const spine = art(120, 1056, many(16, bone));
/**
 * The cords come first so that the disc hides their upper ends and the tag their lower ones.
 */
export const disc = mix(
  250,
  170,
  line('M110 70v50M200 70v50', C.wine, 4),
  path('M4 42H60Q90 6 160 8Q236 10 236 50T160 92Q90 94 60 58H4Z', '#7cc4f5'),
  [faceOf('proud'), 156, 50, 88],
  [e('sports-medal'), 220, 76, 56],
  [notice('表现突出'), 125, 132, 246],
);

// The belly
export const liver = mix(
  340,
  290,
  legs(130, 282),
  path('M20 150Q20 86 130 90L262 104Q270 150 190 196Q120 260 50 246Q14 226 20 150Z', '#9c4444'),
  rect(24, 108, 226, 20, C.white, 8),
  [faceOf('gloomy'), 112, 174, 110],
  [placard('肝不动了'), 236, 106, 200, 8],
);
/**
 * Tubes and pouch share one colour so that they merge into a single shape. The food goes on
 * afterwards, stacked from the box upward with the lobster on top.
 */
export const stomach = mix(
  330,
  290,
  legs(120, 282),
  line('M110 10V90M40 220H10', '#ee6f84', 36) +
    path('M90 80Q220 40 226 160Q220 260 100 250Q20 246 30 196Q110 190 90 80Z', '#ee6f84'),
  [faceOf('cry'), 156, 160, 104],
  [e('takeout-box'), 276, 244, 90],
  [e('steaming-bowl'), 276, 172, 86],
  [e('lobster'), 274, 120, 80, 60],
  [e('bubble-tea'), 58, 42, 84, 60],
  [e('poultry-leg'), 136, 30, 66],
);

// Below the belt
const bean = (mood: Look['mood']): Art =>
  mix(
    170,
    220,
    legs(80, 212),
    path('M100 16Q14 10 14 100T100 182Q160 176 146 130Q120 100 146 70Q160 20 100 16Z', '#b8485c'),
    [faceOf(mood), 72, 96, 92],
  );
export const leftKidney = mix(220, 220, [bean('idle'), 85, 110], [e('bucket'), 176, 176, 84]);
/**
 * The arms are stroked last so that the hands lie on the sides of the upper rock instead of
 * vanishing behind it.
 */
export const stoneHauler = mix(
  230,
  300,
  [bean('hurt'), 110, 190, 170, 8],
  [e('rock'), 116, 62, 130],
  [e('rock'), 190, 268, 66],
  line('M52 170Q20 130 62 96M166 160Q196 130 166 96', C.wine, 11),
);
/**
 * Three rows run at y 230, 162 and 94. At 68 apart and with a 54-wide stroke, 14 units stay open
 * between them.
 */
const COIL = 'M20 230H170Q214 230 214 196T170 162H70Q30 162 30 128T70 94H150';
/**
 * The head is painted over the end of the path at (150, 94), which hides the cut tube.
 */
const coil = (color: string, mood: Look['mood']): Art =>
  mix(250, 260, line(COIL, color, 54) + line(COIL, light(0.2), 14) + oval(160, 70, 64, 58, color), [
    faceOf(mood),
    160,
    72,
    96,
  ]);
export const gut = coil('#e8687e', 'chew1');
export const greenGut = mix(250, 260, [coil('#5fb58c', 'sob'), 125, 130], [e('hot-pepper'), 50, 46, 76]);

export const cover = photo(
  '#8f6aa6',
  [e('crescent-moon'), 240, 60, 60],
  [
    doll('man', { hair: 'messy', wear: 'pajamas', mood: 'sleepy', arms: ['down', 'show'], holds: { right: 'phone' } }),
    130,
    170,
    200,
  ],
  [carrier('wrench', 'angry'), 236, 200, 80],
);
