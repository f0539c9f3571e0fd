/*
 * Draws a honeycomb block of flats, the bees that live there and the impostors among them. A bee
 * is a stack of wings, feelers, striped belly and head, with its belongings on top. Most impostors
 * go through the same winged() base with another body, so wings and feelers tell nothing. FLOORS
 * is shared with the prefab, which stands the residents on the floors that cell() paints.
 */
import {
  type Art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faceOf,
  line,
  type Mood,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  pillow,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

/** The floors of the six storeys, from the top one down. */
export const FLOORS = [460, 205, -50, -305, -560, -815] as const;
/**
 * The colour index moves by 3 per cell and wraps at 5, so neighbours on one storey differ.
 */
const WALLS = ['#ffe9a8', '#f9d67a', '#fff1c9', '#f6c867', '#ffdf9a'];
/**
 * Drawn around its own centre, 294 wide and 340 high. Storeys lie 255 apart, which is 340 less the
 * 85 of one slanted end, so the rows interlock without gaps.
 */
const HEXAGON = 'M0-170L147-85V85L0 170L-147 85V-85Z';

/** The half cells at the edges have no room for their numbers. */
const isCut = (storey: number, i: number): boolean => storey % 2 > 0 && i % 5 === 0;
/**
 * Odd storeys start half a cell (147) further left than even ones. Cell 0 of the top storey is
 * centred on 162, 340 and numbered 601. Its floor begins 100 lower, at 440, which is 900 - 460:
 * the middle of the comb less the entry in FLOORS. In the same way 162 is 750 - 588, the column
 * used in the prefab. A change to these offsets would leave the residents floating.
 */
const cell = (storey: number, i: number): string =>
  move(
    path(HEXAGON, WALLS[(storey * 2 + i * 3) % 5]!) +
      path('M-147-85L0-170L147-85v24L0-140L-147-61Z', dark(0.1)) +
      path('M-122 100H122L0 170Z', '#d8922e') +
      line(HEXAGON, '#b9701c', 18) +
      (isCut(storey, i) ? '' : put(word(`${6 - storey}0${i + 1}`, { size: 28, color: C.paper }), 0, 124)),
    (storey % 2 ? 15 : 162) + i * 294,
    800 - FLOORS[storey]!,
  );
/**
 * Even storeys have five whole cells. Odd ones need six, of which the first and last are centred
 * near the edges, at 15 and 1485, and are cut by them.
 */
export const comb = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#e39b2b') + rect(0, 0, 1500, 260, '#cdeab0'),
  line('M0 110Q700 50 1500 120', C.walnut, 70),
  many(12, (i) => put(e('herb'), 40 + i * 130, 70 + (i % 3) * 30, 150, i * 70)),
  many(6, (storey) => many(storey % 2 ? 6 : 5, (i) => cell(storey, i))),
  rect(470, 40, 560, 120, C.walnut, 24),
  [word('甜蜜家园', { size: 66, color: C.yellow }), 750, 82],
  [word('非蜂勿入', { size: 40, color: C.white }), 750, 134],
);

/**
 * Wings, feelers and bodies share one frame of 200 by 214, so parts fit together without being
 * moved.
 */
const wings =
  oval(46, 104, 42, 24, '#e3f5ff', { transform: 'rotate(24 46 104)' }) +
  oval(154, 104, 42, 24, '#e3f5ff', { transform: 'rotate(-24 154 104)' });
const feelers =
  line('M84 44Q80 18 64 12M116 44Q120 18 136 12', C.ink, 5) + oval(64, 12, 8, 8, C.ink) + oval(136, 12, 8, 8, C.ink);
/**
 * Lays three dark bands over a shape, clipped to its outline. From a top of 130 they cover 130 to
 * 144, 158 to 172 and 186 to 200, so a shape has to lie around those heights to look striped.
 */
const striped = (shape: string, top: number): string =>
  shape +
  clip(
    shape,
    many(3, (i) => rect(0, top + i * 28, 200, 14, C.ink)),
  );
const belly = line('M84 190v18h-10M116 190v18h10', C.ink, 6) + striped(oval(100, 152, 48, 48, C.yellow), 130);
/**
 * A drawing of its own, so it can be put down in several sizes: 100 on a bee, 92 on the mosquito.
 */
const head = (mood: Mood): Art => mix(100, 100, oval(50, 50, 50, 46, C.yellow), [faceOf(mood), 50, 52, 84]);
/** Wings and feelers, which is all that the caretaker checks. */
const winged = (...parts: (Part | string)[]): Art => mix(200, 214, wings, feelers, ...parts);
/** A resident, with the things of the moment. */
export const bee = (mood: Mood, ...things: Part[]): Art => winged(belly, [head(mood), 100, 78, 100], ...things);
/**
 * Puts the thing at the lower right, over the belly. Bees that need another place for theirs call
 * bee() directly.
 */
const holding = (mood: Mood, thing: Art): Art => bee(mood, [thing, 152, 166, 88]);

/**
 * Things follow the head in the stack, so the crown sits over it.
 */
export const queen = bee('proud', [e('crown'), 100, 26, 66], [e('honey-pot'), 160, 178, 72]);
export const reader = bee('thinking', [e('open-book'), 100, 160, 104]);
export const cook = holding('happy', e('cooking'));
export const singer = holding('laughing', e('guitar'));
export const clerk = holding('sleepy', e('laptop'));
export const gardener = holding('love', e('sunflower'));
export const sleeper = bee('asleep', [pillow(C.pink), 100, 176, 130], [e('zzz'), 170, 44, 50]);
export const bather = bee('happy', [e('bathtub'), 100, 140, 160]);
export const caretaker = holding('suspicious', e('magnifying-glass-tilted-left'));
export const nurse = bee('nervous', [e('baby-bottle'), 44, 160, 64]);
export const sweeper = holding('bored', e('bucket'));
export const viewer = holding('dazzled', e('television'));
export const larder = mix(
  220,
  180,
  [e('honey-pot'), 60, 130, 104],
  [e('honey-pot'), 160, 130, 104],
  [e('honey-pot'), 110, 52, 96],
);

/**
 * The belly is wider than a bee's, 66 against 48, but keeps the same top for its stripes.
 */
export const bear = winged(
  oval(64, 200, 22, 14, C.wood) + oval(136, 200, 22, 14, C.wood),
  striped(oval(100, 152, 66, 50, C.yellow), 130),
  [e('bear'), 100, 80, 116],
  [e('honey-pot'), 160, 174, 70],
);
export const tiger = winged(line('M140 180q50 10 44-40', C.amber, 12), belly, [e('tiger-face'), 100, 78, 112]);
/**
 * Has no belly; two strokes across the yellow shirt stand in for the stripes.
 */
export const rider = winged(
  [doll('man', { wear: 'courier', colors: [C.yellow], hat: ['rider', C.yellow], mood: 'nervous' }), 100, 116, 136],
  line('M82 140h36M82 156h36', C.ink, 7),
  rect(124, 152, 74, 58, C.red, 8),
  [word('外卖', { size: 32, color: C.white }), 161, 181],
);
export const banana = winged(
  striped(path('M96 30Q176 110 118 196Q90 214 50 204Q100 140 78 36Z', '#ffd84d'), 126),
  rect(76, 20, 22, 20, C.walnut, 4) + oval(52, 203, 8, 6, C.walnut),
  [faceOf('smug'), 110, 92, 58],
);
/**
 * The stripes are two strokes on the steel base, and the glass is drawn after them.
 */
export const bulb = winged(
  line('M34 50L14 38M166 50l20-12M28 78H6M172 78h22', C.orange, 6),
  rect(72, 140, 56, 60, C.steel, 14) + oval(100, 202, 16, 10, C.ink),
  line('M74 160h52M74 180h52', C.ink, 9),
  path('M72 146Q70 126 52 104A56 56 0 1 1 148 104Q130 126 128 146Z', '#ffe55c'),
  [faceOf('happy'), 100, 84, 80],
);
export const chick = winged(
  belly,
  line('M84 196v12l-14 3m14-3l8 3M116 196v12l14 3m-14-3l-8 3', C.orange, 7),
  oval(100, 78, 50, 46, C.yellow),
  path('M84 38q0-24 12-12q6-18 14 0q14-6 6 14Z', C.red),
  oval(78, 72, 6, 8, C.ink) + oval(122, 72, 6, 8, C.ink),
  path('M82 86L100 76L118 86L100 108Z', C.orange),
  [e('egg'), 166, 188, 52],
);
export const mosquito = winged(
  line('M90 150L50 170L40 210M110 150l40 20l10 40', C.ink, 4),
  striped(oval(100, 156, 22, 50, C.yellow), 130),
  [head('evil'), 100, 78, 92],
  path('M96 84L186 166L92 98Z', C.ink),
  [e('drop-of-blood'), 182, 186, 40],
);
export const snail = winged(
  path('M66 90H122V176Q170 190 196 210H70Q56 160 66 90', C.butter),
  oval(146, 156, 50, 48, C.yellow),
  line('M146 156q14-4 10 12q-20 16-32-8q0-34 34-30q34 14 20 50', C.ink, 9),
  [head('sleepy'), 92, 78, 92],
);
/**
 * The one impostor built without winged(), so it has neither wings nor feelers. Each of the four
 * rounds draws a left and a right leg, which makes eight.
 */
export const spider = mix(
  200,
  214,
  line('M100 0V60', C.white, 5),
  line(
    many(4, (i) => `M100 140L${40 - i * 4} ${84 + i * 28}l-20 ${22}M100 140L${160 + i * 4} ${84 + i * 28}l20 22`),
    C.ink,
    7,
  ),
  striped(oval(100, 152, 46, 46, C.yellow), 130),
  [head('cheeky'), 100, 84, 96],
  [e('spider-web'), 164, 36, 70],
);
/**
 * The crosshatch runs past the fruit on both sides; the clip repeats the fruit's oval to cut it
 * off, so the two ovals have to change together.
 */
export const pineapple = winged(
  path('M76 70L56 22L86 44L100 4L114 44L144 22L124 70Z', C.green),
  oval(100, 136, 58, 76, C.amber),
  clip(
    oval(100, 136, 58, 76, '#000'),
    line(
      many(7, (i) => `M${i * 30 - 50} 140l80 80M${i * 30 + 30} 140l-80 80`),
      C.walnut,
      6,
    ),
  ),
  [faceOf('shy'), 100, 108, 80],
);

/**
 * At half size and shifted by -4, -60, the two cells land on 77, 110 and 224, 110, and the two
 * bees use the same x values.
 */
export const cover = photo(
  '#e39b2b',
  move(cell(0, 0) + cell(0, 1), -4, -60, 0.5),
  [reader, 77, 106, 104],
  [singer, 224, 106, 104],
);
